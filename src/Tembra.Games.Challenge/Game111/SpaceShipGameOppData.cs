namespace Tembra.Games.Challenge.Game111;

/// <summary>One task of the spaceship, and the things that it is done with.</summary>
public sealed class SpaceShipGameOppData
{
    /// <summary>What the child touches.</summary>
    public required SceneObject TrayObjs;

    /// <summary>Shown once the task is done. For the door it marks the open position.</summary>
    public SceneObject? ObjToOnOff;

    /// <summary>Takes the part. For the door it marks the closed position.</summary>
    public SceneObject? taragetObject;

    // The task's challenge, and its place there, both from 1.
    public int correctOppID;
    public int correctSeqID;

    /// <summary>By the task that is due: the section for touching this one then; 0 for none.</summary>
    public double[] reactionTimeForEachSubOpp = [];

    /// <summary>Does the task for the child.</summary>
    public Action<SceneObject>? onAutoCompleteEvent;
}

/// <summary>The wrench's sections in one challenge, by the task that is due.</summary>
public sealed record WrenchJumpTime(double[] reactionTimeForEachSubOpp);

/// <summary>The wrench, which has a task in every challenge but the last. The picture in it rocks.</summary>
public sealed class WrenchDataHolder
{
    public required SceneObject wrench;
    public required Vector2 initialPosOfWrentch;
    public float rotationCycleTime = 1;

    // By challenge.
    public required int[] correctSubOppIDInEachChallenge;
    public required IReadOnlyList<SceneObject> targetPosOfWrenchInEachOpp;
    public required IReadOnlyList<WrenchJumpTime> wrenchReactionTime;
}
