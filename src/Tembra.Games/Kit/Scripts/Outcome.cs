namespace Tembra.Games.Kit.Scripts;

/// <summary>
/// The ways in which a round can end, as if they were one section: whatever is added here happens in both.
/// </summary>
public sealed record Outcome(Section Won, Section Lost)
{
    public Steps Before => Steps.Together([Won.Before, Lost.Before]);
    public Steps Speech => Steps.Together([Won.Speech, Lost.Speech]);

    /// <summary>
    /// For what the story wants the answer for: at once if the child has found it, and otherwise once it has been
    /// explained.
    /// </summary>
    public Steps Story => Steps.Together([Won.Before, Lost.After]);

    public Steps After => Steps.Together([Won.After, Lost.After]);
}
