using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game505;

/// <summary>The right picture grows a little as its frame turns green.</summary>
public sealed class Override_GP_Game_505_ChallengeController : FramedHintController
{
    public override PlayRules PlayRules { get; } = PlayRules.FramedHint with { DemoOption = 0 };

    protected override double? GrowTime => 0.15;
    protected override double PointingTime => Wiggler.ShakeTime;

    protected override void RevealOptions() { }
}
