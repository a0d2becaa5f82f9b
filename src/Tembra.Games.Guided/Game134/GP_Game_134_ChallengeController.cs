using Tembra.Games.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game134;

/// <summary>Every challenge has a middle picture of its own, which a signal brings in.</summary>
public sealed class GP_Game_134_ChallengeController : FadingMiddleController
{
    /// <summary>By challenge.</summary>
    public required IReadOnlyList<SpriteRenderer> middleImages;

    protected override float WrongOptionAlpha => effectManagerInstance.fadeValue;
    protected override IEnumerable<SpriteRenderer> Middle => [middleImages[ChallengeId - 1]];

    public void FadeInOptionSprite() => FadeMiddle(1);
}
