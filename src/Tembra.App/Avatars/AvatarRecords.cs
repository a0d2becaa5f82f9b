namespace Tembra.App.Avatars;

/// <summary>Turns a look into the record that the backend stores, and back.</summary>
public static class AvatarRecords
{
    private const int MasterAvatarId = 1;

    /// <summary>In the order of the saved record and of the dressing room's buttons.</summary>
    public static IReadOnlyList<AvatarCategory> Categories { get; } =
    [
        AvatarCategory.Skin,
        AvatarCategory.Hair,
        AvatarCategory.Glasses,
        AvatarCategory.Shirts,
        AvatarCategory.Pants,
        AvatarCategory.Shoes,
    ];

    /// <summary>The styles of a category, in catalogue order.</summary>
    public static IReadOnlyList<MasterAvatarStyle> Styles(
        this MasterAvatarCollection catalogue,
        AvatarCategory category
    ) => catalogue.masterAvatars.FirstOrDefault()?.getMasterAvatarItem((int)category)?.masterAvatarStyle ?? [];

    /// <summary>The record that names the worn style of each category. One that the catalogue lacks is left out.</summary>
    public static Avatar ToRecord(this AvatarDataObject look, int childId, MasterAvatarCollection catalogue) =>
        new()
        {
            child_id = childId,
            master_avatar_id = MasterAvatarId,
            is_selected = 1,
            avatarItem =
            [
                .. Categories
                    .Select(category => catalogue.Styles(category).FirstOrDefault(look.Wears))
                    .OfType<MasterAvatarStyle>()
                    .Select(style => ItemOf(style, ColourOf(look, style))),
            ],
        };

    /// <summary>Becomes the look of a saved avatar, with the default look's style wherever that names none.</summary>
    public static void ReadRecord(this AvatarDataObject look, Avatar record, MasterAvatarCollection catalogue)
    {
        look.CopyFrom(AvatarDataObject.Default());
        foreach (var item in record.avatarItem.Where(item => item.avatarStyle.Count > 0))
        {
            var worn = item.getAvatarStyleSelected()!;
            if (catalogue.getMasterAvatarStyle(worn.master_avatar_style_id) is { } style)
                look.SetAvatarObj(
                    style,
                    style.getMasterAvatarSubStyle(worn.getAvatarSubStyleSelected()?.master_avatar_sub_style_id ?? 0)
                );
        }
    }

    private static MasterAvatarSubStyle? ColourOf(AvatarDataObject look, MasterAvatarStyle style) =>
        style.Category switch
        {
            AvatarCategory.Skin => style.getMasterAvatarSubStyleByColorName(look.AvatarBodyColor.Trim()),
            AvatarCategory.Hair => style.getMasterAvatarSubStyleByColorName(look.AvatarHairMainColor),
            _ => null,
        };

    private static AvatarItem ItemOf(MasterAvatarStyle style, MasterAvatarSubStyle? colour)
    {
        var worn = new AvatarStyle { master_avatar_style_id = style.id, is_selected = 1 };
        if (colour is not null)
            worn.avatarSubStyle.Add(new AvatarSubStyle { master_avatar_sub_style_id = colour.id, is_selected = 1 });
        return new AvatarItem
        {
            master_avatar_item_id = style.master_avatar_item_id,
            is_selected = 1,
            avatarStyle = [worn],
        };
    }
}
