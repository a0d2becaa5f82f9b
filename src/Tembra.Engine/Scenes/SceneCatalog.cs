using System.Reflection;

namespace Tembra.Engine.Scenes;

/// <summary>The scenes that can be loaded, by name in any letter case.</summary>
public sealed class SceneCatalog
{
    private readonly Dictionary<string, SceneRecipe> recipes = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyCollection<SceneRecipe> All => recipes.Values;

    /// <summary>Every public recipe of the assemblies. The other types are many, and are left unloaded.</summary>
    public static IEnumerable<SceneRecipe> Discover(params IEnumerable<Assembly> assemblies) =>
        assemblies
            .AsParallel()
            .SelectMany(assembly => assembly.GetExportedTypes())
            .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(SceneRecipe)))
            .ToArray()
            .AsParallel()
            .Where(type => type.GetConstructor(Type.EmptyTypes) is not null)
            .SelectMany(type => ((SceneRecipe)Activator.CreateInstance(type)!).Variants)
            .ToArray()
            .OrderBy(recipe => recipe.Name, StringComparer.Ordinal);

    public void Add(params IEnumerable<SceneRecipe> more)
    {
        foreach (var recipe in more)
            if (!recipes.TryAdd(recipe.Name, recipe))
                throw new InvalidOperationException($"Two scenes are named {recipe.Name}.");
    }

    /// <summary>Adds a scene, in the place of any that has its name.</summary>
    public void Replace(SceneRecipe recipe) => recipes[recipe.Name] = recipe;

    public SceneRecipe? Find(string name) => recipes.GetValueOrDefault(name);
}
