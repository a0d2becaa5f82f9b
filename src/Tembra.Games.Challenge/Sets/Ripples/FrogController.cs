namespace Tembra.Games.Challenge.Sets.Ripples;

/// <summary>Every option has a frog, which dims with it for as long as a wrong answer's feedback.</summary>
public abstract class FrogController : RippleController
{
    private const float Dimmed = 0.5f;
    private const double FrogFadeTime = 0.5;

    /// <summary>By option id, which counts from 1.</summary>
    public required SceneObject[] Frog;

    /// <summary>Seconds in which the frogs come back.</summary>
    protected abstract double ReturnTime { get; }

    protected override void FadeWrongAnswer(Answer answer)
    {
        if (effectManagerInstance.shouldWrongAnswerFade)
            Fade(Frog[answer.Data.optionId - 1], Dimmed, FrogFadeTime);
        base.FadeWrongAnswer(answer);
    }

    protected override void BringOptionsBack()
    {
        FadeEach(Frog, 1, ReturnTime);
        base.BringOptionsBack();
    }
}
