namespace Tembra.Games.Templates;

// One thing rocks as a hint until the child answers.
public partial class GuidedController
{
    /// <summary>The child's first challenge after the introductory one, in which many games rock the answer.</summary>
    public const int HintedChallenge = 2;

    private SceneObject? hint;

    /// <summary>What is rocking as a hint now.</summary>
    protected SceneObject? RockingHint => hint is not null && Wiggles.Rocks(hint) ? hint : null;

    /// <summary>
    /// What the game rocks by itself: the right option, unless the game always hints at the same place.
    /// </summary>
    protected virtual SceneObject? HintTarget =>
        WiggleTarget(PlayRules.HintedOption ?? Options.Index().Last(option => option.Item.IsCorrect).Index);

    /// <summary>Rocks an object until the next answer, in place of any other.</summary>
    public virtual void WiggleOptionInfinite(SceneObject option)
    {
        if (option == RockingHint)
            return;
        StopInfiniteWiggle();
        Wiggles.Rock(hint = option, PlayRules.HintTime);
    }

    public virtual void StopInfiniteWiggle()
    {
        if (RockingHint is { } rocking)
            Wiggles.Stop(rocking);
    }

    public void RotateOptionContinuously()
    {
        if (HintTarget is { } target)
            WiggleOptionInfinite(target);
    }

    /// <summary>Ends every wiggle, which leaves the options upright.</summary>
    public void ResetRotation()
    {
        StopInfiniteWiggle();
        Wiggles.StopAll();
    }

    public virtual void Enlarge(SceneObject objectToScale)
    {
        if (PlayRules.GrowTime is > 0 and var seconds)
            objectToScale.ScaleTo(Growth, seconds);
        else
            objectToScale.Scale = new Vector2(Growth);
    }

    /// <summary>Dips the demonstrated option as under a finger, and answers for the child.</summary>
    public void DemoAnswerPlay(SceneObject correctAnswerObject)
    {
        PressOn(correctAnswerObject);
        CheckForCorrectAnswer(PlayRules.DemoOption ?? demoAnswerId);
    }

    protected void PressOn(SceneObject option) => StartRoutine(() => VisualEffetManager.MouseOverEffect(option));

    private void HintIf(HintMoments moment)
    {
        if (ChallengeId == HintedChallenge && PlayRules.HintMoments.HasFlag(moment))
            RotateOptionContinuously();
    }

    /// <summary>Undoes what hints and growth have left, and gives the options this challenge's frame.</summary>
    private void StandOptionsUpright()
    {
        ResetRotation();
        if (PlayRules.GrowTime is not null)
            foreach (var (index, option) in Options.Index())
                GrowTarget(TapAnswer(index, option.IsCorrect)).Scale = Vector2.One;
        if (frameSprites.ElementAtOrDefault(ChallengeId - 1) is { } frame)
            SwitchFrames(frame);
    }
}
