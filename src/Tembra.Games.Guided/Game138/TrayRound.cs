/*
 * Builds one round of the tray game and scripts it. The constructor lays out the tray row and the
 * cart, reserves the speech sections and packs what the controller works with into Data. Write
 * then fills in the speech, the signals to the controller and the expected turns, so it runs once
 * that controller exists. Positions tie the parts together: ToLay, askFor and
 * Data.object_PlaceonTray all begin after the fruit that is already given, so index 0 means the
 * first missing fruit in each.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;
using static Tembra.Games.Mechanics.TrayItem;

namespace Tembra.Games.Guided.Game138;

/// <summary>
/// One round of the tray game: its row on the tray, its fruit in the cart, and what the host says about them.
/// </summary>
internal sealed class TrayRound
{
    public const float CartTop = -2.3f;

    /// <summary>The part of a fruit on the tray that lights up as it is named.</summary>
    public const string Glow = "Glow";

    private const float Step = 1.55f;
    private const float LongestRow = 8;

    /// <summary>By round: how much of the row lies on the tray from the start.</summary>
    private static readonly int[] LaidOut = [2, 2, 2, 0, 3];

    /// <summary>Between the posts.</summary>
    private const float StepInCart = 1.35f;
    private const float FruitSize = 1.3f;

    /// <summary>
    /// Each number is an index into row, so the row's first two entries decide which fruits the
    /// cart holds. There are three of each, and Needed fails on a round that asks for more of one
    /// kind.
    /// </summary>
    private static readonly int[] KindsInCart = [1, 0, 0, 1, 0, 1];
    private static readonly Line Fill = new("Drag the fruit onto the tray.", "Arrastra las frutas a la bandeja.");
    private static readonly Sprite Light = Drawn.Sprite(
        "glow on the tray",
        s => s.Flat(Box(-50, -50, 100, 100, 12), Paints.Lemon.Light(0.4f))
    );

    private readonly Stage stage;
    private readonly StagedRound round;
    private readonly SceneObject tray;
    private readonly Thing[] row;
    private readonly SceneObject[] cart;
    private readonly Section[] askFor;
    private readonly Section[] corrections;
    private readonly Section goOn;

    /// <summary>
    /// The order of the steps counts: InCart reads row and tray, ToLay reads row, and the hands can
    /// only be placed once the cart is filled.
    /// </summary>
    public TrayRound(Stage stage, StagedRound round, SceneObject tray)
    {
        (this.stage, this.round, this.tray) = (stage, round, tray);
        row = [.. round.Lesson.Quantities.Select(quantity => quantity.Thing)];
        var items = new SceneObject("Items", round.Group) { Active = round.Index <= 1 };
        cart = [.. KindsInCart.Select((kind, place) => InCart(items, kind, place))];
        // One section for each fruit still to lay. Data and Write also use the second one, so a
        // round has to leave at least two fruits to lay.
        askFor = [.. ToLay.Select(_ => round.Section("ask for a fruit"))];
        corrections = [round.Section("wrong first fruit"), round.Section("wrong fruit")];
        goOn = round.Section("next fruit");
        SceneObject[] entries = [.. row.Select(OnTray)];
        var hasHands = round.Index < GP_Game_138_OverrideController.OpportunitiesWithHands;
        // In a guided round allItemsOnTray covers the whole row; in the others it holds just the
        // entries that are still to be filled.
        Data = new()
        {
            object_PlaceonTray = entries[Given..],
            allItemsOnTray = IsGuided ? entries : entries[Given..],
            total_slots = ToLay.Length,
            items = items,
            beforeADragPromptTiming = askFor[0].Start,
            beforeBDragPromptTiming = askFor[1].Start,
            afterADragContinue = goOn.Start,
            wrongAnswerPromptTiming = corrections[0].Start,
            typeAClip = stage.Clip(Named(row[0])),
            typeBClip = stage.Clip(Named(row[1])),
            tutHand1 = hasHands ? HandAt(Needed()[0]) : null,
            tutHand2 = hasHands ? HandAt(Needed()[1]) : null,
        };
    }

    public OpportunityData Data { get; }
    public double SecondCorrection => corrections[1].Start;
    public double LastRequest => askFor[^1].Start;

    private bool IsGuided => round.Index < GP_Game_138_OverrideController.GuidedOpportunities;
    private int Given => LaidOut[round.Index];
    private Thing[] ToLay => row[Given..];

    public void Write(GP_Game_138_OverrideController game)
    {
        // Dragging is allowed again only as a section ends, so the question, the requests and the
        // corrections are heard out first.
        foreach (var section in (Section[])[round.Question, goOn, .. askFor, .. corrections])
            section.End = game.AllowDrag;
        round.Prompt.Speech.Clear().Say(Patter.PressGreen);
        foreach (var (thing, section) in ToLay.Zip(askFor))
            section.Speech.Signal(game.AllowBeforePrompt).Say(IsGuided ? AskFor(thing) : Fill + round.Lesson.Hint);
        goOn.Speech.Say(Patter.KeepGoing + AskFor(ToLay[1]));
        corrections[0].Speech.Say(Patter.TryAgain + round.Lesson.Reminder);
        corrections[1].Speech.Say(Patter.TryAgain + AskFor(ToLay[1]));

        // Each given fruit is lit as it is named, and one more signal goes out before the request.
        // With two fruits given, that makes three signals in all.
        if (IsGuided)
            foreach (var thing in row[..Given])
                round.Question.Speech.Signal(game.HighlightItemsOnTray).Say(Named(thing));
        round
            .Question.Speech.Signal(game.HighlightItemsOnTray)
            .Say(IsGuided ? AskFor(ToLay[0]) : round.Lesson.Hint + Fill);

        var wrong = round.Options[1].Feedback;
        wrong
            .Speech.Clear()
            .Say(new("Let's check.", "Vamos a revisar."))
            .Signal(game.CountingAfterWrong)
            .Wait(0.6)
            .Say(Patter.TryAgain + round.Lesson.Reminder);
        round.Correct.Before.Signal(game.PutITemsInBag);

        // Needed skips the cart fruit that earlier slots have used. If kinds 0, 1, 1 are still to
        // lay, it picks cart places 1, 0 and 3, so no fruit is dragged twice.
        foreach (var (place, fruit) in Needed().Index())
        {
            // The mistake uses the last fruit of the other kind: for a needed kind 0 that is cart
            // place 5. Only the first drag of a guided round has one.
            var other = cart.Last(item => KindOf(item) != KindOf(fruit));
            var mistake = IsGuided && place == 0 ? Move.Drag(other, tray) : null;
            round.Turns.Add(
                new Turn(Move.Drag(fruit, Data.object_PlaceonTray[place].Position), mistake)
                {
                    When = () => game.canDrag && IsStill(game),
                    WrongIsRecorded = false,
                }
            );
        }
        // The check mark counts only after the last drag, while the timeline rests.
        round.Turns.Add(new Turn(Move.Tap(game.checkMarkButton)) { When = () => game.draggingDone && IsStill(game) });
    }

    private static bool IsStill(ChallengeController game) => game.timeLineControllerInstance.isTimelinePaused;

    /// <summary>
    /// The type was cast from the index in row, so casting it back finds the fruit's Thing.
    /// </summary>
    private static TYPE KindOf(SceneObject fruit) => fruit.Require<GP_Game_138_DragDrop>().type;

    private static Line AskFor(Thing thing) =>
        new($"Drag {thing.English.A} onto the tray.", $"Arrastra {thing.Spanish.A} a la bandeja.");

    /// <summary>The fruit from the cart that finishes the row, in order.</summary>
    private SceneObject[] Needed() =>
        [
            .. ToLay.Select(
                (thing, slot) =>
                    cart.Where(fruit => row[(int)KindOf(fruit)] == thing)
                        .ElementAt(ToLay[..slot].Count(earlier => earlier == thing))
            ),
        ];

    private SceneObject InCart(SceneObject items, int kind, int place)
    {
        // Centres the six places on zero, from -3.375 to 3.375.
        var fruit = stage
            .Prop(row[kind], new Vector2(StepInCart * (place - 2.5f), CartTop + 0.5f), FruitSize, items, order: 6)
            .Touchable();
        fruit.Add(new GP_Game_138_DragDrop { type = (TYPE)kind, tray = tray.Require<Collider>() });
        return fruit;
    }

    /// <summary>
    /// Guided rounds keep the missing entries active with their pictures off; other rounds leave
    /// the pictures on and the entries inactive. Given fruit has both on.
    /// </summary>
    private SceneObject OnTray(Thing thing, int slot)
    {
        // Long rows are squeezed to fit: five fruits keep the step of 1.55, while six get 8 / 6,
        // about 1.33, and shrink to about 1.18.
        var step = MathF.Min(Step, LongestRow / row.Length);
        var at = tray.Position + new Vector2(step * (slot - (row.Length - 1) / 2f), 0);
        var size = MathF.Min(FruitSize, step - 0.15f);
        stage.Prop(stage.Furniture.Slot(), at, size + 0.1f, round.Group, order: -3);
        var entry = stage.Prop(thing, at, size, round.Group, order: 2);
        // A child of the entry under a fixed name, so that it can be found by Glow. It starts
        // unseen.
        stage.Prop(Light, at, parent: entry, order: 1).Named(Glow).Unseen();
        (entry.Active, entry.Picture().Enabled) = (IsGuided || slot < Given, !IsGuided || slot < Given);
        return entry;
    }

    private SpriteRenderer HandAt(SceneObject fruit)
    {
        var hand = stage
            .Prop(Controls.PointingHand, fruit.Position - Vector2.UnitY * 0.5f, parent: round.Group, order: 20)
            .Animated(Motions.Bounce)
            .Picture();
        // The hand is in place from the start but transparent, so showing it takes no more than
        // raising its alpha.
        hand.Alpha = 0;
        return hand;
    }
}
