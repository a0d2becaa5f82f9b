/*
 * Lets a wheel be tapped for a limited time and then takes one or more right answers.
 * ActivateWheelByItself opens the waiting time, which ends either with a tap that jumps to the
 * special part of the timeline or with OnUpdate finding that SpinWindow has passed. The options
 * stay hidden and untouchable from the start of a challenge until FadeInAllOptions and
 * AcceptInteraction are signalled, in that order.
 */
namespace Tembra.Games.Challenge.Game416;

/// <summary>Before each question the child may spin a wheel. Right answers are then found one after another.</summary>
public sealed class Game_416_ChallengeController : ChallengeController
{
    /// <summary>Seconds for which the wheel waits for a tap.</summary>
    public const double SpinWindow = 7;

    private const double FadeInTime = 0.3;

    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    /// <summary>By challenge.</summary>
    public required SceneObject[] oppSpinnerPic;
    public required Collider spinnerCol;

    private bool isWheelWaiting;
    private double waitingSince;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    /// <summary>
    /// May be called again while the wheel is waiting, which starts the time afresh. Option input
    /// is opened too, because the wheel's tap also asks whether options can be clicked.
    /// </summary>
    public void ActivateWheelByItself()
    {
        AcceptOptionInput();
        (spinnerCol.Enabled, isWheelWaiting, waitingSince) = (true, true, Clock.Time);
    }

    public void ActivateWheelOnCLick()
    {
        // Switched off before the jump, so a second tap finds the wheel closed and can't jump
        // again.
        spinnerCol.Enabled = isWheelWaiting = false;
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }

    public void FadeInAllOptions() => FadeOptions(_ => true, FadeInTime, 1);

    public void AcceptInteraction()
    {
        ManageOptionColliderActivation(true);
        AcceptOptionInput();
    }

    public void TurnOffSparkles() => Array.ForEach(sparkles, sparkle => sparkle.Stop());

    public void TurnOffHighlights() => HideMarks(_ => true);

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        // A right answer that leaves others to be found only reopens the wait; the completing one
        // and wrong ones take the base path.
        if (tempIsCorrect && !challengeCompleted)
            WaitForAnswer();
        else
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        CheckForWheelSpinTime();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        ManageOptionColliderActivation(false);
        TurnOffSparkles();
        TurnOffHighlights();
        FadeAllOptions(0);
        foreach (var (index, picture) in oppSpinnerPic.Index())
            picture.Active = index == challenge - 1;
    }

    protected override void OnCorrect(Answer answer)
    {
        sparkles[answer.Index].Play();
        ShowMark(answer.Option);
        // An answer already found can't be tapped and counted twice.
        answer.Object.Require<Collider>().Enabled = false;
    }

    private void CheckForWheelSpinTime()
    {
        // When time runs out the wheel only closes. No jump is made, as the timeline reaches the
        // spin without one.
        if (isWheelWaiting && Clock.Time - waitingSince >= SpinWindow)
            spinnerCol.Enabled = isWheelWaiting = false;
    }
}
