/*
 * Runs the tap rounds on lettered leaves and keeps each letter in step with its leaf. A right tap
 * pauses the timeline, enlarges both and celebrates; the answer is recorded and counted after a
 * short wait. The other pairs fade once the base feedback is done. The leaves must match Options
 * in length and order, because one index reads both.
 */
namespace Tembra.Games.Challenge.Game080;

/// <summary>
/// The right letter grows with its leaf while the others fade. The prompt repeats for as long as the child is idle.
/// </summary>
public sealed class Game_080_2A_ChallangeController : ChallengeTapController
{
    /// <summary>
    /// Longer than the 0.4 of timeToLerp, so by default the growth is over before the answer is
    /// counted.
    /// </summary>
    private const double ShowTime = 0.6;
    private const double LeafFadeTime = 0.35;
    private const double RevealTime = 0.1;

    /// <summary>By option.</summary>
    public required SceneObject[] leaves;
    public Vector2 letterScale = Vector2.One;
    public Vector2 leafScale = Vector2.One;
    public float targetScale = 1.1f;
    public float timeToLerp = 0.4f;

    /// <summary>How far the last growth has come. The next one goes on from there.</summary>
    private float scaleModifier = 1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            TimesOut = false,
            ChallengeEndDelay = 0.4,
            WrongWiggle = WiggleMoment.BeforeJump,
        };

    public void FadeInLeaves() => FadePairs(_ => true, 1, RevealTime);

    /// <summary>
    /// Returns while the growth is still running, so a caller that needs it finished must wait for
    /// timeToLerp.
    /// </summary>
    public void Enlarge(SceneObject obj) => StartRoutine(() => EnlargeImage(obj));

    public void JumpToThePrompt() => JumpToSpecificTime(Times.challangePromptTime);

    public void FadeOutLeavesandLetters() => FadePairs(index => index != ansId, 0, LeafFadeTime);

    /// <summary>
    /// Undoes the growth of the round before, which would otherwise add up on the reused pairs.
    /// </summary>
    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (option, leaf) in Options.Zip(leaves))
            (option.interactionObject.Scale, leaf.Scale) = (letterScale, leafScale);
    }

    protected override SceneObject? WiggleTarget(int option) => leaves[option].Parent;

    protected override void ScoreCorrectTap(Answer answer)
    {
        // A section that ended before the answer is counted would open the options again.
        timeLineControllerInstance.Pause();
        Enlarge(answer.Object);
        Enlarge(leaves[answer.Index]);
        SparkleFor(answer);
        PlayCorrectSound(answer);
        Celebrate();
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        // A wrong tap is neither recorded nor counted here.
        if (!answer.IsCorrect)
            return;
        await WaitForSecondAsync(ShowTime);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        if (answer.IsCorrect)
            FadeOutLeavesandLetters();
    }

    protected override void PromptAfterWrongAnswer() => JumpToSpecificTime(Times.challangeSkiptTime);

    protected override void FadeCorrectOptions()
    {
        base.FadeCorrectOptions();
        // The leaves are known to this class and not to its base, so the right one needs its own
        // fade.
        Fade(leaves[ansId], 0, LeafFadeTime);
    }

    protected override void ClearOptions() => FadePairs(_ => true, 0, SkipFadeTime);

    private void FadePairs(Func<int, bool> which, float alpha, double seconds)
    {
        foreach (int index in Enumerable.Range(0, Options.Count).Where(which))
            FadeEach([OptionObject(index), leaves[index]], alpha, seconds);
    }

    private Task EnlargeImage(SceneObject obj)
    {
        // The size is taken as it is now, so growths multiply: an object at scale 1 ends at 1.1
        // after one growth and at 1.21 after two.
        var (start, size) = (scaleModifier, obj.Scale);
        return VisualEffetManager.Blend(
            obj,
            timeToLerp,
            part => obj.Scale = size * (scaleModifier = float.Lerp(start, targetScale, part))
        );
    }
}
