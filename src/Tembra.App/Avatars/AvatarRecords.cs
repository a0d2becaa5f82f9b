using Tembra.Art.Children;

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

    /// <summary>
    /// The record that names the worn style of each category, and the child's own hair under a hat. One that the
    /// catalogue lacks is left out.
    /// </summary>
    public static Avatar ToRecord(this AvatarDataObject look, int childId, MasterAvatarCollection catalogue)
    {
        var items = Categories
            .Select(category => catalogue.Styles(category).FirstOrDefault(look.Wears))
            .OfType<MasterAvatarStyle>()
            .Select(style => ItemOf(style, ColourOf(look, style)))
            .ToList();
        if (Wardrobe.IsHat(look.AvatarHairstyle) && OwnHair(look.ToOutfit().OwnHair, catalogue) is { } hair)
            items.Find(item => item.master_avatar_item_id == (int)AvatarCategory.Hair)?.avatarStyle.Add(hair);
        return new()
        {
            child_id = childId,
            master_avatar_id = MasterAvatarId,
            is_selected = 1,
            avatarItem = items,
        };
    }

    /// <summary>Becomes the look of a saved avatar, with the default look's style wherever that names none.</summary>
    public static void ReadRecord(this AvatarDataObject look, Avatar record, MasterAvatarCollection catalogue)
    {
        look.CopyFrom(AvatarDataObject.Default());
        foreach (var category in Categories)
            if (!look.TryWear(record.getAvatarItemByMasterId((int)category), catalogue))
                Settings.DebugLog(
                    $"Did not find the avatar gear for index {(int)category} : {GearName(category)}",
                    isError: true
                );
    }

    /// <summary>
    /// Skin needs its tone, and hair the colour that it names, if any; without them nothing is put on.
    /// </summary>
    private static bool TryWear(this AvatarDataObject look, AvatarItem? item, MasterAvatarCollection catalogue)
    {
        if (item is not { avatarStyle.Count: > 0 })
            return false;
        var worn = item.getAvatarStyleSelected()!;
        if (catalogue.getMasterAvatarStyle(worn.master_avatar_style_id) is not { } style)
            return false;
        var named = worn.getAvatarSubStyleSelected();
        var colour = named is null ? null : style.getMasterAvatarSubStyle(named.master_avatar_sub_style_id);
        var needsColour =
            style.Category == AvatarCategory.Skin || (style.Category == AvatarCategory.Hair && named is not null);
        if (needsColour && colour is null)
            return false;
        if (style.Category == AvatarCategory.Hair && Wardrobe.IsHat(style.asset_index))
            look.WearOwnHair(item, catalogue);
        look.SetAvatarObj(style, colour);
        return true;
    }

    /// <summary>Owned but not worn. Null for hair of which no more is known than that it is dark.</summary>
    private static AvatarStyle? OwnHair(Hairstyle hair, MasterAvatarCollection catalogue) =>
        catalogue.Styles(AvatarCategory.Hair).FirstOrDefault(style => style.asset_index == hair.Hairdo) is { } style
        && style.masterAvatarSubStyle.Find(one => Color.TryParse(one.main_color, out var main) && main == hair.Color)
            is { } colour
            ? StyleOf(style, colour, isWorn: false)
            : null;

    /// <summary>
    /// Puts on the coloured hair that the child had last, so that it shows under the hat that follows.
    /// </summary>
    private static void WearOwnHair(this AvatarDataObject look, AvatarItem item, MasterAvatarCollection catalogue)
    {
        foreach (var owned in item.avatarStyle)
            if (
                owned.getAvatarSubStyleSelected() is { } named
                && catalogue.getMasterAvatarStyle(owned.master_avatar_style_id) is { } hair
                && hair.getMasterAvatarSubStyle(named.master_avatar_sub_style_id) is { } colour
            )
                look.SetAvatarObj(hair, colour);
    }

    private static string GearName(AvatarCategory category) =>
        category switch
        {
            AvatarCategory.Skin or AvatarCategory.Glasses => $"{category}",
            AvatarCategory.Shirts => "Shirt",
            _ => $"{category}".ToLowerInvariant(),
        };

    private static MasterAvatarSubStyle? ColourOf(AvatarDataObject look, MasterAvatarStyle style) =>
        style.Category switch
        {
            AvatarCategory.Skin => style.getMasterAvatarSubStyleByColorName(look.AvatarBodyColor.Trim()),
            AvatarCategory.Hair => style.getMasterAvatarSubStyleByColorName(look.AvatarHairMainColor),
            _ => null,
        };

    private static AvatarItem ItemOf(MasterAvatarStyle style, MasterAvatarSubStyle? colour) =>
        new()
        {
            master_avatar_item_id = style.master_avatar_item_id,
            is_selected = 1,
            avatarStyle = [StyleOf(style, colour, isWorn: true)],
        };

    private static AvatarStyle StyleOf(MasterAvatarStyle style, MasterAvatarSubStyle? colour, bool isWorn) =>
        new()
        {
            master_avatar_style_id = style.id,
            is_selected = isWorn ? 1 : 0,
            avatarSubStyle = colour is null ? [] : [new() { master_avatar_sub_style_id = colour.id, is_selected = 1 }],
        };
}
