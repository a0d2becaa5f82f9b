namespace Tembra.Games.Guided.Game260;

/// <summary>Under the night sky, the child sees at a glance how many dots there are, and the answer lights a star.</summary>
public sealed class Game260Scene() : GuidedScene(260, Setting.NightSky, new QuickLook(level: 1))
{
    private const float StarSize = 3.2f;

    private static readonly Vector2 StarPlace = new(2.2f, 2.2f);

    protected override Line Story => new("Let's light up the stars!", "¡Vamos a encender las estrellas!");

    protected override void Build(Stage stage)
    {
        var dice = stage.Subjects(
            new() { Area = Bounds.Around(new Vector2(-2, 2.2f), new Vector2(4, 3)), IsBare = true }
        );
        var marks = stage.Each(round => stage.Prop(Controls.EmptyStar, StarPlace, StarSize, round.Group));
        var game = stage.Controller(
            new GP_Game_260_ChallengeController
            {
                questionMark = marks,
                middleOption = [.. dice.Select(row => row.Single())],
            }
        );
        stage.Options(new() { On = Holders.Stone, Layout = Layout.Ground(y: -3.2f) });

        foreach (var round in stage.Rounds)
        {
            marks[round.Index].Picture().Alpha = game.middleOption[round.Index].Alpha = 0;
            var answer = stage
                .Prop(Holders.Star.With(round.Right.Choice.Picture), StarPlace, StarSize, round.Group, order: -1)
                .Hidden();
            round.Question.Before.Signal(game.FadeInMiddleOption).Signal(game.FadeInQuestionMark);
            round.FillsGap(() =>
            {
                answer.Active = true;
                game.FadeOutQuestionMark();
            });
            round.Correct.Before.Play(answer, Motions.Pulse);
        }
    }
}
