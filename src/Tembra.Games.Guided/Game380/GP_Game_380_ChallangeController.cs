using Tembra.Games.Guided.Sets.Enlarging;

namespace Tembra.Games.Guided.Game380;

/// <summary>Every challenge measures a toy, and the third also has a ruler. They fade with the options.</summary>
public sealed class GP_Game_380_ChallangeController : EnlargingController
{
    private const double FadeInTime = 0.35;

    public required SceneObject optionToWiggle;
    public required SceneObject ruler;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<SceneObject> toys;

    public void FadeInOptions() => FadeOptions(_ => true, FadeInTime, 1);

    public void FadeOutOptions()
    {
        FadeAllOptions(SkipFadeTime);
        Fade(toys[ChallengeId - 1], 0, SkipFadeTime);
        if (ChallengeId == ThirdChallenge)
            Fade(ruler, 0, SkipFadeTime);
    }

    public void WiggleOption() => Wiggles.Shake(optionToWiggle);

    protected override void FadeCorrectOptions() => FadeOutOptions();

    protected override void ClearOptions() => FadeOutOptions();
}
