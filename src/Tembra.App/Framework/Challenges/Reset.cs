namespace Tembra.App.Framework.Challenges;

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

    /// <summary>After the first answer of the game: what they show in this challenge only is shown.</summary>
    ShowChallengeChild = 8,

    /// <summary>The marks of earlier right answers are hidden.</summary>
    HideMarks = 16,

    Card = BlankFadingSprites | Show | ShowChallengeChild | HideMarks,
}
