namespace Tembra.Games.Guided.Game211;

/// <summary>One slot of the row.</summary>
public sealed class ObjData(SceneObject obj)
{
    public readonly SceneObject obj = obj;
    public readonly Vector2 initPos = obj.Position;
    public bool isOccupied;
}

/// <summary>One challenge's row in filling order, and the length that it should have.</summary>
public sealed record DragDropData(int correctObjCount, ObjData[] objDatas);

/// <summary>The child builds a row of shapes from a pile, and the one option says whether it is long enough.</summary>
public sealed class GP_Game_211ChallengeController : GuidedController
{
    public const int RockingChallenge = 3;

    private const float HintAlpha = 0.5f;

    /// <summary>The shape on top of the pile, which the child carries.</summary>
    public required SpriteRenderer dragObjSR;

    public required AudioClip placedAudio;
    public required AudioClip pickUpAudio;

    /// <summary>A shape that is let go over it goes back to the pile.</summary>
    public required Collider lowerPileCollider;

    // By challenge.
    public required DragDropData[] dragDropDatas;

    /// <summary>Show how long the row should be, after a mistake in the hinted challenge.</summary>
    public required SpriteRenderer[] opp3IncorrectSRs;

    private bool incorrectFinished = true;
    private Vector2 pileTop;

    public int CorrectDragCount => Row.Count(slot => slot.isOccupied);

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = GiveUpRule.Passed with { Record = GiveUpRecord.UnderChallenge },
        };

    private ObjData[] Row => dragDropDatas[ChallengeId - 1].objDatas;

    /// <summary>The carried shape has been let go: it joins the row, or else returns.</summary>
    public void AddShape()
    {
        SetVariablesBeforeAnswerCheck();
        var shape = dragObjSR.Owner;
        var slot = shape.Require<Collider>().IsTouching(lowerPileCollider)
            ? null
            : Array.Find(Row, slot => !slot.isOccupied);
        TransformAnimation.Fly(
            shape,
            slot?.initPos ?? pileTop,
            withScaling: false,
            _ =>
            {
                shape.Position = pileTop;
                AcceptOptionInput();
                if (slot is null)
                    return;
                (slot.isOccupied, slot.obj.Active, slot.obj.Position) = (true, true, slot.initPos);
                audioManagerInstance.PlayAudioClip(placedAudio);
            }
        );
    }

    /// <summary>Sends a shape of the row back to the pile.</summary>
    public void RemoveShape(SceneObject shape)
    {
        var slot = Array.Find(Row, slot => slot.obj == shape)!;
        slot.isOccupied = false;
        TransformAnimation.Fly(
            slot.obj,
            pileTop,
            withScaling: false,
            shape =>
            {
                // The slot may have been filled again meanwhile.
                (shape.Position, shape.Active) = (slot.initPos, slot.isOccupied);
                if (incorrectFinished)
                    audioManagerInstance.PlayAudioClip(pickUpAudio);
            }
        );
    }

    /// <summary>A wrong answer is recorded under the challenge's own number.</summary>
    public override void RecordAnswer(Answer answer)
    {
        if (answer.IsCorrect)
            base.RecordAnswer(answer);
        else
            QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, $"{answer.Index + 1}");
    }

    protected override void OnMistakeExplained(int challenge) => incorrectFinished = true;

    protected override void OnChallengeStarting(int challenge)
    {
        if (challenge == 1)
            pileTop = dragObjSR.Owner.Position;
        incorrectFinished = true;
    }

    protected override bool IsCorrectTap(int index) =>
        IsDemonstrating || CorrectDragCount == dragDropDatas[ChallengeId - 1].correctObjCount;

    /// <summary>The row itself twinkles. More stars would only confuse who counts it.</summary>
    protected override void SparkleFor(Answer answer) { }

    protected override void OnWrong(Answer answer)
    {
        incorrectFinished = false;
        if (ChallengeId == RockingChallenge)
            FadeEach(opp3IncorrectSRs, HintAlpha);
        foreach (var slot in Row.Where(slot => slot.isOccupied))
            RemoveShape(slot.obj);
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? base.FeedbackTime(answer) : answer.Data.overrideQuestionTimeOnTimeline;

    /// <summary>Lays the row as long as it should be.</summary>
    protected override Task ShowAnswer()
    {
        var length = dragDropDatas[ChallengeId - 1].correctObjCount;
        foreach (var (place, slot) in Row.Index())
            (slot.isOccupied, slot.obj.Active, slot.obj.Position) = (place < length, place < length, slot.initPos);
        return base.ShowAnswer();
    }
}

/// <summary>The shape on top of the pile.</summary>
public sealed class GP_Game_211InteractionManager : LoosePiece
{
    private bool isOnItsWay;

    public override bool CanBeDragged => StaticGameValues.CanClickGameOptions;

    private GP_Game_211ChallengeController gp211CC => field ??= World.Find<GP_Game_211ChallengeController>()!;

    protected override bool Deliver()
    {
        gp211CC.AddShape();
        isOnItsWay = true;
        return false;
    }

    protected override void GoBack()
    {
        if (!isOnItsWay)
            base.GoBack();
        isOnItsWay = false;
    }
}
