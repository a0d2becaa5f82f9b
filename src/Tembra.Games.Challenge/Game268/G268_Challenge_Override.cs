namespace Tembra.Games.Challenge.Game268;

/// <summary>A tap game whose last challenge is dragged, once its question has been asked.</summary>
public sealed class G268_Challenge_Override : ChallengeController
{
    public const int DragChallenge = 5;

    public bool IsAsked { get; private set; }

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        IsAsked = false;
    }

    protected override void OnQuestionAsked(int challenge) => IsAsked = true;

    public void FadeOppObject() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);
}
