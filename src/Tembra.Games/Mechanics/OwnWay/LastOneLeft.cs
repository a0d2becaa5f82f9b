namespace Tembra.Games.Mechanics;

/// <summary>Who crosses out every wrong answer, as on paper, has chosen the one that is left.</summary>
internal sealed class LastOneLeft(Stage stage) : Component
{
    private readonly DrawnLine line = new();

    /// <summary>The wrong answers, one after the other, and when she drew through the last of them.</summary>
    private readonly HashSet<StagedOption> crossed = [];

    private double crossedAt;

    protected override void OnUpdate()
    {
        line.Follow();
        // By then the last one has been judged.
        if (!stage.Course.AwaitsAnswer || Clock.Time - crossedAt > CountedAnswers.Pause)
            crossed.Clear();
        if (!Pointer.WentUp || !stage.Course.AwaitsAnswer || stage.CurrentRound is not { IsAnsweredByTaps: true } round)
            return;
        if (
            !line.IsDrawn
            || round.Options.FindAll(option => line.Crosses(option.Object)) is not [{ IsRight: false } answer]
        )
        {
            crossed.Clear();
            return;
        }
        crossed.Add(answer);
        crossedAt = Clock.Time;
        if (round.Options.Except(crossed).ToList() is [{ IsRight: true } left] && crossed.Count > 1)
            PulledAnswer.Take(left.Object);
    }
}
