/*
 * Hides the poof object when a question is asked and, once the feedback is over, plays the clip
 * and shows the object, unless the game is demonstrating at that moment.
 */
namespace Tembra.Games.Guided.Game016;

/// <summary>A drag game in which a finished round goes poof.</summary>
public sealed class GP_Game_016_ChallengeController : GuidedDragController
{
    public required SceneObject poofObj;
    public required AudioClip poofClip;

    public override PlayRules PlayRules { get; } = PlayRules.GuidedDrag with { DemonstrationLands = true };

    protected override void OnQuestionAsked(int challenge) => poofObj.Active = false;

    protected override void OnFeedbackOver(int challenge)
    {
        if (IsDemonstrating)
            return;
        audioManagerInstance.PlayAudioClip(poofClip);
        poofObj.Active = true;
    }
}
