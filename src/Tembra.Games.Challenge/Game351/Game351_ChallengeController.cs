namespace Tembra.Games.Challenge.Game351;

/// <summary>A right answer is highlighted, and the dimmed wrong ones come back before the next challenge.</summary>
public class Game351_ChallengeController : DimmingController
{
    protected override void OnCorrect(Answer answer) => answer.Object.Children[0].Active = true;

    protected override void FadeCorrectOptions() => FadeOptionsIn(true);
}
