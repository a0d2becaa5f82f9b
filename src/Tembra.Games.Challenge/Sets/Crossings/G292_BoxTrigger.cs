namespace Tembra.Games.Challenge.Sets.Crossings;

/// <summary>
/// The box at a crossing. As the host reaches it the car brakes, its light turns, and the timeline waits a second.
/// </summary>
public sealed class G292_BoxTrigger : Component
{
    public const string Driver = "DrPlimbo";

    private const double BrakingTime = 1;

    private G292_Challenge_Override challengeMgr = null!;

    protected override void OnCreate() => challengeMgr = World.Find<G292_Challenge_Override>()!;

    protected override void OnOverlapBegin(Collider other)
    {
        if (other.Owner.Name != Driver)
            return;
        challengeMgr.TimelinePause();
        challengeMgr.Drive(false);
        StartRoutine(CarStopAnim);
        challengeMgr.ShowLight();
    }

    private async Task CarStopAnim()
    {
        await Delay(BrakingTime);
        challengeMgr.TimelineResume();
    }
}
