namespace Tembra.Games.Challenge.Game535;

/// <summary>A right answer grows, and every right option gets a reward.</summary>
public sealed class Game_535_ChallengeController : SpecialPromptController
{
    private const double GrowTime = 0.2;
    private const double ShrinkTime = 0.1;

    public void PlayRandomRewardAnimation()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            PlayRewardAt(option.interactionObject.Position);
    }

    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, ShrinkTime);

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnCorrect(Answer answer)
    {
        PlayRandomRewardAnimation();
        Resize(answer.Object, Grown, GrowTime);
    }
}
