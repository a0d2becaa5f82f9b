using Tembra.Games.Guided.Keepsakes;

namespace Tembra.Games.Guided.Game322;

/// <summary>In the tree house, the child turns the pages of a story, and then puts its missing pictures into the book.</summary>
public sealed class Game322Scene() : GuidedScene(322, Setting.TreeHouse, new StoryBook(level: 1))
{
    private static readonly Line TurnIt = new("Tap the book to turn the page.", "Toca el libro para pasar la página.");

    public override Sprite Icon => Pictures.OpenBook;
    protected override Line Story => new("This book is about a picnic!", "¡Este libro trata de un día de campo!");

    protected override void Build(Stage stage)
    {
        var story = (StoryBook)Lesson;
        var book = stage.Book(story, Hue.Green);
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_322_ChallangeController
            {
                book = stage.TakesTaps(book, new GP_Game_322_InteractionManager(), taps: story.Pages.Count),
                birdOption = delivery.Load,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Leaf,
                Size = new(4, 2.9f),
                Layout = Layout.Row(y: -2.2f, width: 9),
                Children = OptionStyle.Cards,
            }
        );
        stage.OwnSubjects();
        stage.PointsAtOptionsWith(game.OptionWiggle);
        WritePages(stage, game, story, book);

        var openPage = story.Pages.Count;
        foreach (var round in stage.Rounds)
        {
            var page = story.Pages.Index().First(entry => entry.Item.Words == round.Lesson.Passage).Index + 1;
            if (page != openPage)
                round.Question.Before.TurnsTo(book, page);
            openPage = page;
            delivery
                .Keeps(round, game.DeactivateCorrectOption, new Vector2(-0.85f, 1.05f), size: 1.4f, round.Group)
                .Wait(0.5);
        }
    }

    private static void WritePages(Stage stage, GP_Game_322_ChallangeController game, StoryBook story, PictureBook book)
    {
        stage.Intro.After.Say(BookStaging.OpenIt, Speaker.Friend);
        stage.Intro.End = game.NextPageOpenedWaitingForAns;
        List<double> turns = [];
        foreach (var (index, page) in story.Pages.Index())
        {
            var turn =
                page == story.Pages[^1]
                    ? stage.Saying("last page", page.Words + BookStaging.Questions, game.IntroFinished)
                    : stage.Saying("page", page.Words + TurnIt, game.NextPageOpenedWaitingForAns);
            turn.Before.TurnsTo(book, index + 1).Signal(game.PromptAfterOpeningNewPage);
            turns.Add(turn.Start);
        }
        var opening = stage.Saying("how to open", BookStaging.OpenIt, game.NextPageOpenedWaitingForAns).Start;
        var turning = stage.Saying("how to turn", TurnIt, game.NextPageOpenedWaitingForAns).Start;
        Lend(stage.Rounds[0].Data.challangeData, turns);
        Lend(stage.Rounds[1].Data.challangeData, [opening, turning, turning]);
    }

    private static void Lend(ChallangeData times, List<double> byPage) =>
        (times.challangeSkiptTime, times.challangeAutoCompleteTime, times.challengeSpecialAnimTime) = (
            byPage[0],
            byPage[1],
            byPage[2]
        );
}
