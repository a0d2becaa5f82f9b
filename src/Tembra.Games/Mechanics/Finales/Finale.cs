namespace Tembra.Games.Mechanics.Finales;

/// <summary>What a game has led up to, such as a finished sandcastle, is still there when it ends.</summary>
public static class Finale
{
    private const double ClearingTime = 0.35;

    /// <summary>Clears only the last question away for the ending, and leaves everything else on the stage.</summary>
    /// <param name="clearsAnswers">For options that stay on the stage from round to round.</param>
    public static void KeepsForEnding(this Stage stage, bool clearsAnswers = false)
    {
        stage.ClearsForEnding = false;
        stage
            .Ending.Lead.Fade(stage.Rounds[^1].Group, 0, ClearingTime)
            .Signal(() => stage.Play.Child(SubjectStaging.SharedBoard)?.FadeTo(0, ClearingTime), "clear the question");
        if (clearsAnswers)
            stage.Ending.Lead.Signal(() => stage.Game.FadeAllOptions(ClearingTime), "clear the answers");
    }

    /// <summary>Clears all that the scene has set out so far, and leaves on the stage what it adds from now on.</summary>
    public static void KeepsWhatFollows(this Stage stage)
    {
        stage.ClearsForEnding = false;
        SceneObject[] rest = [.. stage.Play.Children];
        stage.Ending.Lead.Signal(
            () => Array.ForEach(rest, thing => thing.FadeTo(0, ClearingTime)),
            "clear the questions"
        );
    }
}
