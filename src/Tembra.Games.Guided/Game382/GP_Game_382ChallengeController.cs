namespace Tembra.Games.Guided.Game382;

/// <summary>A plain tap game whose speakers change over by signal.</summary>
public class GP_Game_382ChallengeController : GuidedTapController
{
    protected override Mouths Mouths => Mouths.BySignal;
    protected override Reset Reset => Reset.BlankFadingSprites;
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwo;
    protected override bool RaisesMusicForDemonstration => false;
    protected override bool RefreshesOptionsAtEnd => true;

    public void WiggleOption(int optionId) => OptionWiggle(optionId);
}
