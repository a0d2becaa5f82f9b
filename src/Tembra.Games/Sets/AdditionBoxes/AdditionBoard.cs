using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.AdditionBoxes;

/// <summary>What one challenge of a sum shows: two groups of buttons and their total.</summary>
public sealed record OppData(
    Sprite buttonSpritesL,
    Sprite buttonSpritesR,
    int leftButtonCount,
    int rightButtonCount,
    Sprite total
);

/// <summary>
/// A sum on the stage: a tray of buttons over each of two boxes, the total, and a row of numbers to fill them from.
/// </summary>
public sealed class AdditionBoard
{
    /// <summary>The trays stand on the board with the sum.</summary>
    private const float TrayLevel = 1.96f;
    private const float SumLevel = -0.42f;
    private const float RowLevel = -2.8f;
    private const float BoxSize = 1.9f;
    private const float ButtonSize = 0.88f;

    /// <summary>The trays have one for each button that they can hold.</summary>
    private static readonly Sprite Hollow = Drawn.Sprite(
        "hollow for a button",
        s => s.Flat(Forms.Disc(0, 0, 31), Ink.Dusk.Alpha(0.07f))
    );

    public readonly NumberBox numberL;
    public readonly NumberBox numberR;
    public readonly SceneObject[] buttonsGridL;
    public readonly SceneObject[] buttonsGridR;
    public readonly SceneObject additionAnsDigit;
    public readonly SceneObject[] ObjToFadeAtEnd;
    public readonly AudioClip fittingSound = Sounds.Snap;
    public readonly Poof Poof = new();

    /// <summary>By option: the digit as it shows in a box.</summary>
    public readonly Sprite[] numberSprites = [.. Enumerable.Range(1, NameTheParts.LargestPart).Select(Digit)];

    // By challenge.
    public readonly OppData[] buttonsData;
    public readonly double[] buttonPrompt;

    private readonly Stage stage;
    private readonly SceneObject[] numbers;

    /// <param name="tile">
    /// What each number is written on. All are alike, since a colour would seem to go with the buttons.
    /// </param>
    public AdditionBoard(Stage stage, Holder tile)
    {
        this.stage = stage;
        (buttonsData, buttonPrompt) = (stage.Each(DataOf), stage.Each(ButtonPrompt));
        (numberL, buttonsGridL) = Part(x: -3.2f);
        (numberR, buttonsGridR) = Part(x: 0.8f);
        ObjToFadeAtEnd = [Written("+", -1.2f), Written("=", 2.55f)];
        additionAnsDigit = stage.Prop(Digit(0), new Vector2(4, SumLevel));
        additionAnsDigit.Picture().Alpha = 0;
        stage.Board(820, 176, new Vector2(0, SumLevel), order: -9);
        numbers =
        [
            .. Layout
                .Row(RowLevel)
                .Places(NameTheParts.LargestPart, 0)
                .Select((at, i) => stage.Prop(tile.With(i + 1), at, size: 1.55f).AsOption(new NumberOption())),
        ];
    }

    /// <summary>Offers the numbers in every round, and writes the script.</summary>
    public void Direct(AdditionBoxesController game)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.OwnSubjects();
        stage.HowToPlay =
            new Line("Drag a number into each box.", "Arrastra un número a cada casilla.") + Patter.PressGreen;
        foreach (var round in stage.Rounds)
        {
            Offer(round, Move.Tap(game.greenButton.Owner));
            round.Data.challangeData.challangeAutoCompleteTime = round.Correct.Start;
            round.FailedPrompt.Speech.Clear().Say(round.Lesson.Reminder);
            round.StillToDo = _ => NameTheParts.OtherGroup;
        }
        stage.Every(round => round.Prompt.Before).Signal(game.AcceptOptionInput);
        stage.Every(round => round.Prompt.After).Signal(game.WiggleBoxes);
        stage.Every(round => round.Correct.Before).Signal(game.Celebrate);
        stage.Every(round => round.Correct.After).Wait(0.4).Signal(game.FadeOutAllData);
    }

    private static Sprite Digit(int number) => Lettering.Of(number).Fitted(BoxSize, BoxSize);

    private static OppData DataOf(StagedRound round)
    {
        var ((leftThing, left), (rightThing, right)) = (round.Lesson.Quantities[0], round.Lesson.Quantities[1]);
        return new(Sized(leftThing), Sized(rightThing), left, right, Digit(left + right));

        static Sprite Sized(Sprite button) => button.Fitted(ButtonSize, ButtonSize);
    }

    /// <summary>The section that reminds the child of the green button, and its time.</summary>
    private static double ButtonPrompt(StagedRound round)
    {
        var reminder = round.Section("button prompt", game => ((AdditionBoxesController)game).ResetAfterPrompt);
        reminder.Speech.Say(Patter.PressGreen);
        return reminder.Start;
    }

    private void Offer(StagedRound round, Move handIn)
    {
        int[] parts = [.. round.Lesson.Quantities.Select(group => group.Count)];
        foreach (var (index, number) in numbers.Index())
            round.Offer(number, Choices.Numeral(index + 1), parts.Contains(index + 1));
        var wrong = round.Options.First(option => !option.IsRight).Object;
        round.Turns.AddRange(
            new Turn(Move.Drag(numbers[parts[0] - 1], numberL.dashedBoxObj)),
            new Turn(Move.Drag(numbers[parts[1] - 1], numberR.dashedBoxObj), Move.Drag(wrong, numberR.dashedBoxObj))
            {
                HandIn = handIn,
            },
            new Turn(handIn)
        );
    }

    private (NumberBox Box, SceneObject[] Grid) Part(float x)
    {
        var at = new Vector2(x, SumLevel);
        var box = stage.DropZone(at, size: BoxSize);
        var number = stage.Prop(Digit(0), at, order: 5).Touchable().Hidden();
        number.Add(new TransformAnimation { speed = 10 });
        var white = stage.Prop(Cards.Blank(Hue.Blue).Sprite, at, BoxSize, box, order: -4).Hidden();

        stage.Prop(stage.Furniture.Tray(296, 212), new Vector2(x, TrayLevel), order: -9);
        var cells = Layout
            .Grid(3, Bounds.Around(new Vector2(x, TrayLevel), new Vector2(3, 2)))
            .Places(NameTheParts.LargestPart, 0);
        Array.ForEach(cells, cell => stage.Prop(Hollow, cell, order: -9));
        SceneObject[] grid = [.. cells.Select(cell => stage.Prop(Pictures.Button, cell, ButtonSize))];
        Array.ForEach(grid, button => button.Picture().Alpha = 0);
        return (number.Add(new NumberBox { dashedBoxObj = box, whiteObj = white }), grid);
    }

    private SceneObject Written(string sign, float x) =>
        stage.Prop(Lettering.Of(sign), new Vector2(x, SumLevel), BoxSize);
}
