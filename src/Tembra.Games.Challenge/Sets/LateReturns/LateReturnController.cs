/*
 * Delays the return of a wrongly dropped object: RefuseDrop remembers it and jumps to the
 * correction, and OnIncorrectAnswerFinished sends it home.
 */
namespace Tembra.Games.Challenge.Sets.LateReturns;

/// <summary>A wrong drop lies where it fell until its correction has been heard.</summary>
public abstract class LateReturnController : ChallengeController
{
    private SceneObject? lastInteractedObj;

    protected override void OnIncorrectAnswerFinished()
    {
        // Relies on RefuseDrop having run first, since that is what sets the object.
        SendHome(lastInteractedObj!, reopenInput: true);
        base.OnIncorrectAnswerFinished();
        SetVariablesBeforeAnswerCheck();
    }

    protected override void OnCorrect(Answer answer) => FadeWrongOptions(true);

    /// <summary>
    /// Left empty because OnCorrect already fades the wrong options.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override async Task RefuseDrop(Answer answer)
    {
        lastInteractedObj = answer.Object;
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        JumpToSpecificTime(WrongDropTime(answer));
    }
}
