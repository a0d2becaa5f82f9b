using Tembra.Games.Challenge.Sets.HelpBooks;

namespace Tembra.Games.Challenge.Game617;

/// <summary>The child taps the part of a book that does a job, and may ask the hen's book.</summary>
public sealed class Game_617_ChallangeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.RewardHold with { CorrectHold = 1 };
}

public sealed class Game_617_BookInteraction : HelpBook;
