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

    protected override void OnUpdate()
    {
        targetObj?.Part(OptionPart.Mark).Active = shouldMove && Touches(targetObj);
        if (!shouldMove)
            targetObj = null;
    }
}
