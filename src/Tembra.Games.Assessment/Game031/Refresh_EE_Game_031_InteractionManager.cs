namespace Tembra.Games.Assessment.Game031;

/// <summary>An option that says its name when it is picked up, and lights the target while it is over it.</summary>
public sealed class Refresh_EE_Game_031_InteractionManager : GameOption<Refresh_EE_Game_031_ChallegeController>
{
    /// <summary>Set only while the option is carried.</summary>
    private SceneObject? targetObj;

    private Vector2 Middle => Owner.Require<HitArea>().Bounds.Center;

    private SceneObject Target => Game.Options[^1].targetObjData[0].targetObject!;

    /// <summary>Puts it in without a hand, for a child who has done so before she could.</summary>
    public void GoIn()
    {
        PickUp();
        shouldMove = false;
        Game.SetVariablesBeforeAnswerCheck();
        Drop(Target);
    }

    public override void Release()
    {
        if (!StaticGameValues.CanClickGameOptions && !Pointer.IsTap && IsGiven(Pointer.Position))
            Game.Keep(this);
        base.Release();
    }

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
    private bool IsGiven(Vector2 place) => IsOverTarget(place) || IsAmongBubbles(place);

    private bool IsOverTarget(Vector2 place) => Target.Require<HitArea>().Contains(place);

    /// <summary>Also beside them, where a third would be.</summary>
    private bool IsAmongBubbles(Vector2 place) =>
        Array.Exists(
            Game.middleRenderer,
            picture =>
                picture.Owner.Parent!.Picture().Bounds is var bubble
                && Math.Abs(place.Y - bubble.Center.Y) < bubble.Height / 2
                && Math.Abs(place.X - bubble.Center.X) < 1.5f * bubble.Width
        );
}
