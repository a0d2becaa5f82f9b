/*
 * Runs one visit to the world map. The constructor builds the spoken scripts and wires the
 * islands, the rocket and the stop button; OnStart then plays the opening and sets the timers.
 * isTransition is fixed at construction and splits the behaviour: either the child chooses freely
 * among the open worlds, or only newZone leads on. The islands and the rocket stay off until a
 * script ends in PromptFinished, except the island the hand points at. Taps and timers both choose
 * a world through GoToSelectedZone, which ends the visit.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Effects;
using Tembra.Art.Sound;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Map;

/// <summary>
/// Invites the child to pick a world, reminds them, and picks one itself in the end; or points to a new world.
/// </summary>
public sealed class ZoneSelectionController : Component
{
    /// <summary>
    /// Seconds from OnStart, used only when the child chooses freely: reminders at 15 and 25, then
    /// the map picks by itself at 32.
    /// </summary>
    private const double FirstReminderAt = 15;
    private const double LastReminderAt = 25;
    private const double PicksAt = 32;
    private const double OpeningTime = 1.1;
    private const double HandAppearsAt = 2.1;
    private const double TransitionPatience = 5.1;
    private const double FlightTime = 2.2;

    private readonly MapSet map;
    private readonly Action<int> goToZone;
    private readonly bool isTransition = journey.isHandAnimOn;
    /// <summary>
    /// A zoneTransitionID of 3 gives world 4. An ID of 0 would give 1 and is raised to 2, so the
    /// index newZone - 2 into the directions cannot go below 0.
    /// </summary>
    private readonly int newZone = Math.Clamp(journey.zoneTransitionID + 1, 2, WorldOfTembraManager.LastZone);
    private readonly Segment opening;
    private readonly Segment repeatPromptJumpTime;
    private readonly Segment rocketPromptJumpTime;
    private readonly Segment end15SecJumpTime;
    private readonly Segment end25SecJumpTime;
    private readonly Segment JumpTimeForLunarWorkshop;
    private SceneObject? pinkHand;

    public ZoneSelectionController(MapSet map, Action<int> goToZone)
    {
        (this.map, this.goToZone) = (map, goToZone);
        var directions = MapLines.Directions[newZone - 2];
        // Both openings share this start. On a transition the speech ends in WaitFor5Seconds, so
        // the wait before the automatic pick counts from the end of the directions and not from
        // OnStart.
        var wipe = Stage.Script.Begin().Wait(OpeningTime).Signal(Reveal);
        opening = isTransition
            ? wipe.Say(MapLines.Opened + directions).Signal(WaitFor5Seconds)
            : wipe.Say(MapLines.Intro).Signal(PromptFinished);
        repeatPromptJumpTime = Prompt(isTransition ? directions : MapLines.Locked);
        rocketPromptJumpTime = Prompt(MapLines.Rocket);
        end15SecJumpTime = Prompt(MapLines.Reminder);
        end25SecJumpTime = Prompt(MapLines.LastReminder);
        JumpTimeForLunarWorkshop = Stage
            .Script.Begin()
            .Say(MapLines.BlastOff)
            .Signal(LiftOff)
            .Sound(Sounds.Rocket)
            .Wait(FlightTime)
            .Signal(LunarWorkshopAnimationEnd);

        // Ends with the same signal as the opening, so the islands come on even if this is the
        // script that runs to its end.
        var stopPrompt = Stage
            .Script.Begin()
            .Say(FrameworkLines.StopAgain)
            .Signal(isTransition ? WaitFor5Seconds : PromptFinished);
        map.stopButton.Armed = () => Stage.Play(stopPrompt);

        // The list counts from 0 but worlds count from 1, here and in each later use of map.Zones.
        foreach (var (index, island) in map.Zones.Index())
            island.Touched = () => ZoneTouchedOfIndex(index + 1);
        map.RocketButton.Touched = RocketTouched;
        Stage.KeysBeginAt([map.Zones[MostAdvancedZone - 1], .. map.Zones]);
        EnableInteractableCollider(false);
    }

    private HubStage Stage => map.Stage;

    /// <summary>The world after the last delivery, or the last one that is open if that is still locked.</summary>
    private int MostAdvancedZone => Math.Min(newZone, journey.UnlockedZones);

    protected override void OnStart()
    {
        Stage.Play(opening);
        if (isTransition)
        {
            // One second after Reveal at 1.1, so the firework comes before the hand.
            After(HandAppearsAt, PointAtNewZone);
            return;
        }
        After(FirstReminderAt, () => Stage.Play(end15SecJumpTime));
        After(LastReminderAt, () => Stage.Play(end25SecJumpTime));
        After(PicksAt, SelctMostAdvancedZoneAsTimerEnd);
    }

    private Segment Prompt(Line line) => Stage.Script.Begin().Say(line).Signal(PromptFinished);

    private void EnableInteractableCollider(bool on) => map.interactableElements.Switch(on);

    private void Reveal()
    {
        foreach (var island in map.Zones.Take(journey.UnlockedZones))
            island.Trigger(PropMoves.Nudge.Name);
        if (!isTransition)
            return;
        Fx.Firework.InFront.PlayAt(map.Zones[newZone - 1].Owner.Position);
        Stage.Sound(Sounds.Magic);
    }

    private void PromptFinished()
    {
        EnableInteractableCollider(true);
        Stage.Rest();
    }

    private void WaitFor5Seconds()
    {
        PromptFinished();
        After(TransitionPatience, SelctMostAdvancedZoneAsTimerEnd);
    }

    /// <summary>What the hand points at takes a tap, though the way there is still being told.</summary>
    private void PointAtNewZone()
    {
        var island = map.Zones[newZone - 1];
        pinkHand = GuidingHand.PointAt(Stage, island.Owner.Position);
        island.IsOn = true;
    }

    /// <summary>
    /// With newZone 4 and only 3 worlds open, the timer goes to world 3.
    /// </summary>
    private void SelctMostAdvancedZoneAsTimerEnd() => GoToSelectedZone(MostAdvancedZone);

    private void ZoneTouchedOfIndex(int zone)
    {
        var island = map.Zones[zone - 1];
        map.interactableElements.TurnOnRestOfObject(island);
        island.Trigger(PropMoves.Nudge.Name);
        map.RattleLock(zone);
        Stage.Sound(MapSet.IsZoneLocked(zone) ? Sounds.Knock : Sounds.Tap);
        // On a transition every island but newZone repeats the directions, even an open one; in a
        // free choice only the locked ones prompt. A newZone that is still locked falls through
        // both branches and just nudges, rattles and knocks.
        if (isTransition ? zone != newZone : MapSet.IsZoneLocked(zone))
            Stage.Play(repeatPromptJumpTime);
        else if (!MapSet.IsZoneLocked(zone))
            GoToSelectedZone(zone);
    }

    private void RocketTouched()
    {
        map.interactableElements.TurnOnRestOfObject(map.RocketButton);
        map.RocketButton.Trigger(PropMoves.Nudge.Name);
        Stage.Sound(Sounds.Beep);
        if (!isTransition)
            Stage.Play(rocketPromptJumpTime);
    }

    private void GoToSelectedZone(int zone)
    {
        pinkHand?.Destroy();
        // A stop prompt started after the choice would switch the islands on again at its end, and
        // on a transition set a new timer.
        map.stopButton.Armed = null;
        // Drops the reminders and the automatic pick, which could otherwise choose a second world.
        CancelCalls();
        EnableInteractableCollider(false);
        Stage.Timeline.Pause();
        // Only a transition to the last world gets the rocket flight; LunarWorkshopAnimationEnd
        // then calls goToZone. In a free choice the same world is entered at once.
        if (isTransition && zone == WorldOfTembraManager.LastZone)
            Stage.Play(JumpTimeForLunarWorkshop);
        else
            goToZone(zone);
    }

    private void LiftOff()
    {
        var rocket = map.Rocket.Root;
        map.Rocket.Fire.Active = true;
        Fx.Poof.PlayAt(rocket.Position);
        // Comes down a little left of and above the last island. The arc, the turn and the
        // shrinking take FlightTime, the same span the script waits before it leaves the map.
        rocket.ArcTo(map.Zones[^1].Owner.Position + new Vector2(-0.7f, 0.5f), 1.2f, FlightTime).Ease(Ease.InOutQuad);
        rocket.RotateTo(-30, FlightTime);
        rocket.ScaleTo(0.18f, FlightTime);
    }

    private void LunarWorkshopAnimationEnd()
    {
        Stage.Timeline.Pause();
        goToZone(WorldOfTembraManager.LastZone);
    }
}
