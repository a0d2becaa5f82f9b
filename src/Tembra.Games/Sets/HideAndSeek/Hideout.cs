namespace Tembra.Games.Sets.HideAndSeek;

/// <summary>The real thing on the lawn that Teddy hides at in the pictures: a table or a box.</summary>
public static class Hideout
{
    private static readonly Position[] AtTables = [Position.OnTable, Position.UnderTable, Position.NextToTable];

    public static SceneObject Of(Stage stage, StagedRound round, Vector2 at) =>
        AtTables.Contains((Position)round.Right.Choice.Value)
            ? stage.Prop(stage.Furniture.Table(180, 112).WithPivot(0.5f, 0), at, parent: round.Group, order: -2)
            : stage.Standing(Pictures.Box, at, size: 1.6f, round.Group, order: 6);
}
