/*
 * Chooses the feedback time of a wrong answer by chance, between the base time and the round's own
 * correction.
 */
using Tembra.Games.Challenge.Sets.FloatingLetters;

namespace Tembra.Games.Challenge.Game471;

/// <summary>A wrong answer brings either of two sections.</summary>
public sealed class Game_471_ChallengeController : FloatingLettersController
{
    /// <summary>By challenge.</summary>
    public required double[] incorrectTimestamps;

    /// <summary>
    /// A right answer makes no draw. For a wrong one, 0.7 keeps the base time and 0.3 takes the
    /// correction.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect || GetRandomBoolean() ? base.FeedbackTime(answer) : incorrectTimestamps[ChallengeId - 1];

    private static bool GetRandomBoolean() => Chance.Range(0f, 1f) > 0.5f;
}
