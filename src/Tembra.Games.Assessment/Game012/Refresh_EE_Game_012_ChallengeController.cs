namespace Tembra.Games.Assessment.Game012;

/// <summary>The effects of one opportunity, by option.</summary>
public sealed record Sparkle(ParticleEmitter[] sparkle);

/// <summary>A card for each opportunity takes the place of the last one, and the tapped option sparkles.</summary>
public sealed class Refresh_EE_Game_012_ChallengeController : CheckUpController
{
    private const double CardFadeTime = 0.3;
    private const double BetweenCards = 0.5;

    public required Sparkle[] oppSparkle;
    public required SpriteRenderer[] oppCard;
    public required Animator avatarAnimator;

    protected override void OnChallengeStarting(int challenge) =>
        Run(async () =>
        {
            if (challenge > 1)
            {
                Fade(oppCard[challenge - 2], 0, CardFadeTime);
                await WaitForSecondAsync(BetweenCards);
            }
            Fade(oppCard[challenge - 1], 1, CardFadeTime);
        });

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);

    protected override Task AfterTapScored(Answer answer)
    {
        avatarAnimator.Get<AvatarController>()?.PlayAnimation("S_Celebration");
        oppSparkle[answer.Challenge - 1].sparkle[answer.Index].Play();
        return Task.CompletedTask;
    }
}
