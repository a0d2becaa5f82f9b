using Tembra.Games.Sets.Zebras;

namespace Tembra.Games.Assessment.Sets.Bathing;

/// <summary>One opportunity of a zebra game.</summary>
/// <param name="secondStart">The question that follows the dragging.</param>
/// <param name="zebrasInWater">
/// The places in the order in which they fill. Those shown at the start count as filled.
/// </param>
public sealed record OppData(
    double secondStart,
    double secondPrompt,
    SceneObject[] zebrasInWater,
    SceneObject[] zebrasStanding
);

/// <summary>
/// The child drags zebras into the water until every place is taken, and then answers a question by a tap.
/// </summary>
public abstract class ZebraBathController : CheckUpController
{
    public const string idelZebra = "Zebra_Idel_";
    public const string runZebra = "Run";
    public const int maxNoOfIdelAnimations = 3;

    private const double LeaveTime = 1.2;
    private const double OpeningDelay = 0.3;
    private const double CheerDelay = 1.1;
    private const double CheerStep = 0.1;

    /// <summary>Beyond the edge of the stage, behind all that stands by the pond.</summary>
    private static readonly Vector2 WayOut = new(10, 1.8f);

    public required OppData[] oppData;
    public required AudioClip waterSplash;
    public required ParticleEmitter sparkle;
    public required SceneObject tutorialHand;

    /// <summary>Every place in the water is taken, and the question has begun.</summary>
    public bool dragFinished;

    private int curretZebraDraged;

    protected static readonly PlayRules ZebraBathRules = PlayRules.Plain with
    {
        JudgesEveryRelease = true,
        EveryAnswerCounts = true,
    };

    public override PlayRules PlayRules => ZebraBathRules;

    private OppData Opp => oppData[Math.Max(0, ChallengeId - 1)];

    public override void StartChallenge() =>
        Run(async () =>
        {
            await WaitForSecondAsync(OpeningDelay);
            base.StartChallenge();
            // Where one bathes from the start, the last one stays.
            foreach (var (place, zebra) in (oppData.ElementAtOrDefault(ChallengeId - 2)?.zebrasInWater ?? []).Index())
                if (Opp.zebrasInWater.ElementAtOrDefault(place)?.Active is true)
                    zebra.Active = false;
                else
                    LeaveWater(zebra);
            (dragFinished, curretZebraDraged) = (false, Opp.zebrasInWater.Count(zebra => zebra.Active));
            Array.ForEach(Opp.zebrasInWater, Idle);
            foreach (var zebra in Opp.zebrasStanding)
                (zebra.Active, zebra.Picture().Color) = (true, Color.White);
            OnHerdShown();
        });

    protected override double PromptTime => dragFinished ? Opp.secondPrompt : Times.challangePromptTime;

    public void AcceptMovementAndHadelHand()
    {
        if (dragFinished)
            return;
        AcceptOptionInput();
        tutorialHand.Active = true;
        ShowFrontAvatar();
    }

    public void AssignRandomIdelAnimationOnStart() => Array.ForEach(Opp.zebrasStanding, Idle);

    public void StopZebra()
    {
        foreach (var zebra in Opp.zebrasStanding)
        {
            Idle(zebra);
            ShowDust(zebra, false);
        }
    }

    public void RunZebra()
    {
        foreach (var zebra in Opp.zebrasStanding)
        {
            zebra.Require<Animator>().SetTrigger(runZebra);
            ShowDust(zebra, true);
        }
    }

    /// <summary>At the farewell, those in the water are glad with all the others.</summary>
    public void CheerInWater()
    {
        foreach (var (place, zebra) in Opp.zebrasInWater.Where(zebra => zebra.Active).Index())
            After(
                CheerDelay + place * CheerStep,
                () =>
                {
                    zebra.Play(Motions.Skip);
                    Fx.Splash.PlayAt(zebra.Position);
                }
            );
    }

    /// <summary>Wherever a zebra is let go, it takes the next place in the water. That is no answer.</summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // A prompt that ended during the flight would let the child take a zebra too many.
        PauseTimeline();
        var place = Opp.zebrasInWater[curretZebraDraged++];
        TransformAnimation.Fly(
            optionObj,
            place.Position,
            withScaling: false,
            zebra => EnterWater(zebra, sequenceId, place)
        );
    }

    protected virtual void OnHerdShown() { }

    protected override void PromptIdleChild()
    {
        base.PromptIdleChild();
        ShowFrontAvatar();
    }

    protected override void OnAnswer(Answer answer)
    {
        sparkle.PlayAt(answer.Object.Position);
        FadeAllBut(answer, 0, FadeSpeed);
    }

    protected override void OnLost(int challenge) => tutorialHand.Active = false;

    protected override void OnChallengeEnding(int challenge) => FadeAllOptions(FadeSpeed);

    private static void Idle(SceneObject zebra) =>
        zebra
            .GetInChildren<Animator>(includeInactive: true)
            ?.SetTrigger(idelZebra + Chance.Range(0, maxNoOfIdelAnimations));

    private static void ShowDust(SceneObject zebra, bool shown)
    {
        foreach (var dust in zebra.Children.Where(child => child.Get<Animator>() is not null))
            dust.Active = shown;
    }

    private void EnterWater(SceneObject zebra, int option, SceneObject place)
    {
        ArriveHome(zebra, reopenInput: true);
        (zebra.Active, place.Active) = (false, true);
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(option, shouldStayVisible: false);
        Idle(place);
        SplashWaterAnimatorFromZebra(place);
        if (curretZebraDraged < Opp.zebrasInWater.Length)
            return;
        (hostTouchCount, dragFinished, promptOnce) = (0, true, false);
        SetVariablesBeforeAnswerCheck();
        JumpToSpecificTime(Opp.secondStart);
    }

    private void LeaveWater(SceneObject zebra)
    {
        if (!zebra.Active)
            return;
        SplashWaterAnimatorFromZebra(zebra);
        var (figure, picture) = (zebra.Figure(), zebra.Figure().Picture());
        (picture.Sprite, picture.FlipX) = (Paddock.StandingZebra, true);
        figure.Get<Animator>()?.SetTrigger(runZebra);
        zebra.MoveBy(WayOut, LeaveTime).Ease(Ease.InQuad).Then(() => zebra.Active = false);
    }

    private void SplashWaterAnimatorFromZebra(SceneObject zebra)
    {
        Fx.Splash.PlayAt(zebra.Position);
        audioManagerInstance.PlayAudioClip(waterSplash);
    }
}
