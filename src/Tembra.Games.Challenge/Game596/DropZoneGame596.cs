namespace Tembra.Games.Challenge.Game596;

/// <summary>This photo lies in this bucket.</summary>
public sealed record DropZoneGame596(SceneObject DropPhoto, SceneObject? DropZone);
