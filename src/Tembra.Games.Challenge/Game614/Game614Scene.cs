/*
 * Sets up a tapping game about the parts of a book, with the choices on a table, a help book on a
 * shelf and a caterpillar that travels towards it. Build registers the controller first and then
 * adds the options, the book and the scenery.
 */
using Tembra.Games.Challenge.Sets.HelpBooks;

namespace Tembra.Games.Challenge.Game614;

/// <summary>
/// In the playroom, the child finds the parts of a cover, and the bookworm crawls along the shelf to its book.
/// </summary>
public sealed class Game614Scene() : ChallengeScene(614, Setting.Playroom, new BookParts(level: 3))
{
    /// <summary>
    /// The book, the shelf and the caterpillar share this height, so that they stay in line when it
    /// changes.
    /// </summary>
    private const float ShelfTop = 1;

    public override Sprite Icon => Pictures.OpenBook;

    protected override Line Story =>
        new("This little bookworm wants to learn about books!", "¡Este gusanito quiere aprender sobre los libros!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_614_ChallangeController());
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3.3f),
                Layout = Layout.Table(-3),
            }
        );
        stage.ExplainsItsCover(
            new Game_614_BookInteraction(),
            new BookPictures(new Line("The Bee", "La abeja")[Language], Pictures.Bee, Hue.Orange),
            new Vector2(-2.2f, ShelfTop)
        );
        stage.Reunites(round => round.Right.Choice.Picture, level: -3, step: 1.9f, size: 2);
        stage.Shelf(640, new Vector2(0, ShelfTop), order: -8);
        // The caterpillar goes from 3.2 to 0.1 and so stops 2.3 short of the book's place at -2.2.
        stage.Travels(
            stage.Standing(Pictures.Caterpillar, new Vector2(3.2f, ShelfTop), size: 1.3f),
            new Vector2(0.1f, ShelfTop),
            Sounds.Rustle,
            hop: 0.2f
        );
    }
}
