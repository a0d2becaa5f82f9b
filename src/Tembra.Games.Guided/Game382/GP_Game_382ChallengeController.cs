namespace Tembra.Games.Guided.Game382;

/// <summary>A plain tap game whose speakers change over by signal.</summary>
public class GP_Game_382ChallengeController : GuidedController
{
    protected static readonly PlayRules GPGame382Rules = PlayRules.Guided with
    {
        Mouths = Mouths.BySignal,
        Reset = Reset.BlankFadingSprites,
        WrongWiggle = WiggleMoment.AfterScore,
        WigglesBelow = 3,
        RaisesMusicForDemonstration = false,
        RefreshesOptionsAtEnd = true,
    };

    public override PlayRules PlayRules => GPGame382Rules;

    public void WiggleOption(int optionId) => OptionWiggle(optionId);
}
