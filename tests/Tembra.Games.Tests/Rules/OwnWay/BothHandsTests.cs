/*
 * Checks that several fingers can act at the same time without losing, doubling or confusing what
 * they carry. A scene is played to a chosen round, and then DragTogether moves one finger for each
 * start and end pair, or the test sends pointer events itself where the exact order of pressing,
 * moving and lifting matters. Points are stage coordinates, and things found in the world are
 * converted with Camera.WorldToStage first. The host has to run after the gestures before the
 * marks in Results, or the controller's counts, are compared.
 */
using Tembra.Games.Challenge.Game341;
using Tembra.Games.Challenge.Game377;
using Tembra.Games.Kit.Pieces;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>Several fingers do at once what one could do after the other.</summary>
public sealed class BothHandsTests
{
    /// <summary>A finger for each, and all move together.</summary>
    [Theory]
    [InlineData("Game_206", 1, 4)]
    [InlineData("Game_360", 1, 3)]
    [InlineData("Game_953", 2, 2)]
    [InlineData("Game_1150", 3, 2)]
    public void What_she_brings_with_several_fingers_at_once_all_arrives(string scene, int round, int fingers)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        // The turns of this round and the later ones are put in one row, so a round with fewer
        // turns than fingers is filled up from the next.
        var moves = World.Find<AnswerKey>()!.Rounds.Skip(round - 1).SelectMany(turns => turns).Take(fingers);
        // The list is built before the drag because HasLeft compares with the starting points.
        // Read lazily, they would already have moved with the things.
        var ways = moves
            .Select(turn => (turn.Right.Thing, Start: turn.Right.Grip, End: turn.Right.Way!()[^1]))
            .ToList();
        tester.DragTogether(
            lag: 0,
            [.. ways.Select(way => (Camera.WorldToStage(way.Start), Camera.WorldToStage(way.End)))]
        );
        // Some are used up there.
        bool HasLeft((SceneObject Thing, Vector2 Start, Vector2) way) =>
            !way.Thing.IsActive || Vector2.Distance(way.Thing.Position, way.Start) > 1;
        // Waits until no finger carries anything and each thing is either gone or more than 1 unit
        // from where it started. Only then can a missing "0" show that nothing was refused.
        tester.Host.RunUntil(() => !Pointer.IsCarrying && ways.TrueForAll(HasLeft), within: 25);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>The second comes while the first still flies, or to just beside it.</summary>
    [Theory]
    [InlineData("GP_Game_371", 310, 590, 480, 350, 375, 590, 800, 350)]
    [InlineData("GP_Game_378", 920, 400, 696, 484, 960, 400, 696, 423)]
    public void What_both_hands_take_from_one_pile_all_arrives(string scene, params int[] ways)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(3);
        var before = Cubes();
        // Four numbers make one drag, from x, y to x, y. The first row thus starts at (310, 590)
        // and (375, 590), on the same pile.
        tester.DragTogether(
            lag: 3,
            [.. ways.Chunk(4).Select(way => (new Vector2(way[0], way[1]), new Vector2(way[2], way[3])))]
        );
        tester.Host.Run(2);
        Assert.Equal(before + 2, Cubes());

        // Counts the orange cubes that are drawn, not a number kept by the game, so a cube that is
        // lost on its way or used twice changes the sum.
        static int Cubes() =>
            World
                .FindAll<SpriteRenderer>()
                .Count(picture => picture.Enabled && picture.Sprite?.Name == CubeProps.Cube(Hue.Orange).Name);
    }

    /// <summary>The left hand is at the tray already when the right one takes hold.</summary>
    [Fact]
    public void One_hand_may_follow_the_other_to_the_neighbouring_place()
    {
        using var tester = new Playtester("Game_379");
        tester.PlayToTurn(1);
        // The two places are 78 apart at the same height, so the second thing must not be taken
        // for the first one's place.
        tester.DragTogether(lag: 18, (new(605, 622), new(695, 359)), (new(676, 622), new(773, 359)));
        tester.Host.Run(2);
        // The result is awaited only after this tap, since the two drags alone do not end the
        // turn.
        tester.Host.TapAt(new(1168, 352));
        tester.Host.RunUntil(() => tester.Results == "1", within: 3);
    }

    [Fact]
    public void Two_fingers_of_one_hand_take_one_shell_from_a_pile()
    {
        using var tester = Playing.At("Game_341", 1, out Game_341ChallengeControllerOverride game);
        var move = tester.OpenTurn!.Right;
        var (from, to) = (Camera.WorldToStage(move.Grip), Camera.WorldToStage(move.Way!()[^1]));
        // The fingers stay 60 apart all the way, 30 on either side of the grip and of the target.
        // Both are on the pile, yet the count may grow by one shell only.
        var apart = new Vector2(30, 0);
        tester.DragTogether(lag: 0, (from - apart, to - apart), (from + apart, to + apart));
        tester.Host.Run(3);
        Assert.Equal(1, game.targetObjCount);
    }

    [Fact]
    public void Two_numbers_may_be_exchanged_with_both_hands()
    {
        using var tester = new Playtester("Game_484");
        tester.PlayToTurn(1);
        var (left, right, total) = (new Vector2(376, 424), new Vector2(640, 424), new Vector2(904, 424));
        // Each pair holds the x of a number in the lower row and the box it goes to. The first two
        // are put in each other's box on purpose.
        foreach (var (number, box) in new[] { (330, left), (702, right), (578, total) })
        {
            tester.Host.Drag(new Vector2(number, 624), box);
            tester.Host.Run(0.4);
        }
        // Each drag ends where the other begins. Both boxes are full at the start, so neither
        // number can wait for an empty one.
        tester.DragTogether(lag: 0, (left, right), (right, left));
        tester.Host.Run(1);
        tester.Host.TapAt(new(1168, 352));
        tester.Host.RunUntil(() => tester.Results == "1", within: 3);
    }

    [Fact]
    public void Two_pictures_may_be_exchanged_though_one_already_covers_the_other()
    {
        using var tester = new Playtester("Game_626");
        tester.PlayToTurn(4);
        var before = tester.Results;
        // The three pictures go up to the places at 448, 640 and 832. Those at 640 and 832 are the
        // ones to be exchanged.
        foreach (var (picture, place) in new[] { (832, 448), (640, 640), (448, 832) })
        {
            tester.Host.Drag(new Vector2(picture, 660), new Vector2(place, 508));
            tester.Host.Run(1);
        }
        var (left, right, input) = (new Vector2(640, 508), new Vector2(832, 508), tester.Host.Loop.Input);
        // The events are sent singly so that one picture is already in the way when the other is
        // taken.
        input.PointerDown(left, finger: 5);
        tester.Host.Step(2);
        // At 0.8 of the way the carried picture is at x = 640 + 0.8 * 192 = 793.6, near the one at
        // 832. Finger 6 then presses at 832 and has to get the picture that rests there, not the
        // one that finger 5 carries.
        input.PointerMove(Vector2.Lerp(left, right, 0.8f), finger: 5);
        tester.Host.Step(2);
        input.PointerDown(right, finger: 6);
        tester.Host.Step(2);
        input.PointerMove(right, finger: 5);
        input.PointerMove(left, finger: 6);
        tester.Host.Step(2);
        // The fingers are lifted one after the other, so the first picture lands while the second
        // is still held.
        input.PointerUp(right, finger: 5);
        tester.Host.Step(2);
        input.PointerUp(left, finger: 6);
        tester.Host.Run(3);
        tester.Host.TapAt(new(1168, 352));
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
    }

    /// <summary>Two ducks go home, and she has taken hold of the smaller one first.</summary>
    [Fact]
    public void The_biggest_that_one_hand_brings_counts_though_the_other_brings_a_smaller_one()
    {
        using var tester = new Playtester("Game_157");
        tester.PlayToTurn(5);
        var before = tester.Results;
        // The smaller duck at x = 444 is taken slightly before the bigger one at 860. A single "1"
        // shows that the smaller one is not judged by itself.
        tester.DragTogether(lag: 3, (new(444, 645), new(920, 397)), (new(860, 635), new(808, 397)));
        tester.Host.RunUntil(() => tester.Results != before, within: 3);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void Both_hands_may_strike_out_what_is_wrong_at_once()
    {
        using var tester = new Playtester("Game_051");
        tester.PlayToTurn(1);
        // Each finger draws a slanting stroke of 90 by 90, and both strokes together make one
        // right answer.
        tester.DragTogether(lag: 0, (new(590, 470), new(680, 560)), (new(862, 470), new(952, 560)));
        tester.Host.Run(4);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void What_both_hands_touch_goes_to_the_place_that_is_touched_next()
    {
        using var tester = new Playtester("GP_Game_212");
        tester.PlayToTurn(2);
        // Start and end are the same point, so these are touches without movement, at x = 706 and
        // x = 838.
        tester.DragTogether(lag: 1, [.. new[] { 706, 838 }.Select(x => (new Vector2(x, 290), new Vector2(x, 290)))]);
        // The first tap names the place for both things, and the result is awaited only after the
        // second.
        foreach (var place in (Vector2[])[new(640, 592), new(1168, 352)])
        {
            tester.Host.Run(0.5);
            tester.Host.TapAt(place);
        }
        tester.Host.RunUntil(() => tester.Results == "1", within: 6);
    }

    /// <summary>Both stories are right.</summary>
    [Fact]
    public void Both_books_may_be_brought_to_the_picture_at_once()
    {
        using var tester = new Playtester("Game_624");
        tester.PlayToTurn(3);
        var before = tester.Results;
        // The books end 80 apart on the same picture. Both would be right, but the round gives one
        // "1", not two.
        tester.DragTogether(lag: 1, (new(268, 432), new(600, 230)), (new(1012, 432), new(680, 230)));
        tester.Host.Run(4);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Of four things, these three belong together.</summary>
    [Fact]
    public void Who_covers_several_wrong_answers_at_once_has_chosen_none()
    {
        using var tester = new Playtester("GP_Game_559");
        tester.PlayToTurn(2);
        // Three fingers press and lift without moving. The result must stay empty, as even a "0"
        // would mean that one of them had been taken as a choice.
        tester.DragTogether(
            lag: 3,
            [.. new[] { 334, 538, 946 }.Select(x => (new Vector2(x, 602), new Vector2(x, 602)))]
        );
        tester.Host.Run(4);
        Assert.Equal("", tester.Results);
    }

    /// <summary>Three cards hang in a row, and two of them are in each other's place.</summary>
    [Fact]
    public void Two_cards_may_be_exchanged_though_one_flies_home_meanwhile()
    {
        using var tester = new Playtester("Game_323");
        tester.PlayToTurn(2);
        // The cards go straight up from y = 608 to y = 216 and keep their x, which leaves the
        // first two in the wrong order.
        foreach (var x in new[] { 408, 640, 872 })
        {
            tester.Host.Drag(new Vector2(x, 608), new Vector2(x, 216));
            tester.Host.Run(0.5);
        }
        // Each card is dropped where the other has just been, and the second finger follows so
        // closely that the first card's place is not settled yet.
        tester.DragTogether(lag: 3, (new(408, 216), new(640, 216)), (new(640, 216), new(408, 216)));
        tester.Host.Run(2);
        tester.Host.TapAt(new(1168, 352));
        tester.Host.RunUntil(() => tester.Results == "11", within: 3);
    }

    /// <summary>The meat comes before the cheese, which the other hand still holds above it.</summary>
    [Fact]
    public void What_one_hand_holds_above_a_place_does_not_take_it()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayToTurn(1);
        // The second thing is held at y = 380, 28 above the spot where the first is let go. If a
        // held thing took the place, the first would be refused and "11" could not come about.
        tester.DragTogether(lag: 15, (new(406, 636), new(640, 408)), (new(874, 636), new(640, 380)));
        tester.Host.Run(1);
        Assert.Equal("11", tester.Results);
    }

    /// <summary>The next lemon has to grow first.</summary>
    [Fact]
    public void Both_hands_may_pick_fruit_from_one_tree()
    {
        using var tester = Playing.At("Game_377", 2, out Game377_ChallengeController game);
        // The second pick starts before the first is dropped, so the game must count two fruits
        // that are under way together.
        tester.DragTogether(lag: 3, (new(202, 327), new(700, 576)), (new(455, 330), new(900, 576)));
        tester.Host.Run(2);
        Assert.Equal(2, game.ObjPlacedCount);
    }

    /// <summary>It lies on the edge of a wrong answer.</summary>
    [Fact]
    public void A_hand_that_only_rests_chooses_nothing_while_the_other_points_at_the_answer_in_the_story()
    {
        using var tester = new Playtester("GP_Game_549");
        tester.PlayToTurn(2);
        var (before, edge, input) = (tester.Results, new Vector2(400, 700), tester.Host.Loop.Input);
        input.PointerDown(edge, finger: 5);
        // The finger lies still for 1.2 seconds, long enough to be mistaken for a choice, and
        // remains down during the tap.
        tester.Host.Run(1.2);
        tester.Host.TapAt(new(500, 182));
        tester.Host.Run(0.2);
        // Lifting the resting finger must not count either, which is why the marks are compared
        // only 4 seconds later.
        input.PointerUp(edge, finger: 5);
        tester.Host.Run(4);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>
    /// Two sums go to the host, past wrong ones. Flowers go to the pots that tell their number. And two fish are helped, though
    /// the second is only asked for later.
    /// </summary>
    [Theory]
    [InlineData("Game_611", 1, 792, 348, 120, 600, 792, 500, 120, 600)]
    [InlineData("Game_599", 1, 416, 316, 538, 632, 864, 316, 946, 632)]
    [InlineData("Game_206", 3, 280, 200, 360, 616, 520, 200, 920, 616)]
    public void Each_hand_may_give_an_answer(string scene, int round, params int[] way)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        // The eight numbers are two drags. In the first row they go from (792, 348) and (792, 500)
        // to the same point (120, 600), and both have to be counted there.
        tester.DragTogether(
            lag: 3,
            (new(way[0], way[1]), new(way[2], way[3])),
            (new(way[4], way[5]), new(way[6], way[7]))
        );
        tester.Host.RunUntil(() => tester.Results == before + "11", within: 8);
    }

    [Fact]
    public void One_hand_may_hold_a_leaf_away_while_the_other_touches_what_was_under_it()
    {
        using var tester = new Playtester("Game_048");
        tester.PlayToTurn(1);
        var (leaf, aside, input) = (new Vector2(638, 455), new Vector2(700, 300), tester.Host.Loop.Input);
        input.PointerDown(leaf, finger: 5);
        tester.Host.Step(2);
        input.PointerMove(aside, finger: 5);
        tester.Host.Run(2);
        // The host has to tap with another finger, since finger 5 still holds the leaf and is not
        // lifted in this test.
        tester.Host.Finger = 6;
        // The tap goes to the point where the leaf was, which is free only while the leaf is held
        // aside.
        tester.Host.TapAt(leaf);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>Each takes the next thing while the other still lets go, and the host praises her meanwhile.</summary>
    [Theory, InlineData(2), InlineData(12), InlineData(18)]
    public void Hands_may_take_turns_as_quickly_as_they_like(int lag)
    {
        using var tester = new Playtester("Game_386");
        tester.PlayToTurn(1);
        // Three drags share the lag, so the larger values change how far one hand has got when the
        // next takes hold. "111" is expected for each lag.
        tester.DragTogether(
            lag,
            (new(640, 612), new(524, 360)),
            (new(840, 636), new(680, 360)),
            (new(440, 648), new(836, 360))
        );
        tester.Host.RunUntil(() => tester.Results == "111", within: 6);
    }

    /// <summary>The right hand comes down first, and the left one is lifted from what is lighter.</summary>
    [Fact]
    public void Who_compares_two_answers_with_both_hands_chooses_the_one_on_which_a_hand_stays()
    {
        using var tester = new Playtester("Game_507");
        var turn = tester.PlayToTurn(3);
        var (before, input) = (tester.Results, tester.Host.Loop.Input);
        var (heavier, lighter) = (TestHost.PlaceOf(turn.Right.Thing), TestHost.PlaceOf(turn.Wrong!.Thing));
        input.PointerDown(heavier, finger: 5);
        tester.Host.Step();
        input.PointerDown(lighter, finger: 6);
        // Both fingers lie on an answer for 1.2 seconds, and this alone must not choose anything.
        tester.Host.Run(1.2);
        input.PointerUp(lighter, finger: 6);
        tester.Host.Run(3);
        // One finger has been lifted and the other has stayed for 3 seconds, but there is still no
        // mark. The choice is made only when the heavier one is let go.
        Assert.Equal(before, tester.Results);

        input.PointerUp(heavier, finger: 5);
        tester.Host.Run(1);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>The cloud collects what is alive, and nothing comes along with the hands.</summary>
    [Fact]
    public void Both_hands_may_bring_what_is_to_be_marked()
    {
        using var tester = new Playtester("Game_028");
        tester.PlayToTurn(3);
        var before = tester.Results;
        // The two things end 20 apart at the top. They are judged together after the tap, so one
        // "1" is added for both.
        tester.DragTogether(lag: 3, (new(640, 372), new(640, 120)), (new(907, 372), new(660, 120)));
        tester.Host.Run(1);
        tester.Host.TapAt(new(1168, 352));
        tester.Host.RunUntil(() => tester.Results != before, within: 3);
        Assert.Equal(before + "1", tester.Results);
    }
}
