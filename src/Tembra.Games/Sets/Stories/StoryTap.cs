namespace Tembra.Games.Sets.Stories;

/// <summary>Makes an object play the next step of the story when it is tapped at a waiting point.</summary>
public abstract class StoryTap : Tappable
{
    /// <summary>In seconds. With these the host asks for the tap.</summary>
    private const double LastWords = 3;

    public required StoryIntroController IntroInstance;

    private double? early;

    public override bool IsOpen => IntroInstance.WaitsForTap;

    protected override void Act() => IntroInstance.takeInput();

    /// <summary>A tap while the host still asks for it counts as soon as he has finished.</summary>
    protected override void OnUpdate()
    {
        if (Pointer.WentDown && Pointer.LastTarget == Owner && !IsOpen)
            early = Clock.Time;
        if (!IsOpen || early is not { } time)
            return;
        early = null;
        if (Clock.Time - time <= LastWords)
            Tap();
    }
}
