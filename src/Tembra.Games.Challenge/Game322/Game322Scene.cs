/*
 * Stages a picture book in the tree house, whose intro waits for a tap at each page. The Reading
 * supplies the book and the page and reminder times, and Game_322_Intro pauses at each waiting
 * point, takes the tap and jumps on. The questions follow with their options on easels, while a
 * squirrel on a shelf hops and gathers an acorn per round.
 */
namespace Tembra.Games.Challenge.Game322;

/// <summary>
/// In the tree house, the child turns the pages of a picnic story, and a squirrel earns an acorn for each answer.
/// </summary>
public sealed class Game322Scene() : ChallengeScene(322, Setting.TreeHouse, new StoryBook(level: 1))
{
    private const float ShelfTop = 0.9f;

    public override Sprite Icon => Pictures.OpenBook;

    protected override Line Story => new("This book is about a picnic!", "¡Este libro trata de un día de campo!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        var reading = new Reading(stage, Hue.Green);
        var book = reading.Book.Owner;
        var intro = stage.Play.Add(
            new Game_322_Intro
            {
                clickonPlay = Sounds.Click,
                book = book,
                prompt = reading.ReminderTimes,
                nextTime = reading.PageTimes,
            }
        );
        // The book's collider serves as the gate: OpenBook and PauseTimeLine switch it on, and
        // TakeInputIntro switches it off, so a second quick tap can't skip a page. Sound is null
        // because TakeInputIntro plays the click itself.
        var tap = new Tappable
        {
            Tapped = intro.TakeInputIntro,
            Sound = null,
            When = () => book.Require<Collider>().Enabled,
        };
        // One tap is taken per entry of nextTime, since TakeInputIntro moves one entry further
        // each time and would run past the end on an extra tap.
        stage.TakesTaps(reading.Book, tap, intro.nextTime.Length);
        reading.Write(intro.PauseTimeLine, listens: intro.OpenBook);
        stage.OpensAtQuestions(reading.Book);
        stage.Options(new() { OnHue = FrameProps.Easel, Layout = Layout.Ground(y: -3.7f) });
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.75f, size: 1.7f);

        stage.Shelf(240, new Vector2(-6.1f, ShelfTop), order: -8);
        var squirrel = stage.Standing(Pictures.Squirrel, new Vector2(-5.4f, ShelfTop), size: 1.5f);
        // Acorns lie in rows of three, each row shifted by 0.22 and raised by 0.42 so that it
        // rests on the one below. Round index 4, for example, gives x = -6.53 and y = 1.6.
        stage.Gathers(
            round =>
                stage.Prop(
                    Pictures.Acorn,
                    new Vector2(
                        -7.2f + 0.45f * (round.Index % 3) + 0.22f * (round.Index / 3),
                        ShelfTop + 0.28f + 0.42f * (round.Index / 3)
                    ),
                    size: 0.6f,
                    order: 1
                ),
            Sounds.Pop
        );
        stage.Every(round => round.Correct.After).Play(squirrel, Motions.Hop);
    }
}
