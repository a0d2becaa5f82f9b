using System.CommandLine;
using System.Text;
using Tembra.Art.Speech;
using Tembra.Hosting;
using Tembra.Playtesting;

namespace Tembra.Tools.Recording;

/// <summary>
/// Brings the lists of what each downloadable scene uses up to date, as after another picture was chosen.
/// </summary>
public sealed class ScenesCommand : Command
{
    public ScenesCommand()
        : base("scenes", "List the recordings and pictures that each downloadable scene uses.") =>
        SetAction(_ =>
        {
            var failed = false;
            foreach (var scene in BuiltScenes.All)
                if (SpokenLines.Of(scene, spoken => Update(scene, spoken)).Error is { } error)
                {
                    Console.Error.WriteLine($"{scene.Name} may use more, but failed: {error}");
                    failed = true;
                }
            return failed ? 1 : 0;
        });

    /// <summary>Call it while the scene is loaded.</summary>
    public static void Update(SceneRecipe scene, IEnumerable<Phrase> spoken)
    {
        var files = SceneFiles.Of(scene, spoken);
        if (SceneFiles.LabelOf(scene) is null || files.SequenceEqual(SceneFiles.Read(scene.Name)))
            return;
        ContentFolder.Save(
            SceneFiles.ListOf(scene.Name),
            Encoding.UTF8.GetBytes(string.Concat(files.Select(file => file + "\n")))
        );
        Console.WriteLine(scene.Name);
    }
}
