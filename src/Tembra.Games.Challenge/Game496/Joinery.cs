namespace Tembra.Games.Challenge.Game496;

/// <summary>Joins sticks as the shape has them, whatever side the child begins with.</summary>
/// <param name="plan">The types of the shape's sticks, with their places from its middle.</param>
public sealed class Joinery((int Type, float X, float Y)[] plan)
{
    /// <summary>By so much may a corner gape that looks closed.</summary>
    private const float Gap = 0.6f;
    private const float Meeting = 0.01f;

    /// <summary>
    /// The stick goes to the nearest place that the shape has for it beside one that it touches. What lies there
    /// already stays, but for what lies so near that it seems to be joined.
    /// </summary>
    /// <returns>The ends at which sticks have met.</returns>
    public List<EndOfStick> Join(Stick dropped, IReadOnlyCollection<Stick> placed)
    {
        var at = dropped.Owner.Position;
        var fits =
            from touched in placed
            where touched.Type != dropped.Type && touched.Reach.Overlaps(dropped.Reach)
            let built = touched.GetAllConnectedSticks()
            from middle in MiddlesOf(built)
            from place in PlacesFor(dropped.Type, middle, built)
            orderby Vector2.Distance(place, at)
            select (Place: place, Middle: middle, Built: built);
        if (fits.FirstOrDefault() is not { Built: { } shape } fit)
            return [];

        dropped.Owner.Position = fit.Place;
        shape.Add(dropped);
        foreach (var stick in placed.Except(shape).ToList())
            if (!shape.Contains(stick))
                Draw(stick.GetAllConnectedSticks(), fit.Middle, shape);
        return [.. shape.SelectMany(stick => stick.endsOfStick).Where(end => MeetsIn(shape, end))];
    }

    /// <summary>Brings sticks into the shape that lie where it wants them, or almost.</summary>
    private void Draw(List<Stick> loose, Vector2 middle, List<Stick> shape)
    {
        var at = loose[0].Owner.Position;
        foreach (var place in PlacesFor(loose[0].Type, middle, shape).Where(place => Vector2.Distance(place, at) < Gap))
        {
            var step = place - at;
            if (!loose.TrueForAll(stick => PlacesFor(stick.Type, middle, shape).Any(to => Lies(stick, to - step))))
                continue;
            loose.ForEach(stick => stick.Owner.Position += step);
            shape.AddRange(loose);
            return;
        }
    }

    /// <summary>Where the middle of the shape may lie: a lone stick can still become either of two sides.</summary>
    private IEnumerable<Vector2> MiddlesOf(List<Stick> built) =>
        PlacesOf(built[0].Type)
            .Select(place => built[0].Owner.Position - place)
            .Where(middle => built.TrueForAll(stick => PlacesOf(stick.Type).Any(place => Lies(stick, middle + place))));

    private IEnumerable<Vector2> PlacesFor(int type, Vector2 middle, List<Stick> built) =>
        PlacesOf(type)
            .Select(place => middle + place)
            .Where(place => !built.Exists(stick => stick.Type == type && Lies(stick, place)));

    private IEnumerable<Vector2> PlacesOf(int type) =>
        plan.Where(part => part.Type == type).Select(part => new Vector2(part.X, part.Y));

    private static bool Lies(Stick stick, Vector2 place) => Vector2.Distance(stick.Owner.Position, place) < Meeting;

    private static bool MeetsIn(List<Stick> shape, EndOfStick end)
    {
        var other = shape
            .SelectMany(stick => stick.endsOfStick)
            .FirstOrDefault(other =>
                other.Stick != end.Stick && Vector2.Distance(other.Position, end.Position) < Meeting
            );
        if (other is null || end.isOccupied)
            return false;
        end.Join(other);
        return true;
    }
}
