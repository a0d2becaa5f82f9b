namespace Tembra.Games.Challenge.Game589;

/// <summary>A right answer's feedback waits for its reward, and a wrong one is followed by the hint.</summary>
public sealed class Game_589_ChallangeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            WrongWiggle = WiggleMoment.AfterFollowUp,
            CorrectHold = PlayRules.UsualHold,
        };

    public void FadeInOption() => FadeInAllOptionSprites();

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        if (PromptsAfterWrongAnswer)
            return;
        PlayFailedOptionPrompt();
    }
}
