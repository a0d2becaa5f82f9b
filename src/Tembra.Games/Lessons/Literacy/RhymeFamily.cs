/*
 * Groups pictures by rhyme, separately for English and Spanish, and finds pictures that do not
 * rhyme with a given group. All gives the list for the dealer's language, and Strangers draws on
 * that same list for wrong choices. The vowel key is deliberately coarser than a rhyme: it keeps
 * near rhymes apart from the answer.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>Pictures whose words rhyme. Each language has families of its own.</summary>
/// <param name="Vowels">Families that share these half rhyme, so neither is offered as wrong for the other.</param>
public sealed record RhymeFamily(string Vowels, params Thing[] Members)
{
    /// <summary>
    /// Ordered from easy to hard, so a new family belongs where its difficulty fits. Each needs at
    /// least two members, because the rhyme lessons take two from it. Cat and Can are separate
    /// families with the same key "a", so neither turns up as a wrong choice for the other.
    /// </summary>
    private static readonly RhymeFamily[] EnglishFamilies =
    [
        new("a", Cat, Hat, Bat),
        new("o", Dog, Frog, Pictures.Log),
        new("ow", Mouse, House),
        new("ee", Bee, Tree, Pictures.Key),
        new("ar", Car, Star, Jar),
        new("oo", Moon.With(ReadingArt.Moon), Spoon, Balloon),
        new("o", Fox, Box),
        new("oa", Goat, Boat, Coat),
        new("ay", Cake, Snake),
        new("u", Duck, Truck),
        new("air", Bear, Chair, Pear),
        new("o", Sock, Pictures.Clock, Rock),
        new("i", King, Ring),
        new("oa", Nose.With(ReadingArt.Nose), Rose),
        new("e", Bed, Sled, Bread),
        new("ay", Snail, Whale, Nail),
        new("ay", Train, Rain),
        new("a", Can, Van, Fan),
    ];

    /// <summary>
    /// The same picture can have other partners here: Cat goes with Duck and Shoe, not with Hat.
    /// Keys are compared as exact text, so the accent in "ó" counts.
    /// </summary>
    private static readonly RhymeFamily[] SpanishFamilies =
    [
        new("ao", Cat, Duck, Shoe),
        new("ó", Lion, Mouse, Truck, Airplane),
        new("aa", Frog, Apple, Bell, Window),
        new("oa", Boot, Ball, Drop),
        new("ó", Sun, Snail),
        new("eo", Rabbit, Mirror, Crab),
        new("ea", Bee, Sheep, Ear),
        new("eo", Cheese, Bone),
        new("ia", Chair, Squirrel, Seed),
        new("ó", Flower, Drum, Tractor, Fork),
        new("io", Ring, Hammer, Castle),
        new("aa", Mountain, Spider),
        new("í", Dolphin, Violin, Sock),
        new("ua", Turtle, Caterpillar, Lettuce),
        new("ee", Tooth, Bridge, Snake),
        new("ao", IceCream, Die, Pictures.Lock),
        new("é", Cake, Honey, Paintbrush),
        new("ea", Ladder, Pear),
    ];

    /// <summary>From easy to hard.</summary>
    public static RhymeFamily[] All(Dealer dealer) => dealer.InLanguage(EnglishFamilies, SpanishFamilies);

    /// <summary>
    /// Both things should come from one family of the dealer's language. The other language's
    /// sentence is still filled in, though its words may not rhyme.
    /// </summary>
    public static Line Rhyme(Thing one, Thing other) =>
        Says($"{one.English} rhymes with {other.English}.", $"{one.Spanish} rima con {other.Spanish}.");

    /// <summary>Pictures that rhyme neither with this family nor with each other.</summary>
    public Choice[] Strangers(Dealer dealer) =>
        [
            .. dealer
                .Some(
                    dealer
                        .Shuffled(All(dealer))
                        .Where(other => other.Vowels != Vowels)
                        .DistinctBy(other => other.Vowels)
                )
                .Select(other => Choices.Spoken(dealer.Any(other.Members))),
        ];
}
