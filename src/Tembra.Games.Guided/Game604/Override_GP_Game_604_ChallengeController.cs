using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game604;

/// <summary>Options without frames. A new rocking hint replaces the last.</summary>
public sealed class Override_GP_Game_604_ChallengeController : HandLedController
{
    public override void InfiniteWiggle(SceneObject obj)
    {
        StopInfiniteWiggle();
        base.InfiniteWiggle(obj);
    }
}
