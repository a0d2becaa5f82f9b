namespace Tembra.Games.Mechanics;

/// <summary>
/// Nothing is judged while the host speaks. Yet a child who knows the answer before he has asked to the end, or corrects
/// herself while he tells what was wrong, has given it, and it counts as soon as he has finished.
/// </summary>
internal sealed class EarlyAnswer(Stage stage) : Component
{
    /// <summary>In seconds. Who has not heard the end of a question touches things for fun before it.</summary>
    private const double LastWords = 4;

    private readonly List<Deed> early = [];
    private StagedRound? round;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    /// <summary>The finger came down while nothing was judged. Otherwise the game has judged the touch itself.</summary>
    private bool isEarly;

    private bool IsEarly => isEarly && !StaticGameValues.CanClickGameOptions;

    protected override void OnUpdate()
    {
        if (stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is var current && current != round)
        {
            (round, isAsked, isEarly) = (current, false, false);
            early.Clear();
        }
        // Some hosts go on to tell something while they can be answered.
        if (!isAsked && (stage.Course.AwaitsAnswer || StaticGameValues.CanClickGameOptions))
        {
            isAsked = true;
            // Without the first of an order, the rest would be wrong.
            if (round?.Lesson.IsInOrder == true && early.Exists(IsOld))
                early.Clear();
            early.RemoveAll(IsOld);
        }
        if (Pointer.WentDown)
            isEarly = !StaticGameValues.CanClickGameOptions;
        if (Pointer.WentUp)
            Remember();
        if (!isAsked || early.FindIndex(deed => deed.IsOpen()) is not (>= 0 and var next))
            return;
        var deed = early[next];
        early.RemoveAt(next);
        deed.Do();
    }

    /// <summary>An answer that was pulled to where it belongs.</summary>
    public void Keep(InteractionManager answer)
    {
        if (IsEarly && MayBeEarly(answer.Owner))
            Add(new(answer.Owner, Clock.Time, () => answer.AwaitsTap, answer.Tap));
    }

    private void Remember()
    {
        var thing = Pointer.LastTarget;
        if (thing is not null && thing != Pointer.ObjectAt(Pointer.StagePosition))
            RememberCarried(thing);
        else if (thing is not null && MayBeEarly(thing))
            Keep(thing.Require<InteractionManager>());
        else
            // Whatever else the child taps last, she has thought again.
            early.Clear();
    }

    private static bool IsOld(Deed deed) => Clock.Time - deed.Time > LastWords;

    private void Add(Deed deed)
    {
        // A check-up does not know of right and wrong, and takes the last one.
        if (stage.Rules.IsCheckUp)
            early.Clear();
        if (early.FindIndex(other => other.Thing == deed.Thing) is >= 0 and var again)
            early[again] = deed;
        else
            early.Add(deed);
    }

    /// <summary>
    /// What has been made is judged only once it is handed in, and who plays a tune along with the host has not answered.
    /// </summary>
    private bool MayBeEarly(SceneObject thing) =>
        round is { IsAnsweredByTaps: true, Lesson: { IsInOrder: false } or { Right.Count: 1, Shown.Count: 0 } }
        && round.Options.Exists(option => !option.IsRight)
        && round.Options.Find(option => option.Object == thing) is { } answer
        && (stage.Rules.IsCheckUp || (round.Lesson.IsInOrder ? IsNext(answer) : answer.IsRight))
        && !round.HasJustNamed(answer)
        && thing.Get<InteractionManager>() is not null;

    /// <summary>Of what is answered in an order, the first may be given early, and then the next.</summary>
    private bool IsNext(StagedOption answer) =>
        !isAsked && round!.Turns.Take(early.Count + 1).Any(turn => turn.Right.Thing == answer.Object);

    /// <summary>What was carried to its place goes there by itself.</summary>
    private void RememberCarried(SceneObject thing)
    {
        if (
            !isEarly
            || stage.Rules.IsCheckUp
            || round?.Turns.Find(turn => IsCarried(turn.Right, thing)) is not { } turn
        )
            return;
        var place = turn.Right.Onto!.Require<HitArea>();
        Add(new(thing, Clock.Time, IsOpen, () => PulledStory.Fetch(thing, place)));

        bool IsOpen() =>
            stage.Course.AwaitsAnswer
            && StaticGameValues.CanClickGameOptions
            && !Pointer.IsDown
            && Pointer.TakenByKey is null
            && turn.When?.Invoke() != false
            && turn.IsMade?.Invoke() != true;
    }

    private static bool IsCarried(Move move, SceneObject thing) =>
        move is { Way: not null, Brush: null, Onto: { } place }
        && move.Thing == thing
        && place.Get<HitArea>()?.Contains(Pointer.Position) == true;

    private sealed record Deed(SceneObject Thing, double Time, Func<bool> IsOpen, Action Do);
}
