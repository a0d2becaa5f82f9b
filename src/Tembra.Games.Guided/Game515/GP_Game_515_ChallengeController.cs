using Tembra.Games.Guided.Game512;

namespace Tembra.Games.Guided.Game515;

/// <summary>Between two framed parts stands a robot, which shows what it wants and then wears what it was given.</summary>
public sealed class GP_Game_515_ChallengeController : Override_GP_Game_512_ChallengeController
{
    public required SpriteRenderer robotSR;
    public required SpriteRenderer robotAccessoriesSR;

    // By challenge.
    public required Sprite[] robot;
    public required Sprite[] robotAccessories;
    public required Sprite[] robotAfterCorrectAns;

    protected override double? GrowTime => 0;
    public override PlayRules PlayRules { get; } = GPGame512Rules with { RefreshesOptionsAfterCorrect = false };

    public void ChangeRobotSprite() =>
        (robotSR.Sprite, robotAccessoriesSR.Sprite) = (robot[ChallengeId - 1], robotAccessories[ChallengeId - 1]);

    public void ChangeRobotSpriteAfterAnw() =>
        (robotSR.Sprite, robotAccessoriesSR.Sprite) = (robotAfterCorrectAns[ChallengeId - 1], null);
}
