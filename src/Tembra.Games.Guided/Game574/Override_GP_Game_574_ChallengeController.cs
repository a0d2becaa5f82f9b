using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game574;

/// <summary>Frames that change with the challenge. Every mistake counts once, and the right option keeps its size.</summary>
public sealed class Override_GP_Game_574_ChallengeController : HandLedController
{
    public required Sprite greenSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.HandLed with
        {
            Cheer = Cheer.Sound | Cheer.Reward,
            WrongAnswers = WrongAnswerRule.FailsUncounted with { CountsEach = true },
        };

    protected override Sprite RightFrame => greenSprite;
}
