namespace Tembra.Games.Challenge.Game605;

/// <summary>The child may touch each thing as they count it, and then taps how many there are.</summary>
public sealed class Game_605_ChallengeController : ChallengeTapController
{
    /// <summary>By challenge, the parent of the things to count.</summary>
    public required SceneObject[] countingObjects;

    public override PlayRules PlayRules { get; } = PlayRules.QuietSkip;

    public override void Celebrate() => ShowFrontAvatar();

    public void CountingOptionInteraction(bool onoff)
    {
        foreach (var thing in countingObjects[ChallengeId - 1].Children)
            thing.Require<Collider>().Enabled = onoff;
    }

    public void FadeOptions() => ShowSpriteImmediately(0);

    protected override void OnChallengeEnding(int challenge) =>
        Game_605_SparkleManager.SPARKLEMANAGER_INSTANCE?.DestroyAllSparkles();

    /// <summary>The timeline brings the options to their size once the things have been shown.</summary>
    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.Parent!.Scale = Vector2.Zero;
        CountingOptionInteraction(false);
    }
}
