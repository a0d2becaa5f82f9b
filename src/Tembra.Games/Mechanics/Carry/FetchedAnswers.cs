namespace Tembra.Games.Mechanics;

/// <summary>
/// What is to be carried to a place goes there by itself if a child pulls it there from the place, or touches one after the
/// other.
/// </summary>
internal sealed class FetchedAnswers(Stage stage) : Component
{
    private const double WayTime = 0.7;

    /// <summary>Seconds from a thing that is touched to its place, or back.</summary>
    private const double Pairing = 8;

    /// <summary>In units. What moves further has not just touched something.</summary>
    private const float Still = 0.2f;

    private (Vector2 Place, double Time)? touched;

    /// <summary>
    /// To where, the last one first. What stays at home since she already pulls at the next sets out again once her hand is
    /// free.
    /// </summary>
    private readonly List<(SceneObject Answer, Vector2 Place)> fetched = [];

    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);

    /// <summary>She has just touched that place.</summary>
    public bool IsTouchedAgain =>
        touched is { } last && Clock.Time - last.Time < 1 && Vector2.Distance(last.Place, Pointer.Position) < Still;

    protected override void OnUpdate()
    {
        if (Pointer.WentUp)
            Pair();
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

    /// <returns>Whether that is the place to which the answer belongs, and where it does not lie yet.</returns>
    public bool Add(SceneObject answer, Vector2 from)
    {
        var place = Round
            ?.Turns.Where(turn => turn.Right.Thing == answer && turn.When?.Invoke() != false)
            .Select(turn => turn.Right.Onto?.Get<HitArea>())
            .FirstOrDefault(place => place?.Contains(from) == true);
        if (place is null || place.Contains(answer.Position))
            return false;
        if (StaticGameValues.CanClickGameOptions)
            fetched.Add((answer, place.Bounds.Center));
        return true;
    }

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

    private void Pair()
    {
        var (last, now) = (touched, Pointer.Position);
        touched = Vector2.Distance(Pointer.PressedAt, now) < Still ? (now, Clock.Time) : null;
        if (
            touched is null
            || last is not { } first
            || Clock.Time - first.Time > Pairing
            // She might hand her work in before it has come there.
            || Round is not { GreenButton: null } round
        )
            return;
        foreach (var (thing, place) in ((Vector2, Vector2)[])[(first.Place, now), (now, first.Place)])
            if (round.Options.Find(option => option.Object.Get<HitArea>()?.Contains(thing) == true) is { } answer)
                Add(answer.Object, place);
    }
}
