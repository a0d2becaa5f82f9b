namespace Tembra.Games.Mechanics;

/// <summary>Writes what the child does between the last round and the ending.</summary>
public static class FinaleStaging
{
    /// <summary>A section that clears the last round away, brings in the finale's things and says what to do.</summary>
    public static Section Finale(this Stage stage, SceneObject things, Line instruction)
    {
        var opening = stage.Encore = stage.Script.Section("finale");
        things.Hidden().Opacity = 0;
        opening.Before.Hide(stage.Rounds[^1].Group).Show(things).Fade(things, 1).Wait(0.5);
        opening.Speech.Say(instruction);
        return opening;
    }

    /// <summary>
    /// The sections that follow each step. All end by waiting for the child but the last, which ends the game.
    /// </summary>
    public static double[] FinaleSteps(this Stage stage, int count, Action<Steps, int> write, Action wait)
    {
        var sections = Enumerable.Range(1, count).Select(step => stage.Script.Section($"finale step {step}")).ToArray();
        foreach (var (index, section) in sections.Index())
        {
            write(section.Speech, index);
            section.End = wait;
        }
        sections[^1].Then(stage.Ending);
        return [.. sections.Select(section => section.Start)];
    }
}
