namespace Tembra.Games.Challenge.Game420;

/// <summary>An option that is tapped if it says so, and otherwise dragged in the last challenge.</summary>
public sealed class Game_420_InteractionManager : InteractionManager
{
    /// <summary>The option is answered by a tap.</summary>
    public bool opp5optionselection;

    /// <summary>What kind of challenge it was at the last press.</summary>
    private GameCategory questionType;

    protected override bool IsDraggable => questionType == GameCategory.DragDrop && !opp5optionselection;
    protected override bool IsTappable => opp5optionselection;

    public override void Press()
    {
        questionType =
            challengeControllerInstance.ChallengeId == Game_420_ChallengeController.Pictures
                ? GameCategory.DragDrop
                : GameCategory.OptionSelection;
        base.Press();
    }

    /// <summary>Input stays open, so that the next picture can be fetched at once.</summary>
    public override void Release()
    {
        if (!IsBeingDragged)
            return;
        shouldMove = false;
        Drop(FindDropZone());
    }
}
