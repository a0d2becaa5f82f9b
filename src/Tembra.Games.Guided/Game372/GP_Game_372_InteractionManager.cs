namespace Tembra.Games.Guided.Game372;

/// <summary>
/// A card, the pile from which cubes are dragged to the table, or the table from which they are dragged back.
/// </summary>
public sealed class GP_Game_372_InteractionManager : PileOption<GP_Game_372_ChallangeController>
{
    protected override bool HasCube => Game.TakesCubes;
    protected override SceneObject Cube => canDragAns ? Game.movableCubes[Game.counter] : Game.draggingCube;
    private bool canDragAns => Owner == Game.tableHandle;

    protected override void LetGo(SceneObject cube)
    {
        if (!cube.Touches(canDragAns ? Game.dummyCollider : Game.table))
            Game.MoveBackCubeToOrigibnalPos();
        else if (canDragAns)
            Game.SubtractCube();
        else
            Game.AddCube();
    }
}
