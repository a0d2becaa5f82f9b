namespace Tembra.Games.Guided.Game348;

/// <summary>
/// Pictures are dragged onto the two rows of a graph: by the game in challenge 1, first by the game and then by the
/// child in challenge 2, and in challenge 3 by the child, for whom the right row changes after two drops.
/// </summary>
public sealed class GP_Game_348_ChallangeController : GuidedDragController
{
    /// <summary>The drops that fill the first row of challenges 2 and 3.</summary>
    public const int FirstRowDrops = 2;

    /// <summary>The target of challenge 3 that is right only until its first row is full.</summary>
    public const int FirstRowTarget = 8;
    private const int Shared = 2;
    private const int Alone = 3;
    private const int Zones = 2;
    private const int DemonstratedDrops = 4;
    private const double HandFadeTime = 0.5;
    private const double MarkFadeTime = 0.35;
    private const double ShownMoveTime = 0.6;

    /// <summary>Where the hand comes in.</summary>
    public required SceneObject tempObj;
    public required SceneObject graph;
    public required SceneObject qaroHand;
    public required SceneObject handPoof1;
    public required SceneObject handPoof2;
    public required ParticleEmitter sparkleBox1;
    public required ParticleEmitter sparkleBox2;

    /// <summary>
    /// The rows' labels in challenge 1, and again in challenge 3 with <see cref="opp3QuestionSprite"/>.
    /// </summary>
    public required SceneObject[] opp1GraphDataContainer;
    public required SceneObject[] opp2GraphDataContainer;
    public required Sprite[] opp3QuestionSprite;

    /// <summary>The question signals of this challenge so far.</summary>
    private int questionSignals;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.BySignal,
            DemonstrationLands = true,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
            RefreshesOptionsAfterCorrect = false,
        };
    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit;

    private bool IsChildsTurn => ChallengeId == Alone || (ChallengeId == Shared && questionSignals > FirstRowDrops);
    private bool HasQuestionChanged => ChallengeId == Alone && correctAnsGivenForCurrentChallenge >= FirstRowDrops;

    public override void FadeInAllOptions()
    {
        ShowSpriteImmediately(0);
        SceneObject[] marks = [graph, .. ChallengeId == Shared ? opp2GraphDataContainer : opp1GraphDataContainer];
        Array.ForEach(marks, mark => Fade(mark, 1, MarkFadeTime));
        if (ChallengeId != Shared)
            return;
        foreach (var (mark, next) in opp1GraphDataContainer.Zip(opp3QuestionSprite))
            mark.Unseen().Picture().Sprite = next;
    }

    public void NewPrompt() => PlayFailedOptionPrompt();

    protected override double PromptTime =>
        HasQuestionChanged ? Times.challangeFailedPromptTime : Times.challangePromptTime;

    protected override void OnChallengeStarting(int challenge) => questionSignals = 0;

    protected override void OpenChallenge(int challenge)
    {
        questionSignals++;
        if (!IsChildsTurn)
        {
            Demonstrate(questionSignals - 1);
            return;
        }
        if (challenge == Shared && !qaroHand.Active)
            BringHandIn();
        base.OpenChallenge(challenge);
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        // A prompt that played on would open the options again while this one is still in the air.
        if (IsChildsTurn)
            timeLineControllerInstance.Pause();
        base.ScoreCorrectDrop(answer);
        PlayCorrectAnimAccordingly();
    }

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void CarryToTarget(Answer answer)
    {
        var place = (IsChildsTurn ? SetOffOtherTargets(answer) : null) ?? answer.Target!.targetObject!;
        TransformAnimation.Fly(answer.Object, place.Position, withScaling: false, _ => Land(answer));
    }

    protected override void SettleOption(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        (answer.Object.Scale, answer.Object.Require<Collider>().Enabled) = (Vector2.One, false);
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        if (HasAllCorrectAnswers)
        {
            if (ChallengeId == Shared)
                PoofOutQaroHand();
            await base.FollowUpDrop(answer);
        }
        else if (ChallengeId == Alone && correctAnsGivenForCurrentChallenge == FirstRowDrops)
            ChangeDataForThirdOpp();
        else if (IsChildsTurn)
        {
            if (ChallengeId == Shared && NextPlace(answer.Option) is { } next)
                qaroHand.Parent!.Position = next.targetObject!.Position;
            PauseTimeline();
            WaitForAnswer();
        }
    }

    protected override double FeedbackTime(Answer answer) =>
        ChallengeId == Alone ? answer.Data.overrideQuestionTimeOnTimeline : base.FeedbackTime(answer);

    protected override double WrongDropTime(Answer answer) =>
        HasQuestionChanged ? answer.Data.overrideSkipTimeOnTimeline
        : ChallengeId == Alone ? Options[1].interactionOptionData.overrideAutoCompleteTimeOnTimeline
        : base.WrongDropTime(answer);

    protected override void OnLost(int challenge) => PoofOutQaroHand();

    /// <summary>The faces that are left fill the graph as the child would have.</summary>
    protected override async Task ShowAnswer()
    {
        var faces = Options.Where(face => !face.tappedOnce && face.targetObjData.Length > Zones).ToList();
        foreach (var (face, place) in faces.Zip(faces[0].targetObjData.Where(place => !place.isOccupied)))
            await face.interactionObject.MoveTo(place.targetObject!.Position, ShownMoveTime);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        foreach (var mark in challenge == Alone ? opp1GraphDataContainer.Append(graph) : [])
            Fade(mark, 0, SkipFadeTime);
    }

    /// <summary>Takes the next free place of the graph, for every option that the child drags.</summary>
    private SceneObject? SetOffOtherTargets(Answer answer)
    {
        if (NextPlace(answer.Option) is not { } next)
            return null;
        var free = Array.IndexOf(answer.Option.targetObjData, next);
        foreach (var option in Options.Skip(ChallengeId == Shared ? FirstRowDrops : 0))
            option.targetObjData[free].isOccupied = true;
        return next.targetObject;
    }

    private static TargetObjData? NextPlace(OptionDataContainer option) =>
        Array.Find(option.targetObjData[..^Zones], place => !place.isOccupied);

    private void PlayCorrectAnimAccordingly()
    {
        ParticleEmitter[] boxes = (ChallengeId, correctAnsGivenForCurrentChallenge) switch
        {
            (1, DemonstratedDrops) or (Alone, FirstRowDrops) => [sparkleBox2],
            (Shared, FirstRowDrops) => [sparkleBox1],
            _ => HasAllCorrectAnswers ? [sparkleBox1, sparkleBox2] : [],
        };
        Array.ForEach(boxes, box => box.Play());
        if (boxes.Length > 0)
            audioManagerInstance.PlaySfxAudios(true);
    }

    private void ChangeDataForThirdOpp()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
        foreach (var (index, target) in option.targetObjData.Index().Where(entry => !entry.Item.isOccupied))
            target.isCorrectTarget = index != FirstRowTarget;
        JumpToSpecificTime(Options[0].interactionOptionData.overrideAutoCompleteTimeOnTimeline);
    }

    private void BringHandIn()
    {
        handPoof1.Position = tempObj.Position;
        handPoof1.Active = qaroHand.Active = true;
        Fade(qaroHand, 1, HandFadeTime);
        qaroHand.Require<Animator>().SetTrigger("StartPointing");
    }

    private void PoofOutQaroHand()
    {
        (handPoof2.Position, handPoof2.Active) = (qaroHand.Parent!.Position, true);
        Fade(qaroHand, 0, HandFadeTime);
    }
}

/// <summary>A picture that only the graph's two rows take. Over both, the nearer one counts.</summary>
public sealed class GP_Game_348_InteractionManager : InteractionManager
{
    public required SceneObject graph1;
    public required SceneObject graph2;

    protected override SceneObject? FindDropZone() =>
        ((SceneObject[])[graph1, graph2]).Where(Touches).MinBy(row => Vector2.Distance(row.Position, Owner.Position));
}
