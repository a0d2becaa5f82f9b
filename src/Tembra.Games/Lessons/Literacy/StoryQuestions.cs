/*
 * Asks one question about a short spoken story, with the facts listed here and the making of
 * rounds left to FactLesson. Facts builds its list through Story, which joins story and question,
 * dresses the choices and sets the scene for the answer. Where a story needs more, a with
 * expression changes the finished fact: several add a Told scene, and the cat gets another
 * picture. Remind uses the joined text again to replay the story.
 */
using Tembra.Art.Children;
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>The child hears a little story and answers a question about it. The stories grow longer.</summary>
public sealed class StoryQuestions(int level) : FactLesson(Strand.Books, level)
{
    /// <summary>
    /// The same Thing serves as hero and as a figure in the answer scene, so both start from one
    /// portrait. The name is written out in the story's own lines, so a change of name has to be
    /// made there.
    /// </summary>
    private static readonly Thing Leo = Boy.With(ChildPortrait.Whole(Playmates.Leo));
    private static readonly Thing Mia = Girl.With(ChildPortrait.Whole(Playmates.Mia));

    /// <summary>
    /// StoryOrder lists level 2 of this lesson in its After, so the 47 months of that level should
    /// stay below the 56 at which StoryOrder begins.
    /// </summary>
    public override int Months => ByLevel(41, 47, 52, 58);
    public override Line Title => new("Listening to stories", "Escuchar cuentos");
    public override Line Invitation =>
        new("It's story time. Listen closely!", "Es la hora del cuento. ¡Escucha con atención!");

    /// <summary>
    /// Built on first read and then kept for this instance, so later reads get the same list. The
    /// order carries the difficulty: the first three stories have one sentence and the later ones
    /// two or three, and the last two ask for something the words leave out, a sprout and an
    /// umbrella. From Grandma's story on, Told gives a scene that does not settle the question:
    /// Grandma carries a basket and no watermelon, and the rabbit stands by a basket and a boot
    /// with no key in sight.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Story(
                Dog,
                new("Max the dog found a ball in the park.", "El perro Max encontró una pelota en el parque."),
                new("What did Max find?", "¿Qué encontró Max?"),
                new("Max found a ball.", "Max encontró una pelota."),
                new(Setting.Park, new(Dog), new(Ball)),
                Ball,
                Hat,
                Apple,
                Book
            ),
            Story(
                Bear,
                new("The bear was hungry, so he ate an apple.", "El oso tenía hambre y se comió una manzana."),
                new("What did the bear eat?", "¿Qué comió el oso?"),
                new("The bear ate an apple.", "El oso comió una manzana."),
                new(Setting.Hills, new Role(Bear, Deed.Holds, Apple)),
                Apple,
                Pizza,
                Carrot,
                Cookie
            ),
            Story(
                Mia,
                new("Mia rode the bus to school.", "Mía fue a la escuela en autobús."),
                new("What did Mia ride?", "¿En qué fue Mía a la escuela?"),
                new("Mia rode the bus.", "Mía fue en autobús."),
                new(Setting.City, new Role(Mia, Deed.Rides, Bus)),
                Bus,
                Bike,
                Boat,
                Train
            ),
            Story(
                Cat,
                new(
                    "The cat was sleepy. She took a nap in a box.",
                    "La gata tenía sueño. Durmió la siesta en una caja."
                ),
                new("Where did the cat nap?", "¿Dónde durmió la gata?"),
                new("The cat napped in a box.", "La gata durmió en una caja."),
                new(Setting.Playroom, new Role(Cat, Deed.Sleeps, Box)),
                Box,
                Bed,
                Tree,
                Car
            ) with
            {
                About = Cat.With(Actor.Cat.In(Stance.Dozes).WithPivot(0.5f, 0.5f)),
            },
            Story(
                Leo,
                new(
                    "It was Leo's birthday. His sister gave him a drum.",
                    "Era el cumpleaños de Leo. Su hermana le regaló un tambor."
                ),
                new("What present did Leo get?", "¿Qué regalo recibió Leo?"),
                new("Leo got a drum.", "Leo recibió un tambor."),
                new(Setting.Playroom, new(Leo), new(Drum)),
                Drum,
                Kite,
                Robot,
                Ball
            ),
            Story(
                Duck,
                new(
                    "The duck lost his hat. The frog found it for him.",
                    "El pato perdió su sombrero. La rana lo encontró."
                ),
                new("Who found the hat?", "¿Quién encontró el sombrero?"),
                new("The frog found the hat.", "La rana encontró el sombrero."),
                new(Setting.Pond, new(Frog, Deed.Holds, Hat), new(Duck, Deed.Cheers)),
                Frog,
                Pig,
                Owl,
                Sheep
            ),
            Story(
                Grandma,
                new(
                    "Grandma went to the store. She wanted pears, but there were none. She bought a watermelon.",
                    "La abuela fue a la tienda. Quería peras, pero no había. Compró una sandía."
                ),
                new("What did Grandma buy?", "¿Qué compró la abuela?"),
                new("Grandma bought a watermelon.", "La abuela compró una sandía."),
                new(Setting.Market, new Role(Grandma, Deed.Holds, Watermelon)),
                Watermelon,
                Pear,
                Banana,
                Lemon
            ) with
            {
                Told = new Tableau(Setting.City, new Role(Grandma, Deed.Holds, Basket)),
            },
            Story(
                Rabbit,
                new(
                    "The rabbit looked for her key in the basket. It was not there. It was in her boot!",
                    "La coneja buscó su llave en la canasta. No estaba ahí. ¡Estaba en su bota!"
                ),
                new("Where was the key?", "¿Dónde estaba la llave?"),
                new("The key was in the boot.", "La llave estaba en la bota."),
                new(Setting.Playroom, new(Rabbit, Deed.Cheers), new(Boot, Deed.Holds, Pictures.Key)),
                Boot,
                Basket,
                Cup,
                Hat
            ) with
            {
                Told = new Tableau(Setting.Playroom, new(Rabbit, Deed.Gasps), new(Basket), new(Boot)),
            },
            Story(
                Monkey,
                new(
                    "First the monkey played the guitar. Then he [read=red] a book. Last, he went to bed.",
                    "Primero, el mono tocó la guitarra. Luego leyó un libro. Al final, se fue a la cama."
                ),
                new("What did he pick up first?", "¿Qué hizo primero?"),
                new("First he played the guitar.", "Primero tocó la guitarra."),
                new(Setting.Playroom, new Role(Monkey, Deed.Holds, Guitar)),
                Guitar,
                Book,
                Bed,
                Bike
            ) with
            {
                Told = new Tableau(Setting.Playroom, new Role(Monkey, Deed.Cheers)),
            },
            Story(
                Turtle,
                new(
                    "The turtle went for a walk. First she met a bee, then a cow, and last a mouse.",
                    "La tortuga salió a pasear. Primero vio una abeja, luego una vaca, y al final un ratón."
                ),
                new("Who did she meet last?", "¿A quién vio al final?"),
                new("Last, she met the mouse.", "Al final vio al ratón."),
                new(Setting.Meadow, new(Turtle, Deed.Cheers), new(Mouse)),
                Mouse,
                Bee,
                Cow,
                Lion
            ) with
            {
                Told = new Tableau(Setting.Meadow, new Role(Turtle)),
            },
            Story(
                Pig,
                new(
                    "The pig put a seed in the ground. He watered it every day. The sun shone on it.",
                    "El cerdito sembró una semilla. La regó todos los días. El sol la calentó."
                ),
                new("What do you think he will see next?", "¿Qué crees que verá después el cerdito?"),
                new("A sprout will grow from the seed.", "De la semilla saldrá una plantita."),
                new(Setting.Field, new(Pig, Deed.Cheers), new(Sprout), new(Sun, Deed.Hovers)),
                Sprout,
                Snowman,
                Shoe,
                Fish
            ) with
            {
                Told = new Tableau(Setting.Field, new(Pig, Deed.Holds, WateringCan), new(Sun, Deed.Hovers)),
            },
            Story(
                Grandpa,
                new(
                    "Grandpa looked outside. He saw dark clouds and big puddles. He wanted to stay dry.",
                    "El abuelo miró por la ventana. Vio nubes oscuras y charcos. No quería mojarse."
                ),
                new("What do you think he took with him?", "¿Qué crees que se llevó?"),
                new("He took an umbrella, because it was raining.", "Se llevó un paraguas, porque estaba lloviendo."),
                new(Setting.City, new(Grandpa, Deed.Holds, Umbrella), new(Rain, Deed.Hovers)),
                Umbrella,
                Sunglasses,
                Kite,
                Guitar
            ) with
            {
                Told = new Tableau(Setting.City, new(Grandpa, Deed.Gasps), new(Rain, Deed.Hovers)),
            },
        ];

    /// <summary>
    /// The fact's question already holds the story, as Story joins the two, so this replays both:
    /// Max finds the ball, and then comes the question of what he found. Adding the story here
    /// would tell it twice.
    /// </summary>
    protected override Line Remind(Fact fact) => new Line("Listen again.", "Escucha otra vez.") + fact.Question;

    /// <summary>
    /// Story, question and answer are of one type, so swapping them would compile and be read out
    /// wrongly. The first thing after the scene is the right answer and the rest are wrong: for the
    /// duck, Frog is right, and Pig, Owl and Sheep are wrong. The scene shows the outcome, so it
    /// belongs after the answer. A caller can still change the result using with, as the cat's
    /// story does to replace the About set here by a dozing cat.
    /// </summary>
    private static Fact Story(
        Thing hero,
        Line story,
        Line question,
        Line answer,
        Tableau answered,
        Thing right,
        params Thing[] wrong
    )
    {
        // The child hears story and question in one go, while Passage holds the story alone. The
        // hint is the same for each story, so it gives no answer away. ConvertAll makes a new
        // array in the same order and leaves the given one as it was. The hero is dressed as a set
        // of one, apart from the choices, so a change of choices does not alter About.
        return new(
            story + question,
            new("Think about the story.", "Piensa en el cuento."),
            answer,
            InCostume(right),
            Array.ConvertAll(wrong, InCostume)
        )
        {
            About = hero.With(Costumes.Of(hero, [hero])),
            Answered = answered.Picture,
            Passage = story,
        };

        // Each choice is dressed with the whole set in view, itself included: for the duck's story
        // that is Pig, Owl, Sheep and then Frog, whichever of them is being dressed. Keep the set
        // the same for right and wrong, so that their pictures are chosen on equal terms. The
        // parameter hides the outer answer, which is the spoken line and not a thing.
        Thing InCostume(Thing answer) => answer.With(Costumes.Of(answer, wrong.Append(right)));
    }
}
