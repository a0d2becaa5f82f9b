using Tembra.App.Avatars;
using Tembra.Art.Children;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit;

/// <summary>
/// Who is on the stage: the host who asks, the child's avatar, and perhaps a guest who opens and closes.
/// </summary>
public sealed class Cast
{
    private const float GuestSize = 0.62f;

    /// <summary>The bubble round the guest's head under water.</summary>
    private static readonly Sprite Air = Drawn.Sprite(
        "air to breathe",
        s =>
        {
            var glass = Disc(0, 0, 92);
            s.Flat(glass, Ink.White.Alpha(0.16f));
            s.Edge(glass, Ink.White.Alpha(0.85f), 6);
            s.Flat(Oval(-44, -46, 17, 10).Turned(-40), Ink.White.Alpha(0.8f));
        }
    );
    private static readonly Vector2 MiddleOfHead = new(0, 0.75f);

    /// <summary>From the side, between the host's face and the stop sign.</summary>
    internal static readonly AnimationClip Landing = new AnimationClip("landing", 0.6f)
        .Eased(Ease.OutQuad)
        .Move("", (0, -2.8f, 1), (0.6f, 0, 0))
        .Rotate("", (0, -20), (0.35f, -14), (0.6f, 0))
        .Show(Character.Wrenli.Name, (0, true));
    private static readonly AnimationClip TakingOff = new AnimationClip("taking off", 0.6f)
        .Eased(Ease.InQuad)
        .Move("", (0, 0, 0), (0.6f, -2.8f, 1))
        .Stretch("", (0, -1, 1))
        .Rotate("", (0, 0), (0.2f, 20), (0.6f, 20))
        .Show(Character.Wrenli.Name, (0, true), (0.6f, false));

    private readonly float seatHeight;
    private readonly bool dives;
    private Rig? guest;

    internal Cast(Character host, GameData rules, bool dives)
    {
        (Host, seatHeight, this.dives) = (host.Create(), host.SeatHeight, dives);
        Host.Owner.Position = Floor.Host;
        Host.Owner.Add(BoxCollider.Over(Rig.Extent));
        Host.Owner.Add(
            new HostController
            {
                CelebrationAnim = [.. Gestures.Celebrations.Select(clip => clip.Name)],
                AchievementAnim = [.. Gestures.Achievements.Select(clip => clip.Name)],
            }
        );
        rules.avatarFront = AvatarFront = Avatar(ChildView.Front);
        rules.avatarSide = AvatarSide = Avatar(ChildView.Side);
        AvatarSide.Scale = new Vector2(-1, 1);
        AvatarSide.Active = false;
        if (dives)
            foreach (var child in (SceneObject[])[AvatarFront, AvatarSide])
                child.Add(new DivingGear());
    }

    public Rig Host { get; }
    public SceneObject AvatarFront { get; }
    public SceneObject AvatarSide { get; }

    /// <summary>
    /// Wrenli, who tells the story and says goodbye. She sits on the host's head, where no game puts anything. Asking
    /// for her brings her in.
    /// </summary>
    public Rig Guest => guest ??= Perch();

    internal bool HasGuest => guest is not null;

    /// <summary>Whoever speaks the intro and the ending.</summary>
    internal Rig Opener => guest ?? Host;

    /// <summary>The child does not leap across a button that is over her.</summary>
    internal void StayBelow(IEnumerable<SpriteRenderer> buttons)
    {
        if (buttons.Any(button => Math.Abs(button.Owner.Position.X - Floor.Avatar.X) < 1))
            AvatarFront.Require<Animator>().States = AvatarSide.Require<Animator>().States = ChildMoves.Low;
    }

    /// <summary>For the farewell the buttons have gone.</summary>
    internal void Rise()
    {
        if (AvatarFront.Get<Animator>() is { } child && child.States == ChildMoves.Low)
            child.States = ChildMoves.All;
    }

    internal void GuestLands()
    {
        Fly(Landing);
        Onlookers.Watch(Guest.Owner, 2 * Landing.Duration);
    }

    internal void GuestLeaves() => Fly(TakingOff);

    private void Fly(AnimationClip way)
    {
        Guest.Animator.SetTrigger(Gestures.Flutter);
        Guest.Owner.Parent!.Play(way);
    }

    private Rig Perch()
    {
        var seat = new SceneObject("Guest", Host[Joint.Head]) { Scale = new Vector2(GuestSize) };
        seat.Position = Host.Owner.Position + Vector2.UnitY * seatHeight * Host.Owner.Scale.Y;
        var figure = Character.Wrenli.Create(seat);
        figure.Owner.Child("shadow")!.Active = false;
        if (dives)
            new SceneObject("Air", figure[Joint.Head]) { LocalPosition = MiddleOfHead }.Add(
                new SpriteRenderer { Sprite = Air, Order = Character.OutermostOrder }
            );
        return figure;
    }

    private static SceneObject Avatar(ChildView view)
    {
        var figure = AvatarRig.Create(view).Owner;
        figure.Position = Floor.Avatar;
        figure.Add(BoxCollider.Over(ChildFigure.Extent));
        figure.Add(
            new AvatarController
            {
                CelebrationAnim = ChildMoves.Celebrations,
                AchievementAnim = ChildMoves.Achievements,
            }
        );
        return figure;
    }
}
