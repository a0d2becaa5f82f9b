using Tembra.Games.Challenge.Markers;

namespace Tembra.Games.Challenge.Game581;

/// <summary>Every right answer's marker fades in, and stays until the next challenge's options are shown.</summary>
public sealed class Game_581_ChallengeController : SiblingMarkerController
{
    private const double MarkTime = 0.5;
    private const double RevealTime = 0.05;

    public void FadeInOptions()
    {
        FadeOptions(_ => true, RevealTime, 1);
        FadeEach(Markers, 0, RevealTime);
    }

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        MarkerOf(answer.Object).Active = true;
        Fade(MarkerOf(answer.Object), 1, MarkTime);
    }

    protected override void OnSkip(int challenge)
    {
        if (effectManagerInstance.shouldAllOptionsFadeInSkip)
            FadeEach(Markers, 0, SkipFadeTime);
    }
}
