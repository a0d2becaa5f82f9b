using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Treasure;

/// <summary>
/// A treasure in a hole. It can be carried to another, or out of them all.
/// </summary>
public sealed class Game_183_PlacedTresureInt : PlacedCopy
{
    private const float TapReach = 0.2f;

    private Vector2? pressedAt;

    /// <summary>The option that it was made from.</summary>
    private int objSeqID;

    private Game_183_ChallengeController challengeController => field ??= World.Find<Game_183_ChallengeController>()!;

    protected override void OnPress() =>
        pressedAt =
            StaticGameValues.CanClickGameOptions && challengeController.HoleOf(Thing) != HoleRowController.NoHole
                ? Pointer.Position
                : null;

    protected override void OnDrag()
    {
        if (!IsInHand && pressedAt is { } start && Vector2.Distance(start, Pointer.Position) > TapReach)
            PickUp();
        if (!IsInHand)
            return;
        StaticGameValues.StampTouch();
        Thing.Position = Pointer.Position;
    }

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        var game = challengeController;
        game.FadeOptionObject(1);
        game.SetVariablesBeforeAnswerCheck();
        game.Bury(objSeqID, Thing);
        if (game.IsRowFull || !game.IsButtonIn)
            return;
        game.PauseTimeline();
        game.ResetVerablesAfterDragDrop();
        game.PlayGoldButtonInOutAnimation(false);
    }

    protected override void OnCancel() => OnRelease();

    /// <summary>Time may run out while the treasure is held.</summary>
    protected override void OnLateUpdate()
    {
        if (IsInHand && !StaticGameValues.CanClickGameOptions)
            Thing.Destroy();
    }

    private void PickUp()
    {
        var (game, hole) = (challengeController, challengeController.HoleOf(Thing));
        pressedAt = null;
        if (hole == HoleRowController.NoHole || !StaticGameValues.CanClickGameOptions)
            return;
        (IsInHand, objSeqID) = (true, game.Lift(hole).Option);
        game.audioManagerInstance.PlayAudioClip(game.objPickupClip);
        game.FadeOptionObject(HoleRowController.Dimmed);
        Thing.Require<SortingGroup>().SortingLayer = SortingLayer.Foreground;
    }
}
