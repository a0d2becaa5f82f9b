using Tembra.Art.Sketching;

namespace Tembra.Art.Backdrops;

/// <summary>A view that fills the stage: its still picture, and the ornaments that move in front of it.</summary>
public sealed record Place(Action<Sketch> Paint, IReadOnlyList<Ornament> Ornaments);
