namespace Tembra.Games.Guided.Game519;

/// <summary>Each option holds a picture for every challenge, and a framed middle picture waits for its signal.</summary>
public sealed class GP_Game_519_ChallengeController : GuidedController
{
    /// <summary>Its first child is its frame.</summary>
    public required SpriteRenderer middleSR;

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

    private SpriteRenderer MiddleFrame => middleSR.Owner.Children[0].Picture();

    public void FadeInMiddleSprite()
    {
        Fade(middleSR, 1);
        Fade(MiddleFrame, 1);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        Blank(middleSR);
        Blank(MiddleFrame);
        (middleSR.Sprite, MiddleFrame.Sprite) = (middleSprites[challenge - 1], frameSprites[challenge - 1]);
    }
}
