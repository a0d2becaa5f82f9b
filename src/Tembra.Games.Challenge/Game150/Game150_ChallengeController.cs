/*
 * Ties the usual challenge flow to the zebra activity. A starting challenge raises
 * OnInitNewChallenge, on which BarnZebra_Controller resets itself; while a step of it is open,
 * HasActivity is true and the prompt time comes from there. In return, OnResetHostTouch clears
 * hostTouchCount.
 */
namespace Tembra.Games.Challenge.Game150;

/// <summary>Every challenge opens with zebras to lead and to count, and only then asks its question.</summary>
public sealed class Game150_ChallengeController : ChallengeController
{
    private const double CardDelay = 0.5;

    private BarnZebra_Controller barnZebra_Controller = null!;

    public static event Action? OnInitNewChallenge;

    protected override bool HasActivity => barnZebra_Controller is { opportunityIntro: true, isInteractable: true };

    protected override void OnChallengeStarting(int challenge) => OnInitNewChallenge?.Invoke();

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        base.CheckForCorrectAnswer(itemSeqId);
        After(CardDelay, ResetCard);
    }

    /// <summary>
    /// Follows opportunityIntro alone, so the activity's prompt time also applies while input is
    /// closed.
    /// </summary>
    protected override double PromptTime =>
        barnZebra_Controller.opportunityIntro ? barnZebra_Controller.PromptTime : Times.challangePromptTime;

    protected override void OnCreate()
    {
        base.OnCreate();
        barnZebra_Controller = Owner.Require<BarnZebra_Controller>();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // The event is static, so OnDisable has to take the handler off again, or it would outlast
        // this component.
        BarnZebra_Controller.OnResetHostTouch += ResetHostTouchCount;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        BarnZebra_Controller.OnResetHostTouch -= ResetHostTouchCount;
    }

    protected override void TimeOut()
    {
        After(CardDelay, ResetCard);
        base.TimeOut();
    }

    private void ResetHostTouchCount() => hostTouchCount = 0;

    /// <summary>Stills the card that pulses as a hint in challenge 1.</summary>
    private void ResetCard()
    {
        // The scene adds an ObjPulse in round 1 alone.
        if (ChallengeId == 1)
            OptionObject(0).Require<ObjPulse>().StopPulsing();
    }
}
