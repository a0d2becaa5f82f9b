using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game604;

/// <summary>Options without frames. A new rocking hint replaces the last, and a finished challenge is only dimmed.</summary>
public sealed class Override_GP_Game_604_ChallengeController : HandLedController
{
    public override PlayRules PlayRules => PlayRules.HandLedOnce;

    protected override int? RevealStopsAt => null;

    public override void InfiniteWiggle(SceneObject obj)
    {
        StopInfiniteWiggle();
        base.InfiniteWiggle(obj);
    }

    /// <summary>What has faded further already stays as it is.</summary>
    public override void FadeOutEveryOptionAfterOpp() =>
        FadeOptions(
            option => option.interactionObject.Picture().Alpha > effectManagerInstance.fadeValue,
            FadeSpeed,
            effectManagerInstance.fadeValue
        );
}
