using Tembra.Games.Guided.Game029;

namespace Tembra.Games.Guided.Game269;

/// <summary>The card game, with a wiggle for the first two wrong answers of a challenge.</summary>
public sealed class GP_Game_269ChallengeController : GP_Game_029ChallengeController
{
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwo;

    protected override bool RaisesMusicForDemonstration => false;
}
