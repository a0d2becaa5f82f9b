namespace Tembra.Games.Assessment.Sets.RisingOptions;

/// <summary>A further reference picture, and what it shows in each opportunity.</summary>
public sealed record ReferenceImageData(SceneObject MainRefImageObject, Sprite[] ObjectSprites);

/// <summary>
/// Shows the picture or pictures that each question refers to. It belongs beside the game's controllers.
/// </summary>
public sealed class ReferenceImageUpdation : Component
{
    private const double FadeOutTime = 0.2;

    public required SceneObject mainRefImageObject;
    public double mainRefImageObjectFadeDuration = 0.5;

    /// <summary>By opportunity. Without any, and beside further pictures, the main one stays as it is.</summary>
    public Sprite[] objectSprites = [];
    public ReferenceImageData[] referenceImageData = [];

    private bool areThereMultipleSprites => referenceImageData.Length > 0;
    private ChallengeController challengeController => Owner.Require<ChallengeController>();

    public void FadeReferenceImage() => FadeAll(0, FadeOutTime);

    protected override void OnEnable() => ChallengeController.OnInitNextChallenge += UpdateReferenceImage;

    protected override void OnDisable() => ChallengeController.OnInitNextChallenge -= UpdateReferenceImage;

    private void UpdateReferenceImage()
    {
        var index = challengeController.ChallengeId - 1;
        if (!areThereMultipleSprites && objectSprites.Length > 0)
            mainRefImageObject.Picture().Sprite = objectSprites[index];
        foreach (var (picture, sprites) in referenceImageData)
            picture.Picture().Sprite = sprites[index];
        FadeAll(1, mainRefImageObjectFadeDuration);
    }

    private void FadeAll(float alpha, double seconds)
    {
        foreach (var picture in referenceImageData.Select(data => data.MainRefImageObject).Append(mainRefImageObject))
            challengeController.Fade(picture, alpha, seconds);
    }
}
