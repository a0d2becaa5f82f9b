namespace Tembra.Games.Sets.MiddlePictures;

/// <summary>A guided card game with one picture in the middle, which changes with every challenge.</summary>
public class MiddlePictureController : GuidedController
{
    public required SpriteRenderer middleImage;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> middleImages;

    public override PlayRules PlayRules => PlayRules.Card;

    /// <summary>Whether the picture fades in as a challenge starts, and out after a right answer's feedback.</summary>
    protected virtual bool FadesMiddleByItself => true;

    public void FadeInMiddleOption() => Fade(middleImage, 1);

    public void FadeOutMiddleOption() => Fade(middleImage, 0);

    protected override void OnFeedbackOver(int challenge)
    {
        if (FadesMiddleByItself)
            FadeOutMiddleOption();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        middleImage.Sprite = middleImages[challenge - 1];
        if (FadesMiddleByItself)
            FadeInMiddleOption();
    }
}
