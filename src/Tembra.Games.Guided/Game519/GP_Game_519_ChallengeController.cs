namespace Tembra.Games.Guided.Game519;

/// <summary>Each option holds a picture for every challenge, and a framed middle picture waits for its signal.</summary>
public sealed class GP_Game_519_ChallengeController : GuidedController
{
    public required SpriteRenderer middleSR;
    public required SpriteRenderer middleFrame;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleSprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 0,
            ShowsOnlyChallengeChild = true,
            GrowTime = 0,
            HintTime = 0.5,
        };

    public void FadeInMiddleSprite()
    {
        Fade(middleSR, 1);
        Fade(middleFrame, 1);
    }

    protected override SpriteRenderer FrameOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Mark).Picture();

    protected override void OnChallengeStarting(int challenge)
    {
        Blank(middleSR);
        Blank(middleFrame);
        (middleSR.Sprite, middleFrame.Sprite) = (middleSprites[challenge - 1], frameSprites[challenge - 1]);
    }
}
