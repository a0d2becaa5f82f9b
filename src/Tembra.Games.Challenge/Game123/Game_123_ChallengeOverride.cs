namespace Tembra.Games.Challenge.Game123;

/// <summary>A right tap is marked until its feedback ends and makes the avatar smile. Wrong taps never end a challenge.</summary>
public sealed class Game_123_ChallengeOverride : ChallengeController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            CelebrationTrigger = "Av_F_Happy",
        };

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        foreach (var option in Options)
            option.interactionObject.Part(OptionPart.Mark).Active = false;
    }

    protected override void OnCorrect(Answer answer) => answer.Object.Part(OptionPart.Mark).Active = true;
}
