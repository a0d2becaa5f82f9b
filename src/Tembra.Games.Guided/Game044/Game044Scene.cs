namespace Tembra.Games.Guided.Game044;

/// <summary>In the classroom, the child finds the tallest or the shortest tower of cubes.</summary>
public sealed class Game044Scene() : GuidedScene(44, Setting.Classroom.Without("whiteboard"), new LongAndTall(level: 1))
{
    protected override Line Story => new("We have built some towers!", "¡Construimos unas torres!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new GP_Game_044_ChallengeController());
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3, 5.4f),
                Layout = Layout.Table(y: -2.3f),
            }
        );

        // The others stay, to compare it with.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Reunites(round => round.Right.Choice.Picture, level: -2.3f, step: 1.7f, size: 4.4f, isToScale: true);
    }
}
