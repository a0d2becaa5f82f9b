/*
 * Exercises games about sorting, building and driving at the points where one challenge depends on
 * how the last one ended. Some tests let the game skip or finish by itself, and others drag things
 * into wrong or unusual places before handing in. The results are read from the recorded answers,
 * object positions and controller fields. Watching supplies an idle player whose inactivity limit
 * is out of reach, so the game's own skips carry it forward.
 */
using Tembra.App.Framework.Exits;
using Tembra.Games.Challenge.Game263;
using Tembra.Games.Challenge.Game264;
using Tembra.Games.Challenge.Game267;
using Tembra.Games.Challenge.Game292;
using Tembra.Games.Challenge.Game297;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class SortingAndDrivingTests
{
    /// <summary>In these games a skip has work to do, without which a later challenge could not be played.</summary>
    [Theory]
    [InlineData("Game_263", "0%")]
    [InlineData("Game_264", "0%")]
    [InlineData("Game_267", "0%")]
    [InlineData("Game_270", "0%")]
    [InlineData("Game_271", "0%")]
    [InlineData("Game_286", "10%")]
    [InlineData("Game_292", "0%")]
    [InlineData("Game_305", "0%")]
    public void A_game_runs_to_its_end_by_skips_alone(string scene, string score)
    {
        using var tester = Watching(scene);
        var record = tester.PlayToEnd().Record;

        Assert.Equal(score, record.percentage);
        // Expects one entry for each challenge, in step with the game's list, and "Skip" in all of
        // them.
        Assert.Equal(
            tester.Game.challengeInfoHolder.Select(_ => "Skip"),
            record.oppProgress.Select(entry => entry.ChallengeStatus)
        );
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void The_question_about_the_boxes_follows_how_the_blocks_really_lie(bool isSkipped, int yellowBox)
    {
        using var tester = new Playtester("Game_263");
        tester.PlayToTurn(2);
        var game = (Game263_ChallengeConOverride)tester.Game;
        // Block B goes to its target 0 and the others to their target 1. Handed in like that, the
        // yellow box is option 1; after a skip from the same position it is option 0.
        foreach (var block in game.Options)
            tester.Drag(
                block.interactionObject,
                block.targetObjData[block.interactionObject.Name == "B" ? 0 : 1].targetObject!.Position
            );
        if (isSkipped)
            game.PlaySkipAnimation();
        else
            tester.Tap(game.greenButton);
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 30);

        Assert.Equal([yellowBox], tester.OptionsThatAre(right: true));
    }

    [Fact]
    public void The_tower_hands_out_its_top_block_and_falls_apart_when_it_is_handed_in_wrong()
    {
        using var tester = new Playtester("Game_263");
        tester.PlayToTurn(4);
        var game = (Game263_ChallengeConOverride)tester.Game;
        var tower = game.Options[0].targetObjData[0].targetObject!;
        // The first two blocks are swapped, so the tower is complete but wrong and block 5 lies on
        // top.
        foreach (var block in (int[])[1, 0, 2, 3, 4, 5])
            tester.Drag(block, tower.Position);

        // The drag takes hold of block 1 near the bottom, yet block 5 comes off and returns to its
        // starting place, leaving five.
        tester.Drag(game.OptionObject(1), new Vector2(2, 2));
        Assert.Equal((5, game.Opp4Data.InitialPos[5]), (game.optDraggedCount, game.OptionObject(5).Position));

        tester.Drag(5, tower.Position);
        tester.Tap(game.greenButton);
        // Compares only the end, since the answers of earlier challenges come first in the string.
        // After the wrong hand-in the blocks are back at their starting places.
        Assert.EndsWith("0:1", tester.Answers);
        Assert.Equal(game.Opp4Data.InitialPos, game.Options.Select(block => block.interactionObject.Position));
    }

    [Fact]
    public void A_basket_takes_one_kind_of_pepper_and_a_decoy_costs_nothing()
    {
        using var tester = new Playtester("Game_264");
        tester.PlayToTurn(1);
        var game = (Game264_OverrideScript)tester.Game;
        // Peppers 0 and 2 belong in basket 1, and 1 and 3 in basket 0. The second and third drops
        // are wrong, so both peppers are tried again in the other basket.
        foreach (var (pepper, basket) in ((int, int)[])[(0, 1), (1, 1), (2, 0), (2, 1), (1, 0), (3, 0)])
        {
            tester.AwaitTurn();
            tester.Drag(pepper, game.peppers[basket].Position);
        }
        const string Sorted = "1:1 0:2 0:3 1:3 1:2 1:4";
        Assert.Equal(Sorted, tester.Answers);

        // Once the decoy is active, even a right option dropped on it adds no record and sets no
        // mistake, and the timeline keeps running.
        tester.Host.RunUntil(() => game.oppWiseWrongObjects[0].Active, within: 30);
        tester.Drag(tester.OptionsThatAre(right: true)[0], game.oppWiseWrongObjects[0].Position);
        Assert.Equal(
            (Sorted, false, false),
            (tester.Answers, game.wrongSelectedOnce, game.timeLineControllerInstance.isTimelinePaused)
        );
    }

    [Fact]
    public void Soil_spills_off_a_full_pot_unrecorded_and_a_pot_tapped_before_the_sprouts_is_wrong()
    {
        using var tester = new Playtester("Game_267");
        tester.PlayToTurn(2);
        var game = (Game_267_ChallengeController)tester.Game;
        var before = tester.Answers;
        // Both drags go to the same pot. The first fills it and is recorded as 1:1; the second
        // adds nothing and does not complete the challenge.
        tester.Drag(0, game.potTargetList[0].targetObj.Position);
        tester.Drag(0, game.potTargetList[0].targetObj.Position);
        Assert.Equal(($"{before} 1:1", false), (tester.Answers, game.challengeCompleted));

        game.PlaySkipAnimation();
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 30);
        // Stops as soon as options can be clicked, without waiting for the timeline to pause, so
        // the first tap comes too early and is wrong. The same pot is right after AwaitTurn.
        tester.PlayUntil(() => game.ChallengeId == 4 && StaticGameValues.CanClickGameOptions);
        tester.Tap(game.OptionObject(game.objIdCosmosSeedPlace));
        tester.AwaitTurn();
        tester.Tap(game.OptionObject(game.objIdCosmosSeedPlace));
        Assert.EndsWith("0:2 1:2", tester.Answers);
    }

    [Fact]
    public void The_road_waits_while_the_stop_sign_holds_the_last_stretch()
    {
        using var tester = new Playtester("Game_304");
        tester.PlayToTurn(8);
        tester.Tap(tester.Game.OptionObject(1));
        var road = ((G292_Challenge_Override)tester.Game).road.platform;
        tester.Host.Tap(StopButtonController.Instance!.stopButton);
        // Read after the stop button is tapped, so two seconds of movement while the sign is up
        // would show as a difference.
        var place = road.Position;
        tester.Host.Run(2);

        Assert.Equal(place, road.Position);
    }

    [Fact]
    public void The_snowman_dresses_himself_for_a_child_who_only_watches()
    {
        using var tester = new Playtester("Game_297");
        tester.PlayUntil(() => tester.IsEnding);
        // The search includes inactive objects because the finale may not be switched on yet.
        var finale = World.Find<Game_297_End_Game_Controller>(includeInactive: true)!;
        tester.Host.RunUntil(() => finale.TotalObjTOuchCount == 1, within: 10);
        Assert.Equal([true, false, false, false], finale.endGameObj.Select(piece => piece.Active));

        // The remaining pieces must follow without a touch, and the record still reaches the full
        // score.
        tester.Host.RunUntil(() => tester.Record.percentage == "100%", within: 45);
    }

    /// <summary>A child who is there, but never answers.</summary>
    private static Playtester Watching(string scene)
    {
        var tester = new Playtester(scene, Style.Idle);
        // The controller is looked up without a null check, so it has to be in the world after
        // this one step.
        tester.Host.Step();
        World.Find<GameInactivityController>()!.inactivityTimeLimit = int.MaxValue;
        return tester;
    }
}
