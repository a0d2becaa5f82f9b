/*
 * Runs the filling of sockets that comes before each question. The timeline's sections call in to
 * allow dragging and show the hands; a drop leads to a check of the counts, which stops the
 * dragging and continues the timeline at the round's next section. In rounds with two phases this
 * happens twice, first for the balls and then for the stars, which are locked until their turn.
 * The timing arrays are indexed by the zero-based round.
 */
using Tembra.Games.Sets.SocketMachine;

namespace Tembra.Games.Guided.Game034;

/// <summary>
/// The child fills sockets with balls and stars before each question: in the second and third round the balls first,
/// and otherwise in any order.
/// </summary>
public sealed class GP_Game_034_OverrideController : SocketsController
{
    private const float LockedAlpha = 0.5f;

    public required SceneObject[] starsofSecond;
    public required SceneObject[] starsofThird;

    // By round.
    public required double[] beforeBALLDragPromptTiming;
    public required double[] afterBALLDragContinueTimings;
    public required double[] beforeSTARDragPromptTiming;

    public required SceneObject tutorialHandForBall;
    public required SceneObject tutorialHandForStar;

    private bool ballsDraggingDone;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    protected override bool HasActivity => canDragItem && !draggingDone;

    private bool IsTwoPhase => HasTwoPhases(opportunityCount);

    /// <summary>
    /// Zero-based, so 1 and 2 are the second and third round.
    /// </summary>
    public static bool HasTwoPhases(int opportunity) => opportunity is 1 or 2;

    public override void QuestionFinished()
    {
        // The first round is demonstrated: its sockets are filled up to the round's counts and
        // dragging is marked as done, so that later prompts are those of the question.
        if (opportunityCount == 0)
        {
            foreach (var socket in ballsInSocket.Take(ballCount[0]).Concat(starsInSocket.Take(starCount[0])))
                Fill(socket);
            (canDragItem, draggingDone) = (false, true);
        }
        base.QuestionFinished();
    }

    public void AllowBallDrag() => AllowDrag();

    /// <summary>
    /// Allows the same as for balls; what keeps the kinds apart is the locking of the stars in
    /// ShowTutorial.
    /// </summary>
    public void AllowStarDrag() => AllowDrag();

    public void ShowBallDragTutorial() => ShowTutorial(tutorialHandForBall, starsAreFree: false);

    public void ShowStarDragTutorial() => ShowTutorial(tutorialHandForStar, starsAreFree: true);

    public override void PlayMessagePrompt()
    {
        if (draggingDone)
        {
            base.PlayMessagePrompt();
            return;
        }
        var prompts =
            !IsTwoPhase ? beforeDragPromptTiming
            : ballsDraggingDone ? beforeSTARDragPromptTiming
            : beforeBALLDragPromptTiming;
        this.PlayFrom(prompts[opportunityCount]);
    }

    protected override void SocketSetup()
    {
        base.SocketSetup();
        ballsDraggingDone = false;
        // The outer object is active but the hand within it is not, so nothing shows until a
        // tutorial turns the inner one on.
        foreach (var hand in (SceneObject[])[tutorialHandForBall, tutorialHandForStar])
            (hand.Hand().Active, hand.Active) = (false, true);
    }

    private void ShowTutorial(SceneObject hand, bool starsAreFree)
    {
        hand.Hand().Active = true;
        if (!IsTwoPhase)
            return;
        // Covers the stars of both two-phase rounds, whichever is being played. Locked stars are
        // dimmed and their drag component is off, so that the balls must go first.
        foreach (var star in starsofSecond.Concat(starsofThird))
        {
            Fade(star.Part(OptionPart.Picture), starsAreFree ? 1 : LockedAlpha, QuickFade);
            star.Require<GP_Game_034_DragDrop>().Enabled = starsAreFree;
        }
    }

    protected override void CheckDraggedItems()
    {
        // The complete case is tested first, so the last star ends the round rather than the ball
        // phase. The flag in the other case keeps each later star from sending the timeline back
        // to the start of the star phase.
        if (HasEnoughBalls && HasEnoughStars)
        {
            draggingDone = true;
            FinishPhase(afterDragContinueTimings);
            if (!IsTwoPhase)
                Celebrate();
        }
        else if (IsTwoPhase && HasEnoughBalls && !ballsDraggingDone)
        {
            ballsDraggingDone = true;
            FinishPhase(afterBALLDragContinueTimings);
        }
    }

    private void FinishPhase(double[] continuations)
    {
        // Stops dragging while the next instruction or question is spoken; a later section allows
        // it again.
        canDragItem = false;
        this.ContinueAt(continuations[opportunityCount]);
        ShowFrontAvatar();
    }
}
