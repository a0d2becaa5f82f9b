namespace Tembra.Games.Challenge.Game137;

/// <summary>
/// One picture shows what each challenge is about. It comes with the options and goes after the right answer.
/// </summary>
public sealed class Game_137_OverrideScript : ChallengeController
{
    private const double FadeOutTime = 0.75;

    public SceneObject? mainRefImageObject;

    /// <summary>By challenge. Without any, the picture stays the same.</summary>
    public Sprite[] objectSprites = [];
    public required float mainRefImageObjectFadeDuration;

    public void FadeReferenceImage() => Fade(mainRefImageObject, 0, FadeOutTime);

    protected override void OnFeedbackOver(int challenge) => FadeReferenceImage();

    protected override void OnOptionsShown(int challenge) => UpdateReferenceImage();

    private void UpdateReferenceImage()
    {
        if (objectSprites.Length > 0)
            mainRefImageObject?.Picture().Sprite = objectSprites[ChallengeId - 1];
        Fade(mainRefImageObject, 1, mainRefImageObjectFadeDuration);
    }
}
