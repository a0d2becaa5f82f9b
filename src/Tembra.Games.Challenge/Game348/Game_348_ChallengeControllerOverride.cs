namespace Tembra.Games.Challenge.Game348;

/// <summary>One challenge's graph. Index 0 of each list is the top row, and index 1 the bottom row.</summary>
public sealed record OptionObject(
    Sprite[] optionSprite,
    Sprite[] optionGraphSprite,
    int[] correctTargetObjects,
    double hostPromptTime
);

/// <summary>
/// The child drags food from a tray into the two rows of a graph, and hands it in with the green button. Tray and
/// cells never move: one stand-in takes the picture of whatever is picked up.
/// </summary>
public sealed class Game_348_ChallengeControllerOverride : HandInController
{
    private const double QuickFade = 0.5;
    private const double SlowFade = 0.7;
    private const double CountingStep = 0.4;
    private const float Dimmed = 0.5f;
    private const float ReturnSpeed = 20;
    private const float RemovalSpeed = 25;

    /// <summary>The food on the tray, by row.</summary>
    public required SceneObject[] interactObjects;

    /// <summary>The rows' labels.</summary>
    public required SceneObject[] graphObjects;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<OptionObject> optionObject;
    public required SceneObject[] rowObjects1;
    public required SceneObject[] rowObjects2;
    public required SceneObject[] endSequenceOptions;
    public required SceneObject graphBox;
    public required SceneObject objectToDrag;
    public required AudioClip foodInGraph;
    public required AudioClip foodBackToTray;
    public required AudioClip foodPickUp;

    public int row1Count;
    public int row2Count;
    public bool endSequenceStarted;

    /// <summary>Food is in the child's hand or in the air, so the counts are not final.</summary>
    public bool IsFoodOut => objectToDrag.Picture().Enabled;
    public bool IsFoodOverGraph => objectToDrag.Touches(graphBox);

    /// <summary>It may still overlap the rim, which does not pull back what the child takes off.</summary>
    public bool IsFoodOffGraph => !graphBox.Require<Collider>().Contains(objectToDrag.Position);

    public override PlayRules PlayRules { get; } =
        HandInRules with
        {
            CelebrationTrigger = "Av_F_Celebration_3",
            ThirdWrongAnswer = null,
        };

    /// <summary>There are too many graphs to find the right one by chance.</summary>
    protected override bool GivesUp => wrongAnsGivenCount >= 3 * WrongAnswerLimit;
    protected override bool PromptsAfterWrongAnswer => base.PromptsAfterWrongAnswer && ChallengeId > 1;
    protected override bool TakesHostTap => base.TakesHostTap && !endSequenceStarted;

    private OptionObject Graph => optionObject[ChallengeId - 1];
    private TransformAnimation Flight => objectToDrag.Require<TransformAnimation>();

    public override void UpdateInteractionOptionData() =>
        Run(async () =>
        {
            SetSpriteInvisible();
            await WaitForSecondAsync(QuickFade);
            base.UpdateInteractionOptionData();
            row1Count = row2Count = 0;
            StartPoofAnim();
        });

    public void SetSpriteInvisible()
    {
        foreach (var cell in rowObjects1.Concat(rowObjects2))
        {
            Fade(cell, 0, QuickFade);
            GripOf(cell).Enabled = false;
        }
        FadeEach(graphObjects, 1, SlowFade);
    }

    public void StartPoofAnim()
    {
        foreach (var (row, food) in Graph.optionSprite.Index())
        {
            graphObjects[row].Picture().Sprite = Graph.optionGraphSprite[row];
            foreach (var place in Cells(row).Append(interactObjects[row]))
                place.Picture().Sprite = food;
        }
        FadeEach([.. interactObjects, .. graphObjects], 1, SlowFade);
    }

    public void FadeInButton()
    {
        FadeInAllOptionSprites();
        FadeTray(1);
    }

    /// <summary>Takes a row's food from the tray, or else from the row's last filled cell.</summary>
    public void PickUpFood(int row, bool fromGraph, Vector2 at)
    {
        if (fromGraph)
            Show(LastCell(row), isFilled: false);
        (objectToDrag.Position, objectToDrag.Picture().Sprite) = (at, Graph.optionSprite[row]);
        objectToDrag.Picture().Enabled = graphBox.Require<Collider>().Enabled = true;
        Sound(foodPickUp);
    }

    /// <summary>Flies food into the next cell of its row. A full row sends it back.</summary>
    public void DropObjectToTarget(int row)
    {
        if (Cells(row).ElementAtOrDefault(Count(row)) is not { } cell)
        {
            MoveObjToAPosition(interactObjects[row].Position, objectToDrag, setOppVariable: true);
            return;
        }
        Sound(foodInGraph);
        FlyTo(
            cell.Position,
            () =>
            {
                Show(cell, isFilled: true);
                Count(row)++;
            }
        );
    }

    /// <summary>Flies food back into the cell that it was taken from.</summary>
    public void MoveObjToInitPosition(int row) =>
        FlyTo(
            LastCell(row).Position,
            () =>
            {
                Show(LastCell(row), isFilled: true);
                Sound(foodInGraph);
            }
        );

    /// <summary>Flies food that was taken off the graph to the tray.</summary>
    public void MoveObjToPosFromGraph(int row)
    {
        Flight.speed = RemovalSpeed;
        FlyTo(
            interactObjects[row].Position,
            () =>
            {
                Count(row)--;
                Sound(foodBackToTray);
            }
        );
    }

    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        Flight.speed = ReturnSpeed;
        Sound(foodBackToTray);
        FlyTo(pos);
    }

    public void PlayRepeatMessagePrompt() => JumpToSpecificTime(Graph.hostPromptTime);

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        StartEndGame();
    }

    public void StartEndGame() => endSequenceStarted = true;

    /// <summary>The child has picked a favourite, which is neither right nor wrong.</summary>
    public void ChooseEndOption(SceneObject chosen)
    {
        FadeEach(endSequenceOptions.Except([chosen]), 0, QuickFade);
        chosen.Part(OptionPart.Mark).Active = true;
        CloseOptions();
        PlayTimeline();
    }

    public void PlayTimeline() => timeLineControllerInstance.Play();

    protected override void PlayIdlePrompt() => PlayRepeatMessagePrompt();

    protected override void AnswerHostTap() => PlayRepeatMessagePrompt();

    protected override bool IsSolved => Graph.correctTargetObjects.SequenceEqual([row1Count, row2Count]);

    protected override void OnCorrect(Answer answer)
    {
        ShowMark(answer.Option);
        FadeTray(0);
    }

    protected override void FadeWrongAnswer(Answer answer)
    {
        base.FadeWrongAnswer(answer);
        if (effectManagerInstance.shouldWrongAnswerFade)
            FadeTray(Dimmed);
    }

    protected override double UnsolvedTime => Times.challangeFailedPromptTime;

    protected override void BringOptionsBack()
    {
        base.BringOptionsBack();
        FadeTray(1);
    }

    protected override void FadeCorrectOptions()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            option.interactionObject.Part(OptionPart.Mark).Active = false;
            FadeInOptionSprites(option);
        }
    }

    /// <summary>Food that the child still holds is taken away, so that it cannot land in the answer.</summary>
    protected override void OnLost(int challenge)
    {
        foreach (var grip in World.FindAll<Game_348_InteractionManager>())
            grip.LetGo();
        Park();
    }

    /// <summary>What is too much goes, and what is missing comes, one by one.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var (row, wanted) in Graph.correctTargetObjects.Index())
        {
            for (; Count(row) > wanted; Count(row)--)
                Show(LastCell(row), isFilled: false);
            while (Count(row) < wanted)
            {
                Show(Cells(row)[Count(row)++], isFilled: true);
                Sound(foodInGraph);
                await WaitForSecondAsync(CountingStep);
            }
        }
    }

    protected override void OnChallengeEnding(int challenge)
    {
        SetSpriteInvisible();
        FadeTray(0);
    }

    private static Collider GripOf(SceneObject cell) => cell.Part(Game_348_InteractionManager.Grip).Require<Collider>();

    private static void Show(SceneObject cell, bool isFilled) =>
        (cell.Picture().Alpha, GripOf(cell).Enabled) = (isFilled ? 1 : 0, isFilled);

    private SceneObject[] Cells(int row) => row == 0 ? rowObjects1 : rowObjects2;

    private ref int Count(int row) => ref row == 0 ? ref row1Count : ref row2Count;

    private SceneObject LastCell(int row) => Cells(row)[Count(row) - 1];

    private void FadeTray(float alpha) => FadeEach(interactObjects, alpha, QuickFade);

    private void Park() => objectToDrag.Picture().Enabled = graphBox.Require<Collider>().Enabled = false;

    private void FlyTo(Vector2 place, Action? arrived = null) =>
        Flight.MoveTo(
            place,
            _ =>
            {
                arrived?.Invoke();
                Park();
                AcceptOptionInput();
            }
        );

    private void Sound(AudioClip clip) => audioManagerInstance.PlayAudioClip(clip);
}
