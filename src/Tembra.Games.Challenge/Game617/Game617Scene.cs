using Tembra.Games.Sets.HelpBooks;

namespace Tembra.Games.Challenge.Game617;

/// <summary>In the barn, the child tells what the parts of a cover are for, and chicks gather round the hen's book.</summary>
public sealed class Game617Scene() : ChallengeScene(617, Setting.Barn, new BookParts(level: 4))
{
    private const float Straw = -3.7f;

    public override Sprite Icon => Pictures.Hen;

    protected override Line Story =>
        new("The chicks have never seen a book before!", "¡Los pollitos nunca han visto un libro!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        stage.Controller(new Game_617_ChallangeController());
        stage.ExplainsItsCover(
            new Game_617_BookInteraction(),
            new BookPictures(new Line("The Pig", "El cerdo")[Language], Pictures.Pig, Hue.Green),
            new Vector2(-3.8f, Straw)
        );
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3.3f),
                Layout = Layout.Shelf(0.4f),
            }
        );
        stage.Standing(Pictures.Hen, new Vector2(-1.2f, Straw), size: 1.9f);
        stage.Sprouts(
            round => stage.Standing(Pictures.Chick, new Vector2(0.95f * round.Index + 0.5f, Straw), size: 0.9f),
            Sounds.Chirp
        );
    }
}
