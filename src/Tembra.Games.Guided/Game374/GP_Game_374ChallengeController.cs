namespace Tembra.Games.Guided.Game374;

/// <summary>A number stands in the middle, and the right one of the two options beside it grows.</summary>
public sealed class GP_Game_374ChallengeController : GuidedController
{
    public required SpriteRenderer midNumSpriteRenderer;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> midNumSprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAtEnd = true,
        };

    public void WiggleTopOption() => Wiggles.Shake(midNumSpriteRenderer.Owner);

    protected override void OnChallengeStarting(int challenge) =>
        midNumSpriteRenderer.Sprite = midNumSprites[challenge - 1];
}
