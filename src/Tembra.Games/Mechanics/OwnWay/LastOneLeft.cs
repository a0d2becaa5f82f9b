namespace Tembra.Games.Mechanics;

/// <summary>Who crosses out every wrong answer, as on paper, has chosen the one that is left.</summary>
internal sealed class LastOneLeft(Stage stage) : Component
{
    private readonly DrawnLine line = new();

    /// <summary>The wrong answers, and how many lines go through them. One alone may mean any.</summary>
    private readonly HashSet<StagedOption> crossed = [];

    private int lines;

    protected override void OnUpdate()
    {
        line.Follow();
        if (!stage.Course.AwaitsAnswer)
            Forget();
        else if (Pointer.WentUp && stage.CurrentRound is { IsAnsweredByTaps: true } round)
            Follow(round);
    }

    private void Follow(StagedRound round)
    {
        if (
            !line.IsDrawn
            || round.Options.FindAll(option => line.Crosses(option.Object)) is not [{ IsRight: false } answer]
        )
        {
            Forget();
            return;
        }
        crossed.Add(answer);
        if (++lines > 1 && round.Options.Except(crossed).ToList() is [{ IsRight: true } left])
            PulledAnswer.Take(left.Object);
    }

    private void Forget()
    {
        crossed.Clear();
        lines = 0;
    }
}
