namespace Tembra.Games.Guided.Game371;

/// <summary>A card, or the pile from which cubes are dragged to the table.</summary>
public sealed class GP_Game_371_InteractionManager : PileOption<GP_Game_371_ChallangeController>
{
    protected override bool HasCube => Game.TakesCubes;
    protected override SceneObject Cube => Game.draggingCube;

    protected override void LetGo(SceneObject cube)
    {
        if (cube.Touches(Game.table))
            Game.AddCube();
        else
            Game.MoveBackCubeToOriginalPos();
    }
}
