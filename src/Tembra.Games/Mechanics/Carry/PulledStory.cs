namespace Tembra.Games.Mechanics;

/// <summary>
/// What the story shows cannot be carried. Yet a child who pulls it to the right answer has given that, and what is to be
/// carried to a place may be fetched from there, or is touched together with it. So has she whose finger comes down beside
/// an answer, or who crosses it out or underlines it. Nothing else that she pulls about is judged.
/// </summary>
internal sealed class PulledStory(Stage stage) : Component
{
    /// <summary>In stage pixels. Who moves less has only pointed at it.</summary>
    private const float Far = 60;

    /// <summary>In units from the edge of an answer. A fingertip covers as much.</summary>
    private const float Near = 0.2f;

    private const double WayTime = 0.7;

    /// <summary>Seconds from a thing that is touched to its place, or back.</summary>
    private const double Pairing = 3;

    /// <summary>Where it was taken hold of, in stage pixels and on the stage.</summary>
    private (Vector2 Pixel, Vector2 Place)? start;

    /// <summary>The answers that the finger has met on its way from there.</summary>
    private readonly HashSet<StagedOption> crossed = [];

    private (Vector2 Place, double Time)? tapped;

    /// <summary>
    /// The answers that are to be fetched, and to where, the last one first. What stays at home since she already pulls at
    /// the next sets out again once her hand is free.
    /// </summary>
    private readonly List<(SceneObject Answer, Vector2 Place)> fetched = [];

    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);

    protected override void OnEnable() => Pointer.Changing += TakeHold;

    protected override void OnDisable() => Pointer.Changing -= TakeHold;

    protected override void OnUpdate()
    {
        // It is carried after all.
        if (Pointer.Target?.IsInHand == true)
            start = null;
        if (start is not null && Round is { } round)
            crossed.UnionWith(round.Options.Where(option => IsReached(option.Object)));
        if (Pointer.WentUp)
        {
            if (start is { } from)
                Give(from.Pixel, from.Place);
            start = null;
            Pair();
        }
        if (Pointer.WentDown || stage.Course.IsChallengeOver)
            fetched.RemoveAll(next =>
                stage.Course.IsChallengeOver || Pointer.LastTarget?.IsWithin(next.Answer) == true
            );
        else if (
            fetched is [.., var next]
            && !Pointer.IsDown
            && Pointer.TakenByKey is null
            && StaticGameValues.CanClickGameOptions
        )
            Fetch(next.Answer, next.Place, arrived: () => fetched.Remove(next));
    }

    private void Give(Vector2 pixel, Vector2 from)
    {
        if (
            Round is not { } round
            || IsRepeated
            || (Vector2.Distance(pixel, Pointer.StagePosition) <= Far && stage.StoryAt(from).Any())
            || (round.Options.Find(option => IsReached(option.Object)) ?? Only(crossed)) is not { } answer
            || !(answer.IsRight || stage.Rules.IsCheckUp)
        )
            return;
        // A button that only ends the round is no answer.
        if (!Fetches(answer.Object, from) && answer.Object.Get<InteractionManager>() is not null)
            PulledAnswer.Take(answer.Object);
    }

    /// <summary>What she has just touched there may be gone. She does not mean its neighbour.</summary>
    private bool IsRepeated =>
        tapped is { } last && Clock.Time - last.Time < 1 && Vector2.Distance(last.Place, Pointer.Position) < Near;

    private static StagedOption? Only(HashSet<StagedOption> options) => options.Count == 1 ? options.First() : null;

    /// <summary>Who touches a thing and then its place, or the place first, has put it there.</summary>
    private void Pair()
    {
        var (last, now) = (tapped, Pointer.Position);
        tapped = Vector2.Distance(Pointer.PressedAt, now) < Near ? (now, Clock.Time) : null;
        if (tapped is null || last is not { } first || Clock.Time - first.Time > Pairing || Round is not { } round)
            return;
        foreach (var (thing, place) in ((Vector2, Vector2)[])[(first.Place, now), (now, first.Place)])
            if (round.Options.Find(option => option.Object.Get<HitArea>()?.Contains(thing) == true) is { } answer)
                Fetches(answer.Object, place);
    }

    private bool Fetches(SceneObject answer, Vector2 from)
    {
        if (PlaceOf(answer, Round!, from) is not { } place || place.Contains(answer.Position))
            return false;
        if (StaticGameValues.CanClickGameOptions)
            fetched.Add((answer, place.Bounds.Center));
        return true;
    }

    /// <summary>Even if the finger is just beside it, as long as it takes touches.</summary>
    private static bool IsReached(SceneObject answer) =>
        Pointer.ObjectAt(Pointer.StagePosition) is { } thing
            ? thing.IsWithin(answer)
            : answer.Get<HitArea>()?.Bounds is { } area
                && area.Grown(Near).Contains(Pointer.Position)
                && Pointer.ObjectAt(Camera.WorldToStage(area.Center))?.IsWithin(answer) == true;

    /// <summary>The place to which an answer belongs, if the child has taken hold of just that.</summary>
    private static HitArea? PlaceOf(SceneObject answer, StagedRound round, Vector2 from) =>
        round
            .Turns.Where(turn => turn.Right.Thing == answer && turn.When?.Invoke() != false)
            .Select(turn => turn.Right.Onto?.Get<HitArea>())
            .FirstOrDefault(place => place?.Contains(from) == true);

    /// <summary>
    /// An answer goes to its place by itself, as if the child carried it. If she touches something meanwhile, it stays at
    /// home.
    /// </summary>
    /// <param name="arrived">Told just before it is let go there.</param>
    public static void Fetch(SceneObject answer, Vector2 to, Action? arrived = null)
    {
        var (from, isOnItsWay) = (answer.Position, true);
        Pointer.TakeByKey(answer);
        _ = new Tween(
            answer,
            property: null,
            WayTime,
            part => Carry(() => answer.Position = Vector2.Lerp(from, to, part))
        ).Then(() => Carry(arrived + Pointer.LetGoByKey));

        // Once it has gone home, it may be on its way again.
        void Carry(Action step)
        {
            isOnItsWay &= Pointer.TakenByKey == answer;
            if (isOnItsWay)
                step();
        }
    }

    /// <summary>What takes answers, such as a net, may as well be brought to them.</summary>
    private bool IsOnTaker =>
        Round is { } round
        && round
            .AlsoPulledTo.Select(place => place.Get<SpriteRenderer>())
            .Any(picture => picture is { IsLive: true, IsVisible: true } && picture.Bounds.Contains(Pointer.Position));

    private void TakeHold()
    {
        // Told once more as a thing is let go.
        if (Pointer.Target is not null)
            return;
        var thing = Pointer.ObjectAt(Pointer.StagePosition);
        // What answers a tap, such as a lamp or a book, is told of in the story, too.
        var isFree =
            thing is null
            || (thing.Get<PulledAnswer>() is null && thing.Get<StageButton>() is null)
            || (thing.Get<Tappable>() is not null && (stage.StoryAt(Pointer.Position).Any() || IsOnTaker));
        crossed.Clear();
        start = isFree ? (Pointer.StagePosition, Pointer.Position) : null;
    }
}
