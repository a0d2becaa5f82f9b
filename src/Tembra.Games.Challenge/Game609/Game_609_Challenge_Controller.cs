/*
 * Runs a round in which cookies are dragged to their places and handed in, and a last part in
 * which cookies are bitten. The base controller does the dragging and judging, and the overrides
 * here change what a drop, an answer and the showing of the answer do. For the last part,
 * WaitForCoockiesEatChallenge pauses the timeline and starts a routine that watches
 * hasEatenEnough. The cookies' tap handler raises the shared bite count and sets that flag through
 * StopGivenCourotine.
 */
using Tembra.Games.Challenge.Sets.CookieTrays;

namespace Tembra.Games.Challenge.Game609;

/// <summary>The child packs a box with every cookie of one shape and hands it in, and at the end eats some.</summary>
public sealed class Game_609_Challenge_Controller : CookieTrayController
{
    /// <summary>Where the timeline goes on once the cookies are eaten.</summary>
    public const double AfterCookiesTime = 614.9;

    public const int BitesToFinish = 15;

    private const double EatingTime = 20;
    private const double DimTime = 0.25;
    private const double PackingTime = 0.35;
    private const float Dim = 0.5f;

    // By challenge.
    public required SceneObject[] trayArray;
    public required double[] timeOfCorrectClip;

    /// <summary>The steam over the cookies, which goes once the child has eaten enough.</summary>
    public required SceneObject ovarLayePoof;
    public required CharacterAnimator characterAnimator;
    public required AudioClip playCrunchAudio;

    /// <summary>The bites taken, of all cookies together.</summary>
    public int noOfTapsClick;

    private bool hasEatenEnough;

    /// <summary>
    /// ChallengeId counts from 1 and the array from 0, so challenge 1 reads entry 0.
    /// </summary>
    protected override double SolvedTime => timeOfCorrectClip[ChallengeId - 1];

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // A cookie dropped on something that is not one of its own targets goes home and input
        // opens again, without the base check. A drop on nothing, where collidingObj is null, goes
        // to the base just as a fitting one does.
        if (collidingObj is not null && Options[sequenceId].IndexOfTarget(collidingObj) < 0)
            SendHome(optionObj, reopenInput: true);
        else
            base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    public void ActivateTrayElements()
    {
        // The picture waiting at the target takes the place of the dragged cookie, so both must
        // switch together or the cookie would show twice or not at all.
        foreach (var shape in draggedId.Select(id => Options[id]))
            (shape.targetObjData[0].spriteObject!.Active, shape.interactionObject.Active) = (true, false);
    }

    public void FadeGameobject(SceneObject thing) => Fade(thing, Dim, DimTime);

    public void FadeIngameObject(SceneObject thing) => Fade(thing, 1, DimTime);

    public void Removehandgesture(bool isRequired) => characterAnimator.IsHandGestureRequired = isRequired;

    public void WaitForCoockiesEatChallenge()
    {
        timeLineControllerInstance.Pause();
        StartRoutine(() => CoockisChallenegewait(AfterCookiesTime));
    }

    public void PlayCrunchAudioClip() => audioManagerInstance.PlayAudioClip(playCrunchAudio);

    public void StopGivenCourotine() => (ovarLayePoof.Active, hasEatenEnough) = (false, true);

    protected override void OnQuestionAsked(int challenge) => greenButton.StopPulsing();

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        foreach (var (index, tray) in trayArray.Index())
            tray.Active = index == challenge - 1;
    }

    protected override void ReportAnswer(bool isSolved)
    {
        if (isSolved)
            PlayRewardAt(greenButton.Owner.Position);
        else
            audioManagerInstance.PlaySfxAudios(false);
        QuestionAnswerResult(ChallengeId, isSolved ? "1" : "0", $"{AnswerNumber(isSolved)}");
    }

    /// <summary>
    /// The filter picks the options that are not correct, whatever the method's name suggests.
    /// </summary>
    protected override void FadeCorrectOptions() => FadeOptions(option => !option.IsCorrect, FadeSpeed, 0);

    /// <summary>The cookies that are missing go into the box.</summary>
    protected override async Task ShowAnswer()
    {
        TakeBackMistakes();
        // Add returns false for a cookie that is already packed, so that one stays where it is.
        // IsCorrect is tested first, which keeps wrong cookies out of draggedId.
        foreach (var (id, option) in Options.Index())
            if (option.IsCorrect && draggedId.Add(id))
            {
                var place = option.targetObjData[0].spriteObject!.Position;
                TransformAnimation.Fly(option.interactionObject, place, withScaling: false, _ => { });
                audioManagerInstance.PlayAudioClip(fittingSound);
                await WaitForSecondAsync(PackingTime);
            }
    }

    protected override void ClearOptions() => FadeInSkip();

    private async Task CoockisChallenegewait(double time)
    {
        // Ends with enough bites or after 20 seconds, whichever comes first, so the game goes on
        // even if nobody taps.
        for (var start = Clock.Time; !hasEatenEnough && Clock.Time - start < EatingTime; )
            await Wait.NextFrame;
        timeLineControllerInstance.JumpToSpecificTime(time);
    }
}
