namespace Tembra.Games.Challenge.Game265;

/// <summary>An option that is dragged in one challenge and tapped in all others.</summary>
public sealed class Game_265_InteractioManager : InteractionManager
{
    public enum InteractionType
    {
        Tap,
        DragDrop,
    }

    public InteractionType objInteractionType;

    protected override bool IsDraggable => objInteractionType == InteractionType.DragDrop;

    protected override void OnEnable()
    {
        GameController.OnChallengeStart += InItChallenge;
        // An option is shown only a moment after its challenge has started.
        InItChallenge();
    }

    protected override void OnDisable() => GameController.OnChallengeStart -= InItChallenge;

    protected override void OnStart() => Get<TransformAnimation>()?.shouldResetAngleToZero = false;

    private void InItChallenge() =>
        objInteractionType =
            gameControllerInstance.currentChallengeId == Game_265_ChallengeController.DragChallenge
                ? InteractionType.DragDrop
                : InteractionType.Tap;
}
