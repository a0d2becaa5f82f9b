namespace Tembra.Games.Challenge.Game597;

/// <summary>
/// A tap flies the option into its slot in the tray, or a wrong one back out of it. What is right there stays when it is
/// touched, as by a child who counts, and leaves only if it is carried off.
/// </summary>
public sealed class Game_597_Options_Interaction_Manager : GameOption<Game_597_Challenge_Controller>
{
    /// <summary>Its slot, which is shown while the option lies in it.</summary>
    public required SceneObject targetPosition;

    private Vector2 originalPosition;
    private Settling flying;

    /// <summary>It counts from the tap on.</summary>
    public bool IsInTray { get; private set; }

    public void SendToOriginalPosition() => Fly(intoTray: false);

    public void Load() => Fly(intoTray: true);

    protected override void OnCreate()
    {
        base.OnCreate();
        originalPosition = Owner.Position;
    }

    private bool IsCarriedOff =>
        IsInTray
        && !Pointer.IsTap
        && StaticGameValues.CanClickGameOptions
        && !Game.tray.Picture().Bounds.Contains(Pointer.Position);

    public override void Release()
    {
        base.Release();
        if (IsCarriedOff)
            Move();
    }

    protected override void SubmitTap()
    {
        var isMovedAlong = Pointer.WentUp && !Pointer.IsTap;
        if (IsInTray && (Option is { IsCorrect: true } || isMovedAlong))
            Owner.Play(Motions.Hop);
        else if (IsInTray || !IsStruckOut)
            Move();
    }

    private void Move()
    {
        if (!flying.IsOver)
            return;
        flying.Begin();
        // The child has got on, and is reminded anew.
        Game.promptOnce = false;
        Fly(!IsInTray);
        Game.PlayMoveSound();
    }

    private void Fly(bool intoTray)
    {
        IsInTray = intoTray;
        targetPosition.Active &= intoTray;
        TransformAnimation.Fly(
            Owner,
            intoTray ? targetPosition.Position : originalPosition,
            withScaling: false,
            _ => targetPosition.Active = intoTray
        );
    }
}
