using Tembra.Art.Children;

namespace Tembra.App.Avatars;

/// <summary>A look: colours as HTML colour texts, and the asset index of the style worn in each category.</summary>
public sealed class AvatarDataObject
{
    public string AvatarBodyColor = "White";
    public string AvatarHairMainColor = "Black";
    public string AvatarHairSubColor = "Black";
    public int AvatarHairstyle = 1;
    public int AvatarGlasses;
    public int AvatarShirt = 1;
    public int AvatarPant = 1;
    public int AvatarShoe = 1;

    /// <summary>The child's own hair, from when a hat took its place until a hair style is chosen again.</summary>
    private Hairstyle? underHat;

    private static AvatarDataObject? avatarData1;
    private static AvatarDataObject? avatarData2;

    /// <summary>The look that games show while an adult explores them without a child.</summary>
    public static AvatarDataObject AvatarData1 => avatarData1 ??= Default();

    /// <summary>The playing child's look. It is one object, so every rig sees a change to it.</summary>
    public static AvatarDataObject AvatarData2 => avatarData2 ??= Default();

    /// <summary>A fresh copy of what a new child starts from, and of what is worn where nothing else is.</summary>
    public static AvatarDataObject Default()
    {
        var starter = Wardrobe.Starter;
        return new AvatarDataObject
        {
            AvatarBodyColor = $"{starter.Skin}",
            AvatarHairMainColor = $"{starter.Hair}",
            AvatarHairSubColor = $"{starter.Highlights}",
            AvatarHairstyle = starter.Hairdo,
            AvatarGlasses = starter.Glasses,
            AvatarShirt = starter.Shirt,
            AvatarPant = starter.Pants,
            AvatarShoe = starter.Shoes,
        };
    }

    public void CopyFrom(AvatarDataObject other)
    {
        (AvatarBodyColor, AvatarHairMainColor, AvatarHairSubColor) = (
            other.AvatarBodyColor,
            other.AvatarHairMainColor,
            other.AvatarHairSubColor
        );
        (AvatarHairstyle, AvatarGlasses) = (other.AvatarHairstyle, other.AvatarGlasses);
        (AvatarShirt, AvatarPant, AvatarShoe) = (other.AvatarShirt, other.AvatarPant, other.AvatarShoe);
        underHat = other.underHat;
    }

    /// <summary>
    /// Puts on a catalogue style: hair in the given colour, or untinted without one; skin in its first.
    /// </summary>
    public void SetAvatarObj(MasterAvatarStyle style, MasterAvatarSubStyle? colour = null)
    {
        switch (style.Category)
        {
            case AvatarCategory.Skin:
                AvatarBodyColor =
                    (colour ?? style.masterAvatarSubStyle.FirstOrDefault())?.main_color ?? AvatarBodyColor;
                break;
            case AvatarCategory.Hair:
                underHat = Wardrobe.IsHat(style.asset_index) ? ToOutfit().OwnHair : null;
                AvatarHairstyle = style.asset_index;
                AvatarHairMainColor = colour?.main_color ?? Wardrobe.UnderHat.Main;
                AvatarHairSubColor = colour?.highlight_color ?? Wardrobe.UnderHat.Highlight;
                break;
            case AvatarCategory.Glasses:
                AvatarGlasses = style.asset_index;
                break;
            case AvatarCategory.Shirts:
                AvatarShirt = style.asset_index;
                break;
            case AvatarCategory.Pants:
                AvatarPant = style.asset_index;
                break;
            case AvatarCategory.Shoes:
                AvatarShoe = style.asset_index;
                break;
        }
    }

    public bool Wears(MasterAvatarStyle style) =>
        style.Category switch
        {
            AvatarCategory.Skin => style.masterAvatarSubStyle.Exists(tone =>
                tone.main_color.Trim() == AvatarBodyColor.Trim()
            ),
            AvatarCategory.Hair => style.asset_index == AvatarHairstyle,
            AvatarCategory.Glasses => style.asset_index == AvatarGlasses,
            AvatarCategory.Shirts => style.asset_index == AvatarShirt,
            AvatarCategory.Pants => style.asset_index == AvatarPant,
            AvatarCategory.Shoes => style.asset_index == AvatarShoe,
            _ => false,
        };

    /// <summary>The look as the artist sees it. A colour text that cannot be read keeps the earlier colour.</summary>
    public Outfit ToOutfit(Outfit? earlier = null)
    {
        earlier ??= Wardrobe.Starter;
        return new Outfit(
            Parse(AvatarBodyColor) ?? earlier.Skin,
            Parse(AvatarHairMainColor) ?? earlier.Hair,
            Parse(AvatarHairSubColor) ?? earlier.Highlights,
            AvatarHairstyle,
            AvatarGlasses,
            AvatarShirt,
            AvatarPant,
            AvatarShoe
        )
        {
            UnderHat = underHat,
        };
    }

    private static Color? Parse(string text) =>
        Color.TryParse(text, out var color) ? color
        : System.Drawing.Color.FromName(text.Trim()) is { IsKnownColor: true } named
            ? Color.FromBytes(named.R, named.G, named.B)
        : null;
}
