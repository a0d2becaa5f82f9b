/*
 * Lights one shared row of highlights step by step, with highlightId as the place of the next one.
 * Each signal lights one and moves on, and the place returns to 0 when a challenge starts, a
 * question has been asked or a mistake explained, so that every count begins at the first cloud.
 * Dimming fades highlights out but leaves the place alone.
 */
namespace Tembra.Games.Guided.Game344;

/// <summary>A jet leaves a trail in each challenge, along which signals light a row of highlights one by one.</summary>
public sealed class GP_Game_344_challengeController : GuidedController
{
    private const int LastChallenge = 3;
    private const double HighlightFadeTime = 0.3;
    private const double LastFadeTime = 0.75;

    /// <summary>By challenge, the highlight that stays lit when the others are dimmed.</summary>
    public static readonly IReadOnlyList<int> Spared = [9, 6, 7];

    /// <summary>By challenge.</summary>
    public required ParticleEmitter[] smokeTrial;
    public required SceneObject[] highlights;

    private int highlightId;

    public override PlayRules PlayRules { get; } = PlayRules.Guided with { WrongWiggle = WiggleMoment.AfterScore };

    public void PlayJettSmoke() => smokeTrial[ChallengeId - 1].Play();

    /// <summary>
    /// The place moves on even past the last highlight, where Fade is given null.
    /// </summary>
    public void ActivateHighlight() => Fade(highlights.ElementAtOrDefault(highlightId++), 1, HighlightFadeTime);

    /// <summary>
    /// In challenge 2 index 6 is spared, so the seventh highlight, the total, stays lit.
    /// </summary>
    public void DeactivateHighlight() => Dim(highlights.Where((_, index) => index != Spared[ChallengeId - 1]));

    protected override void OnMistakeExplained(int challenge) => highlightId = 0;

    protected override void OnChallengeStarting(int challenge)
    {
        highlightId = 0;
        Array.ForEach(highlights, highlight => Blank(highlight.Picture()));
    }

    protected override void OnQuestionAsked(int challenge) => highlightId = 0;

    protected override void OnCorrect(Answer answer) => Dim([highlights[answer.Index]]);

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge == LastChallenge)
            FadeAllOptions(LastFadeTime);
        Dim(highlights);
    }

    private void Dim(IEnumerable<SceneObject> which)
    {
        foreach (var highlight in which)
            Fade(highlight, 0, HighlightFadeTime);
    }
}
