/*
 * Checks scenes in which a book is opened, leafed through, read aloud or left lying, and what that
 * does to the question beside it. Each test creates its own playtester, brings it to a round or a
 * state, and then taps or merely lets time pass. The results are read from the live controller,
 * from objects found in World, from the voice clips heard and from the record. Waits between
 * gestures are part of each scenario, because a tap can mean something else while the game is
 * still speaking.
 */
using Tembra.Engine.Drawing.Text;
using Tembra.Games.Challenge.Game624;
using Tembra.Games.Guided.Game623;
using Tembra.Games.Guided.Game624;
using Tembra.Games.Guided.Sets.BookIntros;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class BookTests
{
    [Theory, InlineData("Game_622"), InlineData("Game_1622")]
    public void The_book_holds_the_game_still_and_gives_back_only_what_was_not_yet_found(string scene)
    {
        using var tester = Playing.At(scene, round: 2, out ChallengeController game);
        // The steps for looking something up are read from entry 3 of the answer key, although
        // round 2 is being played: its first step gives the cover and its fifth the button.
        var lookingItUp = World.Find<AnswerKey>()!.Rounds[3];
        var (cover, button) = (lookingItUp[0].Right.Thing, lookingItUp[4].Right.Thing);
        // Option 0 is found before the book is opened, so it alone must stay untouchable once the
        // book is closed again.
        tester.Tap(game.OptionObject(0));
        tester.AwaitTurn();

        tester.Tap(cover);
        tester.Host.Run(24);
        // The host may just be telling how the book is opened.
        tester.Host.RunUntil(() => game.timeLineControllerInstance.isTimelinePaused, within: 10);
        Assert.Equal([false, false, false, false], Touchable());

        tester.Tap(button);
        tester.Host.Run(1);
        Assert.Equal([false, true, true, true], Touchable());

        // The query runs anew at each call, so both assertions see the colliders as they are at
        // that moment.
        IEnumerable<bool> Touchable() =>
            game.Options.Select(option => option.interactionObject.Require<Collider>().Enabled);
    }

    [Fact]
    public void A_page_tells_its_story_only_before_and_after_its_question()
    {
        using var tester = Playing.At("Game_302", round: 1, out ChallengeController _);
        Assert.Equal(["?"], Print());

        tester.Tap(tester.OpenTurn!.Right.Thing);
        tester.Host.Run(1);
        Assert.Equal(["Fox rode her sled down the hill. She met Penguin."], Print());

        static IEnumerable<string> Print() =>
            World.FindAll<TextRenderer>().Where(text => text.Owner.Name == "Words").Select(text => text.Text);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Once_it_is_answered_or_given_up_a_picture_shows_all_that_was_told(bool isAnswered)
    {
        using var tester = Playing.At("Game_357", round: 3, out ChallengeController game);
        // The picture must be missing at first, or the wait below would end at once and prove
        // nothing.
        Assert.False(IsSeen());

        // Giving up is brought about by calling the skip directly instead of making three
        // mistakes, and both branches must lead to the same picture.
        if (isAnswered)
            tester.Tap(tester.OpenTurn!.Right.Thing);
        else
            game.SkipAfter3WrongAns();
        tester.Host.RunUntil(IsSeen, within: 10);

        // A renderer without a sprite yields null in the comparison and so does not count.
        static bool IsSeen() =>
            World
                .FindAll<SpriteRenderer>()
                .Any(picture => picture.Sprite?.Name.Contains("frog Rides bucket", StringComparison.Ordinal) == true);
    }

    [Fact]
    public void A_book_is_leafed_through_and_reopened_and_no_prompt_hurries_its_reader()
    {
        using var tester = new Playtester("Game_624");
        tester.PlayToTurn(1);
        var game = (Game_624_ChallangeController)tester.Game;
        SceneObject[] taps =
        [
            game.RedBook,
            game.ClosedBook,
            game.RightPage,
            game.LeftPage,
            game.RightPage,
            game.RightPage,
            game.RightPage,
            game.ClosedBook,
            game.BlueBook,
        ];

        // Select is lazy, so no tap happens here. The taps are made when ToList runs in the
        // assertion below, and going through entries a second time would tap everything again.
        var entries = taps.Select(part =>
        {
            // The words cover the top of a page.
            var offset = part == game.RightPage ? -Vector2.UnitY : Vector2.Zero;
            // On the right page the tap lands one unit below the centre of the collider; every
            // other part is tapped at its centre.
            tester.Host.TapAt(Camera.WorldToStage(part.Require<Collider>().Bounds.Center + offset));
            tester.Host.Run(1);
            return game.ActiveBookPageIndexNumber;
        });

        // Opening the book gives 1, then the pages lead to 2, back to 1 and on to 4. Tapping the
        // closed book after that gives 1 and not 4, so a reopened book starts from its beginning,
        // and changing to the blue book gives 0.
        Assert.Equal([0, 1, 2, 1, 2, 3, 4, 1, 0], entries.ToList());
        // Twice the time of the first prompt goes by, and the host must still be free, which shows
        // that no prompt has started.
        tester.Host.Run(2 * game.Rules.firstPromptDuration);
        Assert.True(game is { BlueBookRegionActive: true, IsHostInteractable: true });
        // Who has left the book lying is asked again.
        tester.Host.RunUntil(() => !game.IsHostInteractable, within: 10);

        for (var mistakes = 0; mistakes < 3; mistakes++)
        {
            // Each mistake waits for its turn so that all three are counted, since only the third
            // ends the challenge.
            tester.AwaitTurn();
            tester.Tap(game.OptionObject(1));
        }
        tester.Host.RunUntil(() => game.ChallengeId == 2, 30);
        Assert.Equal(("0:2 0:2 0:2 :", false), (tester.Answers, game.ClosedBook.Active));
    }

    [Theory]
    [InlineData("Game_624", "The story about Rabbit?", "The story about Bear?", "Or both?")]
    [InlineData("ESP_Game_624", "¿En el cuento de Coneja?", "¿En el cuento de Oso?", "¿O en los dos?")]
    public void After_a_mistake_each_card_stands_out_as_it_is_named(string scene, params string[] offers)
    {
        using var tester = Playing.At(scene, round: 4, out Game_624_ChallangeController game);
        tester.Tap(game.OptionObject(0));
        tester.Host.Run(2);

        var named = new string?[offers.Length];
        // The condition also does the recording: whenever it is checked, each card that is turned
        // is paired with the sentence being spoken. The ??= keeps the first sentence for a card,
        // even if it stays turned while the next one begins.
        tester.Host.RunUntil(() =>
        {
            foreach (var card in Enumerable.Range(0, offers.Length))
                if (game.OptionObject(card).Rotation != 0)
                    named[card] ??= Said();
            return game.StandsOpen;
        });

        Assert.Equal(offers, named);

        // The current sentence is the last one that has already started. With starts at 0, 1.5 and
        // 3 and a clip time of 2, that is the second. If no voice clip is found the pattern does
        // not match and the result is null, which lets a later check fill the entry.
        static string? Said() =>
            AudioMixer.Current.Latest(clip => clip is VoiceClip) is var (clip, time)
                ? ((VoiceClip)clip).Caption.Last(sentence => sentence.Start <= time).Text.Trim()
                : null;
    }

    [Fact]
    public void A_book_opened_while_its_invitation_is_repeated_is_read_without_a_second_tap()
    {
        using var tester = new Playtester("Game_624");
        var game = (Game_624_ChallangeController)tester.Game;
        tester.Host.RunUntil(() => game.IntroBookInteractionBool, 30);
        // The book already takes a tap at this point, so a timeline that runs again means the
        // invitation is being repeated, and the tap below falls into the middle of it.
        tester.Host.RunUntil(() => !game.timeLineControllerInstance.isTimelinePaused, 30);

        tester.Tap(game.ClosedBook);
        tester.Host.Run(4);

        Assert.True(game.LeftPage.IsActive);
    }

    [Theory]
    [InlineData("GP_Game_322", 1)]
    [InlineData("GP_Game_325", 2)]
    public void A_book_left_alone_repeats_its_instruction_and_then_opens_by_itself(string scene, int repeats)
    {
        using var tester = new Playtester(scene, Style.Idle);
        var game = (BookIntroController)tester.Game;
        tester.PlayUntil(() => game.book.Enabled);
        // Starting with wasStill as true means that a timeline already running at the first look
        // counts as one repeat.
        var (since, heard, wasStill) = (Clock.Time, 0, true);

        // The second condition ends the loop for a book that never opens, and the check of the
        // elapsed time then fails instead of the test hanging.
        while (game.book.Enabled && Clock.Time - since < 2 * BookIntroController.timer)
        {
            // A repeat is counted only on the change from paused to running: paused, running,
            // running, paused, running makes two.
            var isStill = game.timeLineControllerInstance.isTimelinePaused;
            (heard, wasStill) = (heard + (wasStill && !isStill ? 1 : 0), isStill);
            tester.Host.Step();
        }

        Assert.Equal(repeats, heard);
        Assert.Equal(BookIntroController.timer, Clock.Time - since, tolerance: 0.2);
    }

    [Fact]
    public void A_child_who_forgets_the_book_is_asked_for_it_again_and_in_the_end_hears_the_question()
    {
        using var tester = Playing.Patient("GP_Game_356", Style.Idle);
        List<string> heard = [];
        // The listener is attached before time runs on, so it hears every reminder that the idle
        // player brings about.
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 150);

        Assert.Equal(2, heard.Count(words => words == "Tap the book when you are ready for my question."));
    }

    [Fact]
    public void A_tap_on_the_host_is_answered_while_a_page_is_read_and_the_question_has_its_picture_back_for_the_answer()
    {
        using var tester = Playing.At("GP_Game_624", round: 2, out Override_GP_Game_624_ChallengeController game);
        tester.Tap(game.redBookSmall);
        tester.Tap(game.closedBookRef);
        tester.AwaitTurn();
        tester.Tap(game.textGameobjects[0]);
        // A running timeline shows that the page is being read, which is the state in which the
        // host is to be called.
        Assert.False(game.timeLineControllerInstance.isTimelinePaused);

        game.PlayHostPrompt();
        Assert.Equal(1, game.hostTouchCount);
        // The picture is hidden during the reading and has to be back after the answer, so both
        // states are checked.
        Assert.False(game.subjects[1].IsActive);

        tester.AwaitTurn();
        tester.Tap(tester.OpenTurn!.Right.Thing);
        Assert.True(game.subjects[1].IsActive);
    }

    [Fact]
    public void A_tap_on_the_book_reads_the_page_again_and_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_623");
        var game = (Override_GP_Game_623_ChallengeController)tester.Game;
        tester.PlayToTurn(round: 2);

        tester.Touch(game.bookCollider.Owner);
        Assert.False(tester.Course.AwaitsAnswer);
        // The book can be touched again only after the reading, so the record is looked at when a
        // wrongly counted tap would have had time to reach it.
        tester.Host.RunUntil(() => game.canTouchBook, 20);

        Assert.Empty(tester.Record.queAnsData);
    }

    [Theory, InlineData(1), InlineData(3)]
    public void Pages_turn_and_a_challenge_is_answered_or_given_up_with_the_book_open(int mistakes)
    {
        using var tester = new Playtester("GP_Game_624");
        var game = (Override_GP_Game_624_ChallengeController)tester.Game;
        var turn = tester.PlayToTurn(round: 2);
        var (back, on) = (
            game.leftRightPagesPRef.Children[0].Children[0],
            game.leftRightPagesPRef.Children[1].Children[0]
        );
        // Waits until the game takes clicks, touches the thing and gives the page index one moment
        // later. The wait comes first, so a touch is not lost while the previous page is still
        // being read.
        int PageAfter(SceneObject thing)
        {
            tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions, 20);
            tester.Touch(thing);
            tester.Host.Run(1);
            return game.activePageIndex;
        }

        SceneObject[] taps =
        [
            game.purpleBookSmall,
            game.closedBookRef,
            on,
            on,
            on,
            game.closedBookRef,
            back,
            game.closedBookRef,
            game.textGameobjects[0],
            on,
        ];
        // Going on from page 3 gives 0, as does going back from page 1, and the closed book then
        // opens at 1 again. Tapping the text leaves the index at 1.
        Assert.Equal([0, 1, 2, 3, 0, 1, 0, 1, 1, 2], taps.Select(PageAfter).ToArray());

        // Take(3) cuts the list at three tries. One mistake gives wrong, right; three mistakes
        // give wrong, wrong, wrong, and the right answer is never touched.
        foreach (var option in Enumerable.Repeat(turn.Wrong!.Thing, mistakes).Append(turn.Right.Thing).Take(3))
            PageAfter(option);
        var result = tester.PlayToEnd();

        Assert.Equal(("100%", 2), (result.Record.percentage, result.Record.oppProgress.Count));
    }

    [Fact]
    public void A_tap_on_the_riddle_book_reads_it_again_and_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_629");
        tester.PlayToTurn(2);

        tester.Host.Tap("Book");
        Assert.False(tester.Course.AwaitsAnswer);
        tester.HearOut();

        // The riddle has been heard to its end by now, and the tap must still have left nothing in
        // the record.
        Assert.Empty(tester.Record.queAnsData);
    }
}
