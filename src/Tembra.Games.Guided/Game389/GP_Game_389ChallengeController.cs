namespace Tembra.Games.Guided.Game389;

/// <summary>A signal shows the picture in the middle, and it fades when its challenge is over.</summary>
public sealed class GP_Game_389ChallengeController : GuidedTapController
{
    public required SpriteRenderer spriteRendererMiddleImage;

    protected override Mouths Mouths => Mouths.FirstAtEnd | Mouths.GesturesAtEnd;
    protected override Reset Reset => Reset.BlankFadingSprites | Reset.Show;
    protected override WrongWiggle WrongWiggle => WrongWiggle.WithFeedback;

    public void FadeInMiddleOption() => Fade(spriteRendererMiddleImage, 1, 0);

    public void WiggleOppOptions(int index) => OptionWiggle(index);

    protected override void OnChallengeEnding(int challenge) => Fade(spriteRendererMiddleImage, 0);

    protected override void OnSkip(int challenge) => Fade(spriteRendererMiddleImage, 0, SkipFadeTime);
}
