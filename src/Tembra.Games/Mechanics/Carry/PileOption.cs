namespace Tembra.Games.Mechanics;

/// <summary>
/// The script of a game with cards to tap and a pile to drag from. On a pile it is an unseen handle, which goes with
/// the hand, takes a cube along and springs back.
/// </summary>
public abstract class PileOption<TGame> : GameOption<TGame>, IDraggable
    where TGame : ChallengeController
{
    private Vector2 home;

    public bool CanBeDragged => IsDraggable && StaticGameValues.CanClickGameOptions && HasCube;

    /// <summary>Whether there is a cube to take now.</summary>
    protected abstract bool HasCube { get; }
    protected abstract SceneObject Cube { get; }

    public override void Press()
    {
        if (!CanBeDragged || shouldMove)
            return;

        (home, shouldMove, Cube.Picture().Enabled) = (Owner.Position, true, true);
        effectManagerInstance.SetLayerOfOption(Cube);
        audioManagerInstance.PlayAudioClip(Sounds.PickUp);
    }

    public override void Drag()
    {
        base.Drag();
        TakeCubeAlong();
    }

    public override void Release()
    {
        if (!shouldMove)
            return;

        var cube = Cube;
        (cube.Position, Owner.Position, shouldMove) = (Owner.Position, home, false);
        effectManagerInstance.ResetLayerOfOption(cube);
        LetGo(cube);
    }

    protected override void Cancel() { }

    protected abstract void LetGo(SceneObject cube);

    protected override void OnLateUpdate() => TakeCubeAlong();

    private void TakeCubeAlong()
    {
        if (shouldMove)
            Cube.Position = Owner.Position;
    }
}
