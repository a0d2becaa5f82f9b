/*
 * Holds three illustrated stories as fixed tables of pages, and picks one by level through Pages,
 * from which the base StoryBook works. A page has an opening scene, its text in both languages,
 * one or two questions, and a Told scene that shows what the text said. In a question the right
 * answer comes first and the wrong ones follow. The opening scenes hold back what is asked about,
 * so a change to a text, a question or a scene has to be checked against the other two.
 */
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>Stories in which somebody sets out to do something. The last one asks only who did what.</summary>
public sealed class AdventureBook(int level) : StoryBook(level)
{
    /// <summary>
    /// The scenes carry on from page to page: the second page's Told scene, with the carrot in
    /// place, is also the third page's opening scene.
    /// </summary>
    private static readonly Page[] Snowday =
    [
        new(
            new(Setting.Ice, new Role(Fox, Deed.Cheers)),
            new(
                "Fox rode her sled down the hill. She met Penguin.",
                "Zorro bajó la loma en trineo. Ahí vio a Pingüino."
            ),
            new(new("What did Fox ride?", "¿En qué bajó Zorro?"), Sled, Bike, Scooter, Bus),
            new(new("Who did Fox meet?", "¿A quién vio Zorro?"), Penguin, Seal, Bear, Owl)
        )
        {
            // The sled and Penguin are the answers to the two questions, so they appear here and
            // not in the opening scene.
            Told = new(Setting.Ice, new(Fox, Deed.Rides, Sled), new(Penguin, Deed.Cheers)),
        },
        new(
            new(Setting.Ice, new(Fox, Deed.Cheers), new(Snowman), new(Penguin, Deed.Cheers)),
            new("They made a snowman with a carrot nose.", "Hicieron un muñeco de nieve con nariz de zanahoria."),
            new Query(
                new("What was the snowman's nose?", "¿Qué tenía de nariz el muñeco de nieve?"),
                Carrot,
                Banana,
                Button,
                Strawberry
            )
        )
        {
            // The snowman stands without a nose in the opening scene, and gets the carrot here,
            // since the carrot is the answer.
            Told = new(Setting.Ice, new(Fox, Deed.Cheers), new(Snowman, Deed.Wears, Carrot), new(Penguin, Deed.Cheers)),
        },
        new(
            new(Setting.Ice, new(Fox, Deed.Cheers), new(Snowman, Deed.Wears, Carrot), new(Penguin, Deed.Cheers)),
            new(
                "They gave him a hat and a scarf. Then they had soup.",
                "Le pusieron sombrero y bufanda. Luego tomaron sopa."
            ),
            new(
                new("What did they put on the snowman?", "¿Qué le pusieron al muñeco de nieve?"),
                TopHat,
                Boot,
                Glasses,
                Mitten
            ),
            new(new("What did Fox and Penguin eat?", "¿Qué comieron Zorro y Pingüino?"), Soup, Pizza, Cake, Apple)
            {
                Seen = new(
                    Setting.Ice,
                    new(Fox, Deed.Cheers),
                    new(Snowman, Deed.Wears, Scarf),
                    new(Penguin, Deed.Cheers)
                ),
            }
        )
        {
            // Both the scarf and the soup are here. The second question has a Seen scene of its
            // own, in which the snowman is dressed but nobody holds soup, as that would give its
            // answer away. The scarf is not among the first question's choices, because the text
            // makes it as right as the hat.
            Told = new(
                Setting.Ice,
                new(Fox, Deed.Holds, Soup),
                new(Snowman, Deed.Wears, Scarf),
                new(Penguin, Deed.Holds, Soup)
            ),
        },
    ];

    /// <summary>
    /// Four pages, though the story has five questions like the other two. The second page opens on
    /// a harbour without its sailboat, because a boat is the answer there.
    /// </summary>
    private static readonly Page[] Voyage =
    [
        new(
            new(Setting.Harbour.Without("sailboat"), new Role(Mouse, Deed.Holds, Backpack)),
            new("Mouse found an old map.", "Ratona encontró un mapa viejo."),
            new Query(new("What did Mouse find first?", "¿Qué encontró Ratona primero?"), Map, Ball, Shoe, Drum)
        )
        {
            // The map takes the place of the backpack, and Mouse still holds it when the next page
            // opens.
            Told = new(Setting.Harbour, new Role(Mouse, Deed.Holds, Map)),
        },
        new(
            new(Setting.Harbour.Without("sailboat"), new Role(Mouse, Deed.Holds, Map)),
            new("She set off in her boat.", "Salió en su barquito."),
            new Query(new("How did Mouse travel?", "¿En qué viajó Ratona?"), Boat, Airplane, Train, Car)
        )
        {
            // The setting moves from the harbour to the coast along with the boat, and the next
            // page opens on this same scene.
            Told = new(Setting.Coast, new Role(Mouse, Deed.Sails, Boat)),
        },
        new(
            new(Setting.Coast, new Role(Mouse, Deed.Sails, Boat)),
            new("A whale showed Mouse the way to an island.", "Una ballena le mostró a Ratona el camino a una isla."),
            new(new("Who showed Mouse the way?", "¿Quién le mostró el camino a Ratona?"), Whale, Crab, Duck, Octopus),
            new(new("Where did Mouse go?", "¿Adónde fue Ratona?"), Island, Castle, Barn, City)
        )
        {
            // Adds the whale and the island together, one for each of the page's questions.
            Told = new(Setting.Coast, new(Mouse, Deed.Sails, Boat), new(Whale), new(Island, Deed.Towers)),
        },
        new(
            new(Setting.Lagoon, new Role(Mouse, Deed.Holds, Shovel)),
            new("She dug up a treasure chest. It was full of cheese!", "Desenterró un cofre. ¡Estaba lleno de queso!"),
            new Query(new("What was in the chest?", "¿Qué había en el cofre?"), Cheese, Crown, Coin, Gem)
        )
        {
            // The cheese is drawn inside the chest. The opening scene has just Mouse and her
            // shovel, so neither the chest nor what it holds is seen beforehand.
            Told = new(Setting.Lagoon, new(Mouse, Deed.Cheers), new(TreasureChest.With(Chests.OfCheese))),
        },
    ];

    /// <summary>
    /// Every question asks who did something, and the choices are the same three animals, so there
    /// are two wrong answers and not three. The opening scenes show the things without any animal,
    /// since any of them there would hint at an answer.
    /// </summary>
    private static readonly Page[] Baking =
    [
        new(
            new(Setting.Field, new(Wheat), new(WateringCan)),
            new("Hen planted the wheat. Pig watered it.", "Gallina sembró el trigo. Cerdo lo regó."),
            new(new("Who planted the wheat?", "¿Quién sembró el trigo?"), Hen, Pig, Sheep),
            new(new("Who watered the wheat?", "¿Quién regó el trigo?"), Pig, Hen, Sheep)
        )
        {
            // Each animal holds the thing it worked with, which ties the doer to the deed. Sheep
            // does nothing on this page and is left out.
            Told = new(Setting.Field, new(Hen, Deed.Holds, Wheat), new(Pig, Deed.Holds, WateringCan)),
        },
        new(
            new(Setting.Kitchen, new(Wheat), new(Bowl, Deed.Lies)),
            new("Sheep cut the wheat. Hen mixed the dough.", "Oveja cortó el trigo. Gallina hizo la masa."),
            new(new("Who cut the wheat?", "¿Quién cortó el trigo?"), Sheep, Hen, Pig),
            new(new("Who mixed the dough?", "¿Quién hizo la masa?"), Hen, Pig, Sheep)
        )
        {
            Told = new(Setting.Kitchen, new(Sheep, Deed.Holds, Wheat), new(Hen, Deed.Holds, Bowl)),
        },
        new(
            new(Setting.Kitchen, new Role(Bread, Deed.Lies)),
            new("Pig baked the bread, and they all shared it.", "Cerdo horneó el pan y lo compartieron entre todos."),
            new Query(new("Who baked the bread?", "¿Quién horneó el pan?"), Pig, Hen, Sheep)
        )
        {
            // All three animals shared the bread, so all are here; Pig alone holds it, which marks
            // him as the baker.
            Told = new(Setting.Kitchen, new(Pig, Deed.Holds, Bread), new(Hen, Deed.Cheers), new(Sheep, Deed.Cheers)),
        },
    ];

    /// <summary>
    /// Levels 3 and 4 tell the same story, yet differ in age by four months.
    /// </summary>
    public override int Months => ByLevel(52, 55, 60, 64);
    public override IReadOnlyList<Lesson> After => [new PageByPage(level: 1)];
    public override Line Title => new("Remembering an adventure", "Recordar una aventura");

    /// <summary>
    /// The arrays are static and shared by every instance, so whoever reads the pages must not
    /// change them. Baking is given twice because ByLevel needs a value for each of the four
    /// levels.
    /// </summary>
    public override IReadOnlyList<Page> Pages => ByLevel(Snowday, Voyage, Baking, Baking);
}
