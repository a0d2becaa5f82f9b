/*
 * Builds the whole picture of one delivery in its constructor and then only hands out the objects.
 * For transition n the rocket already carries the parts up to n - 1, while part n hovers loose at
 * the side. The controller that creates the set attaches the handlers to its touchable objects and
 * later mounts the loose part.
 */
using Tembra.App.Hub.Staging;
using Tembra.App.Hub.Tracker;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Effects;
using Tembra.Art.Sketching;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.BaseCamp;

/// <summary>The base camp for one delivery: the rocket so far, the new part, and every friend met on the way.</summary>
public sealed class BaseCampSet
{
    private const float FriendSize = 0.72f;

    private static readonly Sprite Pad = Drawn.Sprite("Launch Pad", Art.Journey.Rocket.LaunchPad);
    private static readonly Sprite Trestles = Drawn.Sprite("Trestles", Art.Journey.Rocket.Trestles);

    /// <summary>
    /// Listed in the order of the deliveries, because transition n takes the first n - 1 entries:
    /// transition 3 brings Sovi and Borro, and Borro, as the last, is the one who presents the
    /// part.
    /// </summary>
    private static readonly (Character Who, float X, float Y)[] Friends =
    [
        (Character.Sovi, 300, 736),
        (Character.Borro, 410, 590),
        (Character.Tazlo, 872, 650),
        (Character.Qaro, 1000, 740),
    ];

    public BaseCampSet(Language language, int transition)
    {
        Stage = new HubStage(Setting.Campsite, Setting.Campsite.Music, language);
        Stage.Picture("Launch Pad", Pad, 640, 640);
        rocketBosterBase = Stage.Picture("Trestles", Trestles, 640, 640);
        // The trestles stand only for the first delivery, when Mount(0) leaves the rocket without
        // any delivered part.
        rocketBosterBase.Active = transition == 1;
        Rocket = new RocketModel(Stage, 640, 640, 1);
        Rocket.Mount(transition - 1);
        rocketBodyDevObject = Stage.Touch(Rocket.Root, RocketModel.Extent, new Touchable());
        Hosts =
        [
            Stage.Host(Character.Zuvo),
            .. Friends.Take(transition - 1).Select(friend => Stage.Host(friend.Who, friend.X, friend.Y, FriendSize)),
        ];
        Buddy = new Buddy(Stage);

        // The drop target hangs under the rocket's root and covers the same extent as its touch
        // area. It takes no pointer itself, so taps there are left to the rocket.
        var target = new SceneObject("Rocket Target", Rocket.Root).Add(BoxCollider.Over(RocketModel.Extent));
        target.TakesPointer = false;
        var picture = RocketModel.PartOf(transition);
        var loose = Stage.Picture("Rocket Part", picture, 990, 310, SortingLayer.Foreground);
        loose.Add(new Animator { States = new AnimationSet(PropMoves.Hover) });
        Fx.Twinkle.CreateHidden(loose).Owner.Active = true;
        rocketPart = Stage.Touch(loose, picture.Bounds, new Draggable { target = target, audio = Stage.Audio });

        Tracker = ProgressTrackerController.Create(Stage);
        Tracker.IsAtBaseCamp = true;
        Fixtures.Wipe();
        Fixtures.StopSign();
        Stage.KeysBeginAt(rocketPart, rocketBodyDevObject, Tracker.worldZoneButton);
        Stage.Finish();
    }

    public HubStage Stage { get; }

    public RocketModel Rocket { get; }

    public SceneObject rocketBosterBase { get; }

    public Touchable rocketBodyDevObject { get; }

    public Draggable rocketPart { get; }

    /// <summary>Zuvo first, and last the host of the world that was just finished.</summary>
    public SpeakingHost[] Hosts { get; }

    public Buddy Buddy { get; }

    public ProgressTrackerController Tracker { get; }
}
