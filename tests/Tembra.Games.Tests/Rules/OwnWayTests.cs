/*
 * Plays single scenes headlessly and checks that an answer given in an unusual way, by a pull
 * instead of a tap, a tap in the story or a drop off the middle, is judged like the usual one.
 * Each test opens its own tester, lets it play to a chosen round or state, and then acts by hand.
 * What counted is read from Results, where 1 is a right answer and 0 a wrong one, and from
 * Answers, which is empty as long as nothing is recorded. Time passes only as the host is run, so
 * the waits between moves are part of what is tested.
 */
using Tembra.Games.Challenge.Game090;
using Tembra.Games.Challenge.Game134;
using Tembra.Games.Challenge.Game343;
using Tembra.Games.Challenge.Game384;
using Tembra.Games.Challenge.Game426;
using Tembra.Games.Challenge.Sets.Constellations;
using Tembra.Games.Guided.Game528;
using Tembra.Games.Guided.Game603;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>A child may be right in another way than the usual one.</summary>
public sealed class OwnWayTests
{
    /// <param name="x">In units from the place that the thing gets there.</param>
    [Theory]
    [InlineData("Game_383", 1, 1, 1.4f)]
    [InlineData("Game_398", 1, -2.8f, 0)]
    // Onto the picture that tells what the board is for.
    [InlineData("Game_633", 1, 0, 1.9f)]
    // Onto the presents that have been counted, and to the squirrel itself.
    [InlineData("GP_Game_102", 2, -4.4f, 0)]
    [InlineData("GP_Game_153", 2, 2.7f, 0)]
    // Onto what hangs beside the gap.
    [InlineData("GP_Game_633", 2, -2.3f, 0)]
    public void A_thing_may_be_let_go_anywhere_on_what_takes_it(string scene, int round, float x, float y)
    {
        // With the row for Game_383 the thing is let go 1.4 units above the last point of its way,
        // so a target that took only its exact middle would fail.
        using var tester = new Playtester(scene);
        var move = tester.PlayToTurn(round).Right;
        tester.Pull(move.Thing, move.Way!()[^1] + new Vector2(x, y));
        tester.Host.Run(0.7);
        // In some scenes the drop alone is not yet an answer. If nothing is recorded after 0.7
        // seconds, a tap on the first option has to finish it.
        if (tester.Answers == "")
            tester.Tap(tester.Game.OptionObject(0));
        // The whole string is compared, so in the rows that start at round 2 the first round must
        // have left no mark.
        Assert.Equal("1", tester.Results);
    }

    /// <param name="x">
    /// Where the answer goes by itself once it is tapped, something else that the story shows, or the child.
    /// </param>
    [Theory]
    [InlineData("Game_632", 0, 2.85f)]
    [InlineData("Game_1027", -2.8f, -0.8f)]
    [InlineData("Game_2027", -3.6f, -2.3f)]
    [InlineData("Game_521", 0, -2.9f)]
    [InlineData("Game_521", 6.6f, -2.4f)]
    // Onto the wall's own board, and a sticker onto the drawing.
    [InlineData("EE_Game_012", 2.3f, 2.2f)]
    [InlineData("EE_Game_036", 0, 1.3f)]
    public void An_answer_that_is_tapped_may_as_well_be_pulled_to_where_it_belongs(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        var answer = tester.PlayToTurn(1).Right.Thing;
        // A pull to a place where the answer does not belong comes first. It must record nothing
        // and leave the answer free to be pulled again.
        tester.Pull(answer, new Vector2(6.5f, 2.5f));
        Assert.Equal("", tester.Answers);

        tester.Pull(answer, new Vector2(x, y));
        // Waiting for the first mark lets the game finish its show at its own pace, and the
        // compare then refuses a 0 or a second mark.
        tester.Host.RunUntil(() => tester.Results != "");
        Assert.Equal("1", tester.Results);
    }

    /// <param name="x">
    /// On the pond, on the group with six stars, on the animal that is second in line, on what kept the eggs whole, and on
    /// the plan of a brush.
    /// </param>
    [Theory]
    [InlineData("Game_500", 2, 3, -1.3f)]
    [InlineData("Game_555", 2, -3.4f, -1.9f)]
    [InlineData("Game_556", 1, -1.8f, 2)]
    [InlineData("Game_518", 2, 3.1f, -2)]
    [InlineData("Game_421", 4, 1.6f, 1.3f)]
    public void Who_points_at_the_answer_where_it_is_shown_has_given_it(string scene, int round, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        // Rounds played on the way may have left marks, so the tap is judged by what it adds to
        // them.
        var results = tester.Results;
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        // The full four seconds are run rather than stopping at the first mark, so a tap that was
        // counted twice in that time would fail as well.
        tester.Host.Run(4);
        Assert.Equal(results + "1", tester.Results);
    }

    /// <summary>
    /// The three right answers are pulled to the same spot. After each one the latest leading clip
    /// must not be the hint to let go, which would mean that the pull was taken for a clumsy tap.
    /// </summary>
    [Fact]
    public void She_who_pulls_one_answer_after_another_is_not_told_to_tap()
    {
        using var tester = new Playtester("Game_399");
        tester.PlayToTurn(1);
        foreach (var answer in tester.Options(right: true))
        {
            tester.AwaitTurn();
            tester.Pull(answer, new Vector2(-1.75f, 0.5f));
            tester.Host.Run(1);
            // If no leading clip has been heard the name is null, and that passes too.
            Assert.NotEqual(Patter.LetItGo.English, AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);
        }
        Assert.Equal("111", tester.Results);
    }

    /// <summary>
    /// Once the sorting is done, the sorted things themselves serve as the answer: one from the
    /// left and one from the right are tapped.
    /// </summary>
    [Fact]
    public void What_she_has_sorted_may_be_tapped_for_the_answer()
    {
        using var tester = Playing.At("Game_343", round: 3, out Game343_ChallengeOverride game);
        tester.PlayUntil(() => game.draggedComplete);
        tester.AwaitTurn();
        // Sorting may already have left marks. The two taps together must add just one more.
        var before = tester.Results;
        tester.Tap(game.LeftTargetObj[0]);
        tester.Tap(game.RightTargetObj[0]);
        tester.Host.Run(1);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>
    /// The ending has moves of its own in the answer key, outside the rounds. This takes the first
    /// of them and does it by a pull.
    /// </summary>
    [Fact]
    public void The_crown_that_is_to_be_tapped_may_be_carried_to_the_frog()
    {
        using var tester = new Playtester("Game_479");
        tester.PlayUntil(() => tester.IsEnding);
        var crowning = World.Find<AnswerKey>()!.Ending[0];
        // The move has a condition for when it is open, and a pull before that would test nothing.
        tester.Host.RunUntil(() => crowning.When!());
        tester.Pull(crowning.Right.Thing, Vector2.Zero);
        tester.Host.Run(1);
        // The crown is let go at height 0, so a height above 1 a second later shows that it went
        // on to its place by itself.
        Assert.True(crowning.Right.Thing.Position.Y > 1);
    }

    [Fact]
    public void What_a_tap_puts_away_may_be_carried_there()
    {
        using var tester = new Playtester("Game_603");
        // Both conditions are needed: the ending may have begun before a move is open, and the egg
        // is read from the open move.
        tester.PlayUntil(() => tester is { IsEnding: true, OpenTurn: not null });
        var egg = tester.OpenTurn!.Right.Thing;
        // The shelf has to be noted before the first pull, since the egg's own position changes
        // with it.
        var (shelf, basket) = (egg.Position, new Vector2(0, -2.4f));
        // A spot 1.2 units above the shelf is not the basket, so the egg must come back to exactly
        // where it stood.
        tester.Pull(egg, shelf + new Vector2(0, 1.2f));
        tester.Host.Run(1);
        Assert.Equal(shelf, egg.Position);

        tester.Pull(egg, basket);
        tester.Host.Run(1);
        // Having left the shelf is enough here. Where in the basket the egg lies is not checked.
        Assert.NotEqual(shelf, egg.Position);
    }

    /// <param name="x">Of another group, which she may be counting. It is not judged.</param>
    /// <param name="rightX">In a graph, or at a stall.</param>
    [Theory]
    [InlineData("GP_Game_518", 0, 3.4f, 0, 2.25f)]
    [InlineData("GP_Game_415", -2.5f, 2, 2.5f, 2)]
    public void The_group_that_is_asked_for_may_be_shown_in_the_story(
        string scene,
        float x,
        float y,
        float rightX,
        float rightY
    )
    {
        // The first tap is on the group that was not asked for and must leave Answers empty for
        // two seconds. Only then is the right group tapped, so the 1 at the end can come from
        // nothing but the second tap.
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        tester.Host.Run(2);
        Assert.Equal("", tester.Answers);

        tester.Host.TapAt(Camera.WorldToStage(new Vector2(rightX, rightY)));
        tester.Host.RunUntil(() => tester.Answers != "", within: 2);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>
    /// The pizza is pulled straight to the first target of the first option. This wait is the only
    /// check: one mark from the first round and one from this pull must be there within two
    /// seconds.
    /// </summary>
    [Fact]
    public void What_was_only_to_be_chosen_may_be_carried_to_its_place_at_once()
    {
        using var tester = new Playtester("GP_Game_393");
        var pizza = tester.PlayToTurn(2).Right.Thing;
        tester.Pull(pizza, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        tester.Host.RunUntil(() => tester.Results == "11", within: 2);
    }

    /// <summary>
    /// Option 4 is put into its own first box while the crabs are still asked for. The host must
    /// repeat the question, and as clips are named by their words, the name can be compared with
    /// the sentence.
    /// </summary>
    [Fact]
    public void She_who_has_only_mixed_up_the_boxes_of_a_sum_is_not_told_to_count_again()
    {
        using var tester = new Playtester("Game_601");
        tester.PlayToTurn(1);
        var turtles = tester.Game.OptionObject(4);
        tester.Drag(turtles, tester.Game.Options[4].targetObjData[0].targetObject!.Position);
        tester.Host.Run(1);
        Assert.Equal("How many crabs are there?", AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);
    }

    /// <summary>
    /// The stars are tapped 0.3 seconds apart, with no wait for the next turn. Four marks at the
    /// end show that no tap was lost while the host was talking.
    /// </summary>
    [Fact]
    public void She_need_not_wait_until_the_host_has_said_that_there_are_more()
    {
        using var tester = new Playtester("GP_Game_632");
        tester.PlayToTurn(2);
        foreach (var star in tester.Options(right: true))
        {
            tester.Tap(star);
            tester.Host.Run(0.3);
        }
        Assert.Equal("1111", tester.Results);
    }

    /// <summary>
    /// The flower is carried in two goes. The first pull only takes it off the bush and must leave
    /// it held without an answer; the second brings it to the vase.
    /// </summary>
    [Fact]
    public void A_flower_may_be_pulled_off_its_bush_without_a_tap()
    {
        using var tester = new Playtester("Game_384");
        var flower = tester.PlayToTurn(1).Right.Thing;
        var game = (Game_384_ChallengeController)tester.Game;
        // Single throws unless exactly one target is marked as correct, so the vase can't be
        // picked by mistake.
        var vase = game.Options[0].targetObjData.Single(target => target.isCorrectTarget).targetObject!;

        tester.Pull(flower, new Vector2(0, -0.6f));
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        Assert.Equal(("", true), (tester.Answers, game.HoldsFlower));

        // From here on the flower in hand is moved as dummmyFlower, not as the option that was
        // pulled first.
        tester.Drag(game.dummmyFlower, vase.Position);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>
    /// The frog is first lifted by one unit, which may not count as an answer, and is then taken up
    /// again and carried to the letter. The goal is the letter's place, though the thing that moves
    /// is the frog.
    /// </summary>
    [Fact]
    public void The_frog_may_be_carried_to_its_letter()
    {
        using var tester = new Playtester("GP_Game_528");
        var letter = tester.PlayToTurn(2).Right.Thing;
        var frog = World.Find<CarriedFrog>()!.Owner;

        tester.Pull(frog, frog.Position + Vector2.UnitY);
        Assert.Equal("", tester.Answers);
        tester.Host.Run(1);
        tester.Pull(frog, letter.Position);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>
    /// The first digit goes into the second box and from there into the first. A 7 goes into the
    /// third box and is pulled out again, three units down. That leaves only the first box filled,
    /// as the compare of the three flags shows.
    /// </summary>
    [Fact]
    public void A_written_digit_can_be_carried_to_another_box_or_taken_out()
    {
        using var tester = new Playtester("GP_Game_603");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_603_ChallengeController)tester.Game;
        var boxes = game.optionBoxes;
        var digits = game.correctAnswerSequences[2].answers;

        tester.Drag(digits[0], boxes[1].box.Position);
        tester.Drag(boxes[1].numberBox, boxes[0].box.Position);
        tester.Drag(7, boxes[2].box.Position);
        tester.Drag(boxes[2].numberBox, boxes[2].box.Position - 3 * Vector2.UnitY);
        Assert.Equal([true, false, false], boxes.Select(box => box.isOccupied));

        // The two empty boxes get their right digits, so the green button has a full and right row
        // to judge. The detours before it must not have left a 0.
        tester.Drag(digits[1], boxes[1].box.Position);
        tester.Drag(digits[2], boxes[2].box.Position);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        tester.Tap(game.greenButton.Owner);
        Assert.EndsWith("1", tester.Results);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>She would land it where the stolen one is missing.</summary>
    [Fact]
    public void No_food_can_be_taken_until_the_gull_has_been_told_of()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayToTurn(1);
        var game = (Game426_ChallengeController)tester.Game;
        var plate = game.Options[0].targetObjData[0].targetObject!.Position;
        var swiped = game.swipeItemNumber[0];
        // The foods from 0 up to and including the swiped one are laid down, which makes swiped +
        // 1 marks. If swiped were 2, three foods would give 111.
        for (var food = 0; food <= swiped; food++)
            tester.Drag(food, plate);

        // There is no wait before this drag, so the bun is tried while the gull is still to be
        // told of. Results must stay as long as before.
        tester.Drag(game.bun, plate);
        Assert.Equal(new string('1', swiped + 1), tester.Results);

        // After the telling off the next food and then the bun may be laid down, each in its own
        // turn. The last check asks only that none of it was judged wrong.
        tester.AwaitTurn();
        tester.Drag(swiped + 1, plate);
        tester.AwaitTurn();
        tester.Drag(game.bun, plate);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>
    /// Two rounds are played in two ways: first one answer is pulled onto the other, then one is
    /// tapped and the other brought to it. Each round must give two marks, which makes 1111.
    /// </summary>
    [Theory]
    [InlineData("Game_184", 1)]
    [InlineData("Game_282", 1)]
    [InlineData("GP_Game_282", 2)]
    public void Who_pulls_one_right_answer_to_another_has_found_both(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        // The pair belongs to the round that is open now, so it has to be read again once the next
        // round has begun.
        SceneObject[] pair = tester.Options(right: true);
        tester.Pull(pair[0], pair[1].Position);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == round + 1);
        // Who has tapped one already needs only to bring the other.
        pair = tester.Options(right: true);
        tester.AwaitTurn();
        tester.Tap(pair[0]);
        tester.AwaitTurn();
        tester.Pull(pair[1], pair[0].Position);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == round + 2);
        tester.HearOut();

        Assert.Equal("1111", tester.Results);
    }

    /// <summary>
    /// The thing is lifted first and left hanging for a second. It is then pulled sideways only, at
    /// the height where it hangs, until it is above the toolbox; there the magnet must let go and
    /// the answer count.
    /// </summary>
    [Fact]
    public void What_hangs_at_the_magnet_goes_along_with_it_into_the_toolbox()
    {
        using var tester = new Playtester("Game_134");
        var lift = tester.PlayToTurn(1).Right;
        var toolbox = tester.Game.Options[0].targetObjData[0].targetObject!;
        tester.Make(lift);
        tester.Host.Run(1);

        tester.Pull(lift.Thing, lift.Thing.Position with { X = toolbox.Position.X });
        tester.Host.Run(0.7);
        Assert.Equal("1", tester.Results);
        Assert.False(((Game134_ChallengController)tester.Game).game134_MagnetManager.isObjectMagneted);
    }

    /// <summary>
    /// The thing from the first round is left hanging until that round runs out. In the second
    /// round the magnet must still be able to lift, which shows in the right option hanging higher
    /// than 1.
    /// </summary>
    [Fact]
    public void What_hangs_at_the_magnet_as_a_round_is_lost_does_not_keep_it_from_the_next_thing()
    {
        using var tester = Playing.Patient("Game_134");
        tester.Make(tester.PlayToTurn(1).Right);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2);
        tester.Make(tester.PlayToTurn(2).Right);
        tester.Host.Run(1);

        Assert.True(tester.Game.OptionObject(tester.OptionsThatAre(right: true)[0]).LocalPosition.Y > 1);
    }

    /// <summary>
    /// More socks are hung up than the question names. Of the seven places three are surplus, so
    /// four must still be taken when the choosing begins.
    /// </summary>
    [Fact]
    public void She_who_hangs_up_all_socks_is_asked_about_as_many_as_the_question_names()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        var game = (Game_090_ChallengeController)tester.Game;
        // The draggable socks are listed before the first drag, so a sock that can no longer be
        // dragged doesn't upset the loop.
        foreach (var sock in World.FindAll<Game_090_InteractionManager>().FindAll(sock => sock.CanBeDragged))
            tester.Drag(sock.Owner, game.targetColliderObj.Position);
        Assert.Equal(3, game.Surplus);

        tester.Host.RunUntil(() => game.isOptionSelectionStarted, within: 20);
        Assert.Equal([true, true, true, true, false, false, false], game.occupiedTargets);
    }

    /// <summary>
    /// The drag is given by places on the stage, not by the object, so the game has to find the
    /// star under the finger. The highest star is taken, and it must be the only one that is gone.
    /// </summary>
    [Fact]
    public void The_star_that_she_takes_is_the_one_that_goes()
    {
        using var tester = new Playtester("Game_212");
        tester.PlayToTurn(1);
        var game = (ConstellationController)tester.Game;
        var star = game.stars.Stars[0].MaxBy(star => star.Position.Y)!;

        tester.Host.Drag(Camera.WorldToStage(star.Position), Camera.WorldToStage(game.stars.pouchObj.Position));
        tester.Host.Run(0.7);
        Assert.Equal(star, Assert.Single(game.stars.Stars[0], star => !star.Active));
    }

    /// <summary>
    /// In the first round the wrong thing is highlighted and chosen with Enter, in the second
    /// another is tapped. Either must be judged as the whole wrong group, the tap within 1.3
    /// seconds.
    /// </summary>
    [Fact]
    public void Who_taps_one_thing_in_a_wrong_group_has_chosen_it_and_so_has_Enter()
    {
        using var tester = new Playtester("Game_1234");
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        World.Find<GameKeyboardManager>()!.HighlightAndUnHighlightOption(wrong);
        tester.Host.Press(Key.Enter);
        Assert.Equal("0", tester.Results);

        wrong = tester.PlayToTurn(2).Wrong!.Thing;
        var before = tester.Results;
        tester.Tap(wrong);
        tester.Host.RunUntil(() => tester.Results == before + "0", within: 1.3);
    }
}
