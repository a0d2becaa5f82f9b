/*
 * Shows the avatar through two figures, a front view that waits and a side view that flies, with
 * one active at a time. LeapInto and LeapOutOf both begin with TakeOff, which swaps in the side
 * view and poses it at the start of the leap. LeapInto leaves the front view hidden; LeapOutOf
 * brings it back on landing.
 */
using Tembra.App.Avatars;
using Tembra.Art.Characters;
using Tembra.Art.Children;
using Tembra.Art.Sketching;
using Tembra.Art.Sound;

namespace Tembra.App.Hub.Staging;

/// <summary>
/// The child's avatar in the hub, which waits at the right and somersaults through the door that is chosen.
/// </summary>
public sealed class Buddy
{
    public const string Name = "Buddy";

    /// <summary>The seconds from take-off until it has vanished.</summary>
    public const double LeapTime = 1.3;

    /// <summary>
    /// The arc takes 0.9 seconds, and the remaining 0.4 of LeapTime is the fade at the door.
    /// </summary>
    private const double FlightTime = 0.9;
    private const float LeapHeight = 1.8f;
    private const float SizeAtDoor = 0.62f;
    private static readonly Vector2 Home = Drawn.OnStage(1168, 712);

    private readonly HubStage stage;
    private readonly AvatarCustomization side;

    public Buddy(HubStage stage)
    {
        this.stage = stage;
        Front = AvatarRig.Create(ChildView.Front, stage.Root);
        side = AvatarRig.Create(ChildView.Side, stage.Root);
        (Front.Owner.Name, Front.Owner.Position) = (Name, Home);
        side.Owner.Active = false;
    }

    public AvatarCustomization Front { get; }

    public Touchable MakeTouchable() => stage.Touch(Front.Owner, ChildFigure.Extent, new Touchable());

    public void Trigger(string move) => Front.Animator.SetTrigger(move);

    public void Celebrate() => Trigger(Chance.Pick(ChildMoves.Celebrations));

    public void LeapInto(SceneObject doorway)
    {
        var leaper = TakeOff(Home, size: 1, facing: -1);
        leaper.ArcTo(doorway.Position, LeapHeight, FlightTime).Ease(Ease.Linear);
        // The negative width keeps the figure mirrored as it took off. With a positive one it
        // would shrink to nothing and turn round in mid-air.
        leaper
            .ScaleTo(new Vector2(-SizeAtDoor, SizeAtDoor), FlightTime)
            .Then(() => leaper.FadeTo(0, LeapTime - FlightTime));
    }

    public void LeapOutOf(SceneObject doorway)
    {
        var leaper = TakeOff(doorway.Position, SizeAtDoor, facing: 1);
        leaper.ScaleTo(1, FlightTime);
        // The side view lands exactly where the front view stands, so the swap does not jump.
        leaper.ArcTo(Home, LeapHeight, FlightTime).Ease(Ease.Linear).Then(() => ActivateOtherAvatar(isFront: true));
    }

    private void ActivateOtherAvatar(bool isFront) => (Front.Owner.Active, side.Owner.Active) = (isFront, !isFront);

    private SceneObject TakeOff(Vector2 from, float size, float facing)
    {
        ActivateOtherAvatar(isFront: false);
        (side.Owner.Position, side.Owner.Scale) = (from, new Vector2(facing, 1) * size);
        side.Animator.SetTrigger(Gestures.Flip);
        stage.Audio.PlayAudioClip(Sounds.Whoosh);
        return side.Owner;
    }
}
