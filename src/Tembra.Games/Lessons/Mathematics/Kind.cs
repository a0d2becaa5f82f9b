using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A kind that things are sorted into. No thing could be taken for a member of two.</summary>
/// <param name="One">"a fruit".</param>
/// <param name="Many">"fruits".</param>
/// <param name="Clue">What its members have in common.</param>
public sealed record Kind(Line One, Line Many, Line Clue, Thing[] Members)
{
    /// <summary>Says what some of its members are: "Those are fruits."</summary>
    public Line Naming
    {
        get => field ?? Says($"Those are {Many.English}.", $"Ahí hay {Many.Spanish}.");
        init;
    }

    /// <summary>From the most familiar to the least.</summary>
    public static IReadOnlyList<Kind> All { get; } =
    [
        new(
            new("an animal", "un animal"),
            new("animals", "animales"),
            new("Animals eat, move and grow.", "Los animales comen, se mueven y crecen."),
            [Dog, Cat, Horse, Elephant, Lion, Monkey, Zebra, Giraffe]
        ),
        new(
            new("a fruit", "una fruta"),
            new("fruits", "frutas"),
            new("Fruits grow on plants, and we eat them.", "Las frutas crecen en las plantas y se comen."),
            [Apple, Banana, Pear, Orange, Strawberry, Pineapple, Watermelon]
        ),
        new(
            new("something to wear", "ropa"),
            new("clothes", "prendas de ropa"),
            new("We put on clothes to get dressed.", "La ropa sirve para vestirnos."),
            [Shirt, Dress, Coat, Sock, Scarf, Swimsuit]
        ),
        new(
            new("a vehicle", "un vehículo"),
            new("vehicles", "vehículos"),
            new(
                "Vehicles are machines that take us places.",
                "Los vehículos son máquinas que nos llevan de un lugar a otro."
            ),
            [Car, Bus, Train, Airplane, Truck, Boat, Helicopter]
        ),
        new(
            new("a flower", "una flor"),
            new("flowers", "flores"),
            new("Flowers have petals.", "Las flores tienen pétalos."),
            [Rose, Tulip, Sunflower, Daisy]
        ),
        new(
            new("a body part", "una parte del cuerpo"),
            new("body parts", "partes del cuerpo"),
            new("They are part of you.", "Son parte de ti."),
            [Hand, Foot, Nose, Ear, Eye, Mouth]
        ),
        new(
            new("an instrument", "un instrumento"),
            new("instruments", "instrumentos"),
            new("Instruments make music.", "Los instrumentos hacen música."),
            [Drum, Guitar, Piano, Trumpet, Violin, Xylophone]
        ),
        new(
            new("a piece of furniture", "un mueble"),
            new("furniture", "muebles"),
            new("We sit, eat and sleep on furniture.", "Los muebles sirven para sentarse, comer y dormir."),
            [Chair, Table, Bed, Couch]
        )
        {
            Naming = new("That is furniture.", "Ahí hay muebles."),
        },
        new(
            new("a tool", "una herramienta"),
            new("tools", "herramientas"),
            new("Tools help us build and fix things.", "Las herramientas sirven para construir y arreglar."),
            [Hammer, Saw, Screwdriver, Wrench, Shovel]
        ),
        new(
            new("a building", "un edificio"),
            new("buildings", "edificios"),
            new("Buildings have walls and a roof.", "Los edificios tienen paredes y techo."),
            [House, Pictures.School, Hospital, Castle, Barn]
        ),
    ];

    /// <summary>
    /// Things of several kinds that a child could put together all the same: by their colour, or because they are found
    /// in one place.
    /// </summary>
    private static readonly Thing[][] AlsoAlike =
    [
        [Apple, Strawberry, Watermelon, Scarf, Car, Train, Truck, Boat, Rose, Drum, Guitar, Violin, Screwdriver, Barn],
        [Cat, Lion, Giraffe, Banana, Orange, Pineapple, Bus, Helicopter, Sunflower, Daisy, Trumpet, Pictures.School],
        [Truck, Cat, Lion, Giraffe, Banana, Orange, Pineapple, Sunflower, Daisy, Trumpet],
        [Shirt, Dress, Sock, Swimsuit, Airplane, Bed, Couch, Hospital],
        [Horse, Monkey, Coat, Hand, Foot, Nose, Ear, Chair, Table, Hammer],
        [Elephant, Airplane, Hammer, Saw, Wrench, Shovel, Hospital, Castle],
        [Zebra, Piano],
        [Monkey, Banana],
        [Horse, Dog, Cat, Barn, House],
        [Boat, Swimsuit],
        [House, Chair, Table, Bed, Couch],
    ];

    /// <summary>
    /// One thing from each of several other kinds. A loose nose or foot belongs only among its own kind.
    /// </summary>
    public List<Thing> Strangers(Dealer dealer) => Strangers(dealer, thing => !CouldHold(thing));

    /// <summary>
    /// The same, for a child who is not told the kind: they have nothing else in common with any of its members.
    /// </summary>
    public List<Thing> PlainStrangers(Dealer dealer) =>
        Strangers(dealer, thing => !Members.Any(member => AreAlike(thing, member)));

    /// <summary>Whether a child who puts the thing among its members is right. At home, a piano is furniture too.</summary>
    public bool CouldHold(Thing thing) => Members.Contains(thing) || (thing == Piano && Members.Contains(Chair));

    /// <summary>Whether a child could put two things together although they are of different kinds.</summary>
    public static bool AreAlike(Thing one, Thing other) =>
        AlsoAlike.Any(alike => alike.Contains(one) && alike.Contains(other));

    private List<Thing> Strangers(Dealer dealer, Func<Thing, bool> suits) =>
        [
            .. dealer
                .Shuffled(All.Except([this]))
                .Where(kind => kind.Members[0].Topic != Topic.Body)
                .Select(kind => kind.Members.Where(suits).ToList())
                .Where(members => members.Count > 0)
                .Take(Dealer.MostWrongAnswers)
                .Select(members => dealer.Any(members)),
        ];

    /// <summary>"The apple is a fruit."</summary>
    public Line Includes(Thing thing) =>
        Says($"{thing.English.The} is {One.English}.", $"{thing.Spanish.The} es {One.Spanish}.");
}
