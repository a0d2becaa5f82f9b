/*
 * Builds a first-sound game around a crystal ball: each round has one thing, its word with the
 * first letter missing, and four letters on gems. Build creates the controller before it queues
 * the steps that call it as the timeline runs. Vision paints the thing over its word, and Gap
 * works out where the right letter completes it. The list of things follows the order of the
 * rounds, and the controller's sprite lists depend on that.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Challenge.Game409.Game_409ChallengeController;

namespace Tembra.Games.Challenge.Game409;

/// <summary>
/// In the forest, a crystal ball shows a thing and then its word. The child finds the letter of its first sound, and
/// both vanish.
/// </summary>
public sealed class Game409Scene() : ChallengeScene(409, Setting.MagicalForest, new LetterSounds(level: 2))
{
    private const float ThingSize = 2.8f;

    /// <summary>Of a thing over its word, in stage pixels.</summary>
    private const int SmallSize = 150;
    private const int AboveMiddle = 56;
    private const int WordBelowMiddle = 72;
    private const int WordWidth = 240;
    private const int WordHeight = 90;

    private static readonly Vector2 Ball = new(0, 1.95f);

    private static readonly Sprite CrystalBall = Drawn.Sprite("crystal ball", s => s.CrystalBall(0, 0, 172));

    public override Sprite Icon => Pictures.Owl;

    protected override Line Story =>
        new(
            "Things like to hide in this forest. Your friends do, too!",
            "En este bosque las cosas juegan a las escondidas. ¡Tus amigos también!"
        );

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Reunites([Pictures.Rabbit, Pictures.Owl], level: -1.9f, step: 9, size: 1.8f);
        var (cast, dealer) = (stage.Cast, new Dealer(stage.Language, RoundCount, Number));
        // The round's right answer is a letter, which serves as the key to the sound words; the
        // first thing listed under it is taken. With one entry per round, challenge n finds its
        // thing at index n - 1.
        var things = stage.Each(round => SoundWords.First(dealer)[(char)round.Lesson.Right[0].Value][0]);
        stage.WillShow(things.Select(thing => thing.Sprite));
        var poof = Fx.Poof.CreateHidden().Owner;
        (poof.Position, poof.Scale) = (Ball, new Vector2(1.8f));
        var game = stage.Controller(
            new Game_409ChallengeController
            {
                firstMoutResolver = cast.Guest.Mouth,
                secondMoutResolver = cast.Host.Mouth,
                middleImage_1 = stage.Prop(things[0], Ball, order: -8).Unseen().Picture(),
                middleImage_2 = stage.Prop(things[0], Ball, order: -7).Unseen().Picture(),
                middleSprites_1 =
                [
                    .. things[..LastWithTwoPictures].Select(thing => thing.Sprite.Fitted(ThingSize, ThingSize)),
                ],
                aboveWord = (
                    Ball + AboveMiddle / Screen.PixelsPerUnit * Vector2.UnitY,
                    SmallSize / Screen.PixelsPerUnit / ThingSize
                ),
                middleSprites_2 = [.. things.Select(thing => Vision(thing, dealer.WordFor(thing)))],
                sparkle = Fx.Sparkle.Create(),
                middleImage2Poof = poof,
                correctPoof = Fx.Poof.CreateHidden().Owner,
                AvatarMaterial = new(cast.AvatarFront, cast.AvatarSide),
                HostMaterial = new(cast.Host.Owner),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Gem,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.9f, step: 1.8f, size: 1.6f);
        stage.Exhibits(things.Select(thing => Holders.Bubble.With(thing)), new Vector2(0, 1.9f), step: 1.8f);
        // Order -9 keeps the ball behind the two middle pictures, at -8 and -7.
        stage.Prop(CrystalBall, Ball, order: -9);
        foreach (var (friend, x) in ((Thing, float)[])[(Pictures.Rabbit, -3.2f), (Pictures.Owl, 3.2f)])
        {
            stage.Standing(friend, new Vector2(x, -0.35f), size: 1.6f, order: -8).Animated(Motions.Breathe);
            // One order step in front of the friend and 0.9 lower, so the bush covers part of it.
            stage.Standing(Greenery.Bush, new Vector2(x, -1.25f), size: 1.9f, order: -7);
        }

        stage
            .Intro.After.Sound(Sounds.Magic)
            .Signal(() => game.FadeAvatarAndHost(true))
            .Wait(1.2)
            .Sound(Sounds.Giggle)
            .Signal(() => game.FadeAvatarAndHost(false))
            .Wait(0.6);
        foreach (var (round, thing) in stage.Rounds.Zip(things))
        {
            round.Question.Before.Say(Wording.Named(thing));
            var word = dealer.WordFor(thing);
            var whole = Vision(thing, word, isWhole: true);
            round.FillsGap(() => game.middleImage_2.Sprite = whole, at: Gap(stage, round, word));
            // Later rounds skip this, since their word picture is visible as soon as the options
            // are shown. The wait outlasts the 0.25 seconds in which the first picture makes room.
            if (round.Number <= LastWithTwoPictures)
                round.Question.Before.Sound(Sounds.Magic).Signal(game.FadeInMiddleImage2).Wait(0.6);
        }
        // PoofOutCorrectOption finds the option by the index that OnCorrect stored, so these steps
        // belong after a right answer.
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Poof)
            .Signal(game.PoofOutCorrectOption)
            .Wait(0.4)
            .Sound(Sounds.Hoot);
    }

    /// <summary>Where the first letter of the word is missing.</summary>
    private static SceneObject Gap(Stage stage, StagedRound round, string word)
    {
        var print = Lettering.Of(word).Fitted(WordWidth / Screen.PixelsPerUnit, WordHeight / Screen.PixelsPerUnit).Size;
        // The letter is measured within the printed size of the whole word, then moved to its left
        // edge. For a word 2 units wide and a letter of 0.5, x is (0.5 - 2) / 2 = -0.75, so the
        // letter spans -1 to -0.5.
        var (letter, below) = (
            Lettering.Of(word[..1]).Fitted(print.X, print.Y).Size.X,
            WordBelowMiddle / Screen.PixelsPerUnit
        );
        return stage
            .Prop(round.Right.Choice.Picture, Ball + new Vector2((letter - print.X) / 2, -below), print.Y, round.Group)
            .Hidden();
    }

    /// <summary>A thing over its word, whose first letter is left out until the child has found it.</summary>
    private static Sprite Vision(Thing thing, string word, bool isWhole = false)
    {
        // "sun" becomes "_un". The word needs at least one letter, because the slice throws on an
        // empty one.
        var text = isWhole ? word : $"_{word[1..]}";
        return Composed.Painted(
            $"{thing} over {text}",
            300,
            300,
            canvas =>
            {
                // Canvas y runs downwards, so the minus sign means up. Place and size match
                // aboveWord, so the shrunken first picture lies just where this one fades in.
                canvas.DrawFitted(thing.Sprite, Composed.Around(0, -AboveMiddle, SmallSize, SmallSize));
                canvas.DrawFitted(Lettering.Of(text), Composed.Around(0, WordBelowMiddle, WordWidth, WordHeight));
            }
        );
    }
}
