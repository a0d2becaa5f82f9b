namespace Tembra.Games.Templates;

/// <summary>How a right tap is shown, besides the avatar's cheer.</summary>
[Flags]
public enum Cheer
{
    None = 0,
    Sound = 1,

    /// <summary>The sparkle plays at the option.</summary>
    Sparkle = 2,

    /// <summary>The option's mark, one of its children, is shown.</summary>
    Mark = 4,

    /// <summary>The answer holder takes the option's picture.</summary>
    Holder = 8,

    /// <summary>The option grows by a tenth until the next challenge.</summary>
    Grow = 16,

    /// <summary>The scene's reward effect plays at the option.</summary>
    Reward = 32,

    Plain = Sound | Sparkle,
    Card = Plain | Mark | Holder,
}

/// <summary>What is done to the options as each challenge starts.</summary>
[Flags]
public enum Reset
{
    None = 0,

    /// <summary>Their fading sprites turn transparent, until a signal fades them in.</summary>
    BlankFadingSprites = 1,

    /// <summary>Their own pictures turn transparent, until a signal fades them in.</summary>
    BlankPictures = 2,

    /// <summary>After the first answer of the game: they are shown at once.</summary>
    Show = 4,

    /// <summary>After the first answer of the game: child n is shown in challenge n.</summary>
    ShowChallengeChild = 8,

    /// <summary>The marks of earlier right answers are hidden.</summary>
    HideMarks = 16,

    Card = BlankFadingSprites | Show | ShowChallengeChild | HideMarks,
}

/// <summary>When a wrongly tapped option wiggles.</summary>
public enum WrongWiggle
{
    Never,
    AtOnce,

    /// <summary>At once, but not for the third wrong answer and later ones.</summary>
    FirstTwo,

    /// <summary>As <see cref="FirstTwo"/>, and the feedback waits until the wiggle is over.</summary>
    FirstTwoBeforeFeedback,

    /// <summary>As its feedback section starts.</summary>
    WithFeedback,
}
