/*
 * Fills rows of slots, holes or nests by dragging pieces, then checks how the row is judged and
 * which pieces stay. Many tests number the pieces by their wanted place, so a row printed as 0123
 * is right and a dash marks an empty slot. The usual path is to play to a round, drag pieces,
 * compare the row, the count and the button, then tap the button and compare again. Answers are
 * read as text such as 0:1, where the part before the colon is 0 for wrong and 1 for right. Games
 * differ in what a taken slot does, so the expected rows hold for the scene named in the test
 * alone.
 */
using Tembra.Games.Challenge.Game182;
using Tembra.Games.Challenge.Game194;
using Tembra.Games.Challenge.Game218;
using Tembra.Games.Challenge.Game336;
using Tembra.Games.Challenge.Game370;
using Tembra.Games.Challenge.Game622;
using Tembra.Games.Sets.Chicks;
using Tembra.Games.Sets.Holes;
using Tembra.Games.Sets.SlotRows;
using Tembra.Games.Sets.Treasure;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>Rows of places that are judged as a whole.</summary>
public sealed class RowTests
{
    [Fact]
    public void Each_letter_of_a_row_stands_out_as_it_is_named()
    {
        using var tester = Playing.At("Game_324", round: 1, out Game180_OverrideScript game);
        // The ids give the wanted order, so this array holds the letters as they should be named
        // from first to last.
        var row = Array.ConvertAll(game.OppWiseIDReq[0].id, piece => game.OppOptions[piece].optionObj);
        var named = new List<SceneObject>();

        tester.PlayUntil(() =>
        {
            // The condition is polled, so a letter is added again for as long as it stays above
            // 1.15; the comparison below drops the repeats and keeps the order.
            if (row.FirstOrDefault(letter => letter.Pose.Stretch.X > 1.15f) is { } largest)
                named.Add(largest);
            return game.ChallengeId == 2;
        });

        Assert.Equal(row, named.Distinct());
    }

    [Fact]
    public void Places_that_were_filled_are_there_again_in_the_next_round()
    {
        using var tester = Playing.At("Game_323", round: 2, out Game180_OverrideScript game);
        // Round 1 has been filled by now, so a place left hidden or faded by that would show up
        // here.
        Assert.All(game.Slots.targetSprite, place => Assert.Equal((true, 1), (place.Enabled, place.Alpha)));
    }

    [Fact]
    public void Seed_packets_push_out_swap_and_leave_their_slots_and_only_misplaced_ones_go_back()
    {
        using var tester = new Playtester("Game_218");
        tester.PlayToTurn(1);
        var game = (Game_218_ChallengeController)tester.Game;
        var (wanted, button) = (game.OppWiseIDReq[0].id, game.OptionObject(0));
        // The packet is given by its wanted place, not by its option number, so Put(2, 2) is a
        // right move and Put(3, 2) a wrong one.
        void Put(int packet, int slot) =>
            tester.Drag(game.OppOptions[wanted[packet]].optionObj, game.Slots.tagetObj[slot].Position);
        (string, int, bool) Row() =>
            (
                string.Concat(game.Slots.occupiedByObjID.Select(id => id < 0 ? "-" : $"{Array.IndexOf(wanted, id)}")),
                game.totalObjPlaceCount,
                button.IsActive
            );

        Put(1, 0);
        // Packet 0 comes from outside the row, so packet 1 is pushed out altogether and the count
        // stays at 1.
        Put(0, 0);
        Assert.Equal(("0---", 1, false), Row());

        Put(1, 1);
        Put(2, 2);
        Put(3, 3);
        // Packet 3 already lies in slot 3, so this time the two change places: 0123 becomes 0132
        // and the row stays full.
        Put(3, 2);
        Assert.Equal(("0132", 4, true), Row());

        tester.Drag(game.OppOptions[wanted[0]].optionObj, new Vector2(0, -3));
        Assert.Equal(("-132", 3, false), Row());

        Put(0, 0);
        tester.Tap(button);
        tester.AwaitTurn();
        // Packets 2 and 3 were swapped, so they alone go back; 0 and 1 keep their slots and the
        // button goes off until the row is full again.
        Assert.Equal(("0:1", ("01--", 2, false)), (tester.Answers, Row()));
    }

    [Fact]
    public void A_wrong_order_of_letters_sends_only_the_misplaced_ones_home()
    {
        using var tester = Playing.At("Game_622", round: 5, out Override_Game_622_New_ChallengeController game);
        var slots = game.Game622NewTargetManagers;

        // The first letter is pushed out of its slot by the second, and then takes the second's.
        foreach (var (letter, slot) in ((int, int)[])[(0, 0), (1, 0), (0, 1), (2, 2), (3, 3)])
            tester.Drag(slots[letter].CorrectObj, slots[slot].Owner.Position);
        tester.AwaitTurn();
        tester.Tap(game.greenButtonOpp5);
        tester.AwaitTurn();

        // Only the end is compared, since the rounds played on the way here have left answers of
        // their own.
        Assert.EndsWith("0:1", tester.Answers);
        // The row stood as 1, 0, 2, 3, so the first two slots are emptied and the last two keep
        // their letters.
        Assert.Equal([false, false, true, true], slots.Select(slot => slot.IsAlreadyOccupied));
        Assert.False(game.greenButtonOpp5.Require<Collider>().Enabled);
    }

    /// <summary>
    /// The pieces that stay are counted in the direction that fits: 4, 3, 2, 0, 1 matches the
    /// falling order in its first three places, so three stay, although just the 2 would match the
    /// rising order.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 4, 3, 2, 1, 0 }, "1:1", 5)]
    [InlineData(1, new[] { 4, 3, 2, 0, 1 }, "0:1", 3)]
    [InlineData(3, new[] { 0, 1, 2, 3, 4, 6 }, "0:1", 5)]
    public void A_row_is_right_in_either_direction_but_only_as_a_whole(int round, int[] row, string record, int staying)
    {
        using var tester = new Playtester("Game_370");
        tester.PlayToTurn(round);
        var game = (Game370_ChallengeController)tester.Game;

        foreach (var (index, slot) in row.Zip(game.Slots.tagetObj))
            tester.Drag(game.Objects[index].optionObj, slot.Position);
        tester.Tap(game.greenButton);

        Assert.EndsWith(record, tester.Answers);
        Assert.Equal(staying, game.Objects.Count(item => item.isPlaced));
    }

    /// <summary>
    /// The unit must hold more than one kind and fit at least twice, after which it may break off.
    /// So 12121 passes as 12, 12, 1, and 1212312123 passes with the unit 12123, but 121 has only
    /// one whole unit, 111111 is not mixed and 12122 breaks the unit at its end.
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
    public void Treasures_can_be_replaced_moved_and_carried_off_and_the_gold_button_follows_the_row()
    {
        using var tester = new Playtester("Game_183");
        tester.PlayToTurn(1);
        var game = (Game_183_ChallengeController)tester.Game;
        (string, bool) Row() => (string.Concat(game.patternTracker), game.IsButtonIn);
        foreach (var hole in game.holes)
            tester.Drag(0, hole.Position);
        // The tracker holds the option's index plus one, and 0 for an empty hole, so option 1
        // shows as a 2. The button is in because the row is full, though 11211111 is no pattern.
        tester.Drag(1, game.holes[2].Position);
        Assert.Equal(("11211111", true), Row());

        // The 2 leaves hole 2 empty and takes the place of the 1 in hole 5, giving 11011211;
        // carrying off the piece in hole 0 then gives 01011211.
        tester.Drag(game.holes[2].Children[0], game.holes[5].Position);
        tester.Drag(game.holes[0].Children[0], game.OptionObject(0).Position);
        Assert.Equal(("01011211", false), Row());
        // Eight pieces less the one replaced and the one carried off leave six, so neither may
        // linger as a child of a hole.
        Assert.Equal(6, game.holes.Sum(hole => hole.Children.Count));
    }

    [Fact]
    public void A_row_that_is_given_up_becomes_a_pattern_before_it_goes()
    {
        using var tester = new Playtester("Game_183");
        Assert.True(tester.Lose(2));
        var game = (Game_183_ChallengeController)tester.Game;
        // The row must not be a pattern yet, or the wait below would end at once and prove
        // nothing.
        Assert.False(game.CheckFromAllPossiblePatterns());

        tester.Host.RunUntil(game.CheckFromAllPossiblePatterns, within: 10);
    }

    [Theory]
    [InlineData("GP_Game_183", "12100000")]
    [InlineData("GP_Game_186", "121000000000")]
    public void A_led_row_fills_itself_for_an_idle_child(string scene, string row)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.KeepOpen();
        var tracker = ((HoleRowController)tester.Game).patternTracker;
        // Waiting for the third place shows that the first three are filled in order, while the
        // empty answer text shows that the help is not scored.
        tester.Host.RunUntil(() => tracker[2] != 0, within: 120);
        Assert.Equal((row, ""), (string.Concat(tracker), tester.Answers));
    }

    /// <summary>
    /// Both rows have twelve nests and a mistake in the last one: the unit is 12 in the first scene
    /// and 122 in the second, and the 0 marks the nest that was cleared. The second scene is looked
    /// at after three wrong pulls in a row.
    /// </summary>
    [Theory]
    [InlineData("Game_186", "0", "121212121210")]
    [InlineData("GP_Game_186", "000", "122122122120")]
    public void Only_the_misplaced_chick_leaves_its_nest_after_a_wrong_pull(string scene, string pulls, string row)
    {
        using var tester = new Playtester(scene, Style.Mistakes);
        tester.PlayUntil(() => tester.Results.EndsWith(pulls));
        tester.AwaitTurn();
        Assert.Equal(row, string.Concat(((Game_186_ChallengeController)tester.Game).patternTracker));
    }

    [Fact]
    public void A_piece_pushes_out_a_slots_occupant_and_a_wrong_row_keeps_its_right_pieces()
    {
        using var tester = new Playtester("Game_323");
        tester.PlayToTurn(1);
        var game = (Game180_OverrideScript)tester.Game;
        var wanted = game.OppWiseIDReq[0].id;
        SceneObject Piece(int place) => game.OppOptions[wanted[place]].optionObj;
        void Put(int place, int slot) => tester.Drag(Piece(place), game.Slots.tagetObj[slot].Position);
        (string, int, bool) Row() =>
            (
                string.Concat(game.Slots.occupiedByObjID.Select(id => id < 0 ? "-" : $"{Array.IndexOf(wanted, id)}")),
                game.totalObjectsPlaced,
                game.isGreenButtonActive
            );

        Put(0, 1);
        Put(1, 0);
        // Piece 0 moves here from slot 1, yet piece 1 goes home and does not take slot 1, so only
        // one piece is left in the row.
        Put(0, 0);
        Assert.Equal(("0--", 1, false), Row());
        // A piece shrinks to 0.65 in a slot and has 0.8 at home, which shows that piece 1 really
        // went back.
        Assert.Equal((0.65f, 0.8f), (Piece(0).Scale.X, Piece(1).Scale.X));

        Put(1, 2);
        Put(2, 1);
        Assert.Equal(("021", 3, true), Row());
        tester.Drag(Piece(0), new Vector2(0, -3));
        Assert.Equal(("-21", 2, false), Row());

        Put(0, 0);
        tester.Tap(game.greenButton);
        // In 021 only piece 0 stands in its own place, so it alone stays and the count falls from
        // 3 to 1.
        Assert.Equal(("0:1", ("0--", 1, false)), (tester.Answers, Row()));
    }

    [Fact]
    public void The_button_returns_however_soon_a_block_is_put_back_on_the_train()
    {
        using var tester = new Playtester("Game_182");
        tester.PlayToTurn(1);
        var game = (Game_182_ChallengeController)tester.Game;
        var (blocks, cars) = (game.Board.optionObjets, game.Board.targetObjects);
        foreach (var (block, car) in blocks.Zip(cars))
            tester.Drag(block, car.Position);

        tester.Pull(blocks[0], blocks[0].Position - 3 * Vector2.UnitY);
        // The pause is kept short so that the block comes back soon after the button was switched
        // off.
        tester.Host.Run(0.2);
        Assert.False(game.greeenButton.interactable);
        tester.Drag(blocks[0], cars[0].Position);
        // Both are checked because a button can be interactable while its object is hidden.
        Assert.True(game.greeenButton is { interactable: true, Owner.Active: true });
    }

    [Fact]
    public void A_wrong_colour_leaves_the_caterpillar_and_the_right_ones_stay()
    {
        using var tester = new Playtester("Game_194", Style.Mistakes);
        tester.PlayUntil(() => tester.Answers != "");
        tester.AwaitTurn();
        var game = (Game_194_ChallengeController)tester.Game;
        // The first two colours were right and stay; the third slot reads None again, so it can be
        // filled anew.
        Assert.Equal(
            [.. game.OppWiseColorReq[0].color[..2], Game_194_ChallengeController.ObjColor.None],
            game.Slots.occupiedByColor
        );
        Assert.Equal(2, game.totalObjPlaceCount);
    }

    [Fact]
    public void The_button_goes_dim_when_an_egg_pushes_another_off_and_leaves_a_gap()
    {
        using var tester = Playing.At("Game_336", round: 1, out Game_336_ChallengeManager game);
        var (eggs, gaps) = (game.OpportunityOptions[0].OppOptions, game.Slots.tagetObj);
        tester.Drag(eggs[0].optionObj, gaps[0].Position);
        tester.Drag(eggs[1].optionObj, gaps[1].Position);
        // Dropped on the home of another egg, this one returns to its gap, so the row stays full
        // and the button lit.
        tester.Drag(eggs[1].optionObj, eggs[2].initialPosition);
        Assert.Equal((true, 1), (game.isGreenButtonActive, eggs[1].placedAtTargetID));
        Assert.InRange(Vector2.Distance(gaps[1].Position, eggs[1].optionObj.Position), 0, 0.01);

        // Egg 0 leaves gap 0 and pushes egg 1 home, so one gap is open and the tap on the button
        // must record nothing.
        tester.Drag(eggs[0].optionObj, gaps[1].Position);
        tester.Tap(game.greenButton);
        Assert.Equal((1, ""), (game.totalObjectsPlaced, tester.Answers));
        Assert.Equal(eggs[1].initialPosition, eggs[1].optionObj.Position);

        tester.Drag(eggs[0].optionObj, new Vector2(4.3f, 2));
        Assert.Equal((0, Vector2.One), (game.totalObjectsPlaced, eggs[0].optionObj.Scale));
    }
}
