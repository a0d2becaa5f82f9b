/*
 * Adds to the base challenge controller what five stages do when an answer is right, wrong or
 * given up, branching on ChallengeId. In ordinary play OnCorrect or OnWrong reacts first,
 * FadeOutandFadeInOppHighlights marks the answer of the playing section, and PlayEachOptionPrompt
 * closes that section by pausing the timeline and accepting input. Once OnLost has set skip, the
 * same two methods lead through CorrectAnswerFinished and JumpAccordingly to the next answer not
 * yet done, until EndWalk. The fields skip, walksThrough and isDone steer this and start afresh in
 * OnChallengeStarting.
 */
namespace Tembra.Games.Challenge.Game420;

/// <summary>
/// Five stages of making a book, each with its own rule. A stage that is given up shows its answers one by one.
/// </summary>
public sealed class Game_420_ChallengeController : ChallengeController
{
    // The stages, by their challenge.
    public const int Sources = 1;
    public const int Pages = 2;
    public const int Labels = 3;
    public const int Call = 4;
    public const int Pictures = 5;

    /// <summary>
    /// Placed pictures count as wrong, so with the one that was wrong all along this many mean a full row.
    /// </summary>
    private const int AllPlaced = 4;
    private const double FadeTime = 0.35;
    /// <summary>
    /// Must outlast the flight in AutoCompleteOpportunity: the picture and its place are marked as
    /// used only on landing, so an earlier next step would choose the same pair again.
    /// </summary>
    private const double PlacingStep = 0.5;
    private const double ReopenDelay = 1;
    private const float Read = 0.5f;
    private const float FaintLabel = 0.43f;

    // By option.
    public required IReadOnlyList<ParticleEmitter> sparkle;
    public required IReadOnlyList<SceneObject> opp1Highlights;
    public required IReadOnlyList<SceneObject> opp2Highlights;
    public required IReadOnlyList<SceneObject> opp2Headings;
    public required IReadOnlyList<SceneObject> opp2Text;
    public required IReadOnlyList<SceneObject> opp2Images;
    public required IReadOnlyList<SceneObject> opp3Labels;
    public required IReadOnlyList<SceneObject> stars;
    public required IReadOnlyList<Sprite> opp5AnswerSprites;

    /// <summary>By the option that was placed first.</summary>
    public required IReadOnlyList<SceneObject> ThumbnailObj;

    // By place in the row.
    public required IReadOnlyList<SceneObject> opp5AnswersObject;
    public required IReadOnlyList<double> opp5CorrectansTime;

    public required SceneObject lines;
    public required SceneObject CallingPanel;
    public required SceneObject oppp5Highlights;
    public required SceneObject correctAnsBox;

    /// <summary>The challenge is being skipped.</summary>
    private bool skip;

    /// <summary>By option: it has been answered or shown.</summary>
    private readonly bool[] isDone = new bool[3];

    /// <summary>A skip goes through the answers in place of its section.</summary>
    private bool walksThrough;
    /// <summary>
    /// Set by EndWalk to release the wait in ShowAnswer.
    /// </summary>
    private bool hasWalked;

    /// <summary>The thumbnail of the picture that was placed first.</summary>
    private int thumbnailId;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            RefreshesOptionsAfterCorrect = false,
            RefreshesOptionsAtEnd = false,
        };

    public void LinesOff() => lines.Active = false;

    public void FadeOutLabels() => FadeEach(opp3Labels, FaintLabel, FadeTime);

    public void SetThumbnailImage() => Fade(ThumbnailObj[thumbnailId], 1, FadeTime);

    public void SetParentOff()
    {
        if (ChallengeId == Sources)
            OptionObject(0).Parent!.Active = false;
    }

    /// <summary>
    /// Anything but 0 or 1 counts as the third answer, so an ansId of 3 marks slot 2 and stays
    /// inside the three slots.
    /// </summary>
    public void CheckAnsId() => isDone[ansId is 0 or 1 ? ansId : 2] = true;

    /// <summary>Ends the section of one answer among several.</summary>
    public void PlayEachOptionPrompt()
    {
        if (ChallengeId is not (Pages or Labels or Pictures))
            return;
        oppp5Highlights.Active = false;
        // During a skip CorrectAnswerFinished moves on to the next section, and in ordinary play
        // it ends the stage. Otherwise answers are still missing, so the timeline stops here and
        // input opens.
        if (skip || HasAllCorrectAnswers)
        {
            CorrectAnswerFinished();
            return;
        }

        timeLineControllerInstance.Pause();
        AcceptOptionInput();
    }

    /// <summary>Marks the answer whose section is playing.</summary>
    public void FadeOutandFadeInOppHighlights()
    {
        if (ChallengeId == Sources)
            FadeEach(opp1Highlights, 0, FadeTime);
        else if (ChallengeId == Pictures)
        {
            CheckAnsId();
            if (skip)
                SetVariablesForSkipTime();
        }
        else if (ChallengeId is Pages or Labels)
        {
            // In a walk WalkTo has already marked the answer in isDone, so only the ordinary
            // branch calls CheckAnsId. It also turns off the collider, so that the same option
            // cannot be picked twice.
            if (skip)
                ChooseAnswerToShow();
            else
            {
                CheckAnsId();
                OptionObject(ansId).Require<Collider>().Enabled = false;
                // Whoever knows the next one need not hear this out.
                if (!challengeCompleted)
                    AcceptOptionInput();
            }
            ShowAnswer(ansId);
        }
    }

    public void JumpAccordingly()
    {
        if (!skip)
            return;
        // Pictures have no walk from section to section: the remaining ones are placed in one run.
        // The other stages jump to the first answer not yet done, so with only answer 0 done the
        // walk goes on at 1.
        if (ChallengeId == Pictures)
            Run(PlaceRemainingPictures);
        else if (Array.IndexOf(isDone, false) is >= 0 and var next)
            WalkTo(next);
        else
            EndWalk();
    }

    /// <summary>Sends the first picture that is still wanted to the first free place.</summary>
    public void AutoCompleteOpportunity()
    {
        oppp5Highlights.Active = false;
        // When all places are filled the last one is used again, so there is always a target to
        // fly to.
        var correctTarget = opp5AnswersObject.FirstOrDefault(place => !place.Active) ?? opp5AnswersObject[^1];
        if (Options.FirstOrDefault(option => option.IsCorrect) is not { } correctAns)
            return;
        TransformAnimation.Fly(
            correctAns.interactionObject,
            correctTarget.Position,
            withScaling: false,
            picture =>
            {
                (correctTarget.Picture().Sprite, correctTarget.Active) = (picture.Picture().Sprite, true);
                TakeOutOfPlay(correctAns);
            }
        );
    }

    protected override void OnChallengeStarting(int challenge)
    {
        skip = walksThrough = false;
        Array.Clear(isDone);
        correctAnsBox.Active = challenge == Pictures;
        CallingPanel.Require<Collider>().Enabled = challenge == Call;
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // Set before the base class judges the drop, because a loss that follows from it reads
        // this in OnLost and ShowAnswer.
        walksThrough = true;
        base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        // A picture may still be flying when a skip begins. Its landing then gets no reaction,
        // which would cut into the showing of the answers.
        if (!skip)
            base.CorrectAnsReactionAfterDrag(optionObj, objID);
    }

    public override void CorrectAnswerFinished()
    {
        if (!skip)
        {
            RetireWrongOption();
            base.CorrectAnswerFinished();
        }
        else if (ChallengeId == Call)
            SkipAnimFinished();
        else
            JumpAccordingly();
    }

    protected override Task OnThirdMistake()
    {
        walksThrough = ChallengeId is Pages or Labels or Pictures;
        return base.OnThirdMistake();
    }

    protected override void OnLost(int challenge)
    {
        // Has to come first: FadeOutandFadeInOppHighlights, called below, chooses its branch by
        // it.
        skip = true;
        RetireWrongOption();
        if (!walksThrough)
            FadeOutandFadeInOppHighlights();
    }

    /// <summary>Goes through the sections of the answers in turn.</summary>
    protected override async Task ShowAnswer()
    {
        if (!walksThrough)
        {
            await base.ShowAnswer();
            return;
        }
        // Reset before the jump, since JumpAccordingly may reach EndWalk at once when all answers
        // are done. Resetting it afterwards would leave the wait below without an end.
        hasWalked = false;
        JumpAccordingly();
        await Wait.Until(() => hasWalked);
    }

    private void EndWalk()
    {
        if (walksThrough)
            hasWalked = true;
        else
            SkipAnimFinished();
    }

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Challenge == Sources)
            ChooseSource(answer);
        else if (answer.Challenge == Pages)
            opp2Highlights[answer.Index].Active = true;
        else if (answer.Target is not null)
        {
            oppp5Highlights.Active = false;
            // The count does not yet include this answer, so 0 means the first picture placed. The
            // index is capped at the last thumbnail: with three thumbnails, option 3 takes number
            // 2.
            if (correctAnsGivenForCurrentChallenge == 0)
                thumbnailId = Math.Min(answer.Index, ThumbnailObj.Count - 1);
        }
    }

    protected override void OnWrong(Answer answer)
    {
        if (answer.Challenge == Sources && wrongAnsGivenCount == 0)
            opp1Highlights[0].Active = true;
        else if (answer.Challenge == Pictures && answer.Target is null)
            oppp5Highlights.Active = true;
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        await base.PlayFeedback(answer);
        // Not awaited, so the feedback ends without this delay and input opens on its own later.
        if (!answer.IsCorrect)
            _ = After(ReopenDelay, AcceptOptionInput);
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.Challenge == Pictures && answer.Option.tappedOnce
            ? opp5CorrectansTime[correctAnsGivenForCurrentChallenge - 1]
            : base.FeedbackTime(answer);

    protected override void LeaveChallenge()
    {
        SetParentOff();
        base.LeaveChallenge();
    }

    protected override void PlaceOption(Answer answer)
    {
        // Input is open, so neither this picture nor the section of the last one may go on meanwhile.
        answer.Object.Require<Collider>().Enabled = false;
        timeLineControllerInstance.Pause();
        // Unlike in OnCorrect, the count includes this answer by now: the first picture has count
        // 1 and goes to place 0. A count of 0 would give an index of -1 and fail.
        var place = opp5AnswersObject[correctAnsGivenForCurrentChallenge - 1];
        place.Picture().Sprite = opp5AnswerSprites[answer.Index];
        TransformAnimation.Fly(
            answer.Object,
            place.Position,
            withScaling: false,
            picture =>
            {
                // The place appears before the flown picture is hidden, so there is no gap between
                // the two.
                place.Active = true;
                TakeOutOfPlay(answer.Option);
                CorrectAnsReactionAfterDrag(picture, answer.Index);
            }
        );
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        if (wrongAnsGivenCount != WrongAnswerLimit)
        {
            await base.RefuseDrop(answer);
            return;
        }

        // The last try is used up, so the picture goes home with input left closed. The skip
        // starts only after the wrong sound has had its delay.
        SetVariablesForSkipTime();
        timeLineControllerInstance.Pause();
        SendHome(answer.Object, reopenInput: false);
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        SkipAfter3WrongAns();
    }

    /// <summary>One source is enough: the others stop being right.</summary>
    private void ChooseSource(Answer answer)
    {
        sparkle[answer.Index].Play();
        opp1Highlights[answer.Index].Active = true;
        foreach (var other in Options.Where(option => option.IsCorrect && option != answer.Option))
        {
            other.interactionOptionData.isCorrect = false;
            // Lowers the number of answers needed along with the flags. With two right sources the
            // total falls from 2 to 1, so the chosen one completes the stage.
            Rules.totalCorrectOptionsInEachChallenge--;
        }
    }

    private void RetireWrongOption()
    {
        // The wrong source disappears, while the wrong label stays in view and only stops
        // reacting. Other stages are left as they are.
        if (ChallengeId == Sources)
            OptionObject(2).Active = false;
        else if (ChallengeId == Labels)
            OptionObject(3).Require<Collider>().Enabled = false;
    }

    private void WalkTo(int option)
    {
        JumpToSpecificTime(Options[option].interactionOptionData.interactionTimeOnTimeline);
        isDone[option] = true;
        // Leaves ansId one behind the answer to come, because ChooseAnswerToShow moves it on. For
        // option 0 it keeps its old value.
        if (option > 0)
            ansId = option - 1;
    }

    private void ChooseAnswerToShow()
    {
        SetVariablesForSkipTime();
        CallOptionVisibilityDelegate();
        // Steps from the last answer to the next. After WalkTo(1) ansId is 0 and becomes 1; after
        // WalkTo(2) it is 1 and becomes 2. Answer 0 is chosen only when it is done and ansId is 2
        // or more.
        ansId =
            isDone[0] && ansId >= 2 ? 0
            : isDone[1] && ansId != 1 ? 1
            : 2;
    }

    private void ShowAnswer(int option)
    {
        if (ChallengeId == Pages)
        {
            opp2Highlights[option].Active = true;
            // In a skip the page keeps its full strength; only a page the child found herself
            // pales.
            if (!skip)
                Run(() => PaleOnceRead(option));
        }
        else
        {
            Fade(opp3Labels[option], 1, FadeTime);
            stars[option].Active = true;
        }
    }

    private async Task PaleOnceRead(int page)
    {
        // PlayEachOptionPrompt pauses the timeline at the end of a section when answers are still
        // missing, so the page does not pale while it is being told.
        await Wait.Until(() => timeLineControllerInstance.isTimelinePaused);
        FadeEach([opp2Highlights[page], opp2Headings[page], opp2Text[page], opp2Images[page]], Read, FadeTime);
    }

    private void TakeOutOfPlay(OptionDataContainer option)
    {
        var data = option.interactionOptionData;
        // Clearing isCorrect makes AutoCompleteOpportunity pass this option over, and the raised
        // count brings PlaceRemainingPictures nearer its end: one wrong picture and three placed
        // ones make 4.
        option.interactionObject.Active = data.shouldStayVisible = data.isCorrect = false;
        Rules.totalIncorrectOptionsInEachChallenge++;
    }

    private async Task PlaceRemainingPictures()
    {
        // The count stops the loop once the row is full, also when some pictures were placed by
        // hand. The number of options limits the steps in case the count never gets there.
        for (int step = 0; step < Options.Count && Rules.totalIncorrectOptionsInEachChallenge != AllPlaced; step++)
        {
            AutoCompleteOpportunity();
            await WaitForSecondAsync(PlacingStep);
        }
        isChallengeTimeOut = true;
        EndWalk();
    }
}
