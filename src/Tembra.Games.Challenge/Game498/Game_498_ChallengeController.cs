namespace Tembra.Games.Challenge.Game498;

/// <summary>
/// The child fills a basket and then presses the green button. A wrong item flies back, and a press that comes too
/// early is a wrong answer as well.
/// </summary>
public sealed class Game_498_ChallengeController : GreenButtonController
{
    public const double ButtonBeat = 0.5;
    private const double FlightTime = 0.7;

    /// <summary>The moment that introduces the green button in challenge 1.</summary>
    public required double greenButtonActivationTime;

    /// <summary>The section that tells how a thing gets into the basket.</summary>
    public required double howToCarryTime;

    private bool isGreenButtonActive;

    /// <summary>
    /// The timeline's jumps as the child last touched what is missing, unless something has been carried since. She has
    /// found it, so she is told how to carry it, and not that it is missing.
    /// </summary>
    private int? jumpsAtTouch;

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

    protected override void OnCreate()
    {
        base.OnCreate();
        greenButton.Tapped = HandIn;
    }

    public override void StartChallenge()
    {
        (isGreenButtonActive, jumpsAtTouch) = (false, null);
        base.StartChallenge();
    }

    /// <summary>The button counts as the option after the last item.</summary>
    protected override int AnswerNumber(bool isSolved) => Options.Count + 1;

    protected override void OnAnswer(Answer answer) => jumpsAtTouch = null;

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        if (
            Options.Any(missing =>
                missing is { IsCorrect: true, tappedOnce: false } && missing.interactionObject == option
            )
        )
            jumpsAtTouch = timeLineControllerInstance.Jumps;
    }

    /// <summary>What has been said since she touched it may have told her already.</summary>
    protected override void PlayIdlePrompt()
    {
        if (jumpsAtTouch == timeLineControllerInstance.Jumps)
            JumpToSpecificTime(howToCarryTime);
        else
            base.PlayIdlePrompt();
    }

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

    protected override Task FollowUpDrop(Answer answer)
    {
        WaitForAnswer();
        return correctAnsGivenForCurrentChallenge == 1 ? BringUpGreenButton() : Task.CompletedTask;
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

    private void HandIn()
    {
        if (jumpsAtTouch is null)
            CheckForCorrectAnswer();
        else
            JumpToSpecificTime(howToCarryTime);
    }

    /// <summary>The child may go on packing meanwhile, and what she hears of that is not cut off.</summary>
    private async Task BringUpGreenButton()
    {
        if (ChallengeId == 1)
            JumpToSpecificTime(greenButtonActivationTime);
        var jumps = timeLineControllerInstance.Jumps;
        if (ChallengeId == 1)
            await WaitForSecondAsync(ButtonBeat);
        isGreenButtonActive = true;
        if (timeLineControllerInstance.Jumps == jumps && !challengeCompleted)
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
    }
}
