using Tembra.Games.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game139;

/// <summary>One framed middle picture serves every challenge. Signals bring it and the options in.</summary>
public sealed class GP_Game_139_ChallengeController : FadingMiddleController
{
    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> middleImages;
    public required SpriteRenderer middleImageRenderer;
    public required SpriteRenderer middleFrameRenderer;

    protected override float WrongOptionAlpha => 0;
    protected override IEnumerable<SpriteRenderer> Middle => [middleImageRenderer, middleFrameRenderer];

    public void FadeInMiddleImage() => FadeMiddle(1);

    protected override void OnChallengeStarting(int challenge)
    {
        FadeAllOptions(FadeSpeed);
        middleImageRenderer.Sprite = middleImages[challenge - 1];
        base.OnChallengeStarting(challenge);
    }
}
