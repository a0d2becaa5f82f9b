namespace Tembra.App.Framework.Challenges;

/// <summary>What a wrong answer costs the child.</summary>
/// <param name="Counts">It is one of the three wrong answers that end a challenge.</param>
/// <param name="Fails">The challenge is recorded as failed and earns no success.</param>
/// <param name="NeedsPenalty">In guided practice it costs nothing unless the challenge carries a penalty.</param>
public readonly record struct WrongAnswerRule(bool Counts, bool Fails, bool NeedsPenalty)
{
    /// <summary>
    /// Every mistake counts once more, also one that costs nothing. A penalised one then steps over the limit.
    /// </summary>
    public bool CountsEach { get; init; }

    public static WrongAnswerRule Standard => new(Counts: true, Fails: true, NeedsPenalty: true);
    public static WrongAnswerRule FailsUncounted => Standard with { Counts = false };
    public static WrongAnswerRule AlwaysFailsUncounted => FailsUncounted with { NeedsPenalty = false };
    public static WrongAnswerRule CountedWithPenalty => Standard with { Fails = false };
    public static WrongAnswerRule AlwaysCounted => CountedWithPenalty with { NeedsPenalty = false };
}
