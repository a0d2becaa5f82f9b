namespace Tembra.Games.Challenge.Game257;

/// <summary>Options are touched by their outlines. Wrong ones only dim for a right answer, but in the fifth challenge they go.</summary>
public sealed class Game257_OverrideScript : ChallengeController
{
    public const int ClearingChallenge = 5;

    private const double ClearingTime = 0.5;

    public required SceneObject[] optionSprites;

    public override PlayRules PlayRules => PlayRules.Returning;

    private bool Clears => ChallengeId == ClearingChallenge;

    public void FadeRemainigSprites() => FadeEach(optionSprites, 0);

    public void FadeOtheroptions(int itemSeqId)
    {
        if (effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOptions(option => option != Options[itemSeqId], FadeSpeed, 0);
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        option.interactionObject.Add(PolygonCollider.Around(option.interactionObject.Picture().Sprite!));
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (Clears)
            FadeOtheroptions(answer.Index);
        else
            base.FadeRemainingOptions(answer);
    }

    protected override void FadeCorrectOptions()
    {
        if (Clears)
            FadeOptions(option => !option.IsCorrect, ClearingTime, 0);
        else
            base.FadeCorrectOptions();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.Get<Collider>()?.Destroy();
    }

    protected override void ClearOptions()
    {
        if (Clears)
            FadeAllOptions(SkipFadeTime);
    }
}
