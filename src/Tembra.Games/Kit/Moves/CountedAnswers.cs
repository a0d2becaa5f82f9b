namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Lets a child count on the answers with a finger, as the host asks for: groups thing by thing, and what stands in
/// order one after the other. Only where the finger rests has she chosen.
/// </summary>
public sealed class CountedAnswers(Stage stage) : Component
{
    /// <summary>Seconds from one touch to the next, as small children count.</summary>
    public const double Pause = 1.7;

    /// <summary>Seconds in which a child who has counted one group goes on to the next.</summary>
    private const double Breath = 4;

    /// <summary>Who touches the same place again counts nothing, and waits for an answer.</summary>
    private const float SamePlace = 0.2f;

    private const int ShortestLine = 3;

    private Answer? touched;
    private int counted;

    /// <summary>Things that were touched one after the other.</summary>
    private int row;
    private Vector2 place;
    private double since;

    /// <summary>Another group has just been counted to its end, so a single thing after it is only the last one.</summary>
    private bool countsOn;

    /// <summary>The last touch before the game took answers. Who counts by then goes on from there.</summary>
    private (Vector2 Place, double Time)? early;

    /// <summary>When a group was counted, if nothing else was touched since.</summary>
    private double? countedAt;

    private bool HasBegunEarly =>
        early is { } touch
        && Clock.Time - touch.Time <= Pause
        && Vector2.Distance(Pointer.Position, touch.Place) > SamePlace;

    private bool IsCountingOn =>
        touched is { Things: > 1 } || (touched is null && (HasBegunEarly || Clock.Time - countedAt <= Breath));

    /// <summary>As many touches as the number that is asked for have found it, and chosen nothing yet.</summary>
    private bool HasCountedOut =>
        row > 1
        && stage.Rounds[stage.Course.ChallengeId - 1]
            is { Lesson.IsCountedInOrder: true, Right.Choice.Value: var wanted }
        && wanted.Equals(row);

    /// <summary>The child may still be counting.</summary>
    public bool IsUndecided => touched is not null;

    public static void Allow(Stage stage)
    {
        var count = stage.Play.Add(new CountedAnswers(stage));
        foreach (
            var thing in stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object).Distinct()
        )
            thing.Get<InteractionManager>()?.IsMeant = count.IsMeant;
    }

    /// <summary>The child touches an answer in which there are so many things to count.</summary>
    public void Touch(SceneObject thing, int things, bool isRight, Action choose)
    {
        // A check-up may not tell by its haste what is right.
        if (touched is null && isRight && !stage.Rules.IsCheckUp)
            choose();
        else
        {
            PointedAt.Answer();
            row = touched is null ? 1 : row + (touched.Thing == thing ? 0 : 1);
            if (touched?.Thing != thing)
                (counted, countsOn) = (1, IsCountingOn);
            else if (Vector2.Distance(Pointer.Position, place) > SamePlace)
                counted++;
            else
                return;
            (touched, place, since) = (new(thing, things, isRight, choose), Pointer.Position, Clock.Time);
        }
    }

    protected override void OnUpdate()
    {
        if (touched is not { } answer || Clock.Time - since <= Pause)
            return;
        if (answer.IsRight || (counted == 1 && !countsOn && !HasCountedOut))
            Decide(answer);
        else
            (touched, countedAt) = (null, counted > 1 ? Clock.Time : null);
    }

    private void Decide(Answer answer)
    {
        touched = null;
        answer.Choose();
    }

    /// <summary>Whether a tap is an answer in any case. Else it may be one later.</summary>
    private bool IsMeant(InteractionManager tapped)
    {
        if (!StaticGameValues.CanClickGameOptions)
            early = (Pointer.Position, Clock.Time);
        if (
            !StaticGameValues.CanClickGameOptions
            || Pointer.TakenByKey is not null
            || stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is not { } round
            || round.Turns.Exists(turn =>
                turn is not { Right.Way: null, Wrong.Way: null, HandIn: null, IsToggle: false }
            )
            || round.Options.Find(option => option.Object == tapped.Owner) is not { } answer
        )
            return true;
        if (!answer.IsRight && !stage.Rules.IsCheckUp && round.HasJustNamed(answer))
        {
            PointedAt.Answer();
            return false;
        }
        if (ThingsIn(answer, round) is not (> 0 and var things))
        {
            touched = null;
            return true;
        }
        // A stroke over all the things of a group counts them, too.
        if (things > 1 && !answer.IsRight && !Pointer.IsTap)
            return false;
        Touch(tapped.Owner, things, answer.IsRight, tapped.Tap);
        return false;
    }

    /// <summary>Along a row of all numbers a child counts to the one that she means.</summary>
    private static bool IsNumberLine(StagedRound round) =>
        round.Options.Count >= ShortestLine
        && round
            .Options.Zip(round.Options.Skip(1))
            .All(two =>
                two.First.Choice.Value is int and > 0 and var number
                && two.Second.Choice.Value is int next
                && next == number + 1
            );

    /// <summary>From there, a finger can count up to the right number.</summary>
    private static bool LeadsUp(StagedOption answer, StagedRound round) =>
        answer.Choice.Value is int number
        && round.Right.Choice.Value is int wanted
        && number <= wanted
        && Enumerable
            .Range(number, wanted - number)
            .All(other => round.Options.Exists(option => other.Equals(option.Choice.Value)));

    /// <summary>How many there are to count in an answer; 0 if that is nothing to be counted.</summary>
    private int ThingsIn(StagedOption answer, StagedRound round) =>
        round.Lesson.IsCountedInOrder || IsNumberLine(round) || (!stage.Rules.IsCheckUp && LeadsUp(answer, round))
            ? 1
            : answer.Choice.Amount;

    private sealed record Answer(SceneObject Thing, int Things, bool IsRight, Action Choose);
}
