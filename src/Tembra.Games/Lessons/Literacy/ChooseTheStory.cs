/*
 * Tells a story of five pages in which the child picks one of two things on each. Pages holds the
 * whole story; MakeRound turns the page for the current round into a question and sorts its two
 * ways into right and wrong by whether they have a Sequel. Where both have one, either choice is
 * right; where one has none, the child must work out what would help. Picture, Told and Then
 * belong to the telling and take no part in the round itself.
 */
using Tembra.Art.Stories;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child helps to tell a story: on some pages by free choice, on others by thinking what would work.
/// </summary>
public sealed class ChooseTheStory() : Lesson(Strand.Books, level: 2)
{
    /// <summary>The only house there is Grandma's.</summary>
    private static readonly Setting Woods = Setting.NightSky.Without("cabin");

    /// <summary>
    /// The pages are in story order, one for each round. On the first, third and last both ways
    /// have a sequel. On the second only the canoe does and on the fourth only the flashlight, so
    /// the thing that works stands second once and first once. Sequel and Told go together: a way
    /// has both or neither. The initialiser uses Woods, directly and through AtGrandmas, so Woods
    /// must stay declared above it, because static fields are set in the order of the text.
    /// </summary>
    public static readonly IReadOnlyList<Page> Pages =
    [
        new(
            new(Setting.Hills, new(Hedgehog), new(Sun, Deed.Hovers)),
            new("Hedgehog is going to visit Grandma.", "Erizo va a visitar a su abuela."),
            new("How should he travel? You choose!", "¿Cómo quieres que viaje? ¡Elige tú!"),
            new(
                Bike,
                new("He pedals up the hill and down again.", "Erizo sube y baja la colina pedaleando."),
                new(Setting.Hills, new(Hedgehog, Deed.Rides, Bike), new(Sun, Deed.Hovers))
            ),
            new(
                Scooter,
                new("He zooms along the path on his scooter.", "Erizo va muy rápido por el camino en su monopatín."),
                new(Setting.Hills, new(Hedgehog, Deed.Rides, Scooter), new(Sun, Deed.Hovers))
            ),
            Then: new("Off he goes!", "¡Allá va!")
        ),
        new(
            new(Setting.Coast.Without("cottage", "bush"), new(Hedgehog, Deed.Gasps), new(Sun, Deed.Hovers)),
            new("Soon Hedgehog comes to a wide river.", "Pronto Erizo llega a un río muy ancho."),
            new("What will get him across?", "¿Con qué podrá cruzarlo?"),
            new(Bed, Sequel: null, Told: null),
            new(
                Canoe,
                new("He paddles across in a canoe.", "Erizo lo cruza remando en una canoa."),
                new(Setting.Coast, new Role(Hedgehog, Deed.Sails, Canoe))
            ),
            Then: new("He does not even get wet.", "Ni siquiera se moja.")
        ),
        new(
            new(Setting.Market, new Role(Hedgehog)),
            new("Hedgehog stops to get Grandma a present.", "Erizo se detiene a buscar un regalo."),
            new("What should he bring? You choose!", "¿Qué quieres que le lleve? ¡Elige tú!"),
            new(
                Tulip,
                new("He picks the prettiest tulip.", "Erizo escoge el tulipán más bonito."),
                new(Setting.Market, new Role(Hedgehog, Deed.Holds, Tulip))
            ),
            new(
                Cake,
                new("He buys a cake with berries on top.", "Erizo compra un pastel con fresas encima."),
                new(Setting.Market, new Role(Hedgehog, Deed.Holds, Cake))
            ),
            Then: new("Grandma will love it.", "A su abuela le va a encantar.")
        ),
        new(
            new(Woods, new(Hedgehog, Deed.Gasps), new(PineTree, Deed.Towers)),
            new("Night falls, and the woods are dark.", "Cae la noche y el bosque está oscuro."),
            new("What will help him see the way?", "¿Qué le ayudará a ver el camino?"),
            new(
                Flashlight,
                new("His flashlight shines on the path.", "Su linterna alumbra el camino."),
                new(Woods, new(Hedgehog, Deed.Holds, Flashlight), new(House, Deed.Towers))
            ),
            new(Spoon, Sequel: null, Told: null),
            Then: new("There is Grandma's house!", "¡Ahí está la casa de la abuela!")
        ),
        new(
            AtGrandmas(new(Hedgehog, Deed.Hugs)),
            new("Grandma is so happy to see him!", "¡La abuela está feliz de verlo!"),
            new("What should they do now? You choose!", "¿Qué quieres que hagan ahora? ¡Elige tú!"),
            new(
                Guitar,
                new("They sing songs until bedtime.", "Cantan hasta la hora de dormir."),
                AtGrandmas(new(Hedgehog, Deed.Holds, Guitar))
            ),
            new(
                Books,
                new("They read stories until bedtime.", "Leen cuentos hasta la hora de dormir."),
                AtGrandmas(new(Hedgehog, Deed.Holds, Books))
            ),
            Then: new("The end.", "Fin.")
        ),
    ];

    /// <summary>
    /// There is a single level, fixed in the call to the base class, so one number is enough here.
    /// </summary>
    public override int Months => 47;
    public override IReadOnlyList<Lesson> After => [new StoryQuestions(level: 1)];
    public override Line Title => new("Telling a story together", "Contar un cuento juntos");

    public override Line Invitation => new("You decide what happens next!", "¡Tú decides cómo sigue!");

    /// <summary>
    /// The last page uses this for its opening picture and both endings, so only what the visitor
    /// does changes between them. Both figures are hedgehogs; the scarf marks the one who is
    /// Grandma.
    /// </summary>
    private static Tableau AtGrandmas(Role visitor) =>
        new(Woods, visitor, new(Hedgehog, Deed.Wears, Scarf), new(House, Deed.Towers), new(Moon, Deed.Hovers));

    protected override Round MakeRound(Dealer dealer)
    {
        // Index is used as it is, without wrapping, so it must stay below the number of pages.
        var page = Pages[dealer.Index];
        var clue = new Line("Think about the story.", "Piensa en el cuento.");
        // A page of free choice gives two right answers and no wrong one, such as bike and
        // scooter; the river gives the canoe as right and the bed as wrong. The explanation names
        // no answer, so it suits both kinds of page.
        return new()
        {
            Question = page.Words + page.Question,
            Hint = clue,
            Explanation = new("Let's see what happens.", "Veamos qué pasa."),
            Reminder = page.Question,
            Right = [.. page.Ways.Where(way => way.Sequel is not null).Select(way => Choices.Of(way.Thing))],
            Wrong = [.. page.Ways.Where(way => way.Sequel is null).Select(way => Choices.Of(way.Thing))],
        };
    }

    /// <param name="Sequel">What happens next; none for a thing that would not work.</param>
    /// <param name="Told">The same as a picture.</param>
    public sealed record Way(Thing Thing, Line? Sequel, Tableau? Told);

    /// <param name="Then">Follows either way.</param>
    public sealed record Page(Tableau Picture, Line Words, Line Question, Way First, Way Second, Line Then)
    {
        /// <summary>
        /// First comes before Second, and the answers keep that order within Right and Wrong.
        /// </summary>
        public Way[] Ways => [First, Second];
    }
}
