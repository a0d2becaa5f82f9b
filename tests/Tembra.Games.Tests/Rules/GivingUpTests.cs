/*
 * Loses rounds, mostly by three mistakes, and checks what the game records, shows and says
 * afterwards. The games differ here: the lost round may be marked Skip, Failed, Passed or
 * AutoComplete, and its answer may be empty or a space, so the expected values stand beside the
 * scene names. Most tests take the wrong move from PlayToTurn and repeat it, waiting for the turn
 * to open where the game needs time between tries. Others call SkipAfter3WrongAns directly or play
 * throughout in the style that makes mistakes. Records are read after the round has moved on, when
 * its entry has been written.
 */
using Tembra.Games.Challenge.Game635;
using Tembra.Games.Guided.Game218;
using Tembra.Games.Guided.Sets.ThreeStages;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>What a game records of a round that it gives up after three mistakes.</summary>
public sealed class GivingUpTests
{
    [Fact]
    public void The_drop_that_skips_a_word_leaves_the_boards_closed()
    {
        using var tester = new Playtester("Game_635");
        var miss = tester.PlayToTurn(1).Wrong!;
        var game = (Override_Game_635_ChallengeController)tester.Game;

        for (var mistakes = 0; mistakes < 3; mistakes++)
            tester.Drag(miss.Thing, miss.Way!()[0]);
        // Tries a right option after the word is lost. It must add nothing to the answers.
        tester.Tap(game.Options.Last(option => option.IsCorrect).interactionObject);

        // Three drops give three entries, and the third is empty: the drop that gives the word up
        // is not recorded as a mistake of its own.
        Assert.Equal("0:1 0:1 :", tester.Answers);
    }

    [Fact]
    public void A_child_who_finds_only_the_first_of_two_things_is_told_the_name_of_the_second()
    {
        using var tester = Playing.Patient("GP_Game_232");
        List<string> heard = [];
        // Listens from before the first turn, so that the sentence naming the second thing is sure
        // to be caught.
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        tester.Perform(tester.PlayToTurn(1).Right);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 120);

        // Takes the last word of the request: "Now find the small cup." gives "cup".
        var wanted = heard.Find(words => words.StartsWith("Now find the "))!.TrimEnd('.').Split(' ')[^1];
        // Looks at the last such sentence, as an earlier one may have named the first thing.
        Assert.EndsWith($" {wanted}.", heard.FindLast(words => words.StartsWith("That is ")));
    }

    [Theory]
    [InlineData("Game_004")]
    [InlineData("Game_035")]
    [InlineData("Game_048")]
    public void A_challenge_that_completes_itself_costs_only_that_challenge(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // Gives the challenge up directly, without any wrong answers, so the result shows the cost
        // of the skip alone.
        tester.Game.SkipAfter3WrongAns();
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 30);

        var record = tester.PlayToEnd().Record;
        Assert.Equal(("80%", "AutoComplete"), (record.percentage, record.oppProgress[0].ChallengeStatus));
    }

    [Theory]
    [InlineData("Game_519")]
    [InlineData("Game_537")]
    [InlineData("Game_539")]
    public void Three_mistakes_leave_one_empty_record_and_a_next_round_that_can_be_seen(string scene)
    {
        using var tester = new Playtester(scene);
        // Waits until a turn offers a wrong option, as the next line relies on there being one.
        tester.PlayUntil(() => tester.OpenTurn?.Wrong is not null);
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        for (int mistake = 0; mistake < 3; mistake++)
        {
            tester.AwaitTurn();
            tester.Tap(wrong);
        }
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 10);

        // Options may have been faded when the round was lost, so the next right one must be back
        // at full alpha.
        Assert.Equal(1, tester.PlayToTurn(2).Right.Thing.Picture().Alpha);
        // Three wrong answers and then one empty entry, such as "0:1 0:1 0:1 :". Here the third
        // mistake is kept and the empty record comes after it.
        Assert.Matches("^(0:. ){3}:$", tester.Answers);
    }

    [Theory]
    [InlineData("Game_008")]
    [InlineData("Game_044")]
    [InlineData("Game_082")]
    public void A_round_that_ends_without_a_word_still_singles_out_its_answer(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(1);
        var (right, wrong) = (turn.Right.Thing.Picture(), turn.Wrong!.Thing.Picture());

        for (var mistake = 0; mistake < 3; mistake++)
        {
            tester.AwaitTurn();
            tester.Tap(turn.Wrong!.Thing);
        }

        tester.Host.RunUntil(() => right.Alpha == 1 && wrong.Alpha < 0.7f, within: 5);
        // The challenge is still the first, so the answer was singled out before the round moved
        // on.
        Assert.Equal(1, tester.Game.ChallengeId);
    }

    [Theory, InlineData("Game_205"), InlineData("Game_561")]
    public void The_wrong_answer_of_which_the_host_speaks_is_pale_until_the_next_try(string scene)
    {
        using var tester = new Playtester(scene);
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        // Reads the first of the option's overrideFadingSprites, because that is the picture that
        // fades here, not the option's own.
        var picture = tester
            .Game.Options.Single(option => option.interactionObject == wrong)
            .interactionOptionData.overrideFadingSprites[0]
            .Picture();
        // Taken before the touch, since the picture must return to exactly this value and that
        // need not be 1.
        var usual = picture.Alpha;

        tester.Touch(wrong);
        tester.Host.Run(1.5);
        Assert.InRange(picture.Alpha, 0.3f, 0.7f);

        tester.AwaitTurn();
        tester.Host.Run(1);
        Assert.Equal(usual, picture.Alpha);
    }

    [Fact]
    public void The_right_clock_of_a_lost_round_keeps_its_face_in_view()
    {
        using var tester = new Playtester("Game_561");

        Assert.True(tester.Lose(round: 1));
        tester.Host.Run(1.5);

        var clock = tester.Game.Options.Single(option => option.IsCorrect);
        // Of the right clock, the first overriding sprite must have gone completely, whereas that
        // of a wrong one only turns pale in the test above.
        Assert.Equal(0, clock.interactionOptionData.overrideFadingSprites[0].Picture().Alpha);
    }

    [Theory]
    [InlineData("Game_544")]
    [InlineData("Game_550")]
    [InlineData("Game_568")]
    [InlineData("Game_576")]
    [InlineData("Game_585")]
    [InlineData("Game_588")]
    public void A_round_that_is_given_up_leaves_one_empty_record(string scene)
    {
        using var tester = new Playtester(scene, Style.Mistakes);

        var records = tester.PlayToEnd().Record.queAnsData;

        // Exactly one record may start with an empty value. The other records are free to hold the
        // mistakes.
        Assert.Single(records, record => record.Values[0] == "");
    }

    [Theory]
    [InlineData("Game_394", "Skip")]
    [InlineData("Game_396", "Skip")]
    [InlineData("Game_398", "Skip")]
    [InlineData("Game_403", "Skip")]
    [InlineData("Game_408", "Skip")]
    [InlineData("Game_409", "Skip")]
    [InlineData("Game_414", "Skip")]
    [InlineData("Game_417", "Skip")]
    [InlineData("Game_419", "Failed")]
    [InlineData("Game_420", "Skip")]
    public void Three_mistakes_leave_one_empty_record_and_earn_nothing(string scene, string status)
    {
        using var tester = new Playtester(scene, Style.Mistakes);

        var result = tester.PlayToEnd();

        // Counts the empty answers and expects one. The wrong answers before it do not matter.
        Assert.Single(result.Answers, "");
        Assert.Equal(("0%", status), (result.Record.percentage, result.Record.oppProgress[^1].ChallengeStatus));
    }

    [Theory]
    [InlineData("Game_353", 1)]
    [InlineData("Game_354", 2)]
    public void Of_the_trail_games_only_one_gives_up_after_three_mistakes(string scene, int challengeAfterwards)
    {
        using var tester = new Playtester(scene);
        // The rule is switched on for both scenes, so the different outcomes come from the games
        // and not from this setting.
        tester.Game.Rules.shouldSkipAfter3WrongAns = true;
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;

        for (var mistakes = 0; mistakes < 3; mistakes++)
        {
            tester.Tap(wrong);
            // Waiting after the last mistake too gives the game time to move on, if it is going
            // to.
            tester.AwaitTurn();
        }

        Assert.Equal(challengeAfterwards, tester.Game.ChallengeId);
    }

    [Theory]
    [InlineData("GP_Game_553")]
    [InlineData("GP_Game_532")]
    [InlineData("GP_Game_573")]
    public void Where_a_hand_leads_the_third_mistake_gives_a_challenge_up_as_passed(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(2);

        for (var mistake = 0; mistake < 3; mistake++)
            tester.Answer(Move.Tap(turn.Wrong!.Thing));

        // The lost challenge is marked as passed, so its status alone does not tell it from one
        // that was solved.
        Assert.Equal((3, "Passed"), (tester.Game.ChallengeId, tester.Record.oppProgress[0].ChallengeStatus));
    }

    /// <summary>
    /// The question's number need not be that of the round: round 4 is recorded as 4 in one game
    /// and as 3 in the others.
    /// </summary>
    [Theory]
    [InlineData("GP_Game_505", 4, "Passed")]
    [InlineData("GP_Game_572", 3, "Passed")]
    [InlineData("GP_Game_537", 3, "Passed")]
    [InlineData("GP_Game_566", 3, "Skip")]
    public void A_round_given_up_is_recorded_by_its_games_rule(string scene, int question, string status)
    {
        using var tester = new Playtester(scene);
        var wrong = tester.PlayToTurn(round: 4).Wrong!.Thing;
        for (var mistake = 0; mistake < 3; mistake++)
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            tester.Touch(wrong);
        }
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 5);

        // Single both checks that there is one empty record and returns it, so that its name can
        // be compared.
        Assert.Equal(
            $"QuestionAnswer_{question}",
            Assert.Single(tester.Record.queAnsData, answer => answer.Values[0] == "").Name
        );
        Assert.Equal(status, tester.Record.oppProgress[^1].ChallengeStatus);
    }

    [Fact]
    public void The_crates_can_be_loaded_on_after_a_first_round_that_was_given_up()
    {
        using var tester = new Playtester("GP_Game_218");
        tester.Repeat(tester.PlayToTurn(round: 1).Wrong!, times: 3);

        var result = tester.PlayToEnd();

        // No false in the list means that every crate of the second part ended in its right place.
        Assert.DoesNotContain(
            false,
            ((GP_Game_218ChallengeController)tester.Game).opportunityTwoOptions.isCorrectlyPlaced
        );
        // Two mistakes, an empty entry in place of the third, and then six right answers from play
        // after the lost round.
        Assert.Equal(["0", "0", "", "1", "1", "1", "1", "1", "1"], result.Answers);
    }

    [Theory, InlineData("GP_Game_384"), InlineData("GP_Game_393")]
    public void Three_mistakes_skip_one_stage_at_a_time_and_the_round_counts_once(string scene)
    {
        using var tester = new Playtester(scene);
        var game = (ThreeStageController)tester.Game;
        tester.PlayToTurn(round: 2);

        // Rounds counts from 0, so index 1 is round 2. Index numbers its turns from 0, which
        // matches StageCount.
        foreach (var (stage, turn) in World.Find<AnswerKey>()!.Rounds[1].Index())
            for (var mistake = 0; mistake < 3; mistake++)
            {
                tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
                // Checked before every mistake, so a stage that gave up after one or two, or that
                // took the next one with it, would fail here.
                Assert.Equal(stage, game.StageCount);
                tester.Make(turn.Wrong!);
            }

        tester.Host.RunUntil(() => game.ChallengeId == 3);
        // Three zeros for each of the three stages, with a dash closing each.
        Assert.Equal("000-000-000-", tester.Results);
        Assert.Equal(1, game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    [Theory]
    [InlineData("GP_Game_630")]
    [InlineData("GP_Game_631")]
    public void A_word_stays_beside_its_picture_until_both_have_been_seen(string scene)
    {
        using var tester = new Playtester(scene);
        tester.Repeat(tester.PlayToTurn(round: 2).Wrong!, times: 3);
        // The word is known by its parent's name. An object without a parent is passed over.
        var word = World.FindAll<SpriteRenderer>().First(picture => picture.Owner.Parent?.Name == "Subject").Owner;

        tester.Host.Run(1.5);
        // WorldOpacity is read because the word may also fade with what it hangs on, not just by
        // itself.
        Assert.Equal(1, word.WorldOpacity);
        tester.Host.RunUntil(() => word.WorldOpacity == 0, within: 10);
    }

    [Theory]
    [InlineData("GP_Game_146")]
    [InlineData("GP_Game_180")]
    public void A_challenge_that_is_given_up_is_recorded_as_a_space_under_its_own_number(string scene)
    {
        var record = Playtester.Play(scene, Style.Mistakes).Record.queAnsData[^1];

        Assert.Equal("QuestionAnswer_5", record.Name);
        // The values are single spaces and not empty strings, so a search for "" would miss this
        // record.
        Assert.Equal([" ", " "], record.Values);
    }
}
