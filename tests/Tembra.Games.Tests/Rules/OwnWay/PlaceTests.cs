using Tembra.Games.Challenge.Game093;
using Tembra.Games.Challenge.Game384;
using Tembra.Games.Challenge.Game578;
using Tembra.Games.Challenge.Game613;
using Tembra.Games.Guided.Game169;
using Tembra.Games.Guided.Game601;
using Tembra.Games.Sets.Holes;
using Tembra.Games.Sets.Picnic;
using Tembra.Games.Sets.Placings;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>What she carries may be let go wherever it can be seen to belong.</summary>
public sealed class PlaceTests
{
    /// <param name="x">In units from the place that the thing gets there.</param>
    [Theory]
    [InlineData("Game_383", 1, 1, 1.4f)]
    // Just above its number.
    [InlineData("Game_383", 1, 1.2f, 1.8f)]
    [InlineData("Game_398", 1, -2.8f, 0)]
    // To the penguin whose bridge it mends.
    [InlineData("Game_179", 2, -4.2f, 1.5f)]
    // Anywhere into the light.
    [InlineData("Game_585", 1, -3.8f, 0)]
    // A second flashlight just under the first, where it touches the child's head.
    [InlineData("Game_585", 5, 4.4f, -1.6f)]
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
    // On the line between its row and the other.
    [InlineData("GP_Game_348", 3, 0, 0.9f)]
    // Onto the grass under the picture.
    [InlineData("GP_Game_093", 2, 0, -4)]
    public void A_thing_may_be_let_go_anywhere_on_what_takes_it(string scene, int round, float x, float y)
    {
        using var tester = new Playtester(scene);
        var (move, before) = (tester.PlayToTurn(round).Right, tester.Results);
        tester.Pull(move.Thing, move.Way!()[^1] + new Vector2(x, y));
        tester.Host.Run(0.7);
        if (tester.Results == before)
            tester.Tap(tester.Game.OptionObject(0));
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>
    /// It shrinks in the hand. She holds it by its rim beside the oven's mouth or over its edge, or touches it and then the
    /// number.
    /// </summary>
    [Theory]
    [InlineData(484, 564, 935, 230)]
    [InlineData(484, 564, 900, 320)]
    [InlineData(392, 564, 976, 200, true)]
    public void A_pizza_goes_into_the_oven_that_the_finger_is_on(int x, int y, int toX, int toY, bool isTouched = false)
    {
        using var tester = new Playtester("Game_393");
        tester.PlayUntil(() => tester.OpenTurn is { } turn && turn == World.Find<AnswerKey>()!.Rounds[0][^1]);
        var (pizza, oven) = (new Vector2(x, y), new Vector2(toX, toY));
        if (isTouched)
        {
            tester.Host.TapAt(pizza);
            tester.Host.TapAt(oven);
        }
        else
            tester.Host.Drag(pizza, oven);
        tester.Host.Run(2);
        Assert.Equal("1", tester.Results);
    }

    /// <param name="y">In units from the middle of the answer: above a sign, and above and below a planet.</param>
    [Theory]
    [InlineData("Game_053", 1, 1.6f)]
    [InlineData("GP_Game_435", 2, 1.2f)]
    [InlineData("GP_Game_435", 2, -1.3f)]
    public void What_goes_to_the_answer_by_itself_need_only_be_brought_to_touch_it(string scene, int round, float y)
    {
        using var tester = new Playtester(scene);
        var (answer, before) = (tester.PlayToTurn(round).Right.Thing, tester.Results);
        tester.Pull(World.Find<CarriedToAnswer>()!.Owner, answer.Position + y * Vector2.UnitY);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <param name="x">
    /// Where the answer goes by itself once it is tapped, something else that the story shows, the child, or bare ground.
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
    [InlineData("Game_632", 6.5f, 2.5f)]
    [InlineData("EE_Game_1019", 0, 0)]
    public void An_answer_that_is_tapped_may_as_well_be_pulled_to_where_it_belongs(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.Pull(tester.PlayToTurn(1).Right.Thing, new Vector2(x, y));
        tester.Host.RunUntil(() => tester.Results != "");
        Assert.Equal("1", tester.Results);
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
    public void A_card_that_is_pulled_to_a_free_place_of_the_town_is_built_there()
    {
        using var tester = new Playtester("Game_178");
        var (card, place) = (tester.PlayToTurn(2).Right.Thing, new Vector2(-4, -0.4f));
        tester.Pull(card, place);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        Assert.Equal(place.X, World.FindByName("school")!.Position.X, 0.2f);
    }

    [Fact]
    public void A_building_that_is_let_go_beside_the_town_goes_to_the_place_that_is_free_there()
    {
        using var tester = new Playtester("Game_178");
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);
        var (slide, place) = (tester.OpenTurn!.Right.Thing, tester.OpenTurn.Right.Onto!.Position);
        tester.Drag(slide, new Vector2(5.2f, -0.2f));
        tester.Host.Run(1);
        Assert.Equal(place, slide.Position);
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

    [Fact]
    public void A_bird_on_the_end_of_the_roof_is_not_in_the_tree_behind_it()
    {
        using var tester = new Playtester("GP_Game_069");
        tester.Pull(tester.PlayToTurn(2).Right.Thing, new Vector2(2.6f, 1.3f));
        tester.Host.Run(0.7);
        Assert.Equal("11", tester.Results);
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

    /// <param name="aside">From the middle of its place, and so perhaps between that and the next one.</param>
    [Theory]
    [InlineData("Game_120", 1, 0.6f)]
    [InlineData("Game_138", 1, 0.77f)]
    [InlineData("GP_Game_138", 1, 0.86f)]
    [InlineData("GP_Game_138", 4, 0.74f)]
    public void A_row_may_be_laid_from_its_end_with_each_thing_half_over_its_place(string scene, int round, float aside)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var moves = World.Find<AnswerKey>()!.Rounds[round - 1].ConvertAll(turn => turn.Right);
        var button = moves[^1].Thing;
        foreach (var move in moves.TakeWhile(move => move.Thing != button).Reverse())
        {
            tester.Pull(move.Thing, move.Way!()[^1] + aside * Vector2.UnitX);
            tester.Host.Run(1);
        }
        tester.Tap(button);
        Assert.True(tester.Game.challengeCompleted);
        Assert.DoesNotContain('0', tester.Results);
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

    [Fact]
    public void The_green_button_comes_however_far_the_last_letter_has_to_fly()
    {
        using var tester = new Playtester("Game_696");
        tester.PlayToTurn(4);
        var before = tester.Results;
        foreach (var (letter, place) in new[] { (800, 476), (960, 640), (640, 804), (480, 400) })
        {
            tester.Host.Drag(new Vector2(letter, 572), new Vector2(place, 304));
            tester.Host.Run(1);
        }
        tester.Host.Run(3);
        tester.Host.TapAt(new(1168, 352));
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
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

    /// <summary>The host has led her to the fourth hole, and then says "Now you finish the pattern."</summary>
    [Fact]
    public void A_led_pattern_may_be_finished_from_its_end()
    {
        const int led = 4;
        using var tester = new Playtester("GP_Game_183");
        tester.PlayToTurn(2);
        var moves = World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right);
        foreach (var move in moves.Take(led).Concat(moves.Skip(led).SkipLast(1).Reverse()))
        {
            tester.AwaitTurn();
            tester.Perform(move);
            tester.Host.Run(1);
        }
        Assert.Equal("12121212", string.Concat(((HoleRowController)tester.Game).patternTracker));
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

    /// <summary>Animals to the boat of the story, one after the other, and plates to the boy.</summary>
    [Theory]
    [InlineData("Game_323", -3.6f, 0)]
    [InlineData("Game_254", 6.6f, -2.4f)]
    public void What_is_brought_to_somebody_and_not_to_a_place_goes_to_the_next(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0].ConvertAll(turn => turn.Right);
        var pieces = moves.TakeWhile(move => move.Way is not null).ToList();
        foreach (var piece in pieces)
        {
            tester.Pull(piece.Thing, new Vector2(x, y));
            tester.Host.Run(1);
        }
        tester.Perform(moves[pieces.Count]);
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
    // An odd sock under its own peg, beside the child, in the basket and on the board.
    [InlineData("Game_169", 1, 3, 3.5f, 0.4f, "")]
    [InlineData("Game_169", 1, 3, 6.5f, -2, "")]
    [InlineData("Game_169", 1, 3, 3.2f, -2.5f, "0")]
    [InlineData("Game_169", 1, 3, -0.4f, -2.1f, "0")]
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
    public void A_puddle_beside_the_post_of_a_sign_is_not_the_sign()
    {
        using var tester = new Playtester("Game_579");
        tester.Perform(tester.PlayToTurn(1).Right);
        tester.AwaitTurn();
        tester.Host.TapAt(new Vector2(740, 690));
        tester.Host.Run(4);
        Assert.Equal("", tester.Results);
    }

    [Fact]
    public void Whoever_touches_the_pots_sees_a_plant_go_into_each()
    {
        using var tester = new Playtester("Game_655");
        tester.Perform(tester.PlayToTurn(1).Right);
        tester.Host.RunUntil(() => ((PlacingController)tester.Game).canTouchAOptions, within: 12);
        tester.Host.Run(1);
        foreach (var x in (float[])[368, 640, 912])
            tester.Host.TapAt(new Vector2(x, 410));
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 2, within: 5);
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

    /// <summary>From the pot and from the board that has the gap, or by touches on both.</summary>
    [Theory]
    [InlineData(640, 650, true)]
    [InlineData(966, 210, true)]
    [InlineData(640, 650, false)]
    public void A_flower_may_be_fetched_to_wherever_it_is_missing(float x, float y, bool isPulled)
    {
        using var tester = new Playtester("Game_592");
        var flower = Camera.WorldToStage(tester.PlayToTurn(2).Right.Grip);
        if (isPulled)
            tester.Host.Drag(new(x, y), flower);
        else
        {
            tester.Host.TapAt(flower);
            tester.Host.Run(1);
            tester.Host.TapAt(new(x, y));
        }
        tester.Host.RunUntil(() => tester.Results == "11", within: 3);
    }

    /// <summary>She touches the one and where it goes, and then pulls from the gap that is left to the other.</summary>
    [Fact]
    public void Crystals_go_to_the_places_that_she_shows_them()
    {
        using var tester = new Playtester("Game_425");
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0].ConvertAll(turn => turn.Right);
        tester.Touch(moves[0].Thing);
        tester.Host.TapAt(Camera.WorldToStage(moves[0].Way!()[^1]));
        tester.Host.Run(1);
        tester.Host.Drag(Camera.WorldToStage(moves[1].Way!()[^1]), Camera.WorldToStage(moves[1].Grip));
        tester.Host.RunUntil(() => tester.Results == "1", within: 2);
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

    /// <summary>
    /// While the frog waits for its fly, the horse may have the carrot. Before the caterpillar gets its leaf, the penguin may
    /// have one more fish, but the horse eats no bones.
    /// </summary>
    [Theory]
    [InlineData(6, "carrot", 3.7f, "")]
    [InlineData(7, "fish", 1.75f, "")]
    [InlineData(7, "bone", 3.7f, "0")]
    public void Food_for_an_animal_that_likes_it_is_no_wrong_answer(int round, string food, float x, string result)
    {
        using var tester = new Playtester("Game_514");
        tester.PlayToTurn(round);
        var before = tester.Results;
        tester.Pull(
            tester.Options(right: false).Single(option => option.Picture().Sprite!.Name.StartsWith(food)),
            new Vector2(x, -0.7f)
        );
        tester.Host.Run(3);
        Assert.Equal(before + result, tester.Results);
    }

    /// <summary>She builds the sum, or finds which number the row lacks, and only then gives an answer.</summary>
    [Theory]
    [InlineData("Game_337", 1, 0, -2.2f, 2.2f)]
    [InlineData("GP_Game_373", 2, 2, 2.4f, -2.4f)]
    [InlineData("Game_378", 1, 1, -3.3f, 3.8f)]
    [InlineData("Game_620", 3, 0, 2.4f, 0)]
    [InlineData("Game_481", 5, 1, -3.3f, 3.3f)]
    [InlineData("GP_Game_612", 4, 2, 2.3f, 4.3f)]
    public void A_number_that_is_laid_on_its_like_in_the_question_is_no_answer(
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
            tester.Pull(tester.Game.OptionObject(option), new Vector2(x, 2.5f));
            tester.Host.Run(4);
        }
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
    // On top of it.
    [InlineData("Game_696", -1, 3.2f)]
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

    /// <summary>The shell that she has counted last still rocks.</summary>
    [Fact]
    public void A_number_may_be_laid_in_the_midst_of_the_shells_that_it_counts()
    {
        using var tester = Playing.At("GP_Game_601", round: 3, out Override_GP_Game_601_ChallangeController game);
        var (shells, before) = (game.seaShells[2].BlueSeaShells, tester.Results);
        tester.Touch(shells[0]);
        tester.Host.Run(1);
        tester.Pull(game.OptionObject(14), (shells[0].Position + shells[3].Position) / 2);
        tester.Host.Run(1);
        Assert.Equal(before + "1", tester.Results);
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
    public void A_stick_that_is_let_go_between_two_lines_lies_on_its_own()
    {
        using var tester = new Playtester("GP_Game_496");
        tester.PlayToTurn(2);
        var move = World.Find<AnswerKey>()!.Rounds[1][^1].Right;
        tester.Pull(move.Thing, move.Onto!.Position with { X = 0 });
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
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
    public void Letters_that_are_put_in_order_where_they_stand_go_up_to_the_slots(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(5);
        var moves = World.Find<AnswerKey>()!.Rounds[4].Take(4).Select(turn => turn.Right).ToList();
        var bench = moves.Select(move => move.Thing.Position).OrderBy(place => place.X).ToList();
        foreach (var (place, move) in moves.Take(2).Index())
        {
            tester.Pull(move.Thing, bench[place]);
            tester.Host.Run(1);
        }
        tester.Host.Run(1);
        Assert.All(
            moves,
            move => Assert.Equal(0, Vector2.Distance(move.Way!()[^1], move.Thing.Position), tolerance: 0.01)
        );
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

    /// <summary>He tells her how to carry it, and asks again. A letter goes to its frame, and hay to the horse.</summary>
    [Theory]
    [InlineData("Game_024", 1, 334, 616, 520, 356)]
    [InlineData("Game_024", 1, 520, 356, 334, 616)]
    [InlineData("GP_Game_163", 5, 640, 634, 640, 450)]
    public void Who_hears_the_host_out_between_a_thing_and_its_place_has_put_it_there(
        string scene,
        int round,
        int x,
        int y,
        int toX,
        int toY
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        tester.Host.TapAt(new(x, y));
        tester.Host.Run(13);
        tester.Host.TapAt(new(toX, toY));
        tester.Host.Run(2);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Three of them are wanted in the barn.</summary>
    [Fact]
    public void Any_zebra_may_be_touched_before_its_place()
    {
        using var tester = new Playtester("Game_150");
        tester.PlayToTurn(3);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        foreach (var zebra in (Vector2[])[new(448, 640), new(295, 500), new(295, 640)])
        {
            tester.Host.TapAt(zebra);
            tester.Host.Run(0.5);
            tester.Host.TapAt(new(856, 600));
            tester.Host.Run(2);
        }
        Assert.Contains("Three.", heard);
    }
}
