/*
 * Holds the pictures for lessons about first and last sounds, and builds the lines and choices
 * that speak of them. First and Last pick the dictionary for the dealer's language, keyed by the
 * letter that stands for the sound. StartingUnlike goes through the letters that
 * Alphabet.SoundingUnlike yields, draws a word for each and passes it to Starting. No method
 * checks that a thing belongs to the sound it is given, so the lists and the callers must keep the
 * two in step.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>Pictures by the sound that their word starts or ends with. Each language has lists of its own.</summary>
public static class SoundWords
{
    /// <summary>A crescent alone looks like a banana.</summary>
    private static readonly Thing NightMoon = Moon.With(ReadingArt.Moon);

    /// <summary>
    /// Words go by sound: c and g have hard ones alone, such as Cat and Goat. Cat and Kite start
    /// alike though they stand under c and k, and nothing here compares them, so it is up to
    /// SoundingUnlike to keep such a pair from being right and wrong at once. Length matters too:
    /// SameFirstSound passes over a letter with fewer than three words, such as u.
    /// </summary>
    private static readonly Dictionary<char, Thing[]> EnglishFirst = new()
    {
        ['m'] = [NightMoon, Monkey, Mouse, Milk, Map],
        ['s'] = [Sun, Sock, Seal, Soap, Sandwich],
        ['f'] = [Fish, Fox, Fork, Feather, Foot],
        ['t'] = [Tiger, Turtle, Tent, Tomato, Table],
        ['b'] = [Ball, Bus, Bear, Bed, Banana],
        ['p'] = [Pig, Pizza, Pear, Penguin, Pencil],
        ['a'] = [Apple, Ant, Ambulance],
        ['l'] = [Lion, Leaf, Lemon, Lamp],
        ['d'] = [Dog, Duck, Door, Dolphin],
        ['n'] = [Nose, Nest, Nail, Needle],
        ['r'] = [Rabbit, Rocket, Ring, Rainbow, Robot],
        ['c'] = [Cat, Cow, Car, Cake, Carrot],
        ['h'] = [Hat, Horse, House, Hammer],
        ['g'] = [Goat, Guitar, Gorilla, Goose],
        ['i'] = [Igloo, Iguana],
        ['o'] = [Octopus, Otter, Ox],
        ['w'] = [Watermelon, Web, Worm, Window],
        ['e'] = [Egg, Elephant, Envelope],
        ['v'] = [Van, Violin, Volcano],
        ['z'] = [Zebra, Zipper],
        ['j'] = [Juice, Jam, Jellyfish],
        ['k'] = [Pictures.Key, Kite, Kangaroo],
        ['u'] = [Umbrella],
        ['y'] = [Yoyo, Yarn],
    };

    /// <summary>
    /// Pictures are filed by their Spanish words: Apple stands under m for manzana, and NightMoon
    /// under l for luna. There is no list for k, w or y, so code that indexes by letter must keep
    /// to the keys here.
    /// </summary>
    private static readonly Dictionary<char, Thing[]> SpanishFirst = new()
    {
        ['a'] = [Bee, Tree, Airplane, Spider],
        ['e'] = [Elephant, Star, Broom, Mirror],
        ['o'] = [Bear, Sheep, Eye, Ear],
        ['i'] = [Igloo, Island, Magnet, Iguana],
        ['u'] = [Grapes, Unicorn],
        ['m'] = [Apple, Monkey, Hand, Butterfly, Table],
        ['p'] = [Dog, Duck, Pear, Ball],
        ['s'] = [Sun, Chair, Watermelon, Snake],
        ['l'] = [NightMoon, Lion, Lemon, Book],
        ['t'] = [Turtle, Tomato, Drum, Tiger],
        ['d'] = [Die, Dolphin, Dinosaur, Finger],
        ['n'] = [Cloud, Nose, Nest, Orange],
        ['f'] = [Seal, Strawberry, Flower, Fire],
        ['r'] = [Frog, Mouse, Pictures.Clock, Gift],
        ['b'] = [Whale, Boot, Bike, Donkey],
        ['c'] = [House, Horse, Bed, Rabbit],
        ['g'] = [Cat, Rooster, Cap, Worm],
        ['v'] = [Cow, Candle, Window, Violin],
        ['j'] = [Giraffe, Soap, Juice],
        ['z'] = [Shoe, Fox, Carrot],
    };

    /// <summary>
    /// The last sound counts, not the last letter: House stands under s and Cake under k, though
    /// both are spelled with a final e.
    /// </summary>
    private static readonly Dictionary<char, Thing[]> EnglishLast = new()
    {
        ['s'] = [Bus, House, Mouse, Horse],
        ['t'] = [Cat, Hat, Goat, Boat, Foot],
        ['n'] = [Sun, NightMoon, Lion, Train],
        ['m'] = [Drum, Broom, Worm, Arm],
        ['p'] = [Cup, Map, Sheep, Soap],
        ['k'] = [Duck, Sock, Book, Cake],
        ['g'] = [Dog, Pig, Frog, Egg],
        ['l'] = [Ball, Owl, Bell, Whale],
        ['d'] = [Bed, Bird, Bread, Cloud],
    };

    /// <summary>
    /// The keys are not those of the English lists: a, o, e and r come in, while t, m, p, k, g and
    /// d are missing.
    /// </summary>
    private static readonly Dictionary<char, Thing[]> SpanishLast = new()
    {
        ['a'] = [House, NightMoon, Cow, Frog],
        ['o'] = [Cat, Dog, Duck, Book],
        ['e'] = [Cloud, Elephant, Pictures.Key, Tomato],
        ['s'] = [Bus, Grapes, Scissors, Umbrella],
        ['n'] = [Lion, Train, Mouse, Bread],
        ['l'] = [Sun, Tree, Snail, Cake],
        ['r'] = [Flower, Drum, Fork],
    };

    /// <summary>
    /// The lists are static and serve one round after another, so callers should only read them.
    /// </summary>
    public static Dictionary<char, Thing[]> First(Dealer dealer) => dealer.InLanguage(EnglishFirst, SpanishFirst);

    /// <summary>From the easiest sound to hear to the hardest.</summary>
    public static Dictionary<char, Thing[]> Last(Dealer dealer) => dealer.InLanguage(EnglishLast, SpanishLast);

    public static Line StartsWith(Thing thing, char sound) =>
        Says($"{thing.English} starts with /{sound}/.", $"{thing.Spanish} empieza con /{sound}/.");

    public static Line EndsWith(Thing thing, char sound) =>
        Says($"{thing.English} ends with /{sound}/.", $"{thing.Spanish} termina con /{sound}/.");

    /// <summary>
    /// The line names the thing's own sound, which makes this fit for wrong answers too: when the
    /// sound sought is m, StartingUnlike may offer Dog with a line about /d/.
    /// </summary>
    public static Choice Starting(Thing thing, char sound) => Choices.Spoken(thing, StartsWith(thing, sound));

    /// <summary>Pictures whose words start with other sounds.</summary>
    public static Choice[] StartingUnlike(Dealer dealer, char sound) =>
        [
            .. Alphabet
                .Of(dealer)
                .SoundingUnlike(dealer, sound)
                .Select(other => Starting(dealer.Any(First(dealer)[other]), other)),
        ];

    /// <summary>A letter offered for its sound.</summary>
    public static Choice Sounding(char letter) =>
        Choices.Letter(letter) with
        {
            Naming = Says(
                $"The letter {Letter(letter)} says /{letter}/.",
                $"La letra {Letter(letter)} suena /{letter}/."
            ),
        };
}
