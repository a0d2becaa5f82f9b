namespace Tembra.Games.Challenge.Game355;

/// <summary>Every option has a frog, which dims and comes back with it. The water ripples while a question is open.</summary>
public sealed class Game_355_ChallengeControllerOverride : ChallengeController
{
    private const float Dimmed = 0.5f;
    private const double FrogFadeTime = 0.5;
    private const double OptionFadeTime = 0.25;

    public required SceneObject[] ripple;

    /// <summary>By option id, which counts from 1.</summary>
    public required SceneObject[] Frog;

    public void RippleOn() => Array.ForEach(ripple, ring => ring.Active = true);

    public void RippleOff() => Array.ForEach(ripple, ring => ring.Active = false);

    public void FadeCorrectOptionSprite() => ClearCorrectOptions(OptionFadeTime);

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

    protected override void OnCorrect(Answer answer) => answer.Object.Part(OptionPart.Mark).Active = true;

    protected override void FadeWrongAnswer(Answer answer)
    {
        if (StaticGameValues.ShouldWrongAnswerFade && !Rules.IsCheckUp)
            Fade(Frog[answer.Data.optionId - 1], Dimmed, FrogFadeTime);
        base.FadeWrongAnswer(answer);
    }

    protected override void BringOptionsBack()
    {
        if (effectManagerInstance.shouldWrongAnswerShowBack)
            FadeEach(Frog, 1, FrogFadeTime);
        base.BringOptionsBack();
    }

    protected override void FadeCorrectOptions()
    {
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            ClearCorrectOptions(FadeSpeed);
    }

    private void ClearCorrectOptions(double seconds)
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            option.interactionObject.Part(OptionPart.Mark).Active = false;
            FadeOutOptionSprites(option, seconds, 0);
        }
    }
}
