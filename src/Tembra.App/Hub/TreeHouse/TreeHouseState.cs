/*
 * Runs the child's stay in the tree house, from arrival to one of the ways out. OnStateEnter
 * either sends the child straight on or calls Welcome, which picks the talk, starts the idle timer
 * and, after any return through the mirror, lets the narration begin. Touches, timers and the end
 * of a talk all lead to handlers that call Leave, which freezes the set and stops what is running.
 * Whatever must still happen on the way out is therefore scheduled after Leave, not before it.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Characters;
using Tembra.Art.Effects;
using Tembra.Art.Sound;

namespace Tembra.App.Hub.TreeHouse;

/// <summary>
/// The first world and the child's home: two doors, a mirror into the dressing room, and a plant that startles.
/// </summary>
[ScreenOf(UIState.treeHouseState)]
public sealed class TreeHouseState : SceneState
{
    private const int zoneID = (int)Zone.TreeHouse;
    private const double IdleLimit = 60;
    /// <summary>
    /// Counted from the first key press, and in place of IdleLimit: a press at 10 moves the end
    /// from 60 to 40, one at 59 moves it to 89.
    /// </summary>
    private const double UndecidedLimit = 30;
    private const double DoorTime = 2;
    private const double MirrorTime = 2.8;
    private const double MirrorReturnTime = 4;
    private const double StartleDelay = 0.7;
    private const double StartleTime = 2;

    private readonly TreeHouseSet set;
    private readonly TreeHouseNarration narration;
    /// <summary>
    /// The idle timer or the undecided timer, whichever runs. It is null before Welcome and after
    /// Leave, and OnLateUpdate then does nothing.
    /// </summary>
    private Routine? timeOut;
    private bool isInteractionMade;
    private bool isLeaving;

    public TreeHouseState(TreeHouseSet set)
        : base(UIState.treeHouseState)
    {
        this.set = set;
        narration = new(set, LoadCurrentGameFromEETimeline, LoadRewardScreenFromLastEETimeline);
        foreach (var (index, door) in set.Doors.Index())
            door.Touched = () => OnDoorButtonClick(index);
        set.Plantbutton.Touched = () => Run(PlantTouchReaction);
        set.mirrorButton.Touched = OnMirrorButtonClick;
        set.dressingRoomButton.Touched = OnDressingButtonClick;
        set.stopButton.Armed = narration.PlayGameStopDial;
        set.stopButton.Confirmed = OnStopConfirmed;
    }

    private Touchable[] Furniture => [set.Plantbutton, set.mirrorButton, set.dressingRoomButton];

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        // Nothing may be touched during the arrival. AfterDressingRoom switches the furniture on
        // again, while the doors wait for the narration to open them.
        set.Doors.Concat(Furniture).Switch(false);
        DoorGames.SetAllDoorImages(set.Doors);
        // Must run before MovesOn, because a world counts as finished only when it is both
        // completed and arrived in, and this call records the arrival.
        MarkWelcomeGameCompleted();
        if (MovesOn())
            Leave();
        else if (
            dataController is { loadWelcomeGame: true }
            && WelcomeGame() is var welcome
            && DoorGames.SceneOf(welcome) is not null
        )
            LoadGame(welcome);
        else
            Welcome();
    }

    protected override void OnLateUpdate()
    {
        if (isInteractionMade || timeOut is null || !Keyboard.AnyWentDown)
            return;
        // Set once and not cleared, so later presses do not push the end back again.
        isInteractionMade = true;
        timeOut.Stop();
        timeOut = After(UndecidedLimit, OnInteractionMadeButTimeOut);
    }

    private static void MarkWelcomeGameCompleted()
    {
        if (dataController is { hasSeenIntroAnimation: true } && !journey.IsTransitionCompleted(zoneID))
            journey.SaveTransitionInfo(zoneID);
    }

    /// <summary>Sends the child on to a rocket part that waits, here or in a later world.</summary>
    private static bool MovesOn()
    {
        // A child who has already gone on to the next world is only visiting, so the answer rests
        // on the latest world alone and this world's own rocket part is not offered again.
        if (journey.BackToZone(zoneID))
            return journey.NavigateToLatestZoneIfCompleted();
        if (!journey.IsFinished(zoneID))
            return false;
        journey.NavigateToTreehouseBasecamp(zoneID);
        return true;
    }

    private static Game WelcomeGame()
    {
        // Matches only a list with at least one game and takes the first. A missing controller,
        // collection or list falls through to the game written out below, so the caller gets a
        // game either way.
        if (dataController?.masterGameCollection?.welcome_game is [var listed, ..])
            return listed.ToGame();
        Settings.DebugLog($"{Clock.Now} :: Did not find the welcome game : none is listed", isError: true);
        return new WelcomeGameModel
        {
            id = 1,
            gametype_id = 2,
            tembra_welcome_game_langinfos =
            [
                new() { game_language = GameSceneLang.ENGLISH, game_screen_name = "Welcome_Game_001" },
                new() { game_language = GameSceneLang.SPAINSH, game_screen_name = "ESP_Welcome_Game_001" },
            ],
        }.ToGame();
    }

    private void Welcome()
    {
        // Without a data controller the child counts as new with 0 stars, which gives the first
        // talk of the first day.
        narration.SelectTimelineaForEEGames(
            dataController?.hasSeenIntroAnimation == true,
            dataController?.play_child_reward_counter ?? 0
        );
        // Starts before the return through the mirror, so those moments count towards the limit
        // too.
        timeOut = After(IdleLimit, OnInteractionTimeOut);
        StartRoutine(AfterDressingRoom);
    }

    private async Task AfterDressingRoom()
    {
        if (dataController is { IsMirrorButtonPressed: true } store)
        {
            // Cleared at once, so that the leap out of the mirror is shown for one return only.
            store.IsMirrorButtonPressed = false;
            set.Buddy.Front.Owner.Active = false;
            await Delay(MirrorReturnTime / 4);
            set.Buddy.LeapOutOf(set.mirrorButton.Owner);
            await Delay(Buddy.LeapTime);
            set.Buddy.Celebrate();
            // Takes LeapTime off again so that the whole return lasts MirrorReturnTime: 1 before
            // the leap, then LeapTime, then 3 - LeapTime, which makes 4.
            await Delay(MirrorReturnTime * 3 / 4 - Buddy.LeapTime);
        }
        Furniture.Switch(true);
        narration.Restart();
    }

    /// <summary>
    /// Serves as the common way into a game: besides a touch, the undecided timer, the end of a
    /// first-day talk and too many requests for the dressing room come here with door 0. The guard
    /// keeps a second call from loading another game.
    /// </summary>
    private void OnDoorButtonClick(int doorIndex)
    {
        if (isLeaving)
            return;
        Leave();
        set.Doors[doorIndex].Trigger(PropMoves.Nudge.Name);
        Fx.Sparkle.InFront.PlayAt(set.Doors[doorIndex].Middle);
        set.Stage.Sound(Sounds.Sparkle);
        set.Buddy.LeapInto(set.Doors[doorIndex].Owner);
        // Has to follow Leave, which stops all routines and would cancel the wait.
        After(DoorTime, () => DoorGames.LoadGame(DoorGames.Behind(doorIndex)));
    }

    private void OnDressingButtonClick()
    {
        if (MayDress(set.dressingRoomButton))
            DressingRoomPass.Enter("avatar", Zone.TreeHouse);
    }

    private void OnMirrorButtonClick()
    {
        if (!MayDress(set.mirrorButton))
            return;
        Fx.Sparkle.InFront.PlayAt(set.mirrorButton.Owner.Require<Collider>().Bounds.Center);
        set.Stage.Sound(Sounds.Magic);
        set.Buddy.LeapInto(set.mirrorButton.Owner);
        // MayDress has already called Leave when it said yes, so this wait is not stopped by it.
        After(
            MirrorTime,
            () =>
            {
                // Read by AfterDressingRoom on the next arrival. The dressing room sign does not
                // set it, so coming back that way shows no leap.
                dataController.IsMirrorButtonPressed = true;
                DressingRoomPass.Enter("mirror", Zone.TreeHouse);
            }
        );
    }

    /// <summary>
    /// The nudge, rattle and knock answer every request, granted or not. Leave is called only for a
    /// granted one, so after a plain refusal the child can go on playing here.
    /// </summary>
    private bool MayDress(Touchable way)
    {
        way.Trigger(PropMoves.Nudge.Name);
        Padlock.Rattle(way.Owner);
        set.Stage.Sound(Sounds.Knock);
        var allowed = DressingRoomPass.TryUse(askedTooOften: () => OnDoorButtonClick(0));
        if (allowed)
            Leave();
        return allowed;
    }

    private async Task PlantTouchReaction()
    {
        var player = set.Stage.Timeline.playableDirector;
        set.Plantbutton.IsOn = false;
        set.Plantbutton.Trigger(TreeHouseSet.Rustle.Name);
        set.Stage.Sound(Sounds.Rustle);
        // Holds Zuvo's talk while the buddy is startled, for 0.7 + 2 = 2.7 in all, and lets it go
        // on from the same place.
        player.GraphPaused = true;
        await Delay(StartleDelay);
        set.Buddy.Trigger(Gestures.Startled);
        set.Stage.Audio.PlayAudioClip(Sounds.Boing);
        await Delay(StartleTime);
        player.GraphPaused = false;
        // Leave may have frozen the set in the meantime, and the plant must not come alive again
        // then.
        set.Plantbutton.IsOn = !isLeaving;
    }

    private void OnStopConfirmed()
    {
        Leave();
        // A child with an own account ends the application here; the others may have their
        // activity recorded first and then go back to the class.
        if (PlayingChild.HasOwnAccount)
        {
            DataController.ExitApplication();
            return;
        }
        if (Constants.ENABLE_TEMBRA_ACTIVITY_LOGGING == 1)
            journey.SaveWorldZoneActivity();
        PlayingChild.BackToClass();
    }

    private void OnInteractionTimeOut()
    {
        Leave();
        PlayingChild.TimeOut();
    }

    private void OnInteractionMadeButTimeOut() => OnDoorButtonClick(0);

    private void LoadCurrentGameFromEETimeline() => OnDoorButtonClick(0);

    private void LoadRewardScreenFromLastEETimeline()
    {
        Leave();
        uiController?.GoToRewardScreenState();
    }

    private void LoadGame(Game game)
    {
        Leave();
        DoorGames.LoadGame(game);
    }

    private void Leave()
    {
        isLeaving = true;
        timeOut?.Stop();
        // Keeps OnLateUpdate from starting a new timer when a key is pressed on the way out.
        timeOut = null;
        // Also ends AfterDressingRoom if it is still waiting, which would otherwise switch the
        // furniture on and start the talk after the freeze.
        StopAllRoutines();
        set.Freeze();
        set.Stage.Rest();
    }
}
