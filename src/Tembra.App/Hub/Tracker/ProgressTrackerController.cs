/*
 * Reads the journey's state once, when the component starts, and turns it into one of the views of
 * TrackerView: the parts won, progress towards the next part, or the journey's end. The same pass
 * decides whether the photo can be tapped. A full bar on a finished zone goes on by itself to the
 * row of parts after a sparkle.
 */
using Tembra.App.Hub.Staging;
using Tembra.Art.Effects;

namespace Tembra.App.Hub.Tracker;

/// <summary>
/// Chooses what the bar at the top of a world shows, and whether the child's picture leads to the map.
/// </summary>
public sealed class ProgressTrackerController : Component
{
    private const double SparkleTime = 0.5;

    private readonly TrackerView view;

    private ProgressTrackerController(TrackerView view, Touchable button) =>
        (this.view, worldZoneButton) = (view, button);

    /// <summary>
    /// Sits on the photo itself, so switching it off leaves the picture visible.
    /// </summary>
    public Touchable worldZoneButton { get; }

    /// <summary>At the base camp it shows the rocket's parts, and the camp decides about the button.</summary>
    public bool IsAtBaseCamp { get; set; }

    public static ProgressTrackerController Create(HubStage stage)
    {
        var view = new TrackerView(stage);
        // With an empty area, Touch falls back on its smallest target, centred on the photo's
        // origin.
        var button = stage.Touch(view.Photo, default, new Touchable { Touched = journey.NavigateToZoneSelection });
        return view.Photo.Add(new ProgressTrackerController(view, button));
    }

    public void OfferMap(bool offered) => view.Badge.Active = worldZoneButton.IsOn = offered;

    protected override void OnStart()
    {
        // IsAtBaseCamp has to be set before this runs, as it is not read again.
        if (IsAtBaseCamp)
            ActivateProgressBarForTransition(journey.zoneTransitionID);
        else
            ActivateProgressBarForZones((int)journey.activeZone);
    }

    private void ActivateProgressBarForTransition(int zoneID)
    {
        OfferMap(false);
        view.ShowParts(zoneID);
    }

    private void ActivateProgressBarForZones(int zoneID)
    {
        // In the tree house BackToZone must agree as well; in other zones the access flag alone
        // decides.
        OfferMap(journey.canAccessWorldZoneMap && (zoneID != (int)Zone.TreeHouse || journey.BackToZone(zoneID)));
        if (journey.IsLunarWorkshopUnlocked() || zoneID == WorldOfTembraManager.LastZone)
            view.ShowJourneysEnd();
        else
            SetUpTheProgressBar(zoneID);
    }

    private void SetUpTheProgressBar(int zoneID)
    {
        // While isHandAnimOn is set the bar stays empty, which also keeps the celebration below
        // from starting.
        var fill = journey.isHandAnimOn ? 0 : journey.CalculateProgress();
        view.ShowProgress(fill, journey.ZoneInProgress());
        if (fill < 1 || !journey.IsFinished(zoneID))
            return;
        Fx.Sparkle.InFront.PlayAt(Owner.Parent!.Position);
        After(
            SparkleTime,
            () =>
            {
                // The flag lives on the journey, so the map stays closed to later trackers too
                // until something sets it again.
                journey.canAccessWorldZoneMap = false;
                ActivateProgressBarForTransition(zoneID);
            }
        );
    }
}
