namespace Tembra.Games.Mechanics;

/// <summary>Who crosses out every wrong answer, as on paper, has chosen the one that is left.</summary>
internal sealed class LastOneLeft(Stage stage) : Component
{
    private readonly DrawnLine line = new();

    private readonly HashSet<StagedOption> crossed = [];

    protected override void OnUpdate()
    {
        line.Follow();
        if (!stage.Course.AwaitsAnswer)
            crossed.Clear();
        else if (Pointer.WentUp && stage.CurrentRound is { IsChosenByTaps: true } round)
            Follow(round);
    }

    private void Follow(StagedRound round)
    {
        if (
            !line.IsDrawn
            || round.Options.FindAll(option => line.Crosses(option.Object)) is not [{ IsRight: false } answer]
        )
        {
            crossed.Clear();
            return;
        }
        crossed.Add(answer);
        // Of two, a line through the wrong one may as well choose that.
        if (crossed.Count > 1 && round.Options.Except(crossed).ToList() is [{ IsRight: true } left])
            PulledAnswer.Take(left.Object);
    }
}
