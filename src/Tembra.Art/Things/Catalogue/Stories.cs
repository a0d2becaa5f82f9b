/*
 * Adds figures and objects from tales to Pictures, under Topic.Stories.
 */
namespace Tembra.Art.Things;

public static partial class Pictures
{
    public static readonly Thing Alien = new(Topic.Stories, "alien", "el extraterrestre");
    public static readonly Thing Clown = new(Topic.Stories, "clown", "el payaso");
    public static readonly Thing Dragon = new(Topic.Stories, "dragon", "el dragón");
    public static readonly Thing Elf = new(Topic.Stories, "elf/elves", "el duende");
    /// <summary>
    /// Hada is feminine though it takes "el", as its first sound is a stressed a. The posture is
    /// given because she hovers instead of standing on the ground.
    /// </summary>
    public static readonly Thing Fairy = new(Topic.Stories, "fairy", "el hada", Posture.Floats);
    public static readonly Thing Ghost = new(Topic.Stories, "ghost", "el fantasma");
    public static readonly Thing King = new(Topic.Stories, "king", "el rey");
    public static readonly Thing Mermaid = new(Topic.Stories, "mermaid", "la sirena");
    public static readonly Thing Queen = new(Topic.Stories, "queen", "la reina");
    public static readonly Thing TreasureChest = new(Topic.Stories, "treasure chest", "el cofre");
    /// <summary>
    /// The article is written out: unicorn starts with a vowel letter but a consonant sound, so
    /// going by the letter would give "an unicorn".
    /// </summary>
    public static readonly Thing Unicorn = new(Topic.Stories, "a unicorn", "el unicornio");
    public static readonly Thing Wand = new(Topic.Stories, "wand", "la varita");
}
