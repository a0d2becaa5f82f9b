/*
 * Lets a star be dragged over several targets while at most one of them is lit. Each look drops
 * the targets that are no longer touched, adds new ones at the end and picks between the first
 * two. The pick is kept in collidingObj, which is both the lit target and the one that a drop will
 * use. Mouse and keyboard share this through DragPart.
 */
namespace Tembra.Games.Challenge.Game555;

/// <summary>
/// A star that shrinks in the hand, and lights up the nearer of the first two targets that it touches.
/// </summary>
public sealed class Game_555InteractionManager : InteractionManager
{
    private const float HeldSize = 0.52f;

    /// <summary>The targets that it touches, in the order in which it came to them.</summary>
    private readonly List<TargetObjData> MultipleObjectList = [];

    private TargetObjData[] Targets => challengeControllerInstance.Options[0].targetObjData;

    public void DragPart()
    {
        MultipleObjectList.RemoveAll(target => !Touches(target.targetObject));
        MultipleObjectList.AddRange([
            .. Targets.Except(MultipleObjectList).Where(target => Touches(target.targetObject)),
        ]);
        // It clears collidingObj as well as the lights, so it has to run before the new pick.
        unHighlightAllObjects();
        // At distances 1.2 and 0.9 the second is lit, and a tie also goes to the second. A third
        // target has to wait until one of these two is left.
        if (MultipleObjectList is [var first, var second, ..])
            ManageHighlights(DistanceTo(first) < DistanceTo(second) ? 0 : 1);
        else if (MultipleObjectList.Count == 1)
            ManageHighlights(0);
    }

    public override void Drag()
    {
        if (IsBeingDragged)
            DragPart();
        base.Drag();
    }

    protected override void PickUp()
    {
        base.PickUp();
        MultipleObjectList.Clear();
        Owner.Scale = new Vector2(HeldSize);
    }

    protected override SceneObject? FindDropZone()
    {
        // Looking again makes the drop count where the star is now, not where it was at the last
        // drag.
        DragPart();
        return collidingObj;
    }

    protected override void Drop(SceneObject? zone)
    {
        unHighlightAllObjects();
        base.Drop(zone);
    }

    private static void Light(TargetObjData target, bool isLit) =>
        target.targetObject!.Highlight().Active = target.spriteObject!.Highlight().Active = isLit;

    private float DistanceTo(TargetObjData target) => Vector2.Distance(Owner.Position, target.targetObject!.Position);

    private void ManageHighlights(int index)
    {
        collidingObj = MultipleObjectList[index].targetObject;
        Light(MultipleObjectList[index], true);
    }

    private void unHighlightAllObjects()
    {
        collidingObj = null;
        Array.ForEach(Targets, target => Light(target, false));
    }
}
