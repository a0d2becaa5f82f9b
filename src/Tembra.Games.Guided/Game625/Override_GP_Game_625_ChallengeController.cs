using Tembra.Games.Sets.PressedPictures;

namespace Tembra.Games.Guided.Game625;

/// <summary>A picture for each option.</summary>
public sealed record OptionSpriteHolder(Sprite[] optionSprites);

/// <summary>Two pages follow each other above the options, and each has its own set of option pictures.</summary>
public sealed class Override_GP_Game_625_ChallengeController : PressedPictureController
{
    public const int SecondPageChallenge = 3;
    private const double PageFadeTime = 0.5;

    /// <summary>The picture in each option.</summary>
    public required SceneObject[] optionSprites;

    // By page.
    public required SpriteRenderer[] topImages;
    public required OptionSpriteHolder[] optionsSprites;

    protected override SceneObject[] OptionPictures => optionSprites;

    public void ChangeTopSprite()
    {
        Fade(topImages[0], 0, PageFadeTime);
        FadeInTopSprite(1);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (
            var (picture, sprite) in optionSprites.Zip(
                optionsSprites[challenge < SecondPageChallenge ? 0 : 1].optionSprites
            )
        )
            picture.Picture().Sprite = sprite;
        if (challenge == 1)
            FadeInTopSprite(0);
    }

    private void FadeInTopSprite(int index) => Fade(topImages[index], 1, PageFadeTime);
}
