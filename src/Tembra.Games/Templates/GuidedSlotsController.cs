namespace Tembra.Games.Templates;

/// <summary>
/// A guided drag game with a row of slots, which every option lists in filling order: each right drop puts its
/// picture into the next slot, and only the last one plays the feedback.
/// </summary>
public class GuidedSlotsController : GuidedDragController
{
    /// <summary>The slot that is filled next.</summary>
    protected int latestOccupiedPos;

    protected static readonly PlayRules GuidedSlotsRules = PlayRules.GuidedDrag with
    {
        RaisesMusicForDemonstration = false,
        RecordsDropTwice = true,
    };

    public override PlayRules PlayRules => GuidedSlotsRules;

    protected override int DemoHeadStart => Math.Max(0, Rules.totalCorrectOptionsInEachChallenge - 1);

    public override void StartChallenge()
    {
        latestOccupiedPos = 0;
        base.StartChallenge();
    }

    protected override void FillTarget(Answer answer)
    {
        var slot = answer.Option.targetObjData.ElementAtOrDefault(latestOccupiedPos++)?.spriteObject;
        slot?.Active = true;
        if (slot?.Get<SpriteRenderer>() is { } picture)
        {
            picture.Sprite = answer.Object.Get<SpriteRenderer>()?.Sprite;
            picture.Color = picture.Color.WithAlpha(1);
        }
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

    public override void CorrectAnswerFinished()
    {
        FadeOutRightAns();
        sparkle?.Owner.Active = false;
        base.CorrectAnswerFinished();
    }
}
