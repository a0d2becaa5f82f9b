/*
 * Keeps the shared letter rules, but with nothing set for a third wrong answer.
 */
using Tembra.Games.Challenge.Sets.FloatingLetters;

namespace Tembra.Games.Challenge.Game469;

public sealed class Game_469_ChallengeController : FloatingLettersController
{
    public override PlayRules PlayRules { get; } = LetterRules with { ThirdWrongAnswer = null };
}
