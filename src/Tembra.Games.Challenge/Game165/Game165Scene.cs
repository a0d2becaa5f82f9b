/*
 * Build lays out the table, the worm, the options and a picture book for the intro. The intro
 * speaks, then signals Game_165_IntroInteraction to pause the timeline; once a tap or the timeout
 * resumes it, the book opens and gives way to the table and the worm. From then on, a solved round
 * makes the worm hop and earns an upright book. Both positions are worked out from the round's
 * index, which keeps worm and books in step.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game165;

/// <summary>
/// In the classroom, a bookworm crawls out of its book, and fills a shelf as the child finds the parts of covers.
/// </summary>
public sealed class Game165Scene() : ChallengeScene(165, Setting.Classroom, new BookParts(level: 3))
{
    private const float TableTop = -2.8f;
    private const float Spine = 0.55f;
    /// <summary>
    /// The row grows leftwards from here, one Spine per round: indexes 0, 1 and 2 stand at x 1.9,
    /// 1.35 and 0.8.
    /// </summary>
    private const float FirstBook = 1.9f;

    private static readonly Line Greeting = new("Hello! I live in this book.", "¡Hola! Yo vivo en este libro.");

    public override Sprite Icon => Pictures.Caterpillar;
    protected override Line Story =>
        new("The bookworm wants to know all about books!", "¡El gusanito quiere saberlo todo sobre los libros!");

    /// <summary>A cover has three parts, so the last rounds ask for two of them again, in other words.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge < 4 ? round : round with { Question = round.Hint, Hint = round.Reminder };

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.Options(
            new()
            {
                IsBare = true,
                Layout = Layout.Row(y: 2.1f, width: 8.6f),
                Size = new(2.7f, 3.5f),
            }
        );
        var table = stage.Prop(
            stage.Furniture.Table(480, 90).WithPivot(0.5f, 0.93f),
            new Vector2(0, TableTop),
            order: -8
        );
        table.Opacity = 0;
        var worm = stage
            .Standing(Pictures.Caterpillar, new Vector2(FirstBook - 0.9f, TableTop), size: 1.2f, order: 3)
            .Hidden();
        // Targets are measured from the worm's place at build time, not from its last hop. At
        // index 2 it lands at 1.0 - 1.1 = -0.1, still 0.9 to the left of that round's book.
        foreach (var round in stage.Rounds)
            round
                .Solved.After.Move(worm, worm.Position - Vector2.UnitX * Spine * round.Index, 0.5, hop: 0.3f)
                .Wait(0.4);
        stage.Earns(
            round => stage.Prop(Upright(round.Index), new Vector2(FirstBook - Spine * round.Index, TableTop)),
            Sounds.Thud
        );

        stage.Exhibits(stage.Each(round => round.Right.Choice.Picture), new Vector2(0, 2.1f), step: 1.55f);

        var book = new PictureBook(stage, new Vector2(0, 1.3f), Pictures.Caterpillar, Hue.Green).OnShelf();
        book.AddSpread(Pictures.Caterpillar, Greeting);
        // The component looks up TimeLineManager and AudioManager on its owner, so it must be
        // added to an object that has both.
        var intro = stage.Rig.Root.Add(
            new Game_165_IntroInteraction
            {
                bookPulsing = book.Cover.Add(new ObjPulse { invOmega = 1, amplitude = 0.04f }),
                clickonPlay = Sounds.Click,
            }
        );
        // The tap's own sound is turned off because TakeInputIntro plays clickonPlay itself.
        book.Cover.OnTap(intro.TakeInputIntro, when: () => intro.IsWaiting).Sound = null;
        stage.Key.Intro.Add(new Turn(Move.Tap(book.Cover)) { When = () => intro.IsWaiting });
        // StartInputWait pauses the timeline, so the steps after that signal play only once the
        // wait is over.
        stage
            .Intro.After.Say(BookStaging.OpenIt)
            .Signal(intro.StartInputWait)
            .Wait(0.2)
            .TurnsTo(book, 1)
            .Say(Greeting, Speaker.Friend)
            .Fade(book.Owner, 0)
            .Fade(table, 1)
            .Show(worm)
            .Play(worm, Motions.PopIn)
            .Wait(0.5)
            .Hide(book.Owner)
            .Signal(Game_165_IntroInteraction.ResetTouchInactivity);
    }

    private static Sprite Upright(int place) =>
        Drawn.Sprite(
            $"upright book {place}",
            s =>
            {
                // Heights repeat as 130, 116, 102. The book stands on y 0 and rises into negative
                // y, so 16 - height puts the upper band 16 below the top edge.
                var height = 130 - place % 3 * 14;
                s.Bold(Box(-21, -height, 42, height, 6), Paints.Bright(place), 3);
                s.Flat(Box(-21, 16 - height, 42, 7) + Box(-21, -26, 42, 7), Paints.Linen);
            }
        );
}
