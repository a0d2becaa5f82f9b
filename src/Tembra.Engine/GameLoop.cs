using SkiaSharp;

namespace Tembra.Engine;

/// <summary>One run of the engine. A window or a test steps it from outside, so both run the same frames.</summary>
public sealed class GameLoop : IDisposable
{
    private static GameLoop? current;

    private readonly List<LoopService> services = [];
    private readonly SynchronizationContext? outerContext;
    private readonly Painter painter = new();

    /// <summary>
    /// Unless it is told to look, Skia draws with what the oldest processors can do, at half the speed.
    /// </summary>
    static GameLoop() => SKGraphics.Init();

    public GameLoop(Host host)
    {
        current?.Dispose();
        current = this;
        outerContext = SynchronizationContext.Current;
        Host = host;
        Scheduler = new Scheduler(Clock);
        SynchronizationContext.SetSynchronizationContext(Scheduler.Root.Context);
    }

    public static GameLoop Current => current ?? throw new InvalidOperationException("No game loop is running.");

    public static bool IsRunning => current is not null;

    public Host Host { get; }

    /// <summary>Where the host puts pointer and key events; the next step delivers them.</summary>
    public InputQueue Input { get; } = new();

    /// <summary>Whether anything visible may have changed since it was last drawn.</summary>
    public bool NeedsDrawing { get; internal set; } = true;

    internal static GameLoop? Running => current;

    /// <summary>Whether the next frame must be drawn whole.</summary>
    internal bool EverythingLooksNew { get; set; } = true;

    internal FrameClock Clock { get; } = new();
    internal Scheduler Scheduler { get; }
    internal SceneGraph Graph { get; } = new();
    internal DrawOrder DrawOrder { get; } = new();
    internal PointerRouter Pointer { get; } = new();
    internal KeyboardState Keyboard { get; } = new();
    internal PhysicsWorld Physics { get; } = new();
    internal TweenRunner Tweens { get; } = new();

    /// <summary>This run's instance of a service, made on first use.</summary>
    public T Service<T>()
        where T : LoopService, new()
    {
        foreach (var service in services)
            if (service is T found)
                return found;

        var made = new T();
        services.Add(made);
        return made;
    }

    /// <summary>Runs one frame, <paramref name="seconds"/> of real time after the last.</summary>
    public void Step(double seconds)
    {
        Clock.Advance(seconds);
        Graph.LoadRequestedScenes();
        Graph.StartNewComponents();
        Scheduler.RunPosted();
        Input.Deliver(Pointer, Keyboard);
        RunServices(static service => service.BeforeUpdate());

        while (Clock.TakeFixedStep())
        {
            Graph.Run(Hook.FixedUpdate);
            Physics.Step(FrameClock.FixedStep);
        }

        Graph.Run(Hook.Update);
        Tweens.Advance();
        Scheduler.ResumeDue();
        Graph.Run(Hook.Play);
        Graph.Run(Hook.Animate);
        Graph.Run(Hook.LateUpdate);
        RunServices(static service => service.AfterUpdate());
        Scheduler.ResumeEndOfFrame();
    }

    /// <summary>Draws the whole stage, letterboxed, on a surface of the given size in pixels.</summary>
    public void Draw(SKCanvas canvas, int width, int height) => painter.DrawStage(canvas, new Viewport(width, height));

    /// <summary>
    /// Whether the stage looks different from when this or <see cref="DrawChanges"/> was last called.
    /// </summary>
    public bool HasChanged(int width, int height)
    {
        RunServices(static service => service.BeforeDrawing());
        return painter.FindChanges(new Viewport(width, height));
    }

    /// <summary>Draws what has changed on a surface that still shows the last frame.</summary>
    /// <returns>The parts that it drew, valid until the next call.</returns>
    public IReadOnlyList<SKRectI> DrawChanges(SKCanvas canvas, int width, int height) =>
        HasChanged(width, height) ? painter.DrawChanges(canvas) : [];

    /// <summary>
    /// Blocks until some work handed to <see cref="Background"/> has an answer for the next frame. False on a time-out.
    /// </summary>
    public bool WaitForAnswer(TimeSpan patience) => Scheduler.WaitForAnswer(patience);

    /// <summary>Blocks until all work handed to <see cref="Background"/> has answered. False on a time-out.</summary>
    public bool WaitForBackground(TimeSpan patience) => Scheduler.WaitForBackground(patience);

    public void Dispose()
    {
        if (current != this)
            return;

        Graph.DestroyEverything();
        for (var i = services.Count - 1; i >= 0; i--)
            services[i].Dispose();
        Scheduler.Root.Stop();
        SynchronizationContext.SetSynchronizationContext(outerContext);
        current = null;
    }

    /// <summary>Has the stage compared with what is shown before the next frame.</summary>
    internal static void Wake() => current?.NeedsDrawing = true;

    /// <summary>After a change of scene, all of the stage is new.</summary>
    internal void ForgetStage()
    {
        DrawOrder.Clear();
        painter.Forget();
        Screen.Invalidate();
    }

    private void RunServices(Action<LoopService> phase)
    {
        for (var i = 0; i < services.Count; i++)
            Log.Guard(phase, services[i]);
    }
}
