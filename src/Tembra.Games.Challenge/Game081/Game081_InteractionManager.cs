namespace Tembra.Games.Challenge.Game081;

/// <summary>
/// An option that frees its target when it is picked up and always returns to its start, or the blue button.
/// </summary>
public sealed class Game081_InteractionManager : GameOption<Game081_ChallengeController>
{
    private Vector2 initialPositionOnStart;

    /// <summary>The target that it has been picked up from, if any.</summary>
    private int? left;

    protected override bool IsDraggable => !IsBlueButton && Option is { tappedOnce: false };

    protected override bool TakesTap =>
        IsBlueButton
        && Owner.IsActive
        && StaticGameValues.CanClickGameOptions
        && !StaticGameValues.IsChallengeCompleted;

    private bool IsBlueButton => Owner == Game.blueBtnObj;

    protected override void OnStart() => initialPositionOnStart = Owner.Position;

    protected override void Cancel()
    {
        base.Cancel();
        if (left is { } target)
            Game.Occupy(target, sequanceId);
    }

    protected override void PickUp()
    {
        base.PickUp();
        effectManagerInstance.initialObjPos = initialPositionOnStart;
        if (Game.blueBtnObj.Active)
            Game.PauseTimeline();
        left = Game.ResetOccupiedTarget(sequanceId);
    }
}
