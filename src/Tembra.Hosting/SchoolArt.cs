/*
 * Describes square PNG pictures by name and draws each one when its delegate is called. Emblems
 * and portraits both go through OnGround, which paints a coloured ground and then the subject. A
 * picture's place in its list decides its ground and, for a portrait, the child's looks, so
 * reordering a list changes the pictures behind it.
 */
using SkiaSharp;
using Tembra.Art.Children;
using Tembra.Art.Children.Clothes;
using Tembra.Art.Things;
using Tembra.Server.Catalogue;

namespace Tembra.Hosting;

/// <summary>
/// The pictures that classes and schools can choose, and the drawn faces of children without a photo.
/// </summary>
internal static class SchoolArt
{
    private const int Side = 320;

    /// <summary>
    /// Skin tones with an index below this may have any of the first five hair colours in Imagined;
    /// the rest have the first two.
    /// </summary>
    private const int LightSkinTones = 3;
    private const int DarkHairColors = 2;
    private const int NaturalHairColors = 5;

    /// <summary>
    /// Left, top, right and bottom, not width and height: a square of 232 with a margin of 44 on
    /// every side.
    /// </summary>
    private static readonly SKRect EmblemArea = new(44, 44, 276, 276);

    /// <summary>Larger than the picture, so that a whole child shows as head and shoulders.</summary>
    private static readonly SKRect PortraitArea = SKRect.Create(-5, 4, 330, 432);

    private static readonly string[] Grounds =
    [
        "#FFE3A8",
        "#BFE8F7",
        "#D3F0C0",
        "#FBD3E0",
        "#DCD4FA",
        "#FFD6B8",
        "#BFF0E4",
    ];

    /// <summary>
    /// Each name picks the drawing and becomes part of the file name, as in "class-owl.png".
    /// </summary>
    private static readonly string[] Mascots =
    [
        "ladybug",
        "turtle",
        "butterfly",
        "owl",
        "fox",
        "whale",
        "bee",
        "panda",
        "rainbow",
        "sunflower",
        "rocket",
        "star",
    ];

    private static readonly string[] Buildings = ["school", "house", "tree", "castle"];

    /// <summary>The demonstration school's children, in the order in which the backend lists them.</summary>
    private static readonly (int Skin, int HairColor, int Hairdo)[] Pupils =
    [
        (1, 2, 2),
        (4, 0, 1),
        (8, 1, 6),
        (0, 4, 5),
        (5, 1, 10),
        (2, 1, 1),
        (7, 0, 3),
        (0, 3, 12),
        (4, 0, 15),
        (3, 2, 5),
        (2, 1, 9),
        (9, 1, 16),
    ];

    /// <summary>More than most classes have children.</summary>
    private const int Portraits = 48;

    /// <summary>
    /// Builds new descriptions on each call, but draws nothing.
    /// </summary>
    public static SchoolPictures All =>
        new(
            Emblems("class", Mascots),
            Emblems("school", Buildings),
            [.. Enumerable.Range(0, Portraits).Select(Portrait)]
        );

    private static ServedPicture[] Emblems(string kind, string[] things) =>
        [
            .. things.Select(
                (thing, place) =>
                    OnGround($"{kind}-{thing}.png", place, EmblemArea, () => Sprite.Svg(Thing.FileOf(thing), Side))
            ),
        ];

    private static ServedPicture Portrait(int place) =>
        OnGround($"pupil-{place + 1}.png", place, PortraitArea, () => ChildPortrait.Whole(Look(place)));

    private static Outfit Look(int place)
    {
        // Skin and hair colour are positions in the wardrobe's lists, whereas the hairdo is a
        // garment's own Index.
        var (skin, hairColor, hairdo) = place < Pupils.Length ? Pupils[place] : Imagined(place);
        // Glasses go to places 12, 16, 20 and so on. Dividing by 4 makes these 3, 4, 5, so they
        // step through the glasses one by one. Pupils from the table have none.
        var outfit = Wardrobe.Starter with
        {
            Skin = Color.Hex(Wardrobe.SkinTones[skin]),
            Hairdo = hairdo,
            Shirt = Offered(Wardrobe.Shirts, place),
            Glasses = place >= Pupils.Length && place % 4 == 0 ? Offered(Wardrobe.Glasses, place / 4) : 0,
        };
        return Wardrobe.HairColors[hairColor].On(outfit);
    }

    /// <summary>Steps of different lengths through the wardrobe, so that no two children are alike.</summary>
    private static (int Skin, int HairColor, int Hairdo) Imagined(int place)
    {
        // Steps of three reach every tone only while the number of tones is not a multiple of
        // three. At place 13, a light skin gets hair colour 13 % 5 = 3, a darker one 13 % 2 = 1.
        var skin = 3 * place % Wardrobe.SkinTones.Count;
        return (
            skin,
            place % (skin < LightSkinTones ? NaturalHairColors : DarkHairColors),
            Offered(Wardrobe.Hair.Where(hair => hair.HasColors), 7 * place)
        );
    }

    /// <summary>Counts round and round through what need not be won.</summary>
    private static int Offered(IEnumerable<Garment> garments, int place)
    {
        // At least one garment must not be a reward, or the remainder below divides by zero. The
        // result is the garment's Index, which can differ from its position in this filtered list.
        var offered = garments.Where(garment => !garment.IsReward).ToList();
        return offered[place % offered.Count].Index;
    }

    private static ServedPicture OnGround(string name, int place, SKRect area, Func<Sprite> subject) =>
        new(
            name,
            () =>
            {
                using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
                // Seven grounds repeat, so place 9 gets the third. Clearing covers the whole
                // surface and so has to come before the subject.
                surface.Canvas.Clear(Color.Hex(Grounds[place % Grounds.Length]));
                subject().Draw(surface.Canvas, area);
                using var image = surface.Snapshot();
                return ImageCodec.ToPng(image);
            }
        );
}
