/*
 * Checks games in which things are dragged onto zones, wagons or sockets, or found by a tap. The
 * tests play to a round with a Playtester, then place, move and remove things and compare the
 * game's own lists, its button and the recorded answers. Several let time run out or repeat a
 * mistake to reach the point where the game goes on by itself. Local helpers named Put turn a
 * thing and a place into a drag, so the order of the Put calls is the order of the child's moves.
 */
using Tembra.Games.Challenge.Game549;
using Tembra.Games.Challenge.Game578;
using Tembra.Games.Challenge.Game696;
using Tembra.Games.Challenge.Game931;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class ZoneAndSocketGameTests
{
    /// <summary>
    /// A place where a drag ends on no target, which takes a placed thing out again.
    /// </summary>
    private static readonly Vector2 Nowhere = new(-6, 2);

    /// <summary>
    /// The figures fit a map of six things with the fraction cut off: 4 of 6 is 66.6, shown as 66%,
    /// and 5 of 6 is 83.3, shown as 83%. The pass mark lies between them.
    /// </summary>
    [Theory]
    [InlineData(4, "66%", "Failed")]
    [InlineData(5, "83%", "Passed")]
    public void When_time_is_up_the_map_is_scored_by_what_is_on_it(int placed, string percentage, string status)
    {
        using var tester = new Playtester("Game_549");
        tester.PlayUntil(() => tester.Record.queAnsData.Count == placed);
        // The limit is lowered only when enough things are on the map. Set earlier, it could end
        // the game before they were placed.
        tester.Game.Rules.maxDurationForChallenge = 1;

        tester.Host.RunUntil(() => tester.IsOver, within: 60);

        Assert.Equal(
            (percentage, status),
            (tester.Record.percentage, Assert.Single(tester.Record.oppProgress).ChallengeStatus)
        );
        Assert.Equal(["0", "1"], tester.Record.queAnsData[^1].Values);
    }

    [Fact]
    public void The_map_can_also_be_played_with_the_keyboard_manager_that_reads_the_keys_itself()
    {
        using var tester = new Playtester("Game_549");
        tester.PlayToTurn(1);
        var game = (Override_Game_549_ChallengeController)tester.Game;
        // The scene's own keyboard manager is switched off, so that the key presses below reach
        // the new one alone.
        game._dropKeyboardManagerGenericScriptGame549.Enabled = false;
        var keys = new Override_Game_549_IterationManager
        {
            staticGameObjects = [],
            dragDropObjects = [game.OptionObject(0)],
            gameObstacleObjects = game.gameObstacle,
            addOnGameObjects = [],
            currentChallenge = [FocusGraph.FromPositions(game.gameObstacle)],
        };
        new SceneObject("Keys").Add(keys);
        tester.Host.Step();

        // With nothing selected, the first arrow key picks the first obstacle. Enter then places
        // the thing there: the selection is cleared and the timeline runs on.
        tester.Host.Press(Key.Right);
        Assert.Equal(game.gameObstacle[0], keys.selectedGameObject);
        tester.Host.Press(Key.Enter);

        Assert.Equal((false, null), (game.timeLineControllerInstance.isTimelinePaused, keys.selectedGameObject));
    }

    [Fact]
    public void A_crate_places_itself_after_three_wrong_wagons_and_a_tap_on_one_only_names_it()
    {
        using var tester = new Playtester("Game_554");
        tester.PlayToTurn(1);
        var (pear, tools) = (tester.Game.OptionObject(0), tester.Game.Options[0].targetObjData[1].targetObject!);
        var home = pear.Position;

        // A press without a drag sets the timeline running for the name, but leaves no entry in
        // Answers, which later begins with the first wrong drop.
        tester.Host.TapAt(Camera.WorldToStage(home));
        tester.Host.Run(0.2);
        Assert.False(tester.Game.timeLineControllerInstance.isTimelinePaused);
        for (var drop = 0; drop < 3; drop++)
        {
            tester.AwaitTurn();
            tester.Drag(pear, tools.Position + Vector2.UnitY);
        }
        tester.AwaitTurn();

        Assert.Equal(
            ("0:1 0:1 0:1 :", 0),
            (tester.Answers, tester.Game.uniGameControllerInstance.successfullCompleteChallenges)
        );
        // The crate now belongs to a zone, and option 3 stands where the crate came from.
        Assert.Equal(("Zone", home), (pear.Parent!.Name, tester.Game.OptionObject(3).Position));
    }

    [Fact]
    public void Seasons_can_be_moved_and_taken_out_and_the_third_wrong_check_ends_the_game()
    {
        using var tester = new Playtester("Game_578");
        tester.PlayToTurn(5);
        var game = (Override_Game_578_ChallengeController)tester.Game;
        var button = game.greenButton.greenButtonGameObject;
        // The season is dropped at the place that belongs to season asIf, so equal numbers make a
        // right placement.
        void Put(int season, int asIf) => tester.Drag(season, game.answerData[asIf].name.Position);

        Put(0, 2);
        // Season 0 moves on from place 2, which must be free again for season 2. Seasons 0 and 1
        // end up swapped, so all four places are filled and the button shows, but the check will
        // fail.
        Put(0, 1);
        Put(1, 0);
        Put(2, 2);
        Put(3, 3);
        Assert.True(button.Active);
        tester.Drag(3, Nowhere);
        Assert.Equal((3, false), (game.draggedObjectDataList.Count, button.Active));

        Put(3, 3);
        // The loop makes two wrong checks. Each sends seasons 0 and 1 home and keeps 2 and 3,
        // after which the same mistake is set up again. The third check stands outside, because it
        // ends the game and no further turn opens.
        for (var check = 1; check < 3; check++)
        {
            tester.Tap(button);
            tester.AwaitTurn();
            // A season that was sent home stays there when it is only tapped.
            tester.Tap(game.OptionObject(0));
            Assert.Equal([2, 3], game.draggedObjectDataList.Select(placement => placement.sequenceID));
            Put(0, 1);
            Put(1, 0);
        }
        tester.Tap(button);
        tester.Host.RunUntil(() => tester.IsOver, within: 60);

        // PlayToTurn(5) has solved four rounds, and the fifth is skipped: 4 of 5 is 80%.
        Assert.Equal(("80%", "Skip"), (tester.Record.percentage, tester.Record.oppProgress[^1].ChallengeStatus));
    }

    [Fact]
    public void Endless_letters_push_each_other_out_and_the_button_outlasts_a_prompt_after_a_wrong_check()
    {
        using var tester = new Playtester("Game_696");
        tester.PlayToTurn(2);
        var game = (Override_Game_696_ChallengeController)tester.Game;
        var sockets = game.option2_TargetManagers;
        void Put(char letter, int socket) =>
            tester.Drag(
                game.Options.First(option => option.interactionObject.Name == $"Letter {letter}").interactionObject,
                sockets[socket].Owner.Position
            );
        // Reads the sockets in order by the last character of the letter's name, with a dash for
        // an empty one.
        string Word() => string.Concat(sockets.Select(socket => socket.CollidingObj?.Name[^1] ?? '-'));

        // The b pushes the second e out of socket 1, so the sockets read "ebe". Against "bee" only
        // the last letter is right, and the check leaves "--e".
        Put('e', 0);
        Put('e', 1);
        Put('b', 1);
        Put('e', 2);
        tester.Tap(game.greenButton);
        tester.AwaitTurn();
        Assert.Equal("--e", Word());

        Put('b', 0);
        Put('e', 1);
        tester.Host.Run(game.Rules.firstPromptDuration * 2);
        Assert.Equal(("bee", true), (Word(), game.greenButton.Active));

        tester.Drag(sockets[0].CollidingObj!, Nowhere);
        Assert.Equal(("-ee", false), (Word(), game.greenButton.Active));
        // The 2 fits the two letters e still in their sockets. A copy left behind by a letter that
        // was pushed out, sent back or dragged away would raise the count.
        Assert.Equal(
            game.Options.Count - 1 + 2,
            game.opportunityObjects[1].Parent.GetAllInChildren<InteractionManager>().Count
        );
    }

    [Fact]
    public void A_road_that_is_not_finished_in_time_is_skipped_and_the_shown_trip_counts_once()
    {
        using var tester = new Playtester("Game_931");
        tester.PlayToTurn(2);
        var game = (Game_TMB_24914ChallengeController)tester.Game;
        Assert.Equal(1, game.uniGameControllerInstance.successfullCompleteChallenges);

        // Shortened once turn 2 is open. The test makes no move after this, so only the time limit
        // can bring the game to challenge 3.
        game.skipTimingValue = 8;
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 30);

        Assert.Equal("1:1 0:2 :", tester.Answers);
    }

    [Fact]
    public void A_stone_that_has_been_found_does_not_count_again()
    {
        using var tester = new Playtester("Game_1013");
        var stone = tester.PlayToTurn(1).Right.Thing;

        for (var tap = 0; tap < 3; tap++)
            tester.Tap(stone);

        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);
    }
}
