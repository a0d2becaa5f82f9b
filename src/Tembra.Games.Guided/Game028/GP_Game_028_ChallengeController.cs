namespace Tembra.Games.Guided.Game028;

/// <summary>Every right drop fills the next slot of a row, and the option takes the slot's size on its way.</summary>
public sealed class GP_Game_028_ChallengeController : GuidedDragController
{
    private const double FlightTime = 0.5;

    /// <summary>The slot that is filled next.</summary>
    private int latestOccupiedPos;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            RecordsDropTwice = true,
            DemoOption = 0,
        };

    protected override int DemoHeadStart => Math.Max(0, Rules.totalCorrectOptionsInEachChallenge - 1);

    protected override void OnChallengeStarting(int challenge) => latestOccupiedPos = 0;

    protected override void FillTarget(Answer answer)
    {
        var slot = answer.Option.targetObjData.ElementAtOrDefault(latestOccupiedPos++)?.spriteObject;
        slot?.Active = true;
        slot?.Get<SpriteRenderer>()?.Sprite = answer.Object.Get<SpriteRenderer>()?.Sprite;
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (!HasAllCorrectAnswers)
        {
            WaitForAnswer();
            return;
        }
        await base.FollowUpDrop(answer);
        sparkle?.Play();
    }

    /// <summary>They fly to the slots that are still free.</summary>
    protected override async Task ShowAnswer()
    {
        ShowRightOptions();
        foreach (var (index, option) in Options.Index())
        {
            if (option is not { IsCorrect: true, tappedOnce: false })
                continue;
            var shown = TapAnswer(index, isCorrect: true);
            await shown.Object.MoveTo(option.targetObjData[latestOccupiedPos].spriteObject!.Position, FlightTime);
            FillTarget(shown);
            shown.Object.Active = false;
        }
    }

    /// <summary>What lies in the slots leaves with its round, and stays after the last one.</summary>
    protected override void ClearOptions() => FadeAllOptions(SkipFadeTime);

    protected override void CarryToTarget(Answer answer)
    {
        var slot = answer.Option.targetObjData[latestOccupiedPos].spriteObject!;
        GlideAndLand(answer, slot.Position, slot.Scale);
    }
}
