namespace Tembra.App.Avatars;

/// <summary>The categories of the wardrobe, by the ids and names of their items in the catalogue.</summary>
public enum AvatarCategory
{
    Glasses = 1,
    Hair = 2,
    Shirts = 3,
    Skin = 4,
    Pants = 5,
    Shoes = 6,
}

public static class AvatarCategories
{
    extension(MasterAvatarStyle style)
    {
        public AvatarCategory Category => (AvatarCategory)style.master_avatar_item_id;
    }
}
