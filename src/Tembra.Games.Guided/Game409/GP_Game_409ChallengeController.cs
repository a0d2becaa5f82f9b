namespace Tembra.Games.Guided.Game409;

/// <summary>A card game whose correction waits until the wrong card has stopped wiggling.</summary>
public sealed class GP_Game_409ChallengeController : GuidedCardController
{
    protected override Mouths Mouths => Mouths.BySignal;
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwoBeforeFeedback;
    protected override bool RaisesMusicForDemonstration => false;
    protected override bool RefreshesOptionsAtEnd => true;
}
