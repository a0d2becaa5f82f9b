/*
 * Fades the first page in when challenge 1 starts, and swaps it for the second when the scene's
 * timeline signals ChangeTopSprite.
 */
using Tembra.Games.Guided.Sets.PressedPictures;

namespace Tembra.Games.Guided.Game625;

/// <summary>Two pages follow each other above the options.</summary>
public sealed class Override_GP_Game_625_ChallengeController : PressedPictureController
{
    public const int SecondPageChallenge = 3;
    private const double PageFadeTime = 0.5;

    /// <summary>By page.</summary>
    public required SpriteRenderer[] topImages;

    public void ChangeTopSprite()
    {
        Fade(topImages[0], 0, PageFadeTime);
        Fade(topImages[1], 1, PageFadeTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Later challenges leave the pages alone, so the first one stays until ChangeTopSprite is
        // called.
        if (challenge == 1)
            Fade(topImages[0], 1, PageFadeTime);
    }
}
