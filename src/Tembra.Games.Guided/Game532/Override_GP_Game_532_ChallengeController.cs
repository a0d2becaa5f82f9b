using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game532;

/// <summary>The options take each challenge's frame as they are revealed, and a new rocking hint replaces the last.</summary>
public sealed class Override_GP_Game_532_ChallengeController : HandLedController
{
    public required Sprite greenFrameSprite;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> oppFrameSprites;

    public override PlayRules PlayRules => PlayRules.HandLed;

    protected override Sprite RightFrame => greenFrameSprite;

    public override void FadeInAllOptions()
    {
        FadeInAllOptionSprites();
        ChangeFrame();
    }

    public void ChangeFrame() => SwitchFrames(oppFrameSprites[ChallengeId - 1]);

    public override void InfiniteWiggle(SceneObject obj)
    {
        StopInfiniteWiggle();
        base.InfiniteWiggle(obj);
    }

    protected override void FadeRemainingOptions(Answer answer) => FadeWrongOptions(answer.IsCorrect);
}
