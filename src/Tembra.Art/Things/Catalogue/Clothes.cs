/*
 * Adds clothes and things worn or carried to Pictures. The fields join those of the other partial
 * declarations in one class, so a new field name must be unused in all of them, not just among the
 * clothes. The Spanish name carries its article, which English leaves out unless it is "some".
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Backpack = new(Topic.Clothes, "backpack", "la mochila");
    public static readonly Thing Bag = new(Topic.Clothes, "bag", "la bolsa");
    public static readonly Thing Boot = new(Topic.Clothes, "boot", "la bota");
    public static readonly Thing Bow = new(Topic.Clothes, "bow", "el moño");
    public static readonly Thing Cap = new(Topic.Clothes, "cap", "la gorra");
    public static readonly Thing Coat = new(Topic.Clothes, "coat", "el abrigo");
    public static readonly Thing Crown = new(Topic.Clothes, "crown", "la corona");
    public static readonly Thing Dress = new(Topic.Clothes, "dress", "el vestido");
    /// <summary>
    /// Plural in both languages though it is one object: "some" and "los" have to agree, or a
    /// sentence would mix one and many.
    /// </summary>
    public static readonly Thing Glasses = new(Topic.Clothes, "some glasses", "los lentes");
    public static readonly Thing Gloves = new(Topic.Clothes, "some gloves", "los guantes");
    public static readonly Thing Hat = new(Topic.Clothes, "hat", "el sombrero");
    public static readonly Thing Helmet = new(Topic.Clothes, "helmet", "el casco");
    public static readonly Thing Kimono = new(Topic.Clothes, "kimono", "el kimono");
    /// <summary>
    /// Shares its Spanish noun with Gloves, in the singular: el guante here, los guantes there. A
    /// Spanish name therefore doesn't tell two Things apart.
    /// </summary>
    public static readonly Thing Mitten = new(Topic.Clothes, "mitten", "el guante");
    public static readonly Thing Pants = new(Topic.Clothes, "some pants", "los pantalones");
    public static readonly Thing Ring = new(Topic.Clothes, "ring", "el anillo");
    public static readonly Thing Sandal = new(Topic.Clothes, "sandal", "la sandalia");
    /// <summary>
    /// The f turns into v in the plural, so scarves is written out. The Spanish bufanda is regular
    /// and needs no slash.
    /// </summary>
    public static readonly Thing Scarf = new(Topic.Clothes, "scarf/scarves", "la bufanda");
    public static readonly Thing Shirt = new(Topic.Clothes, "shirt", "la playera");
    public static readonly Thing Shoe = new(Topic.Clothes, "shoe", "el zapato");
    public static readonly Thing Shorts = new(Topic.Clothes, "some shorts", "los pantalones cortos");
    public static readonly Thing Sock = new(Topic.Clothes, "sock", "el calcetín");
    /// <summary>
    /// A Thing of its own beside Sock, not its plural form: its name is already plural, so it
    /// carries no slash.
    /// </summary>
    public static readonly Thing Socks = new(Topic.Clothes, "some socks", "los calcetines");
    public static readonly Thing Sunglasses = new(Topic.Clothes, "some sunglasses", "los lentes de sol");
    public static readonly Thing Swimsuit = new(Topic.Clothes, "swimsuit", "el traje de baño");
    public static readonly Thing Tie = new(Topic.Clothes, "tie", "la corbata");
    public static readonly Thing TopHat = new(Topic.Clothes, "top hat", "el sombrero de copa");
    public static readonly Thing Umbrella = new(Topic.Clothes, "umbrella", "el paraguas");
    public static readonly Thing Vest = new(Topic.Clothes, "vest", "el chaleco");
    public static readonly Thing Watch = new(Topic.Clothes, "watch", "el reloj de pulsera");
}
