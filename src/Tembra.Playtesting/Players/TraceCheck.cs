namespace Tembra.Playtesting.Players;

/// <summary>
/// Sees to it that no answer leaves a trace on what the child may touch next. Each question opens with its things as
/// they looked untouched, and what is still to be found in it looks as it did before the last answer.
/// </summary>
internal sealed class TraceCheck(Playtester tester, AnswerKey key)
{
    private const float Paler = 0.1f;
    private const float Resized = 1.15f;
    private const float Near = 0.5f;

    /// <summary>By thing: how it looked before anything was answered.</summary>
    private readonly Dictionary<SceneObject, Look> untouched = [];

    /// <summary>What the child has touched, rightly or wrongly, and where to it may have carried that.</summary>
    private readonly List<(SceneObject Thing, Vector2? End)> used = [];
    private Dictionary<SceneObject, Look> before = [];
    private int round;

    /// <summary>What looks otherwise than it should at the child's turn, if anything.</summary>
    public string? FaultBefore(Turn due)
    {
        // What there is to do before a question, such as opening a box, may still hide its things.
        var isOpening = tester.Course.ChallengeId != round;
        if (tester.IsEnding || tester.Course.ChallengeId == 0 || (isOpening && due is { When: not null, Wrong: null }))
            return null;

        round = tester.Course.ChallengeId;
        HashSet<SceneObject> wanted = [.. tester.TurnsLeft.Select(turn => turn.Right.Thing)];
        var now = (isOpening ? wanted.Concat(tester.Course.Answers) : wanted)
            .Where(thing => thing.IsAlive() && thing.Get<Collider>() is { IsLive: true })
            .Distinct()
            .ToDictionary(thing => thing, LookOf);
        if (isOpening)
            foreach (var (thing, look) in now)
                untouched.TryAdd(thing, look);

        var fault = now.Select(entry =>
                FaultOf(entry.Key, entry.Value, isOpening ? untouched : before)
                ?? (isOpening ? FaultAtOpening(entry.Key, entry.Value, now, wanted) : null)
            )
            .FirstOrDefault(fault => fault is not null);
        before = now;
        foreach (var move in new[] { due.Right, due.Wrong }.OfType<Move>())
            used.Add((move.Thing, move.Way?.Invoke()[^1]));
        return fault;
    }

    /// <summary>A green button pales again when the work is undone.</summary>
    private string? FaultOf(SceneObject thing, Look look, Dictionary<SceneObject, Look> earlier) =>
        look.Pressed is { } pressed ? $"shows the {pressed}, which nobody touches"
        : earlier.TryGetValue(thing, out var was)
        && look.Opacity < was.Opacity - Paler
        && !TargetCheck.IsGreenButton(thing)
        && !(key.PalesWhatWasFound && used.Exists(move => move.Thing == thing))
            ? $"has {thing.Name} at {look.Opacity:0.0}, which was at {was.Opacity:0.0}"
        : null;

    private string? FaultAtOpening(
        SceneObject thing,
        Look look,
        Dictionary<SceneObject, Look> all,
        HashSet<SceneObject> wanted
    )
    {
        var first = untouched[thing];
        if (look.Tint != first.Tint)
            return $"opens with {thing.Name} tinted";

        // A scene may resize them all together.
        var growth = all.Select(entry => entry.Value.Size / untouched[entry.Key].Size).Order().ElementAt(all.Count / 2);
        if (look.Size / first.Size / growth is > Resized or < 1 / Resized)
            return $"opens with {thing.Name} larger or smaller than before";
        var moves = used.FindAll(move => move.Thing == thing);
        if (look.IsMarked && moves.Count > 0 && !wanted.Contains(thing) && !all.Values.All(other => other.IsMarked))
            return $"opens with {thing.Name} still marked";
        return
            Vector2.Distance(first.Place, look.Place) > 2 * Near
            && moves.Exists(move => move.End is { } end && Vector2.Distance(end, look.Place) < Near)
            ? $"opens with {thing.Name} where it was carried"
            : null;
    }

    private static Look LookOf(SceneObject thing)
    {
        var pictures = thing
            .GetAllInChildren<SpriteRenderer>()
            .FindAll(picture => picture.Sprite is not null && TargetCheck.IsShown(picture));
        return new(
            pictures.Select(picture => picture.Alpha * picture.Owner.WorldOpacity).DefaultIfEmpty().Max(),
            thing.Get<SpriteRenderer>()?.Color.WithAlpha(1) ?? Color.White,
            Math.Max(thing.WorldScale.X, 0.01f),
            thing.Position,
            pictures.Exists(picture => picture.Owner.Name == ChallengeController.OptionMark),
            pictures.Find(picture => picture.Sprite!.Name.Contains("pressed"))?.Sprite!.Name
        );
    }

    private readonly record struct Look(
        float Opacity,
        Color Tint,
        float Size,
        Vector2 Place,
        bool IsMarked,
        string? Pressed
    );
}
