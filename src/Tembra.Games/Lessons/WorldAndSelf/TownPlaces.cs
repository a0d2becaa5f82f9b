/*
 * Asks where something is done in a neighbourhood and offers pictures of places as answers. All
 * the content sits in one table, in which an entry ties a picture to a piece of a question and a
 * full sentence. MakeRound picks an entry from the dealer's index and the level, builds the
 * question around the piece, and draws the wrong pictures from the other entries.
 */
namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds the place in a neighbourhood by what people do there.</summary>
public sealed class TownPlaces(int level) : Lesson(Strand.Community, level)
{
    /// <summary>
    /// Doing is a fragment that MakeRound sets between "Where " and "?", and between "¿Dónde " and
    /// "?". It therefore begins with the verb, in lower case and without question marks: "do the
    /// cows sleep" becomes "Where do the cows sleep?".
    /// </summary>
    private static readonly Place[] Places =
    [
        new(
            Pictures.House,
            new("does a family live", "vive una familia"),
            new("A family lives in a house.", "Una familia vive en una casa.")
        ),
        new(
            Pictures.Slide,
            new("do we play at the park", "nos deslizamos en el parque"),
            new("We play on the slide at the park.", "En el parque nos deslizamos por la resbaladilla.")
        ),
        new(
            Pictures.School,
            new("do children learn with a teacher", "aprenden los niños con su maestra"),
            new("Children learn at school.", "Los niños aprenden en la escuela.")
        ),
        new(
            Pictures.Store,
            new("do we buy our food", "compramos la comida"),
            new("We buy food at the store.", "Compramos la comida en la tienda.")
        ),
        new(
            Pictures.Hospital,
            new("do doctors care for sick people", "cuidan los doctores a los enfermos"),
            new("Doctors work at the hospital.", "Los doctores trabajan en el hospital.")
        ),
        new(
            Pictures.Barn,
            new("do the cows sleep", "duermen las vacas"),
            new("Cows sleep in the barn.", "Las vacas duermen en el establo.")
        ),
        new(
            Pictures.Bridge,
            new("do we cross the river", "cruzamos el río"),
            new("We cross the river on the bridge.", "Cruzamos el río por el puente.")
        ),
    ];

    public override int Months => ByLevel(46, 49, 53, 57);
    public override Line Title => new("Places in a neighborhood", "Lugares de un vecindario");
    public override Line Invitation => new("Let's visit the neighborhood!", "¡Vamos a conocer el vecindario!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The level shifts the start and the remainder wraps it round the seven places. At index
        // 0, level 1 asks about the house and level 3 about the school; level 2 at index 6 gives 7
        // % 7 = 0, the house again.
        var place = Places[(dealer.Index + Level - 1) % Places.Length];
        var question = new Line($"Where {place.Doing.English}?", $"¿Dónde {place.Doing.Spanish}?");
        return new()
        {
            Question = question,
            Hint = new("Think of what people do in each place.", "Piensa en lo que se hace en cada lugar."),
            Explanation = place.Explanation,
            Reminder = question,
            Right = [Choices.Spoken(place.Thing)],
            Wrong = [.. dealer.Some(Places.Except([place])).Select(other => Choices.Spoken(other.Thing))],
        };
    }

    private sealed record Place(Thing Thing, Line Doing, Line Explanation);
}
