/*
 * Lands a right option and plays its feedback; sets a wrong one on the target, plays its sound and
 * then its feedback, and leaves it there. MoveIncorrectObject is called by a step in the scene's
 * feedback for wrong options, so that step and RefuseDrop belong together.
 */
namespace Tembra.Games.Challenge.Game024;

/// <summary>A wrong option sits in the target while the host corrects it, until the timeline sends it home.</summary>
public sealed class Game_024OverrideScript : ChallengeController
{
    private const float OnTrial = 0.95f;

    /// <summary>The option of the last wrong drop.</summary>
    private SceneObject objl => OptionObject(ansId);

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>
    /// Input opens again only with the return, so a new drop does not meet a letter still on trial.
    /// </summary>
    public void MoveIncorrectObject() => SendHome(objl, reopenInput: true);

    protected override void OnAnswer(Answer answer)
    {
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
            answer.Index,
            answer.Data.shouldStayVisible
        );
        audioManagerInstance.characterAudioSource?.Stop();
    }

    /// <summary>
    /// Empty because the scene's steps clear the other letters with FadeWrongOptions.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void FadeWrongAnswer(Answer answer) { }

    protected override void PlaceOption(Answer answer) => Land(answer);

    protected override Task FollowUpDrop(Answer answer) => PlayFeedback(answer);

    protected override async Task RefuseDrop(Answer answer)
    {
        (objl.Scale, objl.Position) = (
            new Vector2(OnTrial),
            (answer.Target!.spriteObject ?? answer.Target.targetObject!).Position
        );
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        await PlayFeedback(answer);
    }
}
