using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// Hands that tap, drag and press keys at random. Most touches aim at something, or few would do anything.
/// </summary>
public sealed class Fidget(TestHost host, int seed)
{
    /// <summary>How long every scene and screen has to bear it, in simulated seconds.</summary>
    public const double Duration = 120;

    /// <summary>Long enough for a prompt or a time-out to come while something is being held.</summary>
    private const double LongestPause = 30;
    private const long SecondFinger = 7;

    // csharpier-ignore
    private static readonly Key[] Keys =
    [
        Key.Left, Key.Right, Key.Right, Key.Up, Key.Down, Key.Tab, Key.Enter, Key.Enter, Key.Enter, Key.Space,
        Key.Escape, Key.Backspace, Key.LeftControl, Key.LeftShift, Key.Home, Key.PageDown,
    ];

    private static readonly string[] Texts = ["a", "Zoë ", "7", " ", "'; --", "<b>", "../", "😀", "@x.example"];

    private readonly Random chance = new(seed);
    private readonly Queue<string> latest = [];

    /// <summary>Things that are neither touched nor pressed with a key just now, such as a way out.</summary>
    public Func<SceneObject, bool> Spares { get; init; } = _ => false;

    /// <summary>The last few things that it did, for the report of a failure.</summary>
    public string Trail => string.Join(", ", latest);

    private InputQueue Input => host.Loop.Input;

    public bool OneIn(int times) => chance.Next(times) == 0;

    public T Any<T>(IReadOnlyList<T> things) => things[chance.Next(things.Count)];

    public void Act()
    {
        Action[] acts = [Tap, Tap, Tap, Drag, Drag, Drag, Hammer, PressKeys, PressKeys, PressKeys, TypeOrScroll, Pause];
        Any(acts)();
    }

    public void Note(string deed)
    {
        const int remembered = 5;
        latest.Enqueue(deed);
        if (latest.Count > remembered)
            latest.Dequeue();
    }

    private void Tap()
    {
        var place = Aim("tap");
        Input.PointerDown(place);
        host.Step(chance.Next(3));
        Input.PointerUp(place);
        Rest();
    }

    /// <summary>Several taps on one spot, or on two, with at most a frame between them.</summary>
    private void Hammer()
    {
        Vector2[] places = [Aim("hammer"), Aim("and")];
        for (var taps = chance.Next(2, 6); taps > 0; taps--)
        {
            var place = places[OneIn(3) ? 1 : 0];
            if (IsSpared(Pointer.ObjectAt(place)))
                break;
            Input.PointerDown(place);
            Input.PointerUp(place);
            host.Step();
        }
        Rest();
    }

    private void Drag()
    {
        var place = Aim("drag");
        Input.PointerDown(place);
        for (var legs = chance.Next(1, 3); legs > 0; legs--)
        {
            var (from, frames) = (place, chance.Next(1, 8));
            place = OneIn(10) ? Anywhere() * 1.4f - Screen.Size / 5 : Aim("to");
            for (var frame = 1; frame <= frames; frame++)
            {
                Input.PointerMove(Vector2.Lerp(from, place, (float)frame / frames));
                host.Step();
            }
            if (OneIn(4))
                Any<Action>([Pause, PressKeys, RestPalm])();
        }

        // The window can lose the pointer in mid-drag.
        if (OneIn(12))
            Input.ReleaseAll();
        else
            Input.PointerUp(place);
        Rest();
    }

    private void RestPalm()
    {
        var place = Aim("second finger on");
        Input.PointerDown(place, SecondFinger);
        host.Step();
        Input.PointerUp(place, SecondFinger);
    }

    private void PressKeys()
    {
        for (var presses = chance.Next(1, 5); presses > 0; presses--)
        {
            Key[] keys = OneIn(6) ? [Any(Keys), Any(Keys)] : [Any(Keys)];
            if (keys.Any(key => key is Key.Enter or Key.Space) && (keys.Length > 1 || IsSpared(Focused())))
                continue;
            Note(string.Join('+', keys));
            host.Hold(OneIn(5) ? chance.NextDouble() : host.FrameTime, keys);
        }
    }

    private void TypeOrScroll()
    {
        Note("type and scroll");
        Input.Text(Any(Texts));
        Input.Wheel(new Vector2(0, chance.Next(-5, 6)));
        host.Step();
    }

    private void Pause()
    {
        Note("pause");
        host.Run(chance.NextDouble() * (OneIn(16) ? LongestPause : 1.5));
    }

    private void Rest() => host.Step(chance.Next(1, 6));

    private Vector2 Aim(string deed)
    {
        var targets = World.FindAll<HitArea>().FindAll(area => area is { IsLive: true, TakesPointer: true });
        var place = targets.Count == 0 || OneIn(6) ? Anywhere() : MiddleOf(Any(targets));
        var thing = Pointer.ObjectAt(place);
        Note($"{deed} {(IsSpared(thing) ? null : thing?.Name) ?? "nothing"}");
        return IsSpared(thing) ? -Vector2.One : place;
    }

    private Vector2 Anywhere() => new Vector2(chance.NextSingle(), chance.NextSingle()) * Screen.Size;

    private bool IsSpared(SceneObject? thing) => thing is not null && Spares(thing);

    private static Vector2 MiddleOf(HitArea area) => Camera.WorldToStage(area.Bounds.Center, area.Owner.ScreenSpace);

    private static SceneObject? Focused() =>
        World.Find<IterationScript>()?.tempHighlightedObject ?? Focus.Selected?.Owner;
}
