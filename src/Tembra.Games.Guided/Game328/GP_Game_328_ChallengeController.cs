/*
 * Shows the marker of the challenge that starts, turns on its highlight and sparkle for a right
 * answer, and offers fades for the scene to signal in its own order. The three arrays run in
 * parallel and need an entry for every challenge: ChallengeId counts from 1, so challenge 1 uses
 * index 0.
 */
namespace Tembra.Games.Guided.Game328;

/// <summary>
/// Each challenge has a marker, a highlight and a sparkle of its own, and signals fade the options piece by piece.
/// </summary>
public sealed class GP_Game_328_ChallengeController : GuidedController
{
    private const double OwnPictureFadeTime = 0.2;
    private const double PieceFadeTime = 0.3;

    // By challenge.
    public required SceneObject[] oppNo;
    public required SceneObject[] highLight;
    public required ParticleEmitter[] sparkles;

    public override void FadeInAllOptions() => ShowSpriteImmediately(FadeSpeed);

    public void FadeOutAllOptions()
    {
        foreach (var option in Options)
            Fade(option.interactionObject, 0, OwnPictureFadeTime);
    }

    public void FadeOutCorrectAnswer()
    {
        FadeOptions(option => option.IsCorrect, PieceFadeTime, 0);
        // The highlight is an object apart from the option's sprites, so without this it would
        // stay behind when they fade.
        Fade(highLight[ChallengeId - 1], 0, PieceFadeTime);
    }

    /// <summary>
    /// The argument is a position in Options, counted from 0, and not a challenge number.
    /// </summary>
    public void FadeOutOptions(int seqId) => FadeOutOptionSprites(Options[seqId], PieceFadeTime, 0);

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (index, marker) in oppNo.Index())
            marker.Active = index == challenge - 1;
    }

    protected override void SparkleFor(Answer answer) => sparkles[ChallengeId - 1].Play();

    protected override void OnCorrect(Answer answer) => highLight[ChallengeId - 1].Active = true;
}
