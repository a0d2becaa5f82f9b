/*
 * Builds a stall with two rows of countable things and a card with the two answers, and wires them
 * to the counting controller. The same ten things and the same card serve each round; Stock
 * dresses them anew as a round is prepared. Each round's usual question and failed prompt become
 * the prompts for the top and the bottom shelf, and two added sections hold the repeated top
 * prompt and the real question. The controller finds its way between them through the time fields
 * set here.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Guided.Game061.GP061_ChallengeController;

namespace Tembra.Games.Guided.Game061;

/// <summary>
/// At the market, the child counts what is on each shelf of a stall and tells of which there is more.
/// </summary>
public sealed class Game061Scene() : GuidedScene(61, Setting.Market, new CompareGroups(level: 1))
{
    /// <summary>
    /// The upper limit for a lesson's quantities, since it sets the number of things on a shelf and
    /// of number clips.
    /// </summary>
    private const int PerShelf = 5;
    private const float Spacing = 1.36f;
    private const float ThingSize = 1.25f;

    private static readonly Vector2 StallFeet = new(-1.45f, -3.3f);
    private static readonly Vector2 AnswerPlace = new(4.1f, 0.5f);
    /// <summary>
    /// Top shelf first: this order carries over to the rows, the lesson's quantities and the
    /// controller's upper and lower arrays.
    /// </summary>
    private static readonly float[] Shelves = [0.6f, -1.7f];

    private static readonly Line CountTop = new(
        "Let's count what is on the top shelf.",
        "Contemos lo que hay en el estante de arriba."
    );
    private static readonly Line CountBottom = new(
        "Now let's count what is on the bottom shelf.",
        "Ahora contemos lo que hay en el estante de abajo."
    );
    private static readonly Line TapEach = new("Tap each thing to count it.", "Toca cada cosa para contarla.");

    /// <summary>
    /// Starts and ends at scale 1, so the loop repeats without a jump.
    /// </summary>
    private static readonly AnimationClip Pulse = new AnimationClip(PulseCard, 1.2f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.6f, 1.05f),
        (1.2f, 1)
    );

    /// <summary>
    /// The drawing wants its shelves in pixels above the stall's feet: 0.6 - (-3.3) gives 3.9 units
    /// and -1.7 - (-3.3) gives 1.6, each times PixelsPerUnit.
    /// </summary>
    private static readonly Sprite Stall = Drawn.Sprite(
        "toy stall",
        s =>
            s.MarketStall(
                0,
                0,
                592,
                height: 540,
                Paints.Cherry,
                [.. Shelves.Select(shelf => (shelf - StallFeet.Y) * Screen.PixelsPerUnit)]
            )
    );

    public override Sprite Icon => Stall;

    protected override Line Story => new("This stand has two shelves!", "¡Este puesto tiene dos estantes!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        stage.Prop(Stall, StallFeet, order: -8);
        stage.Board(216, 416, AnswerPlace, order: -8);
        var gap = stage.Prop(Choices.Gap, AnswerPlace, size: 2, order: -7);
        var card = AnswerCard(stage);
        stage.Ending.Before.Hide(card).Hide(gap);
        foreach (var round in stage.Rounds)
        {
            // One picture for each round's right answer, kept hidden until the ending, when they
            // line up one below the other where the card was.
            var more = stage
                .Prop(round.Right.Choice.Picture, AnswerPlace - Vector2.UnitY * stage.InRow(round, 0.96f), size: 0.85f)
                .Hidden();
            stage.Ending.Before.Enters(more);
        }

        SceneObject[][] rows = [.. Shelves.Select(shelf => Row(stage, shelf))];
        // The hand's negative offset cancels the one PointAt adds to its parent, so the hand comes
        // out at the thing itself.
        var hand = stage.Prop(
            Controls.PointingHand,
            -HandOffset,
            parent: new SceneObject("Hand", stage.Play),
            order: 20
        );
        // The first spoken number is dropped by [1..], so that index 0 of numberClip matches the
        // first thing counted.
        var game = stage.Controller(
            new GP061_ChallengeController
            {
                upperReferenceObjects = rows[0],
                lowerReferenceObjects = rows[1],
                referenceObjectData = stage.Each(round => new ReferenceObjectData([
                    .. round.Lesson.Quantities.Select(row => row.Count),
                ])),
                numberClip = stage.SpokenNumbers(PerShelf)[1..],
                handPointer = hand.Animated(Motions.Bob).Hidden(),
                cardPulseAnimator = new AnimationSet().With(Pulse).OnTrigger(StopPulse, null),
            }
        );

        foreach (var round in stage.Rounds)
        {
            var (asking, topAgain) = (stage.AskAfterActivity(round), round.Section("upper row prompt"));
            // The card is visible only from the real question until after the right answer, so it
            // doesn't show during the counting.
            asking.Before.Show(card);
            round.Correct.After.Hide(card);
            round.Prepare(() => Stock(rows, round, card));
            round.Question.Speech.Say(round.Number == 1 ? Patter.WatchMe : Line.Empty).Say(CountTop);
            round.Question.After.Say(round.Number == 2 ? Patter.YourTurn + TapEach : Line.Empty);
            topAgain.Speech.Say(CountTop + TapEach);
            // The controller jumps to this section after the upper row, so its own speech gives
            // way to the prompt for the bottom shelf.
            round.FailedPrompt.Speech.Clear().Say(CountBottom);
            // The first prompt and its repeat end in the same method; the controller tells them
            // apart by its isReferencePrompt flag.
            round.Question.End = topAgain.End = game.AllowUpperRefereceObjectsInteraction;
            round.FailedPrompt.End = game.AllowLowerRefereceObjectsInteraction;
            round.Data.challangeData.challangeAutoCompleteTime = topAgain.Start;
            round.Data.challangeData.challengeSpecialAnimTime = asking.Start;
            // In round 1 the hand does the counting, so no taps are needed before the answer.
            if (round.Number == 1)
                continue;
            // Each thing in use must be tapped before the answer: quantities of 3 and 2 add five
            // taps. A tap is due only while the thing's collider is on, which means its row is
            // open and it isn't counted yet.
            foreach (
                var thing in rows.Zip(round.Lesson.Quantities, (row, goods) => row[..goods.Count])
                    .SelectMany(row => row)
            )
                stage.ComesFirst(round, [Move.Tap(thing)], () => thing.Require<Collider>().Enabled);
        }
    }

    /// <summary>The two options, one above the other on a card that pulses as a whole.</summary>
    private static SceneObject AnswerCard(Stage stage)
    {
        // Option 0 stands for the top shelf. Quantities of 4 and 2 make it the right one, while 2
        // and 4 make it option 1.
        stage.Options(
            new()
            {
                Count = 2,
                Layout = Layout.Column(x: 0, height: 4.8f, y: 0),
                Size = new(2.1f),
                // Each is as high as its shelf.
                RightAt = number =>
                    stage.Rounds[number - 1].Lesson.Quantities is [var top, var bottom] && top.Count > bottom.Count
                        ? 0
                        : 1,
            }
        );
        // The controller requires an Animator on this card and reaches it as the grandparent of
        // round 1's options, so the options' parents are moved, not the options.
        var card = stage.Board(216, 416, AnswerPlace).Animated(null).Hidden();
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Parent!.Reparent(card);
        return card;
    }

    private static SceneObject[] Row(Stage stage, float shelf) =>
        [
            .. Layout
                .Row(shelf, PerShelf * Spacing, StallFeet.X)
                .Places(PerShelf, 0)
                .Select(place =>
                {
                    var thing = stage
                        .Prop(Pictures.Ball.Sprite.OnItsFeet(), place, ThingSize, order: 2)
                        .Touchable()
                        .Hidden();
                    // Off until OpenRow turns it on for the row being counted.
                    thing.Require<Collider>().Enabled = false;
                    return thing.Add(new GP061_ReferenceObjectInteraction()).Owner;
                }),
        ];

    /// <summary>
    /// Gives both rows the round's pictures and shows as many as the lesson counts: for 3, places 0
    /// to 2 are active and 3 and 4 hidden. These are the same leading places that the controller's
    /// Row takes.
    /// </summary>
    private static void Stock(SceneObject[][] rows, StagedRound round, SceneObject card)
    {
        card.Active = false;
        foreach (var (row, goods) in rows.Zip(round.Lesson.Quantities))
        foreach (var (place, thing) in row.Index())
            (thing.Picture().Sprite, thing.Active) = (
                goods.Thing.Sprite.OnItsFeet().Fitted(ThingSize, ThingSize),
                place < goods.Count
            );
    }
}
