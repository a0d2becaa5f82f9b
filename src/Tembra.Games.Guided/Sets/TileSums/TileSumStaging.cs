using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Sets.TileSums;

/// <summary>The tray, the board and the things to count of a game in which a sum is written with tiles.</summary>
public static class TileSumStaging
{
    public const float SlotSize = 1.3f;
    public const float BoardLevel = 0.82f;
    public const float GroupLevel = 2.72f;

    private const int Columns = 7;
    private const float TileSize = 1.15f;
    private static readonly Bounds TrayArea = Bounds.Around(new Vector2(0, -1.9f), new Vector2(9.7f, 3.9f));

    public static Sprite EmptySlot(this Stage stage) => stage.Furniture.Slot().Fitted(SlotSize, SlotSize);

    /// <summary>
    /// Three challenges that all count, of which the first is shown. The result is 21 tiles by their number.
    /// </summary>
    public static Dictionary<int, NumberTile> Tray(this Stage stage, int least, Hue hue, Func<InteractionManager> input)
    {
        stage.OwnSubjects();
        (stage.Demonstrates, stage.HowToPlay) = (true, Line.Empty);
        (stage.Rules.gameType, stage.Rules.isFirstOppTutorial) = (GameCategory.DragDrop, false);
        stage.Rules.overrideCorrectIncorrectOptionCount = false;
        stage.SectionedBoard(lines: [0.09f, 1.55f]);
        var copies = OptionArrival.InPlace(new SceneObject("Tiles to carry", stage.Play));
        return Layout
            .Grid(Columns, TrayArea)
            .Places(3 * Columns, 0)
            .Index()
            .ToDictionary(
                place => least + place.Index,
                place =>
                {
                    var look = Mounting.All([Lettering.Of(least + place.Index)], _ => Cards.Blank(hue))[0];
                    look = look.Scaled(TileSize / look.Whole.Size.X);
                    var copy = stage.Prop(look.Whole, place.Item, parent: copies).AsOption(input());
                    return new NumberTile(
                        stage.Prop(look.Holder!, place.Item).Picture(),
                        stage.Prop(look.Bare, place.Item, order: 1).Picture(),
                        copy.Picture()
                    );
                }
            );
    }

    public static SpriteRenderer Sign(this Stage stage, string sign, float x) =>
        stage.Prop(Lettering.Of(sign, size: 90), new Vector2(x, BoardLevel)).Picture();

    /// <summary>A group in rows that are as even as can be, whose things rock when they are tapped.</summary>
    /// <param name="perRow">At most.</param>
    /// <param name="rowHeight">For things that are broader than high.</param>
    public static SpriteRenderer[] Counters<TButton>(
        this Stage stage,
        StagedRound round,
        Quantity group,
        float x,
        int perRow,
        float size,
        float? rowHeight = null
    )
        where TButton : RockingButton, new() =>
        [
            .. Enumerable
                .Range(0, group.Count)
                .Select(index =>
                {
                    var rows = (group.Count + perRow - 1) / perRow;
                    var columns = (group.Count + rows - 1) / rows;
                    var step = new Vector2(size, rowHeight ?? size);
                    var cell = new Vector2(index % columns - (columns - 1) / 2f, (rows - 1) / 2f - index / columns);
                    var thing = stage.Prop(
                        group.Thing,
                        new Vector2(x, GroupLevel) + cell * step,
                        size * 0.95f,
                        round.Group
                    );
                    thing.Add(new BoxCollider { Size = step, Enabled = false });
                    thing.Add(new TButton());
                    return thing.Picture();
                }),
        ];

    /// <summary>What belongs in each slot: the groups, and then their sum.</summary>
    public static int[] Numbers(this StagedRound round) =>
        [.. round.Lesson.Quantities.Select(group => group.Count), round.Lesson.Quantities.Sum(group => group.Count)];

    /// <summary>The question that a slot answers.</summary>
    public static Line Asks(this StagedRound round, int slot) =>
        round.Lesson.Quantities.ElementAtOrDefault(slot) is { Thing: var thing }
            ? HowManyThere(thing)
            : round.Lesson.Question;

    /// <summary>The same, followed in the stepped challenge by the number to take.</summary>
    public static Line Leads(this StagedRound round, int slot) =>
        round.Asks(slot)
        + (
            round.Number == TileSumController.SteppedChallenge
                ? Says(
                    $"Drag the number {English(round.Numbers()[slot])} to its box.",
                    $"Arrastra el {Spanish(round.Numbers()[slot])} a su casilla."
                )
                : Line.Empty
        );

    /// <summary>A section that says a line and then waits for the child.</summary>
    public static Section Asking(this StagedRound round, Line line)
    {
        var section = round.Section("step", game => game.QuestionFinished);
        section.Speech.Say(line);
        return section;
    }

    /// <summary>Makes every tile an option of a round.</summary>
    /// <param name="fits">From a number and a slot, whether it belongs there.</param>
    /// <param name="placed">From a number, what plays once it has been placed.</param>
    public static void OffersTiles(
        this StagedRound round,
        IEnumerable<KeyValuePair<int, NumberTile>> tiles,
        SceneObject[] slots,
        Func<int, int, bool> fits,
        Func<int, Section> placed
    )
    {
        var misplaced = round.Correction(Patter.TryAgain);
        foreach (var (number, tile) in tiles)
        {
            var option = round.Offer(tile.dragDigit.Owner, Choices.Numeral(number), round.Numbers().Contains(number));
            option.Data.overrideFadingSprites = [];
            option.Record.targetObjData =
            [
                .. slots.Select(
                    (slot, index) =>
                        new TargetObjData
                        {
                            targetObject = slot,
                            isCorrectTarget = fits(number, index),
                            targetObjIntTime = (option.IsRight ? misplaced : option.Feedback).Start,
                        }
                ),
            ];
            if (option.IsRight)
                option.Data.interactionTimeOnTimeline = placed(number).Start;
        }
    }

    /// <summary>
    /// The turns that fill the slots from the left and press the button. The free challenge has room for mistakes.
    /// </summary>
    public static void FillsSlots(
        this StagedRound round,
        Dictionary<int, NumberTile> tiles,
        SceneObject[] slots,
        SubmitButton button
    )
    {
        Move Carry(int number, int slot) => Move.Drag(tiles[number].dragDigit.Owner, slots[slot]);
        foreach (var (slot, number) in round.Numbers().Index())
            round.Turns.Add(
                new Turn(
                    Carry(number, slot),
                    round.Number == TileSumController.FreeChallenge && slot == 0 ? Carry(number + 1, slot) : null
                )
            );
        round.Turns.Add(new Turn(Move.Tap(button.Owner)));
    }
}
