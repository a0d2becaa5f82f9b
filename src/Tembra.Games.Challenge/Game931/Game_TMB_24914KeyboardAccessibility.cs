namespace Tembra.Games.Challenge.Game931;

/// <summary>Steers the handle with the arrows, slowly enough to keep to the road.</summary>
public sealed class Game_TMB_24914KeyboardAccessibility : StageKeyboard
{
    private const float DrivingSpeed = 2;

    public Game_TMB_24914KeyboardAccessibility() => dragSpeed = DrivingSpeed;

    /// <summary>Ends a drag by keyboard, if there is one.</summary>
    public void InitDragUpdate()
    {
        if (initDrag)
            InteractWithDDGameObject();
    }
}
