using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game581;

/// <summary>The timeline reveals the framed options and chooses which one rocks. The avatar only turns to a right answer.</summary>
public sealed class Override_GP_Game_581_ChallengeController : FramedHintController
{
    public override PlayRules PlayRules { get; } = PlayRules.FramedHint with { DemoOption = 1 };

    protected override double PointingTime => Wiggler.ShakeTime;
    protected override double WrongWiggleTime => Wiggler.ShakeTime;

    public override void Celebrate() => ShowFrontAvatar();

    protected override void RevealOptions() { }
}
