/*
 * Answers each lookup with a fresh walk of the current game loop's scene graph and caches nothing.
 * Find descends through GetInChildren and stops at the first match, while the other lookups filter
 * the lazy sequence from Objects.
 */
namespace Tembra.Engine.Scenes;

/// <summary>Searches every loaded scene, in tree order. Inactive objects are passed over unless asked for.</summary>
public static class World
{
    /// <summary>
    /// Runs as the caller enumerates, so adding or removing objects inside the loop can break the
    /// enumeration; FindAll returns a finished list instead.
    /// </summary>
    public static IEnumerable<SceneObject> Objects(bool includeInactive = false) =>
        Roots.Where(root => includeInactive || root.Active).SelectMany(root => root.Tree(includeInactive));

    public static T? Find<T>(bool includeInactive = false)
        where T : class
    {
        foreach (var scene in GameLoop.Current.Graph.Scenes)
        foreach (var root in scene.RootList)
            if ((includeInactive || root.Active) && root.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    public static List<T> FindAll<T>(bool includeInactive = false) =>
        [.. Objects(includeInactive).SelectMany(thing => thing.Components.OfType<T>())];

    public static SceneObject? FindByName(string name, bool includeInactive = false) =>
        Objects(includeInactive).FirstOrDefault(thing => thing.Name == name);

    public static SceneObject? FindByTag(string tag) => Objects().FirstOrDefault(thing => thing.Tag == tag);

    private static IEnumerable<SceneObject> Roots => GameLoop.Current.Graph.Scenes.SelectMany(scene => scene.Roots);
}
