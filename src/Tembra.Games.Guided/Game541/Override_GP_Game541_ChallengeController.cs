namespace Tembra.Games.Guided.Game541;

/// <summary>A seed packet rocks only when the timeline says so, and gives no answer away.</summary>
public sealed class Override_GP_Game541_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            GrowTime = 0.4,
            HintMoments = HintMoments.BySignal,
        };

    public void WiggleGameObject(SceneObject thing) => Wiggles.Shake(thing);

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;
}
