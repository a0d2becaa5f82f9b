using Tembra.Games.Guided.Game029;

namespace Tembra.Games.Guided.Game414;

/// <summary>The card game, whose prompt can point at each card in turn.</summary>
public sealed class GP_Game_414ChallengeController : GP_Game_029ChallengeController
{
    public void Option_Wiggle(int optionNumber) => OptionWiggle(optionNumber);
}
