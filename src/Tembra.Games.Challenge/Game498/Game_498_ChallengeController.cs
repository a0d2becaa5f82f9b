namespace Tembra.Games.Challenge.Game498;

/// <summary>
/// The child fills a basket and then presses the green button. A wrong item flies back, and a press that comes too
/// early is a wrong answer as well.
/// </summary>
public sealed class Game_498_ChallengeController : GreenButtonController
{
    private const double ButtonBeat = 0.5;
    private const double FlightTime = 0.7;

    /// <summary>The moment that introduces the green button in challenge 1.</summary>
    public required double greenButtonActivationTime;

    private bool isGreenButtonActive;

    public bool HasPackedAll => IsSolved;

    protected override bool CanSubmit => isGreenButtonActive;
    protected override bool IsSolved => correctAnsGivenForCurrentChallenge >= Rules.totalCorrectOptionsInEachChallenge;
    protected override double UnsolvedTime =>
        Options.First(option => option.IsCorrect).interactionOptionData.interactionTimeOnTimeline;
    public override PlayRules PlayRules { get; } =
        GreenButtonRules with
        {
            GivesUpOnDrops = true,
            ThirdWrongAnswer = GiveUpRule.TimedOut,
        };

    protected override void OnChallengeStarting(int challenge) => isGreenButtonActive = false;

    /// <summary>The button counts as the option after the last item.</summary>
    protected override int AnswerNumber(bool isSolved) => Options.Count + 1;

    /// <summary>An item in the basket is no answer yet: nothing is recorded, and the challenge stays open.</summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        ShowFrontAvatar();
        correctAnsGivenForCurrentChallenge++;
        FadeWrongOptions(IsSolved);
    }

    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.spriteObject!.Position,
            withScaling: false,
            _ => Land(answer)
        );

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (!isGreenButtonActive)
            await BringUpGreenButton();
        WaitForAnswer();
    }

    protected override void CallCorrectAns()
    {
        Celebrate();
        base.CallCorrectAns();
    }

    protected override void TakeBackMistakes() => ShowSideAvatar();

    /// <summary>The items that are missing fly into the basket.</summary>
    protected override async Task ShowAnswer()
    {
        ShowRightOptions();
        foreach (var option in Options.Where(option => option is { IsCorrect: true, tappedOnce: false }))
        {
            var (home, placed) = (option.interactionObject.Position, option.targetObjData[0].spriteObject!);
            TransformAnimation.Fly(
                option.interactionObject,
                placed.Position,
                withScaling: false,
                item => (item.Position, item.Active, placed.Active) = (home, false, true)
            );
            await WaitForSecondAsync(FlightTime);
        }
    }

    /// <summary>
    /// Input stays closed meanwhile, since the jump at its end would cut off the feedback of an answer.
    /// </summary>
    private async Task BringUpGreenButton()
    {
        if (ChallengeId == 1)
        {
            JumpToSpecificTime(greenButtonActivationTime);
            await WaitForSecondAsync(ButtonBeat);
        }
        PauseTimeline();
        isGreenButtonActive = true;
        await WaitForSecondAsync(ButtonBeat);
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
        AcceptOptionInput();
    }
}
