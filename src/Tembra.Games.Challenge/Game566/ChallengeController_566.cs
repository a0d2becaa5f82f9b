/*
 * Enlarges a right option at once and puts all options back to normal size when they are next
 * shown. PlayRewardsOnMonster stands apart from the answers and runs when the scene's timeline
 * signals it.
 */
namespace Tembra.Games.Challenge.Game566;

/// <summary>The right option is enlarged with its reward, and the timeline can reward the two monsters too.</summary>
public sealed class ChallengeController_566 : ChallengeTapController
{
    public required SceneObject orangeMonsterPos;
    public required SceneObject blueMonsterPos;
    public float offsetForRewardsSpawn = 2;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            SkipFadeTime = 0.5,
            ThirdWrongAnswer = null,
        };

    /// <summary>
    /// Positions are read at the time of the call, and each reward starts offsetForRewardsSpawn
    /// units above its monster.
    /// </summary>
    public void PlayRewardsOnMonster()
    {
        PlayRewardAt(orangeMonsterPos.Position + Vector2.UnitY * offsetForRewardsSpawn);
        PlayRewardAt(blueMonsterPos.Position + Vector2.UnitY * offsetForRewardsSpawn);
    }

    protected override void OnOptionsShown(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);
}
