namespace Tembra.Games.Challenge.Game157;

/// <summary>The challenges share their options. A right drop uses up its target, and its option for the rest of the game.</summary>
public sealed class Game_157_ChallengeController : ChallengeController
{
    private const double UseUpDelay = 1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.AlwaysFailsUncounted,
            FeedbackDelay = 0,
        };

    /// <summary>Every challenge lists its right options first, and only those are placed.</summary>
    public override void AutoCompleteChallenge()
    {
        if (StaticGameValues.SeqToBeChecked > Rules.totalCorrectOptionsInEachChallenge)
            AutoCompleteAnimFinished();
        else
            base.AutoCompleteChallenge();
    }

    protected override void PlaceOption(Answer answer)
    {
        base.PlaceOption(answer);
        if (!StaticGameValues.ShouldCorrectObjMoveToTarget)
            After(UseUpDelay, () => UseUp(answer.Object, from: answer.Challenge));
    }

    protected override void FillTarget(Answer answer) =>
        (
            StaticGameValues.ShouldCorrectObjMoveToTarget ? answer.Target!.spriteObject : answer.Target!.targetObject
        )?.Active = false;

    protected override void OnAutoPlaced(Answer answer)
    {
        answer.Target!.targetObject!.Active = false;
        UseUp(answer.Object, from: answer.Challenge + 1);
    }

    private void UseUp(SceneObject thing, int from)
    {
        foreach (var challenge in challengeInfoHolder.Skip(from - 1))
            challenge.optionInfoHolder.RemoveAll(option => option.interactionObject == thing);
    }
}
