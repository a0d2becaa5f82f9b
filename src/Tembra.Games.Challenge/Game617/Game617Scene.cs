/*
 * Sets up challenge 617 in a single Build pass: bare answer options on a shelf, the hen's book
 * with its explained cover, and a row of chicks to which each round adds one.
 */
using Tembra.Games.Challenge.Sets.HelpBooks;

namespace Tembra.Games.Challenge.Game617;

/// <summary>
/// In the barn, the child tells what the parts of a cover are for, and chicks gather round the hen's book.
/// </summary>
public sealed class Game617Scene() : ChallengeScene(617, Setting.Barn, new BookParts(level: 4))
{
    /// <summary>
    /// Floor height shared by the book, the hen and the chicks, so changing it moves them together.
    /// </summary>
    private const float Straw = -3.7f;

    public override Sprite Icon => Pictures.Hen;

    protected override Line Story =>
        new("The chicks have never seen a book before!", "¡Los pollitos nunca han visto un libro!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_617_ChallangeController());
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3.3f),
                Layout = Layout.Shelf(0.4f),
            }
        );
        stage.ExplainsItsCover(
            new Game_617_BookInteraction(),
            new BookPictures(new Line("The Pig", "El cerdo")[Language], Pictures.Pig, Hue.Green),
            new Vector2(-2, Straw),
            size: 2.5f
        );
        stage.Standing(Pictures.Hen, new Vector2(-4.2f, Straw), size: 1.9f).Picture().FlipX = true;
        // Places run to the right from x 0.3 in steps of 0.82. Places 0 and 1 are filled at once,
        // so a round with index 0 takes place 2, at x 1.94.
        SceneObject Chick(int place) =>
            stage.Standing(Pictures.Chick, new Vector2(0.3f + 0.82f * place, Straw), size: 0.78f);
        Chick(0);
        Chick(1);
        stage.Reunites(round => round.Answer, level: 0.4f, step: 2, size: 2.3f);
        stage.Earns(round => Chick(2 + round.Index), Sounds.Chirp);
    }
}
