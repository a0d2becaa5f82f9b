/*
 * Adds plants, and things found outdoors, to Pictures. Names come in three shapes: a countable
 * singular such as "rock", a singular and plural parted by a slash, and a "some" name for a mass
 * or a group. The initialisers don't read other fields, so the order of the lines doesn't affect
 * the result.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Acorn = new(Topic.Nature, "acorn", "la bellota");
    /// <summary>
    /// "Sin hojas" stays unchanged when árbol becomes árboles, so the Spanish plural is spelled out
    /// in full, without its article.
    /// </summary>
    public static readonly Thing BareTree = new(Topic.Nature, "bare tree", "el árbol sin hojas/árboles sin hojas");
    public static readonly Thing Cactus = new(Topic.Nature, "cactus", "el cactus");
    public static readonly Thing Clover = new(Topic.Nature, "clover", "el trébol");
    public static readonly Thing Coral = new(Topic.Nature, "some coral", "el coral");
    public static readonly Thing Daisy = new(Topic.Nature, "daisy", "la margarita");
    /// <summary>
    /// A group, already plural in both languages, unlike "some grass", where "some" marks a mass
    /// and the Spanish stays singular.
    /// </summary>
    public static readonly Thing FallLeaves = new(Topic.Nature, "some fall leaves", "las hojas de otoño");
    /// <summary>
    /// Has the same Spanish name as Pen, la pluma. Looking a Thing up by its Spanish name would be
    /// ambiguous.
    /// </summary>
    public static readonly Thing Feather = new(Topic.Nature, "feather", "la pluma");
    public static readonly Thing Flower = new(Topic.Nature, "flower", "la flor");
    public static readonly Thing Gem = new(Topic.Nature, "gem", "la gema");
    public static readonly Thing Grass = new(Topic.Nature, "some grass", "el pasto");
    public static readonly Thing Hay = new(Topic.Nature, "some hay", "el heno");
    public static readonly Thing Leaf = new(Topic.Nature, "leaf/leaves", "la hoja");
    public static readonly Thing Log = new(Topic.Nature, "log", "el tronco");
    /// <summary>
    /// The slash divides the whole name, not its last word, so "maple" is repeated on both sides.
    /// </summary>
    public static readonly Thing MapleLeaf = new(Topic.Nature, "maple leaf/maple leaves", "la hoja de arce");
    public static readonly Thing Mushroom = new(Topic.Nature, "mushroom", "el hongo");
    public static readonly Thing PalmTree = new(Topic.Nature, "palm tree", "la palmera", Posture.Stands);
    public static readonly Thing PineTree = new(Topic.Nature, "pine tree", "el pino");
    public static readonly Thing Plant = new(Topic.Nature, "plant", "la planta");
    public static readonly Thing Rock = new(Topic.Nature, "rock", "la roca");
    public static readonly Thing Rose = new(Topic.Nature, "rose", "la rosa");
    public static readonly Thing Seed = new(Topic.Nature, "seed", "la semilla");
    /// <summary>
    /// The field name is narrower than the word shown: the English name is plain "shell".
    /// </summary>
    public static readonly Thing SpiralShell = new(Topic.Nature, "shell", "la concha de mar");
    public static readonly Thing Sprout = new(Topic.Nature, "sprout", "la plantita");
    public static readonly Thing Sunflower = new(Topic.Nature, "sunflower", "el girasol");
    public static readonly Thing Tree = new(Topic.Nature, "tree", "el árbol");
    public static readonly Thing Tulip = new(Topic.Nature, "tulip", "el tulipán");
    public static readonly Thing Wave = new(Topic.Nature, "wave", "la ola");
    public static readonly Thing Wheat = new(Topic.Nature, "some wheat", "el trigo");
    /// <summary>
    /// Feminine like arpa, with "el" because of the stressed first a: el ala, las alas.
    /// </summary>
    public static readonly Thing Wing = new(Topic.Nature, "wing", "el ala");
}
