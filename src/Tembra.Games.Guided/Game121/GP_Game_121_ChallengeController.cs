namespace Tembra.Games.Guided.Game121;

/// <summary>Options are sorted into two baskets. After three wrong drops one flies to its place there by itself.</summary>
public sealed class GP_Game_121_ChallengeController : ChallengeController
{
    private const double SkipSectionDelay = 1;

    // By challenge, from the second.
    public required IReadOnlyList<SceneObject> objectBasketPositions;
    public required IReadOnlyList<ParticleEmitter> sparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
        };
    protected override double WrongDropDelay => 0;

    /// <summary>The first challenge has no place to fly to, and goes on until it is answered.</summary>
    protected override bool GivesUp => base.GivesUp && ChallengeId > 1;

    protected override async Task RefuseDrop(Answer answer)
    {
        if (!GivesUp)
        {
            await base.RefuseDrop(answer);
            return;
        }
        MoveObjectAfterSkip(answer.Object, ChallengeId - 2);
        PlayWrongSound(answer);
        challengeCompleted = true;
        CountSuccess();
        RecordNoAnswer();
        await WaitForSecondAsync(SkipSectionDelay);
        JumpToSpecificTime(Times.challangeSkiptTime);
    }

    private void MoveObjectAfterSkip(SceneObject objToMove, int place) =>
        TransformAnimation.Fly(
            objToMove,
            objectBasketPositions[place].Position,
            withScaling: false,
            _ =>
                (objToMove.Active, sparkles[place].Owner.Active, objectBasketPositions[place].Active) = (
                    false,
                    false,
                    true
                )
        );
}
