using Tembra.Games.Challenge.Sets.Fingers;

namespace Tembra.Games.Challenge.Game308;

/// <summary>
/// The finger game in which an option that the scene marks as right is accepted whatever the fingers show.
/// </summary>
public sealed class Game_308_Challange_Controller_Override : FingerController
{
    public override PlayRules PlayRules { get; } = FingerRules with { ThirdWrongAnswer = GiveUpRule.TimedOut };

    protected override bool IsCorrectTap(int index) => Options[index].IsCorrect || base.IsCorrectTap(index);
}

public sealed class Game_308_Option_Handler : FingerHandler;
