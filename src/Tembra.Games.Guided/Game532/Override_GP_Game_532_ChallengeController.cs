/*
 * Plays by its base class's growing rules and lets one endless wiggle run at a time.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game532;

/// <summary>A new rocking hint replaces the last.</summary>
public sealed class Override_GP_Game_532_ChallengeController : HandLedController
{
    public override PlayRules PlayRules => GrowingRules;

    public override void InfiniteWiggle(SceneObject obj)
    {
        // This has to come first, or it would stop the new wiggle too.
        StopInfiniteWiggle();
        base.InfiniteWiggle(obj);
    }
}
