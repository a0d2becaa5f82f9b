using Tembra.Games.Sets.Sticks;

namespace Tembra.Games.Challenge.Game496;

/// <summary>Joins sticks as the shape has them, whatever side the child begins with, and however large she builds it.</summary>
/// <param name="plans">
/// For each size of the shape, from the smallest, the types of its sticks, with their places from its middle.
/// </param>
/// <param name="outline">Tells when it is closed, if its sides are straight.</param>
public sealed class Joinery((int Type, float X, float Y)[][] plans, Outline? outline)
{
    /// <summary>By so much may a corner gape that looks closed.</summary>
    private const float Gap = 0.6f;
    private const float Meeting = 0.01f;

    /// <summary>By type of stick, the most that a shape takes.</summary>
    public int[] Most =>
        [.. StickType.All.Select((_, type) => plans.Max(plan => plan.Count(part => part.Type == type)))];

    /// <param name="last">The stick that was laid last.</param>
    public bool IsFinished(Stick last, IReadOnlyCollection<Stick> placed) =>
        outline?.IsClosed(placed)
        ?? (
            last.GetAllConnectedSticks() is var shape
            && Array.Exists(plans, plan => plan.Length == shape.Count && MiddlesOf(plan, shape).Any())
        );

    /// <summary>Whether one side is all that does not reach.</summary>
    public bool IsLopsided(IReadOnlyCollection<Stick> placed) => outline?.IsLopsided(placed) ?? false;

    /// <summary>
    /// Whether there are enough sticks for a shape, though they may not touch. What makes up another one does that.
    /// </summary>
    public bool HasEnough(IReadOnlyCollection<Stick> sticks) =>
        outline?.IsUneven(sticks) != true
        && Array.Exists(
            plans,
            plan =>
                plan.CountBy(part => part.Type).All(part => sticks.Count(stick => stick.Type == part.Key) >= part.Value)
        );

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
            let built = touched.GetAllConnectedSticks()
            from plan in plans
            from middle in MiddlesOf(plan, built)
            from place in PlacesFor(plan, dropped.Type, middle, built)
            where
                Meet(dropped, place, touched)
                && (
                    touched.IsParallelTo(dropped.Type)
                        ? Vector2.Distance(place, at) < Gap
                        : touched.Reach.Overlaps(dropped.Reach)
                )
            // What hangs together already goes before a lone stick beside it.
            orderby Vector2.Distance(place, at) - (built.Count > 1 ? Gap : 0)
            select (Place: place, Plan: plan, Middle: middle, Built: built);
        if (fits.FirstOrDefault() is not { Built: { } shape } fit)
            return [];

        dropped.Owner.Position = fit.Place;
        shape.Add(dropped);
        foreach (var stick in placed.Except(shape).ToList())
            if (!shape.Contains(stick))
                Draw(stick.GetAllConnectedSticks(), fit.Plan, fit.Middle, shape);
        return [.. shape.SelectMany(stick => stick.endsOfStick).Where(end => MeetsIn(shape, end))];
    }

    /// <summary>Brings sticks into the shape that lie where it wants them, or almost.</summary>
    private static void Draw(List<Stick> loose, (int Type, float X, float Y)[] plan, Vector2 middle, List<Stick> shape)
    {
        var at = loose[0].Owner.Position;
        foreach (
            var place in PlacesFor(plan, loose[0].Type, middle, shape).Where(place => Vector2.Distance(place, at) < Gap)
        )
        {
            var step = place - at;
            if (
                !loose.TrueForAll(stick => PlacesFor(plan, stick.Type, middle, shape).Any(to => Lies(stick, to - step)))
            )
                continue;
            loose.ForEach(stick => stick.Owner.Position += step);
            shape.AddRange(loose);
            return;
        }
    }

    /// <summary>Where the middle of the shape may lie: a lone stick can still become either of two sides.</summary>
    private static IEnumerable<Vector2> MiddlesOf((int Type, float X, float Y)[] plan, List<Stick> built) =>
        PlacesOf(plan, built[0].Type)
            .Select(place => built[0].Owner.Position - place)
            .Where(middle =>
                built.TrueForAll(stick => PlacesOf(plan, stick.Type).Any(place => Lies(stick, middle + place)))
            );

    private static IEnumerable<Vector2> PlacesFor(
        (int Type, float X, float Y)[] plan,
        int type,
        Vector2 middle,
        List<Stick> built
    ) =>
        PlacesOf(plan, type)
            .Select(place => middle + place)
            .Where(place => !built.Exists(stick => stick.Type == type && Lies(stick, place)));

    private static IEnumerable<Vector2> PlacesOf((int Type, float X, float Y)[] plan, int type) =>
        plan.Where(part => part.Type == type).Select(part => new Vector2(part.X, part.Y));

    /// <summary>Whether a stick that comes to a place has an end in common with another.</summary>
    private static bool Meet(Stick dropped, Vector2 place, Stick other) =>
        Array.Exists(
            dropped.endsOfStick,
            end => Array.Exists(other.endsOfStick, to => Vector2.Distance(place + end.refPos, to.Position) < Meeting)
        );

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
