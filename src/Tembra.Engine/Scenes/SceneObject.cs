namespace Tembra.Engine.Scenes;

/// <summary>
/// A named thing on the stage: a place in a tree, a transform in units with y up, and its components.
/// </summary>
public sealed class SceneObject
{
    public const string DefaultLayer = "Default";

    private readonly SceneGraph graph = GameLoop.Current.Graph;
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private SceneObject? parent;
    private Scene scene;
    private bool active = true;
    private bool dying;
    private bool screenSpace;

    private Vector2 localPosition;
    private Vector2 scale = Vector2.One;
    private float rotation;
    private float opacity = 1;
    private Pose pose = Pose.Rest;
    private Matrix3x2 worldMatrix;
    private float worldOpacity;
    private bool stale = true;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        this.parent = parent;
        scene = graph.SceneForNewObjects;
        IsActive = parent?.IsActive ?? true;
        Siblings.Add(this);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>A name by which ray casts and cameras choose objects. Drawing order is a renderer's matter.</summary>
    public string Layer { get; set; } = DefaultLayer;

    public Scene Scene => parent?.Scene ?? scene;
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>Its own switch. Create, enable and disable hooks have run when the setter returns.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || dying)
                return;
            active = value;
            RefreshActivity();
        }
    }

    /// <summary>Whether it and all its ancestors are active.</summary>
    public bool IsActive { get; private set; }

    /// <summary>Setting it keeps the local placing; <see cref="Reparent"/> keeps the place on the stage.</summary>
    public SceneObject? Parent
    {
        get => parent;
        set
        {
            if (value == parent || dying)
                return;
            if (value is not null && value.IsWithin(this))
                throw new InvalidOperationException($"{Name} cannot be placed inside itself.");
            Relink(value, Scene);
        }
    }

    /// <summary>Its place among its parent's children. Later ones draw on top when nothing else decides.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (!Siblings.Remove(this))
                return;
            Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
            DrawOrder.Invalidate();
        }
    }

    /// <summary>Whether it stays put when the camera moves or zooms. Descendants follow suit.</summary>
    public bool ScreenSpace
    {
        get => screenSpace || parent is { ScreenSpace: true };
        set => Change(ref screenSpace, value);
    }

    public Vector2 LocalPosition
    {
        get => localPosition;
        set => Change(ref localPosition, value);
    }

    public Vector2 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = (parent?.ToLocal(value) ?? value) - pose.Offset;
    }

    /// <summary>Relative to the parent.</summary>
    public Vector2 Scale
    {
        get => scale;
        set => Change(ref scale, value);
    }

    /// <summary>Degrees counter-clockwise, relative to the parent.</summary>
    public float Rotation
    {
        get => rotation;
        set => Change(ref rotation, value);
    }

    /// <summary>Multiplies the alpha of everything drawn by it and its descendants.</summary>
    public float Opacity
    {
        get => opacity;
        set => Change(ref opacity, value);
    }

    public Pose Pose
    {
        get => pose;
        set => Change(ref pose, value);
    }

    public Matrix3x2 WorldMatrix
    {
        get
        {
            if (stale)
                Recompute();
            return worldMatrix;
        }
    }

    public float WorldOpacity
    {
        get
        {
            if (stale)
                Recompute();
            return worldOpacity;
        }
    }

    public Vector2 WorldScale => scale * pose.Stretch * (parent?.WorldScale ?? Vector2.One);

    internal bool IsDestroyed { get; private set; }

    /// <summary>Whether the finger that pressed it carries something by it.</summary>
    public bool IsInHand => components.Exists(static component => component is { IsLive: true, IsInHand: true });

    internal bool NeedsCarrying =>
        components.Exists(static component => component is { IsLive: true, NeedsCarrying: true });

    internal bool LiesAnywhere =>
        components.Exists(static component => component is { IsLive: true, LiesAnywhere: true });

    private List<SceneObject> Siblings => parent?.children ?? scene.RootList;

    /// <summary>Puts several objects together so that no hook runs until all are in place, as in a scene.</summary>
    public static T Build<T>(Func<T> build) => GameLoop.Current.Graph.Build(build);

    public T Add<T>(T component)
        where T : Component
    {
        component.AttachTo(this);
        components.Add(component);
        graph.Settle(component);
        return component;
    }

    public T? Get<T>()
        where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>Like <see cref="Get{T}"/>, where the scene is wrong without it.</summary>
    public T Require<T>()
        where T : class => Get<T>() ?? throw new InvalidOperationException($"{Name} has no {typeof(T).Name}.");

    /// <summary>The first on this object or, depth first, below it.</summary>
    public T? GetInChildren<T>(bool includeInactive = false)
        where T : class
    {
        var found = Get<T>();
        for (var i = 0; found is null && i < children.Count; i++)
            if (includeInactive || children[i].active)
                found = children[i].GetInChildren<T>(includeInactive);
        return found;
    }

    public List<T> GetAllInChildren<T>(bool includeInactive = false) =>
        [.. Tree(includeInactive).SelectMany(member => member.components.OfType<T>())];

    /// <summary>The first on this object or the nearest ancestor that has one.</summary>
    public T? GetInParent<T>()
        where T : class => Get<T>() ?? parent?.GetInParent<T>();

    /// <summary>A child by name, or a deeper descendant by a path such as "body/arm".</summary>
    public SceneObject? Child(string path) =>
        path.Split('/', 2) switch
        {
            [var name, var rest] => Child(name)?.Child(rest),
            _ => children.Find(child => child.Name == path),
        };

    /// <summary>This object and its descendants, depth first.</summary>
    public IEnumerable<SceneObject> Tree(bool includeInactive = true) =>
        children
            .Where(child => includeInactive || child.active)
            .SelectMany(child => child.Tree(includeInactive))
            .Prepend(this);

    public bool IsWithin(SceneObject ancestor) => this == ancestor || parent?.IsWithin(ancestor) == true;

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);

    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(WorldMatrix, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    /// <summary>Moves it to another parent without moving or resizing it on the stage.</summary>
    public void Reparent(SceneObject? newParent)
    {
        var (position, size) = (Position, parent?.WorldScale ?? Vector2.One);
        Parent = newParent;
        Position = position;
        if ((newParent?.WorldScale ?? Vector2.One) is { X: not 0, Y: not 0 } newSize)
            Scale *= size / newSize;
    }

    /// <summary>Takes it out of its scene, so that loading another leaves it standing.</summary>
    public void KeepAcrossLoads() => Relink(null, graph.Kept);

    /// <summary>A copy of its whole tree, in which references to members of the tree point at their copies.</summary>
    public SceneObject Clone(SceneObject? parent = null) => Build(() => new Cloner().Copy(this, parent));

    /// <summary>Runs the disable and destroy hooks of its whole tree at once.</summary>
    public void Destroy()
    {
        if (dying)
            return;

        Active = false;
        dying = true;
        foreach (var component in components.ToArray())
            component.Destroy();
        DestroyChildren();
        Siblings.Remove(this);
        IsDestroyed = true;
    }

    public void DestroyChildren()
    {
        foreach (var child in children.ToArray())
            child.Destroy();
    }

    public override string ToString() => parent is null ? Name : $"{parent}/{Name}";

    internal void TakeOutOfHand() => components.ForEach(static component => component.IsInHand = false);

    internal void Forget(Component component) => components.Remove(component);

    /// <summary>Calls a hook on each of its live components.</summary>
    internal void Send(Hook hook, Collider? other = null)
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i].IsLive)
                components[i].Invoke(hook, other);
    }

    internal SceneObject BareCopy(SceneObject? newParent) =>
        new(Name, newParent)
        {
            Tag = Tag,
            Layer = Layer,
            Active = active,
            screenSpace = screenSpace,
            localPosition = localPosition,
            scale = scale,
            rotation = rotation,
            opacity = opacity,
        };

    private void Relink(SceneObject? newParent, Scene newScene)
    {
        Siblings.Remove(this);
        (parent, scene) = (newParent, newScene);
        Siblings.Add(this);
        MarkStale();
        DrawOrder.Invalidate();
        RefreshActivity();
    }

    private void RefreshActivity()
    {
        if (IsActive == (active && parent is not { IsActive: false }))
            return;

        List<Component> affected = [];
        SpreadActivity(affected);
        graph.Settle(affected);
    }

    private void SpreadActivity(List<Component> affected)
    {
        IsActive = active && parent is not { IsActive: false };
        affected.AddRange(components);
        foreach (var child in children)
            if (child.active)
                child.SpreadActivity(affected);
    }

    private void Change<T>(ref T field, T value)
        where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        MarkStale();
        if (IsActive)
            GameLoop.Wake();
    }

    private void MarkStale()
    {
        // A descendant is never fresher than its ancestors, so a stale object's tree needs no visit.
        if (stale)
            return;
        stale = true;
        foreach (var child in children)
            child.MarkStale();
    }

    private void Recompute()
    {
        var local = Matrix3x2.CreateScale(scale * pose.Stretch);
        if (rotation + pose.Turn != 0)
            local *= Matrix3x2.CreateRotation(float.DegreesToRadians(rotation + pose.Turn));
        local.Translation = localPosition + pose.Offset;

        worldMatrix = parent is null ? local : local * parent.WorldMatrix;
        worldOpacity = opacity * pose.Opacity * (parent?.WorldOpacity ?? 1);
        stale = false;
    }
}
