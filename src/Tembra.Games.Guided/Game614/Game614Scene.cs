using Tembra.Games.Guided.Game573;
using Tembra.Games.Guided.Hinting;
using Tembra.Games.Guided.Keepsakes;

namespace Tembra.Games.Guided.Game614;

/// <summary>In the playroom, the child finds the parts of a book, and a caterpillar gets a shelf full of reading.</summary>
public sealed class Game614Scene() : GuidedScene(614, Setting.Playroom, new BookParts(level: 3))
{
    private const float ShelfTop = 1.5f;

    public override Sprite Icon => Pictures.OpenBook;

    protected override Line Story =>
        new("This little bookworm wants to learn about books!", "¡Este gusanito quiere aprender sobre los libros!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_614_ChallengeController());
        stage.SwitchesFrames(game, FrameProps.Easel, new() { Size = new(4), Layout = Layout.Ground(-3.7f) });

        stage.Shelf(600, new Vector2(0, ShelfTop), order: -8);
        var bookworm = stage.Standing(Pictures.Caterpillar, new Vector2(2.8f, ShelfTop), size: 1.3f);
        stage.Gathers(
            round =>
                stage.Standing(
                    round.Index % 2 == 0 ? Pictures.Books : Pictures.Book,
                    new Vector2(1.4f - 1.1f * round.Index, ShelfTop),
                    size: 1.05f,
                    order: 30
                ),
            Sounds.PageTurn
        );
        stage.Every(round => round.Correct.Before).Play(bookworm, Motions.Hop);
    }
}
