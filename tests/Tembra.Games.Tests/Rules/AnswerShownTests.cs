/*
 * Drives games into repeated mistakes, long waits or lost rounds, and then reads the scene itself:
 * what is active, where it stands, how opaque it is. Many tests play to a child's turn, take the
 * right and wrong moves from it, repeat a wrong one three times and run the host until the game
 * has helped itself. Answers are compared as text, in which "0:1" is a wrong answer with option 1
 * and ":" an entry without a result. Positions and sprites that the game will change have to be
 * read before the moves.
 */
using Tembra.Games.Challenge.Game178;
using Tembra.Games.Challenge.Game414;
using Tembra.Games.Challenge.Game417;
using Tembra.Games.Challenge.Game420;
using Tembra.Games.Challenge.Game433;
using Tembra.Games.Challenge.Sets.Coconuts;
using Tembra.Games.Challenge.Sets.Fingers;
using Tembra.Games.Guided.Game064;
using Tembra.Games.Guided.Game093;
using Tembra.Games.Guided.Game121;
using Tembra.Games.Guided.Game207;
using Tembra.Games.Guided.Game596;
using Tembra.Games.Sets.SlotRows;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>A game that gives a round up puts the answer in its place, or the next round would miss it.</summary>
public sealed class AnswerShownTests
{
    [Fact]
    public void A_building_that_places_itself_still_passes_and_buildings_swap_at_the_end()
    {
        using var tester = new Playtester("Game_178");
        var game = (Game_178_ChallengeController)tester.Game;
        tester.PlayUntil(() => game is { ChallengeId: 4, dragSegmentStarted: true });
        // From here nobody touches the game, so the last building is placed without the child, and
        // the round must still end as "Passed".
        tester.Host.RunUntil(() => game.IsFreeOpportunity, within: 40);
        tester.AwaitTurn();
        Assert.Equal("Passed", tester.Record.oppProgress[^1].ChallengeStatus);
        var (one, other) = (game.opp2DragObj, game.opp4DragObj);
        var before = (one.Position, other.Position);

        tester.Drag(one, other.Position);

        // The two positions are read in the opposite order from before, so equality means that the
        // buildings have changed places exactly.
        Assert.Equal(before, (other.Position, one.Position));
        Assert.True(game.greenButtonObj.Active);
    }

    /// <summary>
    /// The round has two right animals, so found and shown add up to 2: with one already tapped,
    /// only the other may be pointed out.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)]
    public void A_child_who_waits_is_shown_only_the_animals_that_are_left_to_find(int found, int shown)
    {
        using var tester = Playing.Patient("Game_252");
        tester.PlayToTurn(1);
        foreach (var animal in tester.Game.Options.Where(option => option.IsCorrect).Take(found))
            tester.Tap(animal.interactionObject);
        var pointedOut = 0;
        // Subscribed after the child's own taps, so that their sounds are not counted as help.
        AudioMixer.Current.Started += (_, clip) => pointedOut += clip == Sounds.Right ? 1 : 0;

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 60);

        Assert.Equal(shown, pointedOut);
    }

    [Fact]
    public void The_third_wrong_label_has_every_label_placed()
    {
        using var tester = new Playtester("Game_414");
        var wrong = tester.PlayToTurn(Game_414_ChallengeController.LabelChallenge).Wrong!;

        tester.Repeat(wrong, times: 3);
        tester.Host.Run(8);

        // Each label's own place is the entry of its target list with the label's own number:
        // label 2 is checked at entry 2.
        Assert.All(
            tester.Game.Options.Index(),
            label => Assert.True(label.Item.targetObjData[label.Index].spriteObject!.Active)
        );
    }

    [Fact]
    public void A_robot_that_helps_itself_fills_its_metre()
    {
        using var tester = new Playtester("Game_417");
        var turn = tester.PlayToTurn(1);

        // One part is earned first, so the help has to complete a metre that is already begun, not
        // fill an empty one.
        tester.Tap(turn.Right.Thing);
        tester.Repeat(turn.Wrong!, times: 3);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 30);

        Assert.All(
            ((Game_417_ChallengeController)tester.Game).robotParent[0].Children,
            part => Assert.True(part.Active)
        );
    }

    [Theory]
    [InlineData("Game_308")]
    [InlineData("Game_310")]
    [InlineData("Game_1322")]
    public void Work_that_a_child_gives_up_is_done_beside_its_question(string scene)
    {
        using var tester = new Playtester(scene);
        Assert.True(tester.Lose(2));

        tester.Host.RunUntil(IsDone, within: 15);
        tester.Host.Run(1.5);
        // Checked again 1.5 seconds after the work is done: the game must still be in round 2, so
        // that the child sees the result beside the question it belongs to.
        Assert.Equal((2, true), (tester.Game.ChallengeId, IsDone()));

        // Each game keeps its progress in its own way, so the test picks the measure by the
        // controller's type. The index 1 stands for round 2, as these arrays count from 0.
        bool IsDone() =>
            tester.Game switch
            {
                FingerController game => game.fingerCounter == game.correct_answer[1],
                CoconutController game => game.leftCount + game.rightCount == game.table.maxRockCount[1],
                var game => InOrder((Game180_OverrideScript)game),
            };

        // Compares the required order with the slots one by one: the first required piece must
        // stand exactly at the first slot, and so on.
        static bool InOrder(Game180_OverrideScript game) =>
            game.OppWiseIDReq[1]
                .id.Select(piece => game.OppOptions[piece].optionObj.Position)
                .SequenceEqual(game.Slots.tagetObj.Select(slot => slot.Position));
    }

    [Theory]
    [InlineData("Game_004")]
    [InlineData("Game_169")]
    public void What_was_not_found_goes_to_the_place_that_the_other_has_left_free(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // Round 1 has at least two answers; the second is found by the child and the first is left
        // to the game.
        var turns = World.Find<AnswerKey>()!.Rounds[0];
        var (missing, found) = (turns[0].Right, turns[1].Right);
        // Remembered by sprite, not by object, because the search at the end accepts any renderer
        // that shows this picture at the free place.
        var (look, free) = (missing.Thing.Picture().Sprite, found.Onto!.Position);

        // The found thing goes to the place meant for the missing one, which leaves its own place
        // free. Help that went by the answer key alone would put both in the same spot.
        tester.Drag(found.Thing, missing.Onto!.Position);
        tester.AwaitTurn();
        Assert.True(tester.Lose(1));

        tester.Host.RunUntil(
            () =>
                World
                    .FindAll<SpriteRenderer>()
                    .Exists(picture => picture.Sprite == look && Vector2.Distance(picture.Owner.Position, free) < 0.2f),
            within: 15
        );
    }

    [Theory]
    [InlineData(Game_420_ChallengeController.Pages)]
    [InlineData(Game_420_ChallengeController.Labels)]
    public void A_stage_of_the_book_that_is_given_up_shows_the_answers_that_were_not_found(int round)
    {
        using var tester = new Playtester("Game_420");
        var wrong = tester.PlayToTurn(round).Wrong!.Thing;
        var game = (Game_420_ChallengeController)tester.Game;

        // One right answer comes first, so the marks checked at the end include one the child
        // found and two added by the help.
        tester.Tap(game.OptionObject(1));
        tester.Repeat(Move.Tap(wrong), times: 3);
        tester.Host.RunUntil(() => game.ChallengeId > round, within: 30);

        var marks = round == Game_420_ChallengeController.Pages ? game.opp2Highlights : game.stars;
        // The fourth mark has to stay off, which a game that simply switched on the whole row
        // would fail.
        Assert.Equal([true, true, true, false], marks.Select(mark => mark.Active));
    }

    [Fact]
    public void The_third_miss_puts_the_star_in_its_place_and_leaves_the_question_unanswered()
    {
        using var tester = new Playtester("Game_555");
        var miss = tester.PlayToTurn(1).Wrong!;

        for (var misses = 0; misses < 3; misses++)
        {
            // The wrong move's first waypoint is used as the drop point, while Make would carry
            // the thing to the last one.
            tester.Drag(miss.Thing, miss.Way!()[0]);
            tester.AwaitTurn();
        }

        // Three wrong drops are followed by an entry without a result: the star placed by the game
        // is credited as neither right nor wrong, though round 2 has begun.
        Assert.Equal(("0:1 0:1 0:1 :", 2), (tester.Answers, tester.Game.ChallengeId));
        Assert.Equal("AutoComplete", tester.Record.oppProgress.Single().ChallengeStatus);
    }

    [Theory]
    [InlineData(Game433ChallengeController.FamilyChallenge)]
    [InlineData(Game433ChallengeController.PairsChallenge)]
    public void Of_all_the_words_that_would_do_only_three_that_go_together_are_shown(int round)
    {
        using var tester = new Playtester("Game_433");

        Assert.True(tester.Lose(round));

        var shown = tester.Game.Options.Where(option => option.IsCorrect).ToList();
        Assert.Equal(Game433ChallengeController.Picks, shown.Count);
        // Two words clash when one is among the other's targets. Every pair of shown words is
        // tried in both directions, and none may be found.
        Assert.DoesNotContain(shown, one => shown.Exists(other => one.IndexOfTarget(other.interactionObject) >= 0));
    }

    [Fact]
    public void The_third_wrong_food_finishes_the_burger_even_where_the_gull_has_been()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayToTurn(2);
        var (options, plate) = (tester.Game.Options, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        // Options without a layer have no sprite object; OfType drops those nulls, so only real
        // layers are checked.
        var layers = options.Select(option => option.targetObjData[0].spriteObject).OfType<SceneObject>().ToList();
        tester.Drag(0, plate);
        tester.AwaitTurn();
        // Option 0 was put on the plate, yet no layer is left once the turn comes back: the gull
        // has taken it, and the help must restore it too.
        Assert.DoesNotContain(layers, layer => layer.Active);

        for (var tries = 0; tries < 3; tries++)
        {
            tester.AwaitTurn();
            // The last option is the wrong food. Options are recorded from 1, so with five of them
            // a wrong drop reads "0:5".
            tester.Drag(options.Count - 1, plate);
        }
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 20);
        Assert.All(layers, layer => Assert.True(layer.Active));
        Assert.EndsWith($"0:{options.Count} 0:{options.Count} :", tester.Answers);
    }

    [Fact]
    public void No_helping_is_left_on_its_tray_where_the_gulls_layer_was_put_back_before_the_last_mistake()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayToTurn(1);
        var (options, plate) = (tester.Game.Options, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        // Meat, cheese, which the gull takes, and cheese again.
        for (var layer = 0; layer < 3; layer++)
        {
            tester.AwaitTurn();
            tester.Drag(layer, plate);
        }
        // The stolen cheese is already back when the mistakes begin, so the game must finish the
        // burger from a mixed history of drops.
        for (var tries = 0; tries < 3; tries++)
        {
            tester.AwaitTurn();
            tester.Drag(options.Count - 1, plate);
        }
        tester.PlayToTurn(2);

        // The options were taken in round 1 and are checked in round 2. All of them must have
        // become transparent, including the wrong food that was dragged three times.
        Assert.All(options, option => Assert.Equal(0, option.interactionObject.Picture().Alpha));
    }

    [Fact]
    public void A_crate_places_itself_after_three_wrong_wagons_and_a_tap_on_one_only_names_it()
    {
        using var tester = new Playtester("Game_554");
        tester.PlayToTurn(1);
        // The crate's second target is a wagon where it does not belong, so drops there count as
        // wrong.
        var (pear, tools) = (tester.Game.OptionObject(0), tester.Game.Options[0].targetObjData[1].targetObject!);
        var home = pear.Position;

        tester.Host.TapAt(Camera.WorldToStage(home));
        tester.Host.Run(0.2);
        // The tap sets the timeline running, but the answers below hold only the three drops and
        // the closing entry, so it is not taken as an answer.
        Assert.False(tester.Game.timeLineControllerInstance.isTimelinePaused);
        for (var drop = 0; drop < 3; drop++)
        {
            tester.AwaitTurn();
            tester.Drag(pear, tools.Position + Vector2.UnitY);
        }
        tester.AwaitTurn();

        Assert.Equal(
            ("0:1 0:1 0:1 :", 0),
            (tester.Answers, tester.Game.uniGameControllerInstance.successfullCompleteChallenges)
        );
        // The crate now hangs under "Zone" instead of returning, and option 3 stands where it used
        // to wait.
        Assert.Equal(("Zone", home), (pear.Parent!.Name, tester.Game.OptionObject(3).Position));
    }

    [Fact]
    public void Another_tap_on_a_shape_that_is_to_be_dragged_is_no_mistake()
    {
        using var tester = new Playtester("GP_Game_064");
        var shape = tester.PlayToTurn(round: 2).Right.Thing;

        tester.Tap(shape);
        tester.Tap(shape);
        tester.Tap(shape);

        // The first tap switches to dragging; the two that follow must neither record an answer
        // nor switch it off.
        Assert.Equal(("", true), (tester.Answers, ((GP_Game_064_ChallengeController)tester.Game).isDragMode));
    }

    [Fact]
    public void After_a_wrong_drop_a_shape_takes_the_tap_that_is_asked_for()
    {
        using var tester = new Playtester("GP_Game_064");
        var turn = tester.PlayToTurn(round: 2);
        var (shape, game) = (turn.Right.Thing, (GP_Game_064_ChallengeController)tester.Game);
        tester.Tap(shape);
        // The wrong shape is dropped where the round's second right move starts its way, a spot
        // taken from the answer key.
        tester.Pull(turn.Wrong!.Thing, World.Find<AnswerKey>()!.Rounds[1][1].Right.Way!()[0]);
        tester.HearOut();
        Assert.False(game.isDragMode);

        tester.Tap(shape);

        // The wrong drop ended drag mode, so the shape has to be tapped once more before it can be
        // dragged, and this tap must be accepted.
        Assert.True(game.isDragMode);
    }

    [Fact]
    public void The_grown_ups_come_to_the_playground_even_when_their_challenge_is_given_up()
    {
        using var tester = new Playtester("GP_Game_596");
        var wrong = tester.PlayToTurn(3).Wrong!.Thing;
        var grownUps = (
            (Override_GP_Game_596_ChallengeController)tester.Game
        ).ThirdOppCorrectAnswer.Require<SpriteRenderer>();

        tester.Answer(Move.Tap(wrong));
        tester.Answer(Move.Tap(wrong));
        // Two mistakes must not bring the grown-ups yet, which ties their appearance to the third.
        Assert.Equal(0, grownUps.Alpha);

        tester.Touch(wrong);
        // Waits for full opacity, so grown-ups that stopped halfway through fading in would not
        // do.
        tester.Host.RunUntil(() => grownUps.Alpha == 1, within: 20);
    }

    [Fact]
    public void Three_wrong_fish_put_a_right_one_into_the_bubble()
    {
        using var tester = new Playtester("GP_Game_207");
        var wrong = tester.PlayToTurn(round: 2).Wrong!;
        var game = (GP_Game_207ChallengeController)tester.Game;
        var slot = game.Options[0].targetObjData[0].spriteObject!;

        tester.Repeat(wrong, times: 3);
        tester.Host.RunUntil(() => slot.Active);

        // Any right fish will do, so the one in the bubble is traced back to its option by its
        // sprite. Single also requires that no two options share that picture.
        Assert.True(
            game.Options.Single(option => option.interactionOptionData.optionSprite == slot.Picture().Sprite).IsCorrect
        );
    }

    [Theory]
    [InlineData("GP_Game_093")]
    [InlineData("GP_Game_111")]
    [InlineData("GP_Game_112")]
    [InlineData("GP_Game_121")]
    public void After_three_mistakes_the_answer_goes_to_its_place_by_itself(string scene)
    {
        using var tester = new Playtester(scene);
        var (turn, game) = (tester.PlayToTurn(round: 2), tester.Game);
        // Two games keep their places in arrays by round, where index 1 is round 2; in the others
        // the place belongs to the first right option.
        var place = game switch
        {
            GP_Game_093_ChallengeController cards => cards.target[1],
            GP_Game_121_ChallengeController baskets => baskets.objectBasketPositions[1],
            _ => game.Options.First(option => option.IsCorrect).targetObjData[0].spriteObject!,
        };

        for (var mistake = 0; mistake < 3; mistake++)
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            // Checked before each of the three mistakes, so an answer that appeared after the
            // first or second would fail.
            Assert.False(place.Active);
            tester.Make(turn.Wrong!);
        }

        tester.Host.RunUntil(() => game.ChallengeId == 3);
        Assert.True(place.Active);
        // The playtester plays the remaining rounds, and the round solved by the game must not
        // lower the final percentage.
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }
}
