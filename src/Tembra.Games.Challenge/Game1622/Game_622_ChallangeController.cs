/*
 * Judges two kinds of answer: tapped cards, where one challenge wants two of them, and letters
 * dragged into boxes. Tapped answers follow the base class, with overrides that hold back the big
 * reward until the pair is complete. For the boxes, correctansMoved is the one record of what lies
 * where: drops and returns update it, OnUpdate lights the check button from it, and a press on the
 * button compares it with correctOption. AcceptOrder or RefuseOrder then moves the timeline on.
 * IsReading is set from outside while the book is in use.
 */
using Tembra.Games.Challenge.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game1622;

/// <summary>
/// Four challenges are tapped. In the fifth, four letters go into boxes, and a button checks their order.
/// </summary>
public sealed class Game_622_ChallangeController : ChallengeTapController
{
    /// <summary>The section that follows the first of two right answers.</summary>
    public const double FirstFoundTime = 306.68;

    public const float Dim = 0.3f;

    /// <summary>
    /// Options are numbered from 0, so -1 can never be mistaken for a letter.
    /// </summary>
    private const int Empty = -1;
    private const float enlargeScale = 1.6f;
    private const float PlacedScale = 1.22f;
    private const double EnlargeTime = 0.4;
    private const double FadeTime = 0.35;
    private const double CheckDelay = 0.15;
    private const double BoxingTime = 0.5;

    public required SceneObject CheckButton;
    public required LetterBook Book;
    public required SceneObject[] dashedBoxes;

    /// <summary>The marks of the two answers of challenge 2.</summary>
    public required SceneObject[] stars;

    /// <summary>The scenery of the first four challenges, and that of the fifth.</summary>
    public required SceneObject[] OppHolders;

    /// <summary>By box, the index of the option that belongs there.</summary>
    public required int[] correctOption;
    public required AudioClip positiveSound;
    public required AudioClip socketingSound;

    /// <summary>By box, the index of the option that lies there.</summary>
    private readonly int[] correctansMoved = [Empty, Empty, Empty, Empty];

    /// <summary>By option, its home.</summary>
    private Vector2[] initialPos = [];

    /// <summary>Null until the button has been lit or dimmed for the first time.</summary>
    private bool? buttonEnabled;

    public bool AllOccupied => !correctansMoved.Contains(Empty);
    public bool IntroEnd { get; private set; }

    /// <summary>The answer of challenge 2 that was found first.</summary>
    public SceneObject? CorrectAnsOpp2 { get; private set; }

    /// <summary>What the book hides.</summary>
    public IEnumerable<SceneObject> AllOptions => [.. Options.Select(option => option.interactionObject), .. stars];

    public SceneObject ButtonPicture => BookButton.Picture(CheckButton, isPressed: false);

    public bool HasBoxes => ChallengeId == BookRounds.SlotChallenge;

    /// <summary>The book has left its shelf and hides the options.</summary>
    public bool IsReading { get; set; }

    /// <summary>
    /// With boxes, the number of right letters does not decide; only a checked order does, through
    /// the flag that AcceptOrder sets.
    /// </summary>
    public override bool HasAllCorrectAnswers => HasBoxes ? challengeCompleted : base.HasAllCorrectAnswers;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            CelebrationTrigger = "S_Celebration",
            WrongWiggle = WiggleMoment.BeforeJump,
            CorrectHold = PlayRules.UsualHold,
        };

    private bool HasPair => ChallengeId == BookRounds.PairChallenge;
    /// <summary>
    /// Holds until the count of right answers goes up, so the methods that ask it rely on that
    /// count still being 0 while the first answer is handled.
    /// </summary>
    private bool IsFirstOfPair => HasPair && correctAnsGivenForCurrentChallenge == 0;

    /// <summary>
    /// Once the boxes are full, the prompt is the reminder to press the button, which the scene
    /// places at the skip time.
    /// </summary>
    protected override double PromptTime =>
        HasBoxes && AllOccupied ? Times.challangeSkiptTime : Times.challangePromptTime;

    /// <summary>
    /// Puts a dropped letter into a box and sends away the letter that lay there. With boxes [2, 3,
    /// -1, -1], dropping letter 2 on box 1 gives [-1, 2, -1, -1], and letter 3 flies home. The zone
    /// has to be one of dashedBoxes, because any other gives index -1 and the next line fails.
    /// </summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        int box = Array.IndexOf(dashedBoxes, collidingObj);
        // Read before Vacate, which would empty the box if the letter is dropped back where it
        // lay. As it is, occupant then equals sequenceId, and the letter is not sent home.
        int occupant = correctansMoved[box];
        RecordAnswer(answer);

        // The boxes are booked before anything lands, so that a quick child cannot take one twice.
        Vacate(sequenceId);
        correctansMoved[box] = sequenceId;
        if (occupant != Empty && occupant != sequenceId)
            FlyHome(occupant);
        TransformAnimation.Fly(
            optionObj,
            collidingObj!.Position,
            withScaling: false,
            letter =>
            {
                Land(letter, PlacedScale);
                audioManagerInstance.PlayAudioClip(occupant == Empty ? positiveSound : socketingSound);
                WaitForAnswer();
            }
        );
    }

    public void MoveBackToOgPosition(int id)
    {
        // The box is free at once, but input is accepted again only when the letter has landed.
        Vacate(id);
        FlyHome(id, AcceptOptionInput);
    }

    /// <summary>The check button was pressed.</summary>
    public void CorrectAnsReactionAfterDragDrop() =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            // Compares box by box, so a single letter out of place, or an empty box, refuses the
            // order.
            if (correctansMoved.SequenceEqual(correctOption))
                await AcceptOrder();
            else
                await RefuseOrder();
        });

    public void FadeOutcorrectAnsSprite()
    {
        FadeOptions(option => option.IsCorrect, FadeTime, 0);
        FadeExtras(FadeTime);
    }

    public void WiggleObject(SceneObject wiggleThis) => Wiggles.Shake(wiggleThis);

    /// <summary>
    /// A child who listens to the book is not idle and should not be prompted for an answer.
    /// </summary>
    protected override bool RunsIdleClock => !IsReading;

    protected override void OnUpdate()
    {
        // The null that buttonEnabled starts with differs from both true and false, so the first
        // pass sets the button whatever the boxes hold. After that, work is done only when the
        // last box fills or one is emptied.
        if (HasBoxes && buttonEnabled != AllOccupied)
        {
            buttonEnabled = CheckButton.Require<Collider>().Enabled = AllOccupied;
            Fade(ButtonPicture, AllOccupied ? 1 : Dim, FadeTime);
        }
        base.OnUpdate();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        if (HasBoxes)
        {
            (OppHolders[0].Active, OppHolders[1].Active) = (false, true);
            FadeEach(dashedBoxes, 1, FadeTime);
            // Taken before any letter can be dragged, since FlyHome needs the places where the
            // letters started.
            initialPos = [.. Options.Select(option => option.interactionObject.Position)];
        }
        foreach (var option in Options)
            option.interactionObject.Scale = new Vector2(BookRounds.Shown);
        // From here on the book may take taps; it stays true for the later challenges.
        IntroEnd = true;
    }

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();

    protected override void OnCorrect(Answer answer)
    {
        // Passes on how much the card is about to grow: from a scale of 1 that is 0.6. It has to
        // come before the growing starts, which changes the scale it reads.
        BookRounds.Raise(answer.Object, enlargeScale - answer.Object.Scale.Y);
        StartRoutine(() => Growth.ScaleObject(answer.Object, EnlargeTime, enlargeScale));
        if (HasPair)
            answer.Object.Parent!.Part(Controls.GoldStar.Name).Active = true;
        // The first of two is remembered and can't be tapped again. Rewards wait for the second
        // answer and then appear at both cards; in a challenge with one right card, they appear at
        // that one directly.
        if (IsFirstOfPair)
            (CorrectAnsOpp2, answer.Object.Require<Collider>().Enabled) = (answer.Object, false);
        else
            foreach (var option in Options.Where(option => option.IsCorrect))
                PlayRewardAt(option.interactionObject.Position);
    }

    protected override void PlayCorrectSound(Answer answer)
    {
        if (IsFirstOfPair)
            audioManagerInstance.PlayAudioClip(positiveSound);
        else
            base.PlayCorrectSound(answer);
    }

    public override void Celebrate()
    {
        if (IsFirstOfPair)
            ShowFrontAvatar();
        else
            base.Celebrate();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        // Only the first of two right answers goes past this. It jumps to its own section, which
        // asks the child to keep going.
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        timeLineControllerInstance.JumpToSpecificTime(FirstFoundTime);
        return Task.CompletedTask;
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect ? Times.challangeAutoCompleteTime : Times.challangeFailedPromptTime;

    /// <summary>The letters that are out of order go into their own boxes.</summary>
    protected override async Task ShowAnswer()
    {
        // Tapped challenges use the base solution. With boxes, the wrong letters go home first and
        // are then boxed one by one. If the right order were [2, 0, 1, 3] and the boxes held [2,
        // 1, 0, 3], letters 1 and 0 would leave, then 0 would fly to box 1 and 1 to box 2.
        if (!HasBoxes)
        {
            await base.ShowAnswer();
            return;
        }
        SendMistakesHome();
        // Gives the letters time on their way home before the first of them is sent to its box.
        await WaitForSecondAsync(BoxingTime);
        foreach (var (box, id) in correctOption.Index())
            if (correctansMoved[box] != id)
            {
                TransformAnimation.Fly(
                    OptionObject(id),
                    dashedBoxes[box].Position,
                    withScaling: false,
                    letter => Land(letter, PlacedScale)
                );
                audioManagerInstance.PlayAudioClip(socketingSound);
                await WaitForSecondAsync(BoxingTime);
            }
    }

    protected override void OnChallengeEnding(int challenge) => FadeExtras(SkipFadeTime);

    /// <summary>
    /// Reached both from the signal after a right answer and from the end of a challenge, which
    /// differ only in how long the fade takes.
    /// </summary>
    private void FadeExtras(double seconds)
    {
        if (HasPair)
            FadeEach(stars, 0, seconds);
        if (!HasBoxes)
            return;
        FadeEach([.. dashedBoxes, ButtonPicture], 0, seconds);
        Book.SetTrigger("AsideBookPoofOut");
    }

    /// <summary>The right order is a success even after a wrong one.</summary>
    private async Task AcceptOrder()
    {
        // Set before anything is awaited, so that HasAllCorrectAnswers already holds when the
        // celebration and the jump come.
        challengeCompleted = true;
        uniGameControllerInstance.successfullCompleteChallenges++;
        ManageOptionColliderActivation(false);
        audioManagerInstance.PlaySfxAudios(true);
        await WaitForSecondAsync(CheckDelay);
        PlayRewardAt(CheckButton.Position);
        Celebrate();
        await WaitForSecondAsync(PlayRules.UsualHold);
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    private async Task RefuseOrder()
    {
        // Counted before the comparison, so the mistake that reaches the limit gets the solution
        // at once and no further prompt to try again. Earlier ones keep the right letters in place
        // and return only the others.
        if (++wrongAnsGivenCount == WrongAnswerLimit)
        {
            await OnThirdMistake();
            return;
        }
        wrongSelectedOnce = true;
        SendMistakesHome();
        audioManagerInstance.PlaySfxAudios(false);
        PlayFailedOptionPrompt();
    }

    private void SendMistakesHome()
    {
        // The list is complete before Vacate changes the array that the query reads. Empty boxes
        // are skipped, as they have no letter to send.
        foreach (int misplaced in correctansMoved.Where((id, box) => id != Empty && id != correctOption[box]).ToList())
        {
            Vacate(misplaced);
            FlyHome(misplaced);
        }
    }

    /// <summary>
    /// A letter is in one box at most, so this clears that box; for a letter in none it changes
    /// nothing.
    /// </summary>
    private void Vacate(int id) => correctansMoved.AsSpan().Replace(id, Empty);

    private void FlyHome(int id, Action? arrived = null) =>
        TransformAnimation.Fly(
            OptionObject(id),
            initialPos[id],
            withScaling: false,
            letter =>
            {
                Land(letter, BookRounds.Shown);
                arrived?.Invoke();
            }
        );

    /// <summary>
    /// Undoes what picking up did: the held size gives way to the size for a box or for home, and
    /// the layer is reset.
    /// </summary>
    private void Land(SceneObject letter, float scale)
    {
        letter.Scale = new Vector2(scale);
        effectManagerInstance.ResetLayerOfOption(letter);
    }
}
