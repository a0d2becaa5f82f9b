namespace Tembra.Games.Guided.Game163;

/// <summary>
/// A right drop stays beside its target, small and half faded. No number of wrong drops ends a challenge.
/// </summary>
public sealed class GP163_ChallengeController : ChallengeController
{
    /// <summary>On the ground, where the target can reach it and is not covered.</summary>
    public static readonly Vector2 BesideTarget = new(2.3f, 0.1f);

    private const float PlacedAlpha = 0.5f;
    private const float PlacedScale = 0.7f;
    private const double ShrinkTime = 0.75;
    private const double HoldTime = 0.5;

    public override PlayRules PlayRules { get; } = PlayRules.Forgiving with { FliesToTarget = false };

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        (option.interactionObject.LocalPosition, option.interactionObject.Scale) = (Vector2.Zero, Vector2.One);
        FadeInOptionSprites(option);
    }

    protected override void OnCorrect(Answer answer) => FadeWrongOptions(true);

    protected override void SettleOption(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Active = answer.Data.shouldStayVisible;
        answer.Object.Position = answer.Option.targetObjData[0].targetObject!.Position + BesideTarget;
        FadeOutOptionSprites(answer.Option, FadeSpeed, PlacedAlpha);
        StartRoutine(() => VisualEffetManager.ScaleObject(answer.Object, ShrinkTime, PlacedScale, PlacedScale));
    }

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, HoldTime);
}
