namespace Tembra.Games.Challenge.Shared;

/// <summary>The wrong options dim to half for a right answer, and are whole again as its challenge ends. No mistake ends it.</summary>
public abstract class ReturningOptionsController : DimmingController
{
    private const double ReturnTime = 0.25;

    protected override bool MistakesEndChallenge => false;

    public void FadeSprites(bool tempIsCorrect) => FadeWrongAnswer(tempIsCorrect);

    protected override void FadeRemainingOptions(Answer answer) => FadeSprites(answer.IsCorrect);

    protected override void FadeCorrectOptions()
    {
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            FadeOptions(option => !option.IsCorrect, ReturnTime, 1);
    }
}
