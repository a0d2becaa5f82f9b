namespace Tembra.Games.Mechanics;

/// <summary>
/// What the story shows cannot be carried. Yet a child who pulls it to the right answer has given that, and so has she who
/// taps the answer where the story shows it, too. Nothing else that she touches there is judged.
/// </summary>
internal sealed class PulledStory(Stage stage) : Component
{
    /// <summary>In stage pixels. Who moves less has only pointed at it.</summary>
    private const float Far = 60;

    /// <summary>Where it was taken hold of.</summary>
    private Vector2? start;

    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);

    private bool IsAnswerShown => Round?.AlsoShows(Pointer.Position) == true;

    protected override void OnEnable() => Pointer.Changing += TakeHold;

    protected override void OnDisable() => Pointer.Changing -= TakeHold;

    protected override void OnUpdate()
    {
        if (!Pointer.WentUp || start is not { } from)
            return;
        start = null;
        var end = Pointer.StagePosition;
        var reached = Vector2.Distance(from, end) > Far ? Pointer.ObjectAt(end) : null;
        var answer = Round?.Options.Find(option =>
            option.IsRight && (reached is null ? IsAnswerShown : reached.IsWithin(option.Object))
        );
        answer?.Object.Get<InteractionManager>()?.Tap();
    }

    private void TakeHold() =>
        start =
            Pointer.Target is null
            && Pointer.ObjectAt(Pointer.StagePosition) is null
            && (IsAnswerShown || stage.StoryAt(Pointer.Position).Any())
                ? Pointer.StagePosition
                : null;
}
