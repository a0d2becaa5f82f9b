/*
 * Builds the orchard scene, where two cards each carry a basket whose heap of apples changes from
 * round to round. Build makes the two sides once, hands their pictures and contents to the
 * controller, then has Fill add one hidden heap per round to each side. The controller later shows
 * the heap of the running round, and the signals at the end of Build tell it when to take input
 * and when to fade. Heap places the apples for these cards and also for the picture that Filled
 * paints.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Games.Assessment.Game008.Refresh_EE_Game_008_ChallengeController;

namespace Tembra.Games.Assessment.Game008;

/// <summary>In the orchard, the child picks the basket that holds as many apples as were asked for.</summary>
public sealed class Game008Scene() : CheckUpScene(8, Setting.Orchard, new FindTheGroup(level: 2, Pictures.Apple))
{
    private const float BasketSize = 4.2f;
    private const float AppleSize = 1.05f;
    private const float Apart = 0.82f;
    /// <summary>
    /// Apples in a full row. Six apples make a row of four at x -1.23, -0.41, 0.41 and 1.23 with y
    /// 0.3, then a centred row of two at x -0.41 and 0.41 with y 1.
    /// </summary>
    private const int LowestRow = 4;

    private static readonly Sprite AppleTree = Drawn.Sprite(
        "apple tree",
        s => s.Tree(0, 0, 1.2f, Paints.Leaves, Paints.Cherry)
    );

    protected override Line Story => new("We have been picking apples!", "¡Estuvimos recogiendo manzanas!");

    public override Sprite Icon => Setting.Furniture.DeepBasket;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Reunites(round => Filled(stage, (int)round.Lesson.Right[0].Value), level: -3.6f, size: 1.9f);
        foreach (var x in new[] { -7, 7 })
            stage.Prop(AppleTree, new Vector2(x, -0.5f), parent: stage.Backdrop, order: -9);
        var (left, right) = (Side(stage, -2.5f, Hue.Orange), Side(stage, 2.5f, Hue.Blue));
        // Seen around a whole card.
        var sparkle = Fx.Sparkle.Create();
        sparkle.Owner.Scale = new Vector2(2);
        var game = stage.Controller(
            new Refresh_EE_Game_008_ChallengeController
            {
                sparkle = sparkle,
                leftBasket = left.Basket,
                rightBasket = right.Basket,
                leftBasketP = left.Contents,
                rightBasketP = right.Contents,
            }
        );
        foreach (var round in stage.Rounds)
        {
            round.OfferSides(left.Card, right.Card);
            // Option 0 has to go left and option 1 right, because the controller takes answer
            // index 0 for the left basket when it dims the other one.
            Fill(stage, left.Contents, round, round.Options[0]);
            Fill(stage, right.Contents, round, round.Options[1]);
        }

        stage.HowToPlay = Patter.TapIt;
        stage.RevealOptions = game.FadeInAllOptions;
        stage.Every(round => round.Question.After).Signal(game.AcceptOptionInput);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutBasket);
        // The constant counts from 1, hence the minus one. With fewer than four rounds this index
        // would be out of range.
        stage.Rounds[OpportunityOfFadingCards - 1].Correct.After.Signal(game.FadeOutCards);
        // The same two baskets serve each round, so a skipped round must clear them too before the
        // next start fades them in.
        stage.Every(round => round.Skip.Before).Signal(game.FadeOutBasket);
    }

    private static (SceneObject Card, SpriteRenderer[] Basket, SceneObject Contents) Side(Stage stage, float x, Hue hue)
    {
        var card = stage.Prop(Cards.Blank(hue, 384, 356), new Vector2(x, -1.1f)).HeldUp(stage).AsOption();
        var middle = new Vector2(x, -1.05f);
        var contents = new SceneObject("Apples", card) { Position = middle };
        var back = stage.Prop(stage.Furniture.DeepBasket, middle, BasketSize, card, order: 1).Picture();
        var front = stage
            .Prop(stage.Furniture.DeepBasketFront, middle, BasketSize, card, order: 20)
            .OnPlate()
            .Picture();
        contents.Add(new FadesWith { Leader = front });
        return (card, [back, front], contents);
    }

    private static void Fill(Stage stage, SceneObject contents, StagedRound round, StagedOption option)
    {
        var heap = new SceneObject("Heap", contents).ForRound(round.Number).Hidden();
        // Apples take orders 3, 5, 7 and so on, between the basket's back at 1 and its front at
        // 20. The ninth gets 19; a tenth would get 21 and no longer sort behind the front.
        option.Data.overrideFadingSprites =
        [
            option.Object,
            .. Heap((int)option.Choice.Value)
                .Select(
                    (place, apple) =>
                        stage.Prop(Pictures.Apple, contents.Position + place, AppleSize, heap, order: 3 + 2 * apple)
                ),
        ];
    }

    private static Sprite Filled(Stage stage, int apples)
    {
        const float Pixels = Screen.PixelsPerUnit;
        var room = Composed.Around(0, 0, BasketSize * Pixels, BasketSize * Pixels);
        return Composed.Painted(
            $"basket of {apples} apples",
            room.Width,
            room.Height,
            canvas =>
            {
                canvas.DrawFitted(stage.Furniture.DeepBasket, room);
                // Heights change sign because y runs downwards on the canvas. Painting back,
                // apples and front in this order keeps the apples inside the basket.
                foreach (var place in Heap(apples))
                    canvas.DrawFitted(
                        Pictures.Apple,
                        Composed.Around(place.X * Pixels, -place.Y * Pixels, AppleSize * Pixels, AppleSize * Pixels)
                    );
                canvas.DrawFitted(stage.Furniture.DeepBasketFront, room);
            }
        );
    }

    /// <summary>From the middle of a basket: a full row, and the rest on top of it.</summary>
    private static IEnumerable<Vector2> Heap(int apples) =>
        from apple in Enumerable.Range(0, apples)
        let row = apple / LowestRow
        let across = Math.Min(LowestRow, apples - row * LowestRow)
        select new Vector2(Apart * (apple % LowestRow - (across - 1) / 2f), 0.3f + 0.7f * row);
}
