namespace Tembra.Games.Assessment.Game031;

/// <summary>An option that says its name when it is picked up, and lights the target while it is over it.</summary>
public sealed class Refresh_EE_Game_031_InteractionManager : GameOption<Refresh_EE_Game_031_ChallegeController>
{
    /// <summary>Set only while the option is carried.</summary>
    private SceneObject? targetObj;

    protected override void PickUp()
    {
        Game.timeLineControllerInstance.Pause();
        base.PickUp();
        audioManagerInstance.PlayAudioClipForLipSync(Game.Clips.oppObjClip[sequanceId]);
        targetObj = Game.Options[^1].targetObjData[0].targetObject;
    }

    /// <summary>What only touches the target's side is put down beside it.</summary>
    protected override SceneObject? FindDropZone() => IsOver(base.FindDropZone());

    protected override void OnUpdate()
    {
        targetObj?.Part(OptionPart.Mark).Active = shouldMove && IsOver(targetObj) is not null;
        if (!shouldMove)
            targetObj = null;
    }

    private SceneObject? IsOver(SceneObject? target) =>
        target?.Require<HitArea>().Contains(Owner.Require<HitArea>().Bounds.Center) == true ? target : null;
}
