using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game581;

/// <summary>The timeline reveals the framed options and chooses which one rocks. The avatar only turns to a right answer.</summary>
public class Override_GP_Game_581_ChallengeController : FramedHintController
{
    protected static readonly PlayRules GPGame581Rules = PlayRules.FramedHint with { DemoOption = 1 };

    public override PlayRules PlayRules => GPGame581Rules;

    protected override double PointingTime => Wiggler.ShakeTime;
    protected override double WrongWiggleTime => Wiggler.ShakeTime;

    public override void Celebrate() => ShowFrontAvatar();

    protected override void RevealOptions() { }
}
