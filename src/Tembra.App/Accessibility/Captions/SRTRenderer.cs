/*
 * Polls the extractor late in each update and keeps the band in step with the voice it finds.
 * Follow loads a new clip's caption and rewrites the text only when the count of spoken words
 * changes. The isFadingIn flag lets each fade start once per change between speech and silence,
 * and the delayed fade-out empties the band at its end.
 */
namespace Tembra.App.Accessibility.Captions;

/// <summary>
/// Shows what is being said, word by word at the voice's own time, and fades the band in and out around it.
/// </summary>
public sealed class SRTRenderer(SRTExtractor srtExtractor, CaptionBand subtitleText) : Component
{
    private const double durationToFadeSubtitleIn = 0.2;
    private const double durationToFadeSubtitleOut = 0.15;
    private const double durationToWaitBeforeFadeOut = 1.5;

    private AudioClip? spoken;
    private SRTParser caption = new();
    private float[] times = [];
    private int wordsShown;
    private bool isFadingIn;
    private Routine? fadeOut;

    /// <summary>What the caption switch shows and hides.</summary>
    public SceneObject subtitlePanelGO => subtitleText.Owner;

    public void SetSizeOfText(int sizeCode) => subtitleText.FontSize = CaptionSize.FontSizeOf(sizeCode);

    protected override void OnLateUpdate()
    {
        if (srtExtractor.FindCurrentPlayingClip() is var (clip, time))
        {
            Follow(clip, (float)time);
            StartSubtitleFadeIn();
        }
        else
            StartSubtitleFadeOut();
    }

    /// <summary>What was said before stays until the first new word.</summary>
    private void Follow(AudioClip clip, float time)
    {
        if (clip != spoken)
            Take(clip);
        var words = CaptionText.CountSpoken(times, time);
        // A count of 0 leaves the previous caption standing while the new voice has yet to reach
        // its first word.
        if (words == wordsShown || words == 0)
            return;
        // Begin must come before the text is set, since it empties the band and measures the whole
        // caption for its line breaks.
        if (wordsShown == 0)
            subtitleText.Begin(CaptionText.ResultToRichText(caption));
        wordsShown = words;
        subtitleText.Text = CaptionText.GetSubtitles(caption, times, time);
    }

    private void Take(AudioClip clip)
    {
        (spoken, caption, wordsShown) = (clip, srtExtractor.CaptionOf(clip), 0);
        try
        {
            times = CaptionText.TimesOf(caption);
        }
        catch (Exception unreadable) when (unreadable is FormatException or OverflowException)
        {
            Log.Warning($"The caption of {clip.Name} is shown whole: {unreadable.Message}");
            // One zero per token keeps the places in step with GetSubtitles, and every word then
            // counts as spoken from second 0.
            times = new float[caption.Segments.Sum(segment => segment.Tokens.Length)];
        }
    }

    private void StartSubtitleFadeIn()
    {
        if (isFadingIn)
            return;
        isFadingIn = true;
        // Otherwise a fade-out still waiting from the last voice would empty the band under the
        // new one.
        fadeOut?.Stop();
        FadeBand(1, durationToFadeSubtitleIn);
    }

    private void StartSubtitleFadeOut()
    {
        if (!isFadingIn)
            return;
        isFadingIn = false;
        fadeOut = StartRoutine(FadeOutSub);
    }

    /// <summary>
    /// Forgetting the clip at the end makes Follow take it afresh if the same clip plays again.
    /// </summary>
    private async Task FadeOutSub()
    {
        await Delay(durationToWaitBeforeFadeOut);
        await FadeBand(0, durationToFadeSubtitleOut);
        (spoken, subtitleText.Text) = (null, "");
    }

    private Tween FadeBand(float alpha, double seconds) =>
        subtitleText.FadeTo(alpha, seconds).Ease(Ease.Linear).InRealTime();
}
