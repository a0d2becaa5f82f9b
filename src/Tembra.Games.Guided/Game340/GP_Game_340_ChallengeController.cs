namespace Tembra.Games.Guided.Game340;

/// <summary>
/// A right option grows, and a wrong one wiggles the first two times. Several neighbours derive from it.
/// </summary>
public sealed class GP_Game_340_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
        };
}
