namespace Tembra.Games.Guided.Game617;

/// <summary>In the barn, the child finds the parts of a book, and chicks gather for story time.</summary>
public sealed class Game617Scene() : GuidedScene(617, Setting.Barn, new BookParts(level: 3))
{
    /// <summary>
    /// A card that a book's cover fills, so that its small print can be seen. Only the rings on a cover are yellow.
    /// </summary>
    private static Holder Display(Hue hue) =>
        new(Cards.Blank(hue == Hue.Yellow ? Hue.Blue : hue, 200, 250).Sprite, Composed.Around(0, 10, 182, 232));

    protected override Line Story =>
        new("The chicks have never seen a book before!", "¡Los pollitos nunca han visto un libro!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_617_ChallengeController());
        stage.FramedOptions(game, Display, new() { Size = new(3.1f, 3.9f), Layout = Layout.Shelf(-0.2f) });
        stage.Standing(Pictures.Hen, new Vector2(4.2f, -3.6f), size: 1.9f);
        SceneObject Chick(int place) =>
            stage.Standing(Pictures.Chick, new Vector2(2.7f - 1.1f * place, -3.6f), size: 1.05f);
        Chick(0);
        Chick(1);
        stage.Reunites(round => round.Answer, level: -0.2f, step: 2, size: 2.3f);
        stage.Earns(round => Chick(2 + round.Index), Sounds.Chirp);
    }
}
