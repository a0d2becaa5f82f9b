namespace Tembra.Games.Guided.Game375;

/// <summary>In challenge 3 the child may answer again while a correction plays.</summary>
public sealed class GP_Game_375ChallengeController : GuidedController
{
    private const int OpenChallengeId = 3;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Plain | Cheer.Mark,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAtEnd = true,
        };

    public void WiggleOption(int optionId) => OptionWiggle(optionId);

    public void FadeAwayCorrectOption() => FadeOutOptionSprites(Options[ansId], FadeSpeed, 0);

    protected override void OnChallengeStarting(int challenge) => ShowSpriteImmediately(0);

    // Not before the correction has begun, or it would cut into the feedback of a quick second answer.
    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        if (!answer.IsCorrect && ChallengeId == OpenChallengeId && wrongAnsGivenCount < WrongAnswerLimit)
            AcceptOptionInput();
    }
}
