using Tembra.Games.Challenge.Sets.Driving;

namespace Tembra.Games.Challenge.Game286;

/// <summary>
/// The red button stops a machine and the other starts it. Where the timeline says so, waiting is right too.
/// </summary>
public sealed class G286_OverrideScript : DrivingController
{
    /// <summary>Its light is the same as the one before, so its skip leaves the machine alone.</summary>
    public const int UnchangedChallenge = 7;

    /// <summary>The machine, with its animator and its running sound.</summary>
    public required SceneObject hostHelper;

    public required SpriteResolver PlimboMouth;

    /// <summary>By challenge.</summary>
    public required SceneObject[] signal;

    public required AudioClip machineAudio;
    public required AudioClip machineBreakAudio;
    public required AudioClip signalPop;

    public bool shouldMoving;

    /// <summary>The last challenge is over, so the ground is to end.</summary>
    public bool hasEndGameStarted;

    /// <summary>Doing nothing is the right answer now.</summary>
    private bool isAutoCorrect;

    private ConveyorBeltGearHandler converyorManager = null!;

    public override PlayRules PlayRules { get; } = Dashboard.Rules with { RefreshesOptionsAtEnd = false };

    protected override void OnCreate()
    {
        base.OnCreate();
        converyorManager = Owner.Require<ConveyorBeltGearHandler>();
        converyorManager.GearMovement(false);
    }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        audioManagerInstance.PlayAudioClip(signalPop);
        signal.ElementAtOrDefault(ChallengeId - 2)?.Active = false;
        signal[ChallengeId - 1].Active = true;
    }

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        isAutoCorrect = false;
    }

    public void IncrementSuccessfulChallengeCountInSkip(bool isSkipCorrect) => isAutoCorrect = isSkipCorrect;

    public void PlimboMouthSpriteChange() => this.SpeakWith(PlimboMouth);

    public void Brake()
    {
        Drive(false);
        audioManagerInstance.PlayAudioClip(machineBreakAudio);
    }

    protected override void OnCorrect(Answer answer)
    {
        hasEndGameStarted = answer.Challenge == Dashboard.Challenges;
        if (isAutoCorrect)
            return;
        if (answer.Object.Name == "Red_Button")
            Brake();
        else
            Drive(true);
    }

    protected override void OnLost(int challenge)
    {
        if (isAutoCorrect)
            CountSuccess();
        (isAutoCorrect, hasEndGameStarted) = (false, challenge == Dashboard.Challenges);
        if (challenge != UnchangedChallenge)
            Drive(signal[challenge - 1].Name != Dashboard.RedHighlight);
    }

    private void Drive(bool go)
    {
        converyorManager.GearMovement(shouldMoving = go);
        var engine = hostHelper.Require<AudioSource>();
        if (go)
            engine.Play(machineAudio);
        else
        {
            engine.Stop();
            hostHelper.Require<Animator>().SetTrigger(Dashboard.GroundStop);
        }
    }
}
