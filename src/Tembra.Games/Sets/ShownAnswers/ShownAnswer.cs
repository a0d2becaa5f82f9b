namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// Lets a child point at the answer where the stage shows it, though it is given in another way. She also counts there,
/// so she has only chosen where her finger rests, and whatever else she touches is not judged.
/// </summary>
public sealed class ShownAnswer(Stage stage, Func<bool> isPointedAt, Action give) : Component
{
    /// <summary>Seconds after which a child who counts with a finger has finished.</summary>
    private const double Pause = 2;

    private const double WayTime = 0.7;

    private double? shownAt;

    /// <summary>The answer is tapped for her.</summary>
    public static ShownAnswer Of(Stage stage, StagedRound round, Func<bool> isPointedAt) =>
        new(stage, isPointedAt, () => round.Right.Object.Get<InteractionManager>()!.Tap());

    /// <summary>Where one thing belongs to one of several places, it goes by itself to the right one.</summary>
    public static void AllowPlaces(Stage stage)
    {
        foreach (var right in stage.Rounds.Select(round => round.Turns[0].Right))
        {
            var area = right.Onto!.Get<HitArea>()!;
            right.Onto.Add(
                new ShownAnswer(
                    stage,
                    () => area.Contains(Pointer.Position),
                    () =>
                    {
                        Pointer.TakeByKey(right.Thing);
                        right.Thing.MoveTo(area.Bounds.Center, WayTime).Then(Pointer.LetGoByKey);
                    }
                )
            );
        }
    }

    protected override void OnUpdate()
    {
        if (Pointer.IsDown || !stage.Course.AwaitsAnswer)
            shownAt = null;
        else if (Pointer.WentUp && isPointedAt())
            shownAt = Clock.Time;
        else if (Clock.Time - shownAt > Pause)
        {
            shownAt = null;
            give();
        }
    }
}
