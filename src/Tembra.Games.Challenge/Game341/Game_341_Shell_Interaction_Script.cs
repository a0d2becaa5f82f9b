using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Game341;

/// <summary>The shell on top of the pile, or one in its place in the container.</summary>
public sealed class Game_341_Shell_Interaction_Script : CarriedPiece
{
    protected override void LetGo() => ((Game_341ChallengeControllerOverride)challengeControllerInstance).Place(this);
}
