namespace Tembra.Games.Guided.Game169;

/// <summary>The socks of one challenge, by their numbers.</summary>
public sealed record OppParentSocks(IReadOnlyList<OppSockList> sockTime);

/// <summary>One sock. Its pointer shows where it has to go first.</summary>
public sealed class OppSockList
{
    public required SceneObject sockGameObject;

    /// <summary>It belongs to the pair.</summary>
    public required bool isOptionCorrect;
    public Vector2 initialPostion;

    /// <summary>It lies in a slot, and belongs there.</summary>
    public bool isInteracted => isOptionCorrect && Input.placedAtPosition >= 0;

    public GP_Game169InteractionManager Input => sockGameObject.Require<GP_Game169InteractionManager>();
}
