namespace Tembra.Games.Guided.Game597;

/// <summary>
/// A right answer, which has no sound, shows a mark of its own. The second option is the one that rocks.
/// </summary>
public sealed class Override_GP_Game_597_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            Cheer = Cheer.Reward | Cheer.Mark,
            HintedOption = 1,
        };
}
