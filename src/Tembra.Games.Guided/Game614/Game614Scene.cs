using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game614;

/// <summary>
/// In the playroom, the child finds the parts of a book, and a caterpillar gets a shelf full of reading.
/// </summary>
public sealed class Game614Scene() : GuidedScene(614, Setting.Playroom, new BookParts(level: 3))
{
    private const float ShelfTop = 1.5f;

    /// <summary>On both sides of the caterpillar, the nearest first.</summary>
    private static readonly float[] BookPlaces = [-0.55f, 1.65f, -1.65f, 2.75f, -2.75f];

    /// <summary>
    /// An easel that a book's cover fills, so that its small print can be seen. Only the rings on a cover are yellow.
    /// </summary>
    private static Holder Display(Hue hue) =>
        new(FrameProps.Easel(hue == Hue.Yellow ? Hue.Blue : hue).Sprite, Composed.Around(0, -40, 190, 184));

    public override Sprite Icon => Pictures.OpenBook;

    protected override Line Story =>
        new("This little bookworm wants to learn about books!", "¡Este gusanito quiere aprender sobre los libros!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(stage, Display, new() { Size = new(4), Layout = Layout.Ground(-3.7f) });
        var game = stage.Controller(new Override_GP_Game_614_ChallengeController());
        stage.LeadsByHand(game, frames);
        stage.RocksHint(game.InfiniteWiggle);

        stage.Shelf(600, new Vector2(0, ShelfTop), order: -8);
        stage.TakesAnswers(stage.Prop(Cards.Blank(Hue.Blue, 600, 150), new Vector2(0, ShelfTop + 0.6f)).Unseen());
        var bookworm = stage.Standing(Pictures.Caterpillar, new Vector2(0.55f, ShelfTop), size: 1.3f);
        stage.Gathers(
            round =>
                stage.Standing(
                    round.Lesson.Told!,
                    new Vector2(BookPlaces[round.Index], ShelfTop),
                    size: 1.4f,
                    order: 30
                ),
            Sounds.PageTurn
        );
        stage.Every(round => round.Correct.Before).Play(bookworm, Motions.Hop);
    }
}
