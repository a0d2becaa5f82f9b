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
            Assert.All(
                ends,
                end => Assert.Equal(2, ends.Count(other => Vector2.Distance(other.Position, end.Position) < 0.01f))
            );
            Assert.All(ends, end => Assert.True(Game.playArea.Contains(end.Position)));
        }
    }

    [Fact]
    public void Stray_and_spare_sticks_cost_nothing_and_a_loose_one_can_be_moved_into_place()
    {
        tester.PlayToTurn(1);
        tester.Drag(StickType.Lying, new Vector2(-7, 3));
        tester.Drag(StickType.Lying, new Vector2(-3, 3));
        tester.Drag(StickType.Lying, new Vector2(3, -1));
        tester.Drag(StickType.Lying, new Vector2(0, 1));
        tester.AwaitTurn();
        Assert.Equal(3, Game.instantiatedObjContainer.GetAllInChildren<Stick>().Count);

        var sticks = Game.spawnedObject;
        tester.Drag(StickType.Upright, sticks[0].Owner.Position);
        tester.Drag(StickType.Upright, sticks[0].Owner.Position);
        Assert.False(Game.challengeCompleted);
        tester.Drag(sticks[1].Owner, sticks[3].Owner.Position);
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
        Assert.All(Game.spawnedObject, stick => Assert.InRange(stick.Owner.Position.Y, -0.3f, 2.7f));
        tester.Drag(last, new Vector2(x4, y4));
        tester.Host.Run(1);

        Assert.Equal(1, tester.Successes);
        Assert.Equal(4, Game.spawnedObject.Select(stick => stick.Owner.Position).Distinct().Count());
    }

    /// <param name="below">Where the stick too many lies: on the first, and just beside it.</param>
    [Theory, InlineData(0.15f), InlineData(0.6f)]
    public void A_side_that_was_laid_twice_leaves_room_for_the_others(float below)
    {
        tester.PlayToTurn(1);
        tester.Drag(StickType.Lying, new Vector2(0, 2.5f));
        tester.Drag(StickType.Lying, new Vector2(0.1f, 2.5f - below));
        tester.Drag(StickType.Upright, new Vector2(-1.3f, 1.2f));
        tester.Drag(StickType.Upright, new Vector2(1.3f, 1.2f));
        tester.Drag(StickType.Lying, new Vector2(0, -0.1f));
        tester.Host.Run(1);
        Assert.Equal(1, tester.Successes);
    }

    [Fact]
    public void A_shape_may_be_begun_while_the_host_asks_and_put_right_while_he_explains()
    {
        tester.PlayUntil(() => Game.ChallengeId == 2);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        tester.Pull(Game.OptionObject(StickType.Lying), new Vector2(0, 2.5f));
        Assert.False(tester.Course.AwaitsAnswer);
        tester.AwaitTurn();
        tester.Drag(StickType.Upright, new Vector2(-1.3f, 1.2f));
        tester.Pull(Game.OptionObject(StickType.Rising), new Vector2(1.3f, 1.8f));
        tester.Host.Run(0.5);
        // The same again is no second mistake.
        foreach (var kind in (int[])[StickType.Rising, StickType.Upright])
        {
            tester.Pull(Game.OptionObject(kind), new Vector2(1.3f, 1.2f));
            tester.Host.Run(0.7);
        }
        tester.Pull(Game.OptionObject(StickType.Lying), new Vector2(0, -0.1f));
        tester.Host.Run(1);
        Assert.Equal("101", tester.Results);
    }

    /// <summary>By round: the sticks, in units, as a child lays them.</summary>
    public static TheoryData<int, (int Type, float X, float Y)[]> OwnShapes =>
        new()
        {
            // A square with two short sticks for one side.
            {
                1,
                [
                    (StickType.Lying, 0, 2.5f),
                    (StickType.Upright, -1.3f, 1.2f),
                    (StickType.Lying, 0, -0.1f),
                    (StickType.Short, 1.3f, 1.9f),
                    (StickType.Short, 1.3f, 0.5f),
                ]
            },
            // A door, whose long sides have two sticks of different length.
            {
                2,
                [
                    (StickType.Lying, 0, 3.1f),
                    (StickType.Upright, -1.3f, 1.9f),
                    (StickType.Upright, 1.3f, 1.9f),
                    (StickType.Short, -1.3f, -0.1f),
                    (StickType.Short, 1.3f, -0.1f),
                    (StickType.Lying, 0, -1),
                ]
            },
            // Sides of two sticks that overlap.
            {
                2,
                [
                    (StickType.Lying, -2.4f, 2.5f),
                    (StickType.Lying, -0.5f, 2.5f),
                    (StickType.Short, -3.7f, 1.8f),
                    (StickType.Lying, -2.4f, 1),
                    (StickType.Lying, -0.5f, 1),
                    (StickType.Short, 0.8f, 1.8f),
                ]
            },
            {
                3,
                [
                    (StickType.Lying, -1.3f, -1),
                    (StickType.Lying, 1.3f, -1),
                    (StickType.Rising, -1.95f, 0.1f),
                    (StickType.Rising, -0.65f, 2.4f),
                    (StickType.Falling, 0.65f, 2.4f),
                    (StickType.Falling, 1.95f, 0.1f),
                ]
            },
            // On its tip.
            { 3, [(StickType.Lying, 0, 3), (StickType.Rising, 0.6f, 1.9f), (StickType.Falling, -0.6f, 1.9f)] },
        };

    [Theory, MemberData(nameof(OwnShapes))]
    public void What_is_closed_and_straight_is_right_whatever_its_size_and_its_sticks(
        int round,
        (int Type, float X, float Y)[] sticks
    )
    {
        tester.PlayToTurn(round);
        foreach (var (type, x, y) in sticks)
        {
            Assert.Equal(round - 1, tester.Successes);
            tester.Drag(type, new Vector2(x, y));
        }
        tester.Host.Run(1);
        Assert.Equal(new string('1', round), tester.Results);
    }

    [Fact]
    public void A_side_that_is_too_short_is_no_mistake_but_is_pointed_out_until_it_is_made_longer()
    {
        tester.PlayToTurn(2);
        tester.Drag(StickType.Lying, new Vector2(0, 3.1f));
        tester.Drag(StickType.Upright, new Vector2(-1.3f, 1.9f));
        tester.Drag(StickType.Short, new Vector2(1.3f, 2.4f));
        Assert.False(Game.IsLopsided);
        tester.Drag(StickType.Lying, new Vector2(0, 0.6f));
        tester.AwaitTurn();
        Assert.Equal(("1", true), (tester.Results, Game.IsLopsided));

        tester.Drag(StickType.Short, new Vector2(1.3f, 1.2f));
        tester.Host.Run(1);
        Assert.Equal("11", tester.Results);
    }
}
