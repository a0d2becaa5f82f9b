/*
 * Holds three short stories of three pages each and gives the story book the one for its level. A
 * page joins an opening scene, the text in both languages, one or two questions, and a second
 * scene in Told. The opening scene leaves out what the questions ask about, and Told contains it,
 * so a change to a text, a question or a picture has to be checked against the others. In each
 * question the right answer comes first, followed by three wrong ones.
 */
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a story one page at a time, and answers questions about each page.</summary>
public sealed class PageByPage(int level) : StoryBook(level)
{
    /// <summary>
    /// Penguin gets her scarf on the first page and wears it in each later scene, so the pictures
    /// agree with the story so far. The same holds for Seal, who joins on the second page and stays
    /// for the third.
    /// </summary>
    private static readonly Page[] SnowDay =
    [
        new(
            new(Setting.Ice, new(Penguin), new(Snow, Deed.Hovers)),
            new("Penguin was cold. She put on her scarf.", "Pingüina tenía frío. Se puso su bufanda."),
            new Query(new("What did Penguin put on?", "¿Qué se puso Pingüina?"), Scarf, Boot, Crown, Glasses)
        )
        {
            // The scarf answers this page's question, so it is missing from the opening scene and
            // worn here.
            Told = new(Setting.Ice, new(Penguin, Deed.Wears, Scarf), new(Snow, Deed.Hovers)),
        },
        new(
            new(Setting.Ice, new Role(Penguin, Deed.Cheers) { Also = Scarf }),
            new("She rode her sled down the hill, and met Seal.", "Bajó la colina en su trineo y vio a Foca."),
            new(new("What did Penguin ride?", "¿En qué bajó Pingüina?"), Sled, Bike, Bus, Skateboard),
            new(new("Who did Penguin meet?", "¿A quién vio Pingüina?"), Seal, Fox, Owl, Bear)
        )
        {
            // Both answers, the sled and Seal, come together here; the opening scene has only
            // Penguin in her scarf.
            Told = new(Setting.Ice, new(Penguin, Deed.Rides, Sled) { Also = Scarf }, new(Seal, Deed.Cheers)),
        },
        new(
            new(Setting.Ice, new(Penguin, Deed.Holds, Shovel) { Also = Scarf }, new(Seal, Deed.Cheers)),
            new("Together they made a snowman.", "Juntas hicieron un muñeco de nieve."),
            new Query(new("What did they make?", "¿Qué hicieron?"), Snowman, Cake, Igloo, Kite)
        )
        {
            // The opening scene gives Penguin a shovel, which hints at the work without showing
            // the snowman.
            Told = new(
                Setting.Ice,
                new(Penguin, Deed.Cheers) { Also = Scarf },
                new(Snowman, Deed.Wears, Scarf),
                new(Seal, Deed.Cheers)
            ),
        },
    ];

    /// <summary>
    /// The second page asks two questions that build on each other. Its second question has a scene
    /// of its own in Seen, with Parrot but without the key: Parrot is named in that question, so
    /// showing him gives nothing away, while the key is still the answer.
    /// </summary>
    private static readonly Page[] Voyage =
    [
        new(
            new(Setting.Coast, new Role(Cat, Deed.Sails, Boat)),
            new("Cat found a map. He sailed away.", "Gato encontró un mapa. Se fue en su barco."),
            new Query(new("What did Cat find?", "¿Qué encontró Gato?"), Map, Ring, Sock, Bell)
        )
        {
            Told = new(Setting.Coast, new Role(Cat, Deed.Sails, Map)),
        },
        new(
            new(Setting.Lagoon, new Role(Cat, Deed.Gasps)),
            new("On an island, Parrot gave Cat a key.", "En una isla, Loro le dio una llave a Gato."),
            new(
                new("Who did Cat meet on the island?", "¿A quién conoció Gato en la isla?"),
                Parrot,
                Frog,
                Duck,
                Turtle
            ),
            new(new("What did Parrot give Cat?", "¿Qué le dio Loro a Gato?"), Pictures.Key, Hat, Banana, Spoon)
            {
                Seen = new(Setting.Lagoon, new(Parrot), new(Cat, Deed.Cheers)),
            }
        )
        {
            // Here the key is added to the two characters, which completes what both questions
            // asked.
            Told = new(Setting.Lagoon, new(Parrot, Deed.Gives, Pictures.Key), new(Cat)),
        },
        new(
            new(Setting.Lagoon, new(Cat, Deed.Cheers), new(TreasureChest)),
            new(
                "Cat opened a treasure chest. There was a crown inside!",
                "Gato abrió un cofre. ¡Adentro había una corona!"
            ),
            new Query(new("What was in the chest?", "¿Qué había en el cofre?"), Crown, Fish, Ball, Book)
        )
        {
            // The chest is already in the opening scene, because the question names it; only the
            // crown is new.
            Told = new(Setting.Lagoon, new(Cat, Deed.Cheers) { Hat = Crown }, new(TreasureChest)),
        },
    ];

    /// <summary>
    /// On the second page, Seen again shows the answer to the first question, Mouse, and still
    /// leaves out the drum that the second one asks about.
    /// </summary>
    private static readonly Page[] Hiccups =
    [
        new(
            new(Setting.MagicalForest, new Role(Dragon, Deed.Gasps)),
            new(
                "Dragon had the hiccups. He drank milk and ate a pear.",
                "Dragón tenía hipo. Tomó leche y comió una pera."
            ),
            new(new("What did Dragon drink?", "¿Qué tomó Dragón?"), Milk, Juice, Soup, Honey),
            new(new("What did Dragon eat?", "¿Qué comió Dragón?"), Pear, Pizza, Carrot, Cookie)
        )
        {
            // Dragon's role holds the milk, so the pear has a role of its own and both answers fit
            // in one scene.
            Told = new(Setting.MagicalForest, new(Dragon, Deed.Holds, Milk), new(Pear, Deed.Lies)),
        },
        new(
            new(Setting.MagicalForest, new Role(Dragon, Deed.Gasps)),
            new(
                "It did not help. Then Mouse tiptoed up with a drum.",
                "No sirvió. Entonces Ratón se acercó con un tambor."
            ),
            new(new("Who tiptoed up?", "¿Quién se acercó?"), Mouse, Frog, Hedgehog, Duck),
            new(new("What did Mouse bring?", "¿Qué trajo Ratón?"), Drum, Flute, Balloon, Pillow)
            {
                Seen = new(Setting.MagicalForest, new(Mouse), new(Dragon, Deed.Gasps)),
            }
        )
        {
            Told = new(Setting.MagicalForest, new(Mouse, Deed.Holds, Drum), new(Dragon, Deed.Gasps)),
        },
        new(
            new(Setting.MagicalForest, new(Dragon, Deed.Gives, Gift), new(Mouse)),
            new(
                "Boom! The hiccups were gone. Dragon gave Mouse some cheese.",
                "¡Pum! Se fue el hipo. Dragón le regaló un queso a Ratón."
            ),
            new Query(new("What did Dragon give Mouse?", "¿Qué le regaló Dragón a Ratón?"), Cheese, Flower, Apple, Gem)
        )
        {
            // The opening scene has a wrapped gift where this one has the cheese, so the giving
            // can be shown early without revealing what is given.
            Told = new(Setting.MagicalForest, new(Dragon, Deed.Gives, Cheese), new(Mouse)),
        },
    ];

    public override int Months => ByLevel(44, 49, 53, 57);
    public override IReadOnlyList<Lesson> After => [new StoryQuestions(level: 1)];
    public override Line Title => new("Following a story", "Seguir un cuento");

    /// <summary>
    /// The third and fourth levels share a story, so a change to Hiccups affects both.
    /// </summary>
    public override IReadOnlyList<Page> Pages => ByLevel(SnowDay, Voyage, Hiccups, Hiccups);
}
