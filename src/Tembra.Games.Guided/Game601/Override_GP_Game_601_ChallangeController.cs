namespace Tembra.Games.Guided.Game601;

/// <summary>The two groups of one challenge.</summary>
public sealed record SeaShells(SceneObject[] BlueSeaShells, SceneObject[] PurpleSeaShells);

/// <summary>What each box shows in one challenge.</summary>
public sealed record NumberInEquation(SceneObject[] NumberInsideEquation);

/// <summary>One challenge's prompts, by the number of boxes filled. The last asks for the green button.</summary>
public sealed record JumpTimings(double[] RepeatPromptTime);

/// <summary>
/// The child fills the boxes of a sum one at a time from a chart of numbers, and then presses the green button, which
/// is each challenge's last option. Three wrong drops fill a box.
/// </summary>
public sealed class Override_GP_Game_601_ChallangeController : GuidedDragController
{
    public const int GuidedChallenge = 2;
    public const int ChartLength = 21;
    public const float Dim = 0.3f;
    private const double SlowFade = 0.25;
    private const double QuickFade = 0.1;

    /// <summary>By box: the numbers that the chart lights in the guided challenge.</summary>
    public static readonly int[] GuidedNumbers = [9, 8, 17];

    /// <summary>By box: the options that fill it after three wrong drops.</summary>
    public static readonly int[] FillingOptions = [14, 2, 16];

    /// <summary>The chart: a card for each number from zero on, and then their numerals.</summary>
    public required SceneObject[] frameWithNumbers;

    /// <summary>The boxes of the sum.</summary>
    public required SceneObject[] frames;

    // By challenge.
    public required SeaShells[] seaShells;
    public required NumberInEquation[] numberInEquation;
    public required JumpTimings[] jumpTimings;

    public required SceneObject greenButton;
    public required Sprite yellowButtonSprite;
    public required Poof poofObject;

    /// <summary>The guided challenge's hint is running, or has been forestalled by a pick-up.</summary>
    private bool pulsingOption;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 0,
            JudgesEveryRelease = true,
            Mouths = Mouths.BySignal,
        };

    protected override bool GivesUp => wrongAnsGivenCount == WrongAnswerLimit;
    protected override bool MistakesEndChallenge => false;

    private int Filled => correctAnsGivenForCurrentChallenge;
    private bool IsGuided => ChallengeId == GuidedChallenge;
    private OptionDataContainer NextTile => Options[IsGuided ? Filled : FillingOptions[Filled]];
    private SeaShells Shells => seaShells[ChallengeId - 1];
    private SceneObject[] Numbers => numberInEquation[ChallengeId - 1].NumberInsideEquation;
    private IEnumerable<OptionDataContainer> Tiles => Options.SkipLast(1);

    /// <summary>Opens the next box, and lights the shells and numbers that belong to it.</summary>
    public void FrameNumberActivation()
    {
        FadeTiles(0);
        StopAllSeaShellWiggle();
        if (HasAllCorrectAnswers)
            return;
        LightShells(Shells.BlueSeaShells, Filled != 1);
        LightShells(Shells.PurpleSeaShells, Filled != 0);
        var showsWholeSum = Filled == frames.Length - 1 && !IsGuided;
        foreach (var (box, frame) in frames.Index())
        {
            frame.Require<Collider>().Enabled = box == Filled;
            Fade(frame, box == Filled || showsWholeSum ? 1 : Dim, QuickFade);
            Fade(
                Numbers[box],
                box >= Filled ? 0
                    : showsWholeSum ? 1
                    : Dim,
                SlowFade
            );
        }
        foreach (var (entry, thing) in frameWithNumbers.Index())
            Fade(thing, !IsGuided || entry % ChartLength == GuidedNumbers[Filled] ? 1 : Dim, QuickFade);
        if (IsGuided)
            OptionObject(Filled).Require<Collider>().Enabled = true;
    }

    /// <summary>Puts a number into the open box. The last one lights the green button.</summary>
    public void FillBox(Sprite? number)
    {
        var shown = Numbers[correctAnsGivenForCurrentChallenge++].Picture();
        (shown.Sprite, shown.Alpha) = (number, 1);
        hostTouchCount = wrongAnsGivenCount = 0;
        if (IsGuided || HasAllCorrectAnswers)
            ManageOptionColliderActivation(false);
        if (!HasAllCorrectAnswers)
            return;
        FadeAll([greenButton, .. Numbers, .. Shells.BlueSeaShells, .. Shells.PurpleSeaShells], 1);
        FadeEquation(1);
        FadeFrameNumber(Dim);
        SetShellColliders([.. Shells.BlueSeaShells, .. Shells.PurpleSeaShells], false);
        greenButton.Require<Collider>().Enabled = true;
    }

    public void FadeFrameNumber(float FadeValue) => FadeAll(frameWithNumbers, FadeValue);

    public void FadeEquation(float FadeValue) => FadeAll(frames, FadeValue);

    public void PulseOption()
    {
        if (!pulsingOption)
            PulseChart(pulsingOption = true);
    }

    public void StopPulseOption()
    {
        pulsingOption = !pulsingOption;
        PulseChart(false);
    }

    public void GreenButtonpulse() => greenButton.Parent!.Pulse(true);

    public void StopGreenButtonpulse() => greenButton.Parent!.Pulse(false);

    protected override double PromptTime => jumpTimings[ChallengeId - 1].RepeatPromptTime[Filled];

    /// <summary>The tiles are seen only while they are held, and the green button is lit only by a full sum.</summary>
    protected override void BringOptionsBack()
    {
        FadeTiles(QuickFade);
        CallOptionVisibilityDelegate();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        pulsingOption = false;
        SetShellColliders([.. Shells.BlueSeaShells, .. Shells.PurpleSeaShells], false);
        ManageOptionColliderActivation(!IsGuided);
        greenButton.Require<Collider>().Enabled = false;
        Fade(greenButton, Dim, SlowFade);
    }

    protected override void Demonstrate(int option)
    {
        Run(GreenButtonEffect);
        CheckForCorrectAnswer(option);
    }

    /// <summary>The green button, which is always right and is not recorded.</summary>
    protected override void ScoreCorrectTap(Answer answer)
    {
        StopGreenButtonpulse();
        PlayRewardAt(answer.Object.Position);
        Celebrate();
        base.CountCorrectAnswer(answer);
    }

    /// <summary>A tile counts as it lands, and never completes the challenge.</summary>
    protected override void CountCorrectAnswer(Answer answer) { }

    protected override void CarryToTarget(Answer answer) =>
        TransformAnimation.Fly(answer.Object, frames[Filled].Position, withScaling: false, _ => Land(answer));

    protected override void FillTarget(Answer answer)
    {
        FillBox(answer.Object.Picture().Sprite);
        answer.Object.Picture().Alpha = 0;
    }

    protected override Task MissTargets(Answer answer)
    {
        PoofOptions(answer.Object);
        return Task.CompletedTask;
    }

    protected override void OnAnswer(Answer answer) => timeLineControllerInstance.Pause();

    protected override double WrongDropTime(Answer answer) => Times.challangeFailedPromptTime;

    protected override async Task OnThirdMistake()
    {
        FadeTiles(0);
        var tile = NextTile;
        FillBox(tile.interactionObject.Picture().Sprite);
        await WaitForSecondAsync(WrongDropDelay);
        JumpToSpecificTime(tile.interactionOptionData.interactionTimeOnTimeline);
    }

    protected override void OnLost(int challenge)
    {
        StopGreenButtonpulse();
        StopAllSeaShellWiggle();
    }

    /// <summary>The whole sum is seen while it is explained.</summary>
    protected override async Task ShowAnswer()
    {
        while (Filled < frames.Length)
            FillBox(NextTile.interactionObject.Picture().Sprite);
        greenButton.Require<Collider>().Enabled = false;
        await WaitForSecondAsync(SlowFade);
    }

    private void PoofOptions(SceneObject optionObj)
    {
        poofObject.PlayAt(optionObj.Position);
        optionObj.Picture().Alpha = 0;
        ArriveHome(optionObj, reopenInput: true);
    }

    private async Task GreenButtonEffect()
    {
        const double DipTime = 0.2,
            DownTime = 0.3;
        const float Dipped = 0.8f;
        var picture = greenButton.Picture();
        (var green, picture.Sprite) = (picture.Sprite, yellowButtonSprite);
        await VisualEffetManager.ScaleObject(greenButton, DipTime, Dipped, Dipped);
        _ = VisualEffetManager.ScaleObject(greenButton, DipTime, 1, 1);
        await WaitForSecondAsync(DownTime);
        picture.Sprite = green;
        Fade(picture, Dim, SlowFade);
    }

    private void PulseChart(bool isOn)
    {
        if (IsGuided && !HasAllCorrectAnswers)
            frameWithNumbers[ChartLength + GuidedNumbers[Filled]].Pulse(isOn);
    }

    private void StopAllSeaShellWiggle()
    {
        foreach (var shell in Shells.BlueSeaShells.Concat(Shells.PurpleSeaShells))
            shell.Require<GP_Game_601_SeaShell_Interaction>().StopCoroutineAndResetRotation();
    }

    private void LightShells(SceneObject[] shells, bool isLit)
    {
        FadeAll(shells, isLit ? 1 : Dim);
        SetShellColliders(shells, isLit);
    }

    private static void SetShellColliders(SceneObject[] shells, bool areOn) =>
        Array.ForEach(shells, shell => shell.Require<Collider>().Enabled = areOn);

    private void FadeTiles(double seconds)
    {
        foreach (var tile in Tiles)
            Fade(tile.interactionObject, 0, seconds);
    }

    private void FadeAll(SceneObject[] things, float alpha) =>
        Array.ForEach(things, thing => Fade(thing, alpha, SlowFade));
}
