namespace Tembra.Games.Guided.Game624;

/// <summary>What a page shows, so that a child can point at it.</summary>
/// <param name="Page">From 1.</param>
/// <param name="Area">On the stage.</param>
public sealed record PlaceInBook(int Book, int Page, Bounds Area);
