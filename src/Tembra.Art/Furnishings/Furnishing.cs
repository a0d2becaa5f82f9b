/*
 * Assigns to each place the furniture that is drawn there, as a fixed table from the name of a
 * setting to one Furniture object. The objects are built once, with the table, and Of hands out
 * the same one for each request, so their look is settled by the constructor arguments here.
 * Places often share a class and differ in colours, baskets or an optional argument that switches
 * its shape, such as awning, cap, leaf or onCrates.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Sketching;
using static Tembra.Art.Backdrops.Scenery.Paints;

namespace Tembra.Art.Furnishings;

/// <summary>Which furniture belongs where.</summary>
internal static class Furnishing
{
    /// <summary>
    /// This and Moss must stay above the table: static fields are initialised in the order in which
    /// they are written, and the entries would otherwise take in an unset colour.
    /// </summary>
    private static readonly Ink Reed = 0xE9B464;
    private static readonly Ink Moss = 0x57C98F;

    /// <summary>
    /// The first argument has to differ between entries, because it begins the name of every
    /// picture, as in "farm table 600x150", and colours are not part of that name. A key written
    /// twice would not fail: with this form of initialiser the later entry silently replaces the
    /// earlier one.
    /// </summary>
    private static readonly Dictionary<string, Furniture> BySetting = new()
    {
        [nameof(Setting.TreeHouse)] = new Treetop("tree house"),
        [nameof(Setting.Playroom)] = new Joinery("playroom", Cobalt, Lemon, Timber, Basketry.Chest(Cherry, Lemon)),
        [nameof(Setting.Meadow)] = new Logs("meadow", Bark, Cherry, Leaves, Basketry.Wicker(Reed)),
        [nameof(Setting.Campsite)] = new Camping("campsite"),
        [nameof(Setting.Kitchen)] = new Cupboards("kitchen", Mint, Timber, 0xB7C0D8, Basketry.Wicker(Reed)),
        [nameof(Setting.Beach)] = new Driftwood("beach", 0xF2C14E, Basketry.Bucket(Cherry, Lemon)),
        [nameof(Setting.Harbour)] = new Quayside("harbour"),
        [nameof(Setting.Lagoon)] = new Driftwood("lagoon", 0x9CCB57, Basketry.Nutshell(Bark, Linen), leaf: Leaves),
        [nameof(Setting.UnderWater)] = new Reef("reef"),
        [nameof(Setting.Ice)] = new Frozen("ice"),
        [nameof(Setting.Coast)] = new Rocky("coast", Stone, Grass.Dark(0.2f), Basketry.Wicker(Reed)),
        [nameof(Setting.Farm)] = new Farmyard("farm", Cherry),
        [nameof(Setting.Orchard)] = new Farmyard("orchard", Leaves, onCrates: true),
        [nameof(Setting.Field)] = new Farmyard("field", Tangerine),
        [nameof(Setting.Barn)] = new Farmyard("barn", Cherry.Dark(0.15f)),
        [nameof(Setting.Pond)] = new Logs("pond", 0x9A7A4A, Cobalt, Leaves, Basketry.Wicker(Reed)),
        [nameof(Setting.Savanna)] = new Rocky("savanna", 0xDDA368, moss: null, Basketry.Nutshell(0xD98B4A, 0xFFE2A6)),
        [nameof(Setting.City)] = new Street("city", Timber, Steel, Cobalt, Basketry.ShoppingBasket(Cherry)),
        [nameof(Setting.Park)] = new Street("park", Timber, 0x3C8F63, Leaves, Basketry.Wicker(Reed)),
        [nameof(Setting.Market)] = new Cupboards(
            "market",
            Timber,
            Timber,
            Timber,
            Basketry.Wicker(Reed),
            awning: Cherry
        ),
        [nameof(Setting.Classroom)] = new Joinery("classroom", Timber, Cobalt, Cobalt, Basketry.Chest(Rose, Lemon)),
        [nameof(Setting.Hills)] = new Logs("hills", 0xB5834F, Tangerine, Leaves, Basketry.Wicker(Reed)),
        [nameof(Setting.Avenue)] = new Street(
            "avenue",
            Stone.Light(0.3f),
            Steel,
            Tangerine,
            Basketry.ShoppingBasket(Cobalt)
        ),
        [nameof(Setting.MagicalForest)] = new Enchanted("forest", 0x9B6BC4, Moss, Rose),
        [nameof(Setting.MushroomGlade)] = new Enchanted("glade", Bark, Leaves, Lilac, cap: Cherry),
        [nameof(Setting.Waterfall)] = new Rocky("waterfall", 0xA79BD8, Moss, Basketry.Nutshell(0xB98250, 0xE8C38B)),
        [nameof(Setting.Cave)] = new Cavern("cave", 0x9B8FCB, Rose, Basketry.Bin(Steel, Stone)),
        [nameof(Setting.LunarWorkshop)] = new Consoles("workshop", Lilac, Cobalt),
        [nameof(Setting.Moon)] = new Consoles("moon", Cobalt, Tangerine, lands: true),
        [nameof(Setting.SpaceStation)] = new Consoles("station", Mint, Lilac),
        [nameof(Setting.NightSky)] = new Logs("night", 0x8A6A78, Lilac, 0x3D9A8F, Basketry.Wicker(Reed)),
    };

    /// <summary>
    /// Relies on the Name of a setting being spelled exactly like its member in Setting, since the
    /// keys come from nameof. A setting without an entry throws a KeyNotFoundException, so a new
    /// one needs its furniture here before anything asks for it.
    /// </summary>
    public static Furniture Of(Setting setting) => BySetting[setting.Name];
}
