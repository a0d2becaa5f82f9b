namespace Tembra.Games.Drawing.Painting.Hints;

/// <summary>
/// A drawing game with a helper who shows each opportunity's letter. Its hint is the special section, and its two
/// reminders stand where other games have their skip and their auto-completion.
/// </summary>
public abstract class LetterHintController : DrawingChallengeController
{
    /// <summary>The guide of each opportunity.</summary>
    public required SpriteRenderer[] letters;

    protected override double PromptTime => IsDrawn ? Times.challangeSkiptTime : Times.challangeAutoCompleteTime;

    protected void ShowLetter()
    {
        PlayHint(Times.challengeSpecialAnimTime);
        Fade(letters[Index], 1, FadeTime);
    }
}
