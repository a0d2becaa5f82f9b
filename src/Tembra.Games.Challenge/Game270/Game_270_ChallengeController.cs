namespace Tembra.Games.Challenge.Game270;

/// <summary>
/// A tap game in whose fourth challenge every right box flies away, by the child's tap or by the skip.
/// </summary>
public sealed class Game_270_ChallengeController : ChallengeController
{
    public const int FlyingChallenge = 4;
    public const float FlightTime = 2;

    public required AudioClip boxFlyingsfxClip;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { FeedbackDelay = 0.5 };

    protected override bool MistakesEndChallenge => false;

    /// <summary>The right boxes of the flying challenge leave as they do when they are tapped.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge == FlyingChallenge)
            foreach (var box in Options.Where(box => box.IsCorrect))
                FlightOf(box).Enabled = true;
    }

    protected override async Task FollowUp(Answer answer)
    {
        timeLineControllerInstance.Pause();
        bool flies = answer is { Challenge: FlyingChallenge, IsCorrect: true };
        if (flies)
        {
            audioManagerInstance.PlayAudioClip(boxFlyingsfxClip);
            (FlightOf(answer.Option).Enabled, answer.Object.Require<Collider>().Enabled) = (true, false);
        }
        if (answer.IsCorrect && !challengeCompleted)
        {
            AcceptOptionInput();
            return;
        }
        if (flies)
            await WaitForSecondAsync(FlightTime);
        await base.FollowUp(answer);
    }

    private static Animator FlightOf(OptionDataContainer box) => box.interactionObject.Require<Animator>();
}
