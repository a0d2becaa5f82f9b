namespace Tembra.Games.Mechanics;

/// <summary>What a game has led up to, such as a finished sandcastle, is still there when it ends.</summary>
public static class Finale
{
    /// <summary>
    /// Clears all that the scene has set out so far, and leaves on the stage what it adds from now on.
    /// </summary>
    public static void KeepsWhatFollows(this Stage stage)
    {
        SceneObject[] rest = [.. stage.Play.Children];
        stage.Ending.Lead.Signal(
            () => Array.ForEach(rest, thing => thing.FadeTo(0, Steps.ClearingTime)),
            "clear the questions"
        );
    }
}
