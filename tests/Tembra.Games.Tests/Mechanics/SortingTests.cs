/*
 * Sorts things into towels, baskets, boxes or zones and checks how groups are judged and how the
 * game is scored when time runs out. In several games the first thing placed decides which basket
 * its kind belongs to, so the expected answers depend on the order of the drops. Tests on time
 * play up to a set number of things, shorten or await the limit, and then read the percentage and
 * the status from the record. Others look at how the pieces lie, because the game may move or
 * finish them by itself. Waiting for the turn between drops keeps a drop from coming before the
 * game will take it.
 */
using Tembra.App.Spares;
using Tembra.Games.Challenge.Game117;
using Tembra.Games.Challenge.Game263;
using Tembra.Games.Challenge.Game264;
using Tembra.Games.Challenge.Game343;
using Tembra.Games.Challenge.Game513;
using Tembra.Games.Challenge.Game549;
using Tembra.Games.Challenge.Game564;
using Tembra.Games.Challenge.Game633;
using Tembra.Games.Guided.Game117;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class SortingTests
{
    [Fact]
    public void Any_towel_may_take_a_kind_and_a_shell_can_change_towels_until_the_press()
    {
        using var tester = new Playtester("Game_117");
        tester.PlayToTurn(4);
        var game = (Game_117_OverrideController)tester.Game;
        var (towels, shells) = (game.opp_Towel[3].Children, game.opp_Objects[3]);
        // A shift of 0 gives the towel with the shell's own number and 1 the next, wrapping round
        // at the last towel.
        SceneObject Other(SceneObject shell, int shift) =>
            towels[((int)shell.Require<Game_117_DragDrop>().towel + shift) % towels.Count];

        // Shifting the shells by one keeps kinds together but on towels with another number, which
        // must count as right.
        foreach (var shell in shells[1..])
            tester.Drag(shell, Other(shell, 1).Position);
        // The first shell is laid apart from its kind and moved over before the press, so the
        // mistake is never judged.
        tester.Drag(shells[0], Other(shells[0], 0).Position);
        tester.AwaitTurn();
        tester.Drag(Other(shells[0], 0).Children[0], Other(shells[0], 1).Position);
        tester.Tap(game.submitButton);

        Assert.Equal((true, false), (game.challengeCompleted, game.wrongSelectedOnce));
    }

    [Fact]
    public void What_a_friend_was_given_can_be_taken_back_and_given_to_the_other()
    {
        using var tester = Playing.At("Game_564", round: 2, out Override_Game_564_ChallengeController game);
        var (pears, strawberries) = (game.OptionObject(0), game.OptionObject(1));
        var friends = game.Options[0].targetObjData.Select(child => child.targetObject!.Position).ToArray();

        // The pears go to friend 1 and are taken back for friend 0, who then gets the strawberries
        // as well.
        foreach (var (thing, friend) in new[] { (pears, 1), (pears, 0), (strawberries, 0) })
        {
            tester.Drag(thing, friends[friend]);
            tester.AwaitTurn();
        }
        tester.Drag(strawberries, new Vector2(0, -4.5f));
        // The strawberries now lie with nobody, so only a part has been given.
        Assert.Equal((true, false), (game.HasGivenSome, game.HasGivenAll));
        tester.Drag(strawberries, friends[1]);
        tester.AwaitTurn();
        tester.Tap(game.greenButton);
        tester.HearOut();

        Assert.Equal("1", tester.Results[^1..]);
    }

    [Fact]
    public void A_child_who_pauses_while_sorting_anew_is_still_reminded_of_the_button()
    {
        using var tester = new Playtester("Game_117", Style.Mistakes);
        var game = (Game_117_OverrideController)tester.Game;
        tester.PlayUntil(() => game is { wrongSelectedOnce: true, canDrag: true });
        // The child idles once while sorting again and once more after the board is shown; neither
        // pause may end the round as timed out.
        tester.Host.Run(12);
        tester.PlayUntil(() => game.CheckBoardRevealed);

        tester.Host.Run(22);

        Assert.False(game.isChallengeTimeOut);
    }

    [Fact]
    public void Sorting_that_runs_out_of_time_is_finished_for_the_child_and_scored_out_of_nine()
    {
        using var tester = new Playtester("Game_513");
        var (game, record) = ((ChallengeController_Game_513)tester.Game, tester.Game.gameProgressData);
        tester.PlayUntil(() => game.dropZones.Count(zone => !zone.isActive) == 6);

        // With no time left the round ends at the next chance, while three of the nine zones are
        // still open.
        game.Rules.maxDurationForChallenge = 0;
        tester.Host.RunUntil(() => game.challengeCompleted, within: 48);
        tester.Host.Run(2);
        // One option must lie exactly on each zone, so the open ones were filled and none was
        // filled twice.
        Assert.All(
            game.dropZones,
            zone => Assert.Single(game.Options, option => option.interactionObject.Position == zone.dropzone.Position)
        );
        tester.Host.RunUntil(() => tester.IsOver, within: 60);

        // Six of nine is 66.7%, cut to 66%. The three that the game placed do not count for the
        // child.
        Assert.Equal(("66%", "Failed"), (record.percentage, Assert.Single(record.oppProgress).ChallengeStatus));
    }

    [Fact]
    public void The_first_of_a_kind_chooses_the_basket_for_the_others()
    {
        using var tester = new Playtester("Game_191");
        tester.PlayToTurn(1);
        var (kind, baskets) = (tester.OptionsThatAre(right: true), tester.Game.Options[0].targetObjData);
        // The first thing settles on basket 1. The second, of the same kind, is therefore wrong on
        // basket 0 and right on basket 1.
        foreach (var (option, basket) in new[] { (kind[0], 1), (kind[1], 0), (kind[1], 1) })
        {
            tester.Drag(option, baskets[basket].targetObject!.Position);
            tester.AwaitTurn();
        }
        // Options are counted from 0 but recorded from 1, hence the added one.
        Assert.Equal($"1:{kind[0] + 1} 0:{kind[1] + 1} 1:{kind[1] + 1}", tester.Answers);
    }

    [Fact]
    public void Sorting_is_scored_by_the_things_placed_when_time_runs_out()
    {
        using var tester = new Playtester("Game_633");
        var game = (Game_633_ChallengeController)tester.Game;
        tester.KeepOpen();
        game.Rules.maxDurationForChallenge = 120;
        // Sixteen things placed lead to 80%, which agrees with twenty in all. The game is passed
        // although its one round is marked as skipped.
        tester.PlayUntil(() => game.TotalObjInGrid == 16);

        tester.Host.RunUntil(() => tester.IsOver, within: 200);

        Assert.Equal(
            ("80%", "Passed", "Skip"),
            (tester.Record.percentage, tester.Record.gameStatus, tester.Record.oppProgress.Single().ChallengeStatus)
        );
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_question_about_the_boxes_follows_how_the_blocks_really_lie(bool isSkipped)
    {
        using var tester = new Playtester("Game_263");
        tester.PlayToTurn(2);
        var game = (Game263_ChallengeConOverride)tester.Game;
        // Only the block named B goes into the first box and the rest into the second, so the next
        // question has one fixed answer.
        foreach (var block in game.Options)
            tester.Drag(
                block.interactionObject,
                block.targetObjData[block.interactionObject.Name == "B" ? 0 : 1].targetObject!.Position
            );
        // Both ways of leaving the round must keep the blocks where they were laid, since the next
        // round asks about them.
        if (isSkipped)
            game.SkipAfter3WrongAns();
        else
            tester.Tap(game.greenButton);
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 30);

        Assert.Equal([1], tester.OptionsThatAre(right: true));
    }

    [Fact]
    public void A_basket_takes_one_kind_of_pepper_and_a_decoy_costs_nothing()
    {
        using var tester = new Playtester("Game_264");
        tester.PlayToTurn(1);
        var game = (Game264_OverrideScript)tester.Game;
        // Pepper 0 claims basket 1 for its kind. Pepper 1 is of the other kind and wrong there;
        // pepper 2 is like pepper 0, so it is wrong on basket 0 and right on basket 1. Peppers 1
        // and 3 then share basket 0.
        foreach (var (pepper, basket) in ((int, int)[])[(0, 1), (1, 1), (2, 0), (2, 1), (1, 0), (3, 0)])
        {
            tester.AwaitTurn();
            tester.Drag(pepper, game.peppers[basket].Position);
        }
        const string Sorted = "1:1 0:2 0:3 1:3 1:2 1:4";
        Assert.Equal(Sorted, tester.Answers);

        tester.Host.RunUntil(() => game.oppWiseWrongObjects[0].Active, within: 30);
        // Even a right thing dropped on the decoy adds no answer, sets no mistake and does not
        // hold up the timeline.
        tester.Drag(tester.OptionsThatAre(right: true)[0], game.oppWiseWrongObjects[0].Position);
        Assert.Equal(
            (Sorted, false, false),
            (tester.Answers, game.wrongSelectedOnce, game.timeLineControllerInstance.isTimelinePaused)
        );
    }

    [Fact]
    public void Fruit_joins_its_own_kind_whichever_basket_it_is_dropped_on()
    {
        using var tester = Playing.At("Game_343", round: 3, out Game343_ChallengeOverride game);
        // All three are dropped on the left. The first two share a kind and stay there, while the
        // third is sent to the right.
        foreach (var fruit in game.DraggedObj2.Take(2).Append(game.DraggedObj1[0]))
            tester.Drag(fruit, game.LeftTarget.Position);

        Assert.Equal((2, 1), (game.LCount, game.RCount));
        // Round 3 has index 2 in the list, and the picture shows that the fruit is drawn on the
        // right too, not only counted there.
        Assert.Same(game.TargetList[2].LSprite, game.RightTargetObj[0].Picture().Sprite);
    }

    /// <summary>
    /// The map has six places: four give 66.7%, cut to 66%, and five give 83.3%, cut to 83%, with
    /// the pass mark somewhere between.
    /// </summary>
    [Theory]
    [InlineData(4, "66%", "Failed")]
    [InlineData(5, "83%", "Passed")]
    public void When_time_is_up_the_map_is_scored_by_what_is_on_it(int placed, string percentage, string status)
    {
        using var tester = new Playtester("Game_549");
        var game = (Override_Game_549_ChallengeController)tester.Game;
        tester.PlayUntil(() => tester.Record.queAnsData.Count == placed);
        game.Rules.maxDurationForChallenge = 1;

        tester.Host.RunUntil(() => tester.IsEnding, within: 100);
        // Running out of time must also close the places that were left open.
        Assert.DoesNotContain(game.dropZones, zone => zone.isActive);
        tester.Host.RunUntil(() => tester.IsOver, within: 30);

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
        // Switched off so that one key press is not handled by two managers.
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
        // One step lets the new component take its place in the running scene before a key is
        // pressed.
        tester.Host.Step();

        tester.Host.Press(Key.Right);
        Assert.Equal(game.gameObstacle[0], keys.selectedGameObject);
        tester.Host.Press(Key.Enter);

        // Enter lays the object down, after which nothing is selected and the timeline runs on.
        Assert.Equal((false, null), (game.timeLineControllerInstance.isTimelinePaused, keys.selectedGameObject));
    }

    [Fact]
    public void Mixed_shells_are_handed_back_and_the_button_waits_until_one_has_been_moved()
    {
        using var tester = new Playtester("GP_Game_117");
        tester.PlayToTurn(round: 2);
        var game = (GP_Game_117_OverrideController)tester.Game;
        // Ordered by type, so the first four hold at most a few strays of the second type, and
        // these come last.
        var shells = World.FindAll<GP_Game_117_DragDrop>().OrderBy(shell => shell.type).ToList();
        var (left, right) = (
            World.FindByName(GP_Game_117_DragDrop.LeftTowel)!,
            World.FindByName(GP_Game_117_DragDrop.RightTowel)!
        );
        foreach (var (index, shell) in shells.Index())
            tester.Make(Move.Drag(shell.Owner, index < 4 ? left : right));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Make(Move.Tap(game.submitButton));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        // Pressed again with no shell moved in between: the results still show the single wrong
        // answer.
        tester.Make(Move.Tap(game.submitButton));
        Assert.Equal("0", tester.Results);

        // The last shell on the left towel is the stray. Moving it both sorts the shells and frees
        // the button for the next press.
        tester.Make(Move.Drag(game.opp_Towel[1].Children[0].Children[^1], right));
        tester.Make(Move.Tap(game.submitButton));

        Assert.Equal("01", tester.Results);
    }

    [Fact]
    public void Shells_that_stay_mixed_are_sorted_before_the_host_says_so()
    {
        using var tester = new Playtester("GP_Game_117");
        tester.PlayToTurn(round: 2);
        var (game, left) = (
            (GP_Game_117_OverrideController)tester.Game,
            World.FindByName(GP_Game_117_DragDrop.LeftTowel)!
        );
        foreach (var shell in World.FindAll<GP_Game_117_DragDrop>())
            tester.Make(Move.Drag(shell.Owner, left));

        tester.Host.RunUntil(() => game.challengeCompleted, 60);
        tester.Host.Run(5);

        // Only active places count as shells lying there. A towel with two types fails, and so
        // does one with none.
        Assert.All(
            game.opp_Towel[1].Children,
            towel =>
                Assert.Single(
                    towel
                        .Children.Where(place => place.Active)
                        .Select(place => place.Require<GP_Game_117_DragDrop>().type)
                        .Distinct()
                )
        );
    }

    [Fact]
    public void A_child_who_sorts_every_shell_at_once_is_not_sent_back_to_the_first_hint()
    {
        using var tester = new Playtester("GP_Game_117");
        tester.PlayToTurn(round: 2);
        foreach (var shell in World.FindAll<GP_Game_117_DragDrop>())
        {
            var towel = World.FindByName(
                shell.type == 0 ? GP_Game_117_DragDrop.LeftTowel : GP_Game_117_DragDrop.RightTowel
            )!;
            // The shells are pulled one after another without waiting for the game, as a quick
            // child would do.
            tester.Pull(shell.Owner, towel.Position);
        }

        // Time enough for a hint to come in between; the press must still be taken and judged as
        // right at the first try.
        tester.Host.Run(8);
        tester.Make(Move.Tap(((GP_Game_117_OverrideController)tester.Game).submitButton));

        Assert.Equal("1", tester.Results);
    }
}
