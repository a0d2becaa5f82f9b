/*
 * Lays out a market stall for five challenges and hands its crates, baskets and decoys to the
 * controller that judges the drops. Adapted settles what each round asks for; Build then makes the
 * crates, the controller and the food on the counter, in that order. SetOut has to run before
 * SortPeppers and Stock, because it fills the round's options, from which those two make the drop
 * targets and turns. Stock also lays hidden fruit in the crates, which the controller shows as
 * drops land. Rounds share crates, so the order of the Stock calls decides which spots each one
 * gets.
 */
namespace Tembra.Games.Challenge.Game264;

/// <summary>
/// At the market, the child stocks a stall: peppers into two baskets, and each fruit into its own crate.
/// </summary>
public sealed class Game264Scene() : ChallengeScene(264, Setting.Market, new StockingTheStall(level: 1))
{
    private const float OptionSize = 1.3f;
    /// <summary>
    /// The middle of the five places, at x = 0; the fruit that is asked for has the other four.
    /// </summary>
    private const int DecoyPlace = 2;

    protected override Line Story => new("The market opens soon!", "¡Pronto abre el mercado!");

    /// <summary>
    /// Challenge 1 needs two kinds of pepper, two of each, and nothing wrong, as only the grouping
    /// is judged. Challenge 5 pairs its own fruit with an orange, so two crates are in play; the
    /// rest ask for the same fruit twice.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = challenge switch
            {
                1 => [.. Choices.Of([Peppers.Red, Peppers.Green, Peppers.Red, Peppers.Green])],
                5 => [round.Right[0], Choices.Of(Pictures.Orange)],
                _ => [round.Right[0], round.Right[0]],
            },
            Wrong = challenge == 1 ? [] : round.Wrong,
        };

    protected override void Build(Stage stage)
    {
        (stage.Rules.gameType, stage.HowToPlay) = (
            GameCategory.DragDrop,
            new Line("Drag each one into a basket.", "Arrastra cada uno a una canasta.")
        );
        stage.OwnSubjects();
        var stall = new FruitStall(stage);
        var (melons, oranges) = (stall.Crate(0, Pictures.Watermelon), stall.Crate(3, Pictures.Orange));
        var (bananas, pineapple) = (stall.Crate(4, Pictures.Banana), stall.Crate(1, Pictures.Pineapple, count: 1));
        // The controller requires an ObjPulse on each banana that it is given, and starts and
        // stops it itself, so it must not run on waking.
        foreach (var banana in bananas.Fruit)
            banana.Add(
                new ObjPulse
                {
                    invOmega = 0.9f,
                    amplitude = 0.12f,
                    shouldPulseOnAwake = false,
                }
            );
        // These take no drops at first. The controller enables the banana and pineapple colliders
        // when their challenges are asked, while the mangoes placed here leave drops to the hidden
        // crates laid over them.
        foreach (var crate in (SceneObject[])[bananas.Crate, pineapple.Crate, Mangoes()])
            crate.Require<Collider>().Enabled = false;
        var game = stage.Controller(
            new Game264_OverrideScript
            {
                objectPlaced = Sounds.Drop,
                // Each comes to lie over the mangoes that are always there, so nothing is seen to change.
                oppWiseWrongObjects = [Mangoes().Hidden(), Mangoes().Hidden(), Mangoes().Hidden()],
                oppWiseOpptions = stage.Each(round => new SceneObject("On the counter", round.Group).Hidden()),
                oppWiseCollidingObjects = [bananas.Crate, pineapple.Crate],
                peppers = [Basket(stage, -2.4f), Basket(stage, 2.4f)],
                watermelon = melons.Fruit,
                oranges = oranges.Fruit,
                bananas = bananas.Fruit,
                pineapple = pineapple.Crate,
            }
        );

        foreach (var round in stage.Rounds)
        {
            SetOut(stage, round, game.oppWiseOpptions[round.Index]);
            round.Data.challangeData.challengeSpecialAnimTime = round.Correct.Start;
        }
        // The peppers' targets need both the options from SetOut and the baskets that the
        // controller holds.
        SortPeppers(stage, stage.Rounds[0], game.peppers);
        PutAway(stage.Rounds[0], game.peppers);
        Stock(stage.Rounds[1], _ => bananas.Crate, stall);
        Stock(stage.Rounds[2], _ => pineapple.Crate, stall);
        // Oranges fill their heap exactly: two from the start, two spots here and one in challenge
        // 5 make the five places that a heap has. One more would run past its end.
        Stock(stage.Rounds[3], _ => oranges.Crate, stall);
        stage.Rounds[4].StillToDo = _ => stage.Rounds[4].Lesson.Hint;
        Stock(stage.Rounds[4], fruit => fruit == Pictures.Orange ? oranges.Crate : melons.Crate, stall);
        // The other fruit steps back only while the host speaks, so that nothing looks unfinished when the child
        // begins.
        stage.Rounds[1].Question.Before.Signal(game.FadeOutWaterMelons).Signal(game.FadeOutOranges);
        stage.Rounds[1].Question.After.Signal(game.FadeInWaterMelons).Signal(game.FadeInOranges);

        // Each call builds a new crate with its own fruit and collider, at the same place.
        SceneObject Mangoes() => stall.Crate(DecoyPlace, Pictures.Mango).Crate;
    }

    private static SceneObject Basket(Stage stage, float x) =>
        stage.DropZone(new Vector2(x, -0.5f), stage.Furniture.Basket(230, 116), size: 2.9f);

    /// <summary>The full baskets make room, as nothing more goes into them.</summary>
    private static void PutAway(StagedRound round, SceneObject[] baskets)
    {
        // Moves each basket outwards on its own side, from x = -2.4 to -3.6 and from 2.4 to 3.6.
        foreach (var basket in baskets)
            round.Solved.After.Move(basket, basket.Position with { X = 1.5f * basket.Position.X }, 0.4);
    }

    private static void SetOut(Stage stage, StagedRound round, SceneObject counter)
    {
        // Without wrong choices the right ones keep their given order, so the peppers lie red,
        // green, red, green.
        var choices = round.Lesson.Wrong.Count == 0 ? round.Lesson.Right : round.Mixed(4);
        // Centres the food half its size above the counter: -3.3 + 0.65 = -2.65.
        var places = Layout.Row(FruitStall.CounterTop + OptionSize / 2, width: 9).Places(choices.Count, 0);
        foreach (var (choice, at) in choices.Zip(places))
        {
            var food = stage.Prop(choice.Picture, at, OptionSize, counter).AsOption();
            food.Require<TransformAnimation>().speed = 10;
            var option = round.Offer(food, choice, round.Lesson.Right.Contains(choice));
            option.Data.shouldStayVisible = !option.IsRight;
        }
    }

    private static void SortPeppers(Stage stage, StagedRound round, SceneObject[] baskets)
    {
        // Groups come in the order in which their kind first appears, so red gets basket 0 and
        // green basket 1. There must be just two kinds, as the other basket is found by 1 -
        // basket.
        foreach (var (basket, kind) in round.Options.GroupBy(option => option.Choice.Value).Index())
        foreach (var (place, pepper) in kind.Index())
        {
            // Either basket may become a pepper's own, so it gets a target in both. Its place in
            // its group, 0 or 1, puts its picture 0.5 left or right of the middle, so that two of
            // a kind lie side by side.
            pepper.Record.targetObjData =
            [
                .. baskets.Select(zone => new TargetObjData
                {
                    targetObject = zone,
                    spriteObject = stage
                        .Prop(pepper.Choice.Picture, zone.Position + Vector2.UnitX * (place - 0.5f), size: 1, zone)
                        .Hidden(),
                }),
            ];
            // The first pepper of all may start either basket, so the first of a kind is given no
            // wrong move; the second is wrong in the basket that its partner is not in.
            var wrong = place == 0 ? null : Move.Drag(pepper.Object, baskets[1 - basket]);
            round.Turns.Add(new Turn(Move.Drag(pepper.Object, baskets[basket]), wrong));
        }
    }

    /// <summary>
    /// A right fruit has a target for each free spot of its crate. All else is wrong in the round's crates.
    /// </summary>
    private static void Stock(StagedRound round, Func<Thing, SceneObject> crateOf, FruitStall stall)
    {
        var wanted = round.Options.FindAll(option => option.IsRight);
        // The list is made at once because Lay adds a prop to the crate; running the query again
        // would lay the fruit again.
        var spots = wanted
            .Select(option => (Thing)option.Choice.Value)
            .Select(fruit => (Fruit: fruit, Spot: stall.Lay(crateOf(fruit), fruit).Hidden()))
            .ToList();
        // Each option has its own target data, in the same order, but the hidden fruit behind it
        // is shared. What is filled therefore shows in the fruit's Active, not in another option's
        // isOccupied.
        foreach (var option in round.Options)
            option.Record.targetObjData =
            [
                .. spots.Select(free => new TargetObjData
                {
                    targetObject = free.Spot.Parent,
                    isCorrectTarget = free.Fruit == option.Choice.Value,
                    spriteObject = free.Spot,
                }),
            ];
        // Needs at least one wrong option in the round, or First throws.
        var stray = round.Options.First(option => !option.IsRight).Object;
        foreach (var option in wanted)
        {
            var crate = crateOf((Thing)option.Choice.Value);
            round.Turns.Add(new Turn(Move.Drag(option.Object, crate), Move.Drag(stray, crate)));
        }
        // Both spots may lie in one crate, and Distinct keeps its fruit from being scaled twice.
        foreach (var fruit in spots.Select(free => free.Spot.Parent!).Distinct().SelectMany(crate => crate.Children))
        {
            round.Solved.Before.Scale(fruit, 1.25f, 0.3);
            round.Solved.After.Scale(fruit, 1, 0.3);
        }
    }
}
