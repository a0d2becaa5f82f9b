/*
 * Stages three counting rounds around one ShellBoard and one controller, which Build makes once
 * for all rounds. Each round's numbers come from its lesson through NumbersOf, in box order, and
 * drive the signs, tiles and moves. Demonstrate plays out round 1. LetChildFill prepares the later
 * rounds: it adds the tiles as options, and an AfterBox section for each right one. The green
 * button has to be offered after the tiles, because the controller takes the last option for the
 * button and finds tiles by index.
 */
using Tembra.Games.Sets.EquationBoxes;
using Tembra.Games.Sets.NumberSentences;
using static Tembra.Games.Guided.Game601.Override_GP_Game_601_ChallangeController;

namespace Tembra.Games.Guided.Game601;

/// <summary>
/// At the lagoon, the child counts blue and purple shells, and writes their sum from a chart of numbers.
/// </summary>
public sealed class Game601Scene()
    : GuidedScene(601, Setting.Lagoon.Without("hut", "palms"), new AddingToTwenty(level: 3, Pictures.SpiralShell, Sums))
{
    /// <summary>
    /// The pressed sprite is fitted to the same size, so the button does not change size when the
    /// two are swapped.
    /// </summary>
    private const float ButtonSize = 1.35f;

    /// <summary>
    /// One sum for each round, in order of play. The second and third are read from the
    /// controller's arrays, because it lights GuidedNumbers and fills boxes by FillingOptions: 9 +
    /// 8 = 17 and 14 + 2 = 16. With separate numbers here, it could light or fill in ones that do
    /// not belong to the sum.
    /// </summary>
    private static readonly (int, int)[] Sums =
    [
        (7, 4),
        (GuidedNumbers[0], GuidedNumbers[1]),
        (FillingOptions[0], FillingOptions[1]),
    ];

    /// <summary>By the number of boxes filled.</summary>
    private static readonly Line[] Asks =
    [
        new("How many blue shells are there?", "¿Cuántas conchas de mar azules hay?"),
        new("How many purple shells are there?", "¿Cuántas conchas de mar moradas hay?"),
        new("How many shells are there in all?", "¿Cuántas conchas de mar hay en total?"),
        Patter.PressGreen,
    ];

    private static readonly Line CountThem = new(
        "Tap each shell as you count it.",
        "Tócalas una por una al contarlas."
    );

    public override Sprite Icon => SortingShells.Scallop(Hue.Purple);

    protected override Line Story =>
        new("The otter has been diving for shells!", "¡La nutria estuvo buceando para buscar conchas de mar!");

    protected override int RoundCount => Sums.Length;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Reunites(
            [SortingShells.Scallop(Hue.Blue), SortingShells.Scallop(Hue.Purple)],
            level: -1.9f,
            step: 3.6f,
            size: 1.3f
        );
        stage.Reunites([Pictures.Otter], level: -1.9f, size: 2.2f);
        stage.PutsUpSigns("+", stage.Each(NumbersOf), level: -3.9f);
        stage.OwnSubjects();
        // The demonstration is scored like the other rounds.
        stage.Rules.isFirstOppTutorial = stage.Rules.overrideCorrectIncorrectOptionCount = false;
        (stage.Rules.gameType, stage.Rules.totalCorrectOptionsInEachChallenge) = (
            GameCategory.DragDrop,
            NumberSentence.Length
        );
        (stage.Keyboard, stage.HowToPlay) = (new Override_GP_Game_601_KeyboardAccessibility(), Patter.DragIt);
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        // The board comes first, since the controller takes its boxes and chart. stage.Each makes
        // one entry for each round, which the controller reads at ChallengeId - 1.
        var (board, button) = (new ShellBoard(stage), Button(stage));
        var game = stage.Controller(
            new Override_GP_Game_601_ChallangeController
            {
                frameWithNumbers = board.Chart,
                frames = board.Boxes,
                seaShells = stage.Each(board.Shells),
                numberInEquation = stage.Each(board.Numbers),
                jumpTimings = stage.Each(Prompts),
                greenButton = button,
                yellowButtonSprite = Controls.GreenButtonPressed.Fitted(ButtonSize, ButtonSize),
                poofObject = new Poof(),
            }
        );
        stage.RevealOptions = game.FrameNumberActivation;
        foreach (var round in stage.Rounds)
        {
            // Emptied because both branches below build the question line by line.
            round.Question.Speech.Clear();
            if (round.Number == 1)
                Demonstrate(round, board, game);
            else
                LetChildFill(round, board, game);
            // Added after the tiles, so its index is 0 in round 1, 3 in the guided round and 21 in
            // the last. Index 0 is the one that the controller's DemoOption names.
            round.Offer(button, round.Lesson.Right[0], isRight: true);
            round.Turns.Add(new Turn(Move.Tap(button)));
        }
        var otter = stage.Prop(Pictures.Otter.Sprite.OnItsFeet(), new Vector2(2.6f, 3.8f), size: 1.3f);
        stage.Every(round => round.Correct.Before).Play(otter, Motions.Hop).Sound(Sounds.Boing);
    }

    /// <summary>
    /// One number for each box from left to right, such as 7, 4 and 11 in round 1. A position in
    /// this array is also the index of the box and of its question in Asks.
    /// </summary>
    private static int[] NumbersOf(StagedRound round) =>
        [.. round.Lesson.Quantities.Select(group => group.Count), (int)round.Lesson.Right[0].Value];

    /// <summary>
    /// The controller pulses the button's parent but dips the scale of the button itself. The
    /// holder takes the pulse, so the two do not disturb each other.
    /// </summary>
    private static SceneObject Button(Stage stage)
    {
        var holder = new SceneObject("Green button", stage.Play)
        {
            Position = new(4.05f, ShellBoard.SumLevel),
        }.CanPulse();
        return stage
            .GreenPicture(holder.Position, ButtonSize, holder)
            .OnPlate()
            .AsOption(new Override_GP_Game_601_InteractionManager { optionType = GameCategory.OptionSelection });
    }

    /// <summary>
    /// Four start times, for zero to three filled boxes. The controller picks one by its count of
    /// filled boxes, so index 3 is reached when only the green button is left.
    /// </summary>
    private static JumpTimings Prompts(StagedRound round) => new([.. Asks.Select(ask => PromptFor(round, ask))]);

    /// <summary>
    /// Adds a section to the round and returns where it starts, which the controller uses as its
    /// prompt time. The hint to tap the shells is left out for the green button, when the counting
    /// is done.
    /// </summary>
    private static double PromptFor(StagedRound round, Line ask)
    {
        var prompt = round.Section("box prompt", game => game.PromptFinished);
        prompt.Speech.Say(ask == Patter.PressGreen ? ask : ask + CountThem);
        return prompt.Start;
    }

    /// <summary>
    /// The order of the signals matters: FillBox writes the number and moves on to the next box,
    /// and half a second later FrameNumberActivation lights whichever box is then open. The drag
    /// starts at the numeral in the second half of the chart, such as Chart[28] for 7.
    /// </summary>
    private static void Demonstrate(StagedRound round, ShellBoard board, Override_GP_Game_601_ChallangeController game)
    {
        foreach (var (box, number) in NumbersOf(round).Index())
            round
                .Question.Speech.Say(Asks[box])
                .Say(Patter.Count(number))
                .Demonstrate(Move.Drag(board.Chart[ChartLength + number], board.Boxes[box]))
                .Sound(Sounds.Snap)
                .Signal(() => game.FillBox(board.Tiles[number].Picture().Sprite), "fill the box")
                .Wait(0.5)
                .Signal(game.FrameNumberActivation);
        round.Question.Speech.Say(Patter.PressGreen);
    }

    private static void LetChildFill(StagedRound round, ShellBoard board, Override_GP_Game_601_ChallangeController game)
    {
        // The controller looks up the next tile by option index: the count of filled boxes in the
        // guided round, the number itself otherwise. So the guided round offers just 9, 8 and 17
        // in box order, and the other offers 0 to 20 in counting order.
        var (numbers, isGuided) = (NumbersOf(round), round.Number == GuidedChallenge);
        round.Question.Speech.Say(Asks[0]).Signal(game.PulseOption);
        round.FailedPrompt.Speech.Clear().Say(Patter.TryAgain + CountThem);
        foreach (var number in isGuided ? numbers : Enumerable.Range(0, ChartLength))
        {
            // A number outside the sum gives -1, which matches no box. IndexOf finds the first
            // match only, so the three numbers of a sum must differ.
            var box = Array.IndexOf(numbers, number);
            var tile = new OptionDataContainer
            {
                interactionObject = board.Tiles[number],
                targetObjData =
                [
                    .. board.Boxes.Select(
                        (zone, place) => new TargetObjData { targetObject = zone, isCorrectTarget = place == box }
                    ),
                ],
            };
            (tile.interactionOptionData.isCorrect, tile.interactionOptionData.shouldStayVisible) = (box >= 0, true);
            // Only a right tile leads on to another section. After three wrong drops the
            // controller fills the box itself and jumps to this same time.
            if (box >= 0)
                tile.interactionOptionData.interactionTimeOnTimeline = AfterBox(round, box, number, game).Start;
            round.Data.optionInfoHolder.Add(tile);
        }
        // The second move is a wrong one: the tile after the right one goes into the same box,
        // such as 15 where 14 belongs. The guided round has none, because a tile such as 10 is not
        // among its options.
        foreach (var (number, box) in numbers.Zip(board.Boxes))
            round.Turns.Add(
                new Turn(Move.Drag(board.Tiles[number], box), isGuided ? null : Move.Drag(board.Tiles[number + 1], box))
            );
    }

    /// <summary>
    /// The box is already filled when this plays, so FrameNumberActivation opens the next one
    /// before its question is asked. After the last box, Asks[3] asks for the green button, and the
    /// button pulses instead of the chart.
    /// </summary>
    private static Section AfterBox(
        StagedRound round,
        int box,
        int number,
        Override_GP_Game_601_ChallangeController game
    )
    {
        var section = round.Section("next box", _ => game.PromptFinished);
        section.Speech.Say(Patter.Count(number)).Signal(game.FrameNumberActivation).Say(Asks[box + 1]);
        section.After.Signal(box + 1 < NumberSentence.Length ? game.PulseOption : game.GreenButtonpulse, "beckon");
        return section;
    }
}
