namespace Tembra.App.Framework.Challenges;

/// <summary>What a wrong answer costs the child.</summary>
/// <param name="Counts">It is one of the three wrong answers that end a challenge.</param>
/// <param name="Fails">The challenge is recorded as failed and earns no success.</param>
public readonly record struct WrongAnswerRule(bool Counts, bool Fails)
{
    public static WrongAnswerRule Standard => new(Counts: true, Fails: true);
    public static WrongAnswerRule FailsUncounted => Standard with { Counts = false };
    public static WrongAnswerRule Counted => Standard with { Fails = false };
    public static WrongAnswerRule Forgiven => default;
}
