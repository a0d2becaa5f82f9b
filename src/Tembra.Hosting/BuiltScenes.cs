using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Tembra.Hosting;

/// <summary>Every scene of the application and of the game assemblies that lie beside the program.</summary>
public static class BuiltScenes
{
    private static readonly string[] Patterns = ["Tembra.App.dll", "Tembra.Games*.dll"];

    private static readonly Lazy<IReadOnlyList<SceneRecipe>> Found = new(Find);

    public static IReadOnlyList<SceneRecipe> All => Found.Value;

    public static IEnumerable<Assembly> Assemblies =>
        from pattern in Patterns
        from file in Directory.GetFiles(AppContext.BaseDirectory, pattern)
        let name = Path.GetFileNameWithoutExtension(file)
        where !name.EndsWith(".Tests", StringComparison.Ordinal)
        select Assembly.Load(name);

    /// <summary>
    /// A number that two games have taken is refused here, for the application, the tests and the tools alike.
    /// </summary>
    private static IReadOnlyList<SceneRecipe> Find()
    {
        var catalog = new SceneCatalog();
        catalog.Add(SceneCatalog.Discover(Assemblies.AsParallel().SelectMany(TypesNamedAsScenes).ToArray()));
        return [.. catalog.All];
    }

    /// <summary>Going by the names leaves thousands of controllers unloaded until their games are played.</summary>
    private static unsafe IEnumerable<Type> TypesNamedAsScenes(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return assembly.GetExportedTypes();

        var metadata = new MetadataReader(start, length);
        return from handle in metadata.TypeDefinitions
            let name = metadata.GetString(metadata.GetTypeDefinition(handle).Name)
            where name.EndsWith("Scene", StringComparison.Ordinal)
            select assembly.ManifestModule.ResolveType(MetadataTokens.GetToken(handle));
    }
}
