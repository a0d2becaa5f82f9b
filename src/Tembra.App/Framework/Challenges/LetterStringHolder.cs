namespace Tembra.App.Framework.Challenges;

/// <summary>The labels that one option position shows, by challenge.</summary>
public sealed record LetterStringHolder(string[] letterName, string[] highlightName);
