/*
 * Builds the categories once, when the class is first used, giving every style its id, its icon
 * and, for skin and hair, its colours. Clothes, Skin and Hair differ in how they choose these, and
 * meet in Icon, which puts off drawing until the picture is asked for. Ids are computed from
 * category and index, so changing either changes what the backend calls a style.
 */
using Tembra.App.Avatars;
using Tembra.Art.Children;
using Tembra.Art.Children.Clothes;
using Tembra.Server.Catalogue;

namespace Tembra.Hosting;

/// <summary>
/// The wardrobe as the local backend offers it: an id for every style and colour, and an icon for every style.
/// </summary>
internal static class WardrobeCatalogue
{
    private const int IconSide = 192;
    /// <summary>
    /// Category 2 with index 17 gives style 2017, so an index must stay below 1000 to keep out of
    /// the next category.
    /// </summary>
    private const int IdsPerCategory = 1000;
    /// <summary>
    /// Style 2017 has colours 20170 to 20179; an eleventh would take the first id of style 2018.
    /// </summary>
    private const int IdsPerStyle = 10;

    /// <summary>
    /// Devices keep an icon under its name for good, so icons that are drawn anew need another number.
    /// </summary>
    private const int Drawing = 3;

    /// <summary>The welcome game asks for its two hats by these ids.</summary>
    private static readonly Dictionary<int, int> WelcomeHatIds = new() { [8] = 50, [17] = 159 };

    /// <summary>
    /// Has to stay below WelcomeHatIds, which Hair reads while this initialiser runs.
    /// </summary>
    public static IReadOnlyList<WardrobeCategory> All { get; } =
    [
        Category(AvatarCategory.Skin, Wardrobe.SkinTones.Select(Skin)),
        Category(AvatarCategory.Hair, Wardrobe.Hair.Select(Hair)),
        Clothes(AvatarCategory.Glasses, Wardrobe.Glasses, DressingRoomArt.Glasses),
        Clothes(AvatarCategory.Shirts, Wardrobe.Shirts, index => ChildPortrait.Shirt(Model with { Shirt = index })),
        Clothes(AvatarCategory.Pants, Wardrobe.Pants, index => ChildPortrait.Pants(Model with { Pants = index })),
        Clothes(AvatarCategory.Shoes, Wardrobe.Shoes, index => ChildPortrait.Shoes(Model with { Shoes = index })),
    ];

    private static Outfit Model => Wardrobe.Starter;

    private static WardrobeCategory Category(AvatarCategory category, IEnumerable<WardrobeStyle> styles) =>
        new((int)category, $"{category}", [.. styles]);

    private static WardrobeCategory Clothes(
        AvatarCategory category,
        IEnumerable<Garment> garments,
        Func<int, Sprite> picture
    ) =>
        Category(
            category,
            garments.Select(garment => Style(IdOf(category, garment.Index), garment, () => picture(garment.Index)))
        );

    /// <summary>
    /// Places count from zero but indexes from one, so the first tone is style index 1. Its single
    /// colour uses the tone as both main colour and highlight.
    /// </summary>
    private static WardrobeStyle Skin(string tone, int place)
    {
        var (id, name) = (IdOf(AvatarCategory.Skin, place + 1), $"Skin tone {place + 1}");
        var icon = Icon(id, () => DressingRoomArt.SkinSwatch(Color.Hex(tone)));
        return new(id, name, place + 1, icon) { Colours = [new(id * IdsPerStyle, name, tone, tone)] };
    }

    private static WardrobeStyle Hair(Hairdo hair)
    {
        // Hairdos 8 and 17 take their fixed ids; others follow the usual sum.
        var id = WelcomeHatIds.GetValueOrDefault(hair.Index, IdOf(AvatarCategory.Hair, hair.Index));
        // A hairdo without colours is drawn on a model with UnderHat applied, and lists no
        // colours.
        var model = hair.HasColors ? Model : Wardrobe.UnderHat.On(Model);
        var colours = hair.HasColors ? Wardrobe.HairColors : [];
        return Style(id, hair, () => ChildPortrait.Hair(model with { Hairdo = hair.Index })) with
        {
            Blocks = hair.BlocksGlasses ? [(int)AvatarCategory.Glasses] : [],
            Colours =
            [
                .. colours.Select(
                    (colour, place) =>
                        new WardrobeColour(id * IdsPerStyle + place, colour.Name, colour.Main, colour.Highlight)
                ),
            ],
        };
    }

    private static WardrobeStyle Style(int id, Garment garment, Func<Sprite> picture) =>
        new(id, garment.Name, garment.Index, Icon(id, picture)) { IsReward = garment.IsReward };

    private static int IdOf(AvatarCategory category, int index) => (int)category * IdsPerCategory + index;

    private static ServedPicture Icon(int id, Func<Sprite> picture)
    {
        // Drawn at the first request and kept, so later requests get the same bytes and
        // simultaneous ones draw it once.
        var png = new Lazy<byte[]>(() =>
        {
            using var image = picture().ToImage(IconSide, IconSide);
            return ImageCodec.ToPng(image);
        });
        return new ServedPicture($"style-{id}-{Drawing}.png", () => png.Value);
    }
}
