/*
 * Judges rocks dragged to two monsters and plays what follows. A right drop goes to PlaceOption,
 * which flies the rock into the mouth, starts CorrectAnsReactionAfterDrag beside that flight and
 * reopens input at once. A wrong one goes to RefuseDrop, which marks the rock through a static
 * event, jumps the timeline to the spoken refusal and keeps input closed until the rock is sent
 * home. When the last rock is eaten, Complete counts the marked rocks for the score. Monsters are
 * known by their index in Eaters, and a rock's targets must follow that order.
 */
using Tembra.Games.Sets.Rocks;

namespace Tembra.Games.Challenge.Game210;

/// <summary>The labels of one rock's letter, plain and glowing.</summary>
public sealed record OptionLetter(string mainLetter, string glowLetter);

/// <summary>
/// The child feeds every rock to the monster of its letter's case. The prompt repeats, and time never runs out.
/// </summary>
public sealed class G210_ChallengeController : ChallengeController
{
    /// <summary>Seconds from the start of a wrong rock's section until the rock goes back.</summary>
    public const double RefusalTime = 8;

    /// <summary>In the order of every rock's targets.</summary>
    public static readonly Eater[] Eaters =
    [
        new("UppercaseMonster", "Base Layer.UM_Idle", 2.6f),
        new("LowercaseMonster", "Base Layer.LM_Idle", 1.3f),
    ];

    private const float FlightTime = 0.6f;
    private const float StraySpeed = 20;

    /// <summary>A rock shrinks to this as it flies into a mouth.</summary>
    private const float BiteSize = 0.4f;

    /// <summary>By rock.</summary>
    public required OptionLetter[] optionLetterReplacement;

    /// <summary>By monster, what is shown while it eats.</summary>
    public required SceneObject[] rockEatAnimObjects;

    public required SceneObject[] rockShadowObjects;
    public required AudioClip monsterEatingSound;

    public delegate void DIncorrectMarked(int seqId);

    /// <summary>
    /// A static event outlives the scene's objects, so whoever subscribes must also unsubscribe.
    /// All subscribed rocks hear it, and each compares the id with its own.
    /// </summary>
    public static event DIncorrectMarked? OnIncorrectMarked;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    /// <summary>
    /// The cast holds because the scene makes a G210_GameController its director; with another kind
    /// it would throw.
    /// </summary>
    private G210_GameController g210_GameConntroller => (G210_GameController)uniGameControllerInstance;

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        promptOnce = false;
        timeLineControllerInstance.Pause();
        base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            // The monster starts to eat at once, the munch sounds after 0.5 seconds, crumbs show
            // at 1 and the rock counts at 2.2. The flight takes 0.6, so the rock is gone before
            // the crumbs appear. Runs for several rocks can overlap, and the one that brings the
            // count to the full number completes the game.
            var rock = Options[objID];
            var eater = rock.targetObjData[0].isCorrectTarget ? 0 : 1;
            PlayAvatarAnimation(StageCharacter.Celebration);
            hostTouchCount = 0;
            MoveMonster(rock, eater, RockEatingController.EatTrigger);
            await WaitForSecondAsync(0.5);
            audioManagerInstance.PlayAudioClip(monsterEatingSound);
            await WaitForSecondAsync(0.5);
            rockEatAnimObjects[eater].Active = rock.tappedOnce = true;
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(1.2);
            currentChallengeStartTime = Clock.Time;
            Array.ForEach(rockEatAnimObjects, crumbs => crumbs.Active = false);
            correctAnsGivenForCurrentChallenge++;
            if (HasAllCorrectAnswers)
                Complete();
        });

    protected override void PromptIdleChild()
    {
        base.PromptIdleChild();
        promptOnce = true;
    }

    protected override void TimeOut() => PromptIdleChild();

    protected override Task MissTargets(Answer answer)
    {
        answer.Object.Require<TransformAnimation>().speed = StraySpeed;
        return base.MissTargets(answer);
    }

    /// <summary>A rock counts only once it has been eaten.</summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        ShowFrontAvatar();
        RecordAnswer(answer);
    }

    protected override void PlaceOption(Answer answer)
    {
        var mouth = answer.Target!.targetObject!.Position + Vector2.UnitY * Eaters[EaterOf(answer)].MouthHeight;
        CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
        var flight = answer.Object.Require<TransformAnimation>();
        // Speed follows from distance, so each flight lasts equally long: 6 units in 0.6 seconds
        // need a speed of 10. That keeps it in time with the shrinking and the eating.
        flight.speed = Vector2.Distance(answer.Object.Position, mouth) / FlightTime;
        // The rock's looping motion stops here, so that it does not work against the shrinking.
        answer.Object.Require<Animator>().Enabled = false;
        answer.Object.ScaleTo(BiteSize, FlightTime);
        flight.MoveTo(
            mouth,
            withScaling: false,
            rock =>
            {
                FillTarget(answer);
                rock.Active = false;
            }
        );
        // The next rock need not wait until this one is eaten.
        AcceptOptionInput();
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        MoveMonster(answer.Option, EaterOf(answer), RockEatingController.RefuseTrigger);
        PlayAvatarAnimation("Incorrect_Exlaim");
        PlayWrongSound(answer);
        // The mark is set before the first wait and stays on the rock, even if it is later fed to
        // the right monster.
        OnIncorrectMarked?.Invoke(answer.Index);
        await WaitForSecondAsync(WrongDropDelay);
        JumpToSpecificTime(WrongDropTime(answer));
        await WaitForSecondAsync(RefusalTime);
        SendHome(answer.Object, reopenInput: true);
    }

    /// <summary>
    /// Monsters are matched by name, so the scene must name them from Eaters; an unknown name gives
    /// -1, which is no valid index.
    /// </summary>
    private static int EaterOf(Answer answer) =>
        Array.FindIndex(Eaters, eater => eater.Name == answer.Target!.targetObject!.Name);

    private static void MoveMonster(OptionDataContainer rock, int eater, string trigger)
    {
        var monster = rock.targetObjData[eater].targetObject!.Require<Animator>();
        // The monster may still be busy with the rock before, so it goes back to idle first and
        // the new move starts from there.
        monster.Play(Eaters[eater].IdleState);
        monster.SetTrigger(trigger);
    }

    private void Complete()
    {
        SetVariablesForSkipTime();
        ManageOptionColliderActivation(false);
        audioManagerInstance.PlaySfxAudios(true);
        // The count must be in place before the finish. It counts rocks, not drops: one rock
        // refused three times gives 92, and all twelve refused still leave 4.
        g210_GameConntroller.incorrectAnswerCount = challengeInfoHolder[0]
            .optionInfoHolder.Count(rock => rock.interactionObject.Require<G210_InteractionManager>().isIncorrect);
        CorrectAnswerFinished();
    }

    /// <param name="MouthHeight">Above the monster's own position.</param>
    public sealed record Eater(string Name, string IdleState, float MouthHeight);
}
