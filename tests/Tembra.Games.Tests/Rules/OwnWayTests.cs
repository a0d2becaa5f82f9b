using Tembra.Games.Assessment.Game018;
using Tembra.Games.Assessment.Game1003;
using Tembra.Games.Challenge.Game090;
using Tembra.Games.Challenge.Game093;
using Tembra.Games.Challenge.Game1150;
using Tembra.Games.Challenge.Game117;
using Tembra.Games.Challenge.Game120;
using Tembra.Games.Challenge.Game134;
using Tembra.Games.Challenge.Game150;
using Tembra.Games.Challenge.Game1622;
using Tembra.Games.Challenge.Game343;
using Tembra.Games.Challenge.Game384;
using Tembra.Games.Challenge.Game393;
using Tembra.Games.Challenge.Game420;
using Tembra.Games.Challenge.Game426;
using Tembra.Games.Challenge.Game427;
using Tembra.Games.Challenge.Game434;
using Tembra.Games.Challenge.Game578;
using Tembra.Games.Challenge.Game603;
using Tembra.Games.Challenge.Game613;
using Tembra.Games.Challenge.Game633;
using Tembra.Games.Guided.Game061;
using Tembra.Games.Guided.Game169;
using Tembra.Games.Guided.Game211;
using Tembra.Games.Guided.Game372;
using Tembra.Games.Guided.Game601;
using Tembra.Games.Guided.Game603;
using Tembra.Games.Named.Burgers;
using Tembra.Games.Sets.Bathing;
using Tembra.Games.Sets.Chicks;
using Tembra.Games.Sets.Coconuts;
using Tembra.Games.Sets.Constellations;
using Tembra.Games.Sets.Fingers;
using Tembra.Games.Sets.Frogs;
using Tembra.Games.Sets.Holes;
using Tembra.Games.Sets.Picnic;
using Tembra.Games.Sets.Ponds;
using Tembra.Games.Sets.Solids;
using Tembra.Games.Sets.Treasure;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>A child may be right in another way than the usual one.</summary>
public sealed class OwnWayTests
{
    /// <param name="x">In units from the place that the thing gets there.</param>
    [Theory]
    [InlineData("Game_383", 1, 1, 1.4f)]
    // Just above its number.
    [InlineData("Game_383", 1, 1.2f, 1.8f)]
    [InlineData("Game_398", 1, -2.8f, 0)]
    // Anywhere into the light.
    [InlineData("Game_585", 1, -3.8f, 0)]
    // Onto the picture that tells what the board is for.
    [InlineData("Game_633", 1, 0, 1.9f)]
    // Onto the presents that have been counted, and to the squirrel itself.
    [InlineData("GP_Game_102", 2, -4.4f, 0)]
    [InlineData("GP_Game_153", 2, 2.7f, 0)]
    // Onto what hangs beside the gap.
    [InlineData("GP_Game_633", 2, -2.3f, 0)]
    // Onto the real street.
    [InlineData("Game_513", 1, 1, -4.4f)]
    // Only up to the front edge of the platform.
    [InlineData("Game_114", 1, 0, -2.9f)]
    // To another door of the house.
    [InlineData("GP_Game_157", 2, 2.8f, 0)]
    // Onto the grass under the picture.
    [InlineData("GP_Game_093", 2, 0, -4)]
    public void A_thing_may_be_let_go_anywhere_on_what_takes_it(string scene, int round, float x, float y)
    {
        using var tester = new Playtester(scene);
        var move = tester.PlayToTurn(round).Right;
        tester.Pull(move.Thing, move.Way!()[^1] + new Vector2(x, y));
        tester.Host.Run(0.7);
        if (tester.Answers == "")
            tester.Tap(tester.Game.OptionObject(0));
        Assert.Equal("1", tester.Results);
    }

    /// <param name="x">
    /// Where the answer goes by itself once it is tapped, something else that the story shows, or the child.
    /// </param>
    [Theory]
    [InlineData("Game_632", 0, 2.85f)]
    [InlineData("Game_1027", -2.8f, -0.8f)]
    [InlineData("Game_521", 0, -2.9f)]
    [InlineData("Game_521", 6.6f, -2.4f)]
    [InlineData("Game_270", 0, -0.06f)]
    // Onto the wall's own board, and a sticker onto the drawing.
    [InlineData("EE_Game_012", 2.3f, 2.2f)]
    [InlineData("EE_Game_036", 0, 1.3f)]
    public void An_answer_that_is_tapped_may_as_well_be_pulled_to_where_it_belongs(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        var answer = tester.PlayToTurn(1).Right.Thing;
        tester.Pull(answer, new Vector2(6.5f, 2.5f));
        Assert.Equal("", tester.Answers);

        tester.Pull(answer, new Vector2(x, y));
        tester.Host.RunUntil(() => tester.Results != "");
        Assert.Equal("1", tester.Results);
    }

    /// <param name="x">
    /// On the pond, on the group with six stars, on the animal that is second in line, on what kept the eggs whole, on the
    /// boot in a book, on the rabbit with the cake in another, on the star on a map, on the fruit basket, on the
    /// spines in the classroom, on the sphere in a frame, where the ball has been found before, on the house in which a
    /// bear has his bed, and on the hour on a clock.
    /// </param>
    [Theory]
    [InlineData("Game_500", 2, 3, -1.3f)]
    [InlineData("Game_555", 2, -3.4f, -1.9f)]
    [InlineData("Game_556", 1, -1.8f, 2)]
    [InlineData("Game_518", 2, 3.1f, -2)]
    [InlineData("Game_616", 2, -1, 1.1f)]
    [InlineData("Game_625", 2, 0.1f, 1.5f)]
    [InlineData("Game_385", 1, -1.2f, 0.9f)]
    [InlineData("GP_Game_121", 2, -2.9f, -2.6f)]
    [InlineData("GP_Game_165", 4, 5.6f, 0.5f)]
    [InlineData("Game_499", 5, 0, 2)]
    [InlineData("Game_325", 5, -6.6f, 1)]
    [InlineData("GP_Game_325", 5, -6.6f, 1)]
    [InlineData("GP_Game_235", 2, 0.87f, 0.55f)]
    public void Who_points_at_the_answer_where_it_is_shown_has_given_it(string scene, int round, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var results = tester.Results;
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        tester.Host.Run(4);
        Assert.Equal(results + "1", tester.Results);
    }

    /// <summary>Faster than the friend can tell of them.</summary>
    [Fact]
    public void Each_part_that_she_shows_on_the_duck_is_found()
    {
        using var tester = new Playtester("Game_420");
        tester.PlayToTurn(Game_420_ChallengeController.Labels);
        var before = tester.Results;
        foreach (var part in new Vector2[] { new(603, 180), new(661, 280), new(735, 275) })
            tester.Host.TapAt(part);
        tester.Host.Run(10);
        Assert.Equal(before + "111", tester.Results);
    }

    [Fact]
    public void A_teddy_that_she_has_hidden_in_the_right_place_is_an_answer_once_she_points_at_him()
    {
        using var tester = new Playtester("Game_347");
        tester.PlayToTurn(1);
        var teddy = World.FindByName("teddy-bear")!;
        tester.Pull(teddy, new(-0.9f, -1.6f));
        tester.Host.Run(6);
        Assert.Equal("", tester.Results);
        tester.Tap(teddy);
        tester.Host.Run(4);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_finger_may_go_along_the_numbers_to_the_answer()
    {
        using var tester = new Playtester("GP_Game_339");
        var turn = tester.PlayToTurn(2);
        // The number that the question starts from.
        tester.Host.TapAt(Camera.WorldToStage(turn.Wrong!.Thing.Position));
        tester.Host.Run(1);
        tester.Host.TapAt(Camera.WorldToStage(turn.Right.Thing.Position));
        tester.Host.Run(2);
        Assert.Equal("1", tester.Results);
    }

    [Theory]
    [InlineData("GP_Game_502")]
    [InlineData("GP_Game_503")]
    public void A_finger_may_read_along_the_names_of_the_solids_to_the_answer(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(2);
        foreach (var solid in (SceneObject[])[turn.Wrong!.Thing, turn.Right.Thing])
        {
            var name = World.FindAll<NameTag>().Find(tag => tag.Owner.Position.X == solid.Position.X)!;
            tester.Host.TapAt(Camera.WorldToStage(name.Owner.Position));
            tester.Host.Run(0.5);
        }
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_finger_may_go_along_the_frogs_that_hold_the_answers()
    {
        using var tester = new Playtester("Game_355");
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        foreach (var answer in (SceneObject[])[turn.Wrong!.Thing, turn.Right.Thing])
        {
            tester.Host.TapAt(Camera.WorldToStage(answer.Position) + new Vector2(0, 143));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(2);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Also after a mistake, when it is to be played, or counted, from its start.</summary>
    [Theory]
    [InlineData("Game_391", 2, 3, 1, 0, 2)]
    [InlineData("Game_400", 2, 1, 0, 1)]
    [InlineData("Game_430", 3, 0, 1, 2)]
    public void An_order_may_be_begun_over_the_last_words_before_it(string scene, int mistake, params int[] order)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.Tap(tester.Game.OptionObject(mistake));
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        Assert.False(tester.Course.AwaitsAnswer);
        Play(tester, order);
        Assert.Equal("0" + new string('1', order.Length), tester.Results);
    }

    /// <summary>This one begins with two equal notes, and a third may only be the first again.</summary>
    [Theory]
    [InlineData(2, "1111")]
    [InlineData(0.5, "111")]
    public void After_a_rest_a_tune_may_be_begun_anew(double rest, string results)
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(4);
        var earlier = tester.Results;
        Play(tester, 0, 1);
        tester.Host.Run(rest);
        Play(tester, 0, 1);
        Assert.Equal(earlier + results, tester.Results);
    }

    [Fact]
    public void Who_notices_a_wrong_note_and_begins_the_tune_anew_has_made_no_mistake()
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(1);
        Play(tester, 0, 2);
        Play(tester, 0, 1, 2);
        Assert.Equal("1111", tester.Results);
    }

    /// <summary>Drum, bell, drum. Who gets muddled begins anew.</summary>
    [Theory]
    [InlineData(true, 1, 2, 0, 1)]
    [InlineData(false, 1, 2, 0, 2, 1)]
    public void Who_plays_on_after_a_single_wrong_note_has_played_the_tune(bool isPlayed, params int[] notes)
    {
        using var tester = new Playtester("Game_400");
        tester.PlayToTurn(1);
        Play(tester, notes);
        Assert.Equal(isPlayed, tester.Game.challengeCompleted);
    }

    /// <summary>
    /// There is a slip in the middle of it, or two notes before it, or each key is struck twice. Who pauses has played another
    /// one.
    /// </summary>
    [Theory]
    [InlineData("111", 1, 0, 1, 3, 2)]
    [InlineData("1111", 4, 0, 1, 0, 0, 2, 3)]
    [InlineData("11111", 5, 0, 0, 1, 1, 2, 2, 3, 3, 4, 4)]
    [InlineData("10", 2, 2, 1, 0)]
    public void Only_what_she_has_played_last_need_be_the_tune(string results, int round, params int[] notes)
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(round);
        var before = tester.Results;
        foreach (var note in notes)
        {
            tester.Touch(tester.Game.OptionObject(note));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(2);
        Assert.Equal(before + results, tester.Results);
    }

    /// <summary>She reads the sign with a finger, and plays each note after touching it there.</summary>
    [Theory]
    [InlineData("Game_400", 1, 1.7f, 1.6f, 1, 0, 1)]
    [InlineData("Game_430", 4, 2.85f, 1.4f, 0, 1, 2, 3)]
    public void Who_touches_a_tune_where_it_is_written_has_not_played_a_note(
        string scene,
        int round,
        float height,
        float step,
        params int[] tune
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        foreach (var (beat, player) in tune.Index())
        {
            tester.Host.TapAt(Camera.WorldToStage(new Vector2(step * (beat - (tune.Length - 1) / 2f), height)));
            tester.Host.Run(0.7);
            Play(tester, player);
        }
        Assert.Equal(before + new string('1', tune.Length), tester.Results);
    }

    /// <summary>In a check-up, what is wrong is taken there as well. The pot takes it by its belly, too.</summary>
    [Theory]
    [InlineData(0, "1", 3.5f, 2)]
    [InlineData(1, "0", 3.5f, 2)]
    [InlineData(0, "1", -1, -3)]
    public void What_is_put_beside_the_two_things_that_it_belongs_to_or_onto_the_pot_is_an_answer(
        int option,
        string result,
        float x,
        float y
    )
    {
        using var tester = new Playtester("EE_Game_031");
        tester.PlayToTurn(2);
        var before = tester.Results;
        tester.Pull(tester.Game.OptionObject(option), new Vector2(x, y));
        tester.Host.Run(1);
        Assert.Equal(before + result, tester.Results);
    }

    private static void Play(Playtester tester, params int[] order)
    {
        foreach (var option in order)
        {
            tester.Host.TapAt(Camera.WorldToStage(tester.Game.OptionObject(option).Position));
            tester.Host.Run(0.5);
        }
    }

    /// <summary>The rocket has two parts.</summary>
    [Theory]
    [InlineData(2, "1")]
    [InlineData(3, "")]
    public void A_word_may_be_clapped_out_on_its_picture(int claps, string results)
    {
        using var tester = new Playtester("Game_031");
        tester.PlayToTurn(1);
        for (var clap = 0; clap < claps; clap++)
        {
            tester.Host.TapAt(Camera.WorldToStage(new Vector2(-1.2f, 1.9f)));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(3);
        Assert.Equal(results, tester.Results);
    }

    /// <summary>Fire is not safe. Whoever pulls it to the row above has only picked it.</summary>
    [Theory]
    [InlineData(1.2f, "1")]
    [InlineData(2.6f, "")]
    public void A_card_may_be_pulled_right_to_the_answer_to_its_question(float row, string results)
    {
        using var tester = new Playtester("Game_558");
        tester.Pull(tester.PlayToTurn(1).Right.Thing, new Vector2(2.5f, row));
        tester.Host.Run(6);
        Assert.Equal(results, tester.Results);
    }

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
            Assert.NotEqual(Patter.LetItGo.English, AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);
        }
        Assert.Equal("111", tester.Results);
    }

    [Fact]
    public void A_card_that_is_pulled_to_a_free_place_of_the_town_is_built_there()
    {
        using var tester = new Playtester("Game_178");
        var (card, place) = (tester.PlayToTurn(2).Right.Thing, new Vector2(-4, -0.4f));
        tester.Pull(card, place);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        Assert.Equal(place.X, World.FindByName("school")!.Position.X, 0.2f);
    }

    [Theory]
    [InlineData("Game_017", 1)]
    [InlineData("Game_961", 2)]
    [InlineData("Game_962", 2)]
    [InlineData("GP_Game_501", 2)]
    public void She_who_corrects_herself_at_once_need_not_say_it_again(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var (turn, before) = (tester.PlayToTurn(round), tester.Results);
        tester.Tap(turn.Wrong!.Thing);
        tester.Host.Run(0.8);
        tester.Tap(turn.Right.Thing);
        Assert.Equal(before + "0", tester.Results);

        tester.Host.RunUntil(() => tester.Results != before + "0", within: 10);
        Assert.Equal(before + "01", tester.Results);
    }

    [Theory]
    [InlineData("Game_593")]
    [InlineData("Game_602")]
    [InlineData("Game_962")]
    // The first of an order.
    [InlineData("GP_Game_035")]
    [InlineData("EE_Game_033")]
    public void An_answer_given_while_the_host_still_asks_counts_as_soon_as_he_has_finished(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        tester.Host.Run(1.3);
        var before = tester.Results;

        tester.Perform(World.Find<AnswerKey>()!.Rounds[2][0].Right);
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    /// <param name="x">On the whiteboard, on the drawing, on the tray of treats, and on the vase for a flower.</param>
    [Theory]
    [InlineData("Game_423", 0, 2.1f)]
    [InlineData("EE_Game_036", 0, 1.3f)]
    [InlineData("Game_384", 3.1f, -2.5f)]
    public void What_is_pulled_to_its_place_while_the_host_still_asks_is_handed_in(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(1.5);
        var before = tester.Results;

        tester.Pull(World.Find<AnswerKey>()!.Rounds[1][0].Right.Thing, new Vector2(x, y));
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    [Fact]
    public void What_flies_to_its_place_by_itself_sets_out_again_after_she_has_carried_the_next_thing()
    {
        using var tester = new Playtester("Game_417");
        tester.PlayToTurn(3);
        tester.PlayUntil(() => tester.Course.ChallengeId == 4);
        tester.Host.Run(4);
        var before = tester.Results;
        var turns = World.Find<AnswerKey>()!.Rounds[3];

        tester.Perform(turns[0].Right);
        tester.Host.RunUntil(() => Pointer.TakenByKey == turns[0].Right.Thing, within: 4);
        tester.Perform(turns[1].Right);
        tester.Host.RunUntil(() => tester.Results == before + "11", within: 4);
    }

    /// <param name="x">On the hand of the host, and on the child's nose.</param>
    [Theory]
    [InlineData("GP_Game_262", 3, -5.6f, -3)]
    [InlineData("GP_Game_583", 5, 6.6f, -1.9f)]
    public void Who_points_at_somebody_while_the_host_reminds_her_has_answered_when_he_has_finished(
        string scene,
        int round,
        float x,
        float y
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer, within: 12);
        tester.Host.Run(1);

        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 12);
    }

    [Fact]
    public void Who_goes_on_searching_while_a_find_flies_to_its_place_is_not_held_up()
    {
        using var tester = new Playtester("Game_048");
        tester.PlayToTurn(1);
        // A leaf and what lies under it, three times.
        var moves = World.Find<AnswerKey>()!.Rounds[0].Select(turn => turn.Right).ToArray();
        var (leaf, start) = (moves[2].Thing, moves[2].Thing.Position);
        tester.Perform(moves[0]);
        tester.Perform(moves[1]);
        tester.Perform(moves[2]);
        Assert.True(leaf.Position.Y > start.Y + 1);

        foreach (var move in new[] { moves[4], moves[3], moves[5] })
            tester.Perform(move);
        tester.Host.RunUntil(() => tester.Results == "111", within: 9);
    }

    [Fact]
    public void Leaves_may_go_and_what_they_cover_be_found_while_the_host_still_asks()
    {
        using var tester = new Playtester("Game_048");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Game.ChallengeId == 2);
        tester.Host.Run(1);
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[1])
            tester.Perform(turn.Right);

        Assert.Equal("111", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "111111", within: 15);
    }

    [Fact]
    public void Who_taps_the_answer_and_the_bag_while_the_host_still_asks_sees_it_open()
    {
        using var tester = new Playtester("Game_460");
        tester.PlayToTurn(2);
        tester.PlayUntil(() => tester.Game.ChallengeId == 3);
        tester.Host.Run(1.5);
        var before = tester.Results;
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[2])
            tester.Perform(turn.Right);

        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
        var prize = tester.Game.Options.Single(option => option.IsCorrect).targetObjData[0].targetObject!;
        tester.Host.RunUntil(() => prize.Active, within: 5);
    }

    [Fact]
    public void What_was_to_be_carried_first_keeps_nobody_from_a_quick_answer()
    {
        using var tester = new Playtester("Game_150");
        tester.PlayToTurn(5);
        var turns = World.Find<AnswerKey>()!.Rounds[4];
        tester.Perform(turns[0].Right);
        var answer = turns[1].Right.Thing;
        tester.Host.RunUntil(() => answer.IsActive);
        tester.Host.Run(0.5);
        var before = tester.Results;

        tester.Tap(answer);
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    [Fact]
    public void Zebras_may_be_led_into_the_barn_and_counted_while_the_host_asks_for_that()
    {
        using var tester = new Playtester("Game_150");
        tester.PlayToTurn(2);
        var barn = World.Find<BarnZebra_Controller>()!;
        tester.PlayUntil(() => tester.Game.ChallengeId == 3 && barn.IsAsking);
        foreach (var place in barn.grassZebras.Take(barn.totalOppZebraCount[2]).ToList())
        {
            tester.Host.RunUntil(() => barn.isInteractable, within: 3);
            if (barn.IsTouchStep)
                tester.Touch(place.Figure());
            else
                tester.Pull(place.Figure(), barn.targetBarn.Position + new Vector2(0, 1));
            tester.Host.Run(0.5);
        }
        tester.Host.RunUntil(() => !barn.opportunityIntro, within: 3);
    }

    /// <summary>"Which number is the biggest?", of four, three and two.</summary>
    /// <summary>He first tells how many are in the water already.</summary>
    [Fact]
    public void Zebras_may_be_led_into_the_pond_before_the_host_has_asked_for_that()
    {
        using var tester = new Playtester("EE_Game_025");
        tester.PlayToTurn(1);
        var game = (ZebraBathController)tester.Game;
        tester.PlayUntil(() => tester.Course.ChallengeId == 2 && StaticGameValues.CanClickGameOptions);
        foreach (var zebra in game.oppData[1].zebrasStanding)
        {
            Assert.False(tester.Course.AwaitsAnswer);
            tester.Pull(zebra, new Vector2(2.2f, -2));
            tester.Host.RunUntil(() => !game.isLeading, within: 2);
        }
        Assert.True(game.dragFinished);
    }

    [Fact]
    public void A_finger_may_count_up_to_the_answer()
    {
        using var tester = new Playtester("GP_Game_435");
        tester.PlayToTurn(5);
        var before = tester.Results;
        foreach (var option in (int[])[2, 1, 0])
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(0.8);
        }
        tester.Host.Run(2);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void Who_is_told_to_say_each_word_slowly_has_time_to_do_so()
    {
        using var tester = new Playtester("Game_1353");
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer, within: 20);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 20);
        foreach (var option in (int[])[0, 1, 2])
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(2.5);
        }
        tester.Host.Run(2);
        Assert.Equal(before, tester.Results);

        tester.Touch(turn.Right.Thing);
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Of see, is, we, go, see and see. After -1 she rests.</summary>
    [Theory]
    [InlineData(0, 1, 4, 5, -1, 1, 0, 4, 5)]
    [InlineData(0, 1, 4, 5, -1, 0, 1, 4, 5, 1)]
    [InlineData(0, 1, 2, 3, 4, 5, -1, 1, 2, 3, 0, 4, 5)]
    public void A_star_that_she_takes_off_stays_off_whenever_she_counts_the_others(params int[] touches) =>
        StarsWords(tester => tester.PlayToTurn(1), touches);

    [Theory]
    [InlineData(0, 1, 2, 3, 4, 5, -1, 0, 4, 5)]
    [InlineData(0, 4, 5, -1, 0, 1, 2, 3, 4, 5)]
    public void Words_that_are_read_with_a_finger_while_the_host_asks_get_no_stars(params int[] touches) =>
        StarsWords(
            tester =>
            {
                // The story is told among the apples.
                foreach (var isOpen in (bool[])[true, false, true])
                    tester.PlayUntil(() => StaticGameValues.CanClickGameOptions == isOpen);
            },
            touches
        );

    private static void StarsWords(Action<Playtester> begin, int[] touches)
    {
        using var tester = new Playtester("EE_Game_1003");
        begin(tester);
        var flow = World.Find<EE_Game_003_IntroFlowManager>()!;
        foreach (var touch in touches)
        {
            if (touch >= 0)
                tester.Touch(flow.Options[touch]);
            tester.Host.Run(touch >= 0 ? 0.6 : 2);
        }
        Assert.Equal(
            flow.Options.Except(flow.ObjectColliderOff),
            flow.Options.Where(word => word.Part(OptionPart.Mark).Active)
        );
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Tap(flow.GreenCheckButton);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_finger_that_slides_along_a_row_counts_it()
    {
        using var tester = Playing.At("GP_Game_061", 2, out GP061_ChallengeController game);
        tester.Pull(game.upperReferenceObjects[0], game.upperReferenceObjects[1].Position + new Vector2(0, 0.5f));
        tester.Host.RunUntil(() => game.areLowerReferenceObjectsInteractable, within: 2);
    }

    [Fact]
    public void Numbers_may_be_put_in_while_the_host_asks_for_them_and_none_is_wrong_by_then()
    {
        using var tester = new Playtester("GP_Game_493");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2 && StaticGameValues.CanClickGameOptions);
        var turns = World.Find<AnswerKey>()!.Rounds[1];
        tester.Perform(turns[0].Wrong!);
        tester.Host.Run(1);
        Assert.Equal("", tester.Results);
        foreach (var turn in turns)
            tester.Perform(turn.Right);
        Assert.True(tester.Game.challengeCompleted);
    }

    [Fact]
    public void A_count_that_begins_while_the_host_still_asks_is_no_answer()
    {
        using var tester = new Playtester("Game_548");
        tester.PlayToTurn(2);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        var before = tester.Results;
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is null);

        tester.Touch(tester.Game.OptionObject(0));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Touch(tester.Game.OptionObject(2));
        tester.Host.Run(3);
        Assert.Equal(before, tester.Results);
    }

    [Theory]
    [InlineData("Game_316")]
    [InlineData("Game_464")]
    public void What_drifts_by_waits_while_a_mistake_is_explained(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(2);
        tester.Perform(turn.Wrong!);
        tester.Host.Run(1.5);
        var place = turn.Right.Thing.Position.X;
        tester.Host.Run(1);
        Assert.Equal(place, turn.Right.Thing.Position.X, 0.001f);

        tester.Host.Run(6);
        Assert.True(turn.Right.Thing.Position.X < place - 0.1f);
    }

    /// <param name="speed">In units a second. Clouds are quick, and wait meanwhile.</param>
    [Theory]
    [InlineData("Game_464", 0)]
    [InlineData("Game_467", 0.35f)]
    public void What_drifts_by_may_be_caught_while_the_host_asks_again(string scene, float speed)
    {
        using var tester = new Playtester(scene);
        var answer = tester.PlayToTurn(2).Right.Thing;
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        var place = answer.Position;
        tester.Host.Run(1);
        Assert.Equal(speed, place.X - answer.Position.X, 0.02f);

        tester.Pull(answer, place - 1.2f * Vector2.UnitY);
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    [Theory]
    [InlineData("Game_242")]
    [InlineData("Game_314")]
    public void A_finger_may_come_down_where_a_penguin_was_half_a_second_ago(string scene)
    {
        using var tester = new Playtester(scene);
        var aimedAt = tester.PlayToTurn(2).Right.Thing.Position;
        tester.Host.Run(0.45);
        tester.Host.TapAt(Camera.WorldToStage(aimedAt));
        tester.Host.Run(2);
        Assert.EndsWith("2:1", tester.AnswersByRound);
    }

    /// <param name="y">On the face of the child who stands on the stage.</param>
    [Theory]
    [InlineData(-1.8f, "")]
    [InlineData(-2, "1")]
    [InlineData(-2.2f, "")]
    public void Who_is_asked_for_the_nose_may_show_it_on_the_child_but_no_other_part(float y, string results)
    {
        using var tester = new Playtester("Game_543");
        tester.PlayToTurn(1);
        tester.Host.TapAt(Camera.WorldToStage(new(6.6f, y)));
        tester.Host.Run(0.5);
        Assert.Equal(results, tester.Results);
    }

    [Fact]
    public void Who_has_counted_one_shelf_goes_straight_on_with_the_other()
    {
        using var tester = new Playtester("EE_Game_018");
        tester.PlayToTurn(1);
        var (left, right) = ((EEGame18_ChallengeController)tester.Game).referenceShapeData[0];
        foreach (var bear in left.Concat(right))
        {
            tester.Touch(bear);
            tester.Host.Run(0.4);
        }
        Assert.All(right, bear => Assert.True(bear.Part(OptionPart.Mark).Active));
    }

    [Fact]
    public void A_finger_may_slide_on_to_the_answer_and_touch_each_thing_as_it_is_named()
    {
        using var tester = new Playtester("Game_408");
        var turn = tester.PlayToTurn(1);
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        // The mouse is named first.
        tester.Host.Run(0.3);
        tester.Tap(tester.Game.OptionObject(0));
        Assert.Equal("", tester.Answers);

        tester.AwaitTurn();
        tester.Pull(turn.Wrong!.Thing, turn.Right.Thing.Position);
        Assert.Equal("1", tester.Results);
    }

    [Theory]
    [InlineData("Game_622")]
    [InlineData("Game_1622")]
    public void A_card_beside_the_alphabet_book_is_not_wrong_while_the_host_still_asks(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2 && StaticGameValues.CanClickGameOptions);
        Assert.False(tester.Course.AwaitsAnswer);
        var before = tester.Results;
        tester.Touch(tester.Options(right: false)[0]);
        tester.Host.Run(4);
        Assert.Equal(before, tester.Results);
    }

    [Fact]
    public void Who_touches_the_friends_while_a_book_tells_of_them_has_not_answered()
    {
        using var tester = new Playtester("Game_625");
        var friend = tester.PlayToTurn(1).Wrong!.Thing;
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(0, 3.5f)));
        tester.Host.Run(0.5);
        tester.Tap(friend);
        Assert.Equal("", tester.Results);

        tester.AwaitTurn();
        tester.Tap(friend);
        Assert.Equal("0", tester.Results);
    }

    [Fact]
    public void A_letter_in_the_soup_may_be_read_in_passing_and_numbers_be_found_while_the_host_explains()
    {
        using var tester = new Playtester("Game_937");
        tester.PlayToTurn(2);
        var (before, turns) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1]);
        tester.Touch(turns[0].Wrong!.Thing);
        tester.Host.Run(0.5);
        tester.Perform(turns[0].Right);
        tester.Host.Run(2);
        Assert.Equal(before, tester.Results);

        tester.Perform(turns[^1].Right);
        Assert.Equal(before + "0", tester.Results);
        foreach (var turn in turns.Skip(1))
            tester.Perform(turn.Right);
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 9);
    }

    [Fact]
    public void Who_strokes_the_monster_in_the_end_has_not_answered_once_more()
    {
        using var tester = new Playtester("Game_610");
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);
        var before = tester.Answers;
        tester.Host.Drag(new Vector2(600, 440), new Vector2(680, 450));
        tester.Host.Run(1);
        Assert.Equal(before, tester.Answers);
    }

    /// <param name="readsFirst">Whether her finger has gone along all of them just before.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void She_who_picks_two_at_once_in_a_check_up_has_picked_both(bool readsFirst)
    {
        using var tester = new Playtester("EE_Game_1010");
        tester.PlayToTurn(1);
        var read = tester.Game.Options.Select(option => option.interactionObject).Where(_ => readsFirst);
        foreach (var answer in read.Concat(tester.Options(right: true)).ToArray())
        {
            tester.Touch(answer);
            tester.Host.Run(0.5);
        }
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    /// <param name="isAsking">Whether the host has yet to ask to the end.</param>
    /// <param name="slip">Whether her finger has come to a wrong one first.</param>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Both_answers_of_a_check_up_may_be_picked_while_it_asks_or_after_a_slip(bool isAsking, bool slip)
    {
        using var tester = new Playtester("EE_Game_010");
        tester.PlayToTurn(isAsking ? 1 : 2);
        if (isAsking)
        {
            tester.PlayUntil(() => tester.Game.ChallengeId == 2);
            tester.Host.Run(3.5);
        }
        Assert.NotEqual(isAsking, tester.Course.AwaitsAnswer);
        foreach (var answer in tester.Options(right: false).Take(slip ? 1 : 0).Concat(tester.Options(right: true)))
        {
            tester.Touch(answer);
            tester.Host.Run(0.5);
        }
        tester.Host.RunUntil(() => tester.Results == "1111", within: 6);
    }

    /// <summary>He calls all four by their names whenever he asks.</summary>
    [Theory]
    [InlineData(2, "11")]
    [InlineData(3, "")]
    public void Who_touches_two_rhymes_on_their_names_has_picked_them_and_three_are_only_read(
        int touches,
        string results
    )
    {
        using var tester = new Playtester("EE_Game_004");
        tester.PlayToTurn(1);
        var touched = tester.Options(right: true).Concat(tester.Options(right: false)).Take(touches).ToList();
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer, within: 12);
        var start = Clock.Time;
        foreach (var (index, option) in tester.Game.Options.Index())
        {
            tester.Host.RunUntil(() => Clock.Time > start + 0.7 + index);
            if (touched.Contains(option.interactionObject))
                tester.Touch(option.interactionObject);
        }
        tester.Host.Run(7);
        Assert.Equal(results, tester.Results);
    }

    [Fact]
    public void Who_carries_both_crates_to_the_scales_has_yet_to_choose_one()
    {
        var scales = new Vector2(0, 2.4f);
        using var tester = new Playtester("EE_Game_1008");
        tester.PlayToTurn(2);
        var (before, heavy) = (tester.Results, tester.Options(right: true).Single());
        tester.Pull(heavy, scales);
        tester.Host.Run(0.7);
        tester.Pull(tester.Options(right: false).Single(), scales);
        tester.Host.Run(8);
        Assert.Equal(before, tester.Results);

        tester.Pull(heavy, scales);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    [Fact]
    public void Who_counts_the_candies_in_a_jar_has_yet_to_choose_one()
    {
        using var tester = new Playtester("EE_Game_1018");
        var turn = tester.PlayToTurn(2);
        var before = tester.Results;
        // Three are fewer.
        foreach (var x in (float[])[-3.5f, -2.4f, -1.4f])
        {
            tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, -0.1f)));
            tester.Host.Run(0.8);
        }
        tester.Host.Run(2);
        Assert.Equal(before, tester.Results);

        tester.Tap(turn.Right.Thing);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
    }

    [Fact]
    public void A_flower_that_is_let_go_between_two_vases_goes_into_the_right_one()
    {
        using var tester = new Playtester("Game_384");
        tester.PlayToTurn(2);
        tester.PlayUntil(() => ((Game_384_ChallengeController)tester.Game).HoldsFlower && tester.OpenTurn is not null);
        var (flower, vases) = (tester.OpenTurn!.Right.Thing, tester.Game.Options[0].targetObjData);
        var before = tester.Answers;

        tester.Drag(flower, (vases[0].targetObject!.Position + vases[1].targetObject!.Position) / 2);
        tester.Host.Run(1);
        Assert.Equal(before + " 1:1", tester.Answers);
    }

    [Theory]
    [InlineData("GP_Game_370", 2)]
    [InlineData("Game_112", 1)]
    [InlineData("Game_417", 4)]
    [InlineData("GP_Game_081", 2)]
    public void What_is_let_go_between_two_places_goes_to_the_free_one(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        var (move, neighbour) = (
            World.Find<AnswerKey>()!.Rounds[round - 1][0].Right,
            World.Find<AnswerKey>()!.Rounds[round - 1][1].Right
        );
        tester.Perform(neighbour);
        tester.AwaitTurn();

        // A little nearer to the one that is taken.
        tester.Drag(move.Thing, Vector2.Lerp(neighbour.Way!()[^1], move.Way!()[^1], 0.45f));
        tester.Host.Run(1);
        Assert.Equal(before + "11", tester.Results);
    }

    [Theory]
    [InlineData("Game_081", 1)]
    [InlineData("Game_194", 1)]
    [InlineData("GP_Game_603", 2)]
    public void What_is_let_go_short_of_its_place_does_not_push_another_off(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        var moves = World.Find<AnswerKey>()!.Rounds[round - 1].ConvertAll(turn => turn.Right);
        var (first, second) = (moves[0].Way!()[0], moves[1].Way!()[0]);
        tester.Perform(moves[1]);
        tester.AwaitTurn();
        tester.Drag(moves[0].Thing, Vector2.Lerp(second, first, 0.45f));
        foreach (var move in moves.Skip(2))
        {
            tester.AwaitTurn();
            tester.Perform(move);
        }
        Assert.Equal(before + "1", tester.Results);
    }

    /// <param name="x">Beside the socket.</param>
    /// <param name="y">Under it.</param>
    [Theory]
    [InlineData(0.87f, 0)]
    [InlineData(0, -1.2f)]
    public void Who_begins_a_word_with_its_last_letter_need_not_put_that_right_into_the_socket(float x, float y)
    {
        using var tester = new Playtester("Game_696");
        tester.PlayToTurn(1);
        var last = World.Find<AnswerKey>()!.Rounds[0][^2].Right;
        var socket = last.Way!()[^1];
        tester.Pull(last.Thing, socket + new Vector2(x, y));
        tester.Host.Run(1);
        Assert.Equal(socket, last.Thing.Position);
    }

    /// <summary>She rests halfway with each thing, and then carries it on.</summary>
    [Theory]
    [InlineData("Game_183")]
    [InlineData("Game_483")]
    [InlineData("Game_492")]
    public void What_is_let_go_halfway_takes_no_place_in_which_something_lies(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        foreach (var move in World.Find<AnswerKey>()!.Rounds[0].ConvertAll(turn => turn.Right))
        {
            tester.AwaitTurn();
            if (move.Way is { } way)
                tester.Drag(move.Thing, Vector2.Lerp(move.Thing.Position, way()[^1], 0.5f));
            tester.Perform(move);
            tester.Host.Run(1);
        }
        Assert.Equal("1", tester.Results);
    }

    /// <summary>She takes the first number out of its box, and lets go of it just before another.</summary>
    [Theory]
    [InlineData("Game_484", 530, 340)]
    [InlineData("Game_493", 600, 434)]
    public void A_number_that_only_touches_a_filled_box_goes_back_to_its_own(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0].ConvertAll(turn => turn.Right);
        foreach (var move in moves.SkipLast(1))
        {
            tester.AwaitTurn();
            tester.Perform(move);
            tester.Host.Run(1);
        }
        tester.Host.Drag(Camera.WorldToStage(moves[0].Way!()[^1]), new Vector2(x, y));
        tester.Host.Run(1);
        tester.Perform(moves[^1]);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>The host asks for the lower row, and she begins with the upper one.</summary>
    [Fact]
    public void Faces_go_into_the_row_that_has_room_and_may_be_moved_while_the_host_explains()
    {
        using var tester = new Playtester("GP_Game_348");
        var (game, turn) = (tester.Game, tester.PlayToTurn(3));
        var (lower, upper) = (turn.Right.Way!()[0], turn.Wrong!.Way!()[0]);
        tester.Perform(turn.Wrong);
        tester.Host.Run(1);
        foreach (var (face, row) in ((int, Vector2)[])[(2, upper), (3, upper), (0, lower), (1, lower)])
            tester.Pull(game.OptionObject(face), row);
        tester.Host.RunUntil(() => game.correctAnsGivenForCurrentChallenge == 2);
        tester.AwaitTurn();

        tester.Drag(game.OptionObject(2), Vector2.Lerp(lower, upper, 0.3f));
        Assert.Equal((3, 1), (game.correctAnsGivenForCurrentChallenge, game.wrongAnsGivenCount));
    }

    [Fact]
    public void She_who_would_rather_have_another_fruit_may_exchange_it_or_carry_it_back()
    {
        using var tester = Playing.At("Game_434", round: 5, out Game_434_ChallengeController game);
        var (strawberry, banana, pepper) = (game.OptionObject(0), game.OptionObject(5), game.OptionObject(4));
        var (before, shelf) = (tester.Results, strawberry.Position);
        tester.Tap(strawberry);
        tester.Host.Run(1.5);
        var plate = strawberry.Position;

        tester.Pull(banana, plate);
        tester.Host.Run(1.5);
        Assert.Equal((before + "11", shelf), (tester.Results, strawberry.Position));

        tester.Host.Drag(Camera.WorldToStage(plate), Camera.WorldToStage(shelf));
        tester.Host.Run(1);
        Assert.False(game.HasFruit);

        tester.Tap(pepper);
        tester.Host.Run(1.5);
        Assert.False(tester.Course.IsChallengeOver);
        tester.Tap(strawberry);
        tester.Host.RunUntil(() => tester.Course.IsChallengeOver);
    }

    /// <summary>She taps it to give it back.</summary>
    [Fact]
    public void Who_touches_the_fruit_on_her_plate_may_tap_another_in_its_place()
    {
        using var tester = Playing.At("Game_434", round: 5, out Game_434_ChallengeController game);
        var (strawberry, banana, before) = (game.OptionObject(0), game.OptionObject(5), tester.Results);
        var shelf = banana.Position;
        tester.Tap(banana);
        tester.Host.Run(1.5);

        tester.Host.TapAt(Camera.WorldToStage(banana.Position));
        Assert.True(game.HasFruit);
        tester.Tap(strawberry);
        tester.Host.Run(1.5);
        Assert.Equal((before + "11", shelf), (tester.Results, banana.Position));
    }

    [Fact]
    public void A_chick_may_be_put_right_while_the_host_still_explains()
    {
        using var tester = new Playtester("Game_186");
        tester.PlayToTurn(1);
        var (game, turns) = ((Game_186_ChallengeController)tester.Game, World.Find<AnswerKey>()!.Rounds[0]);
        tester.PlayUntil(() => tester.OpenTurn is { Wrong: not null });
        tester.Make(tester.OpenTurn!.Wrong!);
        tester.Host.RunUntil(() => game.IsButtonIn);
        tester.Host.Run(2);
        tester.Tap(game.HandleObj);
        tester.Host.RunUntil(() => tester.Results == "0");
        tester.Host.Run(2.5);

        tester.Make(turns[^2].Right);
        Assert.True(game.IsSettled(game.holes.Length - 1));
    }

    [Fact]
    public void What_is_handed_in_may_be_begun_while_the_host_asks_and_put_right_while_he_explains()
    {
        using var tester = new Playtester("Game_609");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        WaitForHost();
        tester.Perform(moves[0]);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Perform(moves[^1]);
        Assert.Equal(before + "0", tester.Results);

        WaitForHost();
        // Another press on the same is none.
        for (var presses = 0; presses < 3; presses++)
            tester.Perform(moves[^1]);
        foreach (var move in moves[1..])
            tester.Perform(move);
        Assert.Equal(before + "01", tester.Results);

        void WaitForHost()
        {
            tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
            tester.Host.Run(1);
        }
    }

    [Theory]
    [InlineData("Game_094")]
    [InlineData("GP_Game_211")]
    [InlineData("GP_Game_212")]
    [InlineData("GP_Game_341")]
    public void Whatever_is_carried_as_soon_as_the_host_speaks_stays_and_may_be_handed_in(string scene)
    {
        using var tester = new Playtester(scene);
        var key = World.Find<AnswerKey>()!;
        tester.PlayUntil(() =>
            tester.Course.ChallengeId == key.FirstTurn && AudioMixer.Current.Latest(clip => clip.Leads) is not null
        );
        tester.Host.Run(1.2);
        Assert.False(tester.Course.AwaitsAnswer);
        foreach (var turn in key.Rounds[key.FirstTurn - 1])
        {
            tester.Perform(turn.Right);
            tester.Host.Run(0.5);
        }
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_bridge_that_is_led_elsewhere_while_the_host_explains_stays_there()
    {
        using var tester = new Playtester("Game_383");
        var turn = tester.PlayToTurn(1);
        tester.Perform(turn.Wrong!);
        tester.Host.Run(0.5);
        tester.Perform(turn.HandIn!);
        tester.Host.Run(2);
        tester.Perform(turn.Right);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Host.Run(0.5);
        tester.Perform(turn.HandIn!);
        Assert.Equal("01", tester.Results);
    }

    /// <summary>
    /// There is none yet, or it leads to a wrong island. From the right one, it is not called away by a carrot.
    /// </summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_bridge_goes_to_the_number_that_she_touches_and_may_be_handed_in_at_once(
        bool? isRight,
        bool touchesRight
    )
    {
        using var tester = new Playtester("Game_383");
        var turn = tester.PlayToTurn(1);
        if (isRight is not null)
            tester.Perform(isRight.Value ? turn.Right : turn.Wrong!);
        tester.Host.Run(0.5);
        var island = (touchesRight ? turn.Right : turn.Wrong!).Way!()[^1];
        tester.Host.TapAt(Camera.WorldToStage(island + (touchesRight ? new Vector2(1, 1) : Vector2.Zero)));
        tester.Host.Run(0.3);
        tester.Perform(turn.HandIn!);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Who_hands_in_the_old_way_before_another_is_asked_for_is_only_told_of_that()
    {
        using var tester = new Playtester("Game_310");
        tester.PlayToTurn(4);
        var (game, split) = ((CoconutController)tester.Game, World.Find<AnswerKey>()!.Rounds[3]);
        tester.PlayUntil(() => tester.Course.ChallengeId == 5 && StaticGameValues.CanClickGameOptions);
        var before = tester.Results;
        foreach (var turn in split)
        {
            tester.Perform(turn.Right);
            tester.Host.Run(0.5);
        }
        Assert.Equal((before, 5), (tester.Results, game.leftCount + game.rightCount));

        tester.AwaitTurn();
        tester.Perform(split[^1].Right);
        Assert.Equal(before + "0", tester.Results);
    }

    [Theory]
    [InlineData("Game_138", 1)]
    [InlineData("Game_211", 2)]
    [InlineData("Game_345", 4)]
    [InlineData("Game_379", 3)]
    [InlineData("Game_498", 4)]
    [InlineData("Game_564", 2)]
    [InlineData("GP_Game_211", 2)]
    [InlineData("GP_Game_377", 3)]
    public void What_is_right_stays_after_a_mistake_and_may_be_finished_while_the_host_explains(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.OpenTurn is { } turn && turn == World.Find<AnswerKey>()!.Rounds[round - 1][^2]);
        var (before, last, handIn) = (tester.Results, tester.OpenTurn!, World.Find<AnswerKey>()!.Rounds[round - 1][^1]);
        if (last is { HandIn: not null, Wrong: { } wrong })
            tester.Perform(wrong);
        tester.Host.Run(0.5);
        tester.Perform(handIn.Right);
        Assert.Equal(before + "0", tester.Results);

        tester.Host.Run(1.5);
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Perform(last.Right);
        tester.Host.Run(1);
        tester.Perform(handIn.Right);
        tester.Host.Run(1);
        Assert.Equal(before + "01", tester.Results);
    }

    [Theory]
    [InlineData("Game_346")]
    [InlineData("Game_379")]
    public void What_she_has_pulled_at_before_the_host_explains_can_be_added_and_handed_in(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.OpenTurn is { } turn && turn == World.Find<AnswerKey>()!.Rounds[1][^2]);
        var (before, last, button) = (tester.Results, tester.OpenTurn!.Right, tester.Game.OptionObject(0));
        var (from, to) = (Camera.WorldToStage(last.Thing.Position), Camera.WorldToStage(last.Way!()[^1]));
        tester.Host.Tap(button);
        Assert.False(StaticGameValues.CanClickGameOptions);
        tester.Host.Loop.Input.PointerDown(from);
        tester.Host.Step();
        tester.Host.Loop.Input.PointerMove(to);
        tester.Host.Run(1);
        tester.Host.Loop.Input.PointerUp(to);
        tester.Host.Run(0.5);

        tester.Tap(button);
        tester.Host.Run(0.5);
        Assert.Equal(before + "01", tester.Results);
    }

    [Fact]
    public void Who_touches_what_is_missing_before_she_hands_in_is_told_to_carry_it()
    {
        using var tester = new Playtester("Game_498");
        tester.PlayToTurn(2);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        tester.Perform(moves[0]);
        tester.Host.Run(1);
        for (var tries = 0; tries < 3; tries++)
        {
            tester.Touch(moves[1].Thing);
            tester.Host.Run(0.5);
            heard.Clear();
            tester.Perform(moves[^1]);
            tester.Host.Run(3);
            Assert.Equal(["Keep your finger on it, and carry it over."], heard);
        }
        Assert.Equal(before, tester.Results);

        // Now she knows how, and one more is missing.
        tester.Perform(moves[1]);
        tester.Host.Run(1);
        tester.Perform(moves[^1]);
        Assert.Equal(before + "0", tester.Results);
    }

    [Fact]
    public void The_green_button_takes_a_press_while_the_host_names_it()
    {
        using var tester = new Playtester("Game_626");
        tester.PlayToTurn(4);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[3].ConvertAll(turn => turn.Right));
        foreach (var move in moves[..3])
            tester.Perform(move);
        tester.Host.Run(1);
        Assert.False(tester.Course.AwaitsAnswer);

        tester.Perform(moves[3]);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Her finger goes ahead of the bus, and lets go as it touches what waits at the end.</summary>
    [Theory]
    [InlineData("Game_931")]
    [InlineData("GP_Game_900")]
    public void A_bus_may_be_led_along_the_road_while_the_host_still_asks(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        var before = tester.Results;
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        var way = World.Find<AnswerKey>()!.Rounds[2][0].Right.Way!();
        tester.Host.Drag([.. way.Skip(1).SkipLast(2).Select(point => Camera.WorldToStage(point))]);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 1);
    }

    /// <summary>She has done what was asked for, and need not know that somebody waits further on.</summary>
    [Fact]
    public void A_bus_that_has_passed_the_school_drives_on_to_its_stop()
    {
        using var tester = new Playtester("Game_931");
        var way = tester.PlayToTurn(2).Right.Way!();
        tester.Host.Drag([.. way.TakeWhile(point => point.X < 1.2f).Select(point => Camera.WorldToStage(point))]);
        Assert.Equal("1", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "11", within: 5);
    }

    /// <summary>She begins with the thumb, as many do.</summary>
    [Fact]
    public void Fingers_may_be_raised_in_any_order_and_counted()
    {
        using var tester = Playing.At("Game_345", round: 3, out FingerController game);
        var (before, hand) = (tester.Results, game.hand);
        foreach (var finger in (int[])[4, 0])
            tester.Tap(hand.closeFingers[finger]);
        // One may also be pushed up.
        tester.Pull(hand.closeFingers[1], hand.closeFingers[1].Position + Vector2.UnitY);
        tester.Host.Run(1);
        foreach (var finger in (int[])[4, 0, 1])
            tester.Tap(hand.openFingers[finger]);
        tester.Host.Run(3);

        tester.Tap(game.OptionObject(0));
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 2);
    }

    [Fact]
    public void Two_answers_that_are_found_quickly_after_a_wrong_one_both_count()
    {
        using var tester = new Playtester("Game_171");
        tester.PlayToTurn(3);
        var (before, right) = (tester.Results, tester.Options(right: true));
        foreach (var option in (SceneObject[])[tester.Options(right: false)[0], .. right])
        {
            tester.Touch(option);
            tester.Host.Run(0.6);
        }
        tester.Host.RunUntil(() => tester.Course.IsChallengeOver, within: 9);
        Assert.Equal(before + "11", tester.Results);
    }

    [Fact]
    public void Who_runs_a_finger_along_an_animal_measures_it_and_still_means_the_other()
    {
        using var tester = new Playtester("Game_221");
        var (right, wrong) = (tester.PlayToTurn(1).Right.Thing, tester.OpenTurn!.Wrong!.Thing);
        tester.Tap(right);
        tester.AwaitTurn();
        var middle = wrong.Require<Collider>().Bounds.Center;
        tester.Host.Drag([.. new[] { -1, 0, 1 }.Select(x => Camera.WorldToStage(middle + Vector2.UnitX * x))]);
        tester.Tap(tester.Game.OptionObject(0));
        Assert.Equal("1", tester.Results);
    }

    /// <summary>They went on board one after the other.</summary>
    [Fact]
    public void What_is_brought_to_the_boat_of_the_story_and_not_to_a_place_goes_to_the_next()
    {
        using var tester = new Playtester("Game_323");
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0].Take(4).Select(turn => turn.Right).ToArray();
        foreach (var animal in moves[..3])
        {
            tester.Pull(animal.Thing, new Vector2(-3.6f, 0));
            tester.Host.Run(1);
        }
        tester.Perform(moves[3]);
        Assert.Equal("1", tester.Results);
    }

    /// <param name="x">Beside the wrong place, and on it.</param>
    [Theory]
    // A juice box, which belongs in the bin, below a tub.
    [InlineData("Game_583", 1, 1, -2.6f, -1.4f, "")]
    [InlineData("Game_583", 1, 1, -3.4f, -0.3f, "0")]
    // A small duck beside a big one on the pond, and then at the house.
    [InlineData("Game_157", 1, 1, 2.4f, -2.2f, "")]
    [InlineData("Game_157", 1, 1, 2.4f, 0.3f, "0")]
    // A jar on its way to the shade, and in the sun.
    [InlineData("Game_429", 5, 0, 0.5f, -2.5f, "")]
    [InlineData("Game_429", 5, 0, 1.3f, -2.9f, "0")]
    public void What_is_let_go_beside_a_wrong_place_is_not_there(
        string scene,
        int round,
        int option,
        float x,
        float y,
        string results
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        tester.Pull(tester.Game.OptionObject(option), new Vector2(x, y));
        tester.Host.Run(1);
        Assert.Equal(before + results, tester.Results);
    }

    [Fact]
    public void A_finger_may_pass_over_the_other_pot_to_the_flower_that_she_has_sown()
    {
        using var tester = new Playtester("Game_267");
        tester.PlayToTurn(4);
        var before = tester.Results;
        foreach (var right in (bool[])[false, true])
        {
            tester.Touch(tester.Options(right)[0]);
            tester.Host.Run(0.5);
        }
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 4);
    }

    /// <summary>Even rounds are made for taps on the word, and odd ones for the ball. The other way is early, too.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void A_word_may_be_found_with_a_ball_or_a_tap_while_it_is_asked_for(int round)
    {
        using var tester = new Playtester("Game_635");
        tester.PlayToTurn(round - 1);
        tester.PlayUntil(() => tester.Game.ChallengeId == round);
        tester.Host.Run(1);
        var (ball, board) = (tester.Game.OptionObject(0), tester.Options(right: true)[^1]);
        var before = tester.Results;
        if (round % 2 == 0)
            tester.Host.Drag(Camera.WorldToStage(ball.Position), Camera.WorldToStage(board.Position));
        else
            tester.Host.TapAt(Camera.WorldToStage(board.Position));
        Assert.False(tester.Course.AwaitsAnswer);

        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void The_ring_on_which_a_hoop_floats_may_be_taken_for_it()
    {
        using var tester = new Playtester("Game_635");
        var move = tester.PlayToTurn(1).Right;
        tester.Pull(move.Thing, move.Onto!.Position - new Vector2(0, 2.5f));
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Who_has_found_one_of_two_stories_is_led_on_to_the_other()
    {
        using var tester = new Playtester("Game_624");
        tester.PlayToTurn(3);
        foreach (var story in (int[])[0, 1])
        {
            tester.Tap(tester.Game.OptionObject(story));
            tester.Host.Run(4);
        }
        Assert.Equal("111", tester.Results);
    }

    [Fact]
    public void The_stop_sign_in_the_corner_is_an_answer_while_the_host_asks_at_a_red_light()
    {
        using var tester = new Playtester("Game_286");
        tester.PlayUntil(() => tester.Course is { ChallengeId: 2, IsChallengeOver: false });
        tester.Host.Run(0.5);
        for (var touch = 0; touch < 2; touch++)
        {
            tester.Host.Tap(StopButtonController.Instance!.stopButton);
            tester.Host.Run(0.5);
        }
        tester.Host.Run(4);
        Assert.Equal("11", tester.Results);
    }

    [Fact]
    public void A_thing_may_be_turned_by_taps_on_its_arrow()
    {
        using var tester = new Playtester("Game_431");
        var handle = tester.PlayToTurn(1).Right.Thing;
        // One more than it takes.
        for (var tap = 0; tap < 3; tap++)
        {
            tester.Host.TapAt(Camera.WorldToStage(handle.Position));
            tester.Host.Run(1);
        }
        tester.Drag(0, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }

    [Theory]
    [InlineData("Game_117")]
    [InlineData("Game_138")]
    [InlineData("Game_212")]
    [InlineData("Game_247")]
    [InlineData("Game_361")]
    [InlineData("Game_370")]
    [InlineData("Game_495")]
    [InlineData("GP_Game_186")]
    [InlineData("GP_Game_183", 4)]
    public void Who_has_done_it_all_and_forgets_the_button_is_right(string scene, int round = 1)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.OpenTurn is { } turn && turn == World.Find<AnswerKey>()!.Rounds[round - 1][^1]);
        var before = tester.Results;
        tester.Host.RunUntil(() => tester.Results != before, 90);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>
    /// A tap on what is picked takes it back, and a first pick gives way to another rhyme by itself, as two do to two others.
    /// Whoever goes along the pictures has not chosen yet.
    /// </summary>
    [Theory]
    [InlineData(4, 5, 1, 2, 3)]
    [InlineData(4, 1, 5, 1, 2, 3)]
    [InlineData(4, 5, 6, 5, 6, 1, 2, 3)]
    [InlineData(4, 1, 2, 4, 5, 6)]
    [InlineData(5, 0, 0, 2, 1, 4)]
    [InlineData(5, 0, 1, 2, 3, 4)]
    public void Who_thinks_again_has_picked_what_fits_in_the_end(int round, params int[] taps)
    {
        using var tester = new Playtester("Game_433");
        tester.PlayToTurn(round);
        foreach (var option in taps)
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(1);
        }
        Assert.True(tester.Course.IsChallengeOver);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>The iguana is picked, and the igloo starts like it.</summary>
    [Fact]
    public void She_who_mends_a_pair_while_the_host_explains_what_was_wrong_is_right()
    {
        using var tester = new Playtester("Game_432");
        tester.PlayToTurn(5);
        var before = tester.Results;
        tester.Tap(tester.Game.OptionObject(0));
        tester.Tap(tester.Game.OptionObject(3));
        Assert.Equal((before + "10", false), (tester.Results, tester.Course.AwaitsAnswer));

        tester.Touch(tester.Game.OptionObject(1));
        tester.Host.RunUntil(() => tester.Results == before + "101", within: 6);
    }

    [Fact]
    public void What_she_has_sorted_may_be_tapped_for_the_answer()
    {
        using var tester = Playing.At("Game_343", round: 3, out Game343_ChallengeOverride game);
        tester.PlayUntil(() => game.draggedComplete);
        tester.AwaitTurn();
        var before = tester.Results;
        tester.Tap(game.LeftTargetObj[0]);
        tester.Tap(game.RightTargetObj[0]);
        tester.Host.Run(1);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>The finger is on the first card then, and a place is free beside that.</summary>
    [Fact]
    public void A_second_card_may_be_let_go_where_the_first_one_hangs()
    {
        using var tester = new Playtester("GP_Game_633");
        tester.PlayToTurn(3);
        var before = tester.Results;
        foreach (var card in tester.Options(right: true))
        {
            tester.AwaitTurn();
            tester.Pull(card, new Vector2(0, 2.1f));
            tester.Host.Run(1);
        }
        Assert.Equal(before + "11", tester.Results);
    }

    [Fact]
    public void The_crown_that_is_to_be_tapped_may_be_carried_to_the_frog()
    {
        using var tester = new Playtester("Game_479");
        tester.PlayUntil(() => tester.IsEnding);
        var crowning = World.Find<AnswerKey>()!.Ending[0];
        tester.Host.RunUntil(() => crowning.When!());
        tester.Pull(crowning.Right.Thing, Vector2.Zero);
        tester.Host.Run(1);
        Assert.True(crowning.Right.Thing.Position.Y > 1);
    }

    [Fact]
    public void What_a_tap_puts_away_may_be_carried_there()
    {
        using var tester = new Playtester("Game_603");
        tester.PlayUntil(() => tester is { IsEnding: true, OpenTurn: not null });
        var egg = tester.OpenTurn!.Right.Thing;
        var (shelf, basket) = (egg.Position, new Vector2(0, -2.4f));
        tester.Pull(egg, shelf + new Vector2(0, 1.2f));
        tester.Host.Run(1);
        Assert.Equal(shelf, egg.Position);

        tester.Pull(egg, basket);
        tester.Host.Run(1);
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
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        tester.Host.Run(2);
        Assert.Equal("", tester.Answers);

        tester.Host.TapAt(Camera.WorldToStage(new Vector2(rightX, rightY)));
        tester.Host.RunUntil(() => tester.Answers != "", within: 2);
        Assert.Equal("1", tester.Results);
    }

    [Theory]
    [InlineData("GP_Game_393")]
    [InlineData("GP_Game_064")]
    public void What_was_only_to_be_chosen_may_be_carried_to_its_place_at_once(string scene)
    {
        using var tester = new Playtester(scene);
        var chosen = tester.PlayToTurn(2).Right.Thing;
        tester.Pull(chosen, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        tester.Host.RunUntil(() => tester.Results == "11", within: 2);
    }

    [Fact]
    public void What_is_carried_to_its_place_while_the_host_asks_to_choose_it_is_there_when_he_has_finished()
    {
        using var tester = new Playtester("GP_Game_393");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        tester.Host.Run(1);
        tester.Pull(tester.Game.OptionObject(0), tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        Assert.Equal("", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    [Fact]
    public void A_brick_that_is_held_beside_the_possum_is_no_mistake()
    {
        using var tester = Playing.At("Game_427", round: 2, out Game_427ChallengeController game);
        var before = tester.Results;
        tester.Pull(game.OptionObject(0), game.PossumPlatform.Position + Vector2.UnitY);
        tester.Host.Run(1);
        Assert.False(tester.Course.AwaitsAnswer);
        tester.AwaitTurn();
        Assert.Equal(before, tester.Results);
    }

    /// <summary>Two and three dots are asked for, and she has six.</summary>
    [Fact]
    public void A_brick_too_many_may_be_made_up_for_on_the_other_side_of_the_balance()
    {
        using var tester = Playing.At("Game_427", round: 3, out Game_427ChallengeController game);
        var before = tester.Results;
        SceneObject[] bricks =
        [
            .. game
                .Options.Select(option => option.interactionObject)
                .OrderBy(brick => brick.Require<Game_427InteractionManager>().WeightValueOfObj),
        ];
        foreach (var brick in bricks[^2..])
        {
            tester.Pull(brick, game.WeightPlatform.Position + Vector2.UnitY);
            tester.Host.Run(1.5);
        }
        tester.Pull(bricks[0], game.PossumPlatform.Position + Vector2.UnitY);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
        Assert.Equal(game.WeightPlatform.Position.Y, game.PossumPlatform.Position.Y, 0.01f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_sock_that_is_laid_on_another_or_matches_it_takes_its_place(bool isLaid)
    {
        using var tester = Playing.At("GP_Game_169", round: 4, out GP_Game_169_OverrideScript game);
        var (before, turns) = (tester.Results, World.Find<AnswerKey>()!.Rounds[3]);
        foreach (var move in (Move[])[turns[0].Right, turns[1].Wrong!])
        {
            tester.Perform(move);
            tester.Host.Run(1);
        }
        var match = turns[1].Right.Thing;
        if (isLaid)
            tester.Pull(match, game.targetObject[1].Position);
        else
            tester.Touch(match);
        tester.Host.Run(1);
        tester.Touch(game.activeGreenButton);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void A_rock_that_is_refused_may_be_carried_on_while_the_host_explains()
    {
        using var tester = new Playtester("Game_210");
        var turn = tester.PlayToTurn(1);
        var (rock, eater) = (turn.Right.Thing, turn.Right.Way!()[^1]);
        tester.Make(turn.Wrong!);
        tester.Host.Run(0.5);
        // Who only touches it has not carried it.
        tester.Touch(rock);
        tester.Pull(rock, eater);
        Assert.Equal("01", tester.Results);
    }

    [Theory]
    [InlineData("Game_081", "1")]
    [InlineData("Game_115", "11111")]
    // Treats on a tray, and numbers in a train.
    [InlineData("EE_Game_002", "11")]
    [InlineData("EE_Game_029", "11")]
    // Crystals in a door.
    [InlineData("Game_425", "1")]
    public void A_row_may_be_laid_while_the_host_asks_for_it(string scene, string results)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var before = tester.Results;
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        Assert.False(tester.Course.AwaitsAnswer);
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[1].TakeWhile(_ => !tester.Game.challengeCompleted))
            tester.Perform(turn.Right);
        Assert.Equal(before + results, tester.Results);
    }

    /// <summary>She has let go too early, over a crystal that lies right.</summary>
    [Fact]
    public void A_crystal_goes_into_the_gap_beside_it_and_not_onto_another()
    {
        using var tester = new Playtester("Game_425");
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0].ConvertAll(turn => turn.Right);
        tester.Perform(moves[0]);
        var (gap, door) = (moves[1].Way!()[^1], World.FindByName("stone doorway")!.Position);
        tester.Pull(moves[1].Thing, Vector2.Lerp(gap, door, 0.6f));
        Assert.Equal("1", tester.Results);
    }

    /// <summary>She knows the question from the round before. While aliens still come, she has not seen them all.</summary>
    [Theory]
    [InlineData(0.3, "")]
    [InlineData(2.7, "1")]
    public void Who_knows_what_will_be_asked_may_answer_just_before(double time, string result)
    {
        using var tester = new Playtester("EE_Game_007");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var before = tester.Results;
        tester.Host.Run(time);
        tester.Touch(tester.Options(right: true)[0]);
        tester.Host.Run(9);
        Assert.Equal(before + result, tester.Results);
    }

    [Fact]
    public void What_is_planted_once_more_where_the_same_grows_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_216");
        var move = tester.PlayToTurn(3).Right;
        var before = tester.Results;
        foreach (var _ in (int[])[1, 2])
        {
            tester.Make(move);
            tester.AwaitTurn();
        }
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>One for each butterfly that leaves, while the host still tells of that or as he helps with the first.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Cubes_may_be_taken_off_the_table_while_the_host_speaks(bool isHelped)
    {
        using var tester = new Playtester("GP_Game_372");
        var game = (GP_Game_372_ChallangeController)tester.Game;
        tester.PlayUntil(() => game.tableHandle.Active);
        var (row, pile) = (
            Camera.WorldToStage(game.ansCube[^1].Position),
            Camera.WorldToStage(game.dummyCollider.Position)
        );
        if (isHelped)
        {
            tester.AwaitTurn();
            tester.Host.RunUntil(() => !StaticGameValues.CanClickGameOptions, within: 20);
            tester.Host.Loop.Input.PointerDown(row);
            tester.Host.RunUntil(() => game.counter == 1, within: 5);
            tester.Host.Loop.Input.PointerMove(pile);
            tester.Host.Run(0.2);
            tester.Host.Loop.Input.PointerUp(pile);
        }
        else
            foreach (var _ in (int[])[1, 2])
            {
                tester.Host.Drag(row, pile);
                tester.Host.Run(0.5);
            }
        tester.Host.RunUntil(() => game.counter == 2, within: 1);
    }

    [Fact]
    public void The_classroom_may_be_tidied_while_the_host_tells_how()
    {
        using var tester = new Playtester("Game_633");
        var game = (Game_633_ChallengeController)tester.Game;
        tester.Host.RunUntil(() => game.IsAsking);
        var move = World.Find<AnswerKey>()!.Rounds[0][0];
        // What is wrong by then is no mistake yet.
        tester.Perform(move.Wrong!);
        tester.Perform(move.Right);
        Assert.True(game.IsAsking);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Pieces_that_are_brought_while_the_host_still_places_his_own_follow_it()
    {
        using var tester = new Playtester("GP_Game_350");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(2);
        foreach (var piece in tester.Game.Options.Skip(2))
            tester.Pull(piece.interactionObject, piece.targetObjData[0].targetObject!.Position);
        Assert.False(StaticGameValues.CanClickGameOptions);
        tester.Host.RunUntil(() => tester.Course.IsChallengeOver, within: 6);
    }

    [Fact]
    public void Who_writes_the_next_number_while_it_is_asked_for_is_not_shown_how()
    {
        using var tester = new Playtester("Game_489");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(2);
        var before = tester.Results;
        var moves = World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right);
        moves[..^1].ForEach(tester.Perform);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 5);
        tester.Perform(moves[^1]);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>In one round while the host reads the recipe out, and in another while he explains a mistake.</summary>
    [Theory, InlineData(2, false), InlineData(4, true)]
    public void Toppings_may_be_put_on_while_the_host_speaks(int round, bool errs)
    {
        using var tester = new Playtester("Game_393");
        var game = (Game_393_challengeController)tester.Game;
        tester.PlayUntil(() => game.ChallengeId == round && (tester.Course.AwaitsAnswer || !errs));
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        var turns = World.Find<AnswerKey>()!.Rounds[round - 1].SkipLast(1).ToList();
        var toppings = turns.ConvertAll(turn => turn.Right);
        if (errs)
            toppings.Insert(1, turns[0].Wrong!);
        foreach (var topping in toppings)
        {
            tester.Pull(topping.Thing, topping.Way!()[^1]);
            tester.Host.Run(0.2);
        }
        var finished = game.pizzaData[round - 1].correctPerspectivePizza;
        tester.Host.RunUntil(() => finished.Require<Collider>().Enabled, within: 1);
    }

    [Fact]
    public void A_topping_may_be_carried_back_from_her_own_pizza()
    {
        using var tester = new Playtester("Game_393");
        var game = (Game_393_challengeController)tester.Game;
        tester.PlayUntil(() => game is { isEndGame: true, canStartWaitForAnswer: true });
        var (topping, onPizza, pizza) = (game.toppings[0], game.endGameToppings[0], game.endGamePizzaCrust);
        tester.Pull(topping, pizza.Position);
        tester.Host.Run(1);
        Assert.True(onPizza.Active);

        tester.Pull(pizza, topping.Parent!.Position);
        tester.Host.Run(1);
        Assert.Equal((false, true, true), (onPizza.Active, topping.Active, game.canDragToppings));
    }

    /// <summary>The host takes out what does not belong, and she need not wait until he has said why.</summary>
    [Theory, InlineData("Game_495"), InlineData("Game_597"), InlineData("Game_609")]
    public void What_has_been_put_right_may_be_handed_in_at_once(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0];
        foreach (var move in moves.Select(turn => turn.Right).Prepend(moves[0].Wrong!))
            tester.Perform(move);
        Assert.Equal("0", tester.Results);

        tester.Host.Run(1.5);
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Perform(moves[^1].Right);
        Assert.Equal("01", tester.Results);
    }

    /// <summary>The ten belongs on the last car, which is empty, and the nine on the one before it.</summary>
    [Fact]
    public void A_number_that_is_put_on_its_own_car_is_no_answer_for_the_next()
    {
        using var tester = new Playtester("GP_Game_182");
        tester.PlayToTurn(4);
        var before = tester.Results;
        var cars = tester.Game.Options[1].targetObjData;
        foreach (var (car, result) in ((int, string)[])[(4, ""), (3, "0")])
        {
            tester.Pull(tester.Game.OptionObject(1), cars[car].targetObject!.Position - 0.3f * Vector2.UnitX);
            tester.Host.Run(1);
            Assert.Equal(before + result, tester.Results);
        }
    }

    /// <summary>She builds the sum, and only then gives an answer.</summary>
    [Theory]
    [InlineData("Game_337", 1, 0, -2.2f, 2.2f)]
    [InlineData("GP_Game_373", 2, 2, 2.4f, -2.4f)]
    public void A_number_that_is_laid_on_its_like_in_a_sum_is_no_answer(
        string scene,
        int round,
        int option,
        float like,
        float other
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        PullTo(like);
        Assert.Equal((before, true), (tester.Results, tester.Course.AwaitsAnswer));
        PullTo(other);
        Assert.Equal(before + "0", tester.Results);

        void PullTo(float x)
        {
            tester.Pull(tester.Game.OptionObject(option), new Vector2(x, 2.8f));
            tester.Host.Run(1);
        }
    }

    [Theory]
    [InlineData("Game_096")]
    [InlineData("Game_1150")]
    public void Who_has_counted_wrongly_need_not_lead_the_zebras_in_once_more(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester is { Course.ChallengeId: 2, OpenTurn.Wrong.Way: null });
        var (before, led) = (tester.Results, Led());

        tester.Tap(tester.Options(right: false)[0]);
        tester.Host.RunUntil(() => tester.Results == before + "0", within: 4);
        tester.AwaitTurn();
        Assert.Equal(led, Led());
        tester.Tap(tester.Options(right: true)[0]);
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 4);

        int Led() =>
            (
                tester.Game is PondQuestionManager pond
                    ? pond.zebraInWater
                    : ((STDGame_150_OverrideChallengeController)tester.Game).zebraInBarn
            ).Count(zebra => zebra.Active);
    }

    [Fact]
    public void Only_the_shells_that_are_mixed_up_go_back_to_the_sand()
    {
        using var tester = new Playtester("Game_117", Style.Mistakes);
        var game = (Game_117_OverrideController)tester.Game;

        tester.PlayUntil(() => game is { wrongSelectedOnce: true, canDrag: true });

        Assert.Single(game.opp_Objects[0], shell => shell.Active);
    }

    [Theory]
    [InlineData("GP_Game_111", 3, "01111")]
    [InlineData("Game_111", 4, "0111")]
    public void A_part_that_was_taken_too_early_may_be_followed_by_the_right_one_at_once(
        string scene,
        int round,
        string results
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == round && tester.Course.AwaitsAnswer);
        var (before, turns) = (tester.Results, World.Find<AnswerKey>()!.Rounds[round - 1]);

        tester.Perform(turns[1].Right);
        tester.Host.Run(1.5);
        Assert.False(tester.Course.AwaitsAnswer);
        foreach (var turn in turns)
            tester.Perform(turn.Right);

        Assert.Equal(before + results, tester.Results);
    }

    [Fact]
    public void A_pattern_may_be_mended_while_the_host_explains_but_not_handed_in_again_as_it_is()
    {
        using var tester = Playing.At("Game_183", round: 1, out Game_183_ChallengeController game);
        foreach (var (hole, kind) in new[] { 0, 1, 0, 1, 0, 1, 0, 0 }.Index())
            tester.Drag(kind, game.holes[hole].Position);
        tester.Tap(game.goldCheck.Owner);
        tester.Host.Run(1);
        tester.Touch(game.goldCheck.Owner);
        Assert.Equal("0", tester.Results);

        tester.Pull(game.OptionObject(1), game.holes[^1].Position);
        tester.Touch(game.goldCheck.Owner);
        Assert.Equal("01", tester.Results);
    }

    [Fact]
    public void Who_is_told_to_tap_the_star_may_tap_the_starfish()
    {
        using var tester = Playing.At("Game_183", round: 1, out Game_183_ChallengeController game);
        foreach (var hole in game.holes)
            tester.Drag(1, hole.Position);
        tester.Answer(Move.Tap(game.goldCheck.Owner));
        tester.Touch(game.OptionObject(1));
        tester.Host.Run(0.2);
        Assert.False(tester.Course.AwaitsAnswer);
    }

    [Fact]
    public void Pears_may_be_brought_to_the_box_that_tells_how_many_are_wanted()
    {
        using var tester = new Playtester("GP_Game_247");
        tester.PlayToTurn(2);
        var game = (Game_247_ChallengeController)tester.Game;
        for (var pear = 0; pear < game.noOfObjectsToDrag[1]; pear++)
            tester.Drag(pear, game.box.Center);
        tester.Tap(game.greenButtonCollider.Owner);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }

    /// <param name="x">Between two places of the machine, and on one of them.</param>
    [Theory]
    [InlineData("Game_120", 0, 2.1f)]
    [InlineData("Game_120", -0.65f, 2.1f)]
    [InlineData("Game_696", 0, 1.3f)]
    [InlineData("Game_696", 3.1f, 1.3f)]
    public void What_is_all_let_go_on_one_spot_of_a_machine_is_lined_up_by_it(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0].ConvertAll(turn => turn.Right);
        foreach (var move in moves.SkipLast(1))
            tester.Pull(move.Thing, new Vector2(x, y));
        tester.Host.Run(0.5);
        tester.Touch(moves[^1].Thing);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_shape_that_is_put_right_while_the_host_explains_takes_the_place_of_the_wrong_one()
    {
        using var tester = Playing.At("Game_120", round: 1, out Game120_ChallengeConOverrideScript game);
        var turns = World.Find<AnswerKey>()!.Rounds[0];
        foreach (var turn in turns.Take(Game120_ChallengeConOverrideScript.Slots))
            tester.Perform(turn.Wrong ?? turn.Right);
        tester.Touch(game.CheckBtn);
        tester.Host.Run(1);
        tester.Perform(turns[^2].Right);
        tester.Host.Run(1);
        tester.Touch(game.CheckBtn);
        Assert.Equal("01", tester.Results);
    }

    [Fact]
    public void A_card_that_is_put_onto_another_changes_places_with_it()
    {
        using var tester = Playing.At("Game_578", round: 5, out Override_Game_578_ChallengeController game);
        SceneObject[] cards = [game.OptionObject(0), game.OptionObject(1)];
        Vector2[] places = [.. game.answerData.Take(2).Select(data => data.name.Position)];
        tester.Pull(cards[0], places[0]);
        tester.Pull(cards[1], places[1]);
        tester.Host.Run(1);
        tester.Pull(cards[0], places[1]);
        tester.Host.Run(1);
        Assert.All(cards.Zip(places.Reverse()), pair => Assert.Equal(pair.Second.X, pair.First.Position.X, 0.1f));
    }

    [Fact]
    public void The_shell_and_the_number_that_the_host_asks_for_may_be_given_before_he_has_finished()
    {
        using var tester = new Playtester("GP_Game_484");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var moves = World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right);
        WaitFor("How many crabs");
        tester.Touch(moves[0].Thing);
        Assert.Equal("1", tester.Results);
        WaitFor("There were ten");
        tester.Pull(moves[1].Thing, moves[1].Way!()[^1]);
        Assert.Equal("11", tester.Results);

        void WaitFor(string words)
        {
            tester.Host.RunUntil(
                () => AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name.StartsWith(words) == true,
                within: 20
            );
            tester.Host.Run(0.5);
        }
    }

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

    [Fact]
    public void The_numbers_of_a_sum_stay_in_the_boxes_into_which_she_puts_them()
    {
        using var tester = Playing.At("GP_Game_601", round: 3, out Override_GP_Game_601_ChallangeController game);
        foreach (var (number, box) in ((int, int)[])[(16, 2), (14, 1), (2, 0)])
            tester.Answer(Move.Drag(game.OptionObject(number), game.frames[box]));

        Assert.EndsWith("111", tester.Results);
        Assert.Equal(
            ((int[])[2, 14, 16]).Select(number => game.OptionObject(number).Picture().Sprite),
            game.numberInEquation[2].NumberInsideEquation.Select(number => number.Picture().Sprite)
        );
    }

    [Fact]
    public void She_who_takes_the_next_animal_at_once_hears_where_it_belongs()
    {
        using var tester = new Playtester("Game_069");
        tester.Perform(tester.PlayToTurn(1).Right);
        tester.Host.Run(1.2);
        tester.Pull(tester.Game.OptionObject(1), new Vector2(-3, 1));
        Assert.StartsWith("Put the bird on top", AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);
    }

    [Fact]
    public void An_animal_is_in_no_wrong_place_before_the_host_has_told_which_is_right()
    {
        using var tester = new Playtester("Game_069");
        tester.PlayToTurn(1);
        var wrong = tester.Game.Options[3].targetObjData[0].targetObject!.Position;
        tester.Drag(2, wrong);
        Assert.Equal("", tester.Results);
        tester.Host.Run(5);
        tester.Drag(2, wrong);
        Assert.Equal("0", tester.Results);
    }

    /// <summary>Two and three make five. Once that is written, it is wrong in any other box.</summary>
    [Fact]
    public void Who_is_asked_for_the_total_may_put_it_into_the_first_free_box()
    {
        using var tester = Playing.At("Game_613", round: 1, out Override_Game_613_ChallangeController game);
        foreach (var _ in (int[])[1, 2])
        {
            tester.AwaitTurn();
            tester.Drag(4, game.AnswerBoxSpriteRenderer[0].Owner.Position);
        }
        Assert.Equal("10", tester.Results);
        Assert.Equal([false, false, true], game.AnswerBoxNumberSpriteRenderer.Select(number => number.Owner.Active));
    }

    [Fact]
    public void The_next_fish_may_be_brought_while_the_last_one_of_a_round_is_praised()
    {
        using var tester = new Playtester("Game_207");
        tester.Perform(tester.PlayToTurn(2).Right);
        var (earlier, next) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1][1].Right);
        tester.Host.Run(1.5);
        tester.Pull(next.Thing, next.Onto!.Position);
        tester.Host.RunUntil(() => tester.Results != earlier);
        Assert.Equal(earlier + "1", tester.Results);
    }

    [Fact]
    public void Burgers_that_are_brought_while_the_host_speaks_are_eaten_one_after_another()
    {
        using var tester = new Playtester("Game_953");
        var game = (BurgerGameChallengeController)tester.Game;
        tester.Perform(tester.PlayToTurn(2).Right);
        tester.Host.Run(3);
        var (rabbit, cat, lion) = (game.Targetobjects[0], game.Targetobjects[1], game.Targetobjects[2]);

        tester.Pull(game.OptionObject(2), lion.Position);
        tester.Pull(game.OptionObject(3), rabbit.Position);
        // She thinks again.
        tester.Pull(game.OptionObject(3), cat.Position);
        tester.Host.RunUntil(() => game.ChallengeId == 5 && tester.Course.AwaitsAnswer, within: 60);

        Assert.Equal([rabbit], game.Targetobjects);
    }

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

    [Fact]
    public void A_finger_may_go_along_the_flowers_to_the_one_that_is_meant()
    {
        using var tester = new Playtester("Game_384");
        var turn = tester.PlayToTurn(1);
        tester.Host.TapAt(Camera.WorldToStage(turn.Wrong!.Thing.Position));
        tester.Host.Run(0.5);
        tester.Host.TapAt(Camera.WorldToStage(turn.Right.Thing.Position));
        tester.Host.Run(3);
        var game = (Game_384_ChallengeController)tester.Game;
        Assert.Equal(("", Game_384_ChallengeController.Cut), (tester.Answers, game.tapCount));
    }

    [Theory]
    [InlineData("Game_017", 1)]
    [InlineData("Game_952", 2)]
    [InlineData("Game_961", 2)]
    [InlineData("Game_962", 2)]
    public void A_finger_may_go_along_foods_balloons_and_cars_to_the_one_that_is_meant(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var (turn, before) = (tester.PlayToTurn(round), tester.Results);
        tester.Touch(turn.Wrong!.Thing);
        tester.Host.Run(0.5);
        tester.Touch(turn.Right.Thing);
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void A_flower_may_be_pulled_off_its_bush_without_a_tap()
    {
        using var tester = new Playtester("Game_384");
        var flower = tester.PlayToTurn(1).Right.Thing;
        var game = (Game_384_ChallengeController)tester.Game;
        var vase = game.Options[0].targetObjData.Single(target => target.isCorrectTarget).targetObject!;

        tester.Pull(flower, new Vector2(0, -0.6f));
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        Assert.Equal(("", true), (tester.Answers, game.HoldsFlower));

        tester.Drag(game.dummmyFlower, vase.Position);
        Assert.Equal("1", tester.Results);
    }

    [Theory]
    [InlineData("GP_Game_528", 2)]
    [InlineData("Game_528", 1)]
    public void The_frog_may_be_carried_to_its_letter(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var letter = tester.PlayToTurn(round).Right.Thing;
        var frog = World.Find<CarriedFrog>()!.Owner;

        tester.Pull(frog, frog.Position + Vector2.UnitY);
        Assert.Equal("", tester.Answers);
        tester.Host.Run(1);
        tester.Pull(frog, letter.Position);
        Assert.Equal("1", tester.Results);
    }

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

        tester.Drag(digits[1], boxes[1].box.Position);
        tester.Drag(digits[2], boxes[2].box.Position);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        tester.Tap(game.greenButton.Owner);
        Assert.EndsWith("1", tester.Results);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>In pixels, from the first thing to the last, or on past that.</summary>
    [Theory]
    [InlineData("Game_028", 6, 297, 983, 314)]
    [InlineData("Game_138", 1, 454, 826, 352)]
    [InlineData("Game_263", 2, 323, 957, 390)]
    [InlineData("Game_377", 2, 610, 1140, 602)]
    [InlineData("Game_483", 1, 376, 904, 424)]
    [InlineData("Game_564", 2, 371, 910, 394)]
    [InlineData("Game_564", 4, 318, 902, 396)]
    [InlineData("GP_Game_138", 4, 445, 816, 350)]
    [InlineData("GP_Game_598", 3, 360, 970, 334)]
    public void What_she_has_made_stays_while_a_finger_slides_along_it(
        string scene,
        int round,
        float from,
        float to,
        float y
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var turns = World.Find<AnswerKey>()!.Rounds[round - 1];
        foreach (var turn in turns.SkipLast(1))
        {
            tester.Perform(turn.Right);
            tester.Host.Run(2);
        }
        tester.Host.Drag(new Vector2(from, y), new Vector2(to, y));
        tester.Host.Run(1);
        tester.Tap(turns[^1].Right.Thing);
        Assert.True(tester.Game.challengeCompleted);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>
    /// Half past three, whose equal digits she taps briskly, and twice each. A wrong one goes where her finger rests.
    /// </summary>
    [Fact]
    public void A_written_time_stays_while_it_is_read_with_a_finger()
    {
        using var tester = Playing.At("Game_603", 2, out Override_Game_603_ChallengeController game);
        void Touch(double pause, params SceneObject[] things)
        {
            foreach (var thing in things)
            {
                tester.Touch(thing);
                tester.Host.Run(pause);
            }
            tester.Host.Run(2);
        }
        SceneObject[] written = [.. game.Boxes.Select(box => box.numbersActivate)];

        Touch(0.5, [.. Enumerable.Repeat(game.OptionObject(3), 4), game.OptionObject(9)]);
        Touch(0.6, written);
        Assert.All(game.Boxes, box => Assert.True(box.IsFilled));

        Touch(0.6, written[0]);
        Touch(0.6, written[2]);
        Assert.Equal([true, true, false], game.Boxes.Select(box => box.IsFilled));

        Touch(0.6, game.OptionObject(0));
        Touch(0.6, game.greenButtton);
        Assert.EndsWith("1", tester.Results);
        Assert.DoesNotContain('0', tester.Results);
    }

    /// <summary>She would land it where the stolen one is missing.</summary>
    [Fact]
    public void She_may_build_on_while_the_gull_is_told_of_and_fill_the_gap_in_the_end()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayToTurn(1);
        var game = (Game426_ChallengeController)tester.Game;
        var plate = game.Options[0].targetObjData[0].targetObject!.Position;
        var swiped = game.swipeItemNumber[0];
        for (var food = 0; food <= swiped; food++)
            tester.Drag(food, plate);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);

        // It is in no order, but nothing is held against her while the host speaks.
        tester.Drag(game.Options.Count - 1, plate);
        tester.Drag(game.bun, plate);
        tester.AwaitTurn();
        Assert.True(game.LacksStolenLayer);
        tester.Drag(swiped + 1, plate);
        Assert.Equal("1111", tester.Results);
    }

    [Fact]
    public void A_burger_may_be_begun_while_the_order_is_read_and_what_lies_on_it_taken_off()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayUntil(() => tester.Course.ChallengeId == 1 && StaticGameValues.CanClickGameOptions);
        var game = (Game426_ChallengeController)tester.Game;
        var (tray, plate) = (game.OptionObject(0).Position, game.Options[0].targetObjData[0].targetObject!.Position);
        tester.Drag(game.Options.Count - 1, plate);
        tester.Host.Run(1);
        tester.Drag(0, plate);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);

        tester.Host.Drag(Camera.WorldToStage(game.TopLayer!.Position), Camera.WorldToStage(tray));
        tester.Host.Run(1);
        Assert.Null(game.TopLayer);
        tester.Drag(0, plate);
        tester.Host.Run(1);
        Assert.Equal("11", tester.Results);
    }

    [Fact]
    public void Letters_may_be_moved_and_looked_up_once_more_before_they_are_handed_in()
    {
        using var tester = new Playtester("Game_1622");
        tester.PlayToTurn(5);
        var (before, game) = (tester.Results, (Game_622_ChallangeController)tester.Game);
        tester.Drag(game.correctOption[0], game.dashedBoxes[1].Position);
        foreach (var (letter, box) in game.correctOption.Zip(game.dashedBoxes))
            tester.Drag(letter, box.Position);
        foreach (var thing in (SceneObject[])[game.Book.Cover, game.Book.GreenButton.Owner])
        {
            tester.Tap(thing);
            tester.Host.Run(4);
        }
        Assert.Equal(before, tester.Results);
        tester.Tap(game.CheckButton);
        Assert.Equal(before + "1111", tester.Results);
    }

    [Fact]
    public void A_star_that_is_moved_to_another_place_in_the_sky_stays_there_and_counts()
    {
        using var tester = new Playtester("GP_Game_211");
        tester.PlayToTurn(2);
        var (moves, game) = (World.Find<AnswerKey>()!.Rounds[1], (GP_Game_211ChallengeController)tester.Game);
        moves.SkipLast(1).ToList().ForEach(turn => tester.Answer(turn.Right));
        var row = game.dragDropDatas[1].objDatas;

        tester.Host.Drag(Camera.WorldToStage(row[0].initPos), Camera.WorldToStage(row[^1].initPos));
        tester.Host.Run(1);
        Assert.Equal((false, true), (row[0].obj.Active, row[^1].obj.Active));
        // Beside all places.
        tester.Pull(row[^1].obj, new Vector2(0, 2.5f));
        tester.Host.Run(1);
        tester.Tap(moves[^1].Right.Thing);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_stick_that_is_let_go_between_two_lines_lies_on_its_own()
    {
        using var tester = new Playtester("GP_Game_496");
        tester.PlayToTurn(2);
        var move = World.Find<AnswerKey>()!.Rounds[1][^1].Right;
        tester.Pull(move.Thing, move.Onto!.Position with { X = 0 });
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_is_given_a_thing_in_a_check_up_takes_it_right_or_wrong(bool isRight)
    {
        using var tester = new Playtester("EE_Game_023");
        tester.PlayToTurn(1);
        tester.Pull(tester.Options(isRight)[0], World.Find<HostController>()!.Owner.Position + Vector2.UnitY);
        tester.Host.Run(0.7);
        Assert.Equal(isRight ? "1" : "0", tester.Results);
    }

    [Fact]
    public void A_row_that_is_led_nest_by_nest_may_be_copied_from_its_end()
    {
        using var tester = new Playtester("GP_Game_186");
        tester.PlayToTurn(2);
        var game = (Game_186_ChallengeController)tester.Game;
        var last = game.holes.Length - 1;
        tester.Make(World.Find<AnswerKey>()!.Rounds[1][last].Right);
        tester.Host.Run(1);
        Assert.True(game.IsSettled(last));
    }

    /// <summary>She has seen what comes next, and has not waited for "Which chick goes in the next nest?".</summary>
    [Theory, InlineData("GP_Game_186"), InlineData("GP_Game_183")]
    public void The_next_nest_or_hole_is_filled_while_the_host_still_asks(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        var game = (HoleRowController)tester.Game;
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[1].Take(2))
        {
            tester.Make(turn.Right);
            tester.Host.Run(0.7);
        }
        Assert.DoesNotContain(0, game.patternTracker.Take(2));
    }

    [Theory]
    [InlineData("Game_184", 1)]
    [InlineData("Game_282", 1)]
    [InlineData("GP_Game_282", 2)]
    public void Who_pulls_one_right_answer_to_another_has_found_both(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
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

    /// <summary>A sponge, a packet of seeds, a magnet and a stamp.</summary>
    [Theory]
    [InlineData("Game_429", 3)]
    [InlineData("Game_267", 3)]
    [InlineData("Game_575", 1)]
    [InlineData("Game_654", 1)]
    public void A_tool_that_is_taken_along_again_from_its_place_has_done_its_work(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        tester.PlayUntil(() => tester.OpenTurn?.Right.Way is not null);
        var (tool, way) = (tester.OpenTurn!.Right.Thing, tester.OpenTurn.Right.Way!());
        var (home, place) = (TestHost.PlaceOf(tool), Camera.WorldToStage(way[^1]));
        tester.Host.Drag(home, place, home);
        tester.Host.RunUntil(() => !tool.IsActive, within: 5);
    }

    [Fact]
    public void A_tool_that_only_passes_its_place_is_still_to_be_used()
    {
        using var tester = new Playtester("Game_267");
        var (packet, pot) = (tester.PlayToTurn(3).Right.Thing, new Vector2(-1.9f, 0.35f));
        tester.Pull(packet, pot + 1.2f * (pot - packet.Position));
        tester.Host.Run(3);
        Assert.True(packet.IsActive);
    }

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

        // Also while the host still asks.
        tester.PlayUntil(() => tester.Game.ChallengeId == 2);
        tester.Host.Run(1);
        tester.Perform(World.Find<AnswerKey>()!.Rounds[1][0].Right);
        tester.Pull(lift.Thing, lift.Thing.Position with { X = toolbox.Position.X });
        Assert.Equal("1", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    [Fact]
    public void She_who_hangs_up_all_socks_is_asked_about_as_many_as_the_question_names()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        var game = (Game_090_ChallengeController)tester.Game;
        foreach (var sock in World.FindAll<Game_090_InteractionManager>().FindAll(sock => sock.CanBeDragged))
            tester.Drag(sock.Owner, game.targetColliderObj.Position);
        Assert.Equal(3, game.Surplus);

        tester.Host.RunUntil(() => game.isOptionSelectionStarted, within: 20);
        Assert.Equal([true, true, true, true, false, false, false], game.occupiedTargets);
    }

    [Fact]
    public void Who_counts_the_socks_that_hang_already_is_left_to_hang_up_the_others()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        var game = (Game_090_ChallengeController)tester.Game;
        var socks = World.FindAll<Game_090_InteractionManager>().FindAll(sock => sock.CanBeDragged)[..3];
        socks.ForEach(sock => tester.Drag(sock.Owner, game.targetColliderObj.Position));
        for (var count = 0; count < 5; count++)
        {
            socks.ForEach(sock => tester.Touch(sock.Owner));
            tester.Host.Run(4);
        }
        Assert.Equal((-1, false), (game.Surplus, game.isOptionSelectionStarted));
    }

    /// <summary>Beside and behind the wagon, and on the shore under the picture of the water.</summary>
    [Theory]
    [InlineData(4.6f, -2.75f)]
    [InlineData(-2.75f, -1.5f)]
    [InlineData(2.75f, -0.65f)]
    public void An_animal_of_the_land_is_at_home_wherever_its_feet_are_on_the_grass(float x, float y)
    {
        using var tester = new Playtester("Game_093");
        tester.PlayToTurn(1);
        var giraffe = World.FindAll<Game_093_InteractionManager>().Find(animal => animal.Feet is not null)!;
        tester.Pull(giraffe.Owner, new Vector2(x, y));
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Socks_that_hang_as_they_should_stay_after_a_wrong_number_and_the_right_one_counts_at_once()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayUntil(() =>
            tester.Course.ChallengeId == 2 && tester.OpenTurn is { Right.Way: null, Wrong: not null }
        );
        var (before, turn, game) = (tester.Results, tester.OpenTurn!, (Game_090_ChallengeController)tester.Game);
        tester.Make(turn.Wrong!);
        tester.Host.RunUntil(() => tester.Results == before + "0", within: 5);
        tester.Host.Run(1);
        Assert.Equal(0, game.Surplus);
        tester.Touch(turn.Right.Thing);
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 2);
    }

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

    [Fact]
    public void A_star_that_was_missing_may_be_added_while_the_host_explains()
    {
        using var tester = new Playtester("Game_212");
        tester.PlayToTurn(2);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        foreach (var move in (Move[])[moves[0], moves[2], moves[1], moves[2]])
        {
            tester.Perform(move);
            tester.Host.Run(1.2);
        }
        Assert.Equal(before + "01", tester.Results);
    }

    [Fact]
    public void Of_too_many_stars_only_those_that_she_puts_back_leave_the_pouch()
    {
        using var tester = new Playtester("Game_212");
        tester.PlayToTurn(2);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        foreach (var move in (Move[])[moves[0], moves[0], moves[0], moves[2], moves[3], moves[2]])
        {
            tester.Perform(move);
            tester.Host.Run(1.2);
        }
        Assert.Equal(before + "01", tester.Results);
    }

    /// <param name="y">In the pieces' own row, and just below the board.</param>
    [Theory]
    [InlineData("Game_1322", 1, -2.4f)]
    [InlineData("Game_622", 5, 0)]
    [InlineData("Game_1622", 5, 0)]
    public void What_is_put_in_order_under_the_slots_goes_up_to_them(string scene, int round, float y)
    {
        using var tester = new Playtester(scene);
        var move = tester.PlayToTurn(round).Right;
        var slot = move.Way!()[^1];
        tester.Pull(move.Thing, slot with { Y = y });
        tester.Host.Run(1.5);
        Assert.Equal(slot, move.Thing.Position);
    }

    [Theory]
    [InlineData("Game_622")]
    [InlineData("Game_1622")]
    public void A_letter_that_is_let_go_short_of_a_free_slot_leaves_its_neighbour_alone(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(5);
        var moves = World.Find<AnswerKey>()!.Rounds[4].Take(2).Select(turn => turn.Right).ToList();
        Vector2[] slots = [.. moves.Select(move => move.Way!()[^1])];
        tester.Drag(moves[0].Thing, slots[0]);
        tester.Drag(moves[1].Thing, Vector2.Lerp(slots[0], slots[1], 0.45f));
        tester.Host.Run(1);
        Assert.All(moves.Zip(slots), both => Assert.Equal(both.Second.X, both.First.Thing.Position.X, tolerance: 0.01));
    }

    [Theory]
    [InlineData("Game_622")]
    [InlineData("Game_1622")]
    public void A_picture_may_be_chosen_in_the_book_in_which_it_was_looked_up(string scene)
    {
        using var tester = new Playtester(scene);
        var cover = tester.PlayToTurn(4).Right.Thing;
        var results = tester.Results;
        Touch(cover, cover, World.FindByName("Picture area", includeInactive: true)!);
        Assert.Equal(results, tester.Results);

        var arrow = World.FindByName("turn the page")!;
        Touch(arrow, arrow, arrow, World.FindByName("Picture area")!);
        Assert.Equal(results + "1", tester.Results);

        void Touch(params SceneObject[] things)
        {
            foreach (var thing in things)
            {
                tester.Tap(thing);
                tester.Host.Run(4);
            }
        }
    }
}
