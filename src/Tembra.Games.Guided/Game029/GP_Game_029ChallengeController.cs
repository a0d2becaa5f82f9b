namespace Tembra.Games.Guided.Game029;

/// <summary>The card game from which several later ones derive. Its speakers change over by signal.</summary>
public class GP_Game_029ChallengeController : GuidedController
{
    /// <summary>The first two wrong cards wiggle.</summary>
    protected static readonly PlayRules WigglingTwice = PlayRules.SpokenCards with
    {
        WrongWiggle = WiggleMoment.AfterScore,
        WigglesBelow = 3,
    };

    public override PlayRules PlayRules => PlayRules.SpokenCards;
}
