using System.Text;
using Tembra.Art.Speech;
using Tembra.Hosting;

namespace Tembra.Tools.Recording;

/// <summary>Lists the recordings and pictures of a downloadable scene, from which the backend makes its bundle.</summary>
public static class SceneLists
{
    /// <summary>Call it while the scene is loaded.</summary>
    public static void Save(SceneRecipe scene, IEnumerable<Phrase> spoken)
    {
        if (SceneFiles.LabelOf(scene) is null)
            return;

        var files = SceneFiles.Of(scene, spoken);
        if (!files.SequenceEqual(SceneFiles.Read(scene.Name)))
            ContentFolder.Save(
                SceneFiles.ListOf(scene.Name),
                Encoding.UTF8.GetBytes(string.Concat(files.Select(file => file + "\n")))
            );
    }
}
