/*
 * Lets a right tap dim the other characters at once, then brings them back when the answer is
 * cleared, so that they stay on view from one challenge to the next until the fifth.
 */
using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game327;

/// <summary>A story told tap by tap, whose characters only dim for a right answer, and leave after the fifth.</summary>
public sealed class Game_327_challengeControllerOverride : StoryIntroController
{
    private const int ClearedAfter = 5;
    private const double DimTime = 0.25;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5 };

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        FadeOutAllIncorrectOptions(tempIsCorrect);
        Run(() => FollowUp(TapAnswer(itemSeqId, tempIsCorrect)));
    }

    protected override void FadeCorrectOptions()
    {
        HideMarks(option => option.IsCorrect);
        // Challenges 1 to 4 bring the dimmed characters back to full opacity, 5 fades out the
        // whole cast, and a later one only loses its marks.
        if (ChallengeId < ClearedAfter)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, 1);
        else if (ChallengeId == ClearedAfter)
            FadeAllOptions(FadeSpeed);
    }

    private void FadeOutAllIncorrectOptions(bool tempIsCorrect)
    {
        if (tempIsCorrect)
            FadeOptions(option => !option.IsCorrect, DimTime, effectManagerInstance.fadeValue);
    }
}

public sealed class Game_327_IntroScript : StoryTap;
