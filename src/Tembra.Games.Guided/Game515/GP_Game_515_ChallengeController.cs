using Tembra.Games.Guided.Sets.MiddlePictures;

namespace Tembra.Games.Guided.Game515;

/// <summary>
/// Between two framed parts stands a robot, which shows what it wants and then wears what it was given.
/// </summary>
public sealed class GP_Game_515_ChallengeController : MiddleFrameController
{
    public required SpriteRenderer robotSR;
    public required SpriteRenderer robotAccessoriesSR;

    // By challenge.
    public required Sprite[] robot;

    public required Sprite[] robotAccessories;
    public required Sprite[] robotAfterCorrectAns;
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 1,
            SkipFadeTime = 0.35,
            HintTime = 0.5,
            GrowTime = 0,
        };

    public void ChangeRobotSprite() =>
        (robotSR.Sprite, robotAccessoriesSR.Sprite) = (robot[ChallengeId - 1], robotAccessories[ChallengeId - 1]);

    public void ChangeRobotSpriteAfterAnw() =>
        (robotSR.Sprite, robotAccessoriesSR.Sprite) = (robotAfterCorrectAns[ChallengeId - 1], null);
}
