using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Hinting;

/// <summary>
/// Guided practice in which one option rocks as a hint until the child taps. Where the options have frames, these
/// change colour with each challenge, and the right one turns green.
/// </summary>
public abstract class HintingController : FramedTapController
{
    private const float Enlarged = 1.1f;

    /// <summary>By challenge; empty where the options have no frames.</summary>
    public IReadOnlyList<Sprite> frameSprites = [];

    public Sprite? greenFrame;

    /// <summary>What is rocking as a hint now.</summary>
    private SceneObject? infiniteWiggleObj;

    /// <summary>Set by a game that always hints at the same place: its scene must put the right answer there.</summary>
    public virtual int? HintedOption => null;

    protected virtual HintMoments HintMoments => HintMoments.BySignal;
    protected virtual double HintWiggleTime => Wiggler.RockTime;
    protected virtual double WrongWiggleTime => Wiggler.ShakeTime;

    /// <summary>The seconds in which a right answer grows by a tenth; null where it keeps its size.</summary>
    protected virtual double? GrowTime => null;

    /// <summary>Whether the demonstrated option dips as under a finger.</summary>
    protected virtual bool PressesInDemonstration => false;

    public override PlayRules PlayRules => PlayRules.Hinting;
    protected override Sprite? RightFrame => greenFrame;

    /// <summary>Rocks an object until the next answer, in place of any other.</summary>
    public void WiggleOptionInfinite(SceneObject option)
    {
        if (option == infiniteWiggleObj)
            return;
        StopInfiniteWiggle();
        Wiggles.Rock(infiniteWiggleObj = option, HintWiggleTime);
    }

    public void StopInfiniteWiggle()
    {
        if (infiniteWiggleObj is not null)
            Wiggles.Stop(infiniteWiggleObj);
        infiniteWiggleObj = null;
    }

    public void RotateOptionContinuously()
    {
        if (HintedOption is { } option && WiggleTarget(option) is { } target)
            WiggleOptionInfinite(target);
    }

    /// <summary>Ends every wiggle, which leaves the options upright.</summary>
    public void ResetRotation()
    {
        StopInfiniteWiggle();
        Wiggles.StopAll();
    }

    public void Enlarge(SceneObject objectToScale)
    {
        if (GrowTime > 0)
            objectToScale.ScaleTo(Enlarged, GrowTime.Value);
        else
            objectToScale.Scale = new Vector2(Enlarged);
    }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        HintIf(HintMoments.AfterPrompt);
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        HintIf(HintMoments.AfterWrongAnswer);
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        HintIf(HintMoments.AfterQuestion);
    }

    protected override void Demonstrate(int option)
    {
        if (PressesInDemonstration)
            PressOn(OptionObject(option));
        base.Demonstrate(option);
    }

    protected void PressOn(SceneObject option) => StartRoutine(() => VisualEffetManager.MouseOverEffect(option));

    protected override void ResetOptions(int challenge)
    {
        ResetRotation();
        base.ResetOptions(challenge);
        foreach (var (index, option) in Options.Index())
            GrowTarget(TapAnswer(index, option.IsCorrect)).Scale = Vector2.One;
        if (frameSprites.ElementAtOrDefault(challenge - 1) is { } frame)
            SwitchFrames(frame);
    }

    protected override void OnAnswer(Answer answer) => ResetRotation();

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        if (GrowTime is not null)
            Enlarge(GrowTarget(answer));
    }

    protected override void WiggleWrongAnswer(Answer answer) =>
        Wiggles.Shake(WiggleTarget(answer.Index), WrongWiggleTime);

    private void HintIf(HintMoments moment)
    {
        if (ChallengeId == HintedChallenge && HintMoments.HasFlag(moment))
            RotateOptionContinuously();
    }
}
