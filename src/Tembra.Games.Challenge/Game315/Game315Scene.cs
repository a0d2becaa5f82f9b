/*
 * Sets up the drifting letters: seven clouds are made once and serve all rounds, which use the
 * first five, six or seven of them. Build hands them to the controller, has Deal put each round's
 * letters on them, and writes what happens when a round is solved or given up. In play each letter
 * moves the cloud under it, Circling sends an unanswered row past again, and the routine from
 * Praises waits for the right answer and jumps to its section. One flower for each round bears the
 * letter asked for.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game315.Game_315_2A_ChallangeController;

namespace Tembra.Games.Challenge.Game315;

/// <summary>
/// Over the hills, letters drift by on clouds, and the one that is named drops into the meadow as a flower.
/// </summary>
public sealed class Game315Scene()
    : ChallengeScene(315, Setting.Hills.Without("tree", "pines"), new LetterNames(level: 4))
{
    private const int ShortRow = 5;
    private const float Apart = 2.9f;
    private const float CloudSize = 2.7f;
    /// <summary>
    /// A letter takes taps only while its cloud is between -6.9 and 6.9.
    /// </summary>
    private const float Window = 6.9f;
    /// <summary>
    /// Here a cloud goes back to its start and is hidden, and the last of a row ends the challenge.
    /// It has to lie left of -Circling.Edge, -9.4, or the row would end before it could be brought
    /// back.
    /// </summary>
    private const float RowEnd = -11;

    /// <summary>A cloud further left is about to leave the window.</summary>
    private const float InGoodTime = -4;

    private static readonly Vector2 PinwheelFoot = new(0, -2.35f);

    /// <summary>
    /// The even pace and the full turn let the loop close without a jolt.
    /// </summary>
    private static readonly AnimationClip Spinning = new AnimationClip("spinning", 3, ClipEnd.Loop)
        .Eased(Ease.Linear)
        .Rotate("", (0, 0), (3, -360));

    private static readonly Sprite Stick = Drawn.Sprite(
        "stick of a pinwheel",
        s =>
        {
            s.Shadow(0, 0, 30);
            s.Bold(Box(-5, -150, 10, 150, 4), Paints.Timber, 2);
        }
    );

    private static readonly Sprite Pinwheel = Drawn.Sprite(
        "pinwheel",
        s =>
        {
            foreach (
                var (quarter, paint) in ((Ink[])[Paints.Cherry, Paints.Lemon, Paints.Cobalt, Paints.Grass]).Index()
            )
                using (s.At(0, 0, 1, 90 * quarter))
                    s.Bold(Curve("M0 0L0-66Q44-60 44-22Z"), paint, 5);
            s.Bold(Disc(0, 0, 8), Paints.Linen, 2);
        },
        Posture.Floats
    );

    public override Sprite Icon => Holders.Cloud.With(base.Icon);

    protected override Line Story =>
        new("The wind is blowing letters across the sky!", "¡El viento lleva letras por el cielo!");

    /// <summary>
    /// Thirteen, so seven clouds come in the last round only.
    /// </summary>
    protected override int RoundCount => FirstWithSevenClouds;

    protected override void Build(Stage stage)
    {
        stage.Prop(Stick, PinwheelFoot, order: -5);
        stage.Prop(Pinwheel, PinwheelFoot + 1.85f * Vector2.UnitY, order: -4).Animated(Spinning);
        var row = new SceneObject("Row", stage.Play).Hidden();
        SceneObject[] clouds = [.. Enumerable.Range(0, ShortRow + 2).Select(place => Cloud(stage, row, place))];
        // The two arrays share their first five clouds. Breeze runs once here, and its result
        // fills each place of sparkle.
        var game = stage.Controller(
            new Game_315_2A_ChallangeController
            {
                clouds = clouds[..ShortRow],
                cloudsOpp8 = clouds,
                option6cloud = clouds[ShortRow],
                option7cloud = clouds[ShortRow + 1],
                oppParent = row,
                sparkle = [.. Enumerable.Repeat(Breeze(), clouds.Length)],
                poof = new(size: 1.1f),
                whistleSfx = Sounds.SlideDown,
                fallYPos = new(0, -9),
            }
        );
        row.Add(new Circling { Game = game });
        stage.Keyboard = new StageKeyboard(new() { SkipsPassingOptions = true });
        stage.HowToPlay = Patter.TapIt;
        stage.Effects.shouldWrongAnswerFade = false;
        var flowers = stage.Each(round => Flower(stage, round));
        stage.Gathers(round => flowers[round.Index], Sounds.Pop);
        foreach (var round in stage.Rounds)
        {
            // Strays makes a fresh queue for each round, and Deal takes length - 1 letters from
            // it, up to six; a shorter queue would throw. Deal also has to run before round.Right
            // and round.Options are read below.
            Deal(round, clouds, Strays(stage, round));
            Praises(round, game);
            round.FailedPrompt.Speech.Clear().Say(round.Lesson.Reminder);
            // The option just ahead of the right one, which exists because Deal never gives the
            // right letter the first place.
            var wrong = round.Options[round.Options.IndexOf(round.Right) - 1].Object;

            // The clouds have drifted by when a round is given up.
            var answer = stage
                .Prop(Holders.Cloud.With(round.Right.Choice.Picture), new Vector2(0, 1.7f), size: 4)
                .Hidden();
            round.ShowsOwnAnswer = true;
            round.Skip.Before.Show(answer).Play(answer, Motions.PopIn).Sound(Sounds.Pop);
            var flower = flowers[round.Index];
            // A round that is given up gets its flower too, so the meadow has no gap.
            round.Skip.After.Wait(0.5).Hide(answer).Show(flower).Play(flower, Motions.PopIn).Sound(Sounds.Pop);
            // The wrong letter flies 2.9 ahead of the right one. Right of -4 it still has at least
            // 2.9 to go before taps stop counting at -6.9.
            round.Turns.Add(
                new Turn(Move.Tap(round.Right.Object), Move.Tap(wrong))
                {
                    When = () =>
                        StaticGameValues.CanClickGameOptions
                        && !game.challengeCompleted
                        && round.Right.Object.Position.X < Window
                        && wrong is { IsActive: true, Position.X: > InGoodTime and < Window },
                }
            );
        }
        foreach (var round in stage.Rounds)
            round.Correct.Before.Signal(() => round.Right.Object.Picture().Alpha = 0, "the letter is in the flower");
    }

    /// <summary>Each bears the letter that fell. They land here and there, until the meadow is full.</summary>
    private static SceneObject Flower(Stage stage, StagedRound round)
    {
        // With thirteen rounds, steps of five reach each place once: 0, 5, 10, 2 and so on. A
        // round count divisible by five would put several flowers in one place. Odd places are
        // higher and further back.
        var place = 5 * round.Index % stage.Rounds.Count;
        return stage.Standing(
            Holders.Flower(Hue.At(round.Index)).With(round.Lesson.Right[0].Picture),
            new Vector2(0.75f * (place - stage.Rounds.Count / 2), -3.8f + 1.2f * (place % 2)),
            size: 1.4f,
            order: -1 - place % 2
        );
    }

    /// <summary>A sparkle that the wind takes along with the clouds.</summary>
    private static ParticleEmitter Breeze()
    {
        var sparkle = Fx.Sparkle.Create();
        (sparkle.Area, sparkle.Direction, sparkle.Spread) = (new Vector2(CloudSize, 1.6f), 180, 20);
        (sparkle.Speed, sparkle.Gravity, sparkle.Drag) = ((3.6f, 4.4f), Vector2.Zero, 0);
        return sparkle;
    }

    private static Mounted OnCloud(Sprite letter) =>
        Mounting.All([letter], _ => Holders.Cloud)[0].Scaled(CloudSize / Holders.Cloud.Sprite.Size.X);

    private static SceneObject Cloud(Stage stage, SceneObject row, int place)
    {
        var at = new Vector2(Circling.Edge + Apart * place, place % 2 == 0 ? 1.95f : 1.55f);
        var look = OnCloud(Choices.Gap);
        var cloud = stage.Prop(look.Holder!, at, parent: new SceneObject("Starting place", row) { Position = at });
        // The letter, not the cloud, is the option, and Deal finds it by this name.
        var letter = stage.Prop(look.Bare, at, parent: cloud).Named(nameof(OptionPart.Picture));
        letter.Add(new BoxCollider { Size = new(2.2f, 1.7f) });
        // The option compares these with the cloud's local position, which is zero at the start,
        // so the start is subtracted. For the first cloud, starting at 9.4, they are -2.5, -16.3
        // and -20.4.
        letter.AsOption(
            new Game_315_2A_InteractionManager
            {
                distanceToAcceptAnswer = Window - at.X,
                distanceToNotAcceptAnswer = -Window - at.X,
                distanceAfterCanUpdate = RowEnd - at.X,
            }
        );
        return cloud;
    }

    /// <summary>
    /// The wrong letters of a round, and those of the others: the longest row needs more than one round has.
    /// </summary>
    private static Queue<Choice> Strays(Stage stage, StagedRound round) =>
        new(
            stage
                .Rounds.Prepend(round)
                .SelectMany(other => other.Lesson.Wrong)
                .Where(choice => !choice.Value.Equals(round.Lesson.Right[0].Value))
                .DistinctBy(choice => choice.Value)
        );

    /// <summary>
    /// The rows grow longer, and the wanted letter never leads one: the question has to be heard first.
    /// </summary>
    private static void Deal(StagedRound round, SceneObject[] clouds, Queue<Choice> strays)
    {
        var length = round.Number switch
        {
            < FirstWithSixClouds => ShortRow,
            < FirstWithSevenClouds => ShortRow + 1,
            _ => ShortRow + 2,
        };
        // The remainder is taken before 1 is added, so the place runs from 1 to length - 1. Round
        // 1 has five clouds: 7 % 4 is 3, giving place 4. Round 13 has seven: 91 % 6 is 1, giving
        // place 2.
        var rightPlace = 1 + round.Number * 7 % (length - 1);
        for (var place = 0; place < length; place++)
        {
            var choice = place == rightPlace ? round.Lesson.Right[0] : strays.Dequeue();
            round.Offer(clouds[place].Part(OptionPart.Picture), choice, place == rightPlace).Data.optionSprite =
                OnCloud(choice.Picture).Bare;
        }
    }

    /// <summary>
    /// The controller plays no section for a right answer. The praise is short, as the row may end at any moment.
    /// </summary>
    private static void Praises(StagedRound round, Game_315_2A_ChallangeController game)
    {
        // The chime rings first.
        round.Correct.Speech.Clear().Wait(0.1).Say(Patter.Praise(round.Number));
        round.Correct.End = game.PauseTimeline;
        round.Question.Before.Signal(() => game.StartRoutine(AwaitAnswer), "listen for the answer");

        async Task AwaitAnswer()
        {
            // The wait also ends when the challenge changes, or the routine of a skipped round
            // would live on and take a later answer for its own. The check below then keeps it
            // from jumping back.
            await Wait.Until(() => game.CorrectAnswerGiven || game.ChallengeId != round.Number);
            if (game.ChallengeId == round.Number)
                game.JumpToSpecificTime(round.Correct.Start);
        }
    }
}
