namespace Tembra.Games.Guided.Game139;

/// <summary>One middle picture serves every challenge.</summary>
public sealed class GP_Game_139_ChallengeController : GuidedController
{
    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> middleImages;
    public required SpriteRenderer middleImageRenderer;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            SkipFadeTime = 0.5,
            ThirdWrongAnswer = GiveUpRule.Passed with { TurnsAvatar = false },
        };

    protected override void OnChallengeStarting(int challenge) =>
        middleImageRenderer.Sprite = middleImages[challenge - 1];
}
