namespace Tembra.Games.Challenge.Sets.Driving;

/// <summary>
/// A game whose two buttons stay for the whole drive. The wrong one only pales while a stuck child sees the right one.
/// </summary>
public abstract class DrivingController : ChallengeController
{
    private const float Paled = 0.3f;

    protected override void ClearMistakes() => FadeOptions(button => !button.IsCorrect, SkipFadeTime, Paled);

    protected override void ClearOptions() => FadeOptions(_ => true, SkipFadeTime, 1);
}
