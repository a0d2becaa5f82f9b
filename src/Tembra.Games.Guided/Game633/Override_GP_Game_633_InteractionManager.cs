namespace Tembra.Games.Guided.Game633;

/// <summary>An option that lights up the socket in which it would land.</summary>
public sealed class Override_GP_Game_633_InteractionManager : InteractionManager
{
    /// <summary>What is let go anywhere on it joins the others there.</summary>
    public required Bounds Board { get; init; }

    private IEnumerable<SceneObject> Sockets => Option?.targetObjData.Select(target => target.targetObject!) ?? [];

    public override void Drag()
    {
        base.Drag();
        if (IsBeingDragged)
            HighlightSocket();
    }

    public void HighlightSocket()
    {
        var nearest = FindDropZone();
        foreach (var socket in Sockets)
            socket.Highlight().Active = socket == nearest;
    }

    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() is { } zone && (IsFree(zone) || Option is not { IsCorrect: true }) ? zone
        : Board.Contains(Owner.Position) ? Sockets.FirstOrDefault(IsFree)
        : null;

    protected override void Drop(SceneObject? zone)
    {
        foreach (var socket in Sockets)
            UnhighlightSocket(socket);
        base.Drop(zone);
    }

    private bool IsFree(SceneObject socket) =>
        !((Override_GP_Game_633_ChallengeController)challengeControllerInstance).IsFilled(socket);

    private static void UnhighlightSocket(SceneObject socket) => socket.Highlight().Active = false;
}

/// <summary>Sockets light up under an option that the arrows carry, too.</summary>
public sealed class Override_GP_Game_633_KeyboardAccessibilityManagerGenericScript : StageKeyboard
{
    protected override void CarryTo(SceneObject obj, Vector2 position)
    {
        base.CarryTo(obj, position);
        obj.Get<Override_GP_Game_633_InteractionManager>()?.HighlightSocket();
    }
}
