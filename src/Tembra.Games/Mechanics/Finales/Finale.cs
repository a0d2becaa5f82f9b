namespace Tembra.Games.Mechanics.Finales;

/// <summary>What a game has led up to, such as a finished sandcastle, is still there when it ends.</summary>
public static class Finale
{
    private const double ClearingTime = 0.35;

    /// <summary>The ending clears away the last question with its answers, and leaves everything else on the stage.</summary>
    /// <param name="lastRound">The last round stays as well, as with a row that has been filled.</param>
    /// <param name="answers">The answers stay, as with things that belong to the place.</param>
    public static void KeepsForEnding(this Stage stage, bool lastRound = false, bool answers = false)
    {
        stage.ClearsForEnding = false;
        stage.Rounds[^1].Stays |= lastRound;
        if (lastRound)
            return;
        stage
            .Ending.Lead.Fade(stage.Rounds[^1].Group, 0, ClearingTime)
            .Signal(() => stage.Play.Child(SubjectStaging.SharedBoard)?.FadeTo(0, ClearingTime), "clear the question");
        if (!answers)
            stage.Ending.Lead.Signal(
                () => (stage.Course as ChallengeController)?.FadeAllOptions(ClearingTime),
                "clear the answers"
            );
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
