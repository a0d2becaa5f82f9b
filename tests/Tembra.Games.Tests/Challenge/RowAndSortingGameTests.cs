/*
 * Plays game scenes headlessly, makes moves that the scripted player would not make, and compares
 * the controller's own state with the recorded answers. A test usually plays to a given turn,
 * casts the game to its concrete controller, and then drags or taps. Moves change the state that
 * the next check reads, so their order within a test matters. Local Row and After functions bundle
 * several fields into one tuple, so that a mismatch in one shows beside the others.
 */
using Tembra.Games.Challenge.Constellations;
using Tembra.Games.Challenge.Game1180;
using Tembra.Games.Challenge.Game180;
using Tembra.Games.Challenge.Game182;
using Tembra.Games.Challenge.Game194;
using Tembra.Games.Chicks;
using Tembra.Games.Treasure;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class RowAndSortingGameTests
{
    /// <summary>
    /// A mixed unit has to occur whole at least twice, and may then break off: 12121 is 12, 12 and
    /// a begun third. 121 holds 12 only one and a half times, 111111 has no mixed unit, and 12122
    /// breaks its unit at the last place.
    /// </summary>
    [Theory]
    [InlineData("1212", true)]
    [InlineData("12121", true)]
    [InlineData("112112", true)]
    [InlineData("1231231", true)]
    [InlineData("1212312123", true)]
    [InlineData("12122", false)]
    [InlineData("111111", false)]
    [InlineData("1221", false)]
    [InlineData("121", false)]
    public void A_row_of_treasures_is_a_pattern_when_a_mixed_unit_repeats(string row, bool isPattern) =>
        Assert.Equal(isPattern, Game_183_ChallengeController.IsPattern([.. row.Select(kind => kind - '0')]));

    [Fact]
    public void Treasures_can_be_replaced_moved_and_tapped_home_and_the_gold_button_follows_the_row()
    {
        using var tester = new Playtester("Game_183");
        tester.PlayToTurn(1);
        var game = (Game_183_ChallengeController)tester.Game;
        (string, bool) Row() => (string.Concat(game.patternTracker), game.IsButtonIn);
        // Option 0 fills the eight holes with kind 1; option 1 then replaces the treasure at index
        // 2, which gives 11211111. The button is in because the row is full, not because it
        // repeats.
        foreach (var hole in game.holes)
            tester.Drag(0, hole.Position);
        tester.Drag(1, game.holes[2].Position);
        Assert.Equal(("11211111", true), Row());

        // The 2 moves from index 2 to index 5 and replaces the 1 there, and the tap empties index
        // 0. That leaves 01011211, and six children in the holes show that the replaced treasure
        // did not stay behind.
        tester.Drag(game.holes[2].Children[0], game.holes[5].Position);
        tester.Tap(game.holes[0].Children[0]);
        Assert.Equal(("01011211", false), Row());
        Assert.Equal(6, game.holes.Sum(hole => hole.Children.Count));
    }

    [Fact]
    public void The_chest_throws_thirty_coins_into_the_air_which_are_soon_gone()
    {
        using var tester = new Playtester("Game_183");
        var fountain = ((Game_183_ChallengeController)tester.Game).endGameCoinTarget;
        tester.PlayUntil(() => fountain.Children.Count > 0);
        tester.Host.Run(0.6);
        // Only coins more than two units above the fountain count, so coins that exist but have
        // not flown would fail here. The fountain has to be empty 3.4 seconds after the first coin
        // appeared.
        Assert.Equal(30, fountain.Children.Count(coin => coin.Position.Y > fountain.Position.Y + 2));
        tester.Host.Run(2.8);
        Assert.Empty(fountain.Children);
    }

    [Theory]
    [InlineData("GP_Game_183", "12100000")]
    [InlineData("GP_Game_186", "121000000000")]
    public void A_led_row_fills_itself_for_an_idle_child(string scene, string row)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // Keeps the idle limit out of reach during a wait of up to 120 seconds.
        World.Find<GameInactivityController>()!.inactivityTimeLimit = int.MaxValue;
        var tracker = ((Holes.HoleRowController)tester.Game).patternTracker;
        // The third place is the first that fills by itself, after 1 and 2. The empty answer
        // string shows that this is not recorded as the child's move.
        tester.Host.RunUntil(() => tracker[2] != 0, within: 120);
        Assert.Equal((row, ""), (string.Concat(tracker), tester.Answers));
    }

    [Fact]
    public void Only_the_misplaced_chick_leaves_its_nest_after_a_wrong_pull()
    {
        using var tester = new Playtester("Game_186", Style.Mistakes);
        tester.PlayUntil(() => tester.Answers != "");
        tester.AwaitTurn();
        // Eleven places keep their chicks and only the twelfth is 0, so the wrong pull did not
        // clear the row.
        Assert.Equal("121212121210", string.Concat(((Game_186_ChallengeController)tester.Game).patternTracker));
    }

    [Fact]
    public void A_piece_pushes_out_a_slots_occupant_and_a_wrong_row_keeps_its_right_pieces()
    {
        using var tester = new Playtester("Game_323");
        tester.PlayToTurn(1);
        var game = (Game180_OverrideScript)tester.Game;
        // Holds the ids of the first round in their wanted order, so Piece(n) belongs in slot n.
        // Row translates ids back into those places: 0132 means that the last two pieces are
        // swapped.
        var wanted = game.OppWiseIDReq[0].id;
        SceneObject Piece(int place) => game.OppOptions[wanted[place]].optionObj;
        void Put(int place, int slot) => tester.Drag(Piece(place), game.Slots.tagetObj[slot].Position);
        (string, int, bool) Row() =>
            (
                string.Concat(game.Slots.occupiedByObjID.Select(id => id < 0 ? "-" : $"{Array.IndexOf(wanted, id)}")),
                game.totalObjectsPlaced,
                game.isGreenButtonActive
            );

        // Piece 0 starts in slot 1 and piece 1 in slot 0. Moving piece 0 to slot 0 frees slot 1
        // and pushes piece 1 out, so one piece remains placed.
        Put(0, 1);
        Put(1, 0);
        Put(0, 0);
        Assert.Equal(("0---", 1, false), Row());
        // A placed piece is drawn at 0.65, and one that was pushed out is back at 0.8.
        Assert.Equal((0.65f, 0.8f), (Piece(0).Scale.X, Piece(1).Scale.X));

        // Pieces 2 and 3 go into each other's slots. The button lights for a full row even if it
        // is wrong, and goes out when a piece is dragged away.
        Put(1, 1);
        Put(2, 3);
        Put(3, 2);
        Assert.Equal(("0132", 4, true), Row());
        tester.Drag(Piece(0), new Vector2(0, -3));
        Assert.Equal(("-132", 3, false), Row());

        Put(0, 0);
        // Handing in 0132 records one wrong answer. Pieces 0 and 1 stay, while the swapped pair
        // leaves its slots.
        tester.Tap(game.greenButton);
        Assert.Equal(("0:1", ("01--", 2, false)), (tester.Answers, Row()));
    }

    [Fact]
    public void A_tap_takes_a_block_off_the_train_and_the_button_returns_however_soon_it_is_put_back()
    {
        using var tester = new Playtester("Game_182");
        tester.PlayToTurn(1);
        var game = (Game_182_ChallengeController)tester.Game;
        var (blocks, cars) = (game.Board.optionObjets, game.Board.targetObjects);
        foreach (var (block, car) in blocks.Zip(cars))
            tester.Drag(block, car.Position);

        // Goes to the host directly because the Tap helper would run 0.7 seconds; here the block
        // must be put back after only 0.2.
        tester.Host.TapAt(Camera.WorldToStage(blocks[0].Position));
        tester.Host.Run(0.2);
        Assert.False(game.greeenButton.interactable);
        tester.Drag(blocks[0], cars[0].Position);
        Assert.True(game.greeenButton is { interactable: true, Owner.Active: true });
    }

    [Fact]
    public void A_wrong_colour_leaves_the_caterpillar_and_the_right_ones_stay()
    {
        using var tester = new Playtester("Game_194", Style.Mistakes);
        tester.PlayUntil(() => tester.Answers != "");
        tester.AwaitTurn();
        var game = (Game_194_ChallengeController)tester.Game;
        // The first two colours were right and stay; the third slot is emptied, so the count is 2.
        Assert.Equal(
            [.. game.OppWiseColorReq[0].color[..2], Game_194_ChallengeController.ObjColor.None],
            game.Slots.occupiedByColor
        );
        Assert.Equal(2, game.totalObjPlaceCount);
    }

    [Fact]
    public void The_first_of_a_kind_chooses_the_basket_for_the_others()
    {
        using var tester = new Playtester("Game_191");
        tester.PlayToTurn(1);
        var (kind, baskets) = (tester.OptionsThatAre(right: true), tester.Game.Options[0].targetObjData);
        // The first option settles its kind on basket 1. The second is therefore wrong on basket 0
        // and right on basket 1, which records 1, 0, 1 with answers numbered from one.
        foreach (var (option, basket) in new[] { (kind[0], 1), (kind[1], 0), (kind[1], 1) })
        {
            tester.Drag(option, baskets[basket].targetObject!.Position);
            tester.AwaitTurn();
        }
        Assert.Equal($"1:{kind[0] + 1} 0:{kind[1] + 1} 1:{kind[1] + 1}", tester.Answers);
    }

    [Theory]
    [InlineData("Game_184")]
    [InlineData("Game_195")]
    public void One_of_a_pair_cannot_be_found_twice(string scene)
    {
        using var tester = new Playtester(scene);
        var found = tester.PlayToTurn(1).Right.Thing;
        tester.Tap(found);
        // Without this wait the second tap could be ignored merely because input is closed, and
        // the test would prove nothing.
        tester.AwaitTurn();
        tester.Tap(found);
        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);
    }

    [Fact]
    public void A_star_counts_only_above_the_horizon_and_one_from_the_sky_always_goes_back()
    {
        using var tester = new Playtester("Game_211");
        tester.PlayToTurn(2);
        var game = (ConstellationController)tester.Game;
        var (pouch, sky) = (game.OptionObject(0), game.OptionObject(1));
        (int, bool) After(SceneObject from, Vector2 to)
        {
            tester.Drag(from, to);
            return (game.activeStarCountInTheSky, game.checkMark.interactable);
        }

        // A drop at height -2 does not count, but one at the sky star's position raises the count
        // to 1 and enables the check mark. Moving that star just one unit sideways still takes it
        // back and lowers the count to 0.
        Assert.Equal((0, false), After(pouch, new Vector2(0, -2)));
        Assert.Equal((1, true), After(pouch, sky.Position));
        Assert.Equal((0, false), After(sky, sky.Position + Vector2.UnitX));
        Assert.Equal((0, false), After(sky, pouch.Position));
    }

    [Fact]
    public void A_story_goes_on_by_itself_after_a_replayed_page_and_after_ten_idle_seconds()
    {
        using var tester = new Playtester("Game_1180");
        tester.PlayToTurn(1);
        var game = (Game_180_ChallengeController)tester.Game;
        tester.Tap(game.storyButton.Owner);
        tester.Host.RunUntil(() => game.timeLineControllerInstance.isTimelinePaused, within: 30);
        // The ten seconds count from the pause after the replayed page: at 9.5 the first page
        // still stands, at 10.5 the second has come.
        tester.Host.Run(9.5);
        Assert.Equal(1, game.introSubOppId);
        tester.Host.Run(1);
        Assert.Equal((2, false), (game.introSubOppId, game.nextButton.Owner.Active));
    }

    [Fact]
    public void The_hippos_hush_the_effects_within_the_chosen_volume()
    {
        using var tester = new Playtester("Game_205");
        // Half volume tells the two levels apart: effects are hushed to 0.2 during the turn and
        // must return to the chosen 0.5, not to full volume.
        Preferences.SetFloat(PlayerPrefsConstants.DeviceVolumeLevel, 0.5f);
        var stray = tester.PlayToTurn(1).Wrong!.Thing;
        var effects = tester.Game.audioManagerInstance.sfxAudioSource!;
        Assert.Equal(0.2f, effects.Volume);
        tester.Tap(stray);
        tester.AwaitTurn();
        Assert.Equal(0.5f, effects.Volume);
    }
}
