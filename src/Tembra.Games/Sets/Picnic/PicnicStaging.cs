/*
 * Builds the picnic scene once and writes every round onto it. Picnic places the rack, the basket,
 * two equal grids of pears and the green button, and hands them to the controller together with
 * the start times of the sections it jumps to. Each round then offers the same objects as options,
 * lists the moves that solve it and fills the box with the wanted number. The objects must exist
 * before the controller, and the controller before the rounds, which read the wanted amounts, the
 * lid and the running count from it.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Picnic;

/// <summary>
/// A picnic in the park: a table of pears, a basket to count them into, and a box whose lid says how many. The guests
/// come when all is packed.
/// </summary>
public static class PicnicStaging
{
    public static readonly Line Story = new(
        "Let's pack pears for our picnic!",
        "¡Vamos a empacar peras para el pícnic!"
    );

    /// <summary>
    /// Pears lays two such rows, so there are ten pears and ten places in the basket, and a round
    /// can ask for ten at most.
    /// </summary>
    private const int PerRow = 5;
    private const float Cell = 1.35f;
    private const float FruitSize = 1.2f;

    private static readonly Vector2 Stand = new(-1.5f, 1.95f);
    private static readonly Vector2 Basket = new(-0.7f, -1.95f);
    private static readonly Vector2 Box = new(3.9f, 1.95f);

    // From the middle of a box.
    private static readonly Vector2 Number = new(0, 0.66f);
    private static readonly Vector2 Window = new(0, -0.5f);
    private static readonly Line TooFew = new("That is not enough yet.", "Todavía no son suficientes.");
    private static readonly Line TooMany = new("That is too many.", "Son demasiadas.");
    private static readonly Thing[] Guests =
    [
        Pictures.Rabbit,
        Pictures.Hedgehog,
        Pictures.Squirrel,
        Pictures.Duck,
        Pictures.Turtle,
    ];

    private static readonly Sprite Rack = Drawn.Sprite(
        "rack of pears",
        s =>
        {
            var wood = new Ink(Palette.Wood);
            s.Shadow(-264, 246, 30);
            s.Shadow(518, 246, 30);
            s.Bold(Forms.Box(-274, 100, 20, 148, 5) + Forms.Box(508, 100, 20, 148, 5), wood.Dark(0.2f), 3);
            s.Bold(Forms.Box(-290, -124, 834, 248, 16), wood, 6);
            s.Flat(Forms.Box(-276, -112, 552, 222, 8), wood.Light(0.55f));
            // The shelves are 108 drawing units apart and Cell is 1.35, which is 80 to 1, just
            // like the basket's 612 to its size of 7.65. If Cell changes, the shelves have to move
            // with it.
            foreach (var shelf in (float[])[-12, 96])
                s.Solid(Forms.Box(-276, shelf, 552, 14, 3), wood.Dark(0.06f), 4);
        }
    );

    private static readonly Sprite Lid = Drawn.Sprite(
        "lid of a box",
        s =>
        {
            var wood = new Ink(Palette.Wood);
            s.Bold(Forms.Box(-84, -58, 168, 116, 12), wood.Light(0.6f), 4);
            s.Bold(Forms.Disc(70, 0, 7), wood.Dark(0.2f), 2);
        }
    );

    public static void Picnic(this Stage stage, WrongAnswerRule wrongAnswers)
    {
        (stage.Rules.gameType, stage.Rules.isPromptSameAsQustion, stage.Rules.isPromptAfterWrongAnswer) = (
            GameCategory.DragDrop,
            true,
            true
        );
        stage.HowToPlay = new("Drag them into the basket.", "Arrástralas a la canasta.");
        // Drops are not judged, only the tap on the button is, so one right answer settles a round
        // however many pears it asks for.
        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        stage.OwnSubjects();
        var rack = stage.Prop(Rack, Stand, order: -8);
        stage.Ending.Before.Fade(rack, 0);
        // The rack needs a collider because it is the drop target offered with the button, but it
        // must not catch the touches meant for the pears in front of it.
        rack.Add(BoxCollider.Over(rack.Picture().LocalBounds)).TakesPointer = false;
        var basket = stage.DropZone(Basket, stage.Furniture.Basket(612, 264), size: 7.65f);
        var fruits = Pears(stage, Stand, () => new());
        var button = new SlidingButton(
            stage,
            new Game_247_InteractionManager
            {
                ObjInteractionType = Game_247_InteractionManager.InteractionType.tap,
                btnUpSprite = HandInOption.Released,
                btnDownSprite = HandInOption.Pressed,
            },
            Game_247_ChallengeController.Entry,
            Game_247_ChallengeController.Exit
        );

        // What is dragged out of the basket goes by the targets of the last option, which is the button.
        var slots = Pears(
            stage,
            Basket - new Vector2(0, 0.1f),
            () => new() { isBasketObject = true, sequanceId = fruits.Length }
        );
        // The places in the basket lie ready but unseen and untouchable until the controller lays
        // a pear in them.
        Array.ForEach(slots, slot => slot.SetPresent(false));
        // The controller is still being made while its prompts are written, so their callback
        // looks it up through stage.Game only when it runs.
        var game = stage.Controller(
            new Game_247_ChallengeController(wrongAnswers)
            {
                incorrectAns1Time = stage.Each(round => Correction(round, TooMany)),
                incorrectAns2Time = stage.Each(round => Correction(round, TooFew)),
                oppCorrectTime = stage.Each(round => round.Correct.Start),
                oppWiseButtonPrompt = stage.Each(round =>
                    stage
                        .Saying(
                            $"round {round.Number} press green",
                            Patter.KeepGoing + Patter.PressGreen,
                            () => stage.Game.PromptFinished()
                        )
                        .Start
                ),
                noOfObjectsToDrag = stage.Each(round => round.Lesson.Quantities[0].Count),
                basket = basket.Require<Collider>(),
                basketObjetTargets = slots,
                greenBtnPressClip = Sounds.Click,
                bgHostController = stage.Cast.Host.Owner.Require<HostController>(),
                greenButtonCollider = button.Object.Require<Collider>(),
                greenButtonAnimator = button.Animator,
                boxLidSprite = stage.Prop(Lid, Box + Window, order: 2).Picture(),
            }
        );
        foreach (var round in stage.Rounds)
        {
            // The order gives the ids: the pears come first, from 0 to 9, and the button follows
            // as 10. That is the sequanceId given to the places in the basket, so offering the
            // button earlier would send their drops to the wrong targets.
            foreach (var fruit in fruits)
                Offer(round, fruit.Owner, basket);
            Offer(round, button.Object, rack);
            // Takes the last pears of the grid: for 3 wanted these are 7, 8 and 9. The amount has
            // to be from 1 to 10, as more would make the range throw, and with none drags[0] would
            // fail.
            Move[] drags =
            [
                .. fruits[^game.noOfObjectsToDrag[round.Index]..].Select(fruit => Move.Drag(fruit.Owner, basket)),
            ];
            var handIn = Move.Tap(button.Object);
            // Three wanted pears give four turns: three drags and then the tap. The first turn
            // also carries the tap as its HandIn.
            round.Turns.AddRange([
                new Turn(drags[0], drags[0]) { HandIn = handIn },
                .. drags[1..].Select(drag => new Turn(drag)),
                new Turn(handIn),
            ]);
            WriteBox(stage, round, game.boxLidSprite);
            var handingIn = round.Section("question and button", _ => game.QuestionFinished);
            handingIn.Speech.Say(Patter.PressGreen);
            // The count is read when the question reaches its tail, not now. A child who has
            // already put in a pear hears about the button there, while for an empty basket the
            // question simply ends.
            round.Question.Tail.GoTo(handingIn, when: () => game.currentlyDraggedObjCount > 0);
        }
        foreach (var (place, guest) in Guests.Index())
        {
            // Centres the row on the middle for any number of guests. With five, the offsets run
            // from -2 to 2, so they stand from x = -3.7 to 2.3, 1.5 apart.
            var at = new Vector2(Basket.X + 1.5f * (place - (Guests.Length - 1) / 2f), -0.6f);
            var visitor = stage.Prop(guest.Sprite.OnItsFeet(), at, size: 1.5f, order: -7).Hidden();
            stage.Ending.Before.Show(visitor).Play(visitor, Motions.PopIn);
        }
        stage.Ending.Before.Sound(Sounds.Squeak);
        ShowAllBoxes(stage);
    }

    /// <summary>In the end, a board behind the guests tells all that was counted out.</summary>
    private static void ShowAllBoxes(Stage stage)
    {
        var middle = new Vector2(0, 2.65f);
        var board = stage.Board(860, 196, middle).Hidden();
        // The small boxes are children of the hidden board, so showing the board in the ending
        // reveals them all at once.
        foreach (var round in stage.Rounds)
            PutUp(stage, round, middle + Vector2.UnitX * stage.InRow(round, 2.08f), scale: 0.68f, board);
        stage.Ending.Before.Show(board);
    }

    /// <summary>
    /// Under what is wanted is a lid, which lifts at the end of the round to show just so many pears.
    /// </summary>
    private static void WriteBox(Stage stage, StagedRound round, SpriteRenderer lid)
    {
        PutUp(stage, round, Box, scale: 1, round.Group);
        // All rounds share one lid. It is hidden when a round is solved, so the next has to bring
        // it back, or its pears would be seen from the start.
        round.Prepare(() => lid.Owner.Active = true);
        round.Solved.Before.Effect(Fx.Poof, Box + Window, 0.7f).Hide(lid.Owner);
        // Leaves a moment to look at the uncovered pears before the round moves on.
        round.Correct.After.Wait(0.6);
    }

    /// <summary>A number, and so many pears.</summary>
    private static void PutUp(Stage stage, StagedRound round, Vector2 at, float scale, SceneObject parent)
    {
        var pears = Groups.Of(Pictures.Pear, round.Lesson.Quantities[0].Count);
        stage.Prop(Mounting.Resized(Cards.Blank(Hue.Red, 216, 240), scale), at, parent: parent);
        stage.Prop(round.Lesson.Shown[0], at + scale * Number, size: 1.1f * scale, parent, order: 1);
        // The offset shrinks with the scale as the sizes do, so the layout stays the same on the
        // small boxes. Order 1 puts the pears above the card but below the lid, which has order 2.
        stage.Prop(pears, at + scale * Window, size: 1.45f * scale, parent, order: 1);
    }

    /// <summary>The question is asked again after it, so it need not say how many are wanted.</summary>
    private static double Correction(StagedRound round, Line verdict)
    {
        var section = round.Correction(verdict);
        section.Speech.Clear().Say(verdict);
        return section.Start;
    }

    private static void Offer(StagedRound round, SceneObject thing, SceneObject target)
    {
        // Pears and button alike are offered as right, because the controller lets a pear into the
        // basket only if its drop counts as correct. Whether the amount is right is decided by the
        // count alone.
        var option = round.Offer(thing, round.Lesson.Right[0], isRight: true);
        option.DropsOn([target], target, placed: null, round.FailedPrompt);
        option.Data.OptionPickUpAdioClip = Sounds.PickUp;
    }

    /// <summary>
    /// Numbers the grid row by row around its middle. Place 7 is in column 2 and, by whole-number
    /// division, row 1, so it lies at Cell * (0, -0.5), which is (0, -0.675) from the middle.
    /// </summary>
    private static Game_247_InteractionManager[] Pears(
        Stage stage,
        Vector2 middle,
        Func<Game_247_InteractionManager> input
    ) =>
        [
            .. Enumerable
                .Range(0, 2 * PerRow)
                .Select(place =>
                    stage
                        .Prop(
                            Pictures.Pear,
                            middle + Cell * new Vector2(place % PerRow - 2, 0.5f - place / PerRow),
                            FruitSize
                        )
                        .AsOption(input())
                        .Require<Game_247_InteractionManager>()
                ),
        ];
}
