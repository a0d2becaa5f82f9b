namespace Tembra.Engine.Input;

/// <summary>A finger on the screen, or the mouse, and what it has pressed.</summary>
public sealed class Touch(long finger)
{
    public const long Mouse = 0;

    /// <summary><see cref="Mouse"/>, or the number of a finger.</summary>
    public long Finger { get; } = finger;

    /// <summary>In stage pixels, y down.</summary>
    public Vector2 StagePosition { get; internal set; } = new(-1);

    internal bool IsDown { get; set; }
    internal double PressTime { get; init; } = double.NegativeInfinity;
    internal Vector2 PressedAt { get; init; }

    /// <summary>The object that it pressed.</summary>
    internal SceneObject? Target { get; set; }

    /// <summary>What its press has changed on the stage.</summary>
    internal StageMemory? Before { get; set; }

    /// <summary>The object that was put down under it, since it had not moved it.</summary>
    internal SceneObject? RestsOn { get; set; }

    /// <summary>It has left the place where it came down.</summary>
    internal bool HasMoved { get; set; }

    /// <summary>
    /// What the press is meant for: of a double click, both halves are meant for what the first one reached.
    /// </summary>
    internal SceneObject? Aim { get; set; }

    internal bool EndsDoubleClick { get; set; }

    internal void TakeAimFrom(SceneObject thing)
    {
        if (Aim == thing)
            Aim = null;
    }
}
