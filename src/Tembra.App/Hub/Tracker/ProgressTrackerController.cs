using Tembra.App.Hub.Staging;
using Tembra.Art.Effects;

namespace Tembra.App.Hub.Tracker;

/// <summary>Chooses what the bar at the top of a world shows, and whether the child's picture leads to the map.</summary>
public sealed class ProgressTrackerController : Component
{
    private const double SparkleTime = 0.5;

    private readonly TrackerView view;

    private ProgressTrackerController(TrackerView view, Touchable button) =>
        (this.view, worldZoneButton) = (view, button);

    public Touchable worldZoneButton { get; }

    /// <summary>At the base camp it shows the rocket's parts, and the camp decides about the button.</summary>
    public bool IsAtBaseCamp { get; set; }

    private static WorldOfTembraManager Journey => WorldOfTembraManager.Instance;

    public static ProgressTrackerController Create(HubStage stage)
    {
        var view = new TrackerView(stage);
        var button = stage.Touch(view.Photo, default, new Touchable { Touched = Journey.NavigateToZoneSelection });
        return view.Photo.Add(new ProgressTrackerController(view, button));
    }

    public void OfferMap(bool offered) => view.Badge.Active = worldZoneButton.IsOn = offered;

    protected override void OnStart()
    {
        if (IsAtBaseCamp)
            ActivateProgressBarForTransition(Journey.zoneTransitionID);
        else
            ActivateProgressBarForZones((int)Journey.activeZone);
    }

    private void ActivateProgressBarForTransition(int zoneID)
    {
        OfferMap(false);
        view.ShowParts(zoneID);
    }

    private void ActivateProgressBarForZones(int zoneID)
    {
        OfferMap(Journey.canAccessWorldZoneMap && (zoneID != (int)Zone.TreeHouse || Journey.BackToZone(zoneID)));
        if (Journey.IsLunarWorkshopUnlocked() || zoneID == WorldOfTembraManager.LastZone)
            view.ShowJourneysEnd();
        else
            SetUpTheProgressBar(zoneID);
    }

    private void SetUpTheProgressBar(int zoneID)
    {
        var fill = Journey.isHandAnimOn ? 0 : Journey.CalculateProgress();
        view.ShowProgress(fill, Journey.ZoneInProgress());
        if (fill < 1 || !Journey.IsFinished(zoneID))
            return;
        Fx.Sparkle.PlayAt(Owner.Parent!.Position);
        After(
            SparkleTime,
            () =>
            {
                Journey.canAccessWorldZoneMap = false;
                ActivateProgressBarForTransition(zoneID);
            }
        );
    }
}
