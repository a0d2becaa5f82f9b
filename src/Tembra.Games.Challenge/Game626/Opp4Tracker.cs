namespace Tembra.Games.Challenge.Game626;

/// <summary>What lies in one slot of the challenge that is put in order.</summary>
public sealed class Opp4Tracker
{
    public const int Empty = -1;

    public SceneObject? CurrentObj { get; private set; }

    /// <summary>That option's index.</summary>
    public int ObjId { get; private set; } = Empty;

    public void SetVariables(SceneObject optionObj, int sequenceId) => (CurrentObj, ObjId) = (optionObj, sequenceId);

    public void ResetVariables() => (CurrentObj, ObjId) = (null, Empty);
}
