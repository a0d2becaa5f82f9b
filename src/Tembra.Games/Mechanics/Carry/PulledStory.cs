namespace Tembra.Games.Mechanics;

/// <summary>
/// What the story shows cannot be carried. Yet a child who pulls it to the right answer has given that. Nothing else that
/// she pulls about is judged.
/// </summary>
internal sealed class PulledStory(Stage stage) : Component
{
    /// <summary>In stage pixels. Who moves less has only pointed at it.</summary>
    private const float Far = 60;

    /// <summary>Where it was taken hold of.</summary>
    private Vector2? start;

    protected override void OnEnable() => Pointer.Changing += TakeHold;

    protected override void OnDisable() => Pointer.Changing -= TakeHold;

    protected override void OnUpdate()
    {
        if (!Pointer.WentUp || start is not { } from)
            return;
        start = null;
        var end = Pointer.StagePosition;
        if (
            Vector2.Distance(from, end) > Far
            && Pointer.ObjectAt(end) is { } thing
            && stage
                .Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1)
                ?.Options.Find(option => option.IsRight && thing.IsWithin(option.Object))
                is { } answer
        )
            answer.Object.Get<InteractionManager>()?.Tap();
    }

    private void TakeHold() =>
        start =
            Pointer.Target is null
            && Pointer.ObjectAt(Pointer.StagePosition) is null
            && stage.StoryAt(Pointer.Position).Any()
                ? Pointer.StagePosition
                : null;
}
