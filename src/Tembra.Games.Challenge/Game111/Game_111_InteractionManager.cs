using static Tembra.Games.Challenge.Game111.Game_111_ChallengeController;

namespace Tembra.Games.Challenge.Game111;

/// <summary>The thing of one task, which is dragged or tapped. The door slides only along its rail.</summary>
public sealed class Game_111_InteractionManager : GameOption<Game_111_ChallengeController>
{
    public required bool dragableObj;

    /// <summary>Where her other hand was last while this one carried the part.</summary>
    private Vector2? otherHand;

    protected override bool IsDraggable => dragableObj;

    protected override bool TakesTap => !dragableObj && Owner.IsActive && StaticGameValues.CanClickGameOptions;

    /// <summary>The keyboard moves what it carries by itself, so the rail is kept to here.</summary>
    protected override void OnLateUpdate()
    {
        if (!shouldMove)
            return;
        Owner.Position = Constrain(Owner.Position);
        foreach (var touch in Pointer.Touches.Where(touch => touch.Finger != Pointer.Finger))
            otherHand = Camera.StageToWorld(touch.StagePosition);
    }

    /// <summary>A switch turns under the finger, which may then stay on it.</summary>
    public override void Press()
    {
        base.Press();
        if (sequanceId == Switch)
            Tap();
    }

    public override void Drag()
    {
        base.Drag();
        if (sequanceId == Door && IsBeingDragged && Game.IsDoorShut)
            Release();
    }

    /// <summary>All else is put in by hand, so a child may well pull the wrench up to the panel, too.</summary>
    public override void Release()
    {
        base.Release();
        if (sequanceId == Wrench && !Pointer.IsTap && Pointer.Position.Y > Owner.Require<HitArea>().Bounds.Max.Y)
            Tap();
    }

    /// <summary>The door may be shut by a tap, too.</summary>
    protected override void Cancel()
    {
        base.Cancel();
        if (!Pointer.IsTap)
            return;
        if (sequanceId == Door)
            Game.PushDoor();
        else
            Game.NoticeTap(sequanceId);
    }

    protected override void PickUp()
    {
        Owner.Require<TransformAnimation>().startAnim = false;
        otherHand = null;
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
            if (otherHand is { } place && Game.IsPlaceOfDuePart(place, Owner))
                Game.SubmitAfterDuePart(Owner, zone, sequanceId);
            else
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
