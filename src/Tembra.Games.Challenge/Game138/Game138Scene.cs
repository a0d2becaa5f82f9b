/*
 * Sets up a game of copying a pattern by dragging fruit from a cart onto a tray. Order makes each
 * round's cart, slots and hidden fruit pictures, and the controller keeps track of what lies on
 * the tray. The green button hands the tray in, which counts as choosing the board or the bag.
 * After a right answer the hidden pictures replace the dragged fruit and hop into the bag, and the
 * next cart rolls in. AddTurns describes the same play as a list of moves.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.FruitBags;

namespace Tembra.Games.Challenge.Game138;

/// <summary>
/// At the market, carts of fruit roll by. The child lays out each order on a tray, and it hops into a bag.
/// </summary>
public sealed class Game138Scene()
    : ChallengeScene(138, Setting.Market, new CopyThePattern(level: 2, ["ABAB", "ABAB", "ABAB", "AABA", "ABAB"]))
{
    private const float Step = 1.55f;
    private const float FruitSize = 1.3f;
    private const double RollTime = 1.4;

    private static readonly Vector2 Cart = new(0, -2.3f);
    private static readonly Vector2 Offstage = new(14, 0);
    private static readonly Vector2 BagPlace = new(3.66f, 2.4f);
    /// <summary>
    /// Three fruits of each of two kinds. That covers AABA, which needs three of the first, and
    /// still leaves a fruit of the other kind for the mistake in AddTurns.
    /// </summary>
    private static readonly int[] KindsInCart = [0, 1, 1, 0, 1, 0];
    private static readonly Sprite Wagon = Drawn.Sprite(
        "fruit wagon",
        s => s.FlatWagon(0, 126, 768, deck: 126, Paints.Cherry)
    );
    private static readonly Line Fill = new("Drag the fruit onto the tray.", "Arrastra las frutas a la bandeja.");

    public override Sprite Icon => Pictures.Pear;
    protected override Line Story =>
        new("We are making patterns with fruit!", "¡Estamos haciendo patrones con frutas!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var tray = stage
            .DropZone(new Vector2(0, 0.6f), stage.Furniture.Tray(700, 150), size: 8.75f)
            .HeldUp(stage)
            .OnlyHolds(stage);
        tray.Name = "Tray";
        var bag = stage.Prop(Bags.ShoppingBag, BagPlace - Vector2.UnitY * 0.8f, size: 1.6f, order: 4);
        bag.Opacity = 0;
        var button = stage.GreenButton().Unseen();
        var game = stage.Controller(
            new Game_138_OverrideController
            {
                opp_Data = stage.Each(round => Order(stage, round, tray)),
                checkMarkButton = button,
                snapAudioClip = Sounds.Snap,
                moveBackAudioClip = Sounds.SlideDown,
            }
        );
        // Handing in clears canDrag, so a second tap on the button does nothing until the tray is
        // open and full again.
        button.OnTap(game.SubmitAnswer, when: () => game.draggingDone && game.canDrag);
        foreach (var round in stage.Rounds)
        {
            var data = game.opp_Data[round.Index];
            var board = Mounting.Compose(
                stage.Furniture.Board(460, 124),
                round.Lesson.Shown[0].Fitted(5.2f, 1.1f),
                1,
                Vector2.Zero
            );
            // The pattern board is offered first and the bag second, because the controller
            // answers by index: 0 for a right tray and 1 for a wrong one.
            round.Offer(
                stage.Prop(board, new Vector2(0, 2.25f), parent: round.Group, order: -6),
                round.Lesson.Right[0],
                isRight: true
            );
            round.Offer(bag, round.Lesson.Wrong[0], isRight: false).Data.overrideFadingSprites = [];
            // Dragging opens as soon as the hint has been said, so in the first round the child
            // need not wait for the instruction that follows.
            round
                .Question.Speech.Say(round.Lesson.Hint)
                .Signal(game.AllowBeforePrompt)
                .Say(round.Number == 1 ? Fill : Line.Empty);
            // Also pauses the timeline, which then waits for the child to fill the tray.
            round.Question.End = game.AllowDrag;
            round.Prompt.Speech.Clear().Say(Patter.PressGreen);

            AddTurns(round, game, data);
            // Must come before the hops below, which move the pictures in the slots. Until this
            // signal they are hidden, and the dragged fruits lie in their place.
            round.Correct.After.Signal(game.PutITemsInBag);
            round.Correct.After.Fade(bag, 1).Play(bag, Motions.PopIn).Wait(0.3);
            // The wait is as long as the hop, so each fruit vanishes just as it reaches the bag,
            // and only then does the next one start.
            foreach (var fruit in data.object_PlaceonTray)
                round
                    .Correct.After.Move(fruit, BagPlace, 0.4, hop: 1.2f)
                    .Wait(0.4)
                    .Hide(fruit)
                    .Sound(Sounds.Drop)
                    .Play(bag, Motions.Squash);
            round.Correct.After.Fade(bag, 0);
            // The old cart leaves for x = -14 while the next one comes in from the right. Both
            // moves start together, and the single wait below covers both. After the last round
            // there is no next cart.
            round.Solved.After.Sound(Sounds.Chug).Move(data.items, Cart - Offstage, RollTime);
            if (game.opp_Data.ElementAtOrDefault(round.Number) is { } next)
                round.Solved.After.Move(next.items, Cart, RollTime);
            round.Solved.After.Wait(RollTime);
        }
        stage.Reunites(FruitBag.Of, level: -3.6f);
        stage.Ending.Before.Fade(button, 0);
    }

    private static Thing[] RowOf(StagedRound round) => [.. round.Lesson.Quantities.Select(quantity => quantity.Thing)];

    /// <summary>
    /// Makes all that one round needs on stage and returns it as the controller's data. Slot n,
    /// picture n and fruit n of the row belong together.
    /// </summary>
    private static Game_138_OverrideController.OpportunityData Order(Stage stage, StagedRound round, SceneObject tray)
    {
        var row = RowOf(round);
        // Distinct keeps the order of first appearance, so kind 0 is the fruit that begins the
        // pattern. The number is cast to the item type that the controller compares.
        Thing[] kinds = [.. row.Distinct()];
        // The cart is made at its stop so that the fruits can be placed around it. Moving it
        // offstage afterwards takes them along, as they are its children.
        var cart = stage.Prop(Wagon, Cart, order: -8);
        // Subtracting 2.5 centres the six fruits: they run from 1.55 * -2.5 = -3.875 to 3.875.
        foreach (var (place, kind) in KindsInCart.Index())
            stage
                .Prop(kinds[kind], Cart + new Vector2(Step * (place - 2.5f), 0.5f), FruitSize, cart, order: 6)
                .Touchable()
                .Add(new Game_138_DragDrop { type = (TrayItem.TYPE)kind, tray = tray.Require<Collider>() });
        (cart.Position, cart.Active) = (round.Index == 0 ? Cart : Cart + Offstage, round.Index <= 1);

        var slots = Layout.Row(tray.Position.Y, Step * row.Length).Places(row.Length, 0);
        foreach (var slot in slots)
            stage.Prop(stage.Furniture.Slot(), slot, FruitSize + 0.1f, round.Group, order: -3);
        // Not part of the normal flow: the controller takes the start of this section as its
        // prompt time while the tray is not full. Its end leads to AllowDrag and so back to
        // waiting.
        var prompt = round.Section("drag prompt", game => ((Game_138_OverrideController)game).AllowDrag);
        prompt.Speech.Say(Fill + round.Lesson.Hint);
        // The controller plays from here whenever the last free slot is filled.
        var full = round.Section("tray is full", game => game.QuestionFinished);
        full.Speech.Say(Patter.PressGreen);
        return new()
        {
            object_PlaceonTray =
            [
                .. row.Select(
                    (thing, slot) => stage.Prop(thing, slots[slot], FruitSize, round.Group, order: 2).Hidden()
                ),
            ],
            total_slots = row.Length,
            items = cart,
            beforeDragPromptTiming = prompt.Start,
            afterDragContinue = full.Start,
        };
    }

    private static void AddTurns(StagedRound round, Game_138_OverrideController game, TraySlots data)
    {
        // A copy of the cart's children, so that each fruit dragged can be struck off without
        // touching the cart itself.
        var (row, left) = (RowOf(round), data.items.Children.ToList());
        var handIn = Move.Tap(game.checkMarkButton);
        foreach (var (slot, thing) in row.Index())
        {
            var fruit = left.First(item => item.Name == thing.Sprite.Name);
            left.Remove(fruit);
            var place = data.object_PlaceonTray[slot].Position;
            // Only the last slot gets a mistake, since nothing is judged before the tray is full.
            // For AABA the last fruit is an A and two Bs are left, so a B is dragged there. The
            // cart must still hold a fruit of the other kind, or First throws.
            var mistake = slot == row.Length - 1 ? Move.Drag(left.First(item => item.Name != fruit.Name), place) : null;
            round.Turns.Add(
                new Turn(Move.Drag(fruit, place), mistake)
                {
                    When = () => game.canDrag && game.timeLineControllerInstance.isTimelinePaused,
                    HandIn = handIn,
                    WrongStartsOver = true,
                }
            );
        }
        // With the tray filled rightly, one more tap hands it in.
        round.Turns.Add(new Turn(handIn));
    }
}
