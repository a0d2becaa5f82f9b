namespace Tembra.Games.Challenge.Game1150;

/// <summary>
/// Zebras go into the barn and out again as the child likes, and the question comes by itself. Only in the first round,
/// and after a wrong answer, does it wait for the right number.
/// </summary>
public sealed class STDGame_150_OverrideChallengeController : ChallengeController
{
    private const double QuickFade = 0.25;
    private const double RevealDelay = 3;

    /// <summary>The running round, from 0, by which the game's own lists are read.</summary>
    public int opportunityCount;

    // By round.
    public required int[] zebraCount;
    public required int[] startingZebraStanding;
    public required double[] beforeDragPropmtTimings;
    public required double[] afterDragContinueTimings;

    public required SceneObject[] zebraInBarn;
    public required SceneObject[] zebraStanding;
    public required SceneObject tutorialHand;
    public int zebraDragged;
    public bool canDragZebra;
    public bool wrongOnce;

    /// <summary>The question is playing, and the zebras must not interrupt it.</summary>
    public bool isShowningOptions;

    private bool OptionsRevealed;
    private bool firstZebra = true;
    private int firstOpportunity;

    protected override bool HasActivity => ShouldDrag;
    private bool ShouldDrag => canDragZebra && !OptionsRevealed;
    private int Asked => zebraCount[opportunityCount];
    private int Herd => startingZebraStanding[opportunityCount];

    public void ZebraSetupForOpportunity()
    {
        foreach (var zebra in zebraInBarn.Concat(zebraStanding))
            zebra.Unseen().Hidden();
        foreach (var zebra in zebraStanding.Take(Herd))
            Show(zebra);
    }

    public void AllowZebraDrag()
    {
        canDragZebra = true;
        tutorialHand.Active = wrongOnce || opportunityCount == 0 || opportunityCount == firstOpportunity;
    }

    public void ResetZebraLineUp()
    {
        (canDragZebra, wrongOnce) = (false, true);
        Arrange(inBarn: 0);
    }

    /// <summary>Shows the number that was asked for, where the child has led in another.</summary>
    public void CorrectSetup()
    {
        if (zebraDragged != Asked)
            Arrange(Asked);
    }

    public void AfterOpportunityFinish()
    {
        opportunityCount++;
        (zebraDragged, canDragZebra, OptionsRevealed, wrongOnce, firstZebra) = (0, false, false, false, true);
        FadeEach(zebraStanding.Concat(zebraInBarn), 0, QuickFade);
    }

    public void DropZebraIntoBARN()
    {
        Count(1, zebraInBarn);
        tutorialHand.Active = false;
        if (firstZebra && opportunityCount != 0 && zebraDragged == Asked)
        {
            firstZebra = false;
            StartRoutine(ShowOptions);
        }
        if (zebraDragged != Asked || !(wrongOnce || opportunityCount == 0))
            return;
        (canDragZebra, OptionsRevealed) = (false, true);
        this.ContinueAt(afterDragContinueTimings[opportunityCount]);
    }

    public void TakeZebraFromBARN() => Count(-1, zebraStanding);

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        canDragZebra = false;
        base.CheckForCorrectAnswer(itemSeqId);
    }

    protected override void OnQuestionAsked(int challenge) => (isShowningOptions, OptionsRevealed) = (false, true);

    protected override void OnMistakeExplained(int challenge)
    {
        (zebraDragged, canDragZebra, OptionsRevealed, wrongOnce) = (0, true, false, true);
    }

    /// <summary>
    /// Nothing can be counted before the zebras are where they belong, so until then there is no answering.
    /// </summary>
    public override void PlayMessagePrompt()
    {
        if (ShouldDrag)
            CloseOptions();
        JumpToSpecificTime(ShouldDrag ? beforeDragPropmtTimings[opportunityCount] : Times.challangePromptTime);
    }

    protected override void OnStart()
    {
        base.OnStart();
        firstOpportunity = opportunityCount;
    }

    /// <summary>A zebra that was picked up now would stop the skip for good.</summary>
    protected override void OnLost(int challenge) => tutorialHand.Active = canDragZebra = false;

    private static void Show(SceneObject zebra) => (zebra.Picture().Color, zebra.Active) = (Color.White, true);

    private async Task ShowOptions()
    {
        await Delay(RevealDelay);
        (isShowningOptions, canDragZebra) = (true, false);
        CorrectSetup();
        (zebraDragged, OptionsRevealed) = (Asked, true);
        JumpToSpecificTime(afterDragContinueTimings[opportunityCount]);
    }

    private void Count(int step, SceneObject[] arrivesAmong)
    {
        zebraDragged += step;
        Show(arrivesAmong.First(zebra => !zebra.Active));
    }

    private void Arrange(int inBarn)
    {
        foreach (var (stall, zebra) in zebraInBarn.Index())
            (zebra.Picture().Color, zebra.Active) = (Color.White, stall < inBarn);
        foreach (var (place, zebra) in zebraStanding.Index())
        {
            zebra.Active |= place < Herd - inBarn;
            Fade(zebra, place < Herd - inBarn ? 1 : 0, QuickFade);
        }
    }
}
