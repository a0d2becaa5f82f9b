using Tembra.Games.Kit.Pieces;
using Tembra.Games.Sets.CubeBuilding;

namespace Tembra.Games.Guided.Game372;

/// <summary>
/// A card, the pile from which cubes are dragged to the table, or the table from which they are dragged back.
/// </summary>
public sealed class GP_Game_372_InteractionManager : CubeOption<GP_Game_372_ChallangeController>
{
    protected override SceneObject Cube => canDragAns ? Game.movableCubes[Game.counter] : Game.draggingCube;
    private bool canDragAns => Owner == Game.tableHandle;

    protected override void LetGo(SceneObject cube)
    {
        if (canDragAns && cube.Touches(Game.dummyCollider))
            Game.SubtractCube();
        // A cube may as well be brought to the butterfly that it stands for.
        else if (!canDragAns && (cube.Touches(Game.table) || Game.butterfly.Any(IsBeside)))
            Game.AddCube();
        else
            Game.MoveBackCubeToOrigibnalPos();

        bool IsBeside(SceneObject butterfly) =>
            butterfly.Picture().Bounds.Grown(CubeProps.Side / 2).Contains(cube.Position);
    }
}
