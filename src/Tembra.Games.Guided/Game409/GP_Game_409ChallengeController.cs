namespace Tembra.Games.Guided.Game409;

/// <summary>A card game whose correction waits until the wrong card has stopped wiggling.</summary>
public sealed class GP_Game_409ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.BySignal,
            RefreshesOptionsAtEnd = true,
        };

    protected override async Task AfterTapScored(Answer answer)
    {
        if (answer.IsCorrect || wrongAnsGivenCount >= WrongAnswerLimit)
            return;
        WiggleWrongAnswer(answer);
        await WaitForSecondAsync(PlayRules.WiggleTime);
    }
}
