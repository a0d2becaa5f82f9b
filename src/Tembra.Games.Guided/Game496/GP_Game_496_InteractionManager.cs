namespace Tembra.Games.Guided.Game496;

/// <summary>A small stick in the tray, which grows to the size of its dotted line when it is picked up.</summary>
public sealed class GP_Game_496_InteractionManager : InteractionManager
{
    public const float BoardScale = 1.25f;

    /// <summary>The collider grows with the stick, so that touching a socket does not yet mean being near it.</summary>
    private const float Reach = 2;

    /// <summary>By how much a wrong line must be nearer than the right one.</summary>
    private const float Between = 0.6f;

    protected override void PickUp()
    {
        base.PickUp();
        Owner.Scale = new Vector2(BoardScale);
    }

    /// <summary>Who lets go between two lines has meant the right one.</summary>
    protected override SceneObject? FindDropZone() =>
        Option!
            .targetObjData.Where(line => Touches(line.targetObject) && DistanceTo(line) < Reach)
            .MinBy(line => DistanceTo(line) - (line.isCorrectTarget ? Between : 0))
            ?.targetObject;

    /// <summary>What lies on a line, but not in its middle, is nearer to it than to the next one.</summary>
    private float DistanceTo(TargetObjData line)
    {
        var (middle, area) = (line.targetObject!.Position, line.targetObject.Picture().Bounds);
        return (Vector2.Distance(middle, Owner.Position) + Vector2.Distance(area.Clamp(Owner.Position), Owner.Position))
            / 2;
    }
}

/// <summary>The focus passes over a stick that is placed.</summary>
public sealed class GP_Game_496_IterationScriptOverride : StageKeyboard;
