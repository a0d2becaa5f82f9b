using Tembra.Games.Sets.CubeBuilding;

namespace Tembra.Games.Guided.Game371;

/// <summary>A card, or the pile from which cubes are dragged to the table.</summary>
public sealed class GP_Game_371_InteractionManager : CubeOption<GP_Game_371_ChallangeController>
{
    protected override SceneObject Cube => Game.draggingCube;

    protected override void LetGo(SceneObject cube)
    {
        // A cube may as well be brought to the animal that it stands for.
        if (cube.Touches(Game.table) || Game.animals.IsPulledOnto())
            Game.AddCube();
        else
            Game.MoveBackCubeToOriginalPos();
    }
}
