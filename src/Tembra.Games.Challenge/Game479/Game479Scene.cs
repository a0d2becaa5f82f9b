/*
 * Lays out a pool where letters on lily pads are the options, with a tappable frog on the bank and
 * a hidden crown. Build makes the props first, then the controller that works on them, then the
 * script steps that call the controller back. In each round a right answer makes the frog hop,
 * after which the controller swaps the option's picture and later fades it. After the questions
 * the crown appears, and either a tap on it or a timeout calls EndGameJump, which jumps to the
 * crowning section.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game479;

/// <summary>
/// In the glade, a frog turns the letter of a sound into a thing that starts with it, and at last gets a crown.
/// </summary>
public sealed class Game479Scene() : ChallengeScene(479, Setting.MushroomGlade, new LetterSounds(level: 2))
{
    private const double Patience = 8;
    private static readonly Vector2 Bank = new(0, -1.35f);

    private static readonly Sprite Pool = Drawn.Sprite(
        "frog pool",
        s => s.Pool(0, 0, 424, 104, Paints.Water),
        Posture.Floats
    );

    /// <summary>
    /// Named after the trigger that the frog's tap sets. The frog swells to 2.6 times its size by
    /// 0.5 seconds, holds that until 0.9 and is back at scale 1 and offset 0 at 1.4, so it ends
    /// where it began.
    /// </summary>
    private static readonly AnimationClip Leap = new AnimationClip(Game_479OtherInteraction.JumpTrigger, 1.4f)
        .Scale("", (0, 1), (0.5f, 2.6f), (0.9f, 2.6f), (1.4f, 1))
        .Move("", (0, 0, 0), (0.25f, 0, 0.6f), (0.5f, 0, -2), (0.9f, 0, -2), (1.15f, 0, 0.6f), (1.4f, 0, 0));

    public override Sprite Icon => Pictures.Frog;

    protected override Line Story =>
        new("This frog can do magic with letters!", "¡Esta rana hace magia con las letras!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Pool, new Vector2(0, -2.6f), order: -9);
        stage.Options(
            new()
            {
                On = Holders.LilyPad,
                Layout = Layout.Arc(-2.5f, rise: -0.2f, width: 9.4f),
                Children = [],
            }
        );
        var frog = stage.Prop(Pictures.Frog.Sprite.WithPivot(0.5f, 0.05f), Bank, size: 2.6f, order: 35).Touchable();
        frog.Add(new Game_479OtherInteraction { interactionObj = Game_479OtherInteraction.InteractionObj.Frog });
        var crown = stage.Prop(Pictures.Crown, new Vector2(2.6f, -2.3f), size: 1.9f, order: 36).Touchable().Hidden();
        crown.Add(new Game_479OtherInteraction { interactionObj = Game_479OtherInteraction.InteractionObj.EndGame });
        // Made before its steps are known, because the controller needs its start time. The steps
        // are added further down.
        var crowning = stage.Script.Section("crowning");
        var game = stage.Controller(
            new Game_479ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                FrogAnimator = frog.Add(
                    new Animator { States = new AnimationSet(Motions.Breathe).With(Leap, Motions.Hop) }
                ),
                FrogSound = Sounds.Ribbit,
                endGameCollider = crown.Require<Collider>(),
                endGameJumpTime = crowning.Start,
                spriteOnCorrectAnswer = stage.Each(round =>
                    Holders.LilyPad.With(Spelled(round, stage.ExampleOf(round))).Fitted(round.Answer.Size.X, 3)
                ),
            }
        );
        stage.Exhibits(game.spriteOnCorrectAnswer, new Vector2(0, -2.8f), step: 1.9f);
        // The wait lets the hop get under way before the picture changes.
        stage
            .Every(round => round.Correct.Before)
            .Trigger(frog, Motions.Hop.Name)
            .Sound(Sounds.Magic)
            .Wait(0.4)
            .Signal(game.ReplaceCorrectansSprite);
        // A skipped round shows the same picture, but without the hop and the sound.
        stage.Every(round => round.Skip.Before).Signal(game.ReplaceCorrectansSprite);
        stage.Every(round => round.Correct.After).Signal(game.FadeCorrectAnswer);

        var offer = stage.InvitesAfterwards(
            new("Tap the crown to give it to the frog!", "¡Toca la corona para dársela a la rana!")
        );
        // The options leave the pool before the crown comes in.
        offer.Before.Signal(() => game.FadeAllOptions(0.3), "clear the pool").Enters(crown);
        // Without a tap for 8 seconds, the story goes on through the same method that the tap
        // calls.
        offer.After.Wait(Patience).Signal(game.EndGameJump);
        // Bank is where the frog's pivot stands, near its feet, so the crown goes to (0, 1.55),
        // well above them.
        crowning.Speech.Move(crown, Bank + 2.9f * Vector2.UnitY, 0.8, hop: 2).Wait(0.8).Sound(Sounds.Ribbit).Wait(1);
        crowning.Then(stage.Ending);
        // The tap counts as a turn only while the crown's collider is live. EndGameJump switches
        // that off.
        stage.Key.Ending.Add(new Turn(Move.Tap(crown)) { When = () => game.endGameCollider.IsLive });
    }

    /// <summary>The letter, and what starts with it.</summary>
    private static Sprite Spelled(StagedRound round, Thing example)
    {
        // The letter spans -92 to -4 and the example 0 to 92, so the two don't overlap on a canvas
        // 190 wide.
        var letter = round.Right.Choice.Picture;
        return Composed.Painted(
            $"{letter.Name} and {example}",
            190,
            100,
            canvas =>
            {
                canvas.DrawFitted(letter, Composed.Around(-48, 0, 88, 96));
                canvas.DrawFitted(example, Composed.Around(46, 0, 92, 92));
            }
        );
    }
}
