namespace Tembra.Games.Lessons.Mathematics;

/// <summary>An animal, what it wants, and the field between them, whose rows are written from the top.</summary>
/// <param name="Rows">S is the start, G the goal, and # something in the way.</param>
public sealed record PathPuzzle(Thing Animal, Thing Goal, Thing Obstacle, params string[] Rows)
{
    public const int Width = 6;
    public const int Height = 4;
}
