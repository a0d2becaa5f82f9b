/*
 * Stages three rounds in which two baskets with set counts are compared and one is tapped. Offer
 * runs for each round first: it makes the two shared baskets that round's options and returns
 * their fruits by side. Build hands those fruits and their highlights to the controller, whose
 * methods then run as signals in the rounds' steps. CountsByRound and RightSides are read by the
 * same index, and Suits accepts a lesson only if its numbers agree with both. Counting aloud
 * belongs to the second round alone.
 */
using static Tembra.Games.Guided.Game343.GP_Game_343_ChallengeController;

namespace Tembra.Games.Guided.Game343;

/// <summary>
/// In the orchard, two baskets hold apples in rows of five, and the child taps the one with more, or fewer.
/// </summary>
public sealed class Game343Scene() : GuidedScene(343, Setting.Orchard, new CompareToTwenty(level: 4, Pictures.Apple))
{
    /// <summary>In the left and the right basket.</summary>
    private static readonly int[][] CountsByRound =
    [
        [10, 15],
        [MatchedFruits + FruitBasket.PerRow, MatchedFruits],
        [17, 14],
    ];
    /// <summary>
    /// By round, the index of the right basket: 15 against 10, then the 13 against the fuller
    /// basket, then 17 against 14. So the larger count is right in the first and last rounds, the
    /// smaller in the second.
    /// </summary>
    private static readonly int[] RightSides = [1, 1, 0];
    /// <summary>
    /// Said in the second round, whose counts differ by one full row. The words name five, so they
    /// hold only while FruitBasket.PerRow is five.
    /// </summary>
    private static readonly Line Surplus = new("The other basket had five more.", "La otra canasta tenía cinco más.");

    public override Sprite Icon => Pictures.Apple;
    protected override Line Story => new("What a lot of apples we have picked!", "¡Cuántas manzanas recogimos!");
    protected override int RoundCount => CountsByRound.Length;

    /// <summary>
    /// Challenges count from 1 and the arrays from 0. With two sides, 1 - right is the other
    /// basket.
    /// </summary>
    protected override bool Suits(Round round, int challenge)
    {
        var (counts, right) = (CountsByRound[challenge - 1], RightSides[challenge - 1]);
        return round.Right[0].Value.Equals(counts[right]) && round.Wrong[0].Value.Equals(counts[1 - right]);
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        FruitBasket[] sides = [new(stage, -2.6f), new(stage, 2.6f)];
        var fruits = stage.Each(round => Offer(stage, round, sides));
        var (second, third) = (fruits[1], fruits[2]);
        // In the third round, as many left highlights are skipped as the right basket has fruits,
        // so 17 against 14 leaves the last three as the surplus.
        var game = stage.Controller(
            new GP_Game_343_ChallengeController
            {
                leftTab = sides[0].Tab,
                rightTab = sides[1].Tab,
                leftTabNo = [.. CountsByRound.Select(counts => FruitBasket.TabFor(counts[0]))],
                rightTabNo = [.. CountsByRound.Select(counts => FruitBasket.TabFor(counts[1]))],
                secondOppBasketObj = [.. second.SelectMany(side => side).Select(Scenery.Unseen)],
                thirdOppBasketObj = [.. third.SelectMany(side => side).Select(Scenery.Unseen)],
                secondoppLeftBasketFruits = second[0],
                secondOppLeftBasketRowHighlight = [.. Highlights(second[0]).Chunk(FruitBasket.PerRow)],
                secondOppRightBasketRowHighlight = [.. Highlights(second[1]).Chunk(FruitBasket.PerRow)],
                thirdOppLeftBasketHighlight = [.. Highlights(third[0]).Skip(third[1].Length)],
            }
        );
        stage.Reunites(
            stage
                .Each(round => (int)round.Lesson.Right[0].Value)
                .Order()
                .Select(count => FruitBasket.Packed(stage, Pictures.Apple, count)),
            level: -4,
            step: 3.1f,
            size: 3.9f
        );
        stage.HowToPlay = Patter.TapIt;
        stage.PointsAtOptionsWith(game.OptionWiggle);
        stage.Every(round => round.Question.Before).Signal(game.BasketObjFadeIn).Wait(0.4);

        var counted = stage.Rounds[1];
        // Left before right: the three calls for the left basket's last row bring the controller's
        // column back to 0, where the right basket's last row has to start.
        CountRows(counted.Question.Before, game.ActivateLeftBasketObj, second[0].Length);
        CountRows(counted.Question.Before, game.ActivaterightBasketObj, second[1].Length);
        foreach (var ring in second.SelectMany(Highlights))
            counted.Question.Before.Hide(ring);
        // The second signal dims the whole left basket, so the surplus can only be brightened
        // after it.
        counted
            .Correct.After.Signal(game.DeactivateRightBasketObj)
            .Signal(game.DeactivateLeftBasketObj)
            .Signal(game.ReactivateMoreFruits)
            .Say(Surplus);
    }

    private static IEnumerable<SceneObject> Highlights(SceneObject[] fruits) => fruits.Select(Parts.Highlight);

    private static SceneObject[][] Offer(Stage stage, StagedRound round, FruitBasket[] sides)
    {
        var right = RightSides[round.Index];
        foreach (var (side, basket) in sides.Index())
        {
            var choice = side == right ? round.Lesson.Right[0] : round.Lesson.Wrong[0];
            round.Offer(basket.Option, choice, side == right).Data.overrideFadingSprites = [basket.Tab];
        }
        round.Turns.Add(new Turn(Move.Tap(sides[right].Option), Move.Tap(sides[1 - right].Option)));
        return [.. sides.Zip(CountsByRound[round.Index], (basket, count) => basket.Fill(round, Pictures.Apple, count))];
    }

    /// <summary>By fives, and the last row one by one.</summary>
    private static void CountRows(Steps steps, Action<int> lightUp, int count)
    {
        // With rows of five, a count of 13 speaks 5, 10, 11, 12 and 13, for rows 1, 2, 3, 3 and 3.
        // The row is declared inside the loop, so each signal keeps its own.
        for (var number = 1; number <= count; number++)
        {
            var row = (number - 1) / FruitBasket.PerRow + 1;
            if (number % FruitBasket.PerRow == 0 || number > count - Columns)
                steps.Signal(() => lightUp(row), lightUp.Method.Name).Say(Patter.Count(number));
        }
    }
}
