using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Guided.Game101;

/// <summary>The screen glows briefly, and the options come when the timeline calls for them.</summary>
public sealed class GP101_OverrideScript : ScreenController
{
    public override PlayRules PlayRules { get; } = ScreenRules with { WrongAnswers = WrongAnswerRule.Forgiven };

    protected override double ScreenGlowTime => 1;

    public void FadeParticularOpp() => FadeInAllOptionSprites();

    /// <summary>The options of challenges 2 to 5 wait for <see cref="FadeParticularOpp"/>.</summary>
    protected override void RevealOptions()
    {
        if (ChallengeId is < 2 or > 5)
            base.RevealOptions();
    }
}
