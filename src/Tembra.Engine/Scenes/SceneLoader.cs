namespace Tembra.Engine.Scenes;

/// <summary>
/// Loads and unloads scenes. A load happens at the start of the next frame, so its caller can finish.
/// </summary>
public static class SceneLoader
{
    private static SceneGraph Graph => GameLoop.Current.Graph;

    public static SceneCatalog Catalog => Graph.Catalog;

    /// <summary>The scene loaded singly last. New objects without a parent join it.</summary>
    public static Scene Active => Graph.Active;

    /// <summary>Replaces every loaded scene. The result may be awaited or ignored.</summary>
    public static Wait Load(string name) => Load(Require(name));

    /// <inheritdoc cref="Load(string)"/>
    public static Wait Load(SceneRecipe recipe) => Graph.Request(recipe, replace: true);

    /// <summary>Loads a scene beside those that are there.</summary>
    public static Wait Add(string name) => Graph.Request(Require(name), replace: false);

    public static void Unload(string name)
    {
        if (Graph.FindScene(name) is { } scene)
            Graph.Unload(scene);
    }

    private static SceneRecipe Require(string name) =>
        Catalog.Find(name) ?? throw new ArgumentException($"There is no scene named {name}.");
}
