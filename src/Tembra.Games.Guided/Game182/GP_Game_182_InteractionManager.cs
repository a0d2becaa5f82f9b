namespace Tembra.Games.Guided.Game182;

/// <summary>An option that keeps still in the child's hand, and beckons again if it is let go over nothing.</summary>
public sealed class GP_Game_182_InteractionManager : GameOption<GP_Game_182_ChallengeController>
{
    /// <summary>The right number has been found, whichever car it is put on.</summary>
    protected override SceneObject? FindDropZone() =>
        base.FindDropZone()
        ?? (
            Option is { IsCorrect: true, targetObjData: var cars }
            && Array.Exists(cars, car => car.targetObject?.IsPulledOnto() == true)
                ? Array.Find(cars, car => car.isCorrectTarget)?.targetObject
                : null
        );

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
