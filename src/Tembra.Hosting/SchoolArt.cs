using SkiaSharp;
using Tembra.Art.Children;
using Tembra.Art.Things;
using Tembra.Server.Catalogue;

namespace Tembra.Hosting;

/// <summary>The pictures that classes and schools can choose, and the faces of the demonstration children.</summary>
internal static class SchoolArt
{
    private const int Side = 320;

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

    public static SchoolPictures All =>
        new(Emblems("class", Mascots), Emblems("school", Buildings), [.. Pupils.Select((_, place) => Portrait(place))]);

    private static ServedPicture[] Emblems(string kind, string[] things) =>
        [
            .. things.Select(
                (thing, place) =>
                    OnGround($"{kind}-{thing}.png", place, EmblemArea, () => Sprite.Svg(Thing.FileOf(thing), Side))
            ),
        ];

    private static ServedPicture Portrait(int place) =>
        OnGround(
            $"pupil_image_{place + 1}.png",
            place,
            PortraitArea,
            () =>
            {
                var (skin, hairColor, hairdo) = Pupils[place];
                var outfit = Wardrobe.Starter with
                {
                    Skin = Color.Hex(Wardrobe.SkinTones[skin]),
                    Hairdo = hairdo,
                    Shirt = place + 1,
                };
                return ChildPortrait.Whole(Wardrobe.HairColors[hairColor].On(outfit));
            }
        );

    private static ServedPicture OnGround(string name, int place, SKRect area, Func<Sprite> subject) =>
        new(
            name,
            () =>
            {
                using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
                surface.Canvas.Clear(Color.Hex(Grounds[place % Grounds.Length]));
                subject().Draw(surface.Canvas, area);
                using var image = surface.Snapshot();
                return ImageCodec.ToPng(image);
            }
        );
}
