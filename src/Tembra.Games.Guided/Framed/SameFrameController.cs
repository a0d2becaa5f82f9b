namespace Tembra.Games.Guided.Framed;

/// <summary>A hand-led game whose options go back to one and the same frame, and in which every mistake counts once.</summary>
public abstract class SameFrameController : ThreeFramesController
{
    public const int ChallengeCount = 3;

    public required Sprite initialSprite;

    protected override IReadOnlyList<Sprite> ChallengeFrames => [.. Enumerable.Repeat(initialSprite, ChallengeCount)];
    protected static readonly PlayRules SameFrameRules = PlayRules.HandLed with
    {
        Cheer = Cheer.Sound | Cheer.Reward,
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    public override PlayRules PlayRules => SameFrameRules;
}
