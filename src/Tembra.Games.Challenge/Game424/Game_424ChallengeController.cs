/*
 * Plays a tap game in which a tapped option is enlarged before the usual feedback runs. OnCorrect
 * keeps the index of the right option, and OnChallengeEnding uses it to set that option back to
 * scale one.
 */
namespace Tembra.Games.Challenge.Game424;

/// <summary>The plainest tap game: a right option sparkles, and every tapped option grows by a tenth.</summary>
public sealed class Game_424ChallengeController : ChallengeTapController
{
    private const double GrowthTime = 0.2;

    public required SpriteResolver firstMoutResolver;
    public required SpriteResolver secondMoutResolver;

    private int lastRightOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            RefreshesOptionsAtEnd = false,
        };

    public void SwitchMouthResolver() => this.SpeakWith(secondMoutResolver, gestures: false);

    public override void StartEndGameAnimation()
    {
        this.SpeakWith(firstMoutResolver);
        base.StartEndGameAnimation();
    }

    protected override void OnCorrect(Answer answer) => lastRightOption = answer.Index;

    protected override async Task PlayFeedback(Answer answer)
    {
        // Worked out from the resting scale, not the current one, so a second tap on the same
        // option does not make it grow again. The wait then lets the growth show before the base
        // feedback starts.
        answer.Object.Scale = answer.Object.Require<InteractionManager>().RestingScale * Grown;
        await WaitForSecondAsync(GrowthTime);
        await base.PlayFeedback(answer);
    }

    protected override void OnChallengeEnding(int challenge) => OptionObject(lastRightOption).Scale = Vector2.One;
}
