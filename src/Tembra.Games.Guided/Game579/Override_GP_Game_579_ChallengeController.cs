using Tembra.Games.Guided.Hinting;
using Tembra.Games.Guided.Game581;

namespace Tembra.Games.Guided.Game579;

/// <summary>Framed options with a picture in the middle, which each challenge loads unseen for the timeline to reveal.</summary>
public sealed class Override_GP_Game_579_ChallengeController : FramedHintController
{
    public required SpriteRenderer middleSR;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> middleSprites;

    public override PlayRules PlayRules { get; } = PlayRules.FramedHint with { DemoOption = 1 };

    protected override double PointingTime => 0.5;

    protected override double WrongWiggleTime => 0.3;

    protected override double HintWiggleTime => 0.65;

    public override void Celebrate() => ShowFrontAvatar();

    protected override void RevealOptions() { }

    public void ChangeMiddleSprite() => middleSR.Sprite = middleSprites[ChallengeId - 1];

    public void FadeInMiddleImage() => Fade(middleSR, 1);

    public void FadeOutMiddleImage() => Fade(middleSR, 0);

    protected override void OnOptionsShown(int challenge)
    {
        ChangeMiddleSprite();
        FadeOutMiddleImage();
    }

    protected override void OnSkip(int challenge) => FadeOutMiddleImage();
}
