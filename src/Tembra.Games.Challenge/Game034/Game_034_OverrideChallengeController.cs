/*
 * Adds a guiding hand and a second phase to the socket game. Dragging opens with AllowDrag; once
 * both kinds are complete, CheckDraggedItems closes it and moves the timeline on to the question.
 */
using Tembra.Games.Sets.SocketMachine;

namespace Tembra.Games.Challenge.Game034;

/// <summary>The child fills the sockets with balls and stars in any order, and is then asked about them.</summary>
public sealed class Game_034_OverrideChallengeController : SocketsController
{
    /// <summary>Holds the moving hand.</summary>
    public required SceneObject tutorialHand;

    protected override bool HasActivity => canDragItem && !draggingDone;

    public override void AllowDrag()
    {
        base.AllowDrag();
        tutorialHand.Hand().Active = true;
    }

    public override void PlayMessagePrompt()
    {
        // Before the sockets are full, the message is the order to drag; afterwards it is the
        // base's.
        if (draggingDone)
        {
            base.PlayMessagePrompt();
            return;
        }
        this.PlayFrom(beforeDragPromptTiming[opportunityCount]);
    }

    /// <summary>
    /// Picking up a piece switches off the whole hand object, so each setup switches it on again,
    /// with the hand itself waiting for AllowDrag.
    /// </summary>
    protected override void SocketSetup()
    {
        base.SocketSetup();
        (tutorialHand.Hand().Active, tutorialHand.Active) = (false, true);
    }

    protected override void CheckDraggedItems()
    {
        if (!HasEnoughBalls || !HasEnoughStars)
            return;
        (draggingDone, canDragItem) = (true, false);
        this.ContinueAt(afterDragContinueTimings[opportunityCount]);
        Celebrate();
    }
}
