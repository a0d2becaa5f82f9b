/*
 * Lays sticks in one scene and checks that the shapes close, that useless sticks do no harm and
 * that sides may be laid in differing order and somewhat off their places. The test class is
 * created anew for each test case, so the tester field is a fresh play every time, and Dispose
 * ends it.
 */
using Tembra.Games.Challenge.Game496;
using Tembra.Games.Sets.Sticks;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class StickShapeTests : IDisposable
{
    private readonly Playtester tester = new("Game_496");

    private Game_496_ChallengeController Game => (Game_496_ChallengeController)tester.Game;

    public void Dispose() => tester.Dispose();

    [Fact]
    public void Every_finished_shape_is_closed_and_on_the_board()
    {
        for (int round = 1; round <= 4; round++)
        {
            tester.PlayUntil(() => Game.ChallengeId == round && Game.challengeCompleted);
            EndOfStick[] ends = [.. Game.spawnedObject.SelectMany(stick => stick.endsOfStick)];
            // An end also counts itself, being at distance zero. Two therefore means exactly one
            // other end at the same point, which leaves no gap and no branching.
            Assert.All(
                ends,
                end => Assert.Equal(2, ends.Count(other => Vector2.Distance(other.Position, end.Position) < 0.01f))
            );
            Assert.All(ends, end => Assert.True(Game.playArea.Contains(end.Position)));
        }
    }

    [Fact]
    public void Stray_and_surplus_sticks_cost_nothing_and_a_loose_one_can_be_moved_into_place()
    {
        tester.PlayToTurn(1);
        tester.Drag(StickType.Lying, new Vector2(-7, 3));
        tester.Drag(StickType.Lying, new Vector2(-3, 3));
        tester.Drag(StickType.Lying, new Vector2(3, -1));
        tester.Drag(StickType.Lying, new Vector2(0, 1));
        tester.AwaitTurn();
        // Of the four lying sticks just dropped, only two remain on the board.
        Assert.Equal(2, Game.instantiatedObjContainer.GetAllInChildren<Stick>().Count);

        var sticks = Game.spawnedObject;
        // Both uprights are dropped on the first stick's spot, which does not finish the shape. It
        // closes only when a loose stick is moved, and the stray drops leave no entry in the
        // answers.
        tester.Drag(StickType.Upright, sticks[0].Owner.Position);
        tester.Drag(StickType.Upright, sticks[0].Owner.Position);
        Assert.False(Game.challengeCompleted);
        tester.Drag(sticks[1].Owner, sticks[2].Owner.Position);
        tester.Host.Run(1);

        Assert.Equal(("1:3", 1), (tester.Answers, Game.uniGameControllerInstance.successfullCompleteChallenges));
    }

    /// <summary>Each side somewhat beside its place, as a hand lays it.</summary>
    [Theory]
    [InlineData(
        StickType.Lying,
        0,
        2.5f,
        StickType.Lying,
        0.1f,
        -0.2f,
        StickType.Upright,
        -1.2f,
        1.2f,
        StickType.Upright,
        1.4f,
        1.1f
    )]
    [InlineData(
        StickType.Upright,
        -1.5f,
        1.2f,
        StickType.Upright,
        1.3f,
        1.2f,
        StickType.Lying,
        0,
        2.6f,
        StickType.Lying,
        0,
        -0.1f
    )]
    public void A_square_closes_whichever_sides_are_laid_first(
        int first,
        float x1,
        float y1,
        int second,
        float x2,
        float y2,
        int third,
        float x3,
        float y3,
        int last,
        float x4,
        float y4
    )
    {
        tester.PlayToTurn(1);
        tester.Drag(first, new Vector2(x1, y1));
        tester.Drag(second, new Vector2(x2, y2));
        tester.Drag(third, new Vector2(x3, y3));
        // The three sides laid so far must lie within the height of one square, before the last
        // side can close it.
        Assert.All(Game.spawnedObject, stick => Assert.InRange(stick.Owner.Position.Y, -0.3f, 2.7f));
        tester.Drag(last, new Vector2(x4, y4));
        tester.Host.Run(1);

        Assert.Equal(1, tester.Successes);
        // Four different positions show that no two sides were pulled into the same place, though
        // they were dropped up to a few tenths away from an even square.
        Assert.Equal(4, Game.spawnedObject.Select(stick => stick.Owner.Position).Distinct().Count());
    }
}
