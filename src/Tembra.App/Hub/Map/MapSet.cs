/*
 * Builds the whole map in its constructor from the journey's current state: islands, rocket,
 * characters, progress bar and stop button. What is locked is decided at that moment, so a zone
 * opened later does not change the islands already built. The built objects are offered as
 * properties for touch handling. Zone numbers start at 1, while the arrays start at 0.
 */
using Tembra.App.Avatars;
using Tembra.App.Hub.Staging;
using Tembra.App.Hub.Tracker;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Children;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.Map;

/// <summary>
/// The map as it stands for one child: six islands, locks on those not yet reached, and the rocket so far.
/// </summary>
public sealed class MapSet
{
    private const double FadeInTime = 1;

    private static readonly Backdrop View = new("Zone Map", Islands.Map);
    /// <summary>
    /// Drawn once for all maps. Island takes them by index, so Islands.Worlds must be in the same
    /// order as the values of Zone.
    /// </summary>
    private static readonly Sprite[] Pictures = [.. Islands.Worlds.Select(world => Drawn.Sprite("Island", world.Draw))];
    private static readonly Color Faraway = Color.Hex("#B9C8DC");

    public MapSet(SceneObject parent, Language language)
    {
        // Must be set first, as the islands, the rocket and all that follows are placed on it.
        Stage = new HubStage(View, Music.Title, language, parent);
        Zones = [.. Enum.GetValues<Zone>().Select(Island)];
        Rocket = new RocketModel(Stage, 826, 404, 0.4f);
        // One less than the number of open zones: with three zones open, the argument is 2, and
        // with only the first open it is 0.
        Rocket.Mount(journey.UnlockedZones - 1);
        Rocket.Root.Add(new Animator { States = new AnimationSet().With(PropMoves.Nudge) });
        RocketButton = Stage.Touch(Rocket.Root, RocketModel.Extent, new Touchable());
        Stage.Host(Character.Zuvo, 92, 716, 0.6f);
        var avatar = AvatarRig.Create(ChildView.Front, Stage.Root).Owner;
        (avatar.Position, avatar.Scale) = (Drawn.OnStage(1188, 726), new(0.56f));
        // These two start invisible and fade in over one second, while the islands are there from
        // the start.
        foreach (var newcomer in new[] { avatar, Rocket.Root })
        {
            newcomer.Opacity = 0;
            newcomer.FadeTo(1, FadeInTime);
        }

        SetProgressBar(new TrackerView(Stage));
        stopButton = HubStopSign.Create(Stage);
        Stage.Adopt(Fixtures.Wipe());
        Stage.Finish(stopButton.Owner);
    }

    public HubStage Stage { get; }

    /// <summary>The islands in the order of the journey.</summary>
    public Touchable[] Zones { get; }

    public RocketModel Rocket { get; }

    public Touchable RocketButton { get; }

    public HubStopSign stopButton { get; }

    public IEnumerable<Touchable> interactableElements => Zones.Append(RocketButton);

    /// <summary>
    /// The newest open zone counts as unlocked: with UnlockedZones at 3, zone 3 is open and zone 4
    /// is locked.
    /// </summary>
    public static bool IsZoneLocked(int zone) => zone > journey.UnlockedZones;

    /// <summary>
    /// Takes a zone number from 1 upwards, and is meant for a locked zone, as only those were given
    /// a padlock.
    /// </summary>
    public void RattleLock(int zone) => Padlock.Rattle(Zones[zone - 1].Owner);

    private static void SetProgressBar(TrackerView tracker)
    {
        // The order matters, because the finished journey must be caught before the test for the
        // last zone. The last case shows progress within the current zone, starting from 0 while
        // isHandAnimOn is set.
        if (journey.IsLunarWorkshopUnlocked())
            tracker.ShowJourneysEnd();
        else if (journey.UnlockedZones >= WorldOfTembraManager.LastZone)
            tracker.ShowParts(journey.UnlockedZones);
        else
            tracker.ShowProgress(journey.isHandAnimOn ? 0 : journey.CalculateProgress(), journey.UnlockedZones);
    }

    private Touchable Island(Zone zone, int index)
    {
        var island = Stage.Prop($"{zone} Zone", Pictures[index], Islands.Worlds[index].X, Islands.Worlds[index].Y);
        // The touch area is set by hand for each kind of island: the lunar workshop's is narrower
        // and taller than the others.
        island.Owner.Require<BoxCollider>().Size = zone == Zone.LunarWorkshop ? new(2.4f, 2.6f) : new(2.9f, 2.4f);
        if (IsZoneLocked((int)zone))
        {
            // A locked island is tinted and given a padlock, but its touch area stays, so a tap on
            // it can still be answered.
            island.Owner.Require<SpriteRenderer>().Color = Faraway;
            Padlock.HangOn(island.Owner);
        }
        return island;
    }
}
