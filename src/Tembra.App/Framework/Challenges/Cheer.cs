namespace Tembra.App.Framework.Challenges;

/// <summary>How a right tap is shown, besides the avatar's cheer.</summary>
[Flags]
public enum Cheer
{
    None = 0,
    Sound = 1,

    /// <summary>
    /// The sparkle plays at the option. Guided games have one; a core game, where its scene gives it one.
    /// </summary>
    Sparkle = 2,

    /// <summary>The option's mark, one of its children, is shown.</summary>
    Mark = 4,

    /// <summary>In guided practice, the option grows by a tenth until the next challenge.</summary>
    Grow = 8,

    /// <summary>The scene's reward effect plays at the option.</summary>
    Reward = 16,

    Plain = Sound | Sparkle,
    Card = Plain | Mark,
}
