using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game574;

/// <summary>Frames that change with the challenge. Every mistake counts once, and the right option keeps its size.</summary>
public class Override_GP_Game_574_ChallengeController : ThreeFramesController
{
    public const int ChallengeCount = 3;

    /// <summary>By challenge.</summary>
    public required Sprite[] frameSprites;

    protected override IReadOnlyList<Sprite> ChallengeFrames => frameSprites;
    protected static readonly PlayRules GPGame574Rules = PlayRules.HandLed with
    {
        Cheer = Cheer.Sound | Cheer.Reward,
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    public override PlayRules PlayRules => GPGame574Rules;
}
