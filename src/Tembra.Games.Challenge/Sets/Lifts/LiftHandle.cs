namespace Tembra.Games.Challenge.Sets.Lifts;

/// <summary>Is dragged straight up or down. Let go on its target, it moves the timeline on to the question.</summary>
public abstract class LiftHandle : InteractionManager, IDraggable
{
    private const double JumpDelay = 0.01;

    public required SceneObject targetPosition;
    public required SceneObject handObject;

    /// <summary>By intro step.</summary>
    public required double[] jumpTime;

    private int oppNo = 1;

    /// <summary>The intro step that is to come, from 1.</summary>
    public int IntroOppNo => oppNo;

    public bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    protected override bool IsDraggable => true;

    /// <summary>Passes over the step that is waiting.</summary>
    public virtual void ResetPosition()
    {
        shouldMove = false;
        challengeControllerInstance.CloseOptions();
        (Owner.LocalPosition, handObject.Active) = (Vector2.Zero, true);
        oppNo++;
    }

    public void CarryTo(Vector2 position) => Owner.Position = Constrain(position);

    protected override void PickUp()
    {
        (handObject.Active, shouldMove) = (false, true);
        effectManagerInstance.RememberHome(Owner);
        effectManagerInstance.SetLayerOfOption(Owner);
        grabOffset = Pointer.Position - Owner.Position;
    }

    /// <summary>It keeps to its rail, from its home to its target.</summary>
    protected override Vector2 Constrain(Vector2 position)
    {
        var (home, end) = (Owner.Parent!.Position, targetPosition.Position.Y);
        return home with { Y = Math.Clamp(position.Y, Math.Min(home.Y, end), Math.Max(home.Y, end)) };
    }

    protected override SceneObject? FindDropZone() => Touches(targetPosition) ? targetPosition : null;

    protected override void Drop(SceneObject? zone)
    {
        if (zone is null)
        {
            (Owner.LocalPosition, handObject.Active) = (Vector2.Zero, true);
            challengeControllerInstance.AcceptOptionInput();
            return;
        }
        challengeControllerInstance.PauseTimeline();
        Run(async () =>
        {
            await Delay(JumpDelay);
            challengeControllerInstance.JumpToSpecificTime(jumpTime[oppNo++ - 1]);
            Owner.LocalPosition = Vector2.Zero;
        });
    }
}
