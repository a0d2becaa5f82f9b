/*
 * Builds a sorting game with an intro that shows sorted shells and a button to press, followed by
 * rounds in which shells are dragged from the sand onto towels. Build creates the towels and loose
 * shells for each round and passes them to the controller, together with the start times of script
 * sections that it jumps to. The sections in turn end in controller methods that open dragging,
 * open the button or judge the board. Whether the button can be pressed is kept in its collider,
 * which the dimming and the scripted turns read too. AddTurns comes last in each round, since it
 * reads the finished lists back from the controller.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.ShellSorting;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game117.Game_117_OverrideController;
using static Tembra.Games.Lessons.Mathematics.SortingShells;
using static Tembra.Games.Sets.ShellSorting.TowelShell;

namespace Tembra.Games.Challenge.Game117;

/// <summary>
/// On the beach, the child sorts shells onto two towels and then three, and a crab says whether they are sorted.
/// </summary>
public sealed class Game117Scene() : ChallengeScene(117, Setting.Beach.Cleared, new SortingShells(level: 2))
{
    private const float ShellSize = 1.3f;
    private const float TowelLevel = -1.85f;
    private const int ShellsInFrontRow = 5;
    private const double SortingTime = 0.4;
    private static readonly Vector2 Crab = new(4.3f, 1.7f);

    /// <summary>All alike, and no shell's colour, since any towel will do for any kind.</summary>
    private static readonly Hue TowelHue = Hue.Green;

    private static readonly Line DragThem = new(
        "Drag each kind onto a towel of its own.",
        "Arrastra cada grupo a su propia toalla."
    );

    /// <summary>
    /// Purple like the other two shells of the fifth round, so that shape alone tells the three
    /// apart.
    /// </summary>
    private static Sprite RoundShell =>
        Composed.Drawn(
            "purple round shell",
            116,
            116,
            s =>
            {
                var ink = new Ink(Palette.Purple);
                s.Bold(Disc(-4, 0, 42) + Oval(26, 26, 24, 16), ink, 5);
                s.Line("M-4 2Q8-6 0-14T-22-4T-2 24T28-8", ink.Dark(0.45f), 4);
            }
        );

    protected override Line Story => new("The waves have brought us shells!", "¡Las olas nos trajeron conchas de mar!");

    /// <summary>The fourth round sorts by colour and the fifth by shape, each into three.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge switch
        {
            4 => round with { Shown = [Scallop(Hue.Orange), Scallop(Hue.Blue), Scallop(Hue.Pink)] },
            5 => round with { Shown = [Scallop(Hue.Purple), Spiral(Hue.Purple), RoundShell] },
            _ => round,
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.SpreadsBroadBeach();
        stage.LaysOutShells(level: 0.6f, middle: -0.9f);
        var crab = stage.Standing(Pictures.Crab, Crab, size: 1.2f);
        var button = stage.GreenButton();
        // The button starts closed. Its collider's Enabled is the flag that DimUntil and the press
        // turn in AddTurns go by.
        button.Require<Collider>().Enabled = false;
        // Two sections beside the rounds: the first repeats the request to press during the intro,
        // and the second plays once the button has been pressed there.
        var (pressing, pressed) = (stage.Script.Section("pressing again"), stage.Script.Section("pressed"));

        var game = stage.Controller(
            new Game_117_OverrideController
            {
                opp_Towel = stage.Each(round => TowelSet(stage, round.Lesson.Shown, round.Group)),
                opp_Objects = stage.Each(round => Sand(stage, round)),
                beforeDragPromptTiming = stage.Each(round =>
                    Saying(
                        round,
                        round.Lesson.Question + DragThem,
                        game => ((Game_117_OverrideController)game).AllowDrag
                    )
                ),
                afterDragContinueTiming = stage.Each(round =>
                    Saying(round, Verdicts.Press, game => game.QuestionFinished)
                ),
                tutorialPromptTiming = pressing.Start,
                afterTutorialTiming = pressed.Start,
                submitButton = button,
                button_Unpressed = button.Picture().Sprite!,
                // Who presses early still hears it called green.
                button_Pressed = button.Picture().Sprite!,
                placingSound = Sounds.Drop,
            }
        );
        button.OnTap(game.SubmitAnswer);
        button.DimUntil(() => button.Require<Collider>().Enabled);

        // This must come before the steps below, because it adds the sorting of the example to the
        // same Intro.After, and the button is to open when the shells lie sorted.
        var example = ShowExample(stage);
        Steps
            .Together([stage.Intro.After, pressing.Speech])
            .Signal(game.AllowAnswerSubmission)
            .Say(Verdicts.Press)
            .Demonstrate(Move.Tap(button));
        // Whether the request was heard in the intro or as a repeat, it ends in WaitForTutorial,
        // which presses the button itself if the child does not.
        stage.Intro.End = pressing.End = game.WaitForTutorial;
        pressed.Speech.Play(crab, Motions.SideToSide).Say(Patter.YourTurn).Fade(example, 0).Wait(0.4).Hide(example);
        pressed.End = game.IntroFinished;

        stage.Ending.Before.Fade(button, 0);
        foreach (var round in stage.Rounds)
        {
            stage.OfferVerdicts(round, Crab + new Vector2(1.2f, 1.7f));
            // The first round says how to drag, and later ones add nothing here. The sections in
            // beforeDragPromptTiming repeat the instruction in any round.
            round.Question.Speech.Say(round.Number == 1 ? DragThem : Line.Empty);
            round.Question.End = game.AllowDrag;
            // The controller submits 1 for a board that is not sorted. The towels are cleared
            // between naming the mistake and the hint, so the hint is heard with the shells on
            // their way back to the sand.
            round
                .Options[1]
                .Feedback.Speech.Clear()
                .Say(round.Lesson.Wrong[0].Naming)
                .Signal(game.ClearTowels)
                .Say(round.Lesson.Hint);
            round.Prompt.Speech.Clear().Signal(game.AllowAnswerSubmission).Say(Verdicts.Press);
            round.Correct.Before.Play(crab, Motions.SideToSide);
            AddTurns(round, game);
        }
    }

    /// <summary>
    /// Two towels lie at x -2.2 and 2.2. Three lie at -3.45, 0 and 3.45, the middle one being
    /// whichever side is neither LEFT nor RIGHT.
    /// </summary>
    private static Vector2 TowelAt(int side, int towels) =>
        new(
            (towels > 2 ? 3.45f : 2.2f)
                * (
                    (TOWEL)side switch
                    {
                        TOWEL.LEFT => -1,
                        TOWEL.RIGHT => 1,
                        _ => 0,
                    }
                ),
            TowelLevel
        );

    /// <summary>
    /// The end is given as a function of the controller because these sections are written while
    /// the controller is still being constructed. The returned start time is what the controller
    /// later jumps to.
    /// </summary>
    private static double Saying(StagedRound round, Line words, Func<ChallengeController, Action> end)
    {
        var section = round.Section("sorting", end);
        section.Speech.Say(words);
        return section.Start;
    }

    /// <summary>
    /// Each towel gets six hidden shells of its own kind as children, and the controller finds its
    /// slots by going through these children. The order of sorts decides the side, so sorts[side]
    /// must match the side given to the loose shells in Sand.
    /// </summary>
    private static SceneObject TowelSet(Stage stage, IReadOnlyList<Sprite> sorts, SceneObject parent)
    {
        var set = new SceneObject("Towels", parent);
        for (var side = 0; side < sorts.Count; side++)
        {
            var towel = stage.Prop(
                Cloths.Towel(TowelHue, 270, 336),
                TowelAt(side, sorts.Count),
                parent: set,
                order: -5
            );
            towel.Name = TowelNames[side];
            // The collider marks the towel's area but leaves touches to the shells.
            towel.Add(new BoxCollider { Size = new(2, 3.2f), TakesPointer = false });
            // Slots fill two columns and three rows from the top left. Slot 0 is offset by (-0.65,
            // 1.3) and slot 5 by (0.65, -1.3), after scaling by the shell size.
            for (var slot = 0; slot < SlotsPerTowel; slot++)
                Shell(
                        stage,
                        sorts[side],
                        side,
                        towel.Position + new Vector2(slot % 2 - 0.5f, 1 - slot / 2) * ShellSize,
                        towel
                    )
                    .Hidden();
        }
        return set;
    }

    private static SceneObject ShowExample(Stage stage)
    {
        var example = TowelSet(stage, [Scallop(Hue.Yellow), Scallop(Hue.Purple)], stage.Play);
        // Three slots from each of two towels give six shells, the first kind at index 0 to 2 and
        // the second at 3 to 5.
        SceneObject[] shells = [.. example.Children.SelectMany(towel => towel.Children.Take(ShellsOfAType))];
        // They lie about as the waves have left them, until they are sorted.
        var places = Layout.Arc(y: 0.95f, rise: 0.7f, width: 8.4f).Places(shells.Length, 0);
        foreach (var (index, shell) in shells.Index())
        {
            // The slot position is kept before the shell is moved away, as it is where the intro
            // brings it back to. Indices 0 to 5 go to places 0, 3, 1, 4, 2 and 5, so the kinds lie
            // mixed as A A B A B B. The colliders are off because the example is not for dragging.
            var sorted = shell.Position;
            (shell.Position, shell.Active, shell.Require<Collider>().Enabled) = (
                places[index % 2 * ShellsOfAType + index / 2],
                true,
                false
            );
            stage.Intro.After.Sound(Sounds.Drop).Move(shell, sorted, SortingTime, hop: 0.3f).Wait(SortingTime / 2);
        }
        return example;
    }

    /// <summary>
    /// Makes the loose shells, three of each kind. The shuffle is seeded with the round number, so
    /// a round is laid out the same way each time it is built.
    /// </summary>
    private static SceneObject[] Sand(Stage stage, StagedRound round)
    {
        var (sorts, dice) = (round.Lesson.Shown, new Random(round.Number));
        // With two kinds the sides start as 0 1 0 1 0 1, which gives equal numbers before they are
        // shuffled.
        var sides = Enumerable
            .Range(0, ShellsOfAType * sorts.Count)
            .Select(index => index % sorts.Count)
            .OrderBy(_ => dice.Next())
            .ToArray();
        // Six shells fit on one arc. Nine are more than SlotsPerTowel and go into two rows, five
        // in front and four behind.
        Vector2[] places =
            sides.Length > SlotsPerTowel
                ?
                [
                    .. Layout.Row(y: 0.95f, width: 8, x: -0.6f).Places(ShellsInFrontRow, 0),
                    .. Layout.Row(y: 2.25f, width: 6.4f, x: -0.6f).Places(sides.Length - ShellsInFrontRow, 0),
                ]
                : Layout.Arc(y: 0.95f, rise: 0.7f, width: 8.4f).Places(sides.Length, 0);
        return [.. sides.Zip(places, (side, place) => Shell(stage, sorts[side], side, place, round.Group).OnShadow(3))];
    }

    /// <summary>
    /// Towel and type carry the same number, so a shell's kind also names the towel it belongs on.
    /// </summary>
    private static SceneObject Shell(Stage stage, Sprite picture, int side, Vector2 at, SceneObject parent) =>
        stage
            .Prop(picture, at, ShellSize, parent, order: 4)
            .Touchable()
            .Add(new Game_117_DragDrop { towel = (TOWEL)side, type = (TYPE)side })
            .Owner;

    /// <summary>
    /// A child who puts the last shell on the wrong towel hands that in, and then sorts them all again.
    /// </summary>
    private static void AddTurns(StagedRound round, Game_117_OverrideController game)
    {
        var (shells, towels) = (game.opp_Objects[round.Index], game.opp_Towel[round.Index].Children);
        // Shift 0 means the shell's own towel and 1 the next one, wrapping round: of two towels,
        // the one after 1 is 0.
        Move Onto(SceneObject shell, int shift) =>
            Move.Drag(shell, towels[((int)shell.Require<Game_117_DragDrop>().towel + shift) % towels.Count]);
        Turn[] sorting = [.. shells.Select(shell => new Turn(Onto(shell, 0)) { When = () => game.canDrag })];
        var press = new Turn(Move.Tap(game.submitButton))
        {
            When = () => game.submitButton.Require<Collider>().Enabled,
        };
        // A round of six shells gets 14 turns: five right drops, a last one that can go wrong, a
        // press, then all six again and another press. The second pass is needed because a wrong
        // board sends every shell back.
        round.Turns.AddRange([
            .. sorting[..^1],
            sorting[^1] with
            {
                Wrong = Onto(shells[^1], 1),
                WrongEndsIt = true,
            },
            press,
            .. sorting,
            press,
        ]);
    }
}
