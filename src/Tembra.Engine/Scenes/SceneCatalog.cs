using System.Reflection;

namespace Tembra.Engine.Scenes;

/// <summary>The scenes that can be loaded, by name in any letter case.</summary>
public sealed class SceneCatalog
{
    private readonly Dictionary<string, SceneRecipe> recipes = new(StringComparer.OrdinalIgnoreCase);

    public IReadOnlyCollection<SceneRecipe> All => recipes.Values;

    /// <summary>Every public recipe of the assemblies.</summary>
    public static IEnumerable<SceneRecipe> Discover(params IEnumerable<Assembly> assemblies) =>
        Discover(assemblies.SelectMany(assembly => assembly.GetExportedTypes()));

    /// <summary>The recipes among the types, made on as many cores as there are.</summary>
    public static IEnumerable<SceneRecipe> Discover(IEnumerable<Type> types) =>
        types
            .AsParallel()
            .Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(SceneRecipe)))
            .Where(type => type.GetConstructor(Type.EmptyTypes) is not null)
            .SelectMany(type => ((SceneRecipe)Activator.CreateInstance(type)!).Variants)
            .ToArray()
            .OrderBy(recipe => recipe.Name, StringComparer.Ordinal);

    public void Add(params IEnumerable<SceneRecipe> more)
    {
        foreach (var recipe in more)
            if (!recipes.TryAdd(recipe.Name, recipe))
                throw new InvalidOperationException(
                    $"{recipes[recipe.Name].GetType()} and {recipe.GetType()} both make the scene {recipe.Name}."
                );
    }

    /// <summary>Adds a scene, in the place of any that has its name.</summary>
    public void Replace(SceneRecipe recipe) => recipes[recipe.Name] = recipe;

    public SceneRecipe? Find(string name) => recipes.GetValueOrDefault(name);
}
