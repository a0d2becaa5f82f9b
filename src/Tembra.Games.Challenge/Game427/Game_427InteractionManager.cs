namespace Tembra.Games.Challenge.Game427;

/// <summary>A brick with a weight, and with a shadow while it lies on something.</summary>
public sealed class Game_427InteractionManager : GameOption<Game_427ChallengeController>
{
    /// <summary>A brick has been picked up.</summary>
    public static event Action<SceneObject>? OnRemoveFromList;

    private bool wasInPlatform;

    public bool InThePlatform { get; set; }
    public required float WeightValueOfObj { get; init; }

    /// <summary>The stack that it belongs on, from 1.</summary>
    public required int PlatformPositionIndexNo { get; init; }

    protected override void PickUp()
    {
        wasInPlatform = InThePlatform;
        OnRemoveFromList?.Invoke(Owner);
        base.PickUp();
        Owner.HomeShadow().Active = false;

        // A brick that has left its stack has no place there to go back to.
        effectManagerInstance.initialObjPos = Game.RefTransforms[sequanceId];
    }

    protected override void Cancel()
    {
        if (!wasInPlatform)
        {
            base.Cancel();
            return;
        }
        Game.PutOnPlatform(Owner);
        Game.CorrectAnsReactionAfterDrag(Owner, sequanceId);
    }

    protected override void Drop(SceneObject? zone)
    {
        if (zone is null)
            Game.MoveObjToAPositionEx(Game.RefTransforms[sequanceId], Owner, setOppVariable: true);
        else
            base.Drop(zone);
    }
}
