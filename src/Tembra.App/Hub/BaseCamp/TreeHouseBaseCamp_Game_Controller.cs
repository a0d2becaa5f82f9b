/*
 * Runs one delivery from greeting to map. The constructor builds the set, prepares three timeline
 * segments and attaches the touch handlers; OnStart plays the first segment. A tap, a drop or the
 * end of the wait all lead to RocketPartDraggedToRocket, which moves the part into place, mounts
 * it and plays the closing segment. That segment opens the map button, and a tap on it or a last
 * wait leaves the scene.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Effects;
using Tembra.Art.Sound;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.BaseCamp;

/// <summary>
/// Puts a finished world's part on the rocket: the first by a tap on the rocket, the others by dragging, and any by
/// itself if the child waits. Then it points the way to the map.
/// </summary>
public sealed class TreeHouseBaseCamp_Game_Controller : Component
{
    private const int LastTransition = WorldOfTembraManager.LastZone - 1;
    private const double OpeningTime = 0.8;
    private const double Patience = 8;
    private const double MountingTime = 0.6;
    private const double EngineTestTime = 1.5;
    private const double MapPatience = 5;

    private readonly BaseCampSet camp;
    private readonly Segment startTimings;
    private readonly Segment rocketTouchJumpTime;
    private readonly Segment interactionTimings;
    /// <summary>
    /// True from the moment the map is offered until the scene is left. It keeps early taps on the
    /// photo without effect and lets only one call leave.
    /// </summary>
    private bool isHandAnimOn;

    public TreeHouseBaseCamp_Game_Controller(Language language, int transition)
    {
        // Parts is indexed and the friends are counted from this number, so a transition of 0 is
        // treated as 1.
        TransitionNumber = Math.Clamp(transition, 1, LastTransition);
        camp = new BaseCampSet(language, TransitionNumber);
        // On delivery 1 Zuvo is the only host, so both names mean the same speaker.
        var (zuvo, finder) = (camp.Hosts[0], camp.Hosts[^1]);
        var task = IsFirst ? BaseCampLines.TapTheRocket : BaseCampLines.DragThePart;

        // Touch opens after the finder's line and before the task is spoken, so a quick child need
        // not hear the task out.
        startTimings = Stage
            .Script.Begin()
            .Wait(OpeningTime)
            .Signal(finder.Wave)
            .Say(BaseCampLines.Parts[TransitionNumber - 1], finder)
            .Signal(() => ManageRocketPartCollider(true))
            .Say(task, zuvo)
            .Wait(Patience)
            .Signal(CallForAutoComplete);
        // Played after a tap on the rocket when the part must be dragged: the task is said again
        // and the full wait starts anew.
        rocketTouchJumpTime = Stage.Script.Begin().Say(task, zuvo).Wait(Patience).Signal(CallForAutoComplete);
        interactionTimings = Stage
            .Script.Begin()
            .Say(BaseCampLines.ItFits, finder)
            .Signal(() => camp.Rocket.Fire.Active = true)
            .Sound(Sounds.Rocket)
            .Wait(EngineTestTime)
            .Signal(() => camp.Rocket.Fire.Active = false)
            .Say(TransitionNumber == LastTransition ? BaseCampLines.Ready : BaseCampLines.MoreToFind, zuvo)
            .Signal(PointAtMapButton)
            .Say(BaseCampLines.TapYourPicture)
            .Wait(MapPatience)
            .Signal(TransitionFinished);

        camp.rocketBodyDevObject.Touched = RocketTouched;
        camp.rocketPart.Delivered = RocketPartDraggedToRocket;
        camp.Tracker.worldZoneButton.Touched = OnClickChildPhoto;
        ManageRocketPartCollider(false);
    }

    /// <summary>The world whose part is delivered.</summary>
    public int TransitionNumber { get; }

    public HubStage Stage => camp.Stage;

    private bool IsFirst => TransitionNumber == 1;

    protected override void OnStart() => InitialJumpOnTimeline();

    private void InitialJumpOnTimeline() => Stage.Play(startTimings);

    /// <summary>
    /// The rocket reacts in every delivery, the loose part only from the second on.
    /// </summary>
    private void ManageRocketPartCollider(bool IsPartActive) =>
        (camp.rocketBodyDevObject.IsOn, camp.rocketPart.IsOn) = (IsPartActive, IsPartActive && !IsFirst);

    private void RocketTouched()
    {
        camp.rocketBodyDevObject.IsOn = false;
        camp.Rocket.Root.Play(PropMoves.Nudge);
        Stage.Audio.PlaySfxAudios(isCorrect: true);
        if (IsFirst)
            RocketPartDraggedToRocket();
        else
            Stage.Play(rocketTouchJumpTime);
    }

    private void CallForAutoComplete() => RocketPartDraggedToRocket();

    private void RocketPartDraggedToRocket()
    {
        var part = camp.rocketPart.Owner;
        camp.rocketPart.TakeAway();
        camp.rocketBodyDevObject.IsOn = false;
        // Stops the running segment, whose wait would otherwise end in a second automatic delivery
        // while the part is moving.
        Stage.Timeline.Pause();
        // The hover animation has to end first, since the move now guides the part.
        part.Require<Animator>().Enabled = false;
        part.Pose = Pose.Rest;
        part.MoveTo(camp.Rocket.PlaceOf(TransitionNumber), MountingTime).Then(CorrectAnsReactionAfterDrag);
    }

    private void CorrectAnsReactionAfterDrag()
    {
        // The loose picture goes as the rocket shows the mounted part in its stead.
        camp.rocketPart.Owner.Active = camp.rocketBosterBase.Active = false;
        camp.Rocket.Mount(TransitionNumber);
        Fx.Sparkle.InFront.PlayAt(camp.Rocket.PlaceOf(TransitionNumber), 1.5f);
        Fx.ConfettiRain.InFront.PlayAt(new(0, Screen.Bounds.Max.Y));
        Stage.Audio.PlaySfxAudios(isCorrect: true);
        camp.Buddy.Celebrate();
        foreach (var host in camp.Hosts)
            host.Celebrate();
        Stage.Play(interactionTimings);
    }

    private void PointAtMapButton()
    {
        journey.canAccessWorldZoneMap = isHandAnimOn = true;
        camp.Tracker.OfferMap(true);
        GuidingHand.PointAt(Stage, camp.Tracker.Owner.Position - Vector2.UnitY / 3);
    }

    private void TransitionFinished() => OnClickChildPhoto();

    private void OnClickChildPhoto()
    {
        if (!isHandAnimOn)
            return;
        // A tap may come before the last wait is over, so that wait is stopped here.
        Stage.Timeline.Pause();
        journey.canAccessWorldZoneMap = isHandAnimOn = false;
        uiController?.GoToZoneSelectionState(bypass: false, handAnim: true);
    }
}
