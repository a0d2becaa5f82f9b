namespace Tembra.Games.Sets.CubeBuilding;

/// <summary>A card, or something from which cubes are dragged.</summary>
public abstract class CubeOption<TGame> : PileOption<TGame>
    where TGame : CubeBuildingController
{
    protected override bool HasCube => Game.TakesCubes;

    /// <summary>Whoever moves a cube while the host is about to do so needs no help. A finger that rests waits for his.</summary>
    public override void Press()
    {
        if (Game.IsHelping && CanBeDragged)
        {
            if (Pointer.IsTap && Pointer.TakenByKey is null)
                return;
            Game.EndHelp();
        }
        base.Press();
    }

    public override void Drag()
    {
        // The game has opened, or the last cube has landed, only after the finger came down.
        if (CanBeDragged && !shouldMove && !Pointer.IsTap)
            Pointer.PressAgain();
        base.Drag();
    }
}
