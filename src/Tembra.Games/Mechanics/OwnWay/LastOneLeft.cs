namespace Tembra.Games.Mechanics;

/// <summary>
/// Who strikes out a wrong answer, as on paper, has not chosen it, and who strikes out all of them has chosen what is left.
/// Only the first one does not tell what she means. She may use both hands. Nor has she chosen any who covers several at once.
/// </summary>
internal sealed class LastOneLeft(Stage stage) : Component
{
    /// <summary>By finger.</summary>
    private readonly Dictionary<long, DrawnLine> lines = [];

    private readonly HashSet<StagedOption> crossed = [];

    /// <summary>What she has been told to be wrong she need not strike out.</summary>
    private readonly HashSet<SceneObject> mistakes = [];

    private StagedRound? round;

    private bool isCovering;

    public void RuleOut(SceneObject mistake) => mistakes.Add(mistake);

    protected override void OnUpdate()
    {
        if (stage.Course.IsChallengeOver)
            crossed.Clear();
        if (stage.CurrentRound != round)
        {
            round = stage.CurrentRound;
            mistakes.Clear();
        }
        foreach (var touch in Pointer.Touches)
        {
            if (!lines.TryGetValue(touch.Finger, out var line))
                lines[touch.Finger] = line = new();
            line.Add(Camera.StageToWorld(touch.StagePosition));
        }
        foreach (var (finger, line) in lines)
            if (!Pointer.Touches.Any(touch => touch.Finger == finger))
            {
                lines.Remove(finger);
                if (
                    Pointer.WentUp
                    && !stage.Course.IsChallengeOver
                    && stage.CurrentRound is { IsChosenByTaps: true } round
                )
                    Follow(line, round);
            }
        isCovering |= stage.CurrentRound is { TakesOneAnswer: true } one && one.Options.Count(IsCovered) > 1;
        if (!isCovering || Pointer.Touches is not [])
            return;
        World.Find<CountedAnswers>()!.Forget();
        isCovering = false;
    }

    private static bool IsCovered(StagedOption option) =>
        !option.IsRight
        && Pointer.Touches.Any(touch => Pointer.ObjectAt(touch.StagePosition)?.IsWithin(option.Object) == true);

    private void Follow(DrawnLine line, StagedRound round)
    {
        if (
            !line.IsDrawn
            || line.RingedIn(DrawnLine.WidestGroup) is not null
            || round.Options.FindAll(option => PartsOf(option).Any(line.Crosses)) is not [{ IsRight: false } answer]
            || IsBrought(line.Points[0], answer)
            || (Pointer.LastTarget == answer.Object && answer.Object.Get<PulledAnswer>()?.IsGiven == true)
        )
        {
            crossed.Clear();
            return;
        }
        if (line.Length > SlidingFinger.Slip)
            World.Find<CountedAnswers>()!.CrossOut();
        if (!PartsOf(answer).Any(line.StrikesOut))
        {
            crossed.Clear();
            return;
        }
        crossed.Add(answer);
        // A button that only ends the round she presses herself.
        var left = round.Options.FindAll(option =>
            !crossed.Contains(option)
            && !mistakes.Contains(option.Object)
            && IsOpen(option)
            && option.Object != round.GreenButton?.Thing
        );
        if (
            !left.Exists(option => !option.IsRight)
            && crossed.Count + mistakes.Count > 1
            && (crossed.Count != left.Count || !stage.Rules.IsCheckUp)
            && (left is [_] || PulledAnswer.AreFound(left, round))
        )
            left.FirstOrDefault()?.Object.Get<PulledAnswer>()?.Give(left);
    }

    /// <summary>Itself, or whoever shows it.</summary>
    private static IEnumerable<SceneObject> PartsOf(StagedOption option) =>
        World
            .FindAll<Presenter>()
            .Where(presenter => presenter.Answer == option.Object)
            .Select(presenter => presenter.Owner)
            .Prepend(option.Object);

    /// <summary>What the story shows has been taken there, and strikes out nothing.</summary>
    private bool IsBrought(Vector2 from, StagedOption answer) =>
        stage.StoryAt(from).Any()
        && !PartsOf(answer).Any(part => part.Get<HitArea>()?.Bounds.Grown(DrawnLine.Beside).Contains(from) == true);

    /// <summary>It has not been found before, or found to be wrong. While the host still asks, all are.</summary>
    private static bool IsOpen(StagedOption option) =>
        !StaticGameValues.CanClickGameOptions || option.Object.Get<InteractionManager>() is not { AwaitsTap: false };
}
