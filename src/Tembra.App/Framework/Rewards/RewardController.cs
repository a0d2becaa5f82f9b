namespace Tembra.App.Framework.Rewards;

/// <summary>A reward that a scene lists, and whether it may be chosen.</summary>
public sealed record RewardInfo(RewardEffect Reward, bool ShouldUse = true);

/// <summary>Plays rewards from the scene's own list.</summary>
public sealed class RewardController : RewardPlayer
{
    public List<RewardInfo> rewardsInfo = [.. RewardEffect.All.Select(reward => new RewardInfo(reward))];

    public override IReadOnlyList<RewardEffect> InUseRewardList() =>
        [.. rewardsInfo.Where(info => info.ShouldUse).Select(info => info.Reward)];
}
