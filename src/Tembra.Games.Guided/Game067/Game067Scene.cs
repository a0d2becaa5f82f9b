namespace Tembra.Games.Guided.Game067;

/// <summary>At the pond, the child finds the colour that is asked for, and a butterfly carries it off.</summary>
public sealed class Game067Scene() : GuidedScene(67, Setting.Pond, new ColorNames(level: 1))
{
    public override Sprite Icon => Pictures.Butterfly;

    protected override Line Story =>
        new("The butterfly loves bright colors!", "¡A la mariposa le encantan los colores!");

    /// <summary>The lily pads are green and nearly round themselves.</summary>
    protected override bool Suits(Round round, int challenge) =>
        !round.Right[0].Value.Equals((Shapes.Circle, Hue.Green));

    protected override void Build(Stage stage)
    {
        var butterfly = new Courier(stage, Pictures.Butterfly, perch: new Vector2(-2.5f, 2.4f));
        var game = stage.Controller(new GP_Game_067_ChallengeController { birdOption = butterfly.Load });
        stage.Options(
            new()
            {
                On = Holders.LilyPad,
                Layout = Layout.Row(y: -2.7f, width: 9.5f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );

        butterfly.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.Reunites(round => round.Answer, level: -3.2f, step: 1.78f, size: 1.7f);
    }
}
