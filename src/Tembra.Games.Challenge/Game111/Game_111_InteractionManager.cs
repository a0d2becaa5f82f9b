using static Tembra.Games.Challenge.Game111.Game_111_ChallengeController;

namespace Tembra.Games.Challenge.Game111;

/// <summary>The thing of one task, which is dragged or tapped. The door slides only along its rail.</summary>
public sealed class Game_111_InteractionManager : GameOption<Game_111_ChallengeController>
{
    public required bool dragableObj;

    protected override bool IsDraggable => dragableObj;

    protected override bool TakesTap => !dragableObj && Owner.IsActive && StaticGameValues.CanClickGameOptions;

    /// <summary>The keyboard moves what it carries by itself, so the rail is kept to here.</summary>
    protected override void OnLateUpdate()
    {
        if (shouldMove)
            Owner.Position = Constrain(Owner.Position);
    }

    /// <summary>All else is put in by hand, so a child may well pull the wrench up to the panel, too.</summary>
    public override void Release()
    {
        base.Release();
        if (sequanceId == Wrench && !Pointer.IsTap && Pointer.Position.Y > Owner.Require<HitArea>().Bounds.Max.Y)
            Tap();
    }

    protected override void PickUp()
    {
        Owner.Require<TransformAnimation>().startAnim = false;
        base.PickUp();
        if (sequanceId != Door)
            grabOffset = Vector2.Zero;
    }

    protected override Vector2 Constrain(Vector2 position) =>
        sequanceId == Door ? Vector2.Clamp(position, Game.DoorOpen, Game.DoorClosed) : position;

    protected override SceneObject? FindDropZone() =>
        Game.optionInfoHolderForEachChallenge[sequanceId].taragetObject is var slot && Touches(slot) ? slot : null;

    protected override void Drop(SceneObject? zone)
    {
        if (sequanceId != Door)
        {
            Game.CheckTrayObjSubmission(Owner, zone, sequanceId);
            return;
        }
        var released = Owner.Position;
        effectManagerInstance.PutDown(Owner);
        Owner.Position = released;
        Game.CheckDoorInteraction(isAutoComplete: false);
    }

    protected override void SubmitTap()
    {
        Game.SetVariablesBeforeAnswerCheck();
        if (sequanceId == Wrench)
            Game.CheckWrenchInteraction(isAutoComplete: false);
        else if (sequanceId == Switch)
            Game.CheckSwitchInteraction(Owner, isAutoComplete: false);
        else
            Game.CheckCheckMarkIntraction(Owner, isAutoComplete: false);
    }
}
