using Tembra.Games.Challenge.Sets.HelpBooks;

namespace Tembra.Games.Challenge.Game614;

/// <summary>The child taps the part of a book that is named, and may ask the book on the shelf.</summary>
public sealed class Game_614_ChallangeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } = PlayRules.RewardHold with { CorrectHold = 1 };
}

public sealed class Game_614_BookInteraction : HelpBook;
