/*
 * Runs the building of the robot, from the green button to the judging of the last part.
 * PauseTimelineForAnswer holds the timeline until a tap or a long idle spell calls PlayTimeline,
 * which jumps on. In a challenge, OnAnswer fades the options out, ChangeSpriteAccordingToAns swaps
 * the tried part in, and the finishing methods clean up after the verdict. These steps share
 * currentAns and prevAns, which OnChallengeStarting resets, while prevRobotWheels lasts beyond its
 * challenge because the cord and the stones depend on it.
 */
namespace Tembra.Games.Challenge.Game515;

/// <summary>By option: the part that it shows on the robot.</summary>
public sealed record OppOptions(SceneObject[] answerOptions);

/// <summary>A robot is built part by part. Whatever the child chooses is tried on it, and a right part stays.</summary>
public sealed class Game_515_ChallangeController : ChallengeTapController
{
    /// <summary>
    /// Challenges count from 1 but the arrays by challenge from 0, so lookups use ChallengeId - 1.
    /// Options count from 0.
    /// </summary>
    public const int WheelsChallenge = 1;
    public const int PowerChallenge = 3;
    public const int StonesChallenge = 4;
    public const int FlyingChallenge = 5;

    // The options that have a show of their own, each in its challenge.
    public const int Cord = 0;
    private const int InPlaceOfLeftHand = 2;
    private const int Balloons = 1;

    private const double QuickFade = 0.3;
    private const double PartFade = 0.35;
    private const double StonesFade = 0.5;

    /// <summary>Seconds without a touch after which the green button presses itself.</summary>
    public float timer = 6;

    // By challenge.
    public required double[] jumpTimeAfterCorrectAnswer;
    public required OppOptions[] objToSelect;
    /// <summary>
    /// The option put in place of the child's when a challenge is lost.
    /// </summary>
    public required int[] skipAnsId;

    public required SceneObject[] stones;
    public required SceneObject[] ballons;
    public required SceneObject exclamation;
    public required SceneObject robotSmile;
    public required SceneObject robotSad;
    public required SceneObject prevBattery;
    public required SceneObject leftHand;
    public required SceneObject robot;
    public required SceneObject TrackWheels;
    public required SceneObject plug;

    /// <summary>Its parent's animator makes it pulse.</summary>
    public required SceneObject greenButton;
    public required Sprite yellowButton;
    public required AudioClip buttonClick;

    /// <summary>Where the timeline goes on after the green button.</summary>
    public required double startTime;

    /// <summary>The timeline waits at the green button.</summary>
    public bool demo;

    private SceneObject? currentAns;
    /// <summary>
    /// The part still on the robot from the last try, to be faded before another appears. Null
    /// means that nothing has to go.
    /// </summary>
    private SceneObject? prevAns;
    private SceneObject? prevRobotWheels;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            SkipFadeTime = PartFade,
        };

    /// <summary>At the green button there is no challenge yet whose prompt the host could repeat.</summary>
    protected override bool TakesHostTap => !demo && base.TakesHostTap;

    private SceneObject[] Parts => objToSelect[ChallengeId - 1].answerOptions;

    protected override void OnUpdate()
    {
        // PlayTimeline clears demo, so the button presses itself once and later frames go to the
        // base update.
        if (demo && IdleTime > timer)
            PlayTimeline();
        else
            base.OnUpdate();
    }

    public void PauseTimelineForAnswer()
    {
        demo = greenButton.Parent!.Require<Animator>().Enabled = true;
        timeLineControllerInstance.Pause();
        WaitForAnswer();
    }

    public void PlayTimeline()
    {
        SetVariablesBeforeAnswerCheck();
        // Clearing demo and the collider together keeps a second tap from making the timeline jump
        // again.
        demo = greenButton.Parent!.Require<Animator>().Enabled = greenButton.Require<Collider>().Enabled = false;
        greenButton.Picture().Sprite = yellowButton;
        audioManagerInstance.PlayAudioClip(buttonClick);
        JumpToSpecificTime(startTime);
    }

    public override void CorrectAnswerFinished()
    {
        // SetHandTrue reads ChallengeId and ansId, so it runs before the base method gets a chance
        // to change them.
        SetHandTrue();
        base.CorrectAnswerFinished();
    }

    protected override void OnIncorrectAnswerFinished()
    {
        FadeChoice(1);
        SetHandTrue();
        base.OnIncorrectAnswerFinished();
        // The wrong part stays in view until the next try. After wrong option 0, choosing option 1
        // fades Parts[0] for 0.35 seconds and only then shows Parts[1].
        prevAns = currentAns;
    }

    public void AfterCorrectAnsJump() => JumpToSpecificTime(jumpTimeAfterCorrectAnswer[ChallengeId - 1]);

    public void ChangeSpriteAccordingToAns() =>
        Run(async () =>
        {
            // This has to come before Parts[ansId] is read, or a lost challenge would show the
            // child's last choice.
            TakeSkippedAnswer();
            currentAns = Parts[ansId];
            if (prevAns is not null && prevAns != currentAns && (ChallengeId, ansId) != (PowerChallenge, Cord))
            {
                // The cord leaves the battery where it is. When the cord was the last try, prevAns
                // is the cord, so the battery must be faded separately.
                if (ChallengeId == PowerChallenge)
                    Fade(prevBattery, 0, PartFade);
                Fade(prevAns, 0, PartFade);
                await WaitForSecondAsync(PartFade);
            }
            Fade(currentAns, 1, PartFade);
            TryPartOut();
        });

    public void OppWiseOnOff()
    {
        TakeSkippedAnswer();
        // Wheels chosen earlier give way to a stones option, but stay when only the left hand is
        // replaced. If no wheels were recorded, nothing happens.
        if (ChallengeId == StonesChallenge && ansId != InPlaceOfLeftHand)
            prevRobotWheels?.Active = false;
        foreach (var (index, part) in Parts.Index())
            part.Active = index == ansId;
    }

    public void SetOff() => Array.ForEach(Parts, part => part.Active = false);

    public void HappyMouthSprite() => (robotSmile.Active, robotSad.Active) = (true, false);

    public void SadMouthSprite() => (robotSmile.Active, robotSad.Active) = (false, true);

    public void FadeOutPlug()
    {
        plug.Unseen();
        if (ChallengeId is 2 or PowerChallenge)
            Fade(exclamation, 1, PartFade);
    }

    /// <summary>
    /// The battery is on the robot before the power challenge starts, so it counts as the previous
    /// part and the first choice can replace it.
    /// </summary>
    protected override void OnChallengeStarting(int challenge)
    {
        (currentAns, prevAns) = (null, challenge == PowerChallenge ? prevBattery : null);
        Fade(exclamation, 1, QuickFade);
    }

    protected override void OnAnswer(Answer answer) => FadeChoice(0);

    /// <summary>Of two parts that would do, either one completes the challenge.</summary>
    protected override void OnCorrect(Answer answer)
    {
        HappyMouthSprite();
        correctAnsGivenForCurrentChallenge = 1;
    }

    protected override void OnWrong(Answer answer) => SadMouthSprite();

    /// <summary>A wrong option goes with the others while it is tried out.</summary>
    protected override void FadeWrongAnswer(Answer answer) { }

    protected override void OnLost(int challenge) => SetHandTrue();

    /// <summary>
    /// Changes nothing unless the challenge is lost, and repeating it gives the same result, so
    /// both methods that show parts can call it.
    /// </summary>
    private void TakeSkippedAnswer() => ansId = IsLost ? skipAnsId[ChallengeId - 1] : ansId;

    private void FadeChoice(float alpha)
    {
        FadeOptions(_ => true, QuickFade, alpha);
        Fade(exclamation, alpha, QuickFade);
    }

    private void TryPartOut()
    {
        // The left hand's case stands before the general stones case, which would otherwise take
        // it too. Pairs without a case need no show.
        switch (ChallengeId, ansId)
        {
            case (WheelsChallenge, _):
                prevRobotWheels = currentAns;
                break;
            case (PowerChallenge, Cord):
                // The animation has to match the wheels that the robot got in the first challenge.
                // Anything but TrackWheels, even null, plays the two-wheeled one.
                robot
                    .Require<Animator>()
                    .SetTrigger(prevRobotWheels == TrackWheels ? "R_TrackCord" : "R_TwoWheelsCord");
                break;
            case (StonesChallenge, InPlaceOfLeftHand):
                leftHand.Active = false;
                break;
            case (StonesChallenge, _):
                FadeEach(stones, 0, StonesFade);
                break;
            case (FlyingChallenge, Balloons):
                FadeEach(ballons, 0, PartFade);
                break;
        }
    }

    private void SetHandTrue()
    {
        // Only the option that hid the left hand has something to undo, so the other answers leave
        // the hand and the animator alone.
        if ((ChallengeId, ansId) != (StonesChallenge, InPlaceOfLeftHand))
            return;
        (leftHand.Active, Parts[InPlaceOfLeftHand].Active) = (true, false);
        robot.Require<Animator>().SetTrigger("R_Idle");
    }
}
