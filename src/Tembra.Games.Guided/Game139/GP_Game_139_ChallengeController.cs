namespace Tembra.Games.Guided.Game139;

/// <summary>One middle picture serves every challenge.</summary>
public sealed class GP_Game_139_ChallengeController : GuidedController
{
    private const double TurningTime = 0.15;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> middleImages;
    public required SpriteRenderer middleImageRenderer;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            SkipFadeTime = 0.5,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
        };

    public void Feel(Sprite mood)
    {
        if (mood != middleImageRenderer.Sprite)
            Run(() => TurnTo(mood));
    }

    protected override void OnChallengeStarting(int challenge) => Feel(middleImages[challenge - 1]);

    /// <summary>One face goes before the next one comes, since both at once would show neither feeling.</summary>
    private async Task TurnTo(Sprite mood)
    {
        await middleImageRenderer.FadeTo(0, TurningTime);
        middleImageRenderer.Sprite = mood;
        await middleImageRenderer.FadeTo(1, TurningTime);
    }
}
