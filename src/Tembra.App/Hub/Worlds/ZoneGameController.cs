using Tembra.App.Hub.Staging;
using Tembra.App.Hub.Tracker;
using Tembra.Art.Characters;
using Tembra.Art.Effects;
using Tembra.Art.Sound;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Worlds;

/// <summary>
/// A visit to a world: the host's welcome or greeting, props that answer a tap, and the leap through a door, which
/// the first door gets when time is up. A world adds its own props in <see cref="Furnish"/>.
/// </summary>
public abstract class ZoneGameController(ZonePlan plan) : Component
{
    private const double GraceAfterPrompt = 1;
    private const double ReactionTime = 1.4;
    private const double SparkleTime = 0.9;
    private const double WipeTime = 1.4;
    private const double OpeningWipeTime = 0.7;

    public bool childFirstTimeVisit;
    public bool Unlocked_Dr_PlimboLunarWorkshop;

    /// <summary>The child has come for the rocket part. The doors stay shut, and no time runs out.</summary>
    public bool isRocketPartAchieved;

    private readonly List<Touchable> props = [];
    private Buddy buddy = null!;
    private RocketPartFind rocketPart = null!;
    private RewardController reward = null!;
    private StarProgressionManager starProgressionManagerInstance = null!;
    private Segment intro = null!;
    private Segment[] firstJumpTimeNotUnlockedWorkshop = [];
    private Segment firstJumpTimeUnlockedWorkshop = null!;
    private Segment avatarJumpTime = null!;

    /// <summary>Lets a prop's move and sound run their course when the host has nothing to say about it.</summary>
    private Segment noAnimationJumpTime = null!;
    private int doorIndex;
    private bool thirtySecondTimerReached;
    private bool currentAnimationOrAudioPlaying;

    public Zone Zone => plan.Zone;

    public IReadOnlyList<Door> Doors { get; private set; } = [];

    protected HubStage Stage { get; private set; } = null!;

    protected SpeakingHost Host { get; private set; } = null!;

    /// <summary>What the host may still say to a tap. A world takes out what is no longer so.</summary>
    protected List<Line> Chat { get; } = [.. plan.Chat];

    /// <summary>The child is on the way out, and nothing may call them back.</summary>
    protected bool IsLeaving { get; private set; }

    /// <summary>Seconds from the start of the visit, whatever the child does meanwhile.</summary>
    protected virtual int TimeLimit => 30;

    protected virtual Line Quest => ZoneLines.EarnAPart;

    protected virtual bool SitsOnReturn => true;

    private IEnumerable<Touchable> interactiveElements => isRocketPartAchieved ? props : props.Concat(Doors);

    internal HubStage SetStage(Language language)
    {
        Stage = new HubStage(plan.Backdrop, plan.Realm.Music, language);
        Host = Stage.Host(plan.Realm.Host);
        buddy = new Buddy(Stage);
        WriteOpenings();
        noAnimationJumpTime = Stage.Script.Begin().Wait(ReactionTime).Signal(PromptFinished);
        avatarJumpTime = Stage.Script.Begin().Wait(Buddy.LeapTime).Signal(JumpFinished);
        Doors = Door.Row(
            Stage,
            Zone,
            plan.Door,
            plan.DoorLevel,
            spacing: WorldOfTembraManager.DoorsOf(Zone) > 3 ? 210 : 240
        );
        foreach (var (index, door) in Doors.Index())
            door.Touched = () => DoorTouched(index);
        Furnish();
        Chatting(Host, Chat);
        Add(buddy.MakeTouchable(), _ => PlayBuddyPrompt());
        rocketPart = new RocketPartFind(Stage, Zone, Host, buddy) { Shown = IntroFinished, Taken = Leave };

        ProgressTrackerController.Create(Stage);
        (reward, starProgressionManagerInstance) = (Fixtures.Rewards(), Fixtures.Wipe());
        Fixtures.StopSign();
        Stage.KeysBeginAt([.. Doors, rocketPart.Part]);
        Stage.Finish();
        return Stage;
    }

    /// <summary>Puts the world's props on the stage, and writes what is said about them.</summary>
    protected abstract void Furnish();

    protected override void OnStart()
    {
        ToggleAllInteraction(false);
        if (isRocketPartAchieved || (childFirstTimeVisit && Zone != Zone.LunarWorkshop))
            foreach (var door in Doors)
                door.HidePicture();
        if (!childFirstTimeVisit && SitsOnReturn)
        {
            Host.FireTrigger(Gestures.Sit);
            buddy.Trigger(Gestures.Sit);
        }
        PauseAndJumpTimeline();
        if (!isRocketPartAchieved)
            After(TimeLimit, ThirtySecondTimeoutOccur);
    }

    /// <summary>Makes a prop answer a tap, and be switched on and off with the rest of the world.</summary>
    protected Touchable Add(Touchable prop, Action<Touchable>? reaction)
    {
        props.Add(prop);
        prop.Touched = () => reaction?.Invoke(prop);
        return prop;
    }

    /// <summary>A reaction after which the prop is out of play for the rest of the visit.</summary>
    protected void PlayOnce(Touchable prop, AnimationClip move, AudioClip sound, Segment? segment = null)
    {
        PlayAnimationWithAudio(prop, move.Name, sound, segment);
        props.Remove(prop);
    }

    /// <summary>Lets a host answer a tap with one of some lines.</summary>
    protected void Chatting(SpeakingHost host, IReadOnlyList<Line> lines)
    {
        var prompts = lines.ToDictionary(
            line => line,
            line => Stage.Script.Begin().Say(line, host).Signal(PromptFinished)
        );
        Add(Stage.Touch(host.Owner, Rig.Extent, new Touchable()), PlayHostPrompt);

        void PlayHostPrompt(Touchable figure) =>
            PlayAnimationWithAudio(figure, Gestures.Wave, Sounds.Tap, prompts[Chance.Pick(lines)]);
    }

    /// <summary>What the host says a moment after a prop has been tapped.</summary>
    protected Segment Remark(Line line, double after = 1) =>
        Stage.Script.Begin().Wait(after).Say(line, Host).Signal(PromptFinished);

    protected Segment[] Remarks(Line[] lines) => [.. lines.Select(line => Remark(line))];

    /// <summary>The prop is off from now until its segment ends or another is tapped.</summary>
    protected void PlayAnimationWithAudio(Touchable prop, string move, AudioClip sound, Segment? segment = null)
    {
        interactiveElements.TurnOnRestOfObject(prop);
        currentAnimationOrAudioPlaying = true;
        prop.Trigger(move);
        if (plan.SoundsOverlap)
            Stage.Audio.PlayAudioClip(sound);
        else
            Stage.Sound(sound);
        Stage.Play(segment ?? noAnimationJumpTime);
    }

    private void WriteOpenings()
    {
        intro = Stage
            .Script.Begin()
            .Wait(OpeningWipeTime)
            .Signal(Host.Wave)
            .Say(plan.Welcome, Host)
            .Signal(FadeInDoorImages)
            .Sound(Sounds.Magic)
            .Signal(IntroFirstPromptFinished)
            .Say(Quest + ZoneLines.PickADoor)
            .Signal(IntroFinished);
        firstJumpTimeNotUnlockedWorkshop = [.. plan.Greetings.Select(Greeting)];
        firstJumpTimeUnlockedWorkshop = Greeting(ZoneLines.BackFromTheMoon);

        Segment Greeting(Line line) =>
            Stage
                .Script.Begin()
                .Wait(OpeningWipeTime)
                .Signal(IntroFirstPromptFinished)
                .Signal(Host.Wave)
                .Say(line + ZoneLines.PickADoor, Host)
                .Signal(IntroFinished);
    }

    private void PauseAndJumpTimeline() =>
        Stage.Play(
            isRocketPartAchieved ? rocketPart.rocketPartAchievedJumpTime
            : childFirstTimeVisit ? intro
            : Unlocked_Dr_PlimboLunarWorkshop && Zone != Zone.LunarWorkshop ? firstJumpTimeUnlockedWorkshop
            : Chance.Pick(firstJumpTimeNotUnlockedWorkshop)
        );

    private void ToggleAllInteraction(bool on)
    {
        props.Switch(on);
        Doors.Switch(on && !isRocketPartAchieved);
    }

    private void FadeInDoorImages()
    {
        journey.SaveTransitionInfo((int)Zone);
        foreach (var door in Doors)
            door.FadeInPicture();
    }

    private void IntroFirstPromptFinished() => ToggleAllInteraction(!IsLeaving);

    private void IntroFinished()
    {
        Stage.Rest();
        ToggleAllInteraction(!IsLeaving);
    }

    protected virtual void PromptFinished()
    {
        IntroFinished();
        currentAnimationOrAudioPlaying = false;
        CheckForTimerReached();
    }

    private void CheckForTimerReached()
    {
        if (!thirtySecondTimerReached)
            return;
        if (!plan.GivesLastChance)
            ToggleAllInteraction(false);
        After(GraceAfterPrompt, JumpToFirstDoor);
    }

    private void ThirtySecondTimeoutOccur()
    {
        thirtySecondTimerReached = true;
        ToggleAllInteraction(false);
        if (!currentAnimationOrAudioPlaying)
            JumpToFirstDoor();
    }

    private void JumpToFirstDoor() => DoorTouched(0);

    private void DoorTouched(int door)
    {
        if (IsLeaving || isRocketPartAchieved)
            return;
        Leave();
        doorIndex = door;
        Doors[door].Trigger(PropMoves.Nudge.Name);
        After(plan.DoorSparkleDelay, () => reward.PlayRewardsWithAsync(Doors[door].Middle));
        Stage.Sound(Sounds.Sparkle);
        buddy.LeapInto(Doors[door].Owner);
        Stage.Play(avatarJumpTime);
    }

    private void JumpFinished()
    {
        Stage.Timeline.Pause();
        ZoneState.OnClickDoorButton(doorIndex);
    }

    private void PlayBuddyPrompt()
    {
        buddy.Trigger(Gestures.Wave);
        Stage.Sound(Sounds.Tap);
        if (DressingRoomPass.TryUse(askedTooOften: JumpToFirstDoor))
            StartRoutine(OnDressingButtonClick);
    }

    private async Task OnDressingButtonClick()
    {
        Leave();
        Fx.Sparkle.InFront.PlayAt(buddy.Front.Rig[Joint.Head].Position);
        await Delay(SparkleTime);
        starProgressionManagerInstance.StartFadeOutTransition(isFadeForCameraTransition: true);
        await Delay(WipeTime);
        DressingRoomPass.Enter("avatar", Zone);
    }

    private void Leave()
    {
        IsLeaving = true;
        ToggleAllInteraction(false);
    }
}
