namespace Tembra.Games.Guided.Game382;

/// <summary>A plain tap game whose speakers change over by signal.</summary>
public sealed class GP_Game_382ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAtEnd = true,
        };

    public void WiggleOption(int optionId) => OptionWiggle(optionId);
}
