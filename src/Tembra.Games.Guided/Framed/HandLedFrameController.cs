namespace Tembra.Games.Guided.Framed;

/// <summary>
/// A framed game with no demonstration: the hand leads the child through challenge 1. A mistake that carries a penalty
/// fails its challenge, which is then never given up; and no skip is recorded as a time-out.
/// </summary>
public abstract class HandLedFrameController : FramedTapController
{
    protected const double QuickFade = 0.35;

    private SceneObject? wigglingObj;
    private SceneObject? infiniteWiggleObj;

    public override PlayRules PlayRules => PlayRules.HandLed;

    protected override bool MistakesEndChallenge => Rules.shouldSkipAfter3WrongAns;

    /// <summary>Whether any answer cuts a short wiggle off.</summary>
    protected virtual bool AnswerStopsWiggle => true;
    protected virtual double RockTime => Wiggler.RockTime;

    public void WiggleOptions(SceneObject obj)
    {
        if (obj == infiniteWiggleObj)
            StopInfiniteWiggle();
        Wiggles.Shake(wigglingObj = obj);
    }

    public void StopWiggleOptions() => StopWiggling(ref wigglingObj);

    /// <summary>Rocks an object until the next answer, unless another is rocking already.</summary>
    public virtual void InfiniteWiggle(SceneObject obj)
    {
        if (infiniteWiggleObj is null)
            Wiggles.Rock(infiniteWiggleObj = obj, RockTime);
    }

    public void StopInfiniteWiggle() => StopWiggling(ref infiniteWiggleObj);

    public override void SkipAnimFinished()
    {
        isChallengeTimeOut = false;
        base.SkipAnimFinished();
    }

    protected override void OnChallengeStarting(int challenge) => wigglingObj = infiniteWiggleObj = null;

    protected override SpriteRenderer FrameOf(OptionDataContainer option) =>
        option.interactionOptionData.overrideFadingSprites[1].Picture();

    protected override void OnAnswer(Answer answer)
    {
        if (AnswerStopsWiggle)
            StopWiggleOptions();
        StopInfiniteWiggle();
    }

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        if (answer.Challenge != HintedChallenge)
            return;
        StopWiggleOptions();
        answer.Object.Parent?.Rotation = 0;
    }

    protected override void WiggleWrongAnswer(Answer answer) => WiggleOptions(answer.Object);

    // A penalised mistake counts twice, so that the count steps over the limit.
    protected override void CountWrongAnswer()
    {
        base.CountWrongAnswer();
        wrongAnsGivenCount++;
    }

    private void StopWiggling(ref SceneObject? obj)
    {
        if (obj is not null)
            Wiggles.Stop(obj);
        obj = null;
    }
}
