/*
 * Runs a card game whose two sides each hold one frame for every round. Fading in the options also
 * swaps in the current round's frames.
 */
namespace Tembra.Games.Guided.Game152;

/// <summary>A card game with a frame on either side.</summary>
public sealed class GP_Game_152Audit_ChallengeController : GuidedController
{
    public required SceneObject leftObj;
    public required SceneObject rightObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            DemoOption = 0,
            Mouths = Mouths.Alternate | Mouths.GesturesAtEnd,
        };

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        ActivateDeactivateFrame();
    }

    public void ActivateDeactivateFrame()
    {
        // The frames are children of each side, picked by challenge number.
        leftObj.ShowOnly(leftObj.InRound(ChallengeId));
        rightObj.ShowOnly(rightObj.InRound(ChallengeId));
    }

    protected override void OnChallengeStarting(int challenge)
    {
        HideMarks(_ => true);
        FadeCurrentFrames();
    }

    /// <summary>
    /// Ends a half-given double answer, so its marks and state don't reach the next round. A game
    /// without the handler skips this.
    /// </summary>
    protected override void OnLost(int challenge) => Owner.Get<GP_Game_152_DoubleAnswerHandler>()?.EndOpportunity();
}
