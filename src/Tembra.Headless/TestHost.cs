using System.Diagnostics;
using SkiaSharp;

namespace Tembra.Headless;

/// <summary>
/// Runs the real loop without a window, on a simulated clock. Any error that is logged fails the test at the end of
/// its frame, unless the test expects it.
/// </summary>
public class TestHost : IDisposable
{
    private static readonly TimeSpan BackgroundPatience = TimeSpan.FromSeconds(90);

    private readonly Action<LogEntry> outerSink = Log.Sink;
    private readonly bool ownsDataFolder;

    /// <param name="dataFolder">
    /// One that outlives this host, as for a restart; otherwise a temporary one is made.
    /// </param>
    public TestHost(string? dataFolder = null)
    {
        if (GameLoop.IsRunning)
            GameLoop.Current.Dispose();
        StaticState.Reset();
        Assets.UnmountAll();
        Log.Sink = Logged.Add;

        ownsDataFolder = dataFolder is null;
        DataFolder = dataFolder ?? Directory.CreateTempSubdirectory("tembra-").FullName;
        Loop = new GameLoop(
            new Host
            {
                DataFolder = DataFolder,
                WallClock = WallClock,
                Random = new Random(1),
            }
        );
    }

    /// <summary>After each frame, with the real time that its update took.</summary>
    public event Action<TimeSpan>? Stepped;

    public GameLoop Loop { get; }
    public string DataFolder { get; }
    public SimulatedClock WallClock { get; } = new();
    public LogRecorder Logged { get; } = new();

    /// <summary>The length of a frame, in seconds.</summary>
    public double FrameTime { get; set; } = 1 / 60.0;

    /// <summary>What taps, drags and draws: the mouse, or a finger.</summary>
    public long Finger { get; set; } = Touch.Mouse;

    /// <summary>Builds a scene from the given code and runs its first frame.</summary>
    public void Load(Action build) => Load(SceneRecipe.Of("Test", build));

    public void Load(string sceneName)
    {
        SceneLoader.Load(sceneName);
        Step();
    }

    public void Load(SceneRecipe recipe)
    {
        SceneLoader.Load(recipe);
        Step();
    }

    /// <summary>Runs frames. Background work takes no simulated time: it has answered before the next frame.</summary>
    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            if (!Loop.WaitForBackground(BackgroundPatience))
                throw new TimeoutException("Background work did not answer.");
            WallClock.Advance(TimeSpan.FromSeconds(FrameTime));
            var start = Stopwatch.GetTimestamp();
            Loop.Step(FrameTime);
            Stepped?.Invoke(Stopwatch.GetElapsedTime(start));
            Logged.ThrowIfUnexpected();
        }
    }

    public void Run(double seconds) => Step((int)Math.Ceiling(seconds / FrameTime - 1e-6));

    /// <summary>Runs until the condition holds, and fails if it has not within that many simulated seconds.</summary>
    public void RunUntil(
        Func<bool> condition,
        double within = 60,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(condition))] string what = ""
    )
    {
        for (var waited = 0.0; !condition(); waited += FrameTime)
        {
            if (waited > within)
                throw new TimeoutException($"Still not so after {within} s: {what}");
            Step();
        }
    }

    /// <summary>Runs asynchronous application code to its end, and gives its result or throws its exception.</summary>
    public T Await<T>(Func<Task<T>> work)
    {
        Task<T>? task = null;
        Await(() => (Task)(task = work()));
        return task!.Result;
    }

    /// <inheritdoc cref="Await{T}"/>
    public void Await(Func<Task> work)
    {
        var task = work();
        RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    /// <summary>From now on, errors that contain this text do not fail the test.</summary>
    public void ExpectError(string containing = "") => Logged.Expect(containing);

    /// <summary>The active object of that name.</summary>
    public SceneObject Find(string name) =>
        World.FindByName(name) ?? throw new InvalidOperationException($"No active object is named \"{name}\".");

    /// <summary>The stage pixel at the middle of an object's hit area, or else at the object itself.</summary>
    public static Vector2 PlaceOf(SceneObject thing) =>
        Camera.WorldToStage(thing.GetInChildren<HitArea>()?.Bounds.Center ?? thing.Position, thing.ScreenSpace);

    public void Tap(string name) => Tap(Find(name));

    public void Tap(Component component) => Tap(component.Owner);

    /// <summary>
    /// Taps where the object is, so whatever covers it gets the tap instead. What somebody looks for and then taps is
    /// never hit by half of a double click.
    /// </summary>
    public void Tap(SceneObject thing)
    {
        while (Pointer.EndsDoubleClickAt(PlaceOf(thing)))
            Step();
        TapAt(PlaceOf(thing));
    }

    public void TapAt(Vector2 stagePixel)
    {
        Loop.Input.PointerDown(stagePixel, Finger);
        Step(2);
        Loop.Input.PointerUp(stagePixel, Finger);
        Step();
    }

    public void Drag(SceneObject thing, SceneObject onto) => Drag(PlaceOf(thing), PlaceOf(onto));

    /// <summary>Presses at the first stage pixel, moves through the others, rests a moment and lets go.</summary>
    public void Drag(params IReadOnlyList<Vector2> way)
    {
        const int FramesPerLeg = 10;
        Loop.Input.PointerDown(way[0], Finger);
        Step(2);
        for (var leg = 1; leg < way.Count; leg++)
        for (var frame = 1; frame <= FramesPerLeg; frame++)
        {
            Loop.Input.PointerMove(Vector2.Lerp(way[leg - 1], way[leg], (float)frame / FramesPerLeg), Finger);
            Step();
        }
        Step(4);
        Loop.Input.PointerUp(way[^1], Finger);
        Step();
    }

    /// <summary>Draws a line as a quick hand does: from one stage pixel to the next in each frame.</summary>
    public void Stroke(params IReadOnlyList<Vector2> way)
    {
        Loop.Input.PointerDown(way[0], Finger);
        foreach (var point in way)
        {
            Loop.Input.PointerMove(point, Finger);
            Step();
        }
        Loop.Input.PointerUp(way[^1], Finger);
        Step();
    }

    /// <summary>
    /// Presses the keys together, as in Shift and Tab, and lets them go. What somebody means to press on a new page is
    /// never taken for a second press on the page before.
    /// </summary>
    public void Press(params Key[] keys) => Hold(2 * FrameTime, keys);

    public void Hold(double seconds, params Key[] keys)
    {
        while (Array.Exists(keys, Keyboard.EndsDoublePress))
            Step();
        foreach (var key in keys)
            Loop.Input.KeyDown(key);
        Run(seconds);
        foreach (var key in Enumerable.Reverse(keys))
            Loop.Input.KeyUp(key);
        Step();
    }

    public void Type(string text)
    {
        foreach (var letter in text.EnumerateRunes())
        {
            Loop.Input.Text(letter.ToString());
            Step();
        }
    }

    /// <summary>The stage as it is now, drawn on the CPU.</summary>
    public SKImage Screenshot(int width = Screen.Width, int height = Screen.Height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        Loop.Draw(surface.Canvas, width, height);
        Logged.ThrowIfUnexpected();
        return surface.Snapshot();
    }

    public virtual void Dispose()
    {
        Loop.WaitForBackground(BackgroundPatience);
        Loop.Dispose();
        Log.Sink = outerSink;
        if (ownsDataFolder && Directory.Exists(DataFolder))
            Directory.Delete(DataFolder, recursive: true);
        Logged.ThrowIfUnexpected();
    }
}
