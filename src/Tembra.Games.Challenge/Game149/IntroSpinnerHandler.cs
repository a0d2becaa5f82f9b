/*
 * Holds back each challenge until the wheel is tapped. The handler listens to OnChallengeStart,
 * from which the controller takes its own StartChallenge off, and jumps to the instruction
 * instead; Tap then calls StartChallenge itself. The collider and detectInput go on and off
 * together.
 */
namespace Tembra.Games.Challenge.Game149;

/// <summary>
/// The spinner, which has to be touched before each challenge can start. Its instruction repeats until then.
/// </summary>
public sealed class IntroSpinnerHandler : Component, IKeyboardTarget
{
    /// <summary>By challenge.</summary>
    public required double[] spinerInstructionTime;

    /// <summary>The spinner is waiting for the child.</summary>
    public bool detectInput;

    private Game_149_ChallengeController challengeControllerInstance = null!;

    /// <summary>
    /// ChallengeId counts from 1, so this needs a challenge to have begun.
    /// </summary>
    public double Instruction => spinerInstructionTime[challengeControllerInstance.ChallengeId - 1];

    private Collider colliderObj => Owner.Require<Collider>();

    public void StartTimer()
    {
        challengeControllerInstance.PauseTimeline();
        AllowSpinnerInput();
    }

    public void Tap()
    {
        if (!detectInput)
            return;
        // Shut before the start, so that a second tap is stopped by the guard above and cannot
        // start the challenge twice.
        colliderObj.Enabled = detectInput = false;
        challengeControllerInstance.hostTouchCount = 0;
        challengeControllerInstance.StartChallenge();
    }

    protected override void OnCreate() => challengeControllerInstance = World.Find<Game_149_ChallengeController>()!;

    protected override void OnEnable() => GameController.OnChallengeStart += StartSpinnerIntro;

    protected override void OnDisable() => GameController.OnChallengeStart -= StartSpinnerIntro;

    protected override void OnPress() => Tap();

    private void StartSpinnerIntro()
    {
        AllowSpinnerInput();
        challengeControllerInstance.JumpToSpecificTime(Instruction);
    }

    private void AllowSpinnerInput() => colliderObj.Enabled = detectInput = true;
}
