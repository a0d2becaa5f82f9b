namespace Tembra.Games.Mechanics;

/// <summary>
/// Nothing can be carried while the host speaks. Yet a child who pulls the right things to their places by then has given
/// them, and they go there by themselves as soon as he has finished. So does what she hands to the host or the child.
/// </summary>
internal sealed class EarlyCarry(Stage stage) : Component
{
    /// <summary>In seconds. Who has not heard the end of a question pulls at things for fun before it.</summary>
    private const double LastWords = 6;

    /// <summary>In seconds. By then, what has not been taken is on its way home.</summary>
    internal const double TurningTime = 0.3;

    /// <summary>Who lets go just beside a place has meant it.</summary>
    private const float Beside = 0.4f;

    /// <summary>Who lets go nearer to where the thing was has put it back.</summary>
    private const float Far = 1;

    /// <summary>How far a thing moves from frame to frame that only hovers where it is.</summary>
    internal const float Bobbing = 0.03f;

    private StagedRound? round;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    /// <summary>
    /// What the fingers have let go in this frame, and where, and whether nothing could be carried. Each hand may bring
    /// something.
    /// </summary>
    private readonly List<(SceneObject Thing, Vector2 At, bool IsEarly)> released = [];

    /// <summary>What is meant to go where, and since when.</summary>
    private readonly List<(SceneObject Thing, Vector2 Place, double Time)> meant = [];

    /// <summary>Where the first of them was a frame ago.</summary>
    private Vector2 last;

    /// <summary>
    /// Where the answers are carried, and in no order. Where one is enough, there may be others that are as right.
    /// </summary>
    private IEnumerable<Move> Wanted =>
        round is { Turns: [.., { Right: { Onto: not null, Brush: null } }] turns }
        && turns.FindAll(turn => turn.Right.Onto is not null) is var carried
        && (carried.Count == 1 || (!round.Lesson.IsInOrder && carried.TrueForAll(turn => turn.When is null)))
            ? carried
                .Where(turn => turn.IsMade?.Invoke() != true)
                .SelectMany(turn => carried.Count == 1 ? Others(turn.Right).Prepend(turn.Right) : [turn.Right])
            : [];

    protected override void OnEnable() => Pointer.Changing += Look;

    protected override void OnDisable() => Pointer.Changing -= Look;

    protected override void OnUpdate()
    {
        if (stage.CurrentRound is var current && current != round)
        {
            (round, isAsked) = (current, false);
            meant.Clear();
        }
        if (Pointer.WentDown)
            meant.RemoveAll(next => Pointer.LastTarget?.IsWithin(next.Thing) == true);
        foreach (var (thing, at, isEarly) in released)
            if (
                Wanted.FirstOrDefault(move => thing.IsWithin(move.Thing)) is { } move
                && PlaceFor(move, at, isEarly) is { } place
            )
            {
                meant.RemoveAll(next => next.Thing == move.Thing);
                meant.Add((move.Thing, place, Clock.Time));
            }
        released.Clear();
        if (!isAsked && stage.Course.AwaitsAnswer)
        {
            isAsked = true;
            // Whoever has gone on to the next has not played.
            if (meant is [.., var latest] && round?.WasPlay(latest.Time, LastWords) == true && !HasMadeAll)
                meant.Clear();
        }
        if (meant is not [var next, ..])
            return;
        var isAtRest = Vector2.Distance(last, next.Thing.Position) < Bobbing;
        last = next.Thing.Position;
        // A reminder that follows a mistake may be cut short.
        if (
            isAsked
            && StaticGameValues.CanClickGameOptions
            && !stage.Course.IsChallengeOver
            && isAtRest
            && !Pointer.IsDown
            && Pointer.TakenByKey is null
            && Clock.Time - next.Time >= TurningTime
        )
            // If she takes up another thing meanwhile, this one sets out again once her hand is free.
            FetchedAnswers.Fetch(next.Thing, next.Place, arrived: () => meant.Remove(next));
    }

    private void Look()
    {
        // What has come into her hand after all is judged as she lets it go.
        if (Pointer.Target is { } thing)
            released.Add((thing, Pointer.Position, !StaticGameValues.CanClickGameOptions && !thing.IsInHand));
    }

    /// <summary>Nobody brings several things to their places by chance, and no more than these.</summary>
    private bool HasMadeAll =>
        round!.Turns.Count(turn => turn.Right.Onto is not null) is > 1 and var all
        && round.Progress.Done + meant.Count == all;

    private IEnumerable<Move> Others(Move right) =>
        round!
            .Options.Where(option => option.Data.isCorrect && option.Object != right.Thing)
            .Select(option => right with { Thing = option.Object });

    /// <summary>
    /// Where she has let it go, if that is right. Some things may go to several places. What is no place at all may still be
    /// one to the game, which judges that as if she did it now.
    /// </summary>
    private Vector2? PlaceFor(Move move, Vector2 at, bool isEarly)
    {
        var targets = round!.Options.Find(option => option.Object == move.Thing)?.Record.targetObjData ?? [];
        // Where the place is the answer, she has not chosen one yet.
        if (StageCharacter.At(at) is not null)
            return targets.All(target => target.isCorrectTarget) ? move.Onto!.Get<HitArea>()?.Bounds.Center : null;
        if (!isEarly)
            return null;
        var place = targets
            .Where(target => target.isCorrectTarget)
            .Select(target => target.targetObject)
            .Prepend(move.Onto)
            .Select(place => place?.Get<HitArea>())
            .FirstOrDefault(area => area?.Bounds.Grown(Beside).Contains(at) == true);
        return place?.Bounds.Center
            ?? (
                stage.GameOrNull?.JudgesEveryRelease == false
                && Vector2.Distance(at, move.Thing.Position) > Far
                && !targets.Any(target => IsWrongPlace(target, at))
                    ? at
                    : null
            );
    }

    private static bool IsWrongPlace(TargetObjData target, Vector2 at) =>
        !target.isCorrectTarget && target.targetObject?.Get<HitArea>()?.Bounds.Grown(Beside).Contains(at) == true;
}
