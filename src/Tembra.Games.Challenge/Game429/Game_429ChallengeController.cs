/*
 * Runs the five stages of the ant game: it takes the taps and drops that the options pass on,
 * judges them, and shows the outcome through fades, flights and jumps on the timeline. Taps go
 * through CheckTap, while drops have two handlers, because tearing treats a failed try differently
 * from water and shade. The overrides hook into the cycle of the base controller, from the start
 * of a stage through question, prompt and feedback to its end, and choose what to do by the
 * challenge number. Fields filled by the scene hold the props, and some lists among them depend on
 * their order.
 */
namespace Tembra.Games.Challenge.Game429;

/// <summary>Five stages of looking after ants in a tube, each with its own kind of answer.</summary>
public sealed class Game_429ChallengeController : ChallengeController
{
    // The stages, by their challenge.
    public const int Ants = 1;
    public const int Tearing = 2;
    public const int Water = 3;
    public const int Food = 4;
    public const int Shade = 5;

    /// <summary>
    /// Also the name of the crawling clip in the scene, so the spelling matters only in that both
    /// sides use this constant.
    /// </summary>
    public const string AntTrigger = "Idel";

    private const int CrumbTaps = 2;

    /// <summary>
    /// For the shade stage alone, so that the ending follows it without a pause.
    /// </summary>
    private static readonly PlayRules Hurried = PlayRules.ThreeTries with { ChallengeEndDelay = 0 };

    /// <summary>The challenge that the game starts with.</summary>
    public int PlayOpportunity = 1;
    public required SpriteResolver secondMoutResolver;

    public required AudioClip sparkleSound;
    public required SceneObject tubeLidPos;
    /// <summary>
    /// Filled in order of arrival, not by which ant was tapped.
    /// </summary>
    public required IReadOnlyList<SceneObject> tubeAntsPos;

    public required Animator arrowWiggle;
    public required ParticleEmitter opp2Sparkle;

    /// <summary>The first is the sponge before it is torn.</summary>
    public required IReadOnlyList<SpriteRenderer> opp2FadeSprites;
    public required SpriteRenderer tearingSprite;

    public required SceneObject spongShadow;
    public required SpriteRenderer bowl;
    /// <summary>
    /// Starts out unseen, and Arrive makes it visible by giving it the colour white.
    /// </summary>
    public required SpriteRenderer spongInWater;

    public required Animator breadWiggle;
    public required SceneObject mainBreadCrums;
    public required SceneObject correctBreadCrums;

    public required AnimationSet tubeWiggleController;
    public required SceneObject opp5TubePos;
    public required SceneObject tubeShadow;

    public required IReadOnlyList<SpriteRenderer> endTubeSprites;
    public required IReadOnlyList<SceneObject> endGameAnts;
    public required IReadOnlyList<SceneObject> endAntsCorrectPos;

    /// <summary>How many ants have reached the tube.</summary>
    private int opp1Index;
    /// <summary>
    /// Null until the shade stage starts, which is why code shared with other stages reaches it
    /// through a null check.
    /// </summary>
    private Animator? tubeWiggleAnimator;

    public override PlayRules PlayRules => ChallengeId == Shade ? Hurried : PlayRules.ThreeTries;

    public void Opp2FadeTorenSprite() => Fade(tearingSprite, 0);

    public void Opp5FadeTube() => FadeEach(endTubeSprites, 0);

    public void SetPositionForEndGameAnts()
    {
        // Each captive vanishes in the same step as its free counterpart appears, so no ant is
        // seen twice.
        foreach (var (captive, free) in endGameAnts.Zip(endAntsCorrectPos))
            (captive.Active, free.Active) = (false, true);
    }

    /// <summary>Shows or hides the shadow of what is dragged in this challenge.</summary>
    public void ShowShadow(bool isShown)
    {
        // Only these two stages have a shadow to manage. Picking up hides it, and ArriveHome
        // brings it back.
        if (ChallengeId is Water or Shade)
            (ChallengeId == Water ? spongShadow : tubeShadow).Active = isShown;
    }

    public void CFCA_Opp1(int itemSeqId) =>
        CheckTap(
            itemSeqId,
            ant =>
            {
                audioManagerInstance.PlayAudioClip(sparkleSound);
                SendIntoTube(ant.Object);
            }
        );

    public void CFCA_Opp4(int itemSeqId)
    {
        // The rocking stops at a wrong tap as well. OnFeedbackOver starts it again as long as the
        // stage is not complete.
        breadWiggle.Enabled = false;
        CheckTap(itemSeqId, PlayCorrectSound);
    }

    /// <summary>
    /// A drop that touched no zone arrives here with the plate as its target, so usually only the
    /// zone on the sponge itself leads to a refusal.
    /// </summary>
    public void DDCFCA_Opp2(SceneObject? collidingObj, int sequenceId) =>
        Run(async () =>
        {
            var answer = DropAnswer(sequenceId, collidingObj);
            timeLineControllerInstance.Pause();
            await (answer.IsCorrect ? TearOff(answer) : RefuseTear(answer));
        });

    public void DDCFCA_Opp3And5(SceneObject? collidingObj, int sequenceId) =>
        Run(async () =>
        {
            var answer = DropAnswer(sequenceId, collidingObj);
            tubeWiggleAnimator?.Enabled = false;
            timeLineControllerInstance.Pause();
            if (answer.IsCorrect)
            {
                await PutInPlace(answer);
                return;
            }
            // The miss has to be counted before GivesUp is read, so that the last allowed try ends
            // the stage instead of asking again.
            ScoreMiss(answer);
            if (!GivesUp)
            {
                AskAgain(answer);
                return;
            }
            // After the last try the thing is carried to its right place before the skip begins,
            // so the child still sees the answer. Input is closed first, so that it cannot be
            // grabbed on the way.
            ManageOptionColliderActivation(false);
            Deliver(answer, SkipAfter3WrongAns);
        });

    public override void IntroFinished()
    {
        // Turns the number, which starts at 1, into an index from 0. It is set before the base
        // call so that the base method already finds it.
        uniGameControllerInstance.currentChallengeId = PlayOpportunity - 1;
        base.IntroFinished();
        this.SpeakWith(secondMoutResolver, gestures: false);
    }

    public override void PlayMessagePrompt()
    {
        base.PlayMessagePrompt();
        tubeWiggleAnimator?.Enabled = false;
        // Only the sponge closes its options at a prompt, and not while the piece is being
        // dragged, since that would cut off the child's move.
        if (ChallengeId != Tearing)
            return;
        arrowWiggle.Enabled = false;
        // What she holds just now she can still let go.
        if (!OptionObject(0).Require<Game_429InteractionManager>().shouldMove)
            CloseOptions();
    }

    protected override void OnFeedbackOver(int challenge)
    {
        if (challenge != Food)
            return;
        correctBreadCrums.Active = true;
        // The |= can switch the rocking on but never off. After the first of two taps the stage is
        // not complete, so it starts again; after the second it stays as CFCA_Opp4 left it,
        // stopped.
        breadWiggle.Enabled |= !challengeCompleted;
    }

    /// <summary>
    /// With one of the two taps on the bread already made, a skip goes to the special section,
    /// which does not show the feeding from the beginning.
    /// </summary>
    protected override double SkipSectionTime =>
        ChallengeId == Food && correctAnsGivenForCurrentChallenge == 1
            ? Times.challengeSpecialAnimTime
            : base.SkipSectionTime;

    protected override void OnQuestionAsked(int challenge)
    {
        if (challenge == Shade)
            tubeWiggleAnimator?.Enabled = true;
        else if (challenge == Food)
            mainBreadCrums.Active = breadWiggle.Enabled = true;
        else if (challenge == Tearing)
            arrowWiggle.Enabled = true;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        switch (challenge)
        {
            case Tearing:
                // Pointing may have been stopped halfway, so the arrow goes back to its holder's
                // place before it is shown.
                arrowWiggle.Owner.LocalPosition = Vector2.Zero;
                FadeEach(opp2FadeSprites, 1);
                break;
            case Water:
                bowl.Owner.Require<Collider>().Enabled = true;
                Fade(bowl, 1);
                break;
            case Food:
                // There is just one right food, so the usual count would end the stage at the
                // first tap.
                Rules.totalCorrectOptionsInEachChallenge = CrumbTaps;
                break;
            case Shade:
                // Option 0 is the tube here. Its animator is added disabled, and OnQuestionAsked
                // sets it rocking.
                tubeWiggleAnimator = OptionObject(0)
                    .Add(new Animator { States = tubeWiggleController, Enabled = false });
                // The bowl must no longer take part while the tube is dragged, and the crumbs
                // inside the tube are cleared away with it.
                bowl.Owner.Require<Collider>().Enabled = correctBreadCrums.Active = false;
                OptionObject(0).Require<Game_429InteractionManager>().ChangeOptionTypeToDragDrop();
                break;
        }
    }

    /// <summary>
    /// Undoes what picking up changed: the layer, the transform and the hidden shadow. Input opens
    /// again only if the caller wants it.
    /// </summary>
    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        effectManagerInstance.ResetLayerOfOption(option);
        effectManagerInstance.SetInitialTransformValueOfOption(option);
        ShowShadow(true);
        if (reopenInput)
            AcceptOptionInput();
    }

    protected override Task PlayFeedback(Answer answer)
    {
        // Only a right answer that leaves others to be found goes on below. The ants then continue
        // at once, while the bread plays its section with more crumbs.
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.PlayFeedback(answer);
        if (ChallengeId == Ants)
            CorrectAnswerFinished();
        else
            JumpToSpecificTime(answer.Data.overrideQuestionTimeOnTimeline);
        return Task.CompletedTask;
    }

    protected override void ClearMistakes() => FadeOptions(option => !option.IsCorrect, SkipFadeTime, 0);

    /// <summary>The sponge has been torn, so that its piece can be carried away.</summary>
    protected override void OnLost(int challenge)
    {
        if (challenge != Tearing)
            return;
        // The piece is shown as torn off even though the child did not manage it, because the next
        // stage begins with that piece on the plate.
        FadeEach([opp2FadeSprites[0], arrowWiggle.Owner.Picture()], 0);
        Fade(tearingSprite, 1);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        if (challenge == Tearing)
            FadeEach(opp2FadeSprites, 0);
        else if (challenge == Food)
            Fade(breadWiggle.Owner, 0);
    }

    protected override async Task ShowAnswer()
    {
        if (ChallengeId != Ants)
        {
            await base.ShowAnswer();
            return;
        }
        // Ants already in the tube are inactive and are passed over. The wait makes the others set
        // off one after another.
        foreach (var ant in Options.Where(option => option is { IsCorrect: true, interactionObject.Active: true }))
        {
            SendIntoTube(ant.interactionObject);
            await WaitForSecondAsync(FadeSpeed);
        }
    }

    /// <summary>Of the right taps, only the one that completes the challenge is recorded.</summary>
    private void CheckTap(int itemSeqId, Action<Answer> showRight) =>
        Run(async () =>
        {
            var answer = TapAnswer(itemSeqId, IsCorrectTap(itemSeqId));
            SetVariablesBeforeAnswerCheck();
            if (answer.IsCorrect)
            {
                // The order matters: challengeCompleted is read only after the answer has been
                // counted. With two taps needed on the bread, the first is shown and counted, and
                // the second is also recorded and fades the remaining options.
                showRight(answer);
                CountCorrectAnswer(answer);
                if (challengeCompleted)
                {
                    RecordAnswer(answer);
                    FadeRemainingOptions(answer);
                }
            }
            else
                ScoreWrongTap(answer);
            await FollowUp(answer);
        });

    private void SendIntoTube(SceneObject ant)
    {
        // An ant on its way must not be caught a second time.
        ant.Require<Collider>().Enabled = ant.Require<Animator>().Enabled = false;
        TransformAnimation.Fly(
            ant,
            tubeLidPos.Position,
            withScaling: false,
            _ =>
            {
                // The index moves on at arrival, so ants in flight together still get a place
                // each. The one inside is made active before its trigger is set.
                var inTube = tubeAntsPos[opp1Index++];
                (ant.Active, inTube.Active) = (false, true);
                inTube.Require<Animator>().SetTrigger(AntTrigger);
            }
        );
    }

    private async Task TearOff(Answer answer)
    {
        Fade(tearingSprite, 1);
        // The piece may have been let go far from the plate, as any place off the sponge will do,
        // so it is moved there before it is scored.
        answer.Object.Position = answer.Target!.targetObject!.Position;
        opp2Sparkle.Play();
        Fade(opp2FadeSprites[0], 0);
        await WaitForSecondAsync(FadeSpeed);
        ScoreCorrectDrop(answer);
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Active = answer.Data.shouldStayVisible;
        PlayCorrectSound(answer);
        await FollowUpDrop(answer);
        FadeEach(opp2FadeSprites, 0);
    }

    /// <summary>
    /// A piece that was not pulled far enough counts towards the three tries, but is not held against the child.
    /// </summary>
    private async Task RefuseTear(Answer answer)
    {
        bool isOnTarget = answer.Target is not null;
        // Raises the count without recording a mistake. Only if this was the last try is one
        // answer recorded below; a drop with no target has already been recorded by ScoreMiss and
        // must not be recorded twice.
        if (isOnTarget)
            wrongAnsGivenCount++;
        else
            ScoreMiss(answer);
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        if (!GivesUp)
        {
            AskAgain(answer);
            return;
        }
        if (isOnTarget)
        {
            ManageOptionColliderActivation(false);
            RecordAnswer(answer);
        }
        else
            await WaitForSecondAsync(FadeSpeed);
        SendHome(answer.Object, reopenInput: false);
        SkipAfter3WrongAns();
    }

    private async Task PutInPlace(Answer answer)
    {
        // The sponge goes into the water at once and is followed by two delays. The tube is scored
        // first, waits one delay and then flies, and its sound comes only on landing.
        if (ChallengeId == Water)
        {
            Arrive(answer);
            PlayCorrectSound(answer);
        }
        ScoreCorrectDrop(answer);
        await WaitForSecondAsync(FeedbackDelay);
        if (ChallengeId == Water)
        {
            await WaitForSecondAsync(FeedbackDelay);
            await PlayFeedback(answer);
            return;
        }
        Deliver(
            answer,
            () =>
            {
                PlayCorrectSound(answer);
                JumpToSpecificTime(FeedbackTime(answer));
            }
        );
    }

    private void ScoreMiss(Answer answer)
    {
        CountWrongAnswer();
        PlayWrongSound(answer);
        RecordAnswer(answer);
    }

    private void AskAgain(Answer answer)
    {
        // The question is asked again while the thing is still on its way back, so its arrival
        // does not open the input.
        JumpToSpecificTime(answer.Data.overrideQuestionTimeOnTimeline);
        SendHome(answer.Object, reopenInput: false);
    }

    /// <summary>Flies the sponge to the bowl, or the tube into the shade.</summary>
    private void Deliver(Answer answer, Action then) =>
        TransformAnimation.Fly(
            answer.Object,
            (ChallengeId == Water ? bowl.Owner : opp5TubePos).Position,
            withScaling: false,
            _ =>
            {
                Arrive(answer);
                then();
            }
        );

    private void Arrive(Answer answer)
    {
        // The dragged object is hidden and a still one takes its place: the sponge in the bowl, or
        // the second tube with its ants.
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Active = false;
        if (ChallengeId == Water)
            spongInWater.Color = Color.White;
        else
            answer.Option.targetObjData[0].spriteObject?.Active = true;
    }
}
