using Tembra.Games.Sets.Ripples;

namespace Tembra.Games.Challenge.Game320;

/// <summary>The water ripples while a question is open, and the frog beside a wrong answer dims for as long as its feedback.</summary>
public sealed class Game_320_ChallengeControllerOverride : RippleController
{
    private const float Dimmed = 0.5f;
    private const double FrogFadeTime = 0.5;

    /// <summary>By option id, from 1.</summary>
    public required SceneObject[] Frog;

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
}
