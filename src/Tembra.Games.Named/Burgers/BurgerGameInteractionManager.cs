/*
 * Lets the child drag a burger to an eater, or leave it lying if it is unrestricted. PickUp notes
 * the time, and Release uses it to tell a quick tap on a restricted burger from a drag. Drags go
 * to the base class, with the overrides here deciding path and drop zone; quick taps go to
 * StepTowards.
 */
namespace Tembra.Games.Named.Burgers;

/// <summary>
/// A burger. One that is restricted slides only up and down, and two quick taps also bring it to its eater.
/// </summary>
public sealed class BurgerGameInteractionManager : GameOption<BurgerGameChallengeController>
{
    private const double QuickTap = 0.3;

    public EInteractionMode interactionMode;

    private int ObjTapCount;
    private double touchStartTime;

    public enum EInteractionMode
    {
        NoRestriction,
        HorizontalRestricted,
    }

    protected override bool NeedsCarrying => base.NeedsCarrying && !IsQuickTap;

    protected override bool LiesAnywhere => !IsRestricted;
    private bool IsQuickTap => IsRestricted && Clock.Time - touchStartTime < QuickTap;
    private bool IsRestricted => interactionMode == EInteractionMode.HorizontalRestricted;

    /// <summary>Looked up by object, since the places in the list shift as burgers are eaten.</summary>
    private IEnumerable<SceneObject> Eaters =>
        Game.Options.LastOrDefault(option => option.interactionObject == Owner)
            ?.targetObjData.Select(target => target.targetObject!)
        ?? [];

    public override void Release()
    {
        if (!IsBeingDragged || !IsQuickTap)
        {
            base.Release();
            return;
        }
        shouldMove = false;
        LeaveLying();
        if (Eaters.FirstOrDefault() is { } eater)
            StepTowards(eater);
    }

    protected override void PickUp()
    {
        base.PickUp();
        (grabOffset, touchStartTime) = (Vector2.Zero, Clock.Time);
    }

    protected override Vector2 Constrain(Vector2 position) =>
        IsRestricted ? position with { X = Owner.Position.X } : position;

    /// <summary>
    /// Gives null when no eater is touched. Of several touched at once, the nearest one gets the
    /// burger.
    /// </summary>
    protected override SceneObject? FindDropZone() =>
        Eaters.Where(Touches).MinBy(eater => Vector2.DistanceSquared(eater.Position, Owner.Position));

    protected override void Drop(SceneObject? zone)
    {
        if (zone is not null || IsRestricted)
        {
            base.Drop(zone);
            return;
        }
        LeaveLying();
        // The negative growth shrinks the play area by half a target's size, so that a burger left
        // at the edge stays within reach.
        Owner.Position = Floor.Play.Grown(-Scenery.SmallestTarget / 2).Clamp(Owner.Position);
        Game.AcceptOptionInput();
    }

    private void StepTowards(SceneObject eater)
    {
        // From y -3.15 to an eater at 0.8 the gap is 3.95, so the first tap lifts the burger by
        // 1.975. The second puts it on the eater and has the answer checked. The count is not
        // reset here, so further taps move nothing.
        if (++ObjTapCount == 1)
            Owner.Position += Vector2.UnitY * Math.Abs(Owner.Position.Y - eater.Position.Y) / 2;
        else if (ObjTapCount == 2)
        {
            Owner.Position = eater.Position;
            Game.CheckForDDCorrectAnswer(Owner, eater, sequanceId);
        }
    }

    private void LeaveLying()
    {
        effectManagerInstance.ResetLayerOfOption(Owner);
        Owner.Scale = effectManagerInstance.initialObjScale;
    }
}
