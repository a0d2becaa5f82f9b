/*
 * Runs a drag challenge with a single drop target that is shut once the answer is on it. A right
 * drop reaches Close through FillTarget, and a skip reaches it when the flight of ShowAnswer
 * lands. UpdateChallengeData opens the target again for the next challenge.
 */
namespace Tembra.Games.Challenge.Game114;

/// <summary>
/// One target takes each challenge's answer and is closed by it. In a skip, the answer goes there by itself.
/// </summary>
public sealed class Game114_OverrideScript : ChallengeController
{
    private const double SkipStepTime = 1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>
    /// Read from the first option, right or wrong, so all options of a challenge have to share one
    /// target and one winner picture.
    /// </summary>
    private TargetObjData Target => Options[0].targetObjData[0];

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        // Undoes Close; otherwise the target would stay shut after the first right answer.
        Target.targetObject?.Require<Collider>().Enabled = true;
    }

    protected override async Task ShowAnswer()
    {
        // The flight is not awaited. Closing the target is left to the arrival callback, while the
        // method itself returns after SkipStepTime.
        TransformAnimation.Fly(
            Options.First(option => option.IsCorrect).interactionObject,
            Target.targetObject!.Position,
            withScaling: true,
            arrived =>
            {
                arrived.Active = false;
                Close(Target);
            }
        );
        await WaitForSecondAsync(SkipStepTime);
    }

    protected override void OnAnswer(Answer answer) =>
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
            answer.Index,
            answer.Data.shouldStayVisible
        );

    protected override void OnCorrect(Answer answer)
    {
        FadeWrongOption();
        timeLineControllerInstance.Pause();
    }

    protected override void FillTarget(Answer answer) => Close(answer.Target!);

    private void FadeWrongOption() => FadeWrongOptions(wasCorrect: true);

    private static void Close(TargetObjData target)
    {
        // Without a picture to show, the target is left open, too.
        if (target.spriteObject is { } picture)
            (target.targetObject!.Require<Collider>().Enabled, picture.Active) = (false, true);
    }
}
