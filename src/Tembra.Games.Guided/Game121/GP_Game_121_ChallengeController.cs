/*
 * Sets the rules for counting wrong drops and shows the answer: ShowAnswer flies the first option
 * to the challenge's place and waits for FadeSpeed, while the flight's callback swaps it for the
 * object already standing there.
 */
namespace Tembra.Games.Guided.Game121;

/// <summary>
/// Options are sorted into two baskets. After three wrong drops one flies to its place there by itself.
/// </summary>
public sealed class GP_Game_121_ChallengeController : ChallengeController
{
    // By challenge.
    public required IReadOnlyList<SceneObject> objectBasketPositions;
    public required IReadOnlyList<ParticleEmitter> sparkles;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
            GivesUpOnDrops = true,
        };

    protected override double WrongDropDelay => 0;

    protected override Task ShowAnswer()
    {
        // Challenges count from 1 and both lists from 0, so challenge 1 uses place 0.
        MoveObjectAfterSkip(OptionObject(0), ChallengeId - 1);
        return WaitForSecondAsync(FadeSpeed);
    }

    /// <summary>
    /// The option does not stay in the basket itself: on landing it is switched off and the object
    /// at that place is switched on.
    /// </summary>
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
