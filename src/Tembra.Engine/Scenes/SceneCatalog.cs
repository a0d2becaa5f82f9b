using System.Reflection;

namespace Tembra.Engine.Scenes;

/// <summary>The scenes that can be loaded, by name in any letter case.</summary>
public sealed class SceneCatalog
{
    private readonly Dictionary<string, SceneRecipe> recipes = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyCollection<SceneRecipe> All => recipes.Values;

    /// <summary>Every recipe that the assemblies define.</summary>
    public static IEnumerable<SceneRecipe> Discover(params IEnumerable<Assembly> assemblies) =>
        assemblies
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(SceneRecipe)))
            .Where(type => type.GetConstructor(Type.EmptyTypes) is not null)
            .SelectMany(type => ((SceneRecipe)Activator.CreateInstance(type)!).Variants)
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
