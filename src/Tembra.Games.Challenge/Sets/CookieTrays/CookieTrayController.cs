namespace Tembra.Games.Challenge.Sets.CookieTrays;

/// <summary>
/// The tray's own picture of each option of one challenge. It marks where that option lies on the tray.
/// </summary>
public sealed record ListOfOpp(SceneObject[] oppObj);

/// <summary>
/// Any cookie may be put on the tray or taken off again. What lies there is judged by the green button.
/// </summary>
public abstract class CookieTrayController : GreenButtonController
{
    private const double ShapeFadeTime = 0.75;

    public required ListOfOpp[] TargetList;
    public required AudioClip fittingSound;

    /// <summary>The options that lie on the tray.</summary>
    protected readonly HashSet<int> draggedId = [];

    /// <summary>Where each option waits when it is not on the tray.</summary>
    private Vector2[] oldLocalPos = [];

    protected static readonly PlayRules CookieTrayRules = GreenButtonRules with { JudgesEveryRelease = true };

    public override PlayRules PlayRules => CookieTrayRules;

    /// <summary>A child who does nothing is not asked for ever.</summary>
    protected override bool MistakesEndChallenge => false;

    /// <summary>The last answer had more than one wrong cookie.</summary>
    public bool HadSeveralStrays { get; private set; }

    protected override bool CanSubmit => draggedId.Count > 0;
    protected override bool IsSolved =>
        !incorrectAnsId.Any() && draggedId.Count >= Rules.totalCorrectOptionsInEachChallenge;
    protected override double SolvedTime => Times.challengeSpecialAnimTime;

    /// <summary>A wrong cookie on the tray and too few right ones each have their own feedback.</summary>
    protected override double UnsolvedTime =>
        incorrectAnsId.Any() ? Times.challangeFailedPromptTime : Times.challangeAutoCompleteTime;

    private IEnumerable<int> incorrectAnsId => draggedId.Where(id => !Options[id].IsCorrect);

    protected override void OnChallengeStarting(int challenge) => draggedId.Clear();

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        greenButton.StopPulsing();
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        if (answer.Target?.spriteObject is not { } place)
        {
            draggedId.Remove(sequenceId);
            Settle(optionObj, oldLocalPos[sequenceId]);
            return;
        }
        draggedId.Add(sequenceId);
        if (answer.IsCorrect)
            Celebrate();
        else
            ShowSideAvatar();
        Settle(optionObj, place.Position);
    }

    public void StoreLocalPos() => oldLocalPos = [.. Options.Select(option => option.interactionObject.Position)];

    public void StartPulsing()
    {
        if (CanSubmit)
            greenButton.StartPulsing();
    }

    public void PlaySparkleAudio() => audioManagerInstance.PlaySfxAudios(true);

    public virtual void FadeOutShapes()
    {
        PlaySparkleAudio();
        FadeTray();
    }

    public virtual void FadeInSkip() => FadeTray();

    protected override void TakeBackMistakes()
    {
        int[] strays = [.. incorrectAnsId];
        HadSeveralStrays = strays.Length > 1;
        foreach (int id in strays)
        {
            draggedId.Remove(id);
            TransformAnimation.Fly(OptionObject(id), oldLocalPos[id], withScaling: false, _ => PlayFittingSound());
        }
    }

    private void PlayFittingSound() => audioManagerInstance.PlayAudioClip(fittingSound);

    /// <summary>Lets a cookie that the child has let go glide to a place, which is then its home.</summary>
    private void Settle(SceneObject cookie, Vector2 place)
    {
        effectManagerInstance.initialObjPos = place;
        PlayFittingSound();
        SendHome(cookie, reopenInput: true);
    }

    private void FadeTray()
    {
        foreach (int id in draggedId)
        {
            var onTray = TargetList[ChallengeId - 1].oppObj[id];
            (OptionObject(id).Active, onTray.Active) = (false, true);
            Fade(onTray, 0, ShapeFadeTime);
        }
    }
}
