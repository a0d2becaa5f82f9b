namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The ways in which an object's top can point.</summary>
public enum RotDirection
{
    Up,
    Left,
    Right,
    Down,
}
