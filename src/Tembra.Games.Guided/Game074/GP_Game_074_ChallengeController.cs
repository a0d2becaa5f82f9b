namespace Tembra.Games.Guided.Game074;

/// <summary>A tap game in which the wrong options only dim once the right one is found.</summary>
public sealed class GP_Game_074_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { Cheer = Cheer.Plain, SkipFadeTime = 0.5 };

    protected override void OnChallengeStarting(int challenge) => FadeOptions(_ => true, FadeSpeed, 1);

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);
}
