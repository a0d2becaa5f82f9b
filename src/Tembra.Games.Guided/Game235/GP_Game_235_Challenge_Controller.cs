namespace Tembra.Games.Guided.Game235;

/// <summary>Options beside a middle picture that changes with every challenge.</summary>
public sealed class GP_Game_235_Challenge_Controller : GuidedTapController
{
    public required SpriteRenderer middleOption;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleOptionSprite;

    protected override Mouths Mouths => Mouths.FirstAtEnd | Mouths.GesturesAtEnd;

    protected override Reset Reset => Reset.BlankFadingSprites | Reset.Show;

    protected override bool RefreshesOptionsAfterCorrect => true;

    public void CorrectOptionFade() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    protected override void OnChallengeStarting(int challenge) =>
        (middleOption.Sprite, middleOption.Color) = (middleOptionSprite[challenge - 1], Color.White);

    protected override void OnSkip(int challenge) => Fade(middleOption, 0, SkipFadeTime);
}
