/*
 * Steers a game whose course leaves the usual order of challenges twice to water a plant. The
 * first answer fixes which PlantsInfo is used, and the later jumps take their times from it. Each
 * watering goes the same way: a section ends in WaitForResponse, which pauses, and
 * TouchedWaterCan, called by a tap or after a long idle time, jumps to the pouring.
 * CanTouchWater_Can is true just between those two calls.
 */
namespace Tembra.Games.Challenge.Game505;

/// <summary>The times of the sections in which one plant is watered: after challenge 4, and at the end.</summary>
public sealed record PlantsInfo(
    double Opp4StartTime,
    double Opp4WaterPourTime,
    double Opp4EndTime,
    double EndStartTime,
    double EndWaterPourTime
);

/// <summary>The child picks a seed in the first challenge, and waters it after the fourth and after the last.</summary>
public sealed class Game_505ChallengeController : ChallengeTapController
{
    public const int WateringChallenge = 4;

    private const int SeedChallenge = 1;
    private const double CanPatience = 6;
    private const double RewardTime = 0.5;

    public required Poof opp1Poof;
    public required AudioClip sfxClip;
    public required Animator waterCan;

    /// <summary>One for each seed, in the order of the options.</summary>
    public required PlantsInfo[] plantsInfo;

    /// <summary>The first seed, until the child has chosen.</summary>
    private int firstSeedSelectedSeqId;

    public bool CanTouchWater_Can { get; private set; }

    /// <summary>
    /// One right answer is enough. Every seed is right, so waiting for all of them would keep the
    /// first challenge open.
    /// </summary>
    public override bool HasAllCorrectAnswers => correctAnsGivenForCurrentChallenge > 0;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            TimesOut = false,
        };

    /// <summary>
    /// Index 0 until TakeSeed has stored the choice.
    /// </summary>
    private PlantsInfo Plant => plantsInfo[firstSeedSelectedSeqId];

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // After more than 6 idle seconds the can acts as if it had been tapped, so the story goes
        // on without the child.
        if (CanTouchWater_Can && IdleTime > CanPatience)
            TouchedWaterCan();
    }

    public override void CallChallengeUpdateDelgate(bool record)
    {
        // Challenge 4 passes here twice. With record true it is recorded and the game jumps to the
        // thirsty plant; when the sprout is up, the call with record false takes this branch and
        // moves on.
        if (!record || ChallengeId != WateringChallenge)
        {
            base.CallChallengeUpdateDelgate(record);
            return;
        }
        RecordChallenge();
        JumpToSpecificTime(Plant.Opp4StartTime);
    }

    /// <summary>
    /// The ending starts with the second watering, and the bloom then leads into the common ending.
    /// </summary>
    public override void StartEndGameAnimation() => JumpToSpecificTime(Plant.EndStartTime);

    public void WaitForResponse()
    {
        PauseTimeline();
        waterCan.SetTrigger("Pulse");
        CanTouchWater_Can = true;
    }

    public void TouchedWaterCan()
    {
        // Cleared before the jump, so that neither another tap nor the next update pours again.
        CanTouchWater_Can = false;
        waterCan.SetTrigger("Ideal");
        // The challenge tells the two waterings apart: 4 means the sprout, anything else the
        // bloom.
        JumpToSpecificTime(ChallengeId == WateringChallenge ? Plant.Opp4WaterPourTime : Plant.EndWaterPourTime);
    }

    public void JumpToOpp4EndTime() => JumpToSpecificTime(Plant.Opp4EndTime);

    public override void WiggleOption(SceneObject objToWiggle)
    {
        ResetAllAngles();
        base.WiggleOption(objToWiggle);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        // The other seeds are right answers too, so here the options are told apart by which was
        // chosen, not by whether they are correct.
        if (answer.Challenge == SeedChallenge)
            FadeOptions(option => option != answer.Option, FadeSpeed, 0);
        else
            base.FadeRemainingOptions(answer);
    }

    protected override async Task FollowUp(Answer answer)
    {
        PauseTimeline();
        if (answer.Challenge == SeedChallenge)
            await TakeSeed(answer);
        else if (answer.IsCorrect)
            await WaitForSecondAsync(RewardTime);
        // Feedback waits until the seed or the reward has had its time.
        await (GivesUp ? OnThirdMistake() : PlayFeedback(answer));
    }

    private void ResetAllAngles() => Wiggles.StopAll();

    private async Task TakeSeed(Answer answer)
    {
        // Stored before the first wait, as the later jumps depend on it.
        firstSeedSelectedSeqId = answer.Index;
        await WaitForSecondAsync(1);
        opp1Poof.PlayAt(answer.Object.Position);
        await WaitForSecondAsync(0.18);
        audioManagerInstance.PlayAudioClip(sfxClip);
        FadeOutOptionSprites(answer.Option, 0.55, 0);
        // Not awaited: the packet shrinks for 0.7 seconds while the feedback already begins.
        _ = answer.Object.ScaleTo(0, 0.7);
    }
}
