namespace Tembra.Games.Guided.Game340;

/// <summary>A right option grows, and a wrong one wiggles the first two times. Several neighbours derive from it.</summary>
public class GP_Game_340_ChallengeController : GuidedController
{
    protected static readonly PlayRules GPGame340Rules = PlayRules.Guided with
    {
        Cheer = Cheer.Plain | Cheer.Grow,
        Reset = Reset.BlankFadingSprites | Reset.Show,
        WrongWiggle = WiggleMoment.AfterScore,
        WigglesBelow = 3,
    };

    public override PlayRules PlayRules => GPGame340Rules;
}
