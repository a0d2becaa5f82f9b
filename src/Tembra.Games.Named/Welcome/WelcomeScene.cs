using Tembra.App.Avatars;

namespace Tembra.Games.Named.Welcome;

/// <summary>
/// On the tree house's deck Zuvo greets a new child with a present, and the friends come to say hello.
/// </summary>
public sealed class WelcomeScene() : GameRecipe(ExperianceGroup.WelcomeGame, 1, Setting.TreeHouse, new FirstSteps())
{
    private const float PromptAfter = 7;

    /// <summary>Long enough to catch three stars, each of them only once reminded.</summary>
    private const float HelpAfter = 45;

    /// <summary>Soon enough that a new child who only watches is helped before she is taken for absent.</summary>
    private const float FirstHelpAfter = 20;

    /// <summary>Only the stars have a wrong answer among them.</summary>
    private const int ScoreWithAWrongStar = 75;

    private const float FarAway = 0.34f;
    private const double LeapTime = 0.9;

    /// <summary>The porch of the little cabin in the backdrop.</summary>
    private static readonly Vector2 Porch = new(5.6f, 1.55f);

    public override Sprite Icon => Pictures.Gift;

    protected override int RoundCount => Welcome_To_Tembra_ChallengerController.DoorRound;

    protected override Line Story =>
        new(
            "Hello! I am Zuvo. Welcome to Tembra! Who is that up in the tree? It is you!",
            "¡Hola! Soy Zuvo. ¡Esto es Tembra! ¿Quién está ahí arriba en el árbol? ¡Eres tú!"
        );

    protected override void Build(Stage stage)
    {
        var cast = stage.Cast;
        AvatarCustomization[] avatars =
        [
            cast.AvatarFront.Require<AvatarCustomization>(),
            cast.AvatarSide.Require<AvatarCustomization>(),
        ];
        Array.ForEach(avatars, avatar => avatar.SetShouldUpdateAvatarOnEnable(false));
        // The child may have chosen a hat already, in a game that she left.
        var zuvo = WelcomeToTembraZuvoController.AddTo(cast.Host, avatars[1]);
        zuvo.Enabled = false;

        var game = stage.Controller(
            new Welcome_To_Tembra_ChallengerController
            {
                avatars = avatars,
                zuvo = zuvo,
                avatarFront = cast.AvatarFront,
                avatarSideRight = cast.AvatarSide,
                sparkle = Fx.Sparkle.Create(),
                opp3Sparkles = [Fx.Sparkle.Create(), Fx.Sparkle.Create()],
                pinkHand = PinkHand(),
                opp4HandRefPosition = new SceneObject("Hand at the door"),
            }
        );
        stage.Intro.End = game.IntroFinished;
        stage.Director = new GameController { gameData = stage.Rules };
        stage.Rules.firstPromptDuration = PromptAfter;
        foreach (var round in stage.Rounds)
            round.Prepare(() =>
                stage.Rules.maxDurationForChallenge =
                    round.Number == Welcome_To_Tembra_ChallengerController.PresentRound ? FirstHelpAfter : HelpAfter
            );
        (stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds, stage.Effects.shouldAllOptionsFadeInSkip) = (
            false,
            false
        );
        stage.EndsWith(Kept.LastRound);
        stage.Key.ScoreWithMistakes = ScoreWithAWrongStar;
        stage.OwnSubjects();

        Arrive(stage);
        var chest = new TreasureHunt(stage, game).Chest;
        _ = new DoorToFriends(stage, game, chest);
        stage.Ending.Before.Signal(game.SaveAvatarItemSelectedData);
        stage.Ending.End = stage.Director.WelcomeToTembraEndGameAnimFinished;
    }

    /// <summary>The avatar waves from the cabin, far off, and leaps down onto the deck.</summary>
    private void Arrive(Stage stage)
    {
        var avatar = stage.Cast.AvatarSide;
        (avatar.Position, avatar.Scale) = (Porch, avatar.Scale * FarAway);
        (avatar.Active, stage.Cast.AvatarFront.Active) = (true, false);
        stage
            .Intro.Speech.Say(Story)
            .Trigger(avatar, Gestures.Wave)
            .Effect(Fx.Sparkle, Porch + new Vector2(0, 0.6f))
            .Say(Lesson.Invitation);
        stage.Intro.After.Sound(Sounds.Boing).Signal(() => stage.Game.Run(Leap), "leap").Wait(LeapTime / 2);

        async Task Leap()
        {
            _ = avatar.ScaleTo(avatar.Scale / FarAway, LeapTime);
            await avatar.ArcTo(Floor.Avatar, height: 2.2f, LeapTime);
            Fx.Confetti.PlayAt(Floor.Avatar);
            stage.Game.audioManagerInstance.PlayAudioClip(Sounds.Applause);
            avatar.Require<Animator>().SetTrigger(Gestures.Cheer);
            stage.Cast.Host.Animator.SetTrigger(Gestures.Clap);
        }
    }

    /// <summary>It taps the spot where it stands until it is sent off.</summary>
    private static SceneObject PinkHand()
    {
        var tapping = new AnimationClip("tap", 1.2f, ClipEnd.Loop)
            .Move("", (0, 0.3f, -0.45f), (0.5f, 0, 0), (0.7f, 0, 0), (1.2f, 0.3f, -0.45f))
            .Scale("", (0, 1.2f), (0.5f, 1), (0.7f, 1), (1.2f, 1.2f))
            .Cue(0.5f, hand => Fx.Ripple.PlayAt(hand.Position));
        var leaving = new AnimationClip(Welcome_To_Tembra_ChallengerController.HandOut, 0.5f, ClipEnd.Hold)
            .Move("", (0, 0, 0), (0.5f, 1.5f, -2))
            .Fade("", (0, 1), (0.45f, 0));
        var hand = new SceneObject("Pink hand").Hidden();
        hand.Add(
            new SpriteRenderer
            {
                Sprite = Controls.PinkHand,
                SortingLayer = SortingLayer.Effects,
                Order = 2,
            }
        );
        return hand.Animated(tapping, leaving);
    }
}
