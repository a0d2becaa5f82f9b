/*
 * Runs the activity that precedes a question, in two steps: lead the right number of zebras into
 * the barn, then touch the rest. OnInitNewChallenge resets it; the ends of timeline sections call
 * OI_DragQuestionEnd and OI_TapQuestionEnd, which pause and open input, and GrassZebra_Interaction
 * reports drags and touches. The step is not stored but follows from zebrasLedIn. When a step is
 * done, input closes and the timeline jumps to the next section, at last to opp_StartTime.
 */
namespace Tembra.Games.Challenge.Game150;

/// <summary>
/// What comes before each question: zebras are led into the barn, and those left on the grass are counted.
/// </summary>
public sealed class BarnZebra_Controller : Component
{
    public const int CountedRounds = 3;
    private const double ShowTime = 0.2;
    private const double Beat = 1;

    public required SceneObject targetBarn;
    public required SceneObject tutObject;
    public required AudioClip zebraSnapBarnSfx;

    /// <summary>Places, each with a zebra and its number.</summary>
    public required IReadOnlyList<SceneObject> grassZebras;
    public required IReadOnlyList<SceneObject> grassZebrasLeftRight;
    public required IReadOnlyList<SceneObject> barnZebras;

    // From "one" up.
    public required IReadOnlyList<Sprite> numberSprite;
    public required IReadOnlyList<AudioClip> numberClip;

    // By challenge.
    public required int[] totalOppZebraCount;
    public required int[] dragZebraCount;
    public required double[] oi_DragPromptTime;
    public required double[] oi_TouchPromptTime;
    public required double[] opp_StartTime;

    public ChallengeController challengecontroller = null!;
    public bool opportunityIntro;
    public bool isZebraMovable;
    public bool isInteractable;

    /// <summary>
    /// Touching draws on both counters, one for the badge and one for the voice; VanishZebraNumbers
    /// sets them back so that a new count starts at one.
    /// </summary>
    private int numberSpriteInteractionIndex;
    private int numberAudioInteractionIndex;

    /// <summary>How many zebras from the left the narration has passed.</summary>
    private int zebrasPassed;

    /// <summary>Counted as they are let go, so that two in the air do not make for one stall.</summary>
    private int zebrasLedIn;

    public static event Action? OnResetHostTouch;

    public bool IsWaiting => opportunityIntro && isInteractable && Game.timeLineControllerInstance.isTimelinePaused;
    /// <summary>
    /// Turns true as the last zebra is let go over the barn, not when it lands. With 2 to lead in,
    /// the second release makes 2 == 2; with 0, it holds from the start.
    /// </summary>
    public bool IsTouchStep => opportunityIntro && zebrasLedIn == dragZebraCount[Round];
    public double PromptTime => (IsTouchStep ? oi_TouchPromptTime : oi_DragPromptTime)[Round];

    private ChallengeController Game => challengecontroller;
    private AudioManager audioManager => Game.audioManagerInstance;
    private int Round => Game.ChallengeId - 1;
    private int ZebrasToTouch => totalOppZebraCount[Round] - dragZebraCount[Round];

    /// <summary>In a later challenge nothing is counted aloud.</summary>
    private bool IsUnaided => Game.ChallengeId > CountedRounds;

    public void OI_DragQuestionEnd()
    {
        WaitForChild();
        tutObject.Active = Game.ChallengeId == 1 && opportunityIntro;
    }

    public void OI_TapQuestionEnd()
    {
        WaitForChild();
        // With none left outside, or in a challenge past CountedRounds, there is nothing to wait
        // for, so the step closes at once and the question follows.
        if (ZebrasToTouch > 0 && !IsUnaided)
            return;
        EndStep();
        OpportunityIntroFinished();
        Game.JumpToSpecificTime(opp_StartTime[Round]);
    }

    public void OpportunityIntroFinished()
    {
        opportunityIntro = false;
        VanishZebraNumbers();
    }

    /// <summary>Numbers the next zebra from the left.</summary>
    public void UpdateNumberSpriteOfZebra()
    {
        // Inactive places are stepped over without using up a number, and past the end nothing
        // happens.
        while (zebrasPassed < grassZebrasLeftRight.Count)
            if (grassZebrasLeftRight[zebrasPassed++] is { Active: true } zebra)
            {
                UpdateNumberSpriteOfZebra(zebra);
                return;
            }
    }

    public void ShowZebraNumbers(int seqId)
    {
        if (grassZebras[seqId].Active)
            UpdateNumberSpriteOfZebra(grassZebras[seqId]);
    }

    public void VanishZebraNumbers()
    {
        numberSpriteInteractionIndex = numberAudioInteractionIndex = zebrasPassed = 0;
        Game.FadeEach(grassZebras.Select(Badges.Badge), 0);
    }

    public void MoveObjToAPosition(Vector2 pos, SceneObject objToMove)
    {
        // Stops other zebras from being picked up during the flight; on landing they may be again,
        // unless the drag step has ended meanwhile.
        isZebraMovable = false;
        TransformAnimation.Fly(
            objToMove,
            pos,
            withScaling: false,
            zebra =>
            {
                Settle(zebra);
                isZebraMovable = !IsTouchStep;
            }
        );
    }

    public void CheckForZebraDrag(SceneObject zebraObject, int seqId) =>
        Run(async () =>
        {
            // Taking the old value gives the first zebra stall 0, while the raised count can make
            // IsTouchStep true before the flight ends.
            var stall = zebrasLedIn++;
            zebraObject.Require<Collider>().Enabled = false;
            TransformAnimation.Fly(
                zebraObject,
                barnZebras[stall].Position,
                withScaling: true,
                _ => EnterBarn(seqId, stall)
            );
            if (!IsTouchStep)
                return;
            isZebraMovable = false;
            EndStep();
            await Delay(Beat);
            Game.JumpToSpecificTime(oi_TouchPromptTime[Round]);
        });

    public void CheckForZebraTouch(int seqId) =>
        Run(async () =>
        {
            ShowZebraNumbers(seqId);
            // One zebra, one count: its collider stays off until InitZebras.
            grassZebras[seqId].Figure().Require<Collider>().Enabled = false;
            audioManager.PlayCharAudioSourceClip(numberClip[numberAudioInteractionIndex++]);
            await Delay(Beat);
            // Touches made within one beat all resume here. With 3 to touch, if the last two are
            // quick, the second resumes with the counter at 3 and ends the step; that sets the
            // counter to 0, so the third is turned away.
            if (numberAudioInteractionIndex != ZebrasToTouch || !isInteractable)
                return;
            EndStep();
            OpportunityIntroFinished();
            // The host may have been asked to repeat the instruction, whose end would wait for touches again.
            Game.PauseTimeline();
            await Delay(Beat);
            Game.JumpToSpecificTime(opp_StartTime[Round]);
        });

    protected override void OnCreate() => challengecontroller = Owner.Require<ChallengeController>();

    protected override void OnEnable() => Game150_ChallengeController.OnInitNewChallenge += OpportunityIntroStart;

    protected override void OnDisable() => Game150_ChallengeController.OnInitNewChallenge -= OpportunityIntroStart;

    private void OpportunityIntroStart()
    {
        (isInteractable, opportunityIntro, isZebraMovable, zebrasLedIn) = (false, true, true, 0);
        VanishZebraNumbers();
        ResetBarn();
        InitZebras();
    }

    private void ResetBarn()
    {
        foreach (var stall in barnZebras)
            stall.Unseen().Hidden();
    }

    private void InitZebras()
    {
        foreach (var (index, place) in grassZebras.Index())
        {
            var zebra = place.Figure();
            // Also switches on again the colliders that dragging and touching switched off. With a
            // total of 5, places 0 to 4 are shown.
            place.Active = zebra.Require<Collider>().Enabled = index < totalOppZebraCount[Round];
            zebra.Require<GrassZebra_Interaction>().zebraSeqId = index;
            Game.Fade(zebra, place.Active ? 1 : 0);
        }
    }

    private void EnterBarn(int seqId, int stall)
    {
        // The grass zebra goes back to its place before that place is hidden, ready for the next
        // challenge, while the stall's own zebra appears in its stead.
        Settle(grassZebras[seqId].Figure().Unseen());
        (grassZebras[seqId].Active, barnZebras[stall].Active) = (false, true);
        Game.Fade(barnZebras[stall], 1, ShowTime);
        // An aided challenge counts the arrivals aloud: numberClip starts at one, so the zebra in
        // stall 2 is counted as three.
        var player = IsUnaided ? audioManager.sfxAudioSource : audioManager.characterAudioSource;
        player?.Stop();
        player?.PlayOneShot(IsUnaided ? zebraSnapBarnSfx : numberClip[stall]);
    }

    private void Settle(SceneObject zebra)
    {
        Game.effectManagerInstance.PutDown(zebra);
        (zebra.LocalPosition, zebra.Scale) = (Vector2.Zero, Vector2.One);
    }

    private void UpdateNumberSpriteOfZebra(SceneObject zebra)
    {
        zebra.Badge().Sprite = numberSprite[numberSpriteInteractionIndex++];
        Game.Fade(zebra.Badge(), 1, ShowTime);
    }

    private void WaitForChild()
    {
        Game.ShowFrontAvatar();
        Game.PauseTimeline();
        isInteractable = true;
    }

    /// <summary>
    /// Input closes before the listeners run; Game150_ChallengeController answers by setting
    /// hostTouchCount to 0.
    /// </summary>
    private void EndStep()
    {
        isInteractable = false;
        OnResetHostTouch?.Invoke();
    }
}
