namespace Tembra.Games.Challenge.Game512;

/// <summary>
/// A challenge has several right answers. Each brings a reward, and only the last one brings feedback.
/// </summary>
public sealed class Game_512_ChallengeController : ChallengeTapController
{
    private GameInactivityController? inactivityInstance;

    /// <summary>The intro is playing, during which a child who only watches is not missed.</summary>
    private bool isIntroPlaying = true;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            SkipFadeTime = 0.4,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };

    protected override void OnStart()
    {
        base.OnStart();
        inactivityInstance = World.Find<GameInactivityController>();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isIntroPlaying)
            inactivityInstance?.ActivateInactivity(true);
    }

    public override void IntroFinished()
    {
        base.IntroFinished();
        isIntroPlaying = false;
    }

    /// <summary>A found answer is ticked off, and cannot be tapped a second time.</summary>
    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
        ShowMark(answer.Option);
    }

    protected override Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        WaitForAnswer();
        return Task.CompletedTask;
    }
}
