/*
 * Plays scenes through a Playtester and checks what follows when the player strays from the right
 * answer. PlayToTurn brings a scene to the round under test, taps and drags act on it, and the
 * host then runs until the course awaits an answer again. The checks read the live scene and the
 * answers recorded so far, whose first value is "0" for a mistake and empty for a round given up.
 */
using Tembra.Games.Guided.Game564;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>The games that rock the answer as a hint, and the one in which two friends share.</summary>
public sealed class HintingGameTests
{
    [Theory]
    [InlineData("GP_Game_505", false)]
    [InlineData("GP_Game_528", false)]
    [InlineData("GP_Game_559", false)]
    [InlineData("GP_Game_562", false)]
    [InlineData("GP_Game_572", false)]
    [InlineData("GP_Game_537", true)]
    [InlineData("GP_Game_554", true)]
    [InlineData("GP_Game_565", true)]
    public void The_right_answer_rocks_in_the_second_round_only_and_a_tap_stills_it(string scene, bool comesBack)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(round: 2);
        Assert.True(Rocks(tester, turn.Right.Thing));

        tester.Tap(turn.Wrong!.Thing);
        Assert.False(Rocks(tester, turn.Right.Thing));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        // The tap stills the hint in every listed scene, but it returns with the next awaited
        // answer only where comesBack is true.
        Assert.Equal(comesBack, Rocks(tester, turn.Right.Thing));

        tester.PlayToTurn(round: 3);
        Assert.DoesNotContain(tester.Course.Answers, option => Rocks(tester, option));
    }

    [Theory]
    [InlineData("GP_Game_505", 4, "Passed")]
    [InlineData("GP_Game_572", 3, "Passed")]
    [InlineData("GP_Game_537", 3, "Passed")]
    [InlineData("GP_Game_566", 3, "Skip")]
    public void A_round_given_up_is_recorded_by_its_games_rule(string scene, int question, string status)
    {
        using var tester = new Playtester(scene);
        var wrong = tester.PlayToTurn(round: 4).Wrong!.Thing;
        for (var mistake = 0; mistake < 3; mistake++)
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            tester.Tap(wrong);
        }
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 5);

        // Exactly one answer may have an empty first value, and its name tells the question it was
        // filed under. In round 4, GP_Game_505 files it under 4 and the other scenes under 3.
        Assert.Equal(
            $"QuestionAnswer_{question}",
            Assert.Single(tester.Record.queAnsData, answer => answer.Values[0] == "").Name
        );
        Assert.Equal(status, tester.Record.oppProgress[^1].ChallengeStatus);
    }

    [Fact]
    public void A_second_helmet_for_one_friend_is_a_mistake_and_only_a_bike_makes_her_smile()
    {
        using var tester = new Playtester("GP_Game_564");
        var game = (Override_GP_Game_564_ChallengeController)tester.Game;
        var mia = game.FirstCharacter;
        tester.PlayToTurn(round: 3);

        void Give(int option)
        {
            tester.Drag(game.OptionObject(option), mia.Owner.Position + Vector2.UnitY * 2);
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        }

        Give(0);
        // Both options go to the same friend. The first counts; the second is recorded as "0",
        // leaves the count at 1 and stays active in the scene.
        Give(1);
        Assert.Equal(
            ("0", 1, true),
            (
                tester.Record.queAnsData[^1].Values[0],
                game.correctAnsGivenForCurrentChallenge,
                game.OptionObject(1).Active
            )
        );
        Assert.Same(mia.NormalSprite, mia.Face.Sprite);

        Give(2);
        Assert.Same(mia.SmileSprite, mia.Face.Sprite);
    }

    /// <summary>
    /// Steps the host up to five times and stops at the first step with a rotation, because a
    /// rocking thing can pass through zero. Asking therefore moves the game on a little.
    /// </summary>
    private static bool Rocks(Playtester tester, SceneObject thing) =>
        Enumerable
            .Range(0, 5)
            .Any(_ =>
            {
                tester.Host.Step();
                return thing.Rotation != 0;
            });
}
