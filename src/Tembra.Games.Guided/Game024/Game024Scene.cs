namespace Tembra.Games.Guided.Game024;

/// <summary>At the lagoon, the child finds the letter that a picture starts with, and a parrot takes it home.</summary>
public sealed class Game024Scene() : GuidedScene(24, Setting.Lagoon, new FirstLetter(level: 1))
{
    public override Sprite Icon => Pictures.Parrot;

    protected override Line Story =>
        new("The parrot is learning new words!", "¡El loro está aprendiendo palabras nuevas!");

    protected override void Build(Stage stage)
    {
        var parrot = new Courier(stage, Pictures.Parrot, perch: new Vector2(4.2f, 2.4f), sits: true);
        var game = stage.Controller(new GP_Game_024_ChallengeController { birdOption = parrot.Load });
        stage.Options(
            new()
            {
                On = Holders.Leaf,
                Layout = Layout.Ground(y: -3.2f),
                Children = OptionStyle.Cards,
            }
        );

        parrot.FetchesRightAnswers(game.DeactivateCorrectOption);

        // Each letter comes back before its word.
        stage.Reunites(round => round.Lesson.Shown[0], level: -1.9f, step: 1.8f, size: 1.2f);
        stage.Reunites(round => round.Answer, level: -3.5f, step: 1.8f, size: 1.7f);
    }
}
