/*
 * Lets the child pick from two hung pictures and collects the right ones in an open book. Each
 * round has a hidden picture in its place in the book. A Delivery carries the right card's picture
 * to that place, and the round's solved section then shows the hidden one, so the book fills up as
 * the game goes on. The controller gets the delivery's Load before the rounds are registered with
 * Sends.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game180;

/// <summary>
/// In the orchard, the child tells what comes first, and it goes into the storybook that an owl is writing.
/// </summary>
public sealed class Game180Scene() : GuidedScene(180, Setting.Orchard, new FirstAndNext(level: 2))
{
    /// <summary>
    /// The frame is 200 by 180 and its opening 136 by 116 about the same centre, which leaves a
    /// border of 32 on each side. The extra height of the canvas holds the cord, whose top at -106
    /// stays just inside the upper edge at -112.
    /// </summary>
    private static readonly Holder HungFrame = new(
        Composed.Painted(
            "frame on a cord",
            200,
            224,
            canvas =>
            {
                canvas.DrawFitted(Holders.Frame, Composed.Around(0, 21, 200, 180));
                var s = new Sketch(canvas);
                s.Line("M-44-58L-4-106H4L44-58", Paints.Bark, 4);
                s.Bold(Forms.Disc(44, -57, 4).Paired, Paints.Steel, 2);
            }
        ),
        Composed.Around(0, 21, 136, 116)
    );

    /// <summary>
    /// Used for the delivered picture and for the one in the book, so the change from one to the
    /// other shows no jump in size. Neighbours in a row of the book are 0.85 apart, so a larger
    /// picture would soon touch the next.
    /// </summary>
    private const float PictureSize = 0.8f;

    /// <summary>Three on the left page, two on the right one.</summary>
    private static readonly Vector2[] PlacesInBook =
    [
        new(-1.37f, 1.3f),
        new(-0.52f, 1.3f),
        new(-0.95f, 0.5f),
        new(0.52f, 0.9f),
        new(1.37f, 0.9f),
    ];

    public override Sprite Icon => Pictures.Owl;
    protected override Line Story =>
        new(
            "The owl is writing a book about how things begin!",
            "¡El búho escribe un libro sobre cómo empiezan las cosas!"
        );

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(500, 110).WithPivot(0.5f, 0.93f), new Vector2(-0.25f, -2.6f), order: -8);
        var book = stage.Standing(ReadingArt.EmptyBook(Hue.Blue), new Vector2(-1.1f, -2.7f), size: 3.9f);
        var owl = stage.Standing(Pictures.Owl, new Vector2(1.6f, -2.6f), size: 2).Animated(Motions.Breathe);
        var page = new Delivery(stage);
        var game = stage.Controller(new GP_Game_180_ChallengeController { birdOption = page.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = HungFrame,
                Size = new(3.4f, 3.48f),
                Layout = Layout.Branch(y: 3.5f) with { Anchor = 0.92f },
                Motion = Motions.Sway,
                Children = OptionStyle.Cards,
            }
        );
        // Zip stops at the shorter list, so a sixth round would need a sixth place to be delivered
        // and shown.
        foreach (var (round, place) in stage.Rounds.Zip(PlacesInBook))
        {
            // Places are offsets from the book's position, and the book is the parent, so moving
            // the book takes its pictures along.
            var written = stage
                .Prop(round.Right.Choice.Picture, book.Position + place, PictureSize, book, order: 1)
                .Hidden();
            page.Sends(round, game.DeactivateCorrectOption, written.Position, PictureSize);
            // The written picture appears only after the round is solved, in the spot to which the
            // card was sent.
            round.Solved.After.Show(written).Play(written, Motions.Squash).Sound(Sounds.PageTurn);
        }
        stage.Every(round => round.Correct.After).Play(owl, Motions.Wobble).Sound(Sounds.Hoot).Wait(0.7);
        stage.Intro.After.Signal(game.ChangeMouthResolver);
        // The ending is spoken by the first mouth again, which undoes the change made after the
        // intro.
        stage.Ending.Before.Signal(game.EndGameMouthResolver);
    }
}
