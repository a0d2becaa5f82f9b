/*
 * Compares the assets of the lesson's pictures with those of the things a burst resembles, then
 * bars matching rewards from the reward players found in the world, so those must exist before the
 * call.
 */
namespace Tembra.Games.Kit.Life;

/// <summary>No reward throws about what the child looks at and counts, or there would seem to be more of it.</summary>
internal static class FittingRewards
{
    /// <summary>
    /// A burst without an entry here is never held back.
    /// </summary>
    private static readonly (Effect Burst, Thing[] Alike)[] Lookalikes =
    [
        (Fx.StarBurst, [Pictures.Star]),
        (Fx.Hearts, [Pictures.Heart]),
        (Fx.Balloons, [Pictures.Balloon]),
        (Fx.FlowerBurst, [Pictures.Flower, Pictures.Daisy, Pictures.Sunflower]),
    ];

    public static void Choose(IEnumerable<Sprite> lesson)
    {
        // One shared asset is enough for a match, so a lesson picture composed of several counts
        // too.
        var files = lesson.SelectMany(picture => picture.ListAssets()).ToHashSet();
        RewardEffect[] unfit =
        [
            .. RewardEffect.All.Where(reward =>
                Lookalikes.Any(pair =>
                    pair.Burst == reward.Particles && pair.Alike.Any(thing => files.Overlaps(thing.Sprite.ListAssets()))
                )
            ),
        ];
        // Inactive players are included, as they may be enabled later. One kind collects
        // exclusions, the other loses the entries themselves.
        foreach (var player in World.FindAll<RewardPlayer>(includeInactive: true))
            if (player is AddressableRewardController shared)
                shared.RewardsNotToUse.AddRange(unfit);
            else if (player is RewardController own)
                own.rewardsInfo.RemoveAll(info => unfit.Contains(info.Reward));
    }
}
