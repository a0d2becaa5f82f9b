namespace Tembra.App.Services.Records;

/// <summary>The catalogue of everything that an avatar can wear.</summary>
public sealed class MasterAvatarCollection
{
    public List<MasterAvatar> masterAvatars = [];

    private IEnumerable<MasterAvatarItem> Items => masterAvatars.SelectMany(avatar => avatar.masterAvatarItem);

    public MasterAvatarItem? getMasterAvatarItem(int masterAvatarItemId) =>
        Items.FirstOrDefault(item => item.id == masterAvatarItemId);

    public MasterAvatarStyle? getMasterAvatarStyle(int masterAvatarStyleId) =>
        Items.SelectMany(item => item.masterAvatarStyle).FirstOrDefault(style => style.id == masterAvatarStyleId);
}

public abstract class MasterAvatarProperty
{
    public int id;
    public string name = "";

    /// <summary>1 when every child can choose it, 0 when it has to be won.</summary>
    public int is_default_visible;
}

public sealed class MasterAvatar : MasterAvatarProperty
{
    public string avatar_icon = "";
    public List<MasterAvatarItem> masterAvatarItem = [];

    public MasterAvatarItem? getMasterAvatarItem(int id) => masterAvatarItem.Find(item => item.id == id);
}

/// <summary>A wardrobe category: 1 glasses, 2 hair, 3 shirts, 4 skin, 5 trousers, 6 shoes.</summary>
public sealed class MasterAvatarItem : MasterAvatarProperty
{
    public int master_avatar_id;
    public string avatar_item_icon = "";
    public int asset_index = -1;
    public List<MasterAvatarStyle> masterAvatarStyle = [];

    public MasterAvatarStyle? getMasterAvatarStyle(int id) => masterAvatarStyle.Find(style => style.id == id);

    public MasterAvatarStyle? getMasterAvatarStyleByAssetIndex(int asset_index) =>
        masterAvatarStyle.Find(style => style.asset_index == asset_index);

    /// <summary>The first style that comes in the colour. Blanks around either text are ignored; case counts.</summary>
    public MasterAvatarStyle? getMasterAvatarStyleByColorName(
        string colorName,
        out MasterAvatarSubStyle? masterAvatarSubStyle
    )
    {
        var style = masterAvatarStyle.Find(style => style.masterAvatarSubStyle.Exists(Matches));
        masterAvatarSubStyle = style?.masterAvatarSubStyle.Find(Matches);
        return style;

        bool Matches(MasterAvatarSubStyle colour) => colour.main_color.Trim() == colorName.Trim();
    }
}

/// <summary>One choice within a category.</summary>
public sealed class MasterAvatarStyle : MasterAvatarProperty
{
    public string avatar_style_icon = "";
    public int master_avatar_item_id;
    public int asset_index = -1;

    /// <summary>The ids of the categories that this style blocks while it is worn.</summary>
    public string blocked_master_avatar_item_id = "";
    public List<MasterAvatarSubStyle> masterAvatarSubStyle = [];

    /// <summary>The variant of that id, or else the first.</summary>
    public MasterAvatarSubStyle? getMasterAvatarSubStyle(int master_avatar_sub_style_id) =>
        masterAvatarSubStyle.Find(colour => colour.id == master_avatar_sub_style_id)
        ?? masterAvatarSubStyle.FirstOrDefault();

    public MasterAvatarSubStyle? getMasterAvatarSubStyleByColorName(string colorName) =>
        masterAvatarSubStyle.Find(colour =>
            colour.main_color.Trim().Equals(colorName, StringComparison.OrdinalIgnoreCase)
        );
}

/// <summary>One colour variant of a style.</summary>
public sealed class MasterAvatarSubStyle : MasterAvatarProperty
{
    public string avatar_sub_style_icon = "";
    public string main_color = "";
    public string highlight_color = "";
    public int master_avatar_style_id;
    public int asset_index = -1;
}
