namespace Tembra.App.Services.Records;

/// <summary>
/// A child's avatar as the backend stores it. Master ids name catalogue entries; the other ids are 0 until saved.
/// </summary>
public sealed class Avatar
{
    public int avatar_id;
    public int child_id;
    public int master_avatar_id;
    public int is_selected;
    public List<AvatarItem> avatarItem = [];

    public AvatarItem? getAvatarItemByMasterId(int id) => avatarItem.Find(item => item.master_avatar_item_id == id);

    /// <summary>The styles that the child has won, worn or not.</summary>
    public List<AvatarStyle> getAllRewardStyles()
    {
        var catalogue = dataController.masterAvatarCollection;
        return
        [
            .. avatarItem
                .SelectMany(item => item.avatarStyle)
                .Where(style => catalogue?.getMasterAvatarStyle(style.master_avatar_style_id)?.is_default_visible == 0),
        ];
    }
}

/// <summary>One wardrobe category of an avatar, with the styles that the child owns in it.</summary>
public sealed class AvatarItem
{
    public int avatar_item_id;
    public int avatar_id;
    public int master_avatar_item_id;
    public int is_selected;
    public List<AvatarStyle> avatarStyle = [];

    public AvatarStyle? getAvatarStyleByMasterId(int id) =>
        avatarStyle.Find(style => style.master_avatar_style_id == id);

    /// <summary>The worn style; the first one when none is marked.</summary>
    public AvatarStyle? getAvatarStyleSelected()
    {
        if (avatarStyle.Find(style => style.is_selected != 0) is { } worn)
            return worn;

        const string noneWorn = "Did not find any gear selected. Returning the zeroth element as selected";
        Settings.DebugLog(noneWorn, isError: true);
        AppLogs.Error(noneWorn);
        return avatarStyle.FirstOrDefault();
    }
}

public sealed class AvatarStyle
{
    public int avatar_style_id;
    public int avatar_item_id;
    public int master_avatar_style_id;
    public int is_selected;
    public List<AvatarSubStyle> avatarSubStyle = [];

    public AvatarSubStyle? getAvatarSubStyleSelected() => avatarSubStyle.Find(colour => colour.is_selected != 0);
}

/// <summary>A colour variant of a style.</summary>
public sealed class AvatarSubStyle
{
    public int avatar_sub_style_id;
    public int avatar_style_id;
    public int master_avatar_sub_style_id;
    public int is_selected;
}

/// <summary>All the avatars of one child; normally there is one.</summary>
public sealed class ChildAvatar
{
    public List<Avatar> avatar = [];

    public Avatar? getSelectedAvatar() => avatar.Find(one => one.is_selected != 0) ?? avatar.FirstOrDefault();

    public bool isRewardPresent() => avatar.Exists(one => one.getAllRewardStyles().Count > 0);
}
