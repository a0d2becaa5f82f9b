namespace Tembra.Games.Sets.HideAndSeek;

/// <summary>The real thing on the lawn that Teddy hides at in the pictures: a table or a box.</summary>
public static class Hideout
{
    private static readonly Position[] AtTables = [Position.OnTable, Position.UnderTable, Position.NextToTable];

    /// <summary>As in the pictures, with their pivots at their feet.</summary>
    private static readonly Sprite Table = Position.OnTable.Showing(null).WithPivot(0.5f, 0.08f),
        Box = Position.OnBox.Showing(null).WithPivot(0.5f, 0.08f),
        OpenBox = Position.InBox.Showing(null).WithPivot(0.5f, 0.08f);

    /// <summary>
    /// From the foot of the table or box, the middle of a teddy that is there, and whether it hides part of it.
    /// </summary>
    private static readonly Dictionary<Position, (Vector2 Place, bool IsInFront)> Hidings = new()
    {
        [Position.OnTable] = (new(0, 2.25f), true),
        [Position.UnderTable] = (new(0, 0.62f), false),
        [Position.NextToTable] = (new(1.75f, 0.62f), true),
        [Position.InBox] = (new(0, 1.3f), false),
        [Position.OnBox] = (new(0, 2), true),
        [Position.NextToBox] = (new(1.6f, 0.62f), true),
        [Position.BehindBox] = (new(-0.95f, 0.95f), false),
        [Position.InFrontOfBox] = (new(0.1f, 0.4f), true),
    };

    public static (Vector2 Place, bool IsInFront) PlaceOf(StagedRound round) =>
        Hidings[(Position)round.Right.Choice.Value];

    /// <summary>From the foot of the same hideout, a teddy that sits on it and is found.</summary>
    public static Vector2 TopOf(StagedRound round) =>
        Hidings[IsAtTable(round) ? Position.OnTable : Position.OnBox].Place;

    public static SceneObject Of(Stage stage, StagedRound round, Vector2 at) =>
        IsAtTable(round)
            ? stage.Prop(Table, at, size: 3.5f, round.Group, order: -2)
            : stage.Prop(IsOpen(round) ? OpenBox : Box, at, size: 3.5f, round.Group, order: 6);

    private static bool IsOpen(StagedRound round) => round.Right.Choice.Value.Equals(Position.InBox);

    private static bool IsAtTable(StagedRound round) => AtTables.Contains((Position)round.Right.Choice.Value);
}
