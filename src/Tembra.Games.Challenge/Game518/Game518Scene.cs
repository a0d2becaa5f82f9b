/*
 * Builds the farm scene, with the graph in the middle, a ladder on either side and two options
 * below, and scripts its egg tests. Build creates the controller with an empty list of tests,
 * because Test binds the controller's methods to the ends and signals of its sections, and fills
 * the list afterwards. Within Test, Half makes one side's egg, landing thing, prompt and five
 * drops, and Fall scripts a single drop. A side is -1 for left and 1 for right throughout;
 * Math.Max(0, side) turns it into index 0 or 1 of a round's quantities.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.ShownAnswers;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game518.EggGraph;
using static Tembra.Games.Challenge.Game518.Game_518ChallengeController;

namespace Tembra.Games.Challenge.Game518;

/// <summary>
/// On the farm, the child drops eggs from two ladders onto something hard and something soft, and reads the graph.
/// </summary>
public sealed class Game518Scene() : ChallengeScene(518, Setting.Farm.Without("barn"), new EggTests(level: 1))
{
    private const float Ground = -2.6f;
    private const float LabelSize = 1;

    /// <summary>How far from the middle the eggs fall.</summary>
    private const float DropAt = 3.1f;
    private const double FallTime = 0.5;
    private static readonly int[] Sides = [-1, 1];
    private static readonly Line Drop = new("Tap the egg to drop it.", "Toca el huevo para dejarlo caer.");

    /// <summary>Its plank reaches out to the middle, over what the egg falls on.</summary>
    private static Sprite Perch(int side) =>
        Drawn.Sprite(
            $"ladder with a plank to the {(side < 0 ? "right" : "left")}",
            s =>
            {
                s.Shadow(0, 0, 50);
                for (int rung = 1; rung < 7; rung++)
                    s.Bold(Box(-28, -46 * rung, 56, 10), Paints.Timber, 2);
                s.Bold(Box(24, -310, 12, 310, 4).Paired, Paints.Timber, 3);
                // The plank is 224 wide and overhangs on the inner side: from -52 to 172 on the
                // left ladder, and from -172 to 52 on the right one.
                s.Bold(Box(side < 0 ? -52 : -172, -322, 224, 16, 6), Paints.Bark, 3);
            }
        );

    public override Sprite Icon => CrackedEgg;

    protected override Line Story => new("Eggs crack so easily!", "¡Los huevos se rompen muy fácil!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        var graph = stage.Prop(Board, Origin, order: -10).Picture();
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameShapes.Card,
                Size = new(1.75f),
                Layout = Layout.At(new(-1.1f, -3), new(1.1f, -3)),
                RightAt = PlaceInGraph,
            }
        );
        foreach (int side in Sides)
            stage.Prop(Perch(side), LadderTop(side) with { Y = Ground }, order: -9);
        // The labels start with the things of the first round. The controller keeps these
        // renderers and swaps their sprites when a later test begins.
        SpriteRenderer Labelled(int side) =>
            stage.Prop(Rounds[0].Quantities[Math.Max(0, side)].Thing, Label(side), LabelSize).Picture();

        var game = stage.Controller(
            new Game_518ChallengeController
            {
                TestJumpTimings = [],
                TestobjectselectSfx = Sounds.SlideDown,
                leftGraphObject = Labelled(-1),
                rightGraphObject = Labelled(1),
            }
        );
        // She may as well point at the column in the graph, or at what the eggs fell on.
        foreach (var round in stage.Rounds)
        {
            // PlaceInGraph gives 0 or 1, so this is the side of the column that holds the right
            // answer. It is a valid target in the graph, on that half of the board, and so is the
            // area around the thing the eggs fell on.
            var side = Sides[PlaceInGraph(round.Number)!.Value];
            var landing = Bounds.Around(new(DropAt * side, Ground + 1), new Vector2(2));
            round.Group.Add(
                ShownAnswer.Of(
                    stage,
                    round,
                    () =>
                        landing.Contains(Pointer.Position)
                        || (graph.Bounds.Contains(Pointer.Position) && Pointer.Position.X * side > 0)
                )
            );
        }
        stage.Intro.End = game.IntroFinished;
        stage.Intro.After.Hide(Eggs(stage));
        BedEggs(stage);
        // The order matters: the controller counts the tests as they start and reads the entry
        // with that count less one, so rounds 1, 3 and 5 must become entries 0, 1 and 2.
        game.TestJumpTimings =
        [
            .. stage.Rounds.Where(round => OpensWithTest(round.Number)).Select(round => Test(stage, round, game)),
        ];
    }

    /// <summary>What the story is about: two eggs wait on their planks, and a third one has fallen down.</summary>
    private static SceneObject Eggs(Stage stage)
    {
        var eggs = new SceneObject("Eggs", stage.Play);
        // Keeps the ladder's height but moves the egg inwards from 4.6 to 3.1, onto the
        // overhanging plank and above the spot where it will land.
        foreach (int side in Sides)
            stage.Prop(WholeEgg, LadderTop(side) with { X = DropAt * side }, parent: eggs);
        stage.Standing(CrackedEgg, new Vector2(-DropAt, Ground), size: 1, eggs);
        return eggs;
    }

    /// <summary>At the end an egg lies safely on the softer thing of each test.</summary>
    private static void BedEggs(Stage stage)
    {
        const float EggMiddle = 0.45f;
        var beds = new SceneObject("Beds").Hidden();
        var tests = stage.Rounds.Where(round => OpensWithTest(round.Number)).ToList();
        foreach (var (place, test) in tests.Index())
        {
            // Centres the row on the middle of the scene: three tests give x = -3, 0 and 3. The
            // float divisor keeps an even number of tests centred too.
            var feet = new Vector2(3 * (place - (tests.Count - 1) / 2f), -3.4f);
            // The softer thing is the one with the lower count of cracked eggs.
            var soft = test.Lesson.Quantities.MinBy(quantity => quantity.Count)!.Thing;
            // The painted top is read from the sprite, since the things differ in height and the
            // egg has to rest on each of them.
            var top = stage.Standing(soft, feet, size: 2.3f, beds).Picture().Sprite!.PaintedBounds.Max.Y;
            stage.Prop(WholeEgg, feet + Vector2.UnitY * (top + EggMiddle), parent: beds, order: 1);
        }
        stage.Ending.Before.Enters(beds);
    }

    private static Vector2 LadderTop(int side) => new(4.6f * side, Ground + 4.6f);

    /// <summary>Each option stands under its own column.</summary>
    private int? PlaceInGraph(int challenge) =>
        Rounds[challenge - 1] is var round && round.Right[0].Value == round.Quantities[0].Thing ? 0 : 1;

    private static TestValues Test(Stage stage, StagedRound round, Game_518ChallengeController game)
    {
        // The question proper starts only after the activity. EndofTest jumps to this time when
        // the closing section is over.
        round.Data.challangeData.challangeStartTime = stage.AskAfterActivity(round).Start;
        // The first test has no earlier eggs to clear, and ResetGraphEgg would look for an entry
        // before the first.
        if (round.Number > 1)
            round.Question.Before.Signal(game.ResetGraphEgg);
        var (second, closing) = (round.Section("second half"), round.Section("end of the test", _ => game.EndofTest));
        closing.Speech.Say(
            new Line("Every cracked egg is on our graph.", "Todos los huevos rotos están en la gráfica.")
        );

        // The things stay for the next round, which asks about the same test.
        var things = new SceneObject("Test", stage.Play).Hidden();
        // Whole division pairs the rounds: indexes 0 and 1 both give 0, and 2 and 3 both give 1,
        // so a test's things show in two rounds and are hidden in the others.
        foreach (var other in stage.Rounds)
            other.Prepare(() => things.Active = other.Index / 2 == round.Index / 2);

        // Both Half calls add to this list, so they must run before the record is built, and the
        // left one first: GraphEggAdd reveals the eggs in this order.
        List<SceneObject> cracked = [];
        var (left, right) = (Half(-1, round.Question), Half(1, second));
        // The expected moves are five taps on the left egg and then five on the right one, open
        // only while the controller accepts a tap.
        stage.ComesFirst(
            round,
            [.. Enumerable.Repeat(left.Tap, TapsPerHalf), .. Enumerable.Repeat(right.Tap, TapsPerHalf)],
            () => game.CanTouchTestObjects
        );
        return new(
            round.Question.Start,
            second.Start,
            closing.Start,
            left.Prompt,
            right.Prompt,
            left.Drops,
            right.Drops,
            [.. cracked],
            left.Label,
            right.Label
        );

        (Move Tap, double Prompt, double[] Drops, Sprite Label) Half(int side, Section opening)
        {
            var (thing, cracks) = round.Lesson.Quantities[Math.Max(0, side)];
            var landing = stage.Standing(thing, new Vector2(DropAt * side, Ground), size: 1.9f, things);
            // The egg starts inactive and transparent. The opening steps first activate it and
            // then have the controller fade it in, so it appears only when its own half begins.
            var egg = stage
                .Prop(WholeEgg, LadderTop(side) with { X = landing.Position.X }, parent: round.Group, order: 5)
                .Touchable()
                .Unseen()
                .Hidden();
            egg.Add(new Game_518TestController());

            // The prompt and the opening both end in TestQuestionFinished, which pauses the
            // timeline and lets the egg be tapped, so the child can act after either.
            var prompt = round.Section($"prompt for {thing}", _ => game.TestQuestionFinished);
            opening.Before.Show(egg).Signal(() => game.fadeInObjects(egg.Picture())).Play(landing, Motions.Hop);
            opening.Speech.Say(
                Wording.Says(
                    $"Let's drop five eggs on {thing.English.The}.",
                    $"Vamos a dejar caer cinco huevos sobre {thing.Spanish.The}."
                ) + Drop
            );
            opening.End = game.TestQuestionFinished;
            prompt.Speech.Play(egg, Motions.Wobble).Say(Drop);

            List<double> drops = [];
            // With 2 cracks the quotients for the five taps are 0, 0, 1, 1 and 2. An egg breaks
            // when the quotient exceeds the row reached so far, here on the third and fifth drops.
            // Zero cracks break none and five break all. Each break fills the next cell from the
            // bottom up.
            for (var (tap, row) = (0, 0); tap < TapsPerHalf; tap++)
            {
                // The cracks are spread evenly over the five drops.
                bool breaks = (tap + 1) * cracks / TapsPerHalf > row;
                if (breaks)
                    cracked.Add(stage.Prop(CrackedEgg, CellAt(side, row++), size: 0.7f).Hidden());
                var fall = round.Section($"egg {tap + 1} on {thing}", _ => game.TestAnimationFinished);
                Fall(fall.Before, game, egg, landing, breaks, isLast: tap == TapsPerHalf - 1);
                drops.Add(fall.Start);
            }
            return (Move.Tap(egg), prompt.Start, [.. drops], thing.Sprite.Fitted(LabelSize, LabelSize));
        }
    }

    /// <summary>
    /// Scripts one drop: the fall, the sound of landing, then either the crack with its egg on the
    /// graph or a hop, and the fade. Unless it was the last drop, the egg returns whole to its
    /// plank.
    /// </summary>
    private static void Fall(
        Steps steps,
        Game_518ChallengeController game,
        SceneObject egg,
        SceneObject landing,
        bool breaks,
        bool isLast
    )
    {
        // Read while the script is being built, before the egg has moved, so each drop starts from
        // and returns to the plank.
        var top = egg.Position;
        steps
            .Move(egg, landing.Position + Vector2.UnitY * 1.6f, FallTime)
            .Wait(FallTime)
            .Sound(breaks ? Sounds.Snap : Sounds.Boing);
        if (breaks)
            steps
                .Signal(() => egg.Picture().Sprite = CrackedEgg, "crack")
                .Wait(0.3)
                .Signal(game.GraphEggAdd)
                .Sound(Sounds.Pop);
        else
            steps.Play(egg, Motions.Hop).Wait(0.7);
        // The controller holds the timeline while the egg fades, so position and sprite are put
        // back when it can no longer be seen.
        steps.Signal(game.fadeTestObject).Wait(0.1);
        // After the last drop the egg stays faded, and TestAnimationFinished turns off its
        // collider.
        if (!isLast)
            steps
                .Signal(() => (egg.Position, egg.Picture().Sprite) = (top, WholeEgg), "the next egg")
                .Signal(game.fadInTestObject)
                .Wait(0.2);
    }
}
