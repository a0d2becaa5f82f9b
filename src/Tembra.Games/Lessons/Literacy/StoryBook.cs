/*
 * Tells a story page by page and asks about it, one question to a round. MakeRound lays the
 * queries of all pages end to end, and the dealer's index says which one is due. A page gives the
 * words and the scenes, and a query gives the question and, through Offer, its choices. What is on
 * show while the child thinks must not give the answer away: a query's Seen goes before the page's
 * Picture, and Told waits for the answer. A subclass can bring another story by overriding Pages.
 */
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child hears one story of three pages, and answers questions about it in the order of the pages.
/// </summary>
public class StoryBook(int level) : Lesson(Strand.Books, level)
{
    /// <summary>
    /// A page's lone query is written as new Query, because a bare new(...) would be matched to the
    /// params array itself and not compile.
    /// </summary>
    private static readonly Page[] Picnic =
    [
        new(
            new(Setting.Kitchen, new Role(Rabbit, Deed.Holds, Basket)),
            new("Rabbit packed a pie and rode her bike.", "Coneja empacó un pay y salió en bicicleta."),
            new(new("What did Rabbit pack?", "¿Qué empacó Coneja?"), Pie, Pizza, Banana, Cheese),
            new(new("What did Rabbit ride?", "¿En qué salió Coneja?"), Bike, Bus, Boat, Train)
        )
        {
            // Brings in the bike and the pie, the answers to both questions. In the kitchen Rabbit
            // holds just a basket.
            Told = new(Setting.Hills, new Role(Rabbit, Deed.Rides, Bike) { Also = Pie }),
        },
        new(
            new(Setting.Hills, new(Rabbit, Deed.Gasps), new(Rain, Deed.Hovers)),
            new("It began to rain. Frog brought an umbrella.", "Empezó a llover. Rana trajo un paraguas."),
            new(new("Who came to help?", "¿Quién vino a ayudar?"), Frog, Pig, Owl, Cat),
            new(new("What did Frog bring?", "¿Qué trajo Rana?"), Umbrella, Kite, Drum, Ball)
            {
                Seen = new(Setting.Hills, new(Frog, Deed.Cheers), new(Rabbit, Deed.Cheers), new(Rain, Deed.Hovers)),
            }
        )
        {
            // The umbrella waits until here. The second question names Frog, so its Seen has Frog
            // in view, but without the umbrella.
            Told = new(
                Setting.Hills,
                new(Frog, Deed.Holds, Umbrella),
                new(Rabbit, Deed.Cheers),
                new(Rain, Deed.Hovers)
            ),
        },
        new(
            new(Setting.Hills, new(Rabbit, Deed.Cheers), new(Frog, Deed.Cheers)),
            new("The sun came out. They ate under a rainbow.", "Salió el sol. Comieron bajo un arcoíris."),
            new Query(new("What was in the sky?", "¿Qué había en el cielo?"), Rainbow, Tent, Bridge, Tree)
        )
        {
            Told = new(
                Setting.Hills,
                new(Rabbit, Deed.Holds, Pie),
                new(Frog, Deed.Cheers),
                new(Sun, Deed.Hovers),
                new(Rainbow, Deed.Hovers)
            ),
        },
    ];

    /// <summary>
    /// On the first page, each question's Seen shows the answer to the other one: the hat while the
    /// flashlight is asked for, and the flashlight while the hat is. Swapping the two would give
    /// both answers away.
    /// </summary>
    private static readonly Page[] Bedtime =
    [
        new(
            new(Setting.NightSky, new Role(Bear, Deed.Holds, Pillow)),
            new(
                "Bear could not sleep. He took a flashlight and his hat.",
                "Oso no podía dormir. Se llevó una linterna y su sombrero."
            ),
            new(
                new("What did Bear take to help him see?", "¿Qué se llevó Oso para ver?"),
                Flashlight,
                Candle,
                Lamp,
                Glasses
            )
            {
                Seen = new(Setting.NightSky, new Role(Bear, Deed.Holds, Hat)),
            },
            new(new("What did Bear take to wear?", "¿Qué se llevó Oso para ponerse?"), Hat, Scarf, Coat, Boot)
            {
                Seen = new(Setting.NightSky, new Role(Bear, Deed.Holds, Flashlight)),
            }
        )
        {
            Told = new(Setting.NightSky, new Role(Bear, Deed.Holds, Flashlight) { Hat = Hat }),
        },
        new(
            new(Setting.NightSky, new(Bear, Deed.Gasps) { Hat = Hat }, new(PineTree, Deed.Towers)),
            new(
                "In the woods he met Owl. She played the flute for him.",
                "En el bosque vio a Búho, que tocaba la flauta."
            ),
            new(new("Who did Bear meet?", "¿A quién vio Oso?"), Owl, Fox, Mouse, Deer),
            new(new("What did Owl play?", "¿Qué tocó Búho?"), Flute, Drum, Guitar, Piano)
            {
                Seen = new(Setting.NightSky, new(Owl), new(Bear, Deed.Holds, Flashlight) { Hat = Hat }),
            }
        )
        {
            // Owl holds the flute for the first time here, as the second question asks what she
            // played.
            Told = new(
                Setting.NightSky,
                new(Owl, Deed.Holds, Flute),
                new(Bear, Deed.Holds, Flashlight) { Hat = Hat },
                new(PineTree, Deed.Towers)
            ),
        },
        new(
            new(Setting.NightSky, new(Bear, Deed.Sleeps) { Hat = Hat }, new(Moon, Deed.Hovers)),
            new(
                "Bear yawned. He went home and slept in his bed.",
                "Oso bostezó. Volvió a casa y se durmió en su cama."
            ),
            new Query(new("Where did Bear sleep at last?", "¿Dónde se durmió Oso al final?"), Bed, Tent, Boat, Couch)
        )
        {
            // The words bring Bear home, so the scene moves indoors and shows the bed that the
            // night scene leaves out.
            Told = new(Setting.Playroom.Without("window"), new Role(Bear, Deed.Sleeps, Bed)),
        },
    ];

    public override int Months => ByLevel(50, 52, 54, 58);
    public override IReadOnlyList<Lesson> After => [new PageByPage(level: 1)];
    public override Line Title => new("Remembering a story", "Recordar un cuento");
    public override Line Invitation =>
        new("It's story time. Listen closely!", "Es la hora del cuento. ¡Escucha con atención!");

    /// <summary>
    /// Levels 1 and 2 share one story, and higher levels get the other. Pages put here by a
    /// subclass need at least one query between them, or MakeRound would divide by zero.
    /// </summary>
    public virtual IReadOnlyList<Page> Pages => Level <= 2 ? Picnic : Bedtime;

    protected override Round MakeRound(Dealer dealer)
    {
        // Queries keep the order of the story, each paired with its page: in Picnic, 0 and 1
        // belong to the first page, 2 and 3 to the second, and 4 to the third.
        var all = Pages.SelectMany(page => page.Queries, (page, query) => (page, query)).ToList();
        // In Picnic, index 3 asks what Frog brought, and index 5 wraps round to the first
        // question.
        var (page, query) = all[dealer.Index % all.Count];
        var again = new Line("Listen again.", "Escucha otra vez.") + page.Words;
        // The page's words go into Passage and not into the question, and the hint repeats this
        // page alone, not the whole story. A page without Told leaves Answered null.
        return new()
        {
            Question = query.Question,
            Hint = again,
            Explanation = page.Words,
            Reminder = again + query.Question,
            Shown = [query.Seen ?? page.Picture],
            Answered = page.Told?.Picture,
            Passage = page.Words,
            Right = [query.Offer(query.Right)],
            Wrong = [.. dealer.Some(query.Wrong).Select(query.Offer)],
        };
    }

    /// <param name="Picture">
    /// What there is to see while the child is asked about the page. It gives no answer away.
    /// </param>
    public sealed record Page(Tableau Picture, Line Words, params Query[] Queries)
    {
        /// <summary>
        /// All that the words tell, to be seen while they are read. Unless given, that is the same picture.
        /// </summary>
        public Tableau? Told { get; init; }
    }

    /// <summary>
    /// Right must not be among Wrong as well, or the same thing could be offered as both.
    /// </summary>
    public sealed record Query(Line Question, Thing Right, params Thing[] Wrong)
    {
        /// <summary>
        /// What there is to see meanwhile, where the page's own picture lacks somebody whom the question names.
        /// </summary>
        public Tableau? Seen { get; init; }

        /// <summary>
        /// Costumes.Of gets the full set of candidates, even those that the draw in MakeRound
        /// leaves out, so what it is given does not depend on the draw.
        /// </summary>
        public Choice Offer(Thing thing) =>
            Choices.Of(thing) with
            {
                Picture = Costumes.Of(thing, Wrong.Append(Right)),
            };
    }
}
