namespace Tembra.App.Spares;

/// <summary>
/// Keyboard play that reads the keys itself. A scene may use it in place of the usual keyboard manager.
/// </summary>
public sealed class Override_Game_549_IterationManager : DragDropKeyboardManager
{
    public required IReadOnlyList<SceneObject> gameObstacleObjects;

    /// <summary>The green button, and any other.</summary>
    public required IReadOnlyList<SceneObject> addOnGameObjects;

    public override void EndGameObjectSetter()
    {
        foreach (var thing in gameObstacleObjects.Concat(addOnGameObjects))
            thing.Get<Collider>()?.Enabled = false;
        base.EndGameObjectSetter();
    }

    protected override void UpdateTag()
    {
        base.UpdateTag();
        ProcessGameObjects(gameObstacleObjects, FocusTags.ExtraOptions);
        ProcessGameObjects(addOnGameObjects, FocusTags.GameOptions);
    }

    protected override void HandlePlayerInteraction(SceneObject focus)
    {
        var isObstacle = gameObstacleObjects.Contains(focus);
        if (!isObstacle && !addOnGameObjects.Contains(focus))
            base.HandlePlayerInteraction(focus);
        else if (!isObstacle || StaticGameValues.CanClickGameOptions)
        {
            focus.Input()?.PressAndTap();
            ResetSelection();
        }
    }
}
