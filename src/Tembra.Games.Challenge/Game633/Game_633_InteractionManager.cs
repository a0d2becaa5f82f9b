/*
 * Handles the pointer in two phases, told apart by Game.endGameIsActive. While sorting, presses
 * and releases go to the base class, and each drag step relights the board through
 * ShowNearestSlots. In the ending, Press and Release move a ribbon themselves and give it to
 * Wrenli if it touches her.
 */
namespace Tembra.Games.Challenge.Game633;

/// <summary>A header to tap, a thing to sort, or a ribbon, which stays wherever it is let go.</summary>
public sealed class Game_633_InteractionManager : GameOption<Game_633_ChallengeController>
{
    protected override bool TakesTap => IsTappable && StaticGameValues.CanClickGameOptions && !Game.challengeCompleted;

    public override void Drag()
    {
        base.Drag();
        ShowNearestSlots();
    }

    /// <summary>
    /// Called from Drag and from the keyboard's CarryTo, hence the check that the thing is really
    /// being dragged.
    /// </summary>
    public void ShowNearestSlots()
    {
        if (!IsBeingDragged || Game.endGameIsActive)
            return;
        if (FindDropZone() is null)
            Game.board.TurnOffAllHighLights();
        else
            Game.HighlightEmptySlots(Owner);
    }

    public override void Press()
    {
        if (!Game.endGameIsActive)
        {
            base.Press();
            return;
        }
        // A ribbon already given has its collider off, so it cannot be picked up again.
        if (!IsDraggable || !Owner.Require<Collider>().Enabled)
            return;
        shouldMove = true;
        effectManagerInstance.SetLayerOfOption(Owner);
        grabOffset = Pointer.Position - Owner.Position;
    }

    public override void Release()
    {
        if (!Game.endGameIsActive)
        {
            base.Release();
            return;
        }
        // shouldMove is false if Press refused the ribbon or MoveAllRibbonsAuto took it away
        // meanwhile; letting go then gives nothing.
        if (shouldMove && World.FindByName(RibbonCeremony.Wrenli) is { } wrenli && Touches(wrenli))
            Game.ceremony.EndGameTransformation(wrenli, Owner);
        shouldMove = false;
    }

    protected override void SubmitTap() => Game.CheckForHeaderAudioClip(Owner);

    /// <summary>Brushing a neighbour in the tray is no answer.</summary>
    protected override bool CountsAsDropZone(SceneObject other) => Option?.IndexOfTarget(other) >= 0;

    protected override void Drop(SceneObject? zone)
    {
        Game.board.TurnOffAllHighLights();
        base.Drop(zone);
    }
}
