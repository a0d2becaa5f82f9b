/*
 * Judges what the child does with each object and plays out the result, for parts, key, wrench,
 * switch, door and check mark. Every handler asks IsDue, which compares the task's record with the
 * challenge and with subOppIDForCurrentChallenge, then either counts a miss or performs the task
 * and moves that number on. The number also selects the section that React plays, so React has to
 * come before the increment. The Auto methods take the same paths or shorter ones without
 * recording an answer, and ShowAnswer waits for the increment before it starts the next task.
 */
namespace Tembra.Games.Challenge.Game111;

/// <summary>The spaceship's tasks: parts to fit, a wrench, a switch, a door with its key, and a check mark.</summary>
public sealed partial class Game_111_ChallengeController : ChallengeController
{
    // The places of the special tasks among the records. All others are parts.
    public const int Wrench = 6;
    public const int Switch = 7;
    public const int DoorPart = 8;
    public const int CheckMark = 9;
    public const int Door = 10;

    /// <summary>
    /// The last challenge, in which the door appears and the wrench has no job.
    /// </summary>
    public const int DoorChallenge = 5;

    /// <summary>
    /// Up to this challenge the wrench turns on the bolt and flies home. After it, the wrench makes
    /// a half turn on its way and stays at the bolt.
    /// </summary>
    private const int LastTurningChallenge = 3;
    /// <summary>
    /// How far right of its open place the door must be let go to count as shut. With the open
    /// place at 1.95, letting go at 2.2 sends it back and at 2.4 closes it.
    /// </summary>
    private const float ShortestSlide = 0.39f;
    private const double CheckMarkDelay = 0.3;
    private const double DoorRestTime = 0.3;

    /// <summary>By challenge: the section for a part that belongs to another.</summary>
    public required double[] wrongTimeForEachOpp;

    public required IReadOnlyList<SceneObject> switchObjTOActivate;
    public required ParticleEmitter sparkleParticleEffect;
    public required WrenchDataHolder wrenchData;
    public required AudioSource objectReactionAudioSource;
    public required AudioClip robotServo;

    public Vector2 DoorOpen => optionInfoHolderForEachChallenge[Door].ObjToOnOff!.Position;

    public Vector2 DoorClosed => optionInfoHolderForEachChallenge[Door].taragetObject!.Position;

    private SceneObject TheDoor => optionInfoHolderForEachChallenge[Door].TrayObjs;

    private double[] WrenchSections => wrenchData.wrenchReactionTime[ChallengeId - 1].reactionTimeForEachSubOpp;

    /// <summary>
    /// The swaying picture is a child of the wrench, so it can be stopped while the wrench itself
    /// flies.
    /// </summary>
    private Animator WrenchRocking => wrenchData.wrench.GetInChildren<Animator>()!;

    public override void UpdateInteractionOptionData()
    {
        subOppIDForCurrentChallenge = 1;
        if (ChallengeId < DoorChallenge)
        {
            // The wrench comes back in several challenges with one record, so its due place is set
            // anew: 2 in the first challenge, 3 in the third.
            var task = optionInfoHolderForEachChallenge[Wrench];
            (task.correctOppID, task.correctSeqID) = (
                ChallengeId,
                wrenchData.correctSubOppIDInEachChallenge[ChallengeId - 1]
            );
            return;
        }
        // The door is hidden until now and slides in from the left to its open place.
        TheDoor.Active = true;
        Fly(TheDoor, DoorOpen);
    }

    public void MoveDoorLeftRight() => NudgeDoor(atTurn: null);

    public void CheckTrayObjSubmission(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var task = optionInfoHolderForEachChallenge[sequenceId];
        // A part let go anywhere but on its own slot is no answer: it goes home, input reopens and
        // nothing is counted.
        if (collidingObj != task.taragetObject)
            SendHome(optionObj, reopenInput: true);
        else if (task.correctOppID != ChallengeId)
        {
            // After the third miss, input must stay shut while the tasks do themselves.
            var goesOn = Miss(sequenceId);
            SendHome(optionObj, reopenInput: goesOn);
            if (goesOn)
                JumpToSpecificTime(wrongTimeForEachOpp[ChallengeId - 1]);
        }
        else
        {
            // The section is chosen while the number still stands at this step, as Fit moves it
            // on. In the other branch, a third miss begins giving up after this jump and is not
            // cut short by it.
            React(task.reactionTimeForEachSubOpp);
            if (IsDue(task))
                Fit(task, sequenceId);
            else
            {
                SendHome(optionObj, reopenInput: false);
                Miss(sequenceId);
            }
        }
    }

    public void CheckWrenchInteraction(bool isAutoComplete)
    {
        if (!IsDue(optionInfoHolderForEachChallenge[Wrench]))
        {
            // After the third miss the challenge does its own tasks, and a correction must not
            // jump in between.
            if (Miss(Wrench))
                React(WrenchSections);
            return;
        }
        // No sparkles yet: they come when the wrench has finished turning.
        if (!isAutoComplete)
            Score(Wrench, sparklesAt: null);
        PauseTimeline();
        var turns = ChallengeId <= LastTurningChallenge;
        wrenchData.wrench.Require<TransformAnimation>().angleToRotate = turns ? 0 : -180;
        // The sway is reset before it is switched off, so that the picture does not fly in a
        // slanted pose.
        WrenchRocking.Reset();
        WrenchRocking.Enabled = false;
        Fly(
            wrenchData.wrench,
            wrenchData.targetPosOfWrenchInEachOpp[ChallengeId - 1].Position,
            () =>
            {
                if (turns)
                    StartRoutine(() => WrenchAction(isAutoComplete));
                else
                    FinishWrench(isAutoComplete);
            }
        );
    }

    /// <summary>A tap out of turn is no answer, and only gives the child the turn back.</summary>
    public void CheckSwitchInteraction(SceneObject obj, bool isAutoComplete)
    {
        if (!IsDue(optionInfoHolderForEachChallenge[Switch]))
        {
            AcceptOptionInput();
            return;
        }
        PauseTimeline();
        if (isAutoComplete)
            audioManagerInstance.PlaySfxAudios(true);
        else
        {
            Score(Switch, obj);
            AcceptOptionInput();
        }
        // The lit lever stands where the tapped one was, so the exchange looks like a switch being
        // thrown, and the hidden one cannot be tapped again.
        foreach (var lit in switchObjTOActivate)
            lit.Active = true;
        obj.Active = false;
        subOppIDForCurrentChallenge++;
    }

    public void CheckCheckMarkIntraction(SceneObject obj, bool isAutoComplete) =>
        Run(async () =>
        {
            var task = optionInfoHolderForEachChallenge[CheckMark];
            timeLineControllerInstance.Pause();
            await Wait.RealSeconds(CheckMarkDelay);
            // A task that does itself jumps to no section. Otherwise this plays the correct
            // section if the check mark is due and a correction if not, and must run before the
            // number moves on.
            if (!isAutoComplete)
                React(task.reactionTimeForEachSubOpp);
            if (!IsDue(task))
            {
                Miss(CheckMark);
                return;
            }
            if (isAutoComplete)
                audioManagerInstance.PlaySfxAudios(true);
            else
                Score(CheckMark, obj);
            (task.ObjToOnOff!.Active, obj.Active) = (true, false);
            subOppIDForCurrentChallenge++;
        });

    public void CheckDoorInteraction(bool isAutoComplete)
    {
        var task = optionInfoHolderForEachChallenge[Door];
        PauseTimeline();
        if (!IsDue(task))
        {
            // This miss makes no sound, and the correction starts once the door is back at its
            // open place. After a third miss the door is left to ShowAnswer.
            if (Miss(Door, withSound: false))
                Fly(TheDoor, DoorOpen, () => React(task.reactionTimeForEachSubOpp));
        }
        else if (isAutoComplete || TheDoor.Position.X - DoorOpen.X > ShortestSlide)
            CloseDoor(isAutoComplete);
        else
            Fly(TheDoor, DoorOpen, AcceptOptionInput);
    }

    public void TrayObjAutoComplete(SceneObject objToAutoComplete)
    {
        var id = objToAutoComplete.Require<InteractionManager>().sequanceId;
        var task = optionInfoHolderForEachChallenge[id];
        Fly(
            objToAutoComplete,
            task.ObjToOnOff!.Position,
            () =>
            {
                // The key stays visible in its slot and can no longer be taken, while a part gives
                // way to its copy there. Moving the number on at arrival, not at the start, keeps
                // the next task from beginning during the flight.
                if (id == DoorPart)
                    (objToAutoComplete.Require<Collider>().Enabled, task.taragetObject!.Active) = (false, false);
                else
                    (task.ObjToOnOff.Active, objToAutoComplete.Active) = (true, false);
                subOppIDForCurrentChallenge++;
            }
        );
    }

    public void AutoCompleteWrench(SceneObject wrenchObj) => CheckWrenchInteraction(isAutoComplete: true);

    public void AutoSwitchInteraction(SceneObject obj) => CheckSwitchInteraction(obj, isAutoComplete: true);

    public void AutoCompleteCheckMark(SceneObject obj) => CheckCheckMarkIntraction(obj, isAutoComplete: true);

    public void AutoCloseDoor(SceneObject doorObj) => CheckDoorInteraction(isAutoComplete: true);

    private static void Fly(SceneObject thing, Vector2 to, Action? arrived = null) =>
        TransformAnimation.Fly(thing, to, withScaling: false, _ => arrived?.Invoke());

    private void Score(int sequenceId, SceneObject? sparklesAt)
    {
        optionInteractionData(sequenceId, isCorrect: true);
        audioManagerInstance.PlaySfxAudios(true);
        if (sparklesAt is not null)
            SparkleAt(sparklesAt);
    }

    private void SparkleAt(SceneObject thing) => sparkleParticleEffect.PlayAt(thing.Position);

    /// <summary>
    /// The number moves on before HasAllCorrectAnswers is asked below, so that the test includes
    /// this part. When the star is fitted last in the second challenge, input stays shut while the
    /// correct section plays.
    /// </summary>
    private void Fit(SpaceShipGameOppData task, int sequenceId)
    {
        var (part, slot) = (task.TrayObjs, task.taragetObject!);
        Score(sequenceId, slot);
        effectManagerInstance.PutDown(part);
        subOppIDForCurrentChallenge++;
        if (sequenceId == DoorPart)
        {
            (part.Position, part.Require<Collider>().Enabled, slot.Active) = (slot.Position, false, false);
            // The key sets the door moving, and input opens 0.3 seconds after the door's furthest
            // point, to let the child take hold of it.
            NudgeDoor(atTurn: () => After(DoorRestTime, AcceptOptionInput));
            return;
        }
        (task.ObjToOnOff!.Active, part.Active) = (true, false);
        if (!HasAllCorrectAnswers)
            AcceptOptionInput();
    }

    /// <summary>Slides the door one unit towards closed, and back.</summary>
    private void NudgeDoor(Action? atTurn)
    {
        audioManagerInstance.PlayAudioClip(robotServo);
        Fly(
            TheDoor,
            DoorOpen + Vector2.UnitX,
            () =>
            {
                // Runs at the furthest point, before the way back begins. The nudge during the
                // last question passes null and opens nothing.
                atTurn?.Invoke();
                Fly(TheDoor, DoorOpen);
            }
        );
    }

    private void CloseDoor(bool isAutoComplete)
    {
        if (!isAutoComplete)
        {
            // Recorded directly and not through Score, because the servo is heard here in place of
            // the sound for a right answer.
            optionInteractionData(Door, isCorrect: true);
            audioManagerInstance.PlayAudioClip(robotServo);
        }
        Fly(
            TheDoor,
            DoorClosed,
            () =>
            {
                // The door can be dragged until it arrives, and from then on it stays shut for
                // good.
                TheDoor.Require<Collider>().Enabled = false;
                if (!isAutoComplete)
                {
                    SparkleAt(TheDoor);
                    AcceptOptionInput();
                }
                subOppIDForCurrentChallenge++;
            }
        );
    }

    private async Task WrenchAction(bool isAutoComplete)
    {
        var (wrench, bolt) = (wrenchData.wrench, wrenchData.targetPosOfWrenchInEachOpp[ChallengeId - 1]);
        objectReactionAudioSource.Play();
        // Wrench and bolt turn together through one full circle: halfway, both stand at -180.
        await VisualEffetManager.Blend(
            wrench,
            wrenchData.rotationCycleTime,
            part => wrench.Rotation = bolt.Rotation = -360 * part
        );
        // A full circle looks like none, so going from -360 to 0 is not seen.
        wrench.Rotation = 0;
        objectReactionAudioSource.Stop();
        WrenchReactionAfterRotation(isAutoComplete);
    }

    private void WrenchReactionAfterRotation(bool isAutoComplete)
    {
        if (!isAutoComplete)
            SparkleAt(wrenchData.wrench);
        Fly(
            wrenchData.wrench,
            wrenchData.initialPosOfWrentch,
            () =>
            {
                // The sway starts again only at home, and the task counts as finished after that.
                WrenchRocking.Enabled = true;
                FinishWrench(isAutoComplete);
            }
        );
    }

    private void FinishWrench(bool isAutoComplete)
    {
        // In the second challenge the wrench is due at 2, where its section is the praise. If the
        // number moved to 3 first, the child would hear that the wrench is not needed.
        if (!isAutoComplete)
            React(WrenchSections);
        subOppIDForCurrentChallenge++;
    }
}
