namespace Tembra.Games.Assessment.Game038;

/// <summary>
/// The host tells the question again as often as asked, but a child who has asked has only so long to answer.
/// </summary>
public sealed class EEGame038_ChallengeCon : CheckUpController
{
    private const double WavePeriod = 10;

    /// <summary>
    /// Seconds from the end of the question for which a tap on the host can keep the opportunity open.
    /// </summary>
    public required float MaxSkipTimeAfterTouchingHost;
    public required SceneObject BorroCharacter;

    private bool canClickHost;
    private int QuestionCount;
    private double QuestionFinishedTime;
    private double BorroWaveTime;

    private bool HasAskedTooLong =>
        hostTouchCount > 0 && Clock.Time - QuestionFinishedTime > MaxSkipTimeAfterTouchingHost;

    public void HostInteractionActive() => canClickHost = true;

    public void HostInteractionInactive() => canClickHost = false;

    protected override void OnChallengeStarting(int challenge) => QuestionCount = 0;

    protected override void OnQuestionAsked(int challenge)
    {
        if (QuestionCount++ == 0)
            QuestionFinishedTime = Clock.Time;
        BorroWaveTime = Clock.Time;
    }

    public override void PlayHostPrompt()
    {
        hostTouchCount++;
        if (!timeLineControllerInstance.isTimelinePaused || !TakesHostTap || !canClickHost)
            return;
        PlayHostCharacterPrompt();
    }

    protected override void OnAnswer(Answer answer) => ShowMark(answer.Option);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (canStartWaitForAnswer && !challengeCompleted && promptOnce && HasAskedTooLong)
            TimeOut();
        if (ChallengeId != 1 || Clock.Time - BorroWaveTime <= WavePeriod)
            return;
        BorroWaveTime = Clock.Time;
        BorroCharacter.Require<Animator>().SetTrigger("WaveR");
    }
}
