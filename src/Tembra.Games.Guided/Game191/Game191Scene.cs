/*
 * Stages a sorting game with two baskets that stay on stage through all rounds. Build makes the
 * baskets, the demonstration objects and the ending, and calls Sort for each round to set its
 * target, turns, question and basket pictures. RightSide decides which basket is right, and
 * Contents which picture lies in each. The first round opens with a demonstration that the
 * controller advances by signals, and the ending brings back the pairs of earlier rounds.
 */
namespace Tembra.Games.Guided.Game191;

/// <summary>
/// At the market, the child finds one more thing of a kind and drags it into the basket that holds its like.
/// </summary>
public sealed class Game191Scene() : GuidedScene(191, Setting.Market, new AllOfAKind(level: 2, oneAtATime: true))
{
    private const float BasketSize = 4;
    private const float ThingSize = 1.6f;
    /// <summary>
    /// The wrong basket shows the first of these whose topic no option of the round shares. First
    /// throws if none qualifies, so their topics must stay varied.
    /// </summary>
    private static readonly Thing[] Goods = [Pictures.TeddyBear, Pictures.Bread, Pictures.Hat, Pictures.Drum];
    private static readonly Vector2 FirstPlace = new(-0.75f, 0.5f);
    private static readonly Vector2 SecondPlace = new(0.75f, 0.5f);

    public override Sprite Icon => Pictures.Basket;
    protected override Line Story =>
        new("It is market day, and everything is mixed up!", "¡Es día de mercado y todo está revuelto!");

    /// <summary>Nobody sells ears and feet at a market.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round
            .Right.Concat(round.Wrong.Take(2))
            .Append(round.Wrong[^1])
            .All(choice => ((Thing)choice.Value).Topic != Topic.Body);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        // Index 0 is the left basket and 1 the right one. RightSide, Contents and the sorted
        // targets rely on this order.
        SceneObject[] baskets = [Basket(stage, -2.6f), Basket(stage, 2.6f)];
        var first = stage.Rounds[0];
        // The demonstration objects start on either side of the middle: side 0 gives x -0.8 and
        // side 1 gives 0.8.
        SceneObject[] shown =
        [
            .. baskets.Select(
                (basket, side) =>
                    stage.Prop(
                        Contents(first, side),
                        new Vector2(0.8f * (2 * side - 1), -0.3f),
                        ThingSize,
                        first.Group,
                        order: 3
                    )
            ),
        ];
        var game = stage.Controller(
            new GP_Game_191_ChallengeController
            {
                sparkle = stage.Each(_ => Fx.Sparkle.Create()),
                basket = baskets,
                demoObj = shown,
            }
        );
        stage.Options(
            new()
            {
                Layout = Layout.WashingLine(y: 3.3f),
                Size = new(2.3f),
                Motion = Motions.Sway,
                DropOn = baskets,
                LeavesPicture = false,
            }
        );
        stage.HowToPlay = new Line("Drag it into the basket where it belongs.", "Arrástralo a la canasta que le toca.");
        stage.Intro.After.Signal(game.SwitchMouth);
        // What found no partner makes room for the pair of the round before.
        var (earlier, other) = (stage.Rounds[^2], baskets[RightSide(stage.Rounds[^2])]);
        // With five rounds, the last pair lies in basket 0 and the pair of round 4 returns to
        // basket 1. The sprite is changed by a signal because the last round's preparation has put
        // another picture there by then.
        stage
            .Ending.Before.Signal(
                () =>
                    other.Part(GP_Game_191_ChallengeController.Contents).Picture().Sprite = Contents(
                            earlier,
                            RightSide(earlier)
                        )
                        .Fitted(ThingSize, ThingSize),
                "bring back a pair"
            )
            .Show(stage.Prop(earlier.Answer, other.Position + SecondPlace, ThingSize, order: -3).Hidden());
        // Those that were found first hang on the line again.
        foreach (var round in stage.Rounds.SkipLast(2))
        foreach (var (place, look) in new[] { Contents(round, RightSide(round)), round.Answer }.Index())
        {
            // The three earlier rounds are centred at x -3.35, 0 and 3.35, and the two things of a
            // pair hang 0.75 to either side. Those of round 1 are at -4.1 and -2.6.
            var hung = stage
                .Prop(look, new Vector2(3.35f * (round.Index - 1) + 1.5f * (place - 0.5f), 2.6f), ThingSize, order: -1)
                .Hidden();
            stage.Ending.Before.Enters(hung);
        }
        foreach (var round in stage.Rounds)
        {
            Sort(stage, round, baskets);
            // The baskets are faded out between rounds but not after the last one, whose pair
            // stays in view for the ending.
            if (round != stage.Rounds[^1])
                round.Correct.After.Signal(game.DeactivateAllOptionObj);
        }

        // Returns the steps it was given, so that calls can be nested and run from the inside out.
        Steps Do(Steps steps, GP_Game_191_ChallengeController.DemoStep step) =>
            steps.Signal(() => game.ActivateDeactivateDemoObj(step));
        // Each object hops to the spot where the basket's own contents lie. Only after the landing
        // is it hidden and the contents shown, so the exchange goes unseen. The signals carry no
        // index; the controller's counters follow the order of this loop.
        foreach (var (thing, basket) in shown.Zip(baskets))
        {
            first.Question.Before.Move(thing, basket.Position + FirstPlace, 0.7, hop: 1).Wait(0.7).Sound(Sounds.Drop);
            Do(
                    Do(first.Question.Before, GP_Game_191_ChallengeController.DemoStep.HideNextObject),
                    GP_Game_191_ChallengeController.DemoStep.FillNextBasket
                )
                .Wait(0.3);
        }
        // These signals run on each pass through the first praise, but the controller ignores both
        // steps unless it is demonstrating.
        Do(
                Do(first.Correct.Before, GP_Game_191_ChallengeController.DemoStep.HideOption),
                GP_Game_191_ChallengeController.DemoStep.ShowPlacedOption
            )
            .Signal(game.Opp1SparkleAndSound);
        // Must come after the loop that calls Sort, which clears the question's speech and would
        // wipe this pulse out.
        first.Question.Speech.Play(baskets[1], Motions.Pulse);
    }

    /// <summary>
    /// Rounds 1 to 5 give the sides 1, 0, 1, 1, 0. The last two must differ, because the ending
    /// shows both of their pairs at once.
    /// </summary>
    private static int RightSide(StagedRound round) => round.Number is 1 or 3 or 4 ? 1 : 0;

    /// <summary>The other basket holds something that is sold in baskets, and of a kind that is not on offer.</summary>
    private static Sprite Contents(StagedRound round, int side) =>
        Cards.Picture(
            side == RightSide(round)
                ? round.Lesson.Shown[0]
                : Goods.First(thing => round.Options.All(option => ((Thing)option.Choice.Value).Topic != thing.Topic))
        );

    /// <summary>
    /// The drawing orders make things look as if they lie inside: the back is at -5, the contents
    /// at -4, the placed answer at -3 and the front at -2.
    /// </summary>
    private static SceneObject Basket(Stage stage, float x)
    {
        var basket = new SceneObject("Basket", stage.Play) { Position = new Vector2(x, -2.1f) };
        // Smaller than it looks, since a card that is let go between two baskets is in neither.
        basket.Add(new BoxCollider { Size = new Vector2(2.4f, 1.6f), TakesPointer = false });
        stage.Prop(stage.Furniture.DeepBasket, basket.Position, BasketSize, basket, order: -5).AsFigure();
        // Starts hidden with an empty picture. The demonstration makes it visible, and each
        // round's preparation gives it a sprite. The name is how the controller finds it.
        stage
            .Prop(Choices.Gap, basket.Position + FirstPlace, parent: basket, order: -4)
            .Named(GP_Game_191_ChallengeController.Contents)
            .Hidden();
        stage.Prop(stage.Furniture.DeepBasketFront, basket.Position, BasketSize, basket, order: -2);
        return basket;
    }

    /// <summary>
    /// Wires one round to the shared baskets. It replaces the round's first turn and its question
    /// speech, so anything added to them earlier is lost.
    /// </summary>
    private static void Sort(Stage stage, StagedRound round, SceneObject[] baskets)
    {
        var basket = baskets[RightSide(round)];
        var placed = stage
            .Prop(round.Answer, basket.Position + SecondPlace, ThingSize, round.Group, order: -3)
            .Hidden();
        // The placed picture belongs to the round's group and not to the basket, so fading the
        // basket's children would miss it. Following the basket's figure makes it fade along.
        placed.Add(new FadesWith { Leader = basket.Figure().Picture() });
        round.Right.DropsOn(
            baskets,
            basket,
            placed,
            round.Correction(new("That is the other basket.", "Esa es la otra canasta."))
        );
        // Sorted from left to right, so that target 0 is the basket at x -2.6 and target 1 the one
        // at 2.6. The controller reads target 1 in the first round, where the right-hand basket is
        // the answer.
        round.Right.Record.targetObjData =
        [
            .. round.Right.Record.targetObjData.OrderBy(target => target.targetObject!.Position.X),
        ];
        // Both moves end in the right basket; the mistake is the wrong thing, not the wrong place.
        // The first turn must already have a wrong move to take that thing from.
        round.Turns[0] = new Turn(
            Move.Drag(round.Right.Object, basket),
            Move.Drag(round.Turns[0].Wrong!.Thing, basket)
        );
        round.Question.Speech.Clear().Play(basket, Motions.Hop).Say(round.Lesson.Question);
        // The baskets are shared, so their pictures can change only when the round comes up, not
        // while the scene is built. Fading the parts back to 1 undoes the fade to 0 that ended the
        // round before.
        round.Prepare(() =>
        {
            foreach (var (side, one) in baskets.Index())
            {
                one.Part(GP_Game_191_ChallengeController.Contents).Picture().Sprite = Contents(round, side)
                    .Fitted(ThingSize, ThingSize);
                foreach (var part in one.Children)
                    part.Picture().FadeTo(1, 0.3);
            }
        });
    }
}
