/*
 * Collects right taps until none is missing, then sends the picked options to their places
 * together. A right tap goes through ShowFirst and PlayFeedback, which either reopens input or
 * starts the flight. Each landing calls Arrive, and the landing numbered LastArrival moves the
 * timeline on. ShowAnswer uses the same flight but waits for the landings itself. Where Flies is
 * false, the base feedback and answer run instead.
 */
namespace Tembra.Games.Challenge.Sets.PickAndFly;

/// <summary>
/// The child finds several right options, which light up one by one and then fly to their places together.
/// </summary>
public abstract class PickAndFlyController : ChallengeController
{
    private const double TakeOffDelay = 0.35;

    public required ParticleEmitter[] Sparkles;

    /// <summary>
    /// Landings in the current challenge; UpdateChallengeData must zero it, or the next flight
    /// would miscount.
    /// </summary>
    private int arrivals;

    /// <summary>The arrival that ends the flight.</summary>
    protected abstract int LastArrival { get; }

    /// <summary>The sections for a wrong tap and for the answer, in a challenge that has none by option.</summary>
    protected abstract double[]? JumpTimings { get; }

    protected virtual bool Flies => true;

    protected static readonly PlayRules PickAndFlyRules = PlayRules.ThreeTries with { Cheer = Cheer.None };

    public override PlayRules PlayRules => PickAndFlyRules;

    public override void UpdateChallengeData()
    {
        arrivals = 0;
        base.UpdateChallengeData();
    }

    /// <summary>
    /// Completes once the flights are launched, not when they land. Every right option needs a
    /// target object in its first targetObjData entry, as FliesTo sets up.
    /// </summary>
    public async Task MoveCorrectAnsToPos()
    {
        StopSparkles();
        await WaitForSecondAsync(TakeOffDelay);
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            ShowMark(option, false);
            var picture = option.targetObjData[0].targetObject!;
            TransformAnimation.Fly(
                option.interactionObject,
                picture.Position,
                withScaling: false,
                _ => Arrive(option, picture)
            );
        }
    }

    protected override Task ShowFirst(Answer answer)
    {
        audioManagerInstance.PlaySfxAudios(true);
        ShowMark(answer.Option);
        // A picked option takes no second tap while the others are still sought.
        answer.Object.Require<Collider>().Enabled = false;
        return Task.CompletedTask;
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (Flies)
            base.FadeRemainingOptions(answer);
    }

    /// <summary>
    /// Index 0 is the wrong-tap section and 1 the answer, the order in which
    /// PickAndFlyStaging.JumpTimings builds them.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        JumpTimings?[answer.IsCorrect ? 1 : 0] ?? base.FeedbackTime(answer);

    protected override async Task PlayFeedback(Answer answer)
    {
        if (!answer.IsCorrect)
            await base.PlayFeedback(answer);
        else if (!HasAllCorrectAnswers)
            AcceptOptionInput();
        else if (Flies)
            await MoveCorrectAnsToPos();
        else
        {
            StopSparkles();
            await base.PlayFeedback(answer);
        }
    }

    protected override async Task ShowAnswer()
    {
        if (!Flies)
        {
            await base.ShowAnswer();
            return;
        }
        await MoveCorrectAnsToPos();
        // The flights are still in the air here, so the landings are awaited by count.
        await Wait.Until(() => arrivals >= LastArrival);
    }

    protected void StopSparkles() => Array.ForEach(Sparkles, sparkle => sparkle.Stop());

    protected static void RuleOut(OptionDataContainer option) => option.interactionOptionData.isCorrect = false;

    private void Arrive(OptionDataContainer option, SceneObject picture)
    {
        (picture.Active, option.interactionObject.Active, option.interactionObject.Picture().Alpha) = (true, false, 0);
        // With LastArrival 3, landings 1 and 2 stop here and only the third goes on.
        if (++arrivals != LastArrival)
            return;
        if (!IsLost)
            JumpToSpecificTime(JumpTimings?[1] ?? option.interactionOptionData.interactionTimeOnTimeline);
    }
}
