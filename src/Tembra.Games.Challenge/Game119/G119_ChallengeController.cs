namespace Tembra.Games.Challenge.Game119;

/// <summary>The usual tap game, with a signal that clears the options away.</summary>
public sealed class G119_ChallengeController : ChallengeController
{
    public void FadeAllOptions() => FadeAllOptions(FadeSpeed);
}
