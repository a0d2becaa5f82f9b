namespace Tembra.App.Framework.Rewards;

/// <summary>Plays rewards from the shared collection, less those that do not suit the game.</summary>
public sealed class AddressableRewardController : RewardPlayer
{
    public IReadOnlyList<RewardEffect> rewardHolderScriptable = RewardEffect.All;

    /// <summary>
    /// Chooses only among <see cref="RewardsToUse"/>; otherwise among all but <see cref="RewardsNotToUse"/>.
    /// </summary>
    public bool gameShouldContainSpecifiedRewards;

    public List<RewardEffect> RewardsToUse = [];
    public List<RewardEffect> RewardsNotToUse = [];

    public override IReadOnlyList<RewardEffect> InUseRewardList()
    {
        RewardEffect[] usable =
        [
            .. gameShouldContainSpecifiedRewards
                ? rewardHolderScriptable.Intersect(RewardsToUse)
                : rewardHolderScriptable.Except(RewardsNotToUse),
        ];
        if (usable.Length == 0 && rewardHolderScriptable.Count > 0)
            Log.Error(
                "List for playing animation is empty. RewardNotToUse List should not contain all animation names from scriptable reward list"
            );
        return usable;
    }

    // Reports a scene that has excluded everything before the first right answer would.
    protected override void OnStart() => InUseRewardList();
}
