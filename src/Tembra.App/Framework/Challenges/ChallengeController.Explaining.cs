namespace Tembra.App.Framework.Challenges;

// While an answer is explained, it is in view, whatever the game has done with it. The wrong ones stay beside it, pale,
// where the words compare.
public partial class ChallengeController
{
    private const float PaleMistake = 0.6f;
    private const double ReleaseTime = 0.3;

    /// <summary>Null in a game that has no moves to show.</summary>
    public IAnswerGuide? answerGuide;

    /// <summary>How visible the wrong options are while the right one is explained.</summary>
    private float OthersBesideAnswer => answerGuide?.NeedsOthers(ChallengeId) == true ? PaleMistake : 0;

    /// <summary>A signal of the section that follows a right answer: from now on it is explained.</summary>
    public void PresentAnswer()
    {
        if (IsLost || !HasAllCorrectAnswers)
            return;
        if (OthersBesideAnswer > 0)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, OthersBesideAnswer);
        answerGuide?.Present(ChallengeId);
    }

    /// <summary>
    /// A signal of the same section: the answer has been explained, and goes where the game takes it.
    /// </summary>
    public void ReleaseAnswer()
    {
        if (!IsLost)
            answerGuide?.Clear(ReleaseTime);
    }
}
