namespace Tembra.Games.Assessment.Game023;

/// <summary>Takes an option off its moving holder, and lights the target while the option is over it.</summary>
public sealed class Refresh_EE_Game_023_InteractionManager : GameOption<Refresh_EE_Game_023_ChallengeController>
{
    private SceneObject? targetObj;

    private SceneObject? Highlight => targetObj?.Part(OptionPart.Mark);

    protected override void PickUp()
    {
        base.PickUp();
        targetObj = Option?.targetObjData[0].targetObject;
        Game.zuvo.Enabled = false;
        Owner.Parent?.Get<Animator>()?.Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (targetObj is null)
            return;
        Highlight?.Active = shouldMove && Touches(targetObj);
        if (shouldMove)
            return;
        Game.zuvo.Enabled = true;
        targetObj = null;
    }
}
