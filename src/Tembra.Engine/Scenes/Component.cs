namespace Tembra.Engine.Scenes;

/// <summary>One piece of behaviour on a scene object. Made with <c>new</c>, then added to its object.</summary>
public abstract class Component
{
    private SceneObject? owner;
    private List<Routine>? routines;
    private List<Routine>? calls;
    private bool enabled = true;
    private bool created;

    protected Component() => Hooks = HookSet.Of(GetType());

    public SceneObject Owner =>
        owner ?? throw new InvalidOperationException($"This {GetType().Name} has not been added to an object.");

    /// <summary>A disabled component gets no hooks, but its routines go on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            if (owner is not null)
                GameLoop.Current.Graph.Settle(this);
        }
    }

    /// <summary>Whether it is enabled on an active object, and so receives hooks.</summary>
    public bool IsLive { get; private set; }

    internal bool IsDestroyed { get; private set; }
    internal bool HasStarted { get; set; }
    internal HookSet Hooks { get; }

    /// <summary>
    /// Whether the finger that pressed it carries something by it. Until it lets go, other fingers press nothing, and
    /// if the touch was none, all that the press has changed on the stage is put back.
    /// </summary>
    protected internal virtual bool IsInHand { get; set; }

    /// <summary>
    /// Whether a press answers nothing unless it carries this somewhere. One that ends about where it began was none.
    /// </summary>
    protected internal virtual bool NeedsCarrying => IsInHand;

    /// <summary>Whether it lies wherever it is let go. Even a short way then takes it somewhere.</summary>
    protected internal virtual bool LiesAnywhere => false;

    /// <summary>Its object, or null while an initializer is still setting it up.</summary>
    protected internal SceneObject? OwnerOrNull => owner;

    private bool OnActiveObject => !IsDestroyed && owner is { IsActive: true };

    /// <summary>The first component of that type on the same object.</summary>
    public T? Get<T>()
        where T : class => Owner.Get<T>();

    /// <summary>Runs at once up to its first wait, and ends when the object goes inactive.</summary>
    public Routine StartRoutine(Func<Task> body)
    {
        var routine = NewRoutine(ref routines);
        if (!OnActiveObject)
            routine.Stop();
        return routine.Begin(body);
    }

    public void StopAllRoutines() => StopAll(routines);

    /// <summary>Runs an awaited step that nothing ends but the destruction of this component.</summary>
    public Routine Run(Func<Task> body) => new Routine(GameLoop.Current.Scheduler, this).Begin(body);

    /// <summary>Game seconds. Whoever awaits them is not resumed if this component has been destroyed.</summary>
    public Wait Delay(double seconds) => Wait.Seconds(seconds) with { Owner = this };

    /// <summary>Calls once after that many game seconds, even if the object has gone inactive.</summary>
    public Routine After(double seconds, Action call) =>
        NewRoutine(ref calls)
            .Begin(async () =>
            {
                await Wait.Seconds(seconds);
                call();
            });

    /// <summary>Calls every <paramref name="period"/> game seconds, first after one period or the given time.</summary>
    public Routine Every(double period, Action call, double? firstAfter = null) =>
        NewRoutine(ref calls)
            .Begin(async () =>
            {
                var clock = GameLoop.Current.Clock;
                for (var due = clock.Time + (firstAfter ?? period); ; due = Math.Max(due + period, clock.Time))
                {
                    await Wait.Seconds(due - clock.Time);
                    Log.Guard(call);
                }
            });

    /// <summary>Cancels what <see cref="After"/> and <see cref="Every"/> have arranged.</summary>
    public void CancelCalls() => StopAll(calls);

    /// <summary>Removes this component alone; <see cref="SceneObject.Destroy"/> removes the whole object.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;

        enabled = false;
        SyncLiveness();
        IsDestroyed = true;
        if (created)
            Invoke(Hook.Destroy);
        owner?.Forget(this);
    }

    public override string ToString() => $"{GetType().Name} on {owner?.Name ?? "nothing"}";

    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnLateUpdate() { }

    protected virtual void OnFixedUpdate() { }

    protected virtual void OnDisable() { }

    protected virtual void OnDestroy() { }

    /// <summary>The pointer went down on this object.</summary>
    protected virtual void OnPress() { }

    /// <summary>Every frame for as long as the pointer that pressed this object stays down.</summary>
    protected virtual void OnDrag() { }

    /// <summary>
    /// The pointer came up over the object that it pressed. <see cref="OnRelease"/> follows, or <see cref="OnCancel"/>
    /// where the object <see cref="NeedsCarrying"/>.
    /// </summary>
    protected virtual void OnTap() { }

    /// <summary>The pointer came up, wherever that is.</summary>
    protected virtual void OnRelease() { }

    /// <summary>
    /// Comes in place of <see cref="OnRelease"/> when the touch was none, as that of a palm or of a hand that only
    /// rests. What it carried has been dragged back, and what its press has changed on the stage is put back
    /// afterwards. Only what the stage does not show is left to be undone.
    /// </summary>
    protected virtual void OnCancel() { }

    protected virtual void OnOverlapBegin(Collider other) { }

    protected virtual void OnOverlap(Collider other) { }

    protected virtual void OnOverlapEnd(Collider other) { }

    /// <summary>A copy drops here whatever it must not share with the component it was made from.</summary>
    protected internal virtual void OnCloned() { }

    /// <summary>Timelines play between the update and the late update.</summary>
    private protected virtual void OnPlay() { }

    /// <summary>Then animators pose what is there, so that nothing is seen before its first pose.</summary>
    private protected virtual void OnAnimate() { }

    /// <summary>The engine's own bookkeeping, which a subclass cannot lose by overriding a hook.</summary>
    private protected virtual void OnLivenessChanged() { }

    /// <summary>Lets a component make the objects that belong to it while its scene is still being built.</summary>
    private protected virtual void OnAttached() { }

    internal void AttachTo(SceneObject newOwner)
    {
        owner = owner is null ? newOwner : throw new InvalidOperationException($"{this} already has an object.");
        OnAttached();
    }

    internal Component Duplicate()
    {
        var copy = (Component)MemberwiseClone();
        (copy.owner, copy.routines, copy.calls) = (null, null, null);
        (copy.created, copy.IsLive, copy.HasStarted) = (false, false, false);
        return copy;
    }

    internal void CreateIfDue()
    {
        if (created || !OnActiveObject)
            return;
        created = true;
        Invoke(Hook.Create);
    }

    internal void SyncLiveness()
    {
        if (!OnActiveObject)
            StopAllRoutines();

        var live = enabled && created && OnActiveObject;
        if (live == IsLive)
            return;

        IsLive = live;
        GameLoop.Current.Graph.Track(this);
        OnLivenessChanged();
        Invoke(live ? Hook.Enable : Hook.Disable);
    }

    internal void Invoke(Hook hook, Collider? other = null)
    {
        try
        {
            // csharpier-ignore
            switch (hook)
            {
                case Hook.Update: OnUpdate(); break;
                case Hook.LateUpdate: OnLateUpdate(); break;
                case Hook.FixedUpdate: OnFixedUpdate(); break;
                case Hook.Play: OnPlay(); break;
                case Hook.Animate: OnAnimate(); break;
                case Hook.Create: OnCreate(); break;
                case Hook.Enable: OnEnable(); break;
                case Hook.Start: OnStart(); break;
                case Hook.Disable: OnDisable(); break;
                case Hook.Destroy: OnDestroy(); break;
                case Hook.Press: OnPress(); break;
                case Hook.Drag: OnDrag(); break;
                case Hook.Tap: OnTap(); break;
                case Hook.Release: OnRelease(); break;
                case Hook.Cancel: OnCancel(); break;
                case Hook.OverlapBegin: OnOverlapBegin(other!); break;
                case Hook.Overlap: OnOverlap(other!); break;
                case Hook.OverlapEnd: OnOverlapEnd(other!); break;
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    private Routine NewRoutine(ref List<Routine>? list)
    {
        var routine = new Routine(GameLoop.Current.Scheduler, this);
        (list ??= []).RemoveAll(static old => !old.IsRunning);
        list.Add(routine);
        return routine;
    }

    private static void StopAll(List<Routine>? list)
    {
        list?.ForEach(static routine => routine.Stop());
        list?.Clear();
    }
}
