using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Guided.Game502;

/// <summary>The names under the two options of one challenge.</summary>
public sealed record WordImages(Sprite leftWord, Sprite rightWord);

/// <summary>
/// Each solid has its name beneath it. Signals light up a cube, dot a cone's point and bounce a sphere.
/// </summary>
public sealed class GP_Game_502_ChallengeController : SolidsController
{
    private const double HighlightTime = 4;
    private const double DotTime = 3;

    public required SpriteRenderer leftWordSR;
    public required SpriteRenderer rightWordSR;

    /// <summary>By challenge.</summary>
    public required WordImages[] wordsImages;
    public required SceneObject coneYellowDot;
    public required SpriteRenderer cubeHighlight;

    /// <summary>The cube as it is, and lit up.</summary>
    public required Sprite[] cubeHighlightImages;
    public required Animator bounceAnimator;

    public override PlayRules PlayRules { get; } = SolidsRules with { DemoOption = 1 };

    public void FadeInOptions() => FadeInAllOptionSprites();

    public void SphereBounce() => bounceAnimator.Enabled = true;

    public void HandleCubeHighlight()
    {
        cubeHighlight.Sprite = cubeHighlightImages[1];
        After(HighlightTime, () => cubeHighlight.Sprite = cubeHighlightImages[0]);
    }

    public void HandleConeYellowDot()
    {
        Fade(coneYellowDot, 1, QuickFade);
        After(DotTime, () => Fade(coneYellowDot, 0, QuickFade));
    }

    protected override void OnOptionsShown(int challenge) => UpdateWordImages();

    protected override void OnAnswer(Answer answer) => StopBouncing(bounceAnimator);

    private void UpdateWordImages() => (leftWordSR.Sprite, rightWordSR.Sprite) = wordsImages[ChallengeId - 1];
}
