namespace Tembra.Games.Mechanics;

/// <summary>
/// What is to be carried to a place goes there by itself if a child pulls it there from the place, or touches one after the
/// other.
/// </summary>
internal sealed class FetchedAnswers(Stage stage) : Component
{
    private const double WayTime = 0.7;

    /// <summary>Seconds from a thing that is touched to its place, or back.</summary>
    public const double Pairing = 8;

    /// <summary>
    /// To where, the last one first. What stays at home since she already pulls at the next sets out again once her hand is
    /// free.
    /// </summary>
    private readonly List<(SceneObject Answer, Vector2 Place, double Time)> fetched = [];

    private StagedRound? Round => stage.CurrentRound;

    /// <summary>She puts something together, which is judged once she hands it in.</summary>
    public bool IsHandedIn => Round?.Turns.Exists(turn => turn is { HandIn: not null, Right.Onto: not null }) == true;

    /// <summary>Several things belong each to another place.</summary>
    public bool IsMatching =>
        Round?.Turns.Select(turn => turn.Right).Where(move => move.Onto is not null).ToList() is [_, _, ..] moves
        && moves.DistinctBy(move => move.Onto).Count() == moves.Count
        && moves.DistinctBy(move => move.Thing).Count() == moves.Count;

    /// <summary>One thing may go after the other, and this is the one that is due.</summary>
    public SceneObject? Next => Round?.Turns.ElementAtOrDefault(Round.Progress.Next)?.Right.Thing;

    /// <summary>Else what she has touched last goes first.</summary>
    private (SceneObject Answer, Vector2 Place, double Time) Due =>
        fetched.FindAll(next => next.Time <= Clock.Time) is [_, _, ..] ready
        && Next is { } due
        && !GoesSeveralTimes(due)
        && ready.Find(next => next.Answer == due) is { Answer: not null } first
            ? first
            : fetched.FindLast(next => next.Time <= Clock.Time);

    /// <summary>Something has still to go to its place.</summary>
    public bool IsBringing => fetched.Count > 0;

    protected override void OnUpdate()
    {
        // Who has not heard the end of a question touches things for fun before it.
        if (!StaticGameValues.CanClickGameOptions)
            fetched.RemoveAll(next => Clock.Time - next.Time > Pairing && !IsOpenBefore(next.Answer));
        if (Pointer.WentDown || stage.Course.IsChallengeOver)
            fetched.RemoveAll(next =>
                stage.Course.IsChallengeOver
                || (Pointer.LastTarget?.IsWithin(next.Answer) == true && !GoesSeveralTimes(next.Answer))
            );
        else if (
            Due is { Answer: not null } next
            && !Pointer.IsDown
            && Pointer.TakenByKey is null
            && (StaticGameValues.CanClickGameOptions || IsOpenBefore(next.Answer))
        )
        {
            // What is to be tapped before it is carried has been chosen with its place.
            if (next.Answer.Get<InteractionManager>() is { AwaitsTap: true } choice)
                choice.Tap();
            // It may still be on its way home.
            else if (next.Answer.Get<TransformAnimation>() is not { startAnim: true })
                Fetch(next.Answer, next.Place, arrived: () => Arrive(next.Answer, next.Place));
        }
    }

    /// <summary>Some games let things be carried before they take answers.</summary>
    private bool IsOpenBefore(SceneObject thing) =>
        Round?.Turns.Exists(turn =>
            turn.When?.Invoke() == true && (turn.Right.Thing == thing || IsAsGood(thing, turn.Right.Thing))
        ) == true;

    /// <summary>The others have had to wait for it.</summary>
    private void Arrive(SceneObject answer, Vector2 place)
    {
        fetched.RemoveAll(next => next.Answer == answer && next.Place == place);
        World.Find<HelpingHand>()?.Serve();
        for (var next = 0; next < fetched.Count; next++)
            fetched[next] = fetched[next] with { Time = Math.Max(fetched[next].Time, Clock.Time) };
    }

    /// <summary>She has touched both, or pulled from one to the other.</summary>
    /// <param name="delay">In seconds. Until then the thing may still be meant for another place.</param>
    /// <param name="isOverOther">The place may be touched on what lies there already.</param>
    public bool Add(Vector2 thing, Vector2 place, double delay = 0, bool isOverOther = false) =>
        Round is { } round
        && round
            .Turns.Select(turn => turn.Right.Thing)
            .Union(round.Options.Select(option => option.Object))
            .Union(Pointer.ObjectAt(Camera.WorldToStage(thing)) is { } touched ? [touched] : [])
            .Where(answer => answer.IsActive && answer.Get<HitArea>()?.Contains(thing) == true)
            .Any(answer => Add(answer, place, delay, isOverOther));

    /// <returns>Whether that is a place to which the answer belongs, and it does not lie in any yet.</returns>
    public bool Add(SceneObject answer, Vector2 from, double delay = 0, bool isOverOther = false)
    {
        var places = PlacesFor(answer).Select(place => place?.Get<HitArea>()).OfType<HitArea>().ToList();
        var open = places.FindAll(place => place.IsLive);
        if (
            answer.Get<InteractionManager>()?.IsChangedByTaps == true
            || places.Exists(place => place.Contains(answer.Position))
            || (open.Find(place => IsAtGroup(place, from)) ?? open.Find(place => place.Contains(from))) is not { } place
            || (!isOverOther && IsCounted(from, place))
        )
            return false;
        var spots = SpotsIn(place);
        var spot = spots.Distinct().Count() > 1 ? from : place.Bounds.Center;
        fetched.RemoveAll(other =>
            other.Place == spot
                ? other.Answer == answer || spots.Count == 1
                : other.Answer == answer && !GoesSeveralTimes(answer)
        );
        fetched.Add((answer, spot, Clock.Time + delay));
        return true;
    }

    /// <summary>It comes back each time, or another takes its place.</summary>
    private bool GoesSeveralTimes(SceneObject answer) => Round?.Turns.Count(turn => turn.Right.Thing == answer) > 1;

    /// <summary>
    /// One for each thing that belongs in that place. In a large one, several may each have a spot of their own.
    /// </summary>
    private List<Vector2> SpotsIn(HitArea place) =>
        [
            .. Round!
                .Turns.Where(turn => turn.Right is { Way: not null, Brush: null })
                .Select(turn => turn.Right.Way!()[^1])
                .Where(spot => place.Contains(spot) || IsAtGroup(place, spot)),
        ];

    /// <summary>
    /// Takes it for her answer if she only has to choose what is to be carried, and not to where. What is judged only when it is
    /// handed in she puts together herself.
    /// </summary>
    /// <returns>Whether it is right, and now on its way.</returns>
    public bool Bring(SceneObject thing) =>
        !stage.Rules.IsCheckUp
        && Round is { } round
        && (round.GreenButton is null || stage.Game.PlayRules.GivesUpOnDrops)
        && round.Turns.Find(turn => turn.Right.Thing == thing && turn.When?.Invoke() != false)
            is { Right.Onto: { } place } turn
        && (turn.Wrong ?? MistakeAt(place, round)) is { } wrong
        && wrong.Thing != thing
        && Add(thing, MiddleOf(place), isOverOther: true);

    /// <summary>
    /// Several are to be carried, and whoever has touched just these, and no other, has found them all. Where each goes must
    /// not be a question, too.
    /// </summary>
    /// <param name="knowsHow">She has carried something before. Who then only touches some of them has found these.</param>
    /// <returns>Whether any is now on its way.</returns>
    public bool BringAll(HashSet<SceneObject> touched, bool knowsHow)
    {
        if (
            stage.Rules.IsCheckUp
            || touched.Count < (knowsHow ? 1 : 2)
            || IsHandedIn
            || Round is not { } round
            || round.Turns.Exists(turn => turn.Right.Thing == turn.Wrong?.Thing)
        )
            return false;
        var missing = round
            .Turns.Select(turn => turn.Right)
            .Where(move =>
                move is { Onto: { } place, Thing: var thing }
                && thing.Get<HitArea>()?.IsLive == true
                && !IsIn(thing, place)
            )
            .DistinctBy(move => move.Thing)
            .ToList();
        var found = missing.FindAll(move => touched.Contains(move.Thing));
        var hasChosen = round.Options.Exists(option => !option.IsRight && !touched.Contains(option.Object));
        if (!hasChosen || found.Count != touched.Count || !(knowsHow || found.Count == missing.Count))
            return false;
        return found.FindAll(move => Add(move.Thing, MiddleOf(move.Onto!))) is not [];
    }

    /// <summary>Just as many right things as are still missing before she hands it in, and nothing else.</summary>
    public bool AreAllMissing(List<Vector2> touched) =>
        IsHandedIn
        && Round!.Turns.Select(turn => turn.Right).Count(move => move.Onto is { } place && !IsIn(move.Thing, place))
            == touched.Count
        && touched.TrueForAll(point =>
            Round.Options.Exists(option => option.IsRight && option.Object.Get<HitArea>()?.Contains(point) == true)
        );

    /// <summary>
    /// More than are asked for, where she has to know herself when there are enough: who hands it in too early has made a
    /// mistake.
    /// </summary>
    public bool AreTooMany(int things) =>
        Round is { GreenButton.Thing: var button, Turns: var turns }
        && turns.FindAll(turn => turn.Right.Onto is not null) is var wanted
        && wanted.Exists(turn => turn.Wrong?.Thing == button)
        && things > wanted.Count;

    /// <summary>
    /// What may be brought there wrongly, or handed in too early, if that is the only place, and the order does not matter.
    /// </summary>
    private static Move? MistakeAt(SceneObject place, StagedRound round)
    {
        return !round.Lesson.IsInOrder && round.Turns.TrueForAll(turn => IsThere(turn.Right))
            ? round.Turns.Select(turn => turn.Wrong).FirstOrDefault(wrong => wrong is not null && IsThere(wrong))
            : null;

        bool IsThere(Move move) => move.Onto == place || move.Thing == round.GreenButton?.Thing;
    }

    private static Vector2 MiddleOf(SceneObject place) => place.Get<HitArea>()?.Bounds.Center ?? place.Position;

    /// <summary>At what belongs to that place, even if another one reaches as far.</summary>
    private static bool IsAtGroup(HitArea place, Vector2 point) =>
        World
            .FindAll<CountedGroup>()
            .Exists(group => group.Box == place.Owner && group.Get<HitArea>()!.Contains(point));

    /// <summary>It may belong to any of several.</summary>
    private IEnumerable<SceneObject?> PlacesFor(SceneObject answer)
    {
        if (IsHandedIn)
            return PlacesUntilHandedIn(answer, Round!);
        if (Round?.Turns.FindAll(turn => turn.Right.Thing == answer) is not { } turns)
            return [];
        var option = Round.Options.Find(option => option.Object == answer);
        if (option is null && turns.TrueForAll(turn => turn.Right.Way is null))
            turns = Round.Turns.FindAll(turn => turn.When?.Invoke() == true && IsAsGood(answer, turn.Right.Thing));
        var open = turns.FindAll(turn => turn.When?.Invoke() != false);
        // Where more things are right than are asked for, some have no turn. Others are what has been brought.
        if (open is [] && (turns is not [] || option is not { IsRight: true } || HasBeenBrought(answer)))
            return [];
        var others = option
            ?.Record.targetObjData.Where(target => target.isCorrectTarget)
            .Select(target => target.targetObject);
        return open.Select(turn => turn.Right.Onto).Concat(others ?? []);
    }

    /// <summary>Where any zebra will do, it need not be the first one.</summary>
    private static bool IsAsGood(SceneObject thing, SceneObject wanted) =>
        thing.Get<IDraggable>() is { CanBeDragged: true } carried
        && carried.GetType() == wanted.Get<IDraggable>()?.GetType()
        && thing.Get<SpriteRenderer>()?.Sprite?.Name == wanted.Get<SpriteRenderer>()?.Sprite?.Name;

    /// <summary>
    /// Until then it may lie anywhere, be it right or wrong. Who touches what lies there only looks at her work.
    /// </summary>
    private static IEnumerable<SceneObject?> PlacesUntilHandedIn(SceneObject thing, StagedRound round)
    {
        var places = round.Turns.Select(turn => turn.Right.Onto).OfType<SceneObject>().ToList();
        return thing == round.GreenButton?.Thing || places.Exists(place => IsIn(thing, place)) ? [] : places;
    }

    private bool HasBeenBrought(SceneObject thing) =>
        Round!.Turns.Exists(turn => turn.Right.Onto is { } place && IsIn(thing, place));

    private static bool IsIn(SceneObject thing, SceneObject place) =>
        place.Get<HitArea>()?.Contains(thing.Position) == true;

    /// <summary>Who touches what she has put together looks at it. What is wrong there makes room for the right one.</summary>
    private bool IsCounted(Vector2 point, HitArea place) =>
        Pointer.ObjectAt(Camera.WorldToStage(point)) is { } thing
        && Round!.Options.Exists(option => option.Object == thing && (IsHandedIn || option.IsRight))
        && place.Contains(thing.Position);

    /// <summary>
    /// An answer goes to its place by itself, as if the child carried it. If she touches something meanwhile, it stays at
    /// home.
    /// </summary>
    /// <param name="arrived">Told just before it is let go there.</param>
    public static void Fetch(SceneObject answer, Vector2 to, Action? arrived = null)
    {
        var (from, isOnItsWay) = (answer.Position, true);
        var at = from;
        Pointer.TakeByKey(answer);
        _ = new Tween(answer, property: null, WayTime, part => Carry(() => GoTo(Vector2.Lerp(from, to, part)))).Then(
            () =>
                Carry(arrived + Pointer.LetGoByKey)
        );

        void GoTo(Vector2 next)
        {
            if (answer.Get<IDraggable>() is { Stays: true } source)
                source.CarryTo(answer.Position + next - at);
            else
                answer.Position = next;
            at = next;
        }

        // Once it has gone home, it may be on its way again.
        void Carry(Action step)
        {
            isOnItsWay &= Pointer.TakenByKey == answer;
            if (isOnItsWay)
                step();
        }
    }
}
