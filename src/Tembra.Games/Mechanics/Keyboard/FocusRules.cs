namespace Tembra.Games.Mechanics;

/// <summary>
/// How the keyboard of one game differs from that of others. Its "extras" are things of its own to touch, which are no
/// answer options.
/// </summary>
public sealed record FocusRules
{
    public static readonly FocusRules Plain = new();

    /// <summary>Which step of a finger Enter stands for on an extra.</summary>
    public ExtraTouch ExtraTouch { get; init; }

    /// <summary>Whether an extra keeps the focus after Enter, so that it can be used again.</summary>
    public bool KeepsFocusOnExtras { get; init; }

    /// <summary>Whether something that is put down keeps the focus, so that it can be moved on.</summary>
    public bool KeepsFocusOnDrops { get; init; }

    /// <summary>Whether draggable extras are carried with the arrows, as options are, or only tapped.</summary>
    public bool CarriesExtras { get; init; } = true;

    /// <summary>Whether extras are out of reach while answers are.</summary>
    public bool SkipsExtrasWhileBlocked { get; init; }

    /// <summary>Whether the focus passes over a host or an avatar that is hidden or takes no touch.</summary>
    public bool SkipsUntouchableCharacters { get; init; }

    /// <summary>Whether the focus stays off options that pass by while they are out of a finger's reach.</summary>
    public bool SkipsPassingOptions { get; init; }

    /// <summary>
    /// Whether the arrows go by where things are now, in a game in which they stay where the child puts them.
    /// </summary>
    public bool FollowsThings { get; init; }
}

public enum ExtraTouch
{
    Tap,
    Press,
    PressAndTap,
}
