namespace Tembra.Games.Challenge.Game004;

/// <summary>
/// An option whose shadow is hidden while it is held. A right one may also be given to the reflection, or be joined to the
/// other one, which then goes along.
/// </summary>
public sealed class Game_004_Refresh_InteractionManager : GameOption<Game_004_Refresh_ChallengeController>
{
    protected override void PickUp()
    {
        Owner.HomeShadow().Active = false;
        base.PickUp();
    }

    protected override SceneObject? FindDropZone() =>
        Touches(Game.suitcase) || (Option!.IsCorrect && Game.mirror.IsPulledOnto()) || Joined is not null
            ? FreePlace
            : null;

    protected override void Drop(SceneObject? zone)
    {
        var other = Joined;
        Owner.HomeShadow().Active = zone is null;
        base.Drop(zone);
        other?.GoAlong();
    }

    private SceneObject? FreePlace =>
        Option!
            .targetObjData.Select(target => target.targetObject!)
            .Where(target => target.Active)
            .MinBy(target => Vector2.DistanceSquared(target.Position, Owner.Position));

    /// <summary>The other right one, if this is right, too, and has been brought to it.</summary>
    private Game_004_Refresh_InteractionManager? Joined =>
        Game
            .Options.Where(option => option is { IsCorrect: true, tappedOnce: false } && option != Option)
            .Select(option => option.interactionObject)
            .FirstOrDefault(other => Option!.IsCorrect && other.IsPulledOnto())
            ?.Get<Game_004_Refresh_InteractionManager>();

    private void GoAlong()
    {
        effectManagerInstance.PickUp(Owner);
        Drop(FreePlace);
    }
}
