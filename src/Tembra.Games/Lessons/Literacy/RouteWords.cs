/*
 * Asks for the road that matches a spoken direction, such as over the bridge or around the pond.
 * Level and round index step through Route.All, and other routes from that list become the wrong
 * choices. Offer turns right and wrong routes alike into a picture with its sentence.
 */
namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child finds the way that goes over, between, through, past or around. Each level starts at another.
/// </summary>
public sealed class RouteWords(int level) : Lesson(Strand.Vocabulary, level)
{
    public override int Months => ByLevel(52, 53, 54, 58);
    public override IReadOnlyList<Lesson> After => [new PositionWords(level: 2)];
    public override Line Title => new("Over, through, around", "Por, entre, alrededor");
    public override Line Invitation => new("Let's follow the map!", "¡Vamos a seguir el mapa!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The remainder wraps the walk around the five routes. Level 1 starts at the bridge; level
        // 4 starts at the school, goes on to the pond, and reaches the bridge at index 2.
        var route = Route.All[(dealer.Index + Level - 1) % Route.All.Count];
        return new()
        {
            Question = new($"Take the bus {route.Way.English}.", $"Lleva el autobús {route.Way.Spanish}."),
            Hint = route.Clue,
            Explanation = new($"The bus went {route.Way.English}.", $"El autobús fue {route.Way.Spanish}."),
            Reminder = new($"We need to go {route.Way.English}.", $"Tenemos que ir {route.Way.Spanish}."),
            Right = [Offer(route)],
            Wrong = [.. dealer.Some(Route.All.Except([route])).Select(Offer)],
        };
    }

    /// <summary>
    /// The sentence describes the road in the picture itself, so it is also true of a wrong choice.
    /// </summary>
    private static Choice Offer(Route route) =>
        new(route, route.Picture, new($"That road goes {route.Way.English}.", $"Ese camino va {route.Way.Spanish}."));
}
