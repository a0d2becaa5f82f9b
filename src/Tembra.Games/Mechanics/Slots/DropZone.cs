namespace Tembra.Games.Mechanics;

/// <summary>A place for one sorted thing. A game lists its zones target by target, and never frees one again.</summary>
public sealed class DropZone(SceneObject dropzone, bool isActive = true)
{
    /// <summary>Marks where the thing is put.</summary>
    public readonly SceneObject dropzone = dropzone;

    /// <summary>The zone is still free.</summary>
    public bool isActive = isActive;
}
