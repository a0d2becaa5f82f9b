/*
 * Plays chosen rounds of step-by-step scenes and checks what the game keeps after right, wrong,
 * repeated or missing answers. Each test opens its scene in a Playtester, lets PlayToTurn bring it
 * to the round in question and then makes the taps or drags itself. AwaitTurn between two answers
 * lets the game finish its reaction, so that the next one falls into an open turn. Answers gathers
 * the outcome as words such as "0:3": 1 or 0 for right or wrong, then the option counted from one.
 * A bare ":" stands for a round that closed without a right answer.
 */
using Tembra.Games.Challenge.Game421;
using Tembra.Games.Challenge.Game423;
using Tembra.Games.Challenge.Game429;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class StepByStepGameTests
{
    [Fact]
    public void A_time_out_among_the_plans_shows_the_one_that_is_left_and_keeps_only_its_drawing()
    {
        using var tester = new Playtester("Game_421");
        tester.PlayToTurn(Game_421ChallengeController.Plans);
        var game = (Game_421ChallengeController)tester.Game;
        tester.Tap(game.OptionObject(1));
        tester.AwaitTurn();
        // The same plan is tapped again, which adds no second "1:2" to the answers. From here on
        // only the passing of time can bring the game to the brushes.
        tester.Tap(game.OptionObject(1));
        tester.Host.RunUntil(() => game.ChallengeId == Game_421ChallengeController.Brushes, within: 55);

        Assert.EndsWith("1:3 1:2 :", tester.Answers);
        Assert.Equal([1, 0, 0], game.BurshDrawingRef.Select(drawing => drawing.Alpha));
    }

    [Fact]
    public void The_whiteboard_takes_only_a_selected_pot_and_a_hand_points_the_way_there()
    {
        using var tester = new Playtester("Game_423");
        tester.PlayToTurn(1);
        var game = (Game_423_ChallengeController)tester.Game;
        var wrong = tester.OptionsThatAre(right: false)[0];
        // Nothing is selected yet, so this tap must leave Answers empty. The two pots tapped next
        // only change the selection: the later one replaces the earlier, and it alone is enlarged.
        tester.Tap(game.whiteBoard);
        tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        tester.Tap(game.OptionObject(wrong));
        tester.Host.Run(3);
        Assert.Equal(("", 1), (tester.Answers, game.PinkHand.Picture().Alpha));
        Assert.Equal([game.OptionObject(wrong)], tester.Course.Answers.Where(pot => pot.Scale.X > 1));

        tester.Tap(game.whiteBoard);
        tester.AwaitTurn();
        // The answer has used up the selection, so a second tap on the board must not add another
        // entry.
        tester.Tap(game.whiteBoard);
        Assert.Equal(($"0:{wrong + 1}", 0), (tester.Answers, game.PinkHand.Picture().Alpha));
    }

    [Fact]
    public void The_third_wrong_food_finishes_the_burger_even_where_the_gull_has_been()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayToTurn(2);
        var (options, plate) = (tester.Game.Options, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        // OfType drops options that have no sprite object, such as one that is no part of the
        // burger.
        var layers = options.Select(option => option.targetObjData[0].spriteObject).OfType<SceneObject>().ToList();
        tester.Drag(0, plate);
        tester.AwaitTurn();
        Assert.DoesNotContain(layers, layer => layer.Active);

        for (var tries = 0; tries < 3; tries++)
        {
            tester.AwaitTurn();
            tester.Drag(options.Count - 1, plate);
        }
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 20);
        Assert.All(layers, layer => Assert.True(layer.Active));
        Assert.EndsWith($"0:{options.Count} 0:{options.Count} :", tester.Answers);
    }

    [Fact]
    public void An_ant_counts_once_however_quickly_it_is_tapped_and_giving_up_brings_in_the_others()
    {
        using var tester = new Playtester("Game_429");
        tester.PlayToTurn(1);
        var game = (Game_429ChallengeController)tester.Game;
        for (var taps = 0; taps < 3; taps++)
        {
            // The taps come 0.15 apart with no AwaitTurn, so the later ones arrive while the first
            // is still being handled.
            tester.Host.Tap(game.OptionObject(0));
            tester.Host.Run(0.15);
        }
        Assert.Equal(1, game.correctAnsGivenForCurrentChallenge);

        for (var tries = 0; tries < 3; tries++)
        {
            tester.AwaitTurn();
            tester.Tap(game.OptionObject(3));
        }
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 20);
        Assert.All(game.tubeAntsPos, ant => Assert.True(ant.Active));
    }

    [Fact]
    public void A_wrong_note_starts_the_tune_again_and_the_host_dances_once_it_is_played()
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(1);
        // Key 2 comes too early and is recorded as "0:3". The tune then starts over, which is why
        // key 0 is right a second time.
        foreach (var key in (int[])[0, 2, 0, 1, 2])
        {
            tester.AwaitTurn();
            tester.Tap(tester.Game.OptionObject(key));
        }

        Assert.Equal("1:1 0:3 1:1 1:2 1:3", tester.Answers);
        Assert.Equal("Dance", World.Find<HostController>()!.Owner.Require<Animator>().CurrentState);
    }
}
