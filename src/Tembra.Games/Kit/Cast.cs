using Tembra.App.Avatars;
using Tembra.Art.Children;
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Kit;

/// <summary>
/// Who is on the stage: the host who asks, the child's avatar, and perhaps a guest who opens and closes.
/// </summary>
public sealed class Cast
{
    private const float GuestSize = 0.62f;

    /// <summary>Down from the sky, so that nothing hides the host's face.</summary>
    private static readonly AnimationClip Landing = new AnimationClip("landing", 0.7f)
        .Eased(Ease.OutQuad)
        .Move("", (0, -0.8f, 5.6f), (0.7f, 0, 0))
        .Show(Character.Wrenli.Name, (0, true));
    private static readonly AnimationClip TakingOff = new AnimationClip("taking off", 0.6f)
        .Eased(Ease.InQuad)
        .Move("", (0, 0, 0), (0.6f, -0.8f, 5.6f))
        .Show(Character.Wrenli.Name, (0, true), (0.6f, false));

    private readonly float seatHeight;
    private Rig? guest;

    internal Cast(Character host, GameData rules, bool dives)
    {
        (Host, seatHeight) = (host.Create(), host.SeatHeight);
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

    internal void GuestLands() => Fly(Landing);

    internal void GuestLeaves() => Fly(TakingOff);

    private void Fly(AnimationClip way)
    {
        Guest.Animator.SetTrigger(Gestures.Giggle);
        Guest.Owner.Parent!.Play(way);
    }

    private Rig Perch()
    {
        var seat = new SceneObject("Guest", Host[Joint.Head]) { Scale = new Vector2(GuestSize) };
        seat.Position = Host.Owner.Position + Vector2.UnitY * seatHeight * Host.Owner.Scale.Y;
        var figure = Character.Wrenli.Create(seat);
        figure.Owner.Child("shadow")!.Active = false;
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
