namespace Tembra.App.Framework.Challenges;

/// <summary>When a game with two speakers hands the lip sync from one to the other by itself.</summary>
[Flags]
public enum Mouths
{
    /// <summary>Only signals switch the mouth.</summary>
    BySignal = 0,
    SecondAfterIntro = 1,
    FirstAtEnd = 2,

    /// <summary>The ending turns hand gestures on again.</summary>
    GesturesAtEnd = 4,

    Alternate = SecondAfterIntro | FirstAtEnd,
}
