namespace Tembra.Games.Guided.Game207;

/// <summary>Wherever a right option is dropped, it flies to the first free slot. A skip fills a slot and is a success.</summary>
public sealed class GP_Game_207ChallengeController : GuidedDragController
{
    /// <summary>On the stage for the intro and the ending.</summary>
    public required SpriteRenderer[] introOptionFade;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.BySignal,
            WrongAnswers = WrongAnswerRule.AlwaysCounted,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false, Record = GiveUpRecord.UnderChallenge },
            DemonstrationLands = true,
            RaisesMusicForDemonstration = false,
        };

    protected override int DemoHeadStart => Rules.totalCorrectOptionsInEachChallenge - 1;

    private TargetObjData? FreeSlot =>
        Array.Find(Options[0].targetObjData, slot => slot is { isCorrectTarget: true, spriteObject.Active: false });

    public void IntroOptionFadeIn() => FadeEach(introOptionFade, 1);

    public void OutroOptionFadeOut() => FadeEach(introOptionFade, 0);

    public override void PlaySkipAnimation()
    {
        uniGameControllerInstance.successfullCompleteChallenges++;
        SetVariablesForSkipTime();
        CallOptionVisibilityDelegate();
        SkipAnimFinished();
    }

    protected override double WrongDropTime(Answer answer) => answer.Data.overrideQuestionTimeOnTimeline;

    protected override void CarryToTarget(Answer answer)
    {
        var placed = answer with { Target = FreeSlot };
        TransformAnimation.Fly(
            answer.Object,
            placed.Target!.targetObject!.Position,
            withScaling: false,
            _ => Land(placed)
        );
    }

    protected override void FillTarget(Answer answer)
    {
        var slot = answer.Target!.spriteObject!;
        (slot.Active, slot.Picture().Sprite) = (true, answer.Object.Picture().Sprite);
        SparkleAt(slot.Position);
    }

    /// <summary>The game shows a right answer in the slot, never the wrong one that was dropped last.</summary>
    protected override async Task OnThirdMistake()
    {
        audioManagerInstance.PlaySfxAudios(false);
        var index = Options.ToList().FindIndex(option => option is { IsCorrect: true, tappedOnce: false });
        var shown = TapAnswer(index, isCorrect: true) with { Target = FreeSlot };
        await shown.Object.MoveTo(shown.Target!.targetObject!.Position, FadeSpeed);
        FillTarget(shown);
        shown.Object.Active = false;
        await WaitForSecondAsync(PlayRules.ChallengeEndDelay);
        GiveUp(ThirdWrongAnswer);
    }
}

/// <summary>A fish. Of the slots that it touches, the nearest counts.</summary>
public sealed class GP_Game_207InteractionManager : GameOption<GP_Game_207ChallengeController>;
