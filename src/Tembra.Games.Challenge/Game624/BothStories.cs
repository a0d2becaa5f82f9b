namespace Tembra.Games.Challenge.Game624;

/// <summary>
/// Whoever goes from one story on to the other, or has a hand on each, has found both. Who lingers at the first is led on.
/// </summary>
internal sealed class BothStories(StagedRound round) : Component
{
    /// <summary>Seconds from one to the other. After that, the game has taken the first for her choice.</summary>
    private const double Pause = 1.7;

    private SceneObject? touched;
    private double touchedAt;

    protected override void OnUpdate()
    {
        if (!Pointer.WentUp)
            return;
        var story = StoryOf(Pointer.LastTarget);
        var hasFoundBoth =
            story is not null
            && Pointer
                .Touches.Select(touch => StoryOf(Pointer.ObjectAt(touch.StagePosition)))
                .Append(Clock.Time - touchedAt < Pause ? touched : null)
                .Any(other => other is not null && other != story);
        (touched, touchedAt) = (story, Clock.Time);
        if (hasFoundBoth && StaticGameValues.CanClickGameOptions)
            round.Right.Object.Require<InteractionManager>().Tap();
    }

    private SceneObject? StoryOf(SceneObject? thing) =>
        round.Options.Find(option => !option.IsRight && thing?.IsWithin(option.Object) == true)?.Object;
}
