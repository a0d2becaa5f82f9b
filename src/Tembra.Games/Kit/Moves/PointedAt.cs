namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Something that is no answer, and yet is touched by a child who counts on it with a finger, or shows that this is the
/// one. A ring answers her, and nobody talks into her counting. If she goes on and on, she is asked again.
/// </summary>
public sealed class PointedAt : Component
{
    /// <summary>In seconds since she was last asked.</summary>
    private const double LongestCount = 25;

    protected override void OnTap()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        if (Clock.Time - World.Find<TimeLineManager>()!.PausedSince < LongestCount)
            StaticGameValues.StampTouch();
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.Tap);
        Fx.Ripple.PlayAt(Pointer.Position);
    }
}
