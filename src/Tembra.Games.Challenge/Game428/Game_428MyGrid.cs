namespace Tembra.Games.Challenge.Game428;

/// <summary>Square cells on the stage, each of which holds a value.</summary>
/// <param name="originPos">The lower left corner.</param>
public sealed class Game_428MyGrid<T>(int width, int height, float cellSize, Vector2 originPos)
    where T : class
{
    private readonly T?[,] gridArray = new T?[width, height];

    public IEnumerable<Cell> Cells =>
        from x in Enumerable.Range(0, width)
        from y in Enumerable.Range(0, height)
        select new Cell(x, y);

    /// <summary>A cell's lower left corner.</summary>
    public Vector2 GetWorldPosition(Cell cell) => originPos + new Vector2(cell.X, cell.Y) * cellSize;

    /// <summary>A cell's middle.</summary>
    public Vector2 GetWorldPos(Cell cell) => GetWorldPosition(cell) + new Vector2(cellSize / 2);

    /// <summary>The cell that a point lies in, which may be outside the grid.</summary>
    public Cell GetXY(Vector2 worldPosition)
    {
        var steps = (worldPosition - originPos) / cellSize;
        return new((int)MathF.Floor(steps.X), (int)MathF.Floor(steps.Y));
    }

    public T? GetValue(Cell cell) => Contains(cell) ? gridArray[cell.X, cell.Y] : null;

    public void SetValue(Cell cell, T value)
    {
        if (Contains(cell))
            gridArray[cell.X, cell.Y] = value;
        else
            Log.Info("Value not set because gridObjData index out of bounds");
    }

    private bool Contains(Cell cell) => cell.X >= 0 && cell.X < width && cell.Y >= 0 && cell.Y < height;
}
