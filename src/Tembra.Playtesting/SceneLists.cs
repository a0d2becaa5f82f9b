using Tembra.Art.Speech;
using Tembra.Hosting;

namespace Tembra.Playtesting;

/// <summary>Finds the recordings and pictures of a downloadable scene, from which the backend makes its bundle.</summary>
public static class SceneLists
{
    public const string Command = "dotnet run --project tools/Tembra.Tools -- scenes";

    /// <summary>
    /// What the scene's list should hold, in its order; null if it does, or if the scene needs none. Call it while the
    /// scene is loaded.
    /// </summary>
    public static IReadOnlyList<string>? Correct(SceneRecipe scene, IEnumerable<Phrase> spoken)
    {
        if (SceneFiles.LabelOf(scene) is null)
            return null;

        var files = SceneFiles.Of(scene, spoken).ToList();
        return files.SequenceEqual(SceneFiles.Read(scene.Name)) ? null : files;
    }
}
