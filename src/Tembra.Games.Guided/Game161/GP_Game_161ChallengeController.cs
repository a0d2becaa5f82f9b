/*
 * Switches an inactivity timer on in IntroFinished and off in StartEndGameAnimation, each time
 * after the base has done its part; OnCreate looks the timer up.
 */
namespace Tembra.Games.Guided.Game161;

/// <summary>A card game that watches for an absent child only between its intro and its ending.</summary>
public sealed class GP_Game_161ChallengeController : GuidedController
{
    private GameInactivityController? inactivityController;

    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { Mouths = Mouths.BySignal };

    public override void IntroFinished()
    {
        base.IntroFinished();
        inactivityController?.isTimerWorking = true;
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        inactivityController?.isTimerWorking = false;
    }

    public void SwitchtoFirstMouthResolver() => SwitchToFirstMouthResolver();

    protected override void OnCreate()
    {
        base.OnCreate();
        // It may be missing; both switches then do nothing, and the game goes on without the
        // timer.
        inactivityController = World.Find<GameInactivityController>();
    }
}
