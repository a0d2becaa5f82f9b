/*
 * Sets up a market where the child picks the dearest or the cheapest of four fruits. Fruit, Sizes
 * and each row of Prices share one order, and a fruit is looked up from its price, so the prices
 * within a row must differ. Adapted turns a row into the choices of a round, and Build puts the
 * same four fruits on the table throughout while tags and the bag's picture change by round. After
 * each solved round the controller swaps in a bag that also holds the latest purchase.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game553;

/// <summary>
/// At the market, the child finds the fruit that costs the most or the least, and the shopping bag fills.
/// </summary>
public sealed class Game553Scene() : ChallengeScene(553, Setting.Market, new GreatestAndLeast(level: 2))
{
    private const float TableTop = -1.3f;
    private const float TagLevel = 2.1f;

    /// <summary>
    /// This order is also the order from left to right on the table. A new fruit needs a size and a
    /// price in each row.
    /// </summary>
    private static readonly Thing[] Fruit = [Pictures.Apple, Pictures.Pineapple, Pictures.Pear, Pictures.Watermelon];

    /// <summary>How large each fruit is beside the others.</summary>
    private static readonly float[] Sizes = [1.45f, 1.95f, 1.6f, 1.9f];

    /// <summary>Each set serves two rounds.</summary>
    private static readonly int[][] Prices =
    [
        [4, 7, 2, 5],
        [3, 8, 6, 10],
        [9, 6, 7, 8],
    ];

    /// <summary>It rings whenever there are new prices.</summary>
    private static readonly Vector2 Bell = new(-5.5f, TagLevel + 0.9f);

    private static readonly Sprite Ringing = Drawn.Sprite(
        "sound of a bell",
        s => s.Edge((Forms.Curve("M58-24Q72 2 58 28") + Forms.Curve("M74-36Q94 2 74 40")).Paired, Ink.White, 6),
        Posture.Floats
    );

    private static readonly Line NewPrices = new("The prices have changed!", "¡Cambiaron los precios!");

    public override Sprite Icon => Pictures.Tag;
    /// <summary>
    /// Three rows of prices at two rounds each cover six rounds; a seventh would ask PricesIn for a
    /// row that does not exist.
    /// </summary>
    protected override int RoundCount => Game_553_ChallengeController.Challenges;

    protected override Line Story =>
        new("Let's look at the prices, and buy some fruit!", "¡Vamos a mirar los precios y a comprar fruta!");

    protected override Round Adapted(Round round, int challenge)
    {
        // Odd challenges ask for the most and even ones for the least. With 4, 7, 2 and 5,
        // challenge 1 wants 7, the pineapple, and challenge 2 wants 2, the pear.
        var (prices, isMost) = (PricesIn(challenge), challenge % 2 == 1);
        var wanted = isMost ? prices.Max() : prices.Min();
        Choice[] goods = [.. prices.Zip(Fruit, (price, fruit) => new Choice(price, fruit, Costs(price)))];
        // Inside this expression round is still the one passed in, so the hint ends with its
        // former question and not with the new one.
        return round with
        {
            Question = isMost
                ? new("Which fruit costs the most?", "¿Qué fruta cuesta más?")
                : new("Which fruit costs the least?", "¿Qué fruta cuesta menos?"),
            Hint = new Line("Look at the price tags.", "Mira las etiquetas.") + round.Question,
            Explanation =
                Costs(wanted)
                + (
                    isMost
                        ? new Line("That is the most.", "Es la más cara.")
                        : new("That is the least.", "Es la más barata.")
                ),
            Right = [.. goods.Where(good => good.Value.Equals(wanted))],
            Wrong = [.. goods.Where(good => !good.Value.Equals(wanted))],
        };
    }

    protected override void Build(Stage stage)
    {
        var places = Layout.Row(TableTop, width: 9.6f).Places(Fruit.Length, 0);
        // One set of tag pictures per round. The hue comes from the place and not from the price,
        // so a fruit's tag keeps its colour when the price changes.
        var tags = stage.Each(round => new Game_553_ChallengeController.PricesOfItems([
            .. PricesIn(round.Number).Select(Tag),
        ]));
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, TagLevel + 1.4f), order: -8);
        stage.Prop(stage.Furniture.Table(800, 96).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        // The tags start with the first round's pictures. There is one bell sign per row of
        // prices, unseen at first. The bag for round 3 shows the purchases of rounds 1 to 3, as
        // Take includes the current round.
        var game = stage.Controller(
            new Game_553_ChallengeController
            {
                priceHolders =
                [
                    .. places.Zip(tags[0].itemPrice, (at, tag) => stage.Prop(tag, at with { Y = TagLevel })),
                ],
                oppWisePrices = tags,
                priceChangeArrows = [.. Prices.Select(_ => stage.Prop(Ringing, Bell).Unseen())],
                sprite = stage.Each(round => BagWith([.. stage.Rounds.Take(round.Number).Select(Bought)])),
            }
        );
        var bell = stage.Prop(Pictures.Bell, Bell, size: 1.3f);
        stage.Rounds[0].Question.Before.Sound(Sounds.Bell);
        Array.ForEach(game.priceHolders, tag => stage.Ending.Before.Fade(tag, 0));
        Fixtures.SharedRewards();
        // The same fruits serve all rounds, so a right one has to stay on the table.
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        // The fruits are fixed, so the goods must come in table order. Right followed by wrong
        // would put the answer first each time; sorting by place in the price row turns 7, 4, 2, 5
        // back into 4, 7, 2, 5.
        stage.DealsOnto(
            [.. places.Zip(Fruit, (at, fruit) => Ware(stage, fruit, at))],
            good => OnTable(good.Picture),
            round =>
                round
                    .Lesson.Right.Concat(round.Lesson.Wrong)
                    .OrderBy(good => Array.IndexOf(PricesIn(round.Number), (int)good.Value))
        );

        var bag = stage.Prop(Bags.ShoppingBag, new Vector2(0, -3.85f), order: 2);
        stage.Ending.Before.Fade(bell, 0).Move(bag, new Vector2(0, TableTop), seconds: 0.6, hop: 0.8f);
        // The picture changes before the squash and the coin, so the new purchase is in the bag as
        // it moves.
        stage
            .Every(round => round.Solved.After)
            .Signal(() => game.ChangeSprite(bag), "buy it")
            .Play(bag, Motions.Squash)
            .Sound(Sounds.Coin)
            .Wait(0.6);
        // Rounds 2 and 4 counted from zero are challenges 3 and 5, where PricesIn moves to a new
        // row. The first round has its own bell above, without the announcement.
        Steps
            .Together([stage.Rounds[2].Question.Before, stage.Rounds[4].Question.Before])
            .Sound(Sounds.Bell)
            .Say(NewPrices);
    }

    /// <summary>
    /// Goes from the right price back to the fruit: in challenge 1, 7 stands at index 1, the
    /// pineapple.
    /// </summary>
    private static Thing Bought(StagedRound round) =>
        Fruit[Array.IndexOf(PricesIn(round.Number), (int)round.Lesson.Right[0].Value)];

    /// <summary>Each thing looks out at the top: three side by side, and what comes later in front of them.</summary>
    private static Sprite BagWith(Thing[] goods)
    {
        const int PerRow = 3;
        const float Room = 110;
        // Room is added above and below alike, so the bag stays in the middle of the canvas while
        // the goods can stick out over its rim.
        var bag = Bags.ShoppingBag;
        var (width, height) = (bag.PixelSize.X, bag.PixelSize.Y);
        return Composed
            .Painted(
                $"{bag.Name} with {goods.Length}",
                width,
                height + 2 * Room,
                canvas =>
                {
                    var rim = height * (0.5f - bag.Pivot.Y) - 92;
                    foreach (var (place, thing) in goods.Index())
                    {
                        // The first three goods move up, from 26 to 56 above the rim, once a
                        // fourth arrives to stand in front of them.
                        var (isInFront, isBehind) = (place >= PerRow, place < PerRow && goods.Length > PerRow);
                        // The back row gets x = -54, 0 and 54, the front row -27, 27 and 81, half
                        // a step over, so that both can be seen.
                        var x = 54 * (place % PerRow) - (isInFront ? 27 : 54);
                        canvas.DrawFitted(thing, Composed.Around(x, rim - (isBehind ? 56 : 26), 84, 84));
                    }
                    // Drawn last, so that the bag covers the lower part of the goods.
                    bag.Draw(canvas, Composed.Around(0, 0, width, height));
                }
            )
            .WithPivot(0.5f, (Room + bag.Pivot.Y * height) / (height + 2 * Room));
    }

    /// <summary>
    /// Whole-number division gives challenges 1 and 2 row 0, 3 and 4 row 1, 5 and 6 row 2.
    /// </summary>
    private static int[] PricesIn(int challenge) => Prices[(challenge - 1) / 2];

    private static Line Costs(int price) =>
        new($"It costs {Wording.English(price)} dollars.", $"Cuesta {Wording.Spanish(price)}.");

    private static Sprite Tag(int price, int place) =>
        FrameShapes.PriceTag(Hue.At(place)).With(price).Fitted(1.9f, 2.9f);

    private static Sprite OnTable(Sprite fruit)
    {
        // Looks for the very sprite of a fruit. One that has already been fitted or changed gives
        // -1, and the lookup in Sizes throws.
        var size = Sizes[Array.FindIndex(Fruit, kind => kind.Sprite == fruit)];
        return fruit.OnItsFeet().Fitted(size, size);
    }

    /// <summary>A tap on its price tag counts for it too.</summary>
    private static SceneObject Ware(Stage stage, Thing fruit, Vector2 at)
    {
        var ware = stage.Prop(OnTable(fruit), at).OnShadow();
        // Reaches from the fruit's foot to 2.1 + 1.3 + 0.7 = 4.1 above it, past the tag, which is
        // placed 3.4 up.
        ware.Add(BoxCollider.Over(new(new(-1.05f, 0), new(1.05f, TagLevel - TableTop + 0.7f))));
        return ware.AsOption();
    }
}
