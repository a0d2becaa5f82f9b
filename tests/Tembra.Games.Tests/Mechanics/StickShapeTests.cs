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
    public void Stray_and_surplus_sticks_cost_nothing_and_a_loose_one_can_be_moved_into_place()
    {
        tester.PlayToTurn(1);
        tester.Drag(StickType.Lying, new Vector2(-7, 3));
        tester.Drag(StickType.Lying, new Vector2(-3, 3));
        tester.Drag(StickType.Lying, new Vector2(3, -1));
        tester.Drag(StickType.Lying, new Vector2(0, 1));
        tester.AwaitTurn();
        Assert.Equal(2, Game.instantiatedObjContainer.GetAllInChildren<Stick>().Count);

        var sticks = Game.spawnedObject;
        tester.Drag(StickType.Upright, sticks[0].Owner.Position);
        tester.Drag(StickType.Upright, sticks[0].Owner.Position);
        Assert.False(Game.challengeCompleted);
        tester.Drag(sticks[1].Owner, sticks[2].Owner.Position);
        tester.Host.Run(1);

        Assert.Equal(("1:3", 1), (tester.Answers, Game.uniGameControllerInstance.successfullCompleteChallenges));
    }
}
