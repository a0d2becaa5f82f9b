/*
 * Has a right drop fly to its target's picture, with Land called only on arrival. At the end of a
 * challenge that picture is switched on in any case, even if nothing was dropped on it.
 */
using Tembra.Games.Challenge.Sets.LateReturns;

namespace Tembra.Games.Challenge.Game190;

/// <summary>A right drop flies onto its target's picture.</summary>
public sealed class Game_190_ChallengeController : LateReturnController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>
    /// Needs an answer with a target that has a picture, as the right option has.
    /// </summary>
    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.spriteObject!.Position,
            withScaling: false,
            _ => Land(answer)
        );

    /// <summary>Whoever has sung stays for the choir.</summary>
    protected override void OnChallengeEnding(int challenge) =>
        Options.First(option => option.IsCorrect).targetObjData[0].spriteObject!.Active = true;
}
