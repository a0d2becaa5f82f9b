namespace Tembra.Engine.Input;

/// <summary>A finger on the screen, or the mouse, and what it has pressed.</summary>
public sealed class Touch(long finger)
{
    public const long Mouse = 0;

    /// <summary><see cref="Mouse"/>, or the number of a finger.</summary>
    public long Finger { get; internal set; } = finger;

    /// <summary>In stage pixels, y down.</summary>
    public Vector2 StagePosition { get; internal set; } = new(-1);

    /// <summary>Where it came down, in stage pixels.</summary>
    public Vector2 PressedAt { get; internal init; }

    /// <summary>Seconds since it last moved on, or came down.</summary>
    public double Rest => Clock.RealTime - MovedAt;

    internal bool IsDown { get; set; }
    internal double PressTime { get; init; } = double.NegativeInfinity;

    /// <summary>The object that it pressed.</summary>
    internal SceneObject? Target { get; set; }

    /// <summary>What its press has changed on the stage.</summary>
    internal StageMemory? Before { get; set; }

    /// <summary>
    /// The object that was put down under it, since it had not moved it, or that it has come down on while another carried
    /// something.
    /// </summary>
    internal SceneObject? RestsOn { get; set; }

    /// <summary>Another was on its way as this came down on bare ground, and so it has pressed nothing.</summary>
    internal bool IsBeside { get; set; }

    /// <summary>The one that was carrying something as this came down on it, or slid just there. It may hand that over.</summary>
    internal Touch? Joins { get; init; }

    /// <summary>When the finger was lost from the screen while it carried something. It may come back at once.</summary>
    internal double? LostAt { get; set; }

    internal bool HasSkipped => LostAt is not null;

    /// <summary>Where it has been farthest from there.</summary>
    internal Vector2 Farthest { get; set; }

    /// <summary>It has left the place where it came down.</summary>
    internal bool HasMoved { get; set; }

    /// <summary>When it last moved on, or came down, and to where.</summary>
    internal double MovedAt { get; set; }
    internal Vector2 LastStop { get; set; }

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
