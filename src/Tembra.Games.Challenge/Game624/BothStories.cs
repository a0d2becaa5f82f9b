namespace Tembra.Games.Challenge.Game624;

/// <summary>Whoever goes from one story on to the other has found both. Who lingers at the first is led on.</summary>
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
        var story = round
            .Options.Find(option => !option.IsRight && Pointer.LastTarget?.IsWithin(option.Object) == true)
            ?.Object;
        var hasFoundBoth =
            story is not null && touched is not null && story != touched && Clock.Time - touchedAt < Pause;
        (touched, touchedAt) = (story, Clock.Time);
        if (hasFoundBoth && StaticGameValues.CanClickGameOptions)
            round.Right.Object.Require<InteractionManager>().Tap();
    }
}
