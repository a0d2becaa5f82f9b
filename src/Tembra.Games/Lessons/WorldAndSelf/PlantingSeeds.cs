/*
 * Tells the planting of two flowers as five facts, from choosing a pot to giving the plants sun.
 * FactLesson makes the rounds, and the facts here give it the words and pictures. Later steps lean
 * on earlier ones, since the pots, the soil and the seeds must be in place before a flower can be
 * asked about.
 */
namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child plants two flowers, step by step. Each level starts at another step.</summary>
public sealed class PlantingSeeds(int level) : FactLesson(Strand.Life, level)
{
    public override int Months => ByLevel(49, 53, 57, 61);
    /// <summary>
    /// Plants at level 1 is set at 46 months and this lesson starts at 49, so the lesson named here
    /// comes earlier by age too. Keep that order if either changes.
    /// </summary>
    public override IReadOnlyList<Lesson> After => [new Plants(level: 1)];
    public override Line Title => new("Planting seeds", "Sembrar semillas");

    public override Line Invitation => new("Let's plant some seeds!", "¡Vamos a sembrar semillas!");

    /// <summary>
    /// The steps make one tale, and "both pots" and "our flowers" make sense only within it.
    /// </summary>
    protected override bool IsStory => true;

    /// <summary>
    /// Built on the first read and kept after that. The first thing after the three lines is the
    /// right one, and the number of wrong ones varies: two in the first and last steps, one in the
    /// others. In the fourth step the wrong answer is the other flower, so colour alone decides,
    /// and the nasturtium must not be drawn in pink.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("What can we plant our seeds in?", "¿Dónde podemos sembrar las semillas?"),
                new("It is made to hold soil.", "Es para poner tierra."),
                new("We plant seeds in a flowerpot.", "Sembramos las semillas en una maceta."),
                PottingArt.Pot,
                Pictures.Drum,
                Pictures.Book
            ),
            new(
                new("Fill both pots with soil.", "Llena las dos macetas con tierra."),
                new("The soil goes from the sack into a pot.", "La tierra va de la bolsa a una maceta."),
                new("Roots grow in the soil.", "Las raíces crecen en la tierra."),
                PottingArt.Soil,
                PottingArt.Boots
            ),
            new(
                new("Plant one kind of seed in each pot.", "Siembra un tipo de semilla en cada maceta."),
                new("Each plant needs a pot of its own.", "Cada planta necesita su propia maceta."),
                new("Now each seed has room to grow.", "Ahora cada semilla tiene espacio para crecer."),
                Pictures.Seed,
                Pictures.Rock
            ),
            new(
                new("Which pot has the pink flower?", "¿En qué maceta está la flor rosa?"),
                new("Look for something pink.", "Busca algo de color rosa."),
                new("The pink flower grows where we put its seed.", "La flor rosa crece donde pusimos su semilla."),
                PottingArt.Cosmos,
                PottingArt.Nasturtium
            ),
            new(
                new("What do our flowers need to grow?", "¿Qué necesitan nuestras flores para crecer?"),
                new("Plants need light, and something to drink.", "Las plantas necesitan luz y algo para beber."),
                new("Plants need sunshine and water.", "Las plantas necesitan sol y agua."),
                Pictures.Sun,
                Pictures.Cookie,
                Pictures.Shoe
            ),
        ];
}
