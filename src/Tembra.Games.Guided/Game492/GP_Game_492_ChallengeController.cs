namespace Tembra.Games.Guided.Game492;

/// <summary>
/// Two numbers and a sign are dragged into three slots. A number finds its own slot, whichever it is dropped on.
/// </summary>
public sealed class GP_Game_492_ChallengeController : GuidedDragController
{
    private const int MiddleSlot = 1;
    private const double FastFade = 0.1;

    /// <summary>The slots, each with a figure of what fills it.</summary>
    public required SceneObject[] collidingObjectsmanual;

    /// <summary>By challenge.</summary>
    public required GameObjectsToFade[] gameObjectsToFade;
    public required SceneObject[] interactiveobj;

    /// <summary>The option that the demonstration drops next.</summary>
    private int answerId;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            DemonstrationLands = true,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
            SkipFadeTime = 0.5,
        };
    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;

    public void OnChallengeEnd()
    {
        foreach (var slot in collidingObjectsmanual)
            Fade(slot.Figure(), 0);
    }

    public void OnInteractionChange() => Array.ForEach(interactiveobj, thing => thing.Scale = Vector2.Zero);

    protected override void OnChallengeStarting(int challenge)
    {
        answerId = 0;
        foreach (var (slot, sprite) in collidingObjectsmanual.Zip(gameObjectsToFade[challenge - 1].objectsTofade))
        {
            slot.Require<Collider>().Enabled = !IsDemonstrating;
            slot.Picture().Alpha = 1;
            slot.Figure().Unseen().Picture().Sprite = sprite;
        }
    }

    /// <summary>Each end of the question drops one more option.</summary>
    protected override void Demonstrate(int option)
    {
        if (answerId == collidingObjectsmanual.Length)
            return;
        Log.Info($"Log :: answerID {OptionObject(answerId).Name}");
        base.Demonstrate(answerId++);
    }

    protected override void CarryToTarget(Answer answer)
    {
        var slot = (ChallengeId, answer.Index) switch
        {
            (2, 0) or (3, 1) => answer.Option.targetObjData[0],
            (2, 1) or (3, 2) => answer.Option.targetObjData[^1],
            _ => answer.Target!,
        };
        if (IsDemonstrating)
            Land(answer);
        else
            TransformAnimation.Fly(
                answer.Object,
                slot.targetObject!.Position,
                withScaling: false,
                _ => Land(answer with { Target = slot })
            );
        if (challengeCompleted)
            PlayRewardAt(collidingObjectsmanual[MiddleSlot].Position);
    }

    /// <summary>The dashed frame goes, or its corners would show behind the block.</summary>
    protected override void FillTarget(Answer answer)
    {
        Fade(answer.Target!.targetObject, 0, FastFade);
        Fade(answer.Target.spriteObject, 1, FastFade);
    }

    protected override Task FollowUpDrop(Answer answer)
    {
        if (HasAllCorrectAnswers || IsDemonstrating)
            return base.FollowUpDrop(answer);
        PauseTimeline();
        WaitForAnswer();
        return Task.CompletedTask;
    }

    protected override void OnChallengeEnding(int challenge) => OnChallengeEnd();

    /// <summary>What the slots of one challenge show once they are filled.</summary>
    public sealed record GameObjectsToFade(Sprite[] objectsTofade);
}

public sealed class GP_Game_492_KeyBoardAccessibilityManager : StageKeyboard;
