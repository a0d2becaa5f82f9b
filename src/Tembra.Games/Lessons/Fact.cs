namespace Tembra.Games.Lessons;

/// <summary>One thing that a child can know, written out by hand with answers that are plainly wrong.</summary>
/// <param name="Clue">Always follows the question: as the hint, and after a wrong answer.</param>
public sealed record Fact(Line Question, Line Clue, Line Explanation, Thing Right, params Thing[] Wrong)
{
    /// <summary>What the question is about. Within a lesson, every fact has one or none has.</summary>
    public Thing? About { get; init; }

    /// <inheritdoc cref="Round.Told"/>
    public Sprite? Told { get; init; }

    /// <inheritdoc cref="Round.Answered"/>
    public Sprite? Answered { get; init; }

    /// <inheritdoc cref="Round.Passage"/>
    public Line? Passage { get; init; }
}
