namespace Tembra.Games.Guided.Game028;

/// <summary>
/// Every option lists the slots of a row in filling order. Each right drop takes the next slot's size on its way and puts
/// its picture there, and only the last one plays the feedback.
/// </summary>
public sealed class GP_Game_028_ChallengeController : GuidedDragController
{
    /// <summary>The slot that is filled next.</summary>
    private int latestOccupiedPos;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            DemoOption = 0,
            RaisesMusicForDemonstration = false,
            RecordsDropTwice = true,
        };

    protected override int DemoHeadStart => Math.Max(0, Rules.totalCorrectOptionsInEachChallenge - 1);

    public override void StartChallenge()
    {
        latestOccupiedPos = 0;
        base.StartChallenge();
    }

    public override void CorrectAnswerFinished()
    {
        FadeOutRightAns();
        sparkle?.Owner.Active = false;
        base.CorrectAnswerFinished();
    }

    protected override void CarryToTarget(Answer answer)
    {
        if (
            StaticGameValues.ShouldCorrectObjMoveToTarget
            && answer.Option.targetObjData[latestOccupiedPos].spriteObject is { } slot
        )
            GlideAndLand(answer, slot.Position, slot.Scale);
        else
            Land(answer);
    }

    protected override void FillTarget(Answer answer)
    {
        var slot = answer.Option.targetObjData.ElementAtOrDefault(latestOccupiedPos++)?.spriteObject;
        slot?.Active = true;
        if (slot?.Get<SpriteRenderer>() is not { } picture)
            return;
        picture.Sprite = answer.Object.Get<SpriteRenderer>()?.Sprite;
        picture.Alpha = 1;
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (!HasAllCorrectAnswers)
        {
            WaitForAnswer();
            return;
        }
        await base.FollowUpDrop(answer);
        sparkle?.Owner.Active = true;
        sparkle?.Play();
    }
}
