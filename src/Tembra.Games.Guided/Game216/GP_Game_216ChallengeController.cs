namespace Tembra.Games.Guided.Game216;

/// <summary>
/// The child fills a grid with two options, cell by cell. Challenge 2 goes on with a pattern, one question for each
/// cell; in challenge 3 the child lays a whole row, in any order and without a word in between.
/// </summary>
public sealed class GP_Game_216ChallengeController : GuidedDragController
{
    public const int Cells = 6;

    /// <summary>The cells that are given in the first two challenges.</summary>
    public const int Given = 3;

    private const double CellFadeTime = 0.1;
    private const double CellTime = 0.5;
    private const double StepPause = 1;
    private const double HintFadeWait = 0.75;
    private const float HintAlpha = 0.5f;

    /// <summary>Half the way from one cell to the next.</summary>
    private const float CellReach = 0.8f;

    // By cell.
    public required SpriteRenderer[] GridObjectsSprites;
    public required SceneObject[] HighlightObjects;
    public required SpriteRenderer[] GridObjectsOpp3;

    /// <summary>By option: the copy that keeps its place while it is carried.</summary>
    public required SpriteRenderer[] opp_2_3_OptionSupportObject;

    /// <summary>The pattern to copy in challenge 3.</summary>
    public required SceneObject MainGridObjects;

    // By cell, from the first that is not given.
    public required double[] Opp_2_CorrectAnsTimings;
    public required double[] Opp_2_InCorrectAnsTimings;

    public required double Opp_3_CorrectAnsTimings;
    public required double Opp_3_InCorrectAnsTimings;

    /// <summary>The cell to fill next in challenge 2.</summary>
    public int Opp2Counter = Given;

    /// <summary>The cell on which the child has let go in challenge 3.</summary>
    public int Opp3Counter;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
            ThirdWrongAnswer = GiveUpRule.Passed,
        };

    protected override int DemoHeadStart => Cells - 1;

    private bool IsStepped => ChallengeId == 2;

    private bool BelongsFurtherOn(int option) =>
        IsStepped
        && EmptyCells
            .Skip(1)
            .Any(cell =>
                RightOption(ChallengeId, cell) == option
                && Vector2.Distance(GridObjectsSprites[cell].Owner.Position, Options[option].interactionObject.Position)
                    < CellReach
            );

    private int Cell => IsStepped ? Opp2Counter : Opp3Counter;

    private IEnumerable<int> EmptyCells =>
        IsStepped
            ? Enumerable.Range(Cell, Cells - Cell)
            : Enumerable.Range(0, Cells).Where(cell => !GridObjectsOpp3[cell].Owner.Active);

    /// <summary>
    /// Which option belongs in a cell: two of one and one of the other, or in challenge 3 each by turns.
    /// </summary>
    public static int RightOption(int challenge, int cell) =>
        challenge == 3 ? cell % 2
        : cell % Given == Given - 1 ? 0
        : 1;

    public void ChangeGridObjSprites()
    {
        foreach (var (cell, picture) in GridObjectsSprites.Index())
            picture.Sprite = SpriteOf(RightOption(ChallengeId, cell));
    }

    public void ChangeSupportObjSpritesOpp3()
    {
        foreach (var (option, support) in opp_2_3_OptionSupportObject.Index())
            support.Sprite = SpriteOf(option);
    }

    public void fadeGridObjSprites() => FadeEach(GridObjectsSprites[Given..], 1, CellFadeTime);

    public void OptionPickedUp(int option)
    {
        StopInfiniteWiggle();
        opp_2_3_OptionSupportObject[option].Owner.Active = true;
    }

    protected override double PromptTime =>
        IsStepped && Opp2Counter > Given ? Opp_2_CorrectAnsTimings[Opp2Counter - Given - 1] : base.PromptTime;

    protected override void OnIncorrectAnswerFinished() =>
        Run(async () =>
        {
            if (IsStepped)
                Fade(GridObjectsSprites[Cell], 0);
            else
            {
                FadeEach(GridObjectsSprites, 0);
                await WaitForSecondAsync(HintFadeWait);
            }
            base.OnIncorrectAnswerFinished();
        });

    protected override SceneObject? HintTarget => WiggleTarget(RightOption(ChallengeId, Opp2Counter));

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;

    protected override void OnChallengeStarting(int challenge) =>
        correctAnsGivenForCurrentChallenge = IsStepped ? Given : 0;

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (IsStepped)
            HighlightObjects[Opp2Counter].Active = true;
    }

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        if (!IsDemonstrating && !IsStepped)
            Opp3Counter = EmptyCells.MinBy(cell =>
                Vector2.Distance(GridObjectsOpp3[cell].Owner.Position, Options[index].interactionObject.Position)
            );
        if (!IsDemonstrating)
            foreach (var (place, option) in Options.Index())
                option.interactionOptionData.isCorrect = place == RightOption(ChallengeId, Cell);
        var answer = base.DropAnswer(index, zone);
        return !answer.IsCorrect && BelongsFurtherOn(index) ? answer with { Target = null } : answer;
    }

    /// <summary>What would be right some cells further on is no mistake. The next cell is asked for again.</summary>
    protected override Task MissTargets(Answer answer)
    {
        if (!BelongsFurtherOn(answer.Index))
            return base.MissTargets(answer);
        SendHome(answer.Object, reopenInput: false);
        PlayMessagePrompt();
        return Task.CompletedTask;
    }

    protected override void OnCorrect(Answer answer)
    {
        if (!IsDemonstrating)
            return;
        PlayCorrectSound(answer);
        sparkle?.Play();
    }

    protected override void CarryToTarget(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            GridObjectsSprites[Cell].Owner.Position,
            withScaling: false,
            _ => Land(answer)
        );

    protected override void FillTarget(Answer answer)
    {
        HideSupports();
        if (HasAllCorrectAnswers)
        {
            sparkle?.Play();
            FadeAllOptions(FadeSpeed);
        }
        if (IsStepped)
            ShowInCell(answer);
        else
            GridObjectsOpp3[Cell].Owner.Active = true;
    }

    protected override async Task FollowUpDrop(Answer answer)
    {
        // Both options are used again and again.
        answer.Option.tappedOnce = false;
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(IsStepped ? FeedbackDelay : StepPause);
        if (IsStepped)
        {
            HighlightObjects[Opp2Counter].Active = false;
            JumpToSpecificTime(Opp_2_CorrectAnsTimings[Opp2Counter++ - Given]);
        }
        else if (HasAllCorrectAnswers)
            JumpToSpecificTime(Opp_3_CorrectAnsTimings);
        else
            WaitForAnswer();
    }

    protected override Task RefuseDrop(Answer answer)
    {
        PlayWrongSound(answer);
        timeLineControllerInstance.Pause();
        if (IsStepped)
            MoveObjToAPositionEx(answer);
        else
            MoveObjToAPositionEX(answer);
        return Task.CompletedTask;
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        HideSupports();
    }

    protected override void OnQuestionClearing(int challenge) => FadeEach(GridObjectsSprites, 0);

    protected override void OnLost(int challenge) =>
        Array.ForEach(HighlightObjects, highlight => highlight.Active = false);

    /// <summary>The empty cells fill in their order.</summary>
    protected override async Task ShowAnswer()
    {
        MainGridObjects.Active = true;
        foreach (var cell in EmptyCells)
        {
            GridObjectsSprites[cell].Sprite = SpriteOf(RightOption(ChallengeId, cell));
            Fade(GridObjectsSprites[cell], 1, CellFadeTime);
            await WaitForSecondAsync(CellTime);
        }
    }

    /// <summary>A mistake in challenge 2: the wrong option goes to the cell, and is shown there.</summary>
    private void MoveObjToAPositionEx(Answer answer) =>
        ShowMistake(
            answer,
            GridObjectsSprites[Cell].Owner.Position,
            Opp_2_InCorrectAnsTimings[Cell - Given],
            () => ShowInCell(answer)
        );

    /// <summary>A mistake in challenge 3: the option goes home, and a ghost of the rest of the row appears.</summary>
    private void MoveObjToAPositionEX(Answer answer) =>
        ShowMistake(
            answer,
            effectManagerInstance.initialObjPos,
            Opp_3_InCorrectAnsTimings,
            () =>
            {
                MainGridObjects.Active = false;
                FadeEach(EmptyCells.Select(cell => GridObjectsSprites[cell]), HintAlpha);
            }
        );

    private void ShowMistake(Answer answer, Vector2 place, double correction, Action show) =>
        TransformAnimation.Fly(
            answer.Object,
            place,
            withScaling: false,
            option =>
            {
                ArriveHome(option, reopenInput: false);
                show();
                if (GivesUp)
                    Run(OnThirdMistake);
                else
                    JumpToSpecificTime(correction);
            }
        );

    private void ShowInCell(Answer answer)
    {
        GridObjectsSprites[Cell].Sprite = answer.Data.optionSprite;
        Fade(GridObjectsSprites[Cell], 1, CellFadeTime);
    }

    private void HideSupports() => Array.ForEach(opp_2_3_OptionSupportObject, support => support.Owner.Active = false);

    private Sprite? SpriteOf(int option) => Options[option].interactionOptionData.optionSprite;
}

/// <summary>One of the two options, which leaves a copy behind when it is picked up.</summary>
public sealed class GP_Game_216InteractionManager : GameOption<GP_Game_216ChallengeController>
{
    protected override void PickUp()
    {
        Game.OptionPickedUp(sequanceId);
        base.PickUp();
    }
}
