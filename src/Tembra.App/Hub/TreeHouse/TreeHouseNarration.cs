/*
 * Writes all of Zuvo's talks onto the stage's script once, in the constructor, and afterwards only
 * chooses which segment to play. A Talk pairs the segment that opens it with the one that a tap on
 * Zuvo jumps to. SelectTimelineaForEEGames has to choose the talk before Restart plays it, and a
 * talk that ends in Rest gives way to the one kept for afterwards. The flag
 * isCharacterButtonActivated decides whether a tap counts, and an answered tap turns it off.
 */
using Tembra.App.Hub.Staging;
using Tembra.App.Hub.Worlds;
using Tembra.Art.Sound;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.TreeHouse;

/// <summary>
/// Zuvo's talks in the tree house. Those of the first day wait for a tap on him, and go on without one.
/// </summary>
internal sealed class TreeHouseNarration
{
    private const double OpeningTime = 0.7;
    private const double DoorsOpenAfter = 0.1;
    private const double TapWindow = 4;
    private const double SecondPressWindow = 5;
    private const double StopDialDelay = 0.2;

    private readonly TreeHouseSet set;
    private readonly Talk revisit;
    private readonly Talk[] firstDay;

    /// <summary>For a child who is still on her first day, and has not come back from anywhere.</summary>
    private readonly Talk reminder;
    private readonly Segment stopButtonTime;
    private Talk current;
    private Talk afterwards;
    private bool isCharacterButtonActivated;

    public TreeHouseNarration(TreeHouseSet set, Action loadCurrentGame, Action loadRewardScreen)
    {
        // Assigned first, because Begin reaches both the stage and Zuvo through this field.
        this.set = set;
        var greeting = Begin()
            .Wait(DoorsOpenAfter)
            .Signal(OpenDoors)
            .Wait(OpeningTime - DoorsOpenAfter)
            .Say(TreeHouseLines.WelcomeBack + ZoneLines.PickADoor)
            .Signal(Rest);
        current = afterwards = revisit = new(greeting, AfterTap: greeting);
        // Has no OpenDoors of its own: it becomes current only after the first talk of the first
        // day, which has opened them already.
        var invitation = Begin().Say(ZoneLines.PickADoor).Signal(Rest);
        reminder = new(invitation, AfterTap: invitation);
        // Picked by stars less one, clamped to the array: 0 or 1 gives the first talk, 2 the
        // second, 3 or more the third. Only the first ends in Rest and opens the doors; the other
        // two end by leaving the scene.
        firstDay =
        [
            Invite(
                TreeHouseLines.Welcome,
                rest => rest.Signal(OpenDoors).Say(TreeHouseLines.Quest).Say(ZoneLines.PickADoor).Signal(Rest)
            ),
            Invite(TreeHouseLines.GiveMeFive, rest => rest.Say(TreeHouseLines.OneMore).Signal(loadCurrentGame)),
            Invite(TreeHouseLines.GiveMeFive, rest => rest.Say(TreeHouseLines.Surprise).Signal(loadRewardScreen)),
        ];
        stopButtonTime = Stage
            .Script.Begin()
            .Wait(StopDialDelay)
            .Say(FrameworkLines.StopAgain)
            .Wait(SecondPressWindow)
            .Signal(set.stopButton.StopStopButtonAnimation)
            .Signal(Restart);
        set.ZuvoButton.Touched = AnswerTap;
    }

    private HubStage Stage => set.Stage;

    /// <param name="stars">Games played towards the next reward; the welcome game gives the first.</param>
    public void SelectTimelineaForEEGames(bool hasSeenIntro, int stars) =>
        (current, afterwards) = hasSeenIntro
            ? (revisit, revisit)
            : (firstDay[Math.Clamp(stars - 1, 0, firstDay.Length - 1)], reminder);

    /// <summary>
    /// Plays from the opening, so an invitation that the stop button broke off is made again from
    /// its start.
    /// </summary>
    public void Restart() => Stage.Play(current.Opening);

    public void PlayGameStopDial()
    {
        // A tap would otherwise cut off the request for a second press. The talk that Restart
        // brings back turns taps on again.
        isCharacterButtonActivated = false;
        Stage.Play(stopButtonTime);
    }

    private Segment Begin() => Stage.Script.Begin().Signal(set.Zuvo.Wave);

    /// <summary>
    /// Taps count from the start of the invitation until TapWindow has passed after it. The rest
    /// turns them off itself, since it can also be reached without a tap.
    /// </summary>
    private Talk Invite(Line invitation, Action<Segment> writeRest)
    {
        var opening = Begin()
            .Wait(OpeningTime)
            .Signal(() => isCharacterButtonActivated = true)
            .Say(invitation)
            .Wait(TapWindow);

        // With no signal to stop it, the opening runs on into the rest.
        var rest = Stage.Script.Begin().Signal(() => isCharacterButtonActivated = false).Signal(set.Zuvo.Celebrate);
        writeRest(rest);
        return new(opening, rest);
    }

    private void OpenDoors() => set.Doors.Switch(true);

    private void Rest()
    {
        Stage.Rest();
        (current, isCharacterButtonActivated) = (afterwards, true);
    }

    private void AnswerTap()
    {
        if (!isCharacterButtonActivated)
            return;
        isCharacterButtonActivated = false;
        AppLogs.Debug("Character Interacted");
        Stage.Sound(Sounds.Clap);
        Stage.Play(current.AfterTap);
    }

    private sealed record Talk(Segment Opening, Segment AfterTap);
}
