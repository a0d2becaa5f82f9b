namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Lets a child count on the answers with a finger, as the host asks for: groups thing by thing, and what stands in
/// order one after the other. Only where the finger rests has she chosen.
/// </summary>
public sealed class CountedAnswers(Stage stage, bool isInOrder) : Component
{
    /// <summary>Seconds from one touch to the next, as small children count.</summary>
    private const double Pause = 1.2;

    /// <summary>Who touches the same place again counts nothing.</summary>
    private const float SamePlace = 0.35f;

    private Answer? touched;
    private int counted;
    private Vector2 place;
    private double since;

    /// <summary>The child may still be counting.</summary>
    public bool IsUndecided => touched is not null;

    public static void Allow(Stage stage, Lesson lesson)
    {
        var count = stage.Play.Add(new CountedAnswers(stage, lesson.IsCountedInOrder));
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
        else if (touched is { } last && last.Thing != thing && counted < last.Things)
            Decide(last);
        else
        {
            if (touched?.Thing != thing)
                counted = 1;
            else if (Vector2.Distance(Pointer.Position, place) > SamePlace)
                counted++;
            (touched, place, since) = (new(thing, things, isRight, choose), Pointer.Position, Clock.Time);
            PointedAt.Answer();
        }
    }

    protected override void OnUpdate()
    {
        if (touched is not { } answer || Clock.Time - since <= Pause)
            return;
        if (counted == 1 || answer.IsRight)
            Decide(answer);
        else
            touched = null;
    }

    private void Decide(Answer answer)
    {
        touched = null;
        answer.Choose();
    }

    /// <summary>Whether a tap is an answer in any case. Else it may be one later.</summary>
    private bool IsMeant(InteractionManager tapped)
    {
        if (
            !StaticGameValues.CanClickGameOptions
            || Pointer.TakenByKey is not null
            || stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is not { } round
            || round.Turns.Exists(turn =>
                turn is not { Right.Way: null, Wrong.Way: null, HandIn: null, IsToggle: false }
            )
            || round.Options.Find(option => option.Object == tapped.Owner) is not { } answer
            || ThingsIn(answer) is not (> 0 and var things)
        )
            return true;
        Touch(tapped.Owner, things, answer.IsRight, tapped.Tap);
        return false;
    }

    /// <summary>How many there are to count in an answer; 0 if that is nothing to be counted.</summary>
    private int ThingsIn(StagedOption answer) => isInOrder ? 1 : answer.Choice.Amount;

    private sealed record Answer(SceneObject Thing, int Things, bool IsRight, Action Choose);
}
