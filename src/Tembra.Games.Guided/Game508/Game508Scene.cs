namespace Tembra.Games.Guided.Game508;

/// <summary>In class, the child finds faces on balloons, and each feeling goes up on the board.</summary>
public sealed class Game508Scene() : GuidedScene(508, Setting.Classroom, new Feelings(level: 1))
{
    private const int HintedBalloon = 1;

    protected override Line Story =>
        new("Let's fill our board with feelings!", "¡Vamos a llenar el pizarrón de emociones!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var frames = new Frames(
            stage,
            Holders.Balloon,
            new()
            {
                Count = 2,
                Size = new(3.2f, 4.2f),
                Layout = Layout.Row(-1.6f),
                Motion = Motions.Bob,
                RightAt = Frames.HintAt(HintedBalloon),
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_508_ChallengeController
            {
                frameSprite = [frames.Green, .. frames.ByRound],
                continuouslyOptionRotationId = HintedBalloon,
            }
        );
        stage.PointsAtOptionsWith(game.WiggleOptions);
        stage.Hinted().Prompt.After.Signal(game.RotateOptionContinuously);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectOption);

        stage.Gathers(
            round =>
                stage.Prop(
                    round.Right.Choice.Picture,
                    new Vector2(stage.InRow(round, step: 1.25f), 2.1f),
                    size: 1.1f,
                    order: 30
                ),
            Sounds.Pop
        );
    }
}
