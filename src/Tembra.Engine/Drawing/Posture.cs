namespace Tembra.Engine.Drawing;

/// <summary>How the thing in a picture rests on what is under it.</summary>
public enum Posture
{
    Stands,
    Lies,

    /// <summary>On a wall, on posts or from a line.</summary>
    Hangs,

    /// <summary>It swims, flies, or is only a sign, and needs nothing under it.</summary>
    Floats,
}
