/*
 * Runs a drag game in which a right drop only reopens the input until the row is full.
 * CarryToTarget flies the option to the number of its place and passes the landing on to Land.
 * FollowUpDrop decides what comes next: with drops still missing it returns early, and after the
 * last one it sparkles the boxes, waits and lets the base class go on. The numbers are looked up
 * by ChallengeId, which counts from 1.
 */
namespace Tembra.Games.Guided.Game370;

/// <summary>The numbers on the boxes in one challenge. Each is also where the option of its place lands.</summary>
public sealed record BoxNumbersOpp(IReadOnlyList<SceneObject> BoxNumbers);

public sealed class GP_Game_370InteractionManager : TouchLoggingOption<GP_Game_370ChallengeController>
{
    protected override bool LogsWrongTargets => false;
}

/// <summary>
/// The child drags the options onto a row of boxes, each onto its own. Only the last drop plays a section.
/// </summary>
public sealed class GP_Game_370ChallengeController : GuidedDragController
{
    private const float FaintNumber = 0.5f;
    private const double SparkleTime = 1;

    public required IReadOnlyList<SceneObject> boxes;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<BoxNumbersOpp> boxNumberOpp;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.FirstAtEnd,
            ThirdWrongAnswer = GiveUpRule.Passed,
            RefreshesOptionsAtEnd = false,
            SkipFadeTime = 0.3,
        };

    /// <summary>
    /// One less than the full set: with five options to place, this is 4.
    /// </summary>
    protected override int DemoHeadStart => Rules.totalCorrectOptionsInEachChallenge - 1;
    private IReadOnlyList<SceneObject> Numbers => boxNumberOpp[ChallengeId - 1].BoxNumbers;

    public void WiggleOptionNo(int optionId) => OptionWiggle(optionId);

    public void FadeInBoxes() => FadeEach(boxes, 1, FadeSpeed);

    public void FadeInBoxesNumber() => FadeEach(Numbers, FaintNumber, FadeSpeed);

    protected override void Demonstrate(int option)
    {
        SparkleBoxes();
        CheckForCorrectAnswer(option);
    }

    /// <summary>
    /// While IsRunningOn holds, the base follow-up is left out and a finished task is returned, so
    /// a caller that awaits it goes straight on.
    /// </summary>
    protected override Task FollowUp(Answer answer) => IsRunningOn ? Task.CompletedTask : base.FollowUp(answer);

    protected override void OpenChallenge(int challenge)
    {
        if (challenge == HintedChallenge)
            WiggleOptionNo(0);
        base.OpenChallenge(challenge);
    }

    protected override void CarryToTarget(Answer answer) =>
        TransformAnimation.Fly(answer.Object, Numbers[answer.Index].Position, withScaling: false, _ => Land(answer));

    /// <summary>
    /// A placed option stays in sight only if its data says so, and it goes back to the initial
    /// scale. Its collider is switched off, so that it no longer takes part in hits.
    /// </summary>
    protected override void SettleOption(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        (answer.Object.Active, answer.Object.Scale) = (
            answer.Data.shouldStayVisible,
            effectManagerInstance.initialObjScale
        );
        answer.Object.Require<Collider>().Enabled = false;
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (!HasAllCorrectAnswers)
        {
            AcceptOptionInput();
            return;
        }

        SparkleBoxes();
        await WaitForSecondAsync(SparkleTime);
        await base.FollowUpDrop(answer);
    }

    private void SparkleBoxes()
    {
        foreach (var box in boxes)
            box.Part(Fx.Sparkle.Name).Require<ParticleEmitter>().Play();
    }
}
