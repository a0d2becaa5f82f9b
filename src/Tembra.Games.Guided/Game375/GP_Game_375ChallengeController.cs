namespace Tembra.Games.Guided.Game375;

/// <summary>The fruits of one challenge.</summary>
public sealed record OppData(IReadOnlyList<SpriteRenderer> fruitSpriteRenderers);

/// <summary>Each challenge has fruits of its own. In challenge 3 the child may answer again while a correction plays.</summary>
public sealed class GP_Game_375ChallengeController : GuidedTapController
{
    private const int OpenChallengeId = 3;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<OppData> oppData;

    protected override Mouths Mouths => Mouths.BySignal;
    protected override Cheer Cheer => Cheer.Plain | Cheer.Mark;
    protected override Reset Reset => Reset.HideMarks;
    protected override WrongWiggle WrongWiggle => WrongWiggle.FirstTwo;
    protected override bool RaisesMusicForDemonstration => false;
    protected override bool RefreshesOptionsAtEnd => true;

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

    protected override void OnSkip(int challenge) =>
        FadeEach(oppData[challenge - 1].fruitSpriteRenderers, 0, SkipFadeTime);
}
