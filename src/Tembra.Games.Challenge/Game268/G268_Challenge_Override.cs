namespace Tembra.Games.Challenge.Game268;

/// <summary>A tap game whose last challenge is dragged, and takes no touch until its question has been asked.</summary>
public sealed class G268_Challenge_Override : ChallengeController
{
    public const int DragChallenge = 5;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        OpenDraggedOptions(false);
    }

    protected override void OnQuestionAsked(int challenge) => OpenDraggedOptions(true);

    public void FadeOppObject() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    private void OpenDraggedOptions(bool open)
    {
        if (ChallengeId == DragChallenge)
            ManageOptionColliderActivation(open);
    }
}
