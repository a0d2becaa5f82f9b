namespace Tembra.Games.Guided.Game169;

/// <summary>Keeps the options hidden as a challenge starts, and after it until the timeline shows them.</summary>
public sealed class GP_Game_169_ChallengeView : ChallengeView
{
    public override void InitNextChallenge()
    {
        foreach (var option in uniChallengeControllerInstance.Options)
            option.interactionObject.Active = false;
        uniChallengeControllerInstance.ResetInteractionOptionTapValue();
    }

    /// <summary>Remembering the green button as visible would bring it back while a slot is empty.</summary>
    public override void MaintainVisibilityOfOptionsAfterAnswerCheck(int optionIndex, bool shouldStayVisible) { }
}
