namespace Tembra.Games.Guided.Game372;

/// <summary>
/// A card, the pile from which cubes are dragged to the table, or the table from which they are dragged back.
/// </summary>
public sealed class GP_Game_372_InteractionManager : PileOption<GP_Game_372_ChallangeController>
{
    protected override bool HasCube => Game.TakesCubes;
    protected override SceneObject Cube => canDragAns ? Game.movableCubes[Game.counter] : Game.draggingCube;
    private bool canDragAns => Owner == Game.tableHandle;

    private bool IsOnButterfly => Game.butterfly.Any(butterfly => butterfly.IsPulledOnto());

    protected override void LetGo(SceneObject cube)
    {
        // A cube may as well be brought to the butterfly that it stands for.
        if (!(canDragAns ? cube.Touches(Game.dummyCollider) : cube.Touches(Game.table) || IsOnButterfly))
            Game.MoveBackCubeToOrigibnalPos();
        else if (canDragAns)
            Game.SubtractCube();
        else
            Game.AddCube();
    }
}
