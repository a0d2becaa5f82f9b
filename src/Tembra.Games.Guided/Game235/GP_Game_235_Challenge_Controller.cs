namespace Tembra.Games.Guided.Game235;

/// <summary>Options beside a middle picture that changes with every challenge.</summary>
public sealed class GP_Game_235_Challenge_Controller : GuidedController
{
    public required SpriteRenderer middleOption;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleOptionSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            Reset = Reset.BlankFadingSprites | Reset.Show,
            RefreshesOptionsAfterCorrect = true,
        };

    public void CorrectOptionFade() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    protected override void OnChallengeStarting(int challenge) =>
        (middleOption.Sprite, middleOption.Color) = (middleOptionSprite[challenge - 1], Color.White);

    protected override void OnAnswerSeen(int challenge) => Fade(middleOption, 0, SkipFadeTime);
}
