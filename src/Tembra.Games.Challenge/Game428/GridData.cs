namespace Tembra.Games.Challenge.Game428;

public enum GridDataType
{
    Empty,
    Source,
    Destination,
    Obstacle,
}

/// <summary>Which sides of a cell's content a path can pass through.</summary>
public sealed record GridObjData(bool openLeft, bool openRight, bool openUp, bool openDown)
{
    public static GridObjData Open(params Cell[] sides) =>
        new(sides.Contains(Cell.Left), sides.Contains(Cell.Right), sides.Contains(Cell.Up), sides.Contains(Cell.Down));

    public bool IsOpen(Cell side) =>
        side == Cell.Left ? openLeft
        : side == Cell.Right ? openRight
        : side == Cell.Up ? openUp
        : openDown;
}

/// <summary>One cell of the board.</summary>
public sealed class GridData(Cell cell)
{
    public SceneObject? puzzelPiece;

    /// <summary>Null while the cell is empty.</summary>
    private GridObjData? gridObjData;
    private GridDataType type;

    public Cell Cell => cell;
    public bool isPlacable => type == GridDataType.Empty;
    public bool isSource => type == GridDataType.Source;
    public bool isDestination => type == GridDataType.Destination;

    public GridData SetGridData(GridDataType content)
    {
        type = content;
        if (!isPlacable)
            SetGridObjData(GridObjData.Open(content == GridDataType.Obstacle ? [] : Cell.Directions));
        return this;
    }

    public void SetGridObjData(GridObjData sides) => gridObjData = sides;

    public void ClearGridObjData() => gridObjData = null;

    public bool GetGridObjDataOpenDirections(Cell side) => gridObjData?.IsOpen(side) == true;

    public void SetGridObjDataOpenDirections(bool isOpen, Cell side) =>
        gridObjData = GridObjData.Open([
            .. Cell.Directions.Where(other => other == side ? isOpen : GetGridObjDataOpenDirections(other)),
        ]);
}

/// <summary>A chain of connected cells, from the one beside the animal onwards.</summary>
public readonly record struct ConnectionsData(List<GridData> gds);

/// <summary>The layout of one challenge.</summary>
public sealed class OppPuzzelData
{
    public required SceneObject SunBurstXfrom;
    public required bool isAnimalFacingRight;
    public required Cell sourceCords;

    // The animal that walks, its picture, and the dust that it raises.
    public required SceneObject sourceXform;
    public required SceneObject figure;
    public required SceneObject dust;
    public required Cell destinationCords;
    public required SceneObject destinationXform;
    public required IReadOnlyList<Cell> obstacles;
    public required IReadOnlyList<SceneObject> obstaclesXform;

    public IEnumerable<SceneObject> Pictures => [.. obstaclesXform, figure, destinationXform, SunBurstXfrom];
}
