namespace Tembra.Games.Guided.Game374;

/// <summary>A number stands in the middle, and the right one of the two options beside it grows.</summary>
public sealed class GP_Game_374ChallengeController : GuidedTapController
{
    public required SpriteRenderer midNumSpriteRenderer;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> midNumSprites;

    protected override Mouths Mouths => Mouths.BySignal;
    protected override Cheer Cheer => Cheer.Plain | Cheer.Grow;
    protected override Reset Reset => Reset.BlankPictures | Reset.Show;
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwo;
    protected override bool RefreshesOptionsAtEnd => true;

    public void WiggleTopOption() => Wiggles.Shake(midNumSpriteRenderer.Owner);

    protected override void OnChallengeStarting(int challenge) =>
        (midNumSpriteRenderer.Sprite, midNumSpriteRenderer.Color) = (midNumSprites[challenge - 1], Color.White);

    protected override void OnSkip(int challenge) => Fade(midNumSpriteRenderer, 0, SkipFadeTime);
}
