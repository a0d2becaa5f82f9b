/*
 * Plays challenge scenes headlessly and checks games of arranging, counting, pairing and catching:
 * what slots and baskets hold after a drag, what a wrong hand-in sends back, and what is recorded.
 * A test reaches a round with PlayToTurn, casts tester.Game to the scene's controller where it
 * needs its fields, and acts with Drag and Tap. Where play goes on after a judged answer,
 * AwaitTurn lets the game finish its reaction before the state is read. In tester.Answers the
 * result comes first, so "0:1" is a wrong answer and a bare ":" a time-out.
 */
using Tembra.Games.Challenge.Game218;
using Tembra.Games.Challenge.Game221;
using Tembra.Games.Challenge.Game258;
using Tembra.Games.Picnic;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class ArrangeAndPairTests
{
    [Fact]
    public void Seed_packets_push_out_swap_and_leave_their_slots_and_only_misplaced_ones_go_back()
    {
        using var tester = new Playtester("Game_218");
        tester.PlayToTurn(1);
        var game = (Game_218_ChallengeController)tester.Game;
        // Packets are numbered by their place in the wanted order, so packet n belongs in slot n.
        var (wanted, button) = (game.OppWiseIDReq[0].id, game.OptionObject(0));
        void Put(int packet, int slot) =>
            tester.Drag(game.OppOptions[wanted[packet]].optionObj, game.Slots.tagetObj[slot].Position);
        (string, int, bool) Row() =>
            (
                string.Concat(game.Slots.occupiedByObjID.Select(id => id < 0 ? "-" : $"{Array.IndexOf(wanted, id)}")),
                game.totalObjPlaceCount,
                button.IsActive
            );

        // Packet 1 is pushed out when packet 0 lands on it. Packet 0 came from outside and has no
        // slot to give in exchange, so the count stays at 1.
        Put(1, 0);
        Put(0, 0);
        Assert.Equal(("0---", 1, false), Row());

        Put(1, 1);
        Put(2, 2);
        Put(3, 3);
        // Packet 3 already lies in a slot, so here the two change places: packet 2 moves to slot 3
        // and the count stays at 4.
        Put(3, 2);
        Assert.Equal(("0132", 4, true), Row());

        tester.Drag(game.OppOptions[wanted[0]].optionObj, new Vector2(0, -3));
        Assert.Equal(("-132", 3, false), Row());

        Put(0, 0);
        // Of "0132", packets 0 and 1 are right and stay; 2 and 3 go back, which leaves two slots
        // empty and the button off.
        tester.Tap(button);
        tester.AwaitTurn();
        Assert.Equal(("0:1", ("01--", 2, false)), (tester.Answers, Row()));
    }

    [Fact]
    public void An_emptied_basket_dims_the_button_and_one_pear_too_many_sends_them_all_back()
    {
        using var tester = new Playtester("Game_247");
        tester.PlayToTurn(1);
        var game = (Game_247_ChallengeController)tester.Game;
        var (slot, button, rack) = (
            game.basketObjetTargets[0].Owner,
            game.greenButtonCollider,
            game.OptionObject(2).Position
        );
        // The pear is dropped over place 7 but taken out of place 0 afterwards, since the basket
        // fills from its first place wherever the pear falls.
        var basket = game.basketObjetTargets[7].Owner.Position;

        tester.Drag(0, basket);
        tester.Drag(slot, rack);
        Assert.Equal((0, false, 0.5f), (game.currentlyDraggedObjCount, button.Enabled, button.Owner.Picture().Alpha));

        // The <= gives one pear too many: if three were wanted, pears 0 to 3 would go in.
        for (var pear = 0; pear <= game.noOfObjectsToDrag[0]; pear++)
            tester.Drag(pear, basket);
        tester.Tap(button.Owner);
        // The timeline must have jumped to the reaction for a wrong count, so its time lies within
        // one second after incorrectAns1Time[0].
        Assert.InRange(game.timeLineControllerInstance.playableDirector.Time - game.incorrectAns1Time[0], 0, 1);

        tester.AwaitTurn();
        Assert.Equal(("0:1", 0), (tester.Answers, game.currentlyDraggedObjCount));
        Assert.All(game.Options, pear => Assert.True(pear.interactionObject.Picture().Enabled));
    }

    [Theory]
    [InlineData("GP_Game_247", 0.4f)]
    [InlineData("Game_247", 1)]
    public void Only_practice_gives_a_short_look_through_the_lid(string scene, float alpha)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        var lid = ((Game_247_ChallengeController)tester.Game).boxLidSprite;
        // Checked as soon as the turn opens, because the look is short: after 4.5 seconds the lid
        // must be fully opaque in both scenes.
        Assert.Equal(alpha, lid.Alpha, tolerance: 0.01);
        tester.Host.Run(4.5);
        Assert.Equal(1, lid.Alpha);
    }

    [Fact]
    public void The_two_animals_differ_in_size_and_the_stick_stays_between_its_walls()
    {
        using var tester = new Playtester("Game_221");
        tester.PlayToTurn(1);
        var game = (Game_221_ChallengeController)tester.Game;
        // The widest animal must be right and the narrowest wrong. Two equally wide ones would
        // fail, as MaxBy and MinBy would then both return the first.
        Assert.True(game.Animals.MaxBy(animal => animal.animalObject.Picture().LocalBounds.Width)!.isCorrectAnswer);
        Assert.False(game.Animals.MinBy(animal => animal.animalObject.Picture().LocalBounds.Width)!.isCorrectAnswer);

        // The drag asks for x = 7.5 but the stick must stop at 3.75. In round 2 it is turned by 90
        // degrees and the wall is above it: 4.8 is held to 2.9.
        tester.Drag(game.stick, new Vector2(7.5f, -3));
        Assert.Equal(3.75, game.stick.Position.X, tolerance: 0.01);

        tester.PlayToTurn(2);
        tester.Drag(game.stick, new Vector2(0, 4.8f));
        Assert.Equal(2.9, game.stick.Position.Y, tolerance: 0.01);
        Assert.Equal(90, game.stick.Rotation);
    }

    [Fact]
    public void A_living_thing_counts_once_and_a_time_out_in_the_last_round_ends_the_game_with_full_marks()
    {
        using var tester = new Playtester("Game_222");
        var found = tester.PlayToTurn(2).Right.Thing;
        for (var taps = 0; taps < 3; taps++)
            tester.Tap(found);
        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);

        // This taps the thing already found once more, which does no harm because it counts only
        // once.
        Array.ForEach(tester.OptionsThatAre(right: true), option => tester.Tap(tester.Game.OptionObject(option)));
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 20);
        tester.PlayToTurn(6);
        // Nothing is touched in round 6, so it runs out of time. Its record has an empty result,
        // yet the score must stay at 100%.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 40);
        tester.Host.Run(1);
        Assert.Equal(
            ("100%", 1),
            (tester.Record.percentage, tester.Record.queAnsData.Count(answer => answer.Values[0] == ""))
        );
    }

    [Fact]
    public void A_wrong_word_is_no_half_of_a_pair_and_a_lone_tap_is_not_carried_over()
    {
        using var tester = new Playtester("Game_258");
        tester.PlayToTurn(3);
        var handler = tester.Game.Owner.Require<Game_258_DoubleAnswerHandler>();
        tester.Tap(handler.answerHolder.Option_2);
        tester.Tap(tester.Game.OptionObject(0));
        Assert.EndsWith(" 0:1", tester.Answers);

        // Nothing more is tapped, so round 3 ends with only one half of its pair found.
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 4, within: 50);
        tester.PlayToTurn(6);
        // If the lone Option_2 of round 3 were still remembered, this tap would complete the pair.
        // It takes both halves tapped in this round.
        tester.Tap(handler.answerHolder.Option_1);
        Assert.False(tester.Game.challengeCompleted);
        tester.Tap(handler.answerHolder.Option_2);
        Assert.EndsWith(" 1:6", tester.Answers);
    }

    [Fact]
    public void The_tutorial_plays_itself_for_a_child_who_waits_and_costs_nothing()
    {
        using var tester = new Playtester("Game_252");
        tester.PlayToTurn(1);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 25);
        Assert.Equal("", tester.Answers);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void The_button_game_records_one_outcome_for_each_round()
    {
        using var tester = new Playtester("Game_228");
        tester.Tap(tester.PlayToTurn(1).Wrong!.Thing);
        // Round 1 has a wrong tap and then silence, round 2 only silence. That is the difference
        // between "Failed" and "Skip" in the list.
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 50);
        Assert.Equal(
            ["Failed", "Skip", "Passed", "Passed", "Passed"],
            tester.PlayToEnd().Record.oppProgress.Select(round => round.ChallengeStatus)
        );
    }

    [Fact]
    public void A_missed_race_is_skipped_and_a_caught_penguin_stops_the_clock_and_dashes_off()
    {
        using var tester = new Playtester("Game_242");
        tester.PlayToTurn(1);
        var timeline = tester.Game.timeLineControllerInstance.playableDirector;
        tester.Host.RunUntil(() => tester.Game.isChallengeTimeOut, within: 40);
        Assert.Equal(":", tester.Answers);

        var penguin = tester.PlayToTurn(2).Right.Thing;
        tester.Tap(penguin);
        var asked = timeline.Time;
        tester.Host.Run(0.2);
        // The timeline must stand still for 0.2 seconds after the catch.
        Assert.Equal(asked, timeline.Time);

        // By now the dash is under way. The penguin runs towards smaller x, so 22 units a second
        // means about 11 units in the half second measured.
        tester.Host.Run(0.4);
        var before = penguin.Position.X;
        tester.Host.Run(0.5);
        Assert.Equal(22, (before - penguin.Position.X) / 0.5, tolerance: 1.5);
    }
}
