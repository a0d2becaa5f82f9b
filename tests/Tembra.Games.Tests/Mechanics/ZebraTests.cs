/*
 * Checks the zebra games by dragging zebras between grass, barn and pond and then counting the
 * active figures in each place. Each test opens its own scene, plays to a turn, and compares
 * counters and positions after the drags. A zebra and its double in a stall or water slot are
 * separate objects, so the tests read Active to see where a zebra is shown.
 */
using Tembra.Games.Challenge.Game1150;
using Tembra.Games.Challenge.Game131;
using Tembra.Games.Challenge.Game150;
using Tembra.Games.Guided.Game096;
using Tembra.Games.Sets.Zebras;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class ZebraTests
{
    [Fact]
    public void A_zebra_led_to_the_barn_when_the_pond_was_asked_for_goes_back()
    {
        using var tester = new Playtester("EE_Game_1013");
        var zebra = tester.PlayToTurn(1).Right.Thing;
        var home = zebra.Position;

        // The turn asks for another place, so the zebra must end at its starting position, still
        // active and uncounted.
        tester.Host.Drag(zebra, tester.Host.Find(Paddock.BarnName));

        Assert.Equal((0, home, true), (((ZebraManager)tester.Game).zebraDragged, zebra.Position, zebra.Active));
    }

    [Fact]
    public void A_child_who_pauses_is_asked_only_for_the_zebras_that_are_missing()
    {
        using var tester = new Playtester("EE_Game_1013");
        // The pattern stops play in the middle of the third round, with two zebras already
        // delivered.
        tester.PlayUntil(() => tester.Game is ZebraManager { opportunityCount: 3, zebraDragged: 2 });

        List<string> heard = [];
        // Listening starts only now, so earlier prompts cannot satisfy the check.
        AudioMixer.Current.Started += (_, clip) => heard.Add(clip.Name);
        tester.Host.Run(12);

        Assert.Contains("Drag one more zebra into the barn.", heard);
    }

    [Fact]
    public void Two_zebras_in_the_air_go_to_different_stalls()
    {
        using var tester = new Playtester("Game_150");
        tester.PlayToTurn(3);
        var barn = World.Find<BarnZebra_Controller>()!;

        foreach (var zebra in barn.grassZebras.Take(2).Select(Parts.Figure))
        {
            // Nothing waits for an arrival between the two drags, so the second zebra can be
            // dropped while the first is still on its way.
            zebra.Require<TransformAnimation>().speed = 0.5f;
            tester.Drag(zebra, barn.targetBarn.Position + new Vector2(2, 4));
        }
        tester.Host.Run(15);

        // If both had chosen the same stall, only one would be active.
        Assert.Equal(2, barn.barnZebras.Count(stall => stall.Active));
    }

    [Fact]
    public void A_zebra_can_be_led_out_of_the_barn_and_the_question_waits_for_the_number_asked_for()
    {
        using var tester = new Playtester("Game_1150");
        var game = (STDGame_150_OverrideChallengeController)tester.Game;
        var zebra = tester.PlayToTurn(2).Right.Thing;

        tester.Drag(zebra, game.zebraInBarn[1].Position);
        // The drag starts at the stall's figure, not at the zebra led in. Afterwards the count is
        // back at zero and the zebra on the grass is active again.
        tester.Drag(game.zebraInBarn[0], zebra.Position);
        Assert.Equal((0, true), (game.zebraDragged, zebra.Active));

        // A turn with a wrong option is the question. By then the active stalls must match the
        // number for round 2, which is at index 1.
        tester.PlayUntil(() => tester.OpenTurn?.Wrong is not null);
        Assert.Equal(game.zebraCount[1], game.zebraInBarn.Count(stall => stall.Active));
    }

    [Fact]
    public void A_zebra_can_be_led_out_again_and_the_right_answer_mends_the_picture()
    {
        using var tester = new Playtester("Game_131");
        tester.PlayToTurn(3);
        var game = (Game_131_ZebraManager)tester.Game;
        // The bank position is copied before the drags, so it stays valid as a target once the
        // zebra has left it.
        var (pond, bank) = (World.FindByName("Pond")!.Position, game.zebraStanding[0].Position);
        (int, int) Picture() =>
            (game.zebraInWater.Count(slot => slot.Active), game.zebraStanding.Count(zebra => zebra.Active));

        tester.Drag(game.zebraStanding[0], pond);
        tester.Drag(game.zebraInWater[0].Children[0], bank);
        Assert.Equal((0, 5), Picture());

        // The options must appear and go again before the next turn is awaited, otherwise the wait
        // could end on the current one.
        tester.Host.RunUntil(() => game.isShowingOptions);
        tester.Host.RunUntil(() => !game.isShowingOptions);
        tester.AwaitTurn();
        tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        // The picture stood at no zebras in the water and five on land. The right answer moves two
        // across, and the total stays five.
        Assert.Equal((2, 3), Picture());
    }

    [Fact]
    public void A_zebra_stays_in_the_pond_through_a_prompt_and_one_let_go_on_land_does_not_count()
    {
        using var tester = new Playtester("GP_Game_096");
        var game = (Game_GP096_OverRideZebraManager)tester.Game;
        var zebra = tester.PlayToTurn(round: 5).Right.Thing;
        // Round 5 has index 4. The zebras already wading are counted apart from the one this test
        // adds.
        var (home, wading) = (zebra.Position, game.startingZebraCount[4]);

        // Three units above home is still land, so the zebra returns and nothing is counted.
        tester.Pull(zebra, home + Vector2.UnitY * 3);
        Assert.Equal((0, home, true), (game.zebraDragged, zebra.Position, zebra.Active));

        tester.Pull(zebra, World.FindByName("Pond")!.Position);
        tester.Host.Run(12);
        Assert.Equal((wading + 1, true), (game.zebraInWater.Count(swimmer => swimmer.Active), game.canDragZebra));
    }
}
