namespace Tembra.Games.Guided.Game028;

/// <summary>Every right drop fills the nearest free slot of a row, and the option takes the slot's size on its way.</summary>
public sealed class GP_Game_028_ChallengeController : GuidedDragController
{
    private const double FlightTime = 0.5;

    /// <summary>By option, the slot that it fills or is on its way to.</summary>
    private readonly Dictionary<int, SceneObject> slots = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            RecordsDropTwice = true,
            DemoOption = 0,
        };

    protected override int DemoHeadStart => Math.Max(0, Rules.totalCorrectOptionsInEachChallenge - 1);

    protected override void OnChallengeStarting(int challenge) => slots.Clear();

    protected override void FillTarget(Answer answer)
    {
        var slot = SlotFor(answer);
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
            await shown.Object.MoveTo(SlotFor(shown)!.Position, FlightTime);
            FillTarget(shown);
            shown.Object.Active = false;
        }
    }

    /// <summary>What lies in the slots leaves with its round, and stays after the last one.</summary>
    protected override void ClearOptions() => FadeAllOptions(SkipFadeTime);

    protected override void CarryToTarget(Answer answer)
    {
        if (StaticGameValues.ShouldCorrectObjMoveToTarget && SlotFor(answer) is { } slot)
            GlideAndLand(answer, slot.Position, slot.Scale);
        else
            Land(answer);
    }

    private SceneObject? SlotFor(Answer answer)
    {
        if (slots.TryGetValue(answer.Index, out var own))
            return own;
        var nearest = answer
            .Option.targetObjData.Select(target => target.spriteObject)
            .OfType<SceneObject>()
            .Except(slots.Values)
            .MinBy(slot => Vector2.DistanceSquared(slot.Position, answer.Object.Position));
        if (nearest is not null)
            slots[answer.Index] = nearest;
        return nearest;
    }
}
