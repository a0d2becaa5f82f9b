namespace Tembra.Games.Challenge.Game016;

/// <summary>
/// An option that grows and shows its mark while it hangs from the pointer, and lights the target that it is over.
/// </summary>
public sealed class Game_016_OverrideScript : InteractionManager
{
    private const float Growth = 1.1f;

    private float ScaledDown = 1;

    private float ScaledUp => Growth * ScaledDown;

    /// <summary>The first target of the game's very first option, in every challenge.</summary>
    private SceneObject targetObject =>
        challengeControllerInstance.challengeInfoHolder[0].optionInfoHolder[0].targetObjData[0].targetObject!;

    public override void Press()
    {
        if (!shouldMove)
            ScaledDown = Owner.Scale.X;
        base.Press();
    }

    public override void Release()
    {
        bool isOverNothing = FindDropZone() is null;
        base.Release();
        (Owner.Part(OptionPart.Mark).Active, Owner.Scale) = (false, new Vector2(ScaledDown));
        if (isOverNothing)
            targetObject.Highlight().Active = false;
    }

    protected override void PickUp()
    {
        base.PickUp();
        (Owner.Part(OptionPart.Mark).Active, Owner.Scale, grabOffset) = (true, new Vector2(ScaledUp), Vector2.Zero);
    }

    public override void Drag()
    {
        base.Drag();
        LightTarget();
    }

    protected override void OnUpdate() => LightTarget();

    private void LightTarget()
    {
        if (IsBeingDragged)
            targetObject.Highlight().Active = Touches(targetObject);
    }
}
