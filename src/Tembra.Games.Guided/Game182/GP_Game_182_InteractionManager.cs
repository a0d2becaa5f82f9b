namespace Tembra.Games.Guided.Game182;

/// <summary>An option that keeps still in the child's hand, and beckons again if it is let go over nothing.</summary>
public sealed class GP_Game_182_InteractionManager : GameOption<GP_Game_182_ChallengeController>
{
    /// <summary>
    /// The right number has been found, whichever car it is put on. Any other is wrong only on the car that waits for one:
    /// it may lie on its own, or belong to a later one.
    /// </summary>
    protected override SceneObject? FindDropZone()
    {
        if (Option is not { targetObjData: var cars } || Array.Find(cars, IsUnderFinger) is not { } car)
            return base.FindDropZone();
        return Option.IsCorrect || car.isCorrectTarget
            ? Array.Find(cars, place => place.isCorrectTarget)?.targetObject
            : null;
    }

    private static bool IsUnderFinger(TargetObjData car) => car.targetObject?.IsPulledOnto() == true;

    protected override void PickUp()
    {
        Game.Beckon(Owner, isOn: false);
        base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        if (zone is null)
            Game.Beckon(Owner, isOn: true);
        base.Drop(zone);
    }
}
