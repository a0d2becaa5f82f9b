using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>A picture's word cut into syllables.</summary>
public sealed class SplitWord
{
    private const string Plain = "aeoiu",
        Stressed = "áéóíú";

    /// <summary>
    /// Alone, many English syllables would be misread, so they are respelled. Longer words are not made of shorter
    /// ones: a child may hear two parts in "ladybug".
    /// </summary>
    private static readonly SplitWord[] EnglishWords =
    [
        new(Cat, "cat"),
        new(Sun, "sun"),
        new(Fish, "fish"),
        new(Star, "star"),
        new(Bus, "bus"),
        new(Apple, "[ap=app] [ple=pull]"),
        new(Monkey, "[mon=mung] key"),
        new(Rabbit, "rab bit"),
        new(Rocket, "rock [et=it]"),
        new(Rainbow, "rain [bow=beau]"),
        new(Pencil, "pen [cil=sill]"),
        new(Cupcake, "cup cake"),
        new(Snowman, "snow man"),
        new(Banana, "[ba=buh] nan [a=uh]"),
        new(Potato, "[po=puh] [ta=tay] [to=toe]"),
        new(Dinosaur, "[di=die] no [saur=sore]"),
        new(Tomato, "[to=tuh] [ma=may] [to=toe]"),
        new(Kangaroo, "[kan=kang] [ga=guh] [roo=rue]"),
        new(Octopus, "[oc=ock] [to=tuh] [pus=puss]"),
        new(Caterpillar, "cat [er=err] pill [ar=err]"),
        new(Avocado, "[a=ah] [vo=vuh] [ca=kah] [do=doe]"),
    ];

    private static readonly SplitWord[] SpanishWords =
    [
        Sounded(Sun, "sol"),
        Sounded(Fish, "pez"),
        Sounded(Bread, "pan"),
        Sounded(Train, "tren"),
        Sounded(Flower, "flor"),
        Sounded(Cat, "ga to"),
        Sounded(House, "ca sa"),
        Sounded(Moon, "lu na"),
        Sounded(Duck, "pa to"),
        Sounded(Table, "me sa"),
        Sounded(Cow, "va ca"),
        Sounded(Monkey, "mo no"),
        Sounded(Cloud, "nu be"),
        Sounded(Ball, "pe lo ta"),
        Sounded(Tomato, "to ma te"),
        Sounded(Rabbit, "co ne jo"),
        Sounded(Shoe, "za pa to"),
        Sounded(Turtle, "tor tu ga"),
        Sounded(Apple, "man za na"),
        Sounded(Elephant, "e le fan te"),
        Sounded(Bike, "bi ci cle ta"),
        Sounded(Crocodile, "co co dri lo"),
    ];

    private readonly string[] parts;

    private SplitWord(Thing thing, string syllables) => (Thing, parts) = (thing, syllables.Split(' '));

    public Thing Thing { get; }
    public int Syllables => parts.Length;

    /// <summary>The syllables with a pause after each.</summary>
    public Line Slowly => Line.Both(string.Join(" | ", parts) + ".");

    /// <summary>Each syllable as a line of its own.</summary>
    public IEnumerable<Line> OneByOne => parts.Select(part => Line.Both(part + "."));

    /// <summary>The word that a picture stands for.</summary>
    public static SplitWord Of(Sprite picture, Language language) =>
        (language == Language.Spanish ? SpanishWords : EnglishWords).First(word => word.Thing.Sprite == picture);

    /// <summary>From the shortest to the longest.</summary>
    public static SplitWord[] All(Dealer dealer) => dealer.InLanguage(EnglishWords, SpanishWords);

    /// <summary>
    /// The Spanish voice spells out a bare "ca" as if it were initials, and reads "cá" as a syllable.
    /// </summary>
    private static SplitWord Sounded(Thing thing, string syllables) =>
        new(
            thing,
            string.Join(
                ' ',
                syllables
                    .Split(' ')
                    .Select(part =>
                    {
                        var vowel = part.First(Plain.Contains);
                        return part.Length == 1
                            ? part
                            : $"[{part}={part.Replace(vowel, Stressed[Plain.IndexOf(vowel)])}]";
                    })
            )
        );
}
