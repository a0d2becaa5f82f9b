namespace Tembra.Games.Guided.Game496;

/// <summary>A small stick in the tray, which grows to the size of its dotted line when it is picked up.</summary>
public sealed class GP_Game_496_InteractionManager : InteractionManager
{
    public const float BoardScale = 1.25f;

    /// <summary>The collider grows with the stick, so that touching a socket does not yet mean being near it.</summary>
    private const float Reach = 2;

    protected override void PickUp()
    {
        base.PickUp();
        Owner.Scale = new Vector2(BoardScale);
    }

    protected override SceneObject? FindDropZone() =>
        base.FindDropZone() is { } zone && Vector2.Distance(zone.Position, Owner.Position) < Reach ? zone : null;
}

/// <summary>The focus passes over a stick that is placed or dimmed.</summary>
public sealed class GP_Game_496_IterationScriptOverride : StageKeyboard;
