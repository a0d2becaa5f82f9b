/*
 * Dims the answer cards at the start of challenges 2 and 3 and brings them to full strength on a
 * signal. Challenges 1 and 2 fade the cards out, wait for that and report their result directly.
 * Challenge 3 leaves them standing and goes through the base class's way out, and it gives no
 * prompt after a wrong answer.
 */
using Tembra.Games.Guided.Sets.Enlarging;

namespace Tembra.Games.Guided.Game381;

/// <summary>The cards come in dimmed. Only challenge 3 has a closing section.</summary>
public sealed class GP_Game_381_ChallangeController : EnlargingController
{
    private const float Dimmed = 0.5f;
    private const double CardFadeTime = 0.2;

    public required SceneObject leftOption;

    protected override bool PromptsAfterWrongAnswer => base.PromptsAfterWrongAnswer && ChallengeId != ThirdChallenge;

    public override void PlaySpecialAnimation()
    {
        base.PlaySpecialAnimation();
        if (Rules.isSpecialAnimSameAsSkip)
            FadeAllOptions(SkipFadeTime);
    }

    public void FadeInAnswerCards() => FadeOptions(_ => true, CardFadeTime, 1);

    public void LeftOptionWiggle() => Wiggles.Shake(leftOption);

    protected override void OnChallengeStarting(int challenge)
    {
        // A time of 0 dims at once; FadeInAnswerCards later raises the cards to 1.
        if (challenge > 1)
            FadeOptions(_ => true, 0, Dimmed);
    }

    protected override void WiggleWrongAnswer(Answer answer) => OptionWiggle(demoAnswerId);

    /// <summary>What the graph showed is still needed for the closing section.</summary>
    protected override Task WindDownChallenge()
    {
        if (ChallengeId == ThirdChallenge)
            return Task.CompletedTask;
        FadeAllOptions(CardFadeTime);
        // Waits exactly as long as the fade, so the cards are gone before the challenge is left.
        return WaitForSecondAsync(CardFadeTime);
    }

    protected override void LeaveChallenge()
    {
        if (ChallengeId == ThirdChallenge)
            base.LeaveChallenge();
        else
            CallChallengeUpdateDelgate(record: true);
    }
}
