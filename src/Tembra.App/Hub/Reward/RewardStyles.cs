namespace Tembra.App.Hub.Reward;

/// <summary>The wardrobe styles that are won as rewards.</summary>
internal static class RewardStyles
{
    /// <summary>
    /// Every style that is not there from the start and that the avatar does not own, in catalogue order.
    /// </summary>
    public static List<MasterAvatarStyle> NotOwnedBy(Avatar avatar, MasterAvatarCollection? catalogue)
    {
        var owned = avatar
            .avatarItem.SelectMany(item => item.avatarStyle)
            .Select(style => style.master_avatar_style_id)
            .ToHashSet();
        return
        [
            .. from master in catalogue?.masterAvatars ?? []
            from item in master.masterAvatarItem
            from style in item.masterAvatarStyle
            where style.is_default_visible == 0 && !owned.Contains(style.id)
            select style,
        ];
    }

    /// <summary>A copy of the avatar that also owns the prizes of another record of the same child.</summary>
    public static Avatar WithPrizesOf(this Avatar avatar, Avatar? other)
    {
        var copy = Json.Copy(avatar);
        foreach (var owned in other?.avatarItem.SelectMany(item => item.avatarStyle) ?? [])
            if (
                dataController.masterAvatarCollection?.getMasterAvatarStyle(owned.master_avatar_style_id) is
                { is_default_visible: 0 } prize
            )
                GiveTo(copy, prize);
        return copy;
    }

    /// <summary>Adds a style as owned but not worn.</summary>
    public static void GiveTo(Avatar avatar, MasterAvatarStyle reward)
    {
        if (avatar.getAvatarItemByMasterId(reward.master_avatar_item_id) is not { } item)
            avatar.avatarItem.Add(
                item = new()
                {
                    avatar_id = avatar.avatar_id,
                    master_avatar_item_id = reward.master_avatar_item_id,
                    is_selected = 1,
                }
            );
        if (item.getAvatarStyleByMasterId(reward.id) is null)
            item.avatarStyle.Add(new() { avatar_item_id = item.avatar_item_id, master_avatar_style_id = reward.id });
    }
}
