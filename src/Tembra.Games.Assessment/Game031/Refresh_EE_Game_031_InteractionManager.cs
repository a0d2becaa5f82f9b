namespace Tembra.Games.Assessment.Game031;

/// <summary>An option that says its name when it is picked up, and lights the target while it is over it.</summary>
public sealed class Refresh_EE_Game_031_InteractionManager : GameOption<Refresh_EE_Game_031_ChallegeController>
{
    /// <summary>Set only while the option is carried.</summary>
    private SceneObject? targetObj;

    private Vector2 Middle => Owner.Require<HitArea>().Bounds.Center;

    private SceneObject Target => Game.Options[^1].targetObjData[0].targetObject!;

    protected override void PickUp()
    {
        Game.timeLineControllerInstance.Pause();
        base.PickUp();
        audioManagerInstance.PlayAudioClipForLipSync(Game.Clips.oppObjClip[sequanceId]);
        targetObj = Target;
    }

    /// <summary>What only touches the target's side is put down beside it.</summary>
    protected override SceneObject? FindDropZone() => IsGiven(Middle) ? Target : null;

    /// <summary>Right or wrong, it is taken there alike.</summary>
    protected override void Drop(SceneObject? zone) => base.Drop(zone ?? FindDropZone());

    protected override void OnUpdate()
    {
        targetObj?.Part(OptionPart.Mark).Active = shouldMove && IsOverTarget(Middle);
        if (!shouldMove)
            targetObj = null;
    }

    /// <summary>What is put to the two things above goes in as well.</summary>
    private bool IsGiven(Vector2 place) => IsOverTarget(place) || Game.IsAmongBubbles(place);

    private bool IsOverTarget(Vector2 place) => Target.Require<HitArea>().Contains(place);
}
