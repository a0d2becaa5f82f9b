/*
 * Supplies a story of three pages to StoryBook, which does the asking. The base class's MakeRound
 * goes through the queries of Pages in order, so here indexes 0 to 4 cover the story: one question
 * about the first page, then two about each of the others. Title, Months and After are replaced,
 * while the invitation is inherited.
 */
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The story of a snail who sets out for a pear, and of who helps it on the way.</summary>
public sealed class SnailsJourney(int level) : StoryBook(level)
{
    /// <summary>
    /// The first scene of a page must keep its answers out of sight, so the pear is missing from
    /// the opening one and comes in with Told.
    /// </summary>
    private static readonly Page[] Journey =
    [
        new(
            new(Setting.Meadow, new(Snail), new(Sun, Deed.Hovers)),
            new("Snail wanted a pear. He set off on a sunny day.", "Caracol quería una pera. Salió un día de sol."),
            new Query(new("What did Snail want?", "¿Qué quería Caracol?"), Pear, Banana, Carrot, Cookie)
        )
        {
            Told = new(Setting.Meadow, new(Snail), new(Pear), new(Sun, Deed.Hovers)),
        },
        new(
            new(Setting.Meadow, new(Snail, Deed.Gasps), new(Rain, Deed.Hovers)),
            new(
                "It rained, so he hid under a mushroom. There he met an ant.",
                "Llovió y se metió debajo de un hongo. Ahí vio a una hormiga."
            ),
            new(new("Where did Snail hide?", "¿Dónde se metió Caracol?"), Mushroom, Umbrella, Tent, Boot),
            new(new("Who did Snail meet?", "¿A quién vio Caracol?"), Ant, Bee, Frog, Owl)
        )
        {
            // Holds the answers to both questions, mushroom and ant. The ant can stand in the next
            // page's first scene, since nothing asks about it there.
            Told = new(Setting.Meadow, new(Mushroom, Deed.Towers), new(Snail), new(Ant), new(Rain, Deed.Hovers)),
        },
        new(
            new(Setting.Pond.Cleared, new(Snail, Deed.Cheers), new(Ant)),
            new(
                "They crossed the pond on a leaf. Then they climbed a tree.",
                "Cruzaron el estanque en una hoja. Luego subieron a un árbol."
            ),
            new(new("What did they cross the pond on?", "¿En qué cruzaron el estanque?"), Leaf, Boat, Turtle, Duck),
            new(new("What did they climb?", "¿Adónde subieron?"), Tree, Ladder, Mountain, Fence)
        )
        {
            Told = new(Setting.Pond.Cleared, new(Tree, Deed.Towers), new(Snail, Deed.Cheers), new(Leaf), new(Ant)),
        },
    ];

    public override int Months => ByLevel(50, 54, 58, 62);
    public override IReadOnlyList<Lesson> After => [new PageByPage(level: 2)];
    public override Line Title => new("Remembering a journey", "Recordar un viaje");

    /// <summary>
    /// The same pages serve at each level, whereas the base class changes the story after level 2.
    /// </summary>
    public override IReadOnlyList<Page> Pages => Journey;
}
