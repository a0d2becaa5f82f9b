namespace Tembra.Games.Challenge.Game190;

/// <summary>A right drop flies onto its target's picture. A wrong one lies where it fell until its feedback is over.</summary>
public sealed class Game_190_ChallengeController : ChallengeController
{
    private SceneObject? lastInteractedObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.AlwaysFailsUncounted,
        };

    protected override void OnIncorrectAnswerFinished()
    {
        SendHome(lastInteractedObj!, reopenInput: true);
        base.OnIncorrectAnswerFinished();
        SetVariablesBeforeAnswerCheck();
    }

    protected override void OnCorrect(Answer answer) => FadeWrongOptions(true);

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.spriteObject!.Position,
            withScaling: true,
            _ => Land(answer)
        );

    protected override async Task RefuseDrop(Answer answer)
    {
        lastInteractedObj = answer.Object;
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        JumpToSpecificTime(WrongDropTime(answer));
    }
}
