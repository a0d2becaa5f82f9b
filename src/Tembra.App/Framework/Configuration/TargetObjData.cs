namespace Tembra.App.Framework.Configuration;

/// <summary>A place where an option can be dropped. Copy one with <c>with</c>.</summary>
public sealed record TargetObjData
{
    /// <summary>The drop zone: a drop counts when the option overlaps it.</summary>
    public SceneObject? targetObject;

    public bool isOccupied;
    public bool isCorrectTarget;

    /// <summary>Shown once a right drop has landed here.</summary>
    public SceneObject? spriteObject;

    /// <summary>The section played after a wrong drop here (in a row of slots: after filling it); 0 for none.</summary>
    public double targetObjIntTime;
}
