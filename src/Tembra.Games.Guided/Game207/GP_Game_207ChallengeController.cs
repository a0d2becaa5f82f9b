namespace Tembra.Games.Guided.Game207;

/// <summary>
/// A right option that is dropped on a full slot flies to the first free one. A skip fills a slot and is a success.
/// </summary>
public sealed class GP_Game_207ChallengeController : GuidedDragController
{
    /// <summary>On the stage for the ending.</summary>
    public required SpriteRenderer[] introOptionFade;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = GiveUpRule.Passed with { Record = GiveUpRecord.UnderChallenge },
            DemonstrationLands = true,
        };

    protected override int DemoHeadStart => Rules.totalCorrectOptionsInEachChallenge - 1;

    private TargetObjData? FreeSlot =>
        Array.Find(Options[0].targetObjData, slot => slot is { isCorrectTarget: true, spriteObject.Active: false });

    public void IntroOptionFadeIn() => FadeEach(introOptionFade, 1);

    protected override double WrongDropTime(Answer answer) => answer.Data.overrideQuestionTimeOnTimeline;

    protected override void CarryToTarget(Answer answer)
    {
        var placed = answer.Target is { spriteObject.Active: false } ? answer : answer with { Target = FreeSlot };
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
        if (!IsLost)
            SparkleAt(slot.Position);
    }

    /// <summary>The right fish that are missing swim to the free slots.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var (index, option) in Options.Index())
        {
            if (option is not { IsCorrect: true, tappedOnce: false } || FreeSlot is not { } slot)
                continue;
            var (shown, home) = (
                TapAnswer(index, isCorrect: true) with
                {
                    Target = slot,
                },
                option.interactionObject.Position
            );
            await shown.Object.MoveTo(slot.targetObject!.Position, FadeSpeed);
            FillTarget(shown);
            (shown.Object.Active, shown.Object.Position) = (false, home);
        }
    }
}

/// <summary>A fish. Of the slots that it touches, the nearest counts.</summary>
public sealed class GP_Game_207InteractionManager : GameOption<GP_Game_207ChallengeController>;
