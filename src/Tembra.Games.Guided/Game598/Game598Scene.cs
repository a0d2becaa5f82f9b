/*
 * Sets up a market game in which three baskets are counted and a fourth slot takes their sum.
 * Round 1 is a scripted demonstration, round 2 leads the child from slot to slot, and round 3
 * leaves the order open. Tiles, slots, button and prompts have to exist before the controller,
 * which is built from them, and the controller before the rounds' scripts, which signal its
 * methods. The sections made by Prompts are used twice: for the controller's prompt times and for
 * what follows a placed tile.
 */
using Tembra.Games.Guided.Sets.TileSums;
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Guided.Game598;

using Game = Override_GP_Game_598_ChallangeController;

/// <summary>At the market, the child counts three baskets of fruit and writes their sum with number tiles.</summary>
public sealed class Game598Scene()
    : GuidedScene(
        598,
        Setting.Market,
        new AddingGroups(level: 3, [Game.DemoTiles[..^1], Game.SteppedTiles[..^1], [4, 2, 3]])
    )
{
    /// <summary>
    /// The number of baskets. Slots run to Boxes + 1, so indices 0 to 2 belong to the baskets and
    /// index 3 to the sum.
    /// </summary>
    private const int Boxes = 3;
    /// <summary>
    /// The distance between baskets: Column puts them at x -3.5, -0.84 and 1.82. The sum does not
    /// follow this step and stands at 4.12, only 2.3 further on.
    /// </summary>
    private const float Step = 2.66f;

    private static readonly Line FillThem = new(
        "Drag a number under each basket. Then show how many there are in all.",
        "Arrastra un número debajo de cada canasta. Luego muestra cuántas frutas hay en total."
    );

    private static readonly Line ThenTheSum = new(
        "Now show how many there are in all.",
        "Ahora muestra cuántas frutas hay en total."
    );

    public override Sprite Icon => Pictures.Pear;

    protected override Line Story => new("Let's see how much fruit there is today!", "¿Cuánta fruta hay hoy?");

    protected override int RoundCount => TileSumController.ChallengeCount;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        // Full heaps the three kinds of fruit in one basket from the top down, four to a row, at
        // heights 1.0, 0.27 and -0.46 for indices 0, 1 and 2.
        stage.Reunites(round => Full(stage, round), level: -1.95f, step: 2.8f, size: 2.8f);
        stage.PutsUpSigns("+", stage.Each(round => round.Numbers()), level: -3.9f);
        var tiles = stage.Tray(least: 0, Hue.Orange, () => new Override_GP_Game_598_InteractionManager());
        SceneObject[] slots = [.. Enumerable.Range(0, Boxes + 1).Select(slot => Slot(stage, slot))];
        // The button is given a parent made at its own position, and it is this parent that is
        // then moved and scaled, so the button's own position and scale are not set here.
        var (button, empty) = (SubmitButton.On(stage), stage.EmptySlot());
        // It fills the corner above the sum.
        button.Owner.Reparent(new SceneObject("Button place", stage.Play) { Position = button.Owner.Position });
        (button.Owner.Parent!.Position, button.Owner.Parent.Scale) = (
            new Vector2(Column(Boxes), TileSumStaging.GroupLevel),
            new(0.85f)
        );
        var prompts = stage.Each(Prompts);
        // The equation's renderers alternate between baskets and signs: basket, plus, basket,
        // plus, basket, equals. Each sign stands midway between its column and the next, so the
        // first plus is at (-3.5 - 0.84) / 2 = -2.17 and the equals sign at (1.82 + 4.12) / 2 =
        // 2.97.
        var game = stage.Controller(
            new Game
            {
                gpGame598greenButton = button,
                gpGame598Digits = [.. tiles.Values.Select(tile => new Digit_GP_Game_598(tile))],
                answerSpriteRenderers = [.. slots.Select(slot => slot.Picture())],
                nullSprite = empty,
                equationSpriteRenderers =
                [
                    .. Enumerable
                        .Range(0, Boxes)
                        .SelectMany(box =>
                            (SpriteRenderer[])
                                [
                                    stage
                                        .Prop(
                                            stage.Furniture.Basket(206, 120),
                                            new Vector2(Column(box), TileSumStaging.GroupLevel),
                                            order: -8
                                        )
                                        .OnPlate()
                                        .Picture(),
                                    stage.Sign(box < Boxes - 1 ? "+" : "=", (Column(box) + Column(box + 1)) / 2),
                                ]
                        ),
                ],
                fruits = stage.Each(round => Fruit(stage, round)),
                rePromptTime = [.. prompts.Select(all => new RePromptTime([.. all.Select(section => section.Start)]))],
                greenButtonPressTimeOnTimeLine = stage.Each(round => round.Correct.Start),
            }
        );
        stage.Keyboard = new Override_GP_Game_598_KeyboardAccessibilityManagerGenericScript();
        (stage.Rules.totalCorrectOptionsInEachChallenge, stage.Rules.isPromptAfterWrongAnswer) = (slots.Length, true);
        stage.Ending.Before.Signal(game.UpdateSuccessfullCompleteChallenges);
        var (shown, stepped, free) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);

        // The round's own speech is cleared, and the demonstration is chained in the order it is
        // to be seen. For each slot it asks, signals the start of the drag, counts the number
        // aloud, drags the tile and only then signals that the answer is in. Tiles are looked up
        // by their number, so each number shown needs a tile.
        var demonstration = shown.Question.Speech.Clear().Signal(game.DemoPlayFadeIn);
        foreach (var (slot, number) in shown.Numbers().Index())
            demonstration
                .Say(shown.Asks(slot))
                .Signal(game.BeginDigitDragDemoChallenge)
                .Say(Patter.Count(number))
                .Demonstrate(Move.Drag(tiles[number].dragDigit.Owner, slots[slot]))
                .Signal(game.DemoAnswerPlay)
                .Sound(Sounds.Snap);
        demonstration.Demonstrate(Move.Tap(button.Owner)).Signal(game.CelebrateCorrectAnswer);
        // The child answers nothing in this round, so the question is joined straight to the
        // correct section.
        shown.Question.Then(shown.Correct);

        var numbers = stepped.Numbers();
        stepped.Question.Speech.Clear().Say(stepped.Leads(0));
        // A tile fits only the slot that holds its number, and its index plus one picks the next
        // prompt: the number of slot 1 leads to entry 2, which asks for slot 2, and the sum at
        // index 3 leads to entry 4, the green button. IndexOf finds the first match, so this
        // relies on the round's four numbers being different.
        stepped.OffersTiles(
            tiles,
            slots,
            (number, slot) => numbers[slot] == number,
            number => prompts[1][Array.IndexOf(numbers, number) + 1]
        );
        stepped.FillsSlots(tiles, slots, button);

        // Here sum holds all four numbers, not just the total. The slots may be filled in any
        // order, so each placed tile is followed by the same praise instead of a prompt for a
        // certain slot.
        var (sum, goOn) = (free.Numbers(), free.Asking(Patter.Praise(4)));
        free.Question.Speech.Clear().Signal(game.Challange3FadeInDigit).Say(FillThem);
        free.OffersTiles(tiles, slots, (number, slot) => sum[slot] == number, _ => goOn);
        free.FillsSlots(tiles, slots, button);
        // The reminder is spoken in this section, and the controller's PlayMessagePrompt is set as
        // its end, so the prompt follows the reminder.
        var mistaken = stage.Script.Pinned("after a mistake", Game.WrongAnswerPromptTime);
        mistaken.Speech.Say(free.Lesson.Reminder);
        mistaken.End = game.PlayMessagePrompt;
        // The last entry of round 3's prompts is the one that asks for the green button.
        stage.Script.Pinned("all slots filled", Game.GreenButtonPromptTime).Then(prompts[2][^1]);
    }

    /// <summary>All the fruit of a round, as it stands at the market once it has been counted.</summary>
    private static Sprite Full(Stage stage, StagedRound round) =>
        round
            .Lesson.Quantities.Index()
            .Aggregate(
                stage.Furniture.Basket(206, 226),
                (basket, fruit) =>
                    Mounting.Compose(
                        basket,
                        Groups.Rows(fruit.Item.Thing, fruit.Item.Count, perRow: 4),
                        0.36f,
                        new Vector2(0, 0.27f + 0.73f * (1 - fruit.Index))
                    )
            );

    /// <summary>The last column needs no basket, and is narrower.</summary>
    private static float Column(int slot) => slot < Boxes ? Step * slot - 3.5f : 4.12f;

    /// <summary>
    /// Names count from 1 in two digits, so slot 0 is Emty_Num_01 and the sum's slot is
    /// Emty_Num_04.
    /// </summary>
    private static SceneObject Slot(Stage stage, int slot)
    {
        var thing = stage
            .Prop(stage.EmptySlot(), new Vector2(Column(slot), TileSumStaging.BoardLevel))
            .AsOption(new Override_GP_Game_598_InteractionManager());
        (thing.Name, thing.Tag, thing.Require<SortingGroup>().Order) = (
            $"Emty_Num_{slot + 1:00}",
            FocusTags.GameOptionsDD,
            5
        );
        return thing;
    }

    /// <summary>
    /// Row length and size are chosen once for the whole round, so that its baskets match: groups
    /// of 4, 2 and 3 stand three to a row at 0.58, but a single group of 5 puts all three baskets
    /// at four to a row and 0.48.
    /// </summary>
    private static GP_Game_598_Fruit Fruit(Stage stage, StagedRound round)
    {
        // A few are larger, and fill the basket all the same.
        var (perRow, size) = round.Lesson.Quantities.All(group => group.Count <= 4) ? (3, 0.58f) : (4, 0.48f);
        SpriteRenderer[] Box(int box) =>
            stage.Counters<GP_Game_598_ExtraButton>(round, round.Lesson.Quantities[box], Column(box), perRow, size);
        return new(Box(0), Box(1), Box(2));
    }

    /// <summary>
    /// The index is the number of slots already filled: entries 0 to 3 ask for the next slot, and
    /// entry 4 for the green button. In the free round, entries 0 to 2 repeat the general request
    /// and entry 3 asks for the sum. The demonstration gets an empty array, so nothing may index
    /// into round 1's prompts.
    /// </summary>
    private static Section[] Prompts(StagedRound round) =>
        round.Number == 1
            ? []
            :
            [
                .. Enumerable
                    .Range(0, Boxes + 1)
                    .Select(slot =>
                        round.Asking(
                            round.Number != TileSumController.FreeChallenge ? round.Leads(slot)
                            : slot < Boxes ? FillThem
                            : ThenTheSum
                        )
                    ),
                round.Asking(Patter.PressGreen),
            ];
}
