/*
 * Defines each layer of the child once, then lists the layers from back to front for either view.
 * A layer joins drawings, filed under labels, to functions that read from an Outfit which label to
 * show and which tint to use. The helpers at the end build the common kinds: skin, garments, hair,
 * and hair that changes under a hat. CreateLibrary turns the result into sprites. Static fields
 * are set in the order they are written, so boxes must stay above the layers and layers above the
 * lists that hold them.
 */
using SkiaSharp;
using Tembra.Art.Characters;
using Tembra.Art.Children.Clothes;
using Tembra.Art.Sketching;

namespace Tembra.Art.Children;

/// <summary>The layers that a child is made of, and the order in which they lie.</summary>
public static class ChildLayers
{
    /// <summary>
    /// These texts are the labels the eye drawings are filed under, so whatever switches the eyes
    /// must use them exactly; the closed one reads EyesClose, without a final d.
    /// </summary>
    public const string EyesOpen = "EyesOpen";
    public const string EyesClosed = "EyesClose";
    public const string EyesHappy = "EyesHappy";

    /// <summary>
    /// The boxes set the size of each sprite, so a drawing that grows beyond its box needs a larger
    /// one. Those for hair, head and face are measured from the middle of the head, the others from
    /// between the feet.
    /// </summary>
    private static readonly SKRect HairBox = new(-106, -108, 106, 108);
    private static readonly SKRect HeadBox = new(-72, -60, 72, 58);
    private static readonly SKRect FaceBox = new(-62, -26, 62, 54);
    private static readonly SKRect TorsoBox = new(-54, -138, 54, -28);
    /// <summary>
    /// Serves both arms, as LegBox serves both legs: the drawings are of the right limb only, and
    /// ChildPosture.Placing puts them in place.
    /// </summary>
    private static readonly SKRect ArmBox = new(12, -128, 60, -52);
    private static readonly SKRect LegBox = new(-2, -72, 60, 4);

    public static readonly ChildLayer BackHair = OfHairUnderHat(
        "HairBack",
        (hair, s, view) => hair.DrawBack(s, view),
        (hair, hat, s, view) => hair.DrawBackUnder(hat, s, view)
    );
    /// <summary>
    /// Without a hat it paints nothing, but the label still exists, so an outfit without a hat
    /// finds its sprite.
    /// </summary>
    public static readonly ChildLayer HairUnderHat = OfHairUnderHat(
        "HairUnderHat",
        (_, _, _) => { },
        (hair, hat, s, view) => hair.DrawFrontUnder(hat, s, view)
    );
    public static readonly ChildLayer Hair = OfHair(
        "HairHelmet",
        (hair, s, view) => hair.DrawFront(s, view),
        outfit => outfit.Hair
    );
    public static readonly ChildLayer Highlights = OfHair(
        "HairHighlights",
        (hair, s, view) => hair.DrawHighlights(s, view),
        outfit => outfit.Highlights
    );

    /// <summary>
    /// Its category is Face, yet it is not on the face: it stays with the head while the features
    /// slide across it.
    /// </summary>
    public static readonly ChildLayer Head = OfSkin("Face", Limb.Head, HeadBox, ChildBody.Head);

    public static readonly ChildLayer Brows = new(
        "EyeBrows",
        Limb.Head,
        FaceBox,
        [("EyeBrows", (s, _) => ChildBody.Brows(s))]
    )
    {
        IsOnFace = true,
        Tint = outfit => outfit.Brows,
    };

    /// <summary>
    /// EyesOpen has to stay first, because a new figure shows the first label of each layer.
    /// </summary>
    public static readonly ChildLayer Eyes = new(
        "Eyes",
        Limb.Head,
        FaceBox,
        [
            (EyesOpen, ChildBody.OpenEyes),
            (EyesClosed, (s, _) => ChildBody.ShutEyes(s)),
            (EyesHappy, (s, _) => ChildBody.HappyEyes(s)),
        ]
    )
    {
        IsOnFace = true,
    };

    /// <summary>Its first label is the closed mouth.</summary>
    public static readonly ChildLayer Mouth = new(
        "Mouth",
        Limb.Head,
        FaceBox,
        Face.Mouths.Select((mouth, shape) => Drawing(mouth.Label, (s, _) => ChildBody.Mouth(s, shape)))
    )
    {
        IsOnFace = true,
    };

    /// <summary>
    /// Labels have three digits, so pair 4 is Glass_004. LabelFor must build them the same way, or
    /// the outfit would ask for a label that has no drawing.
    /// </summary>
    public static readonly ChildLayer Glasses = new(
        "Glass",
        Limb.Head,
        FaceBox,
        Eyewear.All.Select(pair => Drawing($"Glass_{pair.Index:D3}", (s, _) => pair.Draw(s)))
    )
    {
        IsOnFace = true,
        LabelFor = outfit => $"Glass_{outfit.Glasses:D3}",
    };

    public static readonly ChildLayer Shirt = Worn(
        "Shirt",
        Limb.Torso,
        TorsoBox,
        Tops.All,
        index => $"Shirt_{index:D3}",
        outfit => outfit.Shirt,
        (top, s, view) => top.DrawBody(s, view)
    );

    /// <summary>
    /// Reads the same outfit value as the trouser legs, so hips and legs always match; shirt and
    /// sleeves are tied together in the same way.
    /// </summary>
    public static readonly ChildLayer Hips = Worn(
        "PantsTop",
        Limb.Torso,
        TorsoBox,
        Bottoms.All,
        index => $"PTop_{index:D2}",
        outfit => outfit.Pants,
        (pants, s, _) => pants.Hips(s)
    );

    private static readonly ChildLayer[] LeftLeg = Leg("Left", Limb.LeftLeg);
    private static readonly ChildLayer[] RightLeg = Leg("Right", Limb.RightLeg);
    private static readonly ChildLayer[] LeftArm = Arm("Left", Limb.LeftArm);
    private static readonly ChildLayer[] RightArm = Arm("Right", Limb.RightArm);

    /// <summary>
    /// The order matters: the shirt hangs over the hips, the head covers the collar, features lie
    /// on the head, and glasses go over the eyes. Hair under a hat comes before Hair, so what Hair
    /// shows covers it.
    /// </summary>
    private static readonly ChildLayer[] Trunk =
    [
        OfSkin("Neck", Limb.Torso, TorsoBox, (s, _) => ChildBody.Neck(s)),
        Hips,
        Shirt,
        Head,
        new("Cheeks", Limb.Head, FaceBox, [("Cheeks", ChildBody.Cheeks)]) { IsOnFace = true },
        Brows,
        Eyes,
        Mouth,
        Glasses,
        HairUnderHat,
        Hair,
        Highlights,
    ];

    private static readonly ChildLayer[] FromFront =
    [
        BackHair,
        .. LeftLeg,
        .. RightLeg,
        .. Trunk,
        .. LeftArm,
        .. RightArm,
    ];
    /// <summary>
    /// Holds the same layers as the front view, but the right arm goes behind the legs and trunk,
    /// and the left leg lies over the right.
    /// </summary>
    private static readonly ChildLayer[] FromSide =
    [
        BackHair,
        .. RightArm,
        .. RightLeg,
        .. LeftLeg,
        .. Trunk,
        .. LeftArm,
    ];

    /// <summary>From the back to the front.</summary>
    public static IReadOnlyList<ChildLayer> Of(ChildView view) => view == ChildView.Front ? FromFront : FromSide;

    /// <summary>Every drawing of every layer, for one view.</summary>
    public static SpriteLibrary CreateLibrary(ChildView view)
    {
        // Each view needs its own library, since both the drawings and their placing depend on the
        // view.
        var library = new SpriteLibrary();
        foreach (var layer in Of(view))
        foreach (var label in layer.Labels)
            library.Add(layer.Category, label, layer.SpriteOf(label, view));
        return library;
    }

    /// <summary>
    /// Skin, then trousers, then shoes, so that each covers the one before. The side becomes part
    /// of categories and labels, as in LeftPants_03, which keeps the two legs apart although they
    /// share their drawings.
    /// </summary>
    private static ChildLayer[] Leg(string side, Limb limb) =>
        [
            OfSkin($"{side}Leg", limb, LegBox, (s, _) => ChildBody.Leg(s)),
            Worn(
                $"{side}Pants",
                limb,
                LegBox,
                Bottoms.All,
                index => $"{side}Pants_{index:D2}",
                outfit => outfit.Pants,
                (pants, s, _) => pants.Leg(s)
            ),
            Worn(
                $"{side}Shoes",
                limb,
                LegBox,
                Footwear.All,
                index => $"{side}Shoes_{ShoeLabel(index):D2}",
                outfit => outfit.Shoes,
                (shoe, s, _) => shoe.Draw(s)
            ),
        ];

    private static ChildLayer[] Arm(string side, Limb limb) =>
        [
            OfSkin($"{side}Arm", limb, ArmBox, (s, _) => ChildBody.Arm(s)),
            Worn(
                $"{side}Sleeve",
                limb,
                ArmBox,
                Tops.All,
                index => $"{side}Sleeve_{index:D3}",
                outfit => outfit.Shirt,
                (top, s, _) => top.DrawSleeve(s)
            ),
        ];

    /// <summary>Shoe styles 30 and 31 go by each other's labels.</summary>
    private static int ShoeLabel(int index) =>
        index switch
        {
            30 => 31,
            31 => 30,
            _ => index,
        };

    /// <summary>
    /// The category doubles as the only label. With no LabelFor, the layer keeps its drawing
    /// whatever is worn, and only its tint changes.
    /// </summary>
    private static ChildLayer OfSkin(string category, Limb limb, SKRect box, Action<Sketch, ChildView> draw) =>
        new(category, limb, box, [(category, draw)]) { Tint = outfit => outfit.Skin };

    private static ChildLayer OfHair(
        string category,
        Action<Hairdo, Sketch, ChildView> draw,
        Func<Outfit, Color> tint
    ) =>
        Worn(
            category,
            Limb.Head,
            HairBox,
            Wardrobe.Hair,
            index => $"{category}_{index:D2}",
            outfit => outfit.Hairdo,
            draw,
            tint
        );

    /// <summary>A layer with a drawing for each style by itself, and one for each style under each hat.</summary>
    private static ChildLayer OfHairUnderHat(
        string category,
        Action<Hairdo, Sketch, ChildView> draw,
        Action<Hairdo, Hat, Sketch, ChildView> drawUnder
    )
    {
        // Style 5 alone gives HairBack_05; hat 12 over style 5 gives HairBack_12_05, hat first.
        string Label(int style, int? under = null) => $"{category}_{style:D2}{(under is null ? "" : $"_{under:D2}")}";
        var alone = Hairdos.All.Select(hair => Drawing(Label(hair.Index), (s, view) => draw(hair, s, view)));
        // One drawing for each pair, so the number grows as a product: 20 styles and 5 hats would
        // make 20 + 100 = 120 drawings in each layer built here.
        var hidden =
            from hat in Hats.All
            from hair in Hairdos.All
            select Drawing(Label(hat.Index, hair.Index), (s, view) => drawUnder(hair, hat.Hat!, s, view));
        return new(category, Limb.Head, HairBox, [.. alone, .. hidden])
        {
            LabelFor = outfit => Label(outfit.Hairdo, outfit.Below?.Hairdo),
            Tint = outfit => outfit.Below?.Color ?? outfit.Hair,
        };
    }

    /// <summary>
    /// Builds a layer from a set of garments, one drawing for each. Indexes should be unique within
    /// the set, since a label finds the first drawing that carries it.
    /// </summary>
    private static ChildLayer Worn<T>(
        string category,
        Limb limb,
        SKRect box,
        IEnumerable<T> garments,
        Func<int, string> label,
        Func<Outfit, int> worn,
        Action<T, Sketch, ChildView> draw,
        Func<Outfit, Color>? tint = null
    )
        where T : Garment =>
        new(
            category,
            limb,
            box,
            garments.Select(garment => Drawing(label(garment.Index), (s, view) => draw(garment, s, view)))
        )
        {
            // The function that names the drawings also picks them, so the exchange in ShoeLabel
            // stays consistent: shoe 30 is filed under 31, and an outfit with shoe 30 asks for 31.
            LabelFor = outfit => label(worn(outfit)),
            Tint = tint ?? (_ => Color.White),
        };

    /// <summary>
    /// Gives the lambda its delegate type, which could not be inferred from a bare tuple inside a
    /// Select.
    /// </summary>
    private static (string, Action<Sketch, ChildView>) Drawing(string label, Action<Sketch, ChildView> draw) =>
        (label, draw);
}
