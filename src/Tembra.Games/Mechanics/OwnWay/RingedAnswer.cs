namespace Tembra.Games.Mechanics;

/// <summary>Who draws a ring around a single answer, or around right ones only, has given them, as on paper.</summary>
internal sealed class RingedAnswer(Stage stage, FetchedAnswers fetched) : Component
{
    /// <summary>In radians. A child's ring need not close.</summary>
    private const float MostOfATurn = 1.5f * MathF.PI;

    /// <summary>In units. A line that comes so near the middle of an answer goes over it, and not around.</summary>
    private const float Over = 0.4f;

    private readonly List<Vector2> line = [];

    protected override void OnUpdate()
    {
        if (Pointer.WentDown)
            line.Clear();
        // It may begin on a neighbour, unless that comes along.
        if (Pointer.Target?.IsInHand == true)
            line.Clear();
        else if (Pointer.IsDown || Pointer.WentUp)
            line.Add(Pointer.Position);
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
    public bool IsRinged(SceneObject answer) =>
        answer.IsActive
        && Pointer.LastTarget?.IsWithin(answer) != true
        && answer.Get<HitArea>()?.Bounds.Center is { } middle
        && line.TrueForAll(point => Vector2.Distance(point, middle) > Over)
        && Math.Abs(line.Zip(line.Skip(1), (from, to) => Turn(from - middle, to - middle)).Sum()) > MostOfATurn;

    private static float Turn(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to));
}
