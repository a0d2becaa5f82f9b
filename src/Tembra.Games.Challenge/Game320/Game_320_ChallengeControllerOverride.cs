using Tembra.Games.Challenge.Marked;

namespace Tembra.Games.Challenge.Game320;

/// <summary>The water ripples while a question is open, and the frog beside a wrong answer dims for as long as its feedback.</summary>
public sealed class Game_320_ChallengeControllerOverride : MarkerController
{
    private const float Dimmed = 0.5f;
    private const double FrogFadeTime = 0.5;
    private const double OptionFadeTime = 0.25;

    public required SceneObject[] ripple;

    /// <summary>By option id, from 1.</summary>
    public required SceneObject[] Frog;

    public void RippleOn() => Array.ForEach(ripple, ring => ring.Active = true);

    public void RippleOff() => Array.ForEach(ripple, ring => ring.Active = false);

    public void FadeCorrectOptionSprite()
    {
        HideMarkers(option => option.IsCorrect);
        FadeOptions(option => option.IsCorrect, OptionFadeTime, 0);
    }

    public override void CorrectAnswerFinished()
    {
        RippleOff();
        base.CorrectAnswerFinished();
    }

    public override void SkipAnimFinished()
    {
        RippleOff();
        base.SkipAnimFinished();
    }

    protected override void FadeWrongAnswer(Answer answer)
    {
        if (StaticGameValues.ShouldWrongAnswerFade)
            Fade(Frog[answer.Data.optionId - 1], Dimmed, FrogFadeTime);
        base.FadeWrongAnswer(answer);
    }

    protected override void BringOptionsBack()
    {
        if (effectManagerInstance.shouldWrongAnswerShowBack)
            FadeEach(Frog, 1, seconds: 0);
        base.BringOptionsBack();
    }

    protected override void OnChallengeEnding(int challenge) => ClearCorrectMarkers();
}
