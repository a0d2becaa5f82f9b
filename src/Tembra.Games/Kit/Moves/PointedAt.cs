namespace Tembra.Games.Kit.Moves;

/// <summary>What is no answer, and yet is touched by a child who counts on it with a finger.</summary>
public sealed class PointedAt : Component
{
    /// <summary>In seconds since the child was last asked.</summary>
    private const double LongestCount = 25;

    /// <summary>
    /// A ring answers the finger, and nobody talks into the counting. A child who goes on and on is asked again.
    /// </summary>
    public static void Answer()
    {
        if (Clock.Time - World.Find<TimeLineManager>()!.PausedSince < LongestCount)
            StaticGameValues.StampTouch();
        World.Find<AudioManager>()?.PlayAudioClip(Sounds.Tap);
        Fx.Ripple.PlayAt(Pointer.Position);
    }

    protected override void OnTap()
    {
        if (StaticGameValues.CanClickGameOptions)
            Answer();
    }
}
