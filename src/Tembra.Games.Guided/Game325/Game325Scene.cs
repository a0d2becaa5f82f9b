/*
 * Builds a game in two phases: a tap opens the book and the reading runs on by itself, then each
 * round's right picture is delivered to a star of its own. Callbacks tell the controller when a
 * spoken part ends, and two borrowed fields in the first round's data tell it where the reading
 * and the instruction start.
 */
namespace Tembra.Games.Guided.Game325;

/// <summary>At night, the child hears a bedtime story, and each thing remembered from it lights up a star.</summary>
public sealed class Game325Scene() : GuidedScene(325, Setting.NightSky, new StoryBook(level: 3))
{
    public override Sprite Icon => Pictures.Owl;
    protected override Line Story => new("Here is a book for bedtime.", "Aquí hay un libro para antes de dormir.");

    protected override void Build(Stage stage)
    {
        var story = (StoryBook)Lesson;
        var book = stage.Book(story, Hue.Purple);
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_325_ChallangeController
            {
                book = stage.TakesTaps(book, new GP_Game_325_InteractionManager(), taps: 1),
                introObj = book.Owner,
                birdOption = delivery.Load,
            }
        );
        stage.Subjects(new() { Area = Bounds.Around(new(0, -1.2f), new(3.5f)) });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Stone,
                Size = new(2.7f, 2.2f),
                Layout = Layout.At(new(-3.3f, -3.7f), new(3.3f, -3.7f)) with { Anchor = 0 },
                Children = OptionStyle.Cards,
            }
        );
        stage.PointsAtOptionsWith(game.OptionWiggle);

        stage.Intro.After.Say(BookStaging.OpenIt, Speaker.Friend);
        stage.Intro.End = game.NextPage;
        var reading = stage.Saying("reading", BookStaging.Questions, game.IntroFinished);
        reading.Before.Signal(game.SwitchMouthResolver);
        // Pages are indexed from 0 but turns from 1, so the first page's words follow the turn to
        // 1.
        foreach (var (index, page) in story.Pages.Index())
            reading.Before.TurnsTo(book, index + 1).Say(page.Words);
        // The controller reads these fields back as PageTurnTime and InstructionTime. The repeated
        // instruction ends in NextPage again, which renews the wait but keeps the touch time set
        // by its first run.
        var borrowed = stage.Rounds[0].Data.challangeData;
        borrowed.challangeFailedPromptTime = reading.Start;
        borrowed.challangeSkiptTime = stage.Saying("how to open", BookStaging.OpenIt, game.NextPage).Start;

        foreach (var (round, place) in stage.Rounds.Zip(Layout.Arc(1.9f, rise: 1.1f, width: 11).Places(RoundCount, 0)))
        {
            var star = stage.Prop(Holders.Star, place, size: 2.1f, order: -1).Hidden();
            // The star comes in faint after the reading, and the delivery of its round's picture
            // fades it up to full.
            star.Opacity = 0.25f;
            reading.After.Show(star);
            delivery
                .Keeps(round, game.DeactivateCorrectOption, place - new Vector2(0, 0.1f), size: 1)
                .Fade(star, 1)
                .Sound(Sounds.Star)
                .Wait(0.5);
        }
    }
}
