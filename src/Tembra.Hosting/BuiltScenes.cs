using System.Reflection;

namespace Tembra.Hosting;

/// <summary>Every scene of the application and of the game assemblies that lie beside the program.</summary>
public static class BuiltScenes
{
    private static readonly string[] Assemblies = ["Tembra.App.dll", "Tembra.Games*.dll"];

    private static readonly Lazy<IReadOnlyList<SceneRecipe>> Found = new(() =>
        [
            .. SceneCatalog.Discover(
                from pattern in Assemblies
                from file in Directory.GetFiles(AppContext.BaseDirectory, pattern)
                let name = Path.GetFileNameWithoutExtension(file)
                where !name.EndsWith(".Tests")
                orderby name
                select Assembly.Load(name)
            ),
        ]
    );

    public static IReadOnlyList<SceneRecipe> All => Found.Value;
}
