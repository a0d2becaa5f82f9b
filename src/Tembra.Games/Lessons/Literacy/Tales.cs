/*
 * Holds two illustrated stories as fixed data and picks one by level through Pages. The making of
 * rounds is left to StoryBook, which this class extends. A page joins a picture, its words in both
 * languages, and one or two queries; in each query the right answer stands first and three wrong
 * ones follow. Where a page's own picture leaves the answer out, Told gives a second picture that
 * has it. The pages must stay in order, because later ones rest on what earlier ones tell.
 */
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>A longer story, with questions that ask the child to remember and to guess.</summary>
public sealed class Tales(int level) : StoryBook(level)
{
    /// <summary>Seven pages, with a question on each.</summary>
    public static readonly IReadOnlyList<Page> DragonsParty =
    [
        new(
            new(Setting.Kitchen, new Role(Dragon, Deed.Holds, Bowl)),
            new("It was Dragon's birthday. He baked a cake.", "Dragón cumplía años. Horneó un pastel."),
            new Query(new("What did Dragon bake?", "¿Qué horneó Dragón?"), Cake, Pizza, Bread, Cookie)
        )
        {
            // The bowl in the first picture keeps the cake out of sight, so the child has to
            // answer from the words. Told keeps the setting and the dragon and changes only what
            // he holds, which makes the answer the one new thing.
            Told = new(Setting.Kitchen, new Role(Dragon, Deed.Holds, Cake)),
        },
        new(
            new(Setting.Playroom, new(Dragon, Deed.Gasps), new(Door, Deed.Opens)),
            new("Knock, knock! It was someone with two long ears.", "¡Toc, toc! Era alguien con dos orejas largas."),
            new Query(new("Who do you think it was?", "¿Quién crees que era?"), Rabbit, Frog, Turtle, Duck)
        ),
        new(
            new(Setting.Playroom, new(Rabbit, Deed.Gives, Gift), new(Dragon)),
            new("It was Rabbit! She gave Dragon a drum.", "¡Era Coneja! Le regaló un tambor a Dragón."),
            new Query(new("What did Rabbit give him?", "¿Qué le regaló Coneja?"), Drum, Guitar, Ball, Book)
        )
        {
            // Here the wrapped gift turns into the drum. The pages before and after this one have
            // no Told, because they ask for a guess: the words of the following page give the
            // answer, first Rabbit and then the kite.
            Told = new(Setting.Playroom, new(Rabbit, Deed.Gives, Drum), new(Dragon)),
        },
        new(
            new(Setting.Playroom, new(Fox, Deed.Gives, Gift), new(Dragon)),
            new("Fox brought a toy that flies in the wind.", "Zorro trajo un juguete que vuela con el viento."),
            new Query(new("What do you think it was?", "¿Qué crees que era?"), Kite, Robot, Doll, Train)
        ),
        new(
            new(Setting.Hills.Cleared, new(Fox, Deed.Gasps), new(Rabbit, Deed.Gasps), new(Kite, Deed.Hovers)),
            new("It was a kite! Oh no, it got stuck in a tree.", "¡Era un papalote! Ay, se atoró en un árbol."),
            new Query(new("Where did the kite get stuck?", "¿Dónde se atoró el papalote?"), Tree, Fence, Castle, Bridge)
        )
        {
            // The tree is the answer, so the page's own picture shows the kite without it.
            // Everything else is repeated in the same order, and the tree is the only role added.
            // A change to one of these two pictures needs the same change in the other.
            Told = new(
                Setting.Hills.Cleared,
                new(Fox, Deed.Gasps),
                new(Rabbit, Deed.Gasps),
                new(Tree, Deed.Towers),
                new(Kite, Deed.Hovers)
            ),
        },
        new(
            new(Setting.Hills, new(Ladder), new(Tree, Deed.Towers), new(Kite, Deed.Hovers)),
            new(
                "The ladder was too short. Owl flew up and got the kite.",
                "La escalera era muy corta. Búho voló y bajó el papalote."
            ),
            new Query(new("Who got the kite down?", "¿Quién bajó el papalote?"), Owl, Fox, Rabbit, Dragon)
        )
        {
            // Owl is missing from the page's own picture, since she is the answer. Fox is here too
            // and is one of the wrong choices, so it is the kite in Owl's hold that settles the
            // question.
            Told = new(Setting.Hills, new(Fox, Deed.Cheers), new(Tree, Deed.Towers), new(Owl, Deed.Holds, Kite)),
        },
        new(
            new(Setting.MagicalForest, new(Dragon, Deed.Cheers), new(Rabbit, Deed.Cheers)),
            new(
                "They all shared the cake, and danced under the moon.",
                "Todos comieron pastel y bailaron bajo la luna."
            ),
            new Query(
                new("What did they dance under?", "¿Qué brillaba en el cielo mientras bailaban?"),
                Moon,
                Sun,
                Rainbow,
                Umbrella
            )
        )
        {
            // The moon is left out of the first picture and comes in here with a change of
            // setting. The two languages ask different questions, what they danced under and what
            // shone in the sky, so a new answer or picture would have to suit both.
            Told = new(
                Setting.NightSky,
                new(Dragon, Deed.Holds, Cake),
                new(Rabbit, Deed.Cheers),
                new(Fox, Deed.Cheers),
                new(Owl, Deed.Cheers),
                new(Moon, Deed.Hovers)
            ),
        },
    ];

    /// <summary>
    /// Each page's picture is a hiding place, and the answer to its first question is who hides there.
    /// </summary>
    public static readonly IReadOnlyList<Page> LostChick =
    [
        new(
            new(Setting.Farm, new Role(Egg)),
            new("Crack! A little chick came out of the egg.", "¡Crac! Del huevo salió un pollito."),
            new Query(new("Who came out of the egg?", "¿Quién salió del huevo?"), Chick, Cow, Sheep, Horse)
        )
        {
            // Deed.Rides puts the one who was hiding together with the hiding place, so the child
            // sees who it was and where. The other pages of this story do the same.
            Told = new(Setting.Farm, new Role(Chick, Deed.Rides, Egg)),
        },
        new(
            new(Setting.Farm, new(Hay), new(Chick)),
            new("Chick looked in the hay, and found a cat.", "Pollito buscó en el heno y encontró un gato."),
            new Query(new("Who was in the hay?", "¿Quién estaba en el heno?"), Cat, Dog, Frog, Pig)
        )
        {
            // The cat joins the hay in a single role, so Chick stays second in both pictures.
            Told = new(Setting.Farm, new(Cat, Deed.Rides, Hay), new(Chick)),
        },
        new(
            new(Setting.Farm, new(Bucket), new(Chick)),
            new("Chick looked in the bucket, and found a frog.", "Pollito buscó en la cubeta y encontró una rana."),
            new Query(new("Who was in the bucket?", "¿Quién estaba en la cubeta?"), Frog, Fish, Mouse, Duck)
        )
        {
            Told = new(Setting.Farm, new(Frog, Deed.Rides, Bucket), new(Chick)),
        },
        new(
            new(Setting.Farm, new(Boot), new(Chick)),
            new("Chick looked in the boot, and found a mouse.", "Pollito buscó en la bota y encontró un ratón."),
            new Query(new("Who was in the boot?", "¿Quién estaba en la bota?"), Mouse, Cat, Snail, Spider)
        )
        {
            // Some wrong choices are animals from other pages: the cat offered here was found in
            // the hay, and the mouse was a wrong choice for the bucket. The child has to remember
            // which animal was in which place, so keep this in mind when changing the choices.
            Told = new(Setting.Farm, new(Mouse, Deed.Rides, Boot), new(Chick)),
        },
        new(
            new(Setting.Farm, new Role(Basket)),
            new(
                "In the basket was his mom, the hen. Chick was so happy!",
                "En la canasta estaba su mamá, la gallina. ¡Qué feliz se puso Pollito!"
            ),
            new(new("Who was in the basket?", "¿Quién estaba en la canasta?"), Hen, Rabbit, Cat, Owl),
            new(
                new("How did Chick feel at the end?", "¿Cómo se sintió Pollito al final?"),
                HappyFace,
                SadFace,
                AngryFace,
                ScaredFace
            )
        )
        {
            // One picture serves both of this page's questions: the hen in the basket answers the
            // first, and the cheering Chick the second. Neither of them is in the page's own
            // picture.
            Told = new(Setting.Farm, new(Hen, Deed.Rides, Basket), new(Chick, Deed.Cheers)),
        },
    ];

    public override int Months => ByLevel(47, 51, 54, 58);
    public override IReadOnlyList<Lesson> After => [new PageByPage(level: 1)];
    public override Line Title => new("Following a longer story", "Seguir un cuento más largo");
    /// <summary>
    /// Levels 1 and 2 get the five pages whose answers are all in the words just heard. Levels 3
    /// and 4 get the seven pages, two of which ask for a guess. Both lists are static, so lessons
    /// of different levels share the same pages.
    /// </summary>
    public override IReadOnlyList<Page> Pages => Level <= 2 ? LostChick : DragonsParty;
}
