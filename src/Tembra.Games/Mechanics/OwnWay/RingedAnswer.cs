namespace Tembra.Games.Mechanics;

/// <summary>Who draws a ring around a single answer, or around right ones only, has given them, as on paper.</summary>
internal sealed class RingedAnswer(Stage stage, FetchedAnswers fetched) : Component
{
    private readonly DrawnLine line = new();

    protected override void OnUpdate()
    {
        line.Follow();
        if (!Pointer.WentUp || stage.CurrentRound is not { } round)
            return;
        if (stage.RunsOwnLoop)
        {
            if (stage.Course.Answers.Where(IsRinged).ToList() is [var answer])
                PulledAnswer.Take(answer);
        }
        else if (round.Options.FindAll(option => IsRinged(option.Object)) is [var first, ..] ringed)
        {
            if (!round.IsChosenByTaps && ringed.TrueForAll(round.Expects))
                ringed.ForEach(answer => fetched.Bring(answer.Object));
            else if (round.IsChosenByTaps && (ringed.Count == 1 || PulledAnswer.AreFound(ringed, round)))
                first.Object.Get<PulledAnswer>()?.Give(ringed);
        }
    }

    /// <summary>What the line begins on is touched itself, and not ringed.</summary>
    public bool IsRinged(SceneObject answer) => Pointer.LastTarget?.IsWithin(answer) != true && line.IsAround(answer);
}
