/*
 * Plays the turning puzzle in scene "Game_951" through a simulated child and checks how a piece's
 * rotation decides whether a drop is right. The constructor brings the game to the child's turn in
 * round 1, and xUnit builds a new instance for each case, so turns from one case do not reach
 * another. Tests act through the playtester, then compare its records, where the middle figure is
 * 1 for right and 0 for wrong.
 */
using Tembra.Games.Named.RotatePuzzle;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class RotatePuzzleTests : IDisposable
{
    private readonly Playtester tester = new("Game_951");

    public RotatePuzzleTests() => tester.PlayToTurn(1);

    private Self_Management_L2_ChallengeController Game => (Self_Management_L2_ChallengeController)tester.Game;
    private SceneObject Placed => Game.Options[0].targetObjData[0].spriteObject!;

    public void Dispose() => tester.Dispose();

    /// <summary>
    /// Four equal turns make a full circle, so RRRRR ends where R does and LLL reaches the same
    /// angle from the other side. RL cancels out, which leaves the piece askew and the drop wrong.
    /// </summary>
    [Theory]
    [InlineData("R", "1:1:1")]
    [InlineData("LLL", "1:1:1")]
    [InlineData("RRRRR", "1:1:1")]
    [InlineData("RL", "1:0:1")]
    public void The_piece_fits_when_it_is_upright_however_it_got_there(string turns, string answer)
    {
        foreach (var turn in turns)
            tester.Touch(turn == 'L' ? Game.leftRotateButton : Game.rightRotateButton);
        // Touch returns while things still move, so the last turn gets time to play before the
        // piece is carried.
        tester.Host.Run(0.3);
        tester.Carry(Game.Piece, Placed.Position);

        Assert.Equal([answer], tester.Records());
    }

    [Fact]
    public void A_refused_piece_keeps_its_turn_and_goes_in_by_itself_the_third_time()
    {
        // Placed and Game.Piece are looked up afresh on each use, and the game is in round 2 by
        // the final asserts, so round 1's values are kept here.
        var (placed, askew) = (Placed, Game.Piece.Rotation);
        for (var drops = 0; drops < 3; drops++)
        {
            Assert.Equal(askew, Game.Piece.Rotation);
            tester.Carry(Game.Piece, placed.Position);
            tester.AwaitTurn();
        }

        Assert.Equal((2, true, 1), (Game.ChallengeId, placed.Active, placed.Opacity));
        Assert.Equal(["1:0:1", "1:0:1", "1::"], tester.Records());
        Assert.Equal(["Skip"], tester.Statuses());
    }

    [Fact]
    public void The_host_first_turns_the_piece_and_then_shows_its_place()
    {
        foreach (var showsPlace in (bool[])[false, true])
        {
            tester.Touch(World.Find<HostController>()!.Owner);
            tester.Touch(Game.leftRotateButton);
            // One left turn would not bring the piece upright, as the theory above needs three, so
            // a rotation of 0 is the host's work and the button tapped during the help changed
            // nothing.
            Assert.Equal((0, showsPlace), (Game.Piece.Rotation, Placed.Active));
            tester.AwaitTurn();
        }
    }

    [Fact]
    public void Whoever_gets_help_is_not_offered_it_again_at_once()
    {
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        tester.Touch(World.Find<HostController>()!.Owner);
        tester.HearOut();

        Assert.Equal("Now drag it into the hole.", heard[^1]);
    }

    [Fact]
    public void The_next_piece_cannot_be_turned_before_its_question_after_a_time_out()
    {
        // Nobody touches anything in round 1; the test stops as soon as the round number changes,
        // before the new question is over.
        tester.LookOn(() => Game.ChallengeId == 2);
        var askew = Game.Piece.Rotation;

        tester.Touch(Game.leftRotateButton);

        Assert.Equal(askew, Game.Piece.Rotation);
    }
}
