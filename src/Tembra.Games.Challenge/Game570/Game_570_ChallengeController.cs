/*
 * Runs a tapped challenge in which the options take full scale at once when a challenge starts and
 * a right one is enlarged to Grown. The star points handed over in starsSegments are shaken
 * together by WiggleStarSegments, which the scene's timeline calls as a signal.
 */
namespace Tembra.Games.Challenge.Game570;

/// <summary>The right option is enlarged with its reward, and the timeline wiggles the points of a star.</summary>
public sealed class Game_570_ChallengeController : ChallengeTapController
{
    private const double QuickWiggle = 0.3;

    public required SceneObject[] starsSegments;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            CelebrationTrigger = "S_Celebration",
            SkipFadeTime = null,
        };

    public void WiggleStarSegments() => Array.ForEach(starsSegments, segment => Wiggles.Shake(segment));

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, QuickWiggle);

    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);
}
