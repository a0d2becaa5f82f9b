/*
 * Adds buildings, landscapes and homes of animals to Pictures. What puts a Thing under a topic is
 * its first argument, not the file or the field name, so moving a line elsewhere leaves its topic
 * as it was. Names without a slash carry just the singular.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Barn = new(Topic.Places, "barn", "el establo");
    public static readonly Thing Beach = new(Topic.Places, "beach", "la playa");
    public static readonly Thing Bridge = new(Topic.Places, "bridge", "el puente");
    public static readonly Thing Castle = new(Topic.Places, "castle", "el castillo");
    public static readonly Thing Cave = new(Topic.Places, "cave", "la cueva");
    /// <summary>
    /// Ends in a consonant and y, yet no plural is written out: the slash is kept for words such as
    /// volcano, not for the regular change to cities.
    /// </summary>
    public static readonly Thing City = new(Topic.Places, "city", "la ciudad");
    public static readonly Thing Desert = new(Topic.Places, "desert", "el desierto");
    public static readonly Thing Doghouse = new(Topic.Places, "doghouse", "la casita de perro");
    public static readonly Thing Fence = new(Topic.Places, "fence", "la cerca");
    public static readonly Thing Fishbowl = new(Topic.Places, "fishbowl", "la pecera");
    public static readonly Thing Fountain = new(Topic.Places, "fountain", "la fuente");
    public static readonly Thing Hive = new(Topic.Places, "hive", "la colmena");
    public static readonly Thing Hole = new(Topic.Places, "hole", "el hoyo");
    public static readonly Thing Hospital = new(Topic.Places, "hospital", "el hospital");
    public static readonly Thing House = new(Topic.Places, "house", "la casa");
    public static readonly Thing Hut = new(Topic.Places, "hut", "la choza");
    public static readonly Thing Igloo = new(Topic.Places, "igloo", "el iglú");
    public static readonly Thing Island = new(Topic.Places, "island", "la isla");
    public static readonly Thing Mountain = new(Topic.Places, "mountain", "la montaña");
    public static readonly Thing Nest = new(Topic.Places, "nest", "el nido");
    public static readonly Thing Pond = new(Topic.Places, "pond", "el estanque");
    public static readonly Thing Road = new(Topic.Places, "road", "la carretera");
    /// <summary>
    /// One word in English but a phrase in Spanish. In the plural just the first noun changes,
    /// castillos de arena, and no slash is used for such "de" phrases.
    /// </summary>
    public static readonly Thing Sandcastle = new(Topic.Places, "sandcastle", "el castillo de arena");
    public static readonly Thing School = new(Topic.Places, "school", "la escuela");
    public static readonly Thing Store = new(Topic.Places, "store", "la tienda");
    public static readonly Thing Tent = new(Topic.Places, "tent", "la casa de campaña");
    /// <summary>
    /// Written out because the English plural adds es, volcanoes, where most words ending in o,
    /// such as piano, add a plain s.
    /// </summary>
    public static readonly Thing Volcano = new(Topic.Places, "volcano/volcanoes", "el volcán");
    public static readonly Thing Web = new(Topic.Places, "web", "la telaraña");
}
