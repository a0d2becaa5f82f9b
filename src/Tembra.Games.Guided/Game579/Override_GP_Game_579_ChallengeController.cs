namespace Tembra.Games.Guided.Game579;

/// <summary>Framed options with a picture in the middle, which each challenge loads unseen for the timeline to reveal.</summary>
public sealed class Override_GP_Game_579_ChallengeController : GuidedController
{
    public required SpriteRenderer middleSR;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> middleSprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 1,
            PointingTime = 0.5,
            WiggleTime = 0.3,
            HintTime = 0.65,
            RevealsOptions = false,
        };

    public void ChangeMiddleSprite() => middleSR.Sprite = middleSprites[ChallengeId - 1];

    public void FadeInMiddleImage() => Fade(middleSR, 1);

    public void FadeOutMiddleImage() => Fade(middleSR, 0);

    protected override void OnOptionsShown(int challenge)
    {
        ChangeMiddleSprite();
        FadeOutMiddleImage();
    }

    protected override void OnAnswerSeen(int challenge) => FadeOutMiddleImage();
}
