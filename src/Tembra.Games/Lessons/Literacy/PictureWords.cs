/*
 * Builds rounds that name a thing and ask for its picture. The things come either from the
 * subjects handed to the constructor or from one of the built-in topics, and MakeRound draws both
 * the right and the wrong pictures from that same list. Staying within one list keeps the choices
 * related, so the child has to know the word and can't go by its topic alone.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a word and finds its picture among others of one topic.</summary>
/// <param name="subjects">At least four things of the scene's own, to be named at every level.</param>
public sealed class PictureWords(int level, Thing[]? subjects = null) : Lesson(Strand.Vocabulary, level)
{
    /// <summary>Each from everyday words to rarer ones.</summary>
    private static readonly Thing[][] Topics =
    [
        [
            Dog,
            Cat,
            Cow,
            Fish,
            Horse,
            Elephant,
            Rabbit,
            Turtle,
            Zebra,
            Penguin,
            Octopus,
            Camel,
            Kangaroo,
            Flamingo,
            Hedgehog,
            Peacock,
        ],
        [
            Apple,
            Banana,
            Cookie,
            Pizza,
            Carrot,
            Egg,
            Strawberry,
            Pear,
            Lemon,
            Tomato,
            Pineapple,
            Onion,
            Avocado,
            Coconut,
            Eggplant,
            Kiwi,
        ],
        [
            Bed,
            Chair,
            Door,
            Spoon,
            Table,
            Cup,
            Pictures.Key,
            Window,
            Broom,
            Lamp,
            Candle,
            Basket,
            Bucket,
            Teapot,
            Suitcase,
            Flashlight,
        ],
        [
            Car,
            Bus,
            Train,
            Airplane,
            Bike,
            Boat,
            Truck,
            Rocket,
            Tractor,
            Helicopter,
            Ambulance,
            Motorcycle,
            Scooter,
            Sled,
            Canoe,
            Wagon,
        ],
    ];

    public override int Months => ByLevel(36, 40, 44, 48);
    public override Line Title =>
        Level <= 2 ? new("Everyday words", "Palabras de cada día") : new("New words", "Palabras nuevas");
    /// <summary>
    /// Without subjects the comparison is null == true, which is false, so the general invitation
    /// is used. The one about animals needs each subject to be an animal.
    /// </summary>
    public override Line Invitation =>
        subjects?.All(thing => thing.Topic == Topic.Animals) == true
            ? new("Let's find some animals!", "¡Vamos a buscar animales!")
            : new("Let's name some things!", "¡Vamos a nombrar cosas!");

    protected override Round MakeRound(Dealer dealer)
    {
        // Subjects are used whole, whatever the level is. Share is applied only to a built-in
        // topic, and it relies on the topic's order from everyday to rarer words.
        IReadOnlyList<Thing> things = subjects ?? [.. Share(dealer.Fresh(Topics))];
        var thing = dealer.Rising(things);
        // Spanish puts "a" before a person who is the object of a verb, as in "Busca al niño", but
        // not before a thing, as in "Busca la mesa".
        var spanish = thing.Topic is Topic.People ? thing.Spanish.ToThe : thing.Spanish.The;
        // The asked thing is removed before the wrong ones are drawn, so its picture can't appear
        // twice as long as the list has no duplicates.
        return new()
        {
            Question = Says($"Find {thing.English.The}.", $"Busca {spanish}."),
            Hint = new Line("Listen to the word again.", "Escucha la palabra otra vez.") + Named(thing),
            Explanation = ThatIs(thing),
            Reminder = Says($"Look for {thing.English.The}.", $"Busca {spanish}."),
            Right = [Choices.Of(thing)],
            Wrong = Choices.Of(dealer.Unasked(things.Except([thing]))),
        };
    }
}
