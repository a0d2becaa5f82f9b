namespace Tembra.Games.Mechanics;

/// <summary>
/// Nothing is judged while the host speaks. Yet a child who knows the answer before he has asked to the end, or corrects
/// herself while he tells what was wrong, has given it, and it counts as soon as he has finished.
/// </summary>
internal sealed class EarlyAnswer(Stage stage) : Component
{
    /// <summary>In seconds. Who has not heard the end of a question touches things for fun before it.</summary>
    public const double LastWords = 8;

    /// <summary>Seconds from one answer to the next for a finger that goes along them.</summary>
    private const double Passing = CountedAnswers.Pause;

    private readonly List<(InteractionManager Answer, double Time, bool IsNamed)> early = [];

    /// <summary>When she last touched one that is not right.</summary>
    private double otherAt = double.NegativeInfinity;
    private StagedRound? round;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    /// <summary>The fingers that have lain there since before this round. She does not answer as she lifts them.</summary>
    private readonly HashSet<long> idle = [];

    protected override void OnUpdate()
    {
        if (stage.CurrentRound is var current && current != round)
        {
            (round, isAsked) = (current, false);
            idle.UnionWith(Pointer.Touches.Select(touch => touch.Finger));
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
        idle.IntersectWith(Pointer.Touches.Select(touch => touch.Finger));
        if (Pointer.WentDown)
            idle.Remove(Pointer.Finger);
        // Of several answers in a check-up, each tap waits by itself.
        if (
            Pointer.WentUp
            && Pointer.LastTarget == Pointer.ObjectAt(Pointer.StagePosition)
            && !(stage.Rules.IsCheckUp && SeveralAnswers.AreWanted(round))
        )
            Pass(Pointer.LastTarget?.Get<Presenter>()?.Answer ?? Pointer.LastTarget);
        if (!isAsked || early.FindIndex(tap => tap.Answer.AwaitsTap) is not (>= 0 and var next))
            return;
        var answer = early[next].Answer;
        early.RemoveAt(next);
        // In a check-up, her finger may still go on from there.
        if (stage.Rules.IsCheckUp)
            ((IKeyboardTarget)answer).Tap();
        else
            answer.Tap();
    }

    /// <summary>An answer that was tapped, or pulled to where it belongs, while nothing is judged.</summary>
    public void Keep(InteractionManager answer)
    {
        if (
            StaticGameValues.CanClickGameOptions
            || idle.Contains(Pointer.Finger)
            || !IsShown(answer.Owner)
            || !MayBeEarly(answer.Owner)
        )
            return;
        // Where one is enough, she may think again while he still asks.
        if (stage.Rules.IsCheckUp || round!.TakesOneAnswer)
            early.Clear();
        var tap = (answer, Clock.Time, IsNamed(answer.Owner));
        if (early.FindIndex(tap => tap.Answer == answer) is >= 0 and var again)
            early[again] = tap;
        else
            early.Add(tap);
    }

    /// <summary>
    /// Whoever has touched the right one and hears no praise tries others, too. Only what she has passed between two others
    /// was not meant.
    /// </summary>
    private void Pass(SceneObject? thing)
    {
        if (
            thing is null
            || MayBeEarly(thing)
            || round?.Options.Exists(option => thing.IsWithin(option.Object) && !IsFound(option)) != true
        )
            return;
        early.RemoveAll(tap =>
            round.Lesson.IsInOrder
            || (tap.IsNamed && stage.Rules.IsCheckUp)
            || ((tap.IsNamed || tap.Time < otherAt + Passing) && IsJustTouched(tap))
        );
        otherAt = Clock.Time;
    }

    /// <summary>She may play where it has yet to appear.</summary>
    private static bool IsShown(SceneObject answer) =>
        answer.GetAllInChildren<SpriteRenderer>().Any(picture => picture is { IsLive: true, IsVisible: true });

    private static bool IsJustTouched((InteractionManager, double Time, bool) tap) => Clock.Time < tap.Time + Passing;

    private bool IsFound(StagedOption option) =>
        option.IsRight && round!.Lesson is { IsInOrder: false } && !stage.Rules.IsCheckUp;

    private bool IsOld((InteractionManager, double Time, bool) tap) => round?.WasPlay(tap.Time, LastWords) == true;

    /// <summary>
    /// What has been made is judged only once it is handed in, and who plays a tune along with the host has not answered. A
    /// check-up does not know of right and wrong.
    /// </summary>
    private bool MayBeEarly(SceneObject thing) =>
        round is { IsChosenByTaps: true, Lesson: { IsInOrder: false } or { Right.Count: 1, Shown.Count: 0 } }
        && round.GreenButton?.Thing != thing
        && round.Options.Find(option => option.Object == thing) is { } answer
        && (
            stage.Rules.IsCheckUp
                ? isAsked || (round.Lesson is { IsInOrder: false, Right.Count: 1 } && round.Expects(answer))
            : round.Lesson.IsInOrder ? IsNext(answer)
            : round.Expects(answer) && !ComesLater(answer)
        )
        && !(IsNamed(thing) && (Clock.Time - otherAt <= LastWords || (stage.Rules.IsCheckUp && !round.Expects(answer))))
        && thing.Get<InteractionManager>() is not null;

    /// <summary>Who touches a thing as it is named reads along, unless it is the only one that she touches.</summary>
    private bool IsNamed(SceneObject thing) =>
        round!.Options.Find(option => option.Object == thing) is { } answer && round.HasJustNamed(answer);

    /// <summary>It becomes right only once those before it have been found.</summary>
    private bool ComesLater(StagedOption answer) =>
        !answer.IsRight
        && round!.Options.Exists(option => option.IsRight)
        && round.Turns.FindIndex(turn => turn.Right.Thing == answer.Object) > round.Progress.Next + early.Count;

    /// <summary>Of what is answered in an order, the first may be given early, and then the next.</summary>
    private bool IsNext(StagedOption answer) =>
        !isAsked && round!.Turns.Take(early.Count + 1).Any(turn => turn.Right.Thing == answer.Object);
}
