using Tembra.Games.Sets.AdditionBoxes;

namespace Tembra.Games.Challenge.Game492;

/// <summary>A sum with two boxes, whose last challenge is a double.</summary>
public sealed class Game_492_ChallangeController : AdditionBoxesController
{
    public const int DoubleChallenge = 5;

    protected override bool AllowsDouble => ChallengeId == DoubleChallenge;
}
