namespace Tembra.Games.Challenge.Game597;

/// <summary>A tap flies the option into its slot in the tray, or back out of it.</summary>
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

    protected override void SubmitTap()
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
