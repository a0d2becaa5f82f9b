/*
 * Runs the tray rounds: RowData holds the state of a row, and the controller counts drops against
 * the sum of both shares. StartChallenge fills the given cells, and TurnOnTutorialHand opens the
 * input. A drop goes through CheckForDDCorrectAnswer, which counts it and starts the flight, and
 * then CorrectAnsReactionAfterDrag, which fills a cell on landing. The drop that reaches the sum
 * sets challengeCompleted, so its landing celebrates and follows up instead of reopening the
 * input.
 */
namespace Tembra.Games.Assessment.Game002;

/// <summary>One row of cells in one challenge. Cells that are occupied from the start count as filled.</summary>
/// <param name="oppSprite">What the child adds.</param>
/// <param name="givenSprite">What lies there from the start.</param>
public sealed record RowData(
    Sprite oppSprite,
    Sprite givenSprite,
    int maxNoOfObjectToDrag,
    SpriteRenderer[] dragedGridObj,
    bool[] isOccupied
)
{
    /// <summary>The first cell that is free, or -1.</summary>
    public int NextFree => Array.IndexOf(isOccupied, false);
}

/// <summary>
/// Every drop fills the next cell in the row of its kind, until enough cells are filled. No drop is wrong.
/// </summary>
public sealed class Refresh_EE_Game_002ChallengeController : CheckUpController
{
    private const string LookUp = "LookUp";
    private const double OpeningDelay = 0.5;

    // By challenge.
    public required RowData[] topRowsData;
    public required RowData[] bottomRowsData;
    public required SceneObject[] tutorialHand;

    // Each effect has its sound at the same place.
    public required ParticleEmitter[] celebrationParticles;
    public required AudioClip[] celebrationSfxs;

    public required Collider targetCollider;
    public required SceneObject highlightObj;

    /// <summary>The seconds spent waiting since the child last touched an option. Prompts do not restart it.</summary>
    public float thirtySecondtimer;

    private bool canTutorialHandTurnOn = true;
    /// <summary>
    /// Treats given plus treats dropped, raised at the drop and not at the landing.
    /// </summary>
    private int currentNoOfObjDraged;
    /// <summary>
    /// No index is -1, so the first pick is among all effects.
    /// </summary>
    private int lastRandomId = -1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            SkipFadeTime = null,
            FeedbackDelay = 0.2,
        };

    /// <summary>The child has begun to add to what lay there.</summary>
    public bool HasTreats =>
        Rows.Any(row => Array.Exists(row.dragedGridObj, cell => cell.Owner.Active && cell.Sprite == row.oppSprite));

    /// <summary>
    /// Top row first, since RowOf indexes this by OptionType. ChallengeId counts from one, the
    /// arrays from zero.
    /// </summary>
    private RowData[] Rows => [topRowsData[ChallengeId - 1], bottomRowsData[ChallengeId - 1]];

    private IEnumerable<SpriteRenderer> Cells => Rows.SelectMany(row => row.dragedGridObj);

    protected override void OnUpdate()
    {
        if (!IsWaiting)
            return;
        thirtySecondtimer += Clock.Delta;
        if (thirtySecondtimer > Rules.maxDurationForChallenge)
            TimeOut();
        else
            base.OnUpdate();
    }

    public override void StartChallenge() =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            // The cells may still show the treats of the round before, so they are hidden ahead of
            // the delay.
            foreach (var cell in Cells)
                cell.Owner.Active = false;
            ShowSideAvatar();
            PlayAvatarAnimation(LookUp);
            await WaitForSecondAsync(OpeningDelay);
            base.StartChallenge();
            (thirtySecondtimer, canTutorialHandTurnOn) = (0, true);
            // Free cells get the child's treat while hidden, so a landing only has to activate
            // them; HasTreats therefore checks Active as well as the sprite. White undoes the fade
            // of OnQuestionClearing.
            foreach (var row in Rows)
            foreach (var (cell, isOccupied) in row.dragedGridObj.Zip(row.isOccupied))
                (cell.Color, cell.Sprite, cell.Owner.Active) = (
                    Color.White,
                    isOccupied ? row.givenSprite : row.oppSprite,
                    isOccupied
                );
            // Must follow the loop, as it counts visible cells: with three given it starts at 3,
            // and the second drop makes five.
            currentNoOfObjDraged = Cells.Count(cell => cell.Owner.Active);
        });

    public void TurnOnTutorialHand()
    {
        // Runs once per challenge, until StartChallenge sets the flag again.
        if (!canTutorialHandTurnOn)
            return;
        ShowFrontAvatar();
        AcceptOptionInput();
        (tutorialHand[ChallengeId - 1].Active, canTutorialHandTurnOn) = (true, false);
    }

    public void HideTutorialHand() => tutorialHand[ChallengeId - 1].Active = false;

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        PauseTimeline();
        if (++currentNoOfObjDraged >= Rows.Sum(row => row.maxNoOfObjectToDrag))
        {
            challengeCompleted = true;
            // Closing at the drop keeps further treats from being dragged while the last one is in
            // flight.
            ManageOptionColliderActivation(false);
        }
        RecordAnswer(TapAnswer(sequenceId, isCorrect: true));
        var row = RowOf(optionObj);
        // NextFree is -1 when the row is full; ElementAtOrDefault then gives null, and the treat
        // flies to the drop target instead. The cell is marked as taken only on landing.
        var place = row.dragedGridObj.ElementAtOrDefault(row.NextFree)?.Owner ?? targetCollider.Owner;
        TransformAnimation.Fly(
            optionObj,
            place.Position,
            withScaling: false,
            option => CorrectAnsReactionAfterDrag(option, sequenceId)
        );
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        var (answer, row) = (TapAnswer(objID, isCorrect: true), RowOf(optionObj));
        ArriveHome(optionObj, reopenInput: !challengeCompleted);
        optionObj.Active = answer.Data.shouldStayVisible;
        // A full row leaves the cells as they are, though the drop has been counted.
        if (row.NextFree is >= 0 and var free)
        {
            row.isOccupied[free] = row.dragedGridObj[free].Owner.Active = true;
            PlayRandomCelebrationParticel(row.dragedGridObj[free].Owner);
        }
        if (!challengeCompleted)
            return;
        Celebrate();
        PlayCorrectSound(answer);
        CountSuccess();
        Run(() => FollowUpDrop(answer));
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        thirtySecondtimer = 0;
        highlightObj.GoSoftly(0.15);
    }

    /// <summary>
    /// The scene sets this to the start of the feedback for each round.
    /// </summary>
    protected override double FeedbackTime(Answer answer) => Times.challangeAutoCompleteTime;

    protected override void OnChallengeEnding(int challenge)
    {
        HideTutorialHand();
        timeLineControllerInstance.Pause();
    }

    protected override void OnQuestionClearing(int challenge)
    {
        foreach (var cell in Cells)
            Fade(cell, 0);
    }

    private RowData RowOf(SceneObject option) =>
        Rows[(int)option.Require<Refresh_EE_Game_002InteractionManager>().optionType];

    /// <summary>Never the same one twice running, unless there is no other.</summary>
    private void PlayRandomCelebrationParticel(SceneObject cell)
    {
        int[] others = [.. Enumerable.Range(0, celebrationParticles.Length).Where(index => index != lastRandomId)];
        // With a single effect the list is empty after the first time and 0 is taken; with three
        // and 1 played last, the pick is 0 or 2.
        lastRandomId = others.Length > 0 ? Chance.Pick(others) : 0;
        audioManagerInstance.sfxAudioSource?.Stop();
        audioManagerInstance.PlayAudioClip(celebrationSfxs[lastRandomId]);
        celebrationParticles[lastRandomId].PlayAt(cell.Position);
    }
}
