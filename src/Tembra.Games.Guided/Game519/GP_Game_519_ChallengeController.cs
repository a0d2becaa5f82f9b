namespace Tembra.Games.Guided.Game519;

/// <summary>The picture in the middle has a frame that changes with the options' own.</summary>
public sealed class GP_Game_519_ChallengeController : GuidedController
{
    public required SpriteRenderer middleFrame;

    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 0,
            ShowsOnlyChallengeChild = true,
            GrowTime = 0,
            HintTime = 0.5,
        };

    protected override SpriteRenderer FrameOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Mark).Picture();

    protected override void OnChallengeStarting(int challenge) => middleFrame.Sprite = frameSprites[challenge - 1];
}
