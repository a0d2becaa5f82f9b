using Tembra.Games.Guided.Game029;

namespace Tembra.Games.Guided.Game432;

/// <summary>The card game, in which the first two wrong cards wiggle and the music stays low for the demonstration.</summary>
public class GP_Game_432ChallengeController : GP_Game_029ChallengeController
{
    protected static readonly PlayRules GPGame432Rules = GPGame029Rules with
    {
        WrongWiggle = WiggleMoment.AfterScore,
        WigglesBelow = 3,
        RaisesMusicForDemonstration = false,
    };

    public override PlayRules PlayRules => GPGame432Rules;
}
