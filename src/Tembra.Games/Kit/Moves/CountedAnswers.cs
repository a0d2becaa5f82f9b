namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Lets a child count the things in an answer with a finger, as the host asks for. Who touches only one of them has
/// chosen.
/// </summary>
public sealed class CountedAnswers(Stage stage) : Component
{
    /// <summary>Seconds from one touch to the next, as small children count.</summary>
    private const double Pause = 1.2;

    /// <summary>Nobody counts faster, in seconds from one thing to the next.</summary>
    private const double Fastest = 0.25;

    /// <summary>Who touches the same place again counts nothing.</summary>
    private const float SamePlace = 0.35f;

    private Answer? touched;
    private int counted;
    private Vector2 place;
    private double since;

    /// <summary>The right answer of a child who has corrected herself. It is taken once the mistake is explained.</summary>
    private Answer? corrected;

    /// <summary>The child may still be counting, or has given an answer that is still to be taken.</summary>
    public bool IsUndecided => (touched ?? corrected) is not null;

    public static void Allow(Stage stage)
    {
        var count = stage.Play.Add(new CountedAnswers(stage));
        foreach (
            var thing in stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object).Distinct()
        )
            thing.Get<InteractionManager>()?.IsMeant = count.IsMeant;
    }

    /// <summary>The child touches an answer in which there are things to count.</summary>
    private void Touch(Answer answer)
    {
        if (touched is null && IsKnownRight(answer))
            answer.Choose();
        else if (touched is { } last && last.Option != answer.Option && counted == 1)
        {
            Decide(last);
            corrected = IsKnownRight(answer) ? answer : null;
        }
        else
        {
            PointedAt.Answer();
            var goesOn = touched?.Option == answer.Option;
            if (goesOn && (Clock.Time - since < Fastest || Vector2.Distance(Pointer.Position, place) <= SamePlace))
                return;
            counted = goesOn ? counted + 1 : 1;
            (touched, place, since) = (answer, Pointer.Position, Clock.Time);
            // Who counts may begin anew. Who touches still more than that means the group.
            if (counted > 2 * answer.Option.Choice.Amount)
                Decide(answer);
        }
    }

    protected override void OnUpdate()
    {
        if (corrected is { } right && (stage.Course.AwaitsAnswer || stage.Course.IsChallengeOver))
        {
            touched = corrected = null;
            if (!stage.Course.IsChallengeOver)
                right.Choose();
        }
        if (touched is not { } answer || Clock.Time - since <= Pause)
            return;
        if (counted == 1 || IsKnownRight(answer))
            Decide(answer);
        else
            touched = null;
    }

    /// <summary>A check-up takes a right answer as it takes a wrong one.</summary>
    private bool IsKnownRight(Answer answer) => answer.Option.IsRight && !stage.Rules.IsCheckUp;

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
            || stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is not { } round
            || round.Turns.Exists(turn =>
                turn is not { Right.Way: null, Wrong.Way: null, HandIn: null, IsToggle: false }
            )
            || round.Options.Find(option => option.Object == tapped.Owner) is not { } option
            || (option.Choice.Amount == 0 && touched is null)
        )
            return true;
        Touch(new(option, tapped.Tap));
        return false;
    }

    private sealed record Answer(StagedOption Option, Action Choose);
}
