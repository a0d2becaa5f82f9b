/*
 * Handles the frames and fades of a two-card challenge. Frames and options are matched by
 * position: Options[0] has the left frame, any other option the right one. The scene reveals the
 * cards through FadeInOptions and clears them through FadeOutOptions after a solved round, while
 * the overrides answer to challenge starts, right answers and mistakes.
 */
namespace Tembra.Games.Guided.Game222;

/// <summary>Two cards in yellow frames. The right one's frame turns green, and the other's fades.</summary>
public sealed class GP_Game_222_ChallengeController : GuidedController
{
    private const double FadeTime = 0.5;

    public required Sprite yellowFrame;
    public required SpriteRenderer leftCardFrame;
    public required SpriteRenderer rightCardFrame;

    public override PlayRules PlayRules { get; } = PlayRules.GuidedJump with { Mouths = Mouths.SecondAfterIntro };

    public void ChangeMouthSprite() => SwitchToFirstMouthResolver();

    public void FadeInOptions() => FadeCards(1);

    public void FadeOutOptions() => FadeCards(0);

    protected override void OnChallengeStarting(int challenge) =>
        leftCardFrame.Sprite = rightCardFrame.Sprite = yellowFrame;

    protected override SpriteRenderer FrameOf(OptionDataContainer option) =>
        option == Options[0] ? leftCardFrame : rightCardFrame;

    /// <summary>
    /// The frame opposite the answer fades: index 0 fades rightCardFrame, any other index
    /// leftCardFrame.
    /// </summary>
    protected override void OnCorrect(Answer answer) =>
        Fade(answer.Index == 0 ? rightCardFrame : leftCardFrame, 0, FadeTime);

    /// <summary>The wrong card goes, and its frame with it.</summary>
    protected override void ClearMistakes()
    {
        FadeOptions(option => !option.IsCorrect, FadeTime, 0);
        // First throws when no option is wrong, so a challenge needs a wrong card.
        Fade(FrameOf(Options.First(option => !option.IsCorrect)), 0, FadeTime);
    }

    private void FadeCards(float alpha)
    {
        FadeEach([leftCardFrame, rightCardFrame], alpha, FadeTime);
        FadeOptions(_ => true, FadeTime, alpha);
    }
}
