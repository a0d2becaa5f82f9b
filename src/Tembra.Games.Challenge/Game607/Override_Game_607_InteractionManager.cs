namespace Tembra.Games.Challenge.Game607;

/// <summary>
/// A piece of a puzzle. Of the places that it touches, it goes to the nearest one that is still free for it.
/// </summary>
public sealed class Override_Game_607_InteractionManager : InteractionManager
{
    private IEnumerable<SceneObject?> MultipleObjectList =>
        Option!
            .targetObjData.Where(target => target.isCorrectTarget)
            .Select(target => target.targetObject)
            .Where(Touches);

    protected override SceneObject? FindDropZone() =>
        MultipleObjectList.MinBy(place => Vector2.DistanceSquared(place!.Position, Owner.Position))
        ?? base.FindDropZone();
}

/// <summary>A piece of the free play. It stays where it is put down, on top of all that were put down before.</summary>
public sealed class Game_607_EndOptionInteraction : GameOption<Override_Game_607_ChallengeController>
{
    /// <summary>The child has made it part of a picture.</summary>
    public bool IsUsed { get; private set; }

    protected override bool LiesAnywhere => true;

    public override void Release()
    {
        if (!IsBeingDragged)
            return;
        (shouldMove, IsUsed) = (false, true);
        Game.AcceptFreePicture();
        Game.SetDown(Owner, Owner.Position);
        Owner.Require<SortingGroup>().Order = ++Game.OverallIndexNumber;
    }

    protected override Vector2 Constrain(Vector2 position) =>
        Vector2.Clamp(position, Screen.Bounds.Min, Screen.Bounds.Max);
}
