namespace Tembra.Games.Challenge.Game624;

/// <summary>
/// The sections for one entry of a book: its cover first, then each spread, and last the book closed again.
/// </summary>
/// <param name="StartBookOrOpenBookJump">Plays when the entry is reached forwards.</param>
/// <param name="ReverseStartBook">Plays when it is reached backwards.</param>
/// <param name="FadeBookJump">Puts the book away at the end of a challenge.</param>
/// <param name="IdleAnimationJump">Stands still while a wrong answer is corrected.</param>
/// <param name="TextRegion">What is tapped to hear the words; null where there are none.</param>
public sealed record BooksData(
    double StartBookOrOpenBookJump,
    double ReverseStartBook,
    double FadeBookJump,
    double ReadBookTextJump,
    double IdleAnimationJump,
    SceneObject? TextRegion
);
