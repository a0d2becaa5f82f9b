namespace Tembra.Games.Challenge.Game149;

/// <summary>
/// The spinner, which has to be touched before each challenge can start. Its instruction repeats until then.
/// </summary>
public sealed class IntroSpinnerHandler : Component, IKeyboardTarget
{
    private const double RepeatAfter = 6;
    private const int HostReplays = 2;

    /// <summary>By challenge.</summary>
    public required double[] spinerInstructionTime;

    /// <summary>The spinner is waiting for the child.</summary>
    public bool detectInput;

    private Game_149_ChallengeController challengeControllerInstance = null!;
    private bool isPromptRepeating;
    private bool startHostPrompt;
    private double promptEndTime;
    private int hostTouchCount;

    private Collider colliderObj => Owner.Require<Collider>();
    private TimeLineManager timeLineManagerInstance => challengeControllerInstance.timeLineControllerInstance;
    private double Instruction => spinerInstructionTime[challengeControllerInstance.ChallengeId - 1];

    public void StartTimer()
    {
        timeLineManagerInstance.Pause();
        (promptEndTime, isPromptRepeating) = (Clock.Time, false);
        if (!colliderObj.Enabled)
            hostTouchCount = 0;
        AllowSpinnerInput();
    }

    public void Tap()
    {
        if (!detectInput)
            return;
        colliderObj.Enabled = detectInput = startHostPrompt = false;
        challengeControllerInstance.StartChallenge();
    }

    protected override void OnCreate() => challengeControllerInstance = World.Find<Game_149_ChallengeController>()!;

    protected override void OnEnable()
    {
        GameController.OnChallengeStart += StartSpinnerIntro;
        HostController.OnHostInteraction += PlayHostPrompt;
        AvatarController.OnPlayPrompt += PlayHostPrompt;
    }

    protected override void OnDisable()
    {
        GameController.OnChallengeStart -= StartSpinnerIntro;
        HostController.OnHostInteraction -= PlayHostPrompt;
        AvatarController.OnPlayPrompt -= PlayHostPrompt;
    }

    protected override void OnUpdate()
    {
        var isDue =
            Clock.Time - promptEndTime >= RepeatAfter
            && !isPromptRepeating
            && detectInput
            && !challengeControllerInstance.challengeCompleted;
        if (!startHostPrompt && !isDue)
            return;
        (startHostPrompt, isPromptRepeating) = (false, true);
        timeLineManagerInstance.JumpToSpecificTime(Instruction);
    }

    protected override void OnPress() => Tap();

    private void StartSpinnerIntro()
    {
        isPromptRepeating = true;
        AllowSpinnerInput();
        challengeControllerInstance.JumpToSpecificTime(Instruction);
    }

    private void AllowSpinnerInput() => colliderObj.Enabled = detectInput = true;

    private void PlayHostPrompt()
    {
        if (timeLineManagerInstance.isTimelinePaused && detectInput && ++hostTouchCount <= HostReplays)
            startHostPrompt = true;
    }
}
