namespace Tembra.Games.Challenge.Game428;

/// <summary>A cell of the grid, counted from the lower left, or the step from one cell to the next.</summary>
public readonly record struct Cell(int X, int Y)
{
    public static readonly Cell Right = new(1, 0);
    public static readonly Cell Left = new(-1, 0);
    public static readonly Cell Up = new(0, 1);
    public static readonly Cell Down = new(0, -1);

    /// <summary>In the order in which connections are tried.</summary>
    public static readonly Cell[] Directions = [Right, Left, Up, Down];

    public static Cell operator +(Cell cell, Cell step) => new(cell.X + step.X, cell.Y + step.Y);

    public static Cell operator -(Cell cell, Cell other) => cell + other.GetOppositDirection();

    public Cell GetOppositDirection() => new(-X, -Y);
}
