namespace Tembra.Games.Challenge.Game616;

/// <summary>
/// A story that stops for the child: to open the book, to tap a text and hear it, and to tap three starred lines, which
/// can then be heard again while the last question waits.
/// </summary>
public sealed class Game_616_ChallengeController : ChallengeTapController
{
    public const int PairChallenge = 1;
    public const int BoldTextChallenge = 3;
    public const int StarChallenge = 5;
    public const int Phases = 3;

    /// <summary>
    /// The entry of the starred lines in the lists of times, after the plain text's and the bold one's.
    /// </summary>
    private const int StarEntry = 2;
    private const double BookPatience = 5;
    private const double TextPatience = 6;
    private const double BookCycleTime = 0.35;
    private const double LightingTime = 0.3;
    private const double MarkTime = 0.5;

    /// <summary>Where a wait goes that ends without a tap.</summary>
    public required double[] jumpTextTime;

    /// <summary>Where the story goes on after the tap.</summary>
    public required double[] jumpToTextAfterClickTime;

    /// <summary>The tap areas of the two texts.</summary>
    public required Collider[] collider2Ds;

    /// <summary>The tap areas of the answers that follow the starred lines.</summary>
    public required Collider[] collider2DsForOp5;

    public int choicesClicked;

    /// <summary>A starred line may start a phase now.</summary>
    public bool canClikckObj = true;

    /// <summary>A tap on the host replays the question. Otherwise it only ends the wait for a text.</summary>
    private bool replaysQuestion;
    private bool wasHostTapped;
    private bool isBookOpen;
    private bool wasTextTapped;
    private bool wasLineTapped;

    /// <summary>An answer or a prompt has taken over, so the end of a replayed line leaves the options shut.</summary>
    private bool isReplayCutOff;
    private Routine? replay;

    public override PlayRules PlayRules { get; } =
        PlayRules.FindAll with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            PlaysOnUntilFeedback = true,
        };

    public void WiggleObject(SceneObject obj)
    {
        StartRoutine(() => WiggleOptionNew(obj));
        timeLineControllerInstance.Pause();
    }

    public void StopTimelineifnotclicked()
    {
        if (!isBookOpen)
            timeLineControllerInstance.Pause();
    }

    public void StopwiggleObject()
    {
        isBookOpen = true;
        if (timeLineControllerInstance.isTimelinePaused)
            timeLineControllerInstance.Play();
    }

    public void StopWiggleAfter5Seconds(SceneObject obj)
    {
        obj.Rotation = 0;
        StartRoutine(() => WaitForFiveSeconds(obj));
    }

    public void PauseTimelineToClick(int i)
    {
        timeLineControllerInstance.Pause();
        wasHostTapped = false;
        StartRoutine(() => WaitForpromptRepeat(i));
    }

    public void PlayTheTimelineAfterclickText(SceneObject obj, int i)
    {
        if (ChallengeId == BoldTextChallenge)
            FadeOption(obj);
        wasTextTapped = true;
        Switch(collider2Ds, false);
        timeLineControllerInstance.JumpToSpecificTime(jumpToTextAfterClickTime[i]);
    }

    public void PuaseTimeLineToTouchThe3Phases()
    {
        canClikckObj = true;
        if (choicesClicked >= Phases)
        {
            JumpToSpecificTime(jumpToTextAfterClickTime[StarEntry]);
            return;
        }
        timeLineControllerInstance.Pause();
        wasLineTapped = wasHostTapped = false;
        StartRoutine(() => WaitForpromptRepeatNewFor2Phases(jumpTextTime[StarEntry]));
    }

    public void JumpTo3PhaseTime(double jumpTime, AudioClip audioClip)
    {
        if (choicesClicked < Phases)
        {
            wasLineTapped = true;
            JumpToSpecificTime(jumpTime);
            choicesClicked++;
            return;
        }
        // This cuts short any prompt, whose end would otherwise have opened the options again.
        ShutOptions(hasTakenOver: false);
        JumpToSpecificTime(Times.challangePromptTime);
        timeLineControllerInstance.Pause();
        audioManagerInstance.PlayAudioClipForLipSync(audioClip);
        replay?.Stop();
        replay = StartRoutine(() => WaitForclipToFinish(audioClip.Length));
    }

    public void FadeOption(SceneObject Obj) => Fade(Obj, 1, LightingTime);

    public void EnableRealPrompty() => (replaysQuestion, wasHostTapped) = (true, false);

    public void MakeOptionclickedtrue() => isReplayCutOff = true;

    public void MakeObjIterableOP5()
    {
        Switch(collider2DsForOp5, true);
        isReplayCutOff = false;
    }

    public override void PlayHostPrompt()
    {
        if (replaysQuestion)
            base.PlayHostPrompt();
        else if (timeLineControllerInstance.isTimelinePaused)
            wasHostTapped = true;
    }

    protected override void AnswerHostTap()
    {
        ShutOptions(hasTakenOver: true);
        base.AnswerHostTap();
    }

    protected override void OnOptionsShown(int challenge)
    {
        replaysQuestion = challenge is not (BoldTextChallenge or StarChallenge);
        Rules.totalCorrectOptionsInEachChallenge = challenge == PairChallenge ? 2 : 1;
        wasTextTapped = false;
    }

    protected override void OnAnswer(Answer answer) => ShutOptions(hasTakenOver: true);

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Challenge != PairChallenge)
            return;
        ShowMark(answer.Option);
        Fade(MarkOf(answer.Option)!.Unseen(), 1, MarkTime);
    }

    private static void Switch(Collider[] areas, bool isOn) => Array.ForEach(areas, area => area.Enabled = isOn);

    private static async Task WaitAtMost(double seconds, Func<bool> isOver)
    {
        double start = Clock.Time;
        await Wait.Until(() => isOver() || Clock.Time - start > seconds);
    }

    private void ShutOptions(bool hasTakenOver)
    {
        isReplayCutOff = hasTakenOver;
        audioManagerInstance.altCharacterAudioSource?.Stop();
        Switch(collider2DsForOp5, false);
    }

    private async Task WiggleOptionNew(SceneObject book)
    {
        do await VisualEffetManager.WiggleOption(book, BookCycleTime, cycles: 1, endless: false);
        while (!isBookOpen);
    }

    private async Task WaitForFiveSeconds(SceneObject book)
    {
        await WaitAtMost(BookPatience, () => isBookOpen);
        if (isBookOpen)
            return;
        book.Require<Collider>().Enabled = false;
        StopwiggleObject();
    }

    private async Task WaitForpromptRepeat(int i)
    {
        await WaitAtMost(TextPatience, () => wasTextTapped || wasHostTapped);
        timeLineControllerInstance.JumpToSpecificTime((wasTextTapped ? jumpToTextAfterClickTime : jumpTextTime)[i]);
    }

    private async Task WaitForpromptRepeatNewFor2Phases(double time)
    {
        await WaitAtMost(TextPatience, () => wasLineTapped || wasHostTapped);
        if (!wasLineTapped)
            timeLineControllerInstance.JumpToSpecificTime(time);
    }

    private async Task WaitForclipToFinish(double time)
    {
        await WaitAtMost(time, () => isReplayCutOff);
        Switch(collider2DsForOp5, !isReplayCutOff);
        if (isReplayCutOff)
            return;
        PauseTimeline();
    }
}
