/*
 * Builds the tree house in its constructor and hands out the pieces that TreeHouseState and
 * TreeHouseNarration wire up. What a touch does is decided there; here things are only placed,
 * locked and switched off together. The stage is made first because the host, the doors and the
 * props are put on it, and Finish comes last, when all of them stand.
 */
using Tembra.App.Hub.Staging;
using Tembra.App.Hub.Tracker;
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;
using Tembra.Art.Speech;

namespace Tembra.App.Hub.TreeHouse;

/// <summary>Everything that stands in the tree house.</summary>
public sealed class TreeHouseSet
{
    private static readonly Backdrop View = new("Tree House", Homes.TreeHouse);

    public TreeHouseSet(Language language)
    {
        Stage = new HubStage(View, Realm.TreeHouse.Music, language);
        Zuvo = Stage.Host(Character.Zuvo);
        ZuvoButton = Stage.Touch(Zuvo.Owner, Rig.Extent, new Touchable());
        Buddy = new Buddy(Stage);
        Doors = Door.Row(Stage, Zone.TreeHouse, Art.Journey.Doors.InTrunk, 590, spacing: 244);
        Plantbutton = Stage.Prop("Plant", Drawn.Sprite("Plant", WorldProps.Plant), 310, 650, Rustle);
        mirrorButton = Stage.Prop("Mirror", Drawn.Sprite("Mirror", WorldProps.Mirror), 1004, 630);
        dressingRoomButton = Stage.Prop("Dressing Room", Drawn.Sprite("Sign", WorldProps.DressingSign), 1040, 276);
        // The padlocks are only hung on the two props, which still take touches. TreeHouseState
        // answers with a rattle and asks DressingRoomPass at that moment.
        if (!DressingRoomPass.IsHeld)
        {
            Padlock.HangOn(mirrorButton.Owner, Drawn.Step(0, -126));
            Padlock.HangOn(dressingRoomButton.Owner);
        }
        stopButton = HubStopSign.Create(Stage);
        ProgressTrackerController.Create(Stage);
        Fixtures.Wipe();
        Stage.KeysBeginAt([.. Doors, ZuvoButton]);
        Stage.Finish(stopButton.Owner);
    }

    /// <summary>
    /// Swells from 1 at 0.5 to 1.35 at 0.7 and is back at 1 by 0.98. TreeHouseState triggers it by
    /// its name, so the plant must be given this same clip.
    /// </summary>
    public static AnimationClip Rustle { get; } =
        PropMoves.Wiggle("Rustle", 8).Scale("", (0.5f, 1), (0.7f, 1.35f), (0.98f, 1));

    public HubStage Stage { get; }

    public SpeakingHost Zuvo { get; }

    public Touchable ZuvoButton { get; }

    public Buddy Buddy { get; }

    public Door[] Doors { get; }

    public Touchable Plantbutton { get; }

    public Touchable mirrorButton { get; }

    public Touchable dressingRoomButton { get; }

    public HubStopSign stopButton { get; }

    /// <summary>Nothing answers a touch any more, for the child is on the way out.</summary>
    public void Freeze()
    {
        Doors.Concat([ZuvoButton, Plantbutton, mirrorButton, dressingRoomButton]).Switch(false);
        stopButton.Button.Interactable = false;
    }
}
