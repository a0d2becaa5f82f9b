namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Where a check-up asks for several answers, each is marked only once the finger rests. Whoever has gone along more of
/// them than are asked for has only read them.
/// </summary>
internal sealed class SeveralAnswers(Stage stage) : Component
{
    private readonly List<InteractionManager> touched = [];
    private double touchedAt;
    private StagedRound? round;

    /// <summary>How many have been given in this round.</summary>
    private int given;

    /// <summary>What was touched is given, one after the other.</summary>
    private bool isDecided;

    public bool IsUndecided => touched.Count > 0;

    public void Touch(StagedRound current, InteractionManager answer)
    {
        PointedAt.Answer();
        if (current != round)
            (round, given) = (current, 0);
        if (!touched.Contains(answer))
            touched.Add(answer);
        (touchedAt, isDecided) = (Clock.Time, false);
    }

    protected override void OnUpdate()
    {
        if (stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) != round || stage.Course.IsChallengeOver)
            touched.Clear();
        if (!isDecided && Clock.Time - touchedAt > CountedAnswers.Pause)
        {
            isDecided = true;
            var wanted = round?.Lesson.Right.Count - given;
            // Of the last one, there is no doubt.
            if (touched.Count > wanted)
                touched.RemoveRange(0, wanted == 1 ? touched.Count - 1 : touched.Count);
        }
        if (!isDecided || touched is not [{ AwaitsTap: true } next, ..])
            return;
        touched.RemoveAt(0);
        given++;
        next.Tap();
    }
}
