/*
 * Keeps the list of scenes, loads and unloads them, and takes components through their hooks.
 * Build gathers the components made inside it and hands them to Settle, which creates and then
 * enables them; a change of liveness comes back through Track, which fills the frame lists and the
 * start queue. Run starts what is waiting before it runs a frame hook. Loads are queued by Request
 * and carried out by LoadRequestedScenes.
 */
namespace Tembra.Engine.Scenes;

/// <summary>Holds the loaded scenes and decides when each component's hooks run.</summary>
internal sealed class SceneGraph
{
    private readonly ComponentList[] frameHooks = new ComponentList[HookSet.FrameHooks];
    private readonly Queue<Component> unstarted = new();
    private readonly Queue<(SceneRecipe Recipe, bool Replace)> requests = new();
    private List<Component>? underConstruction;
    private Scene? building;
    private int loadsDone;

    public SceneGraph()
    {
        for (var i = 0; i < frameHooks.Length; i++)
            frameHooks[i] = new ComponentList();
        Scenes = [Active, Kept];
    }

    public SceneCatalog Catalog { get; } = new();
    public Scene Kept { get; } = new("Kept");
    public Scene Active { get; private set; } = new("");

    /// <summary>In drawing order: what is kept across loads comes last.</summary>
    public List<Scene> Scenes { get; }

    public Scene SceneForNewObjects => building ?? Active;

    public T Build<T>(Func<T> build)
    {
        // Only the outermost call settles, so nested builds add to its list and no create hook
        // runs until all is made.
        if (underConstruction is not null)
            return build();

        List<Component> made = underConstruction = [];
        try
        {
            return build();
        }
        finally
        {
            // Must be cleared first: Settle would otherwise add the list to itself and return
            // without running a hook.
            underConstruction = null;
            Settle(made);
        }
    }

    /// <summary>Brings hooks in line with activity: all are created before any is enabled.</summary>
    public void Settle(params IReadOnlyList<Component> components)
    {
        if (underConstruction is not null)
        {
            underConstruction.AddRange(components);
            return;
        }

        for (var i = 0; i < components.Count; i++)
            components[i].CreateIfDue();
        for (var i = 0; i < components.Count; i++)
            components[i].SyncLiveness();
    }

    /// <summary>Enters a component into the frame, or takes it out, as its liveness says.</summary>
    public void Track(Component component)
    {
        for (var hook = 0; hook < frameHooks.Length; hook++)
            if (component.Hooks.Has((Hook)hook))
                frameHooks[hook].Set(component, component.IsLive);
        if (component is { IsLive: true, HasStarted: false })
            unstarted.Enqueue(component);
    }

    public void StartNewComponents()
    {
        while (unstarted.TryDequeue(out var component))
        {
            // A component switched off and on before its start is queued twice; this drops the
            // second entry, and those no longer live.
            if (component is not { IsLive: true, HasStarted: false })
                continue;
            component.HasStarted = true;
            component.Invoke(Hook.Start);
        }
    }

    public void Run(Hook hook)
    {
        StartNewComponents();
        frameHooks[(int)hook].Run(hook);
    }

    public Wait Request(SceneRecipe recipe, bool replace)
    {
        requests.Enqueue((recipe, replace));
        // With 3 loads done and 1 request ahead, this one gets ticket 5 and is over when loadsDone
        // reaches 5.
        var ticket = loadsDone + requests.Count;
        return Wait.Until(() => loadsDone >= ticket);
    }

    public void LoadRequestedScenes()
    {
        // The count is fixed here, so what a scene requests while it is built waits for the next
        // call.
        for (var due = requests.Count; due > 0; due--)
        {
            Load(requests.Peek().Recipe, requests.Peek().Replace);
            // Removed only after loading, so that a request made meanwhile counts this one in its
            // ticket. It would otherwise come due one load early.
            requests.Dequeue();
            loadsDone++;
        }
    }

    public Scene? FindScene(string name) =>
        Scenes.Find(scene => scene != Kept && scene.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    public void Unload(Scene scene)
    {
        DestroyObjectsOf(scene);
        // The active scene stays, emptied, since new objects still need one to join.
        if (scene != Active)
            Scenes.Remove(scene);
    }

    public void DestroyEverything()
    {
        foreach (var scene in Scenes.ToArray())
            DestroyObjectsOf(scene);
    }

    private void Load(SceneRecipe recipe, bool replace)
    {
        Log.Info($"Scene: {recipe.Name}");
        var scene = new Scene(recipe.Name);
        if (replace)
        {
            foreach (var old in Scenes.FindAll(old => old != Kept))
                Unload(old);
            Scenes.Remove(Active);
            Active = scene;
        }

        Scenes.Insert(Scenes.Count - 1, scene);
        Build(() =>
        {
            building = scene;
            Log.Guard(recipe.Build);
            // Cleared before Build settles, so SceneForNewObjects is back to Active when the
            // create hooks run.
            building = null;
            return scene;
        });
        GameLoop.Current.ForgetStage();
    }

    /// <summary>
    /// Everything is disabled before anything is destroyed, so no disable hook meets a dead neighbour.
    /// </summary>
    private static void DestroyObjectsOf(Scene scene)
    {
        // Repeats because a hook may add new roots while these are taken down; it ends once none
        // are left.
        while (scene.RootList.ToArray() is [_, ..] roots)
        {
            foreach (var root in roots)
                root.Active = false;
            foreach (var root in roots)
                root.Destroy();
            scene.RootList.RemoveAll(roots.Contains);
        }
    }
}
