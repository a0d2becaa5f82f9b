/*
 * Three views of the same avatar data share this stage: a front and a side view that ride on the
 * podium as its children, and a second side view that waits out on the left for the exit. The
 * constructor builds the furniture, whose animators share one set of clips. After that, callers
 * turn the avatar through ShowsSide, redraw it with UpdateAvatarStanding and set off the effects.
 * PlayFinishingShow comes last, since it ends with the podium gone and the avatar faded out.
 */
using Tembra.Art.Children;
using Tembra.Art.Effects;
using Tembra.Art.Things;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// The left of the dressing room: the avatar on its podium before the mirror, and the show with which it leaves.
/// </summary>
public sealed class DressingRoomStage
{
    /// <summary>
    /// These constants both name the clips in Moves and serve as the triggers that start them.
    /// </summary>
    private const string PodiumOut = "Podium_Out";
    private const string MirrorFlex = "MirrorFLex";
    private const string HairCut = "Start_HairCut";
    private const float AvatarScale = 1.55f;

    private static readonly Vector2 PodiumPlace = new(-4.4f, -2.65f);
    private static readonly Vector2 MirrorPlace = new(-4.4f, -2.1f);
    private static readonly Vector2 Wings = new(-9.5f, -3.3f);

    /// <summary>
    /// Each key starts with its time in seconds. The podium swings 0.5 to the right by 0.35 s, then
    /// 6.5 to the left by 1.4 s, and Hold keeps it out there.
    /// </summary>
    private static readonly AnimationSet Moves = new AnimationSet().With(
        new AnimationClip(PodiumOut, 1.4f, ClipEnd.Hold).Move("", (0, 0, 0), (0.35f, 0.5f, 0), (1.4f, -6.5f, 0)),
        new AnimationClip(MirrorFlex, 1).Stretch(
            "",
            (0, 1, 1),
            (0.2f, 1.12f, 0.92f),
            (0.45f, 0.92f, 1.07f),
            (0.7f, 1.04f, 0.98f),
            (1, 1, 1)
        ),
        new AnimationClip(HairCut, 0.6f)
            .Show("Scissors", (0, true), (0.55f, false))
            .Move("Scissors", (0, 0, 0), (0.6f, -2.4f, 0.3f))
            .Stretch("Scissors", (0, 1, 1), (0.15f, 0.6f, 1), (0.3f, 1, 1), (0.45f, 0.6f, 1), (0.6f, 1, 1))
    );

    private readonly Animator m_PodiumOutAnimation;
    private readonly Animator Mirror_PAnimation;
    private readonly Animator m_HairCutAnimation;
    private readonly AvatarCustomization avatarSide;
    private readonly AvatarCustomization leaving;
    private readonly RewardController rewardController = Fixtures.Rewards();

    public DressingRoomStage()
    {
        // The podium has to exist before the avatars, because two of them take its owner as their
        // parent and so ride out with it.
        DressingRoomArt.Room.Build();
        Mirror_PAnimation = Furniture("Mirror", DressingRoomArt.Mirror, MirrorPlace);
        m_PodiumOutAnimation = Furniture("Podium", DressingRoomArt.Podium, PodiumPlace);
        (Front, avatarSide, leaving) = (
            Avatar(ChildView.Front, m_PodiumOutAnimation.Owner),
            Avatar(ChildView.Side, m_PodiumOutAnimation.Owner),
            Avatar(ChildView.Side, null)
        );
        (avatarSide.Owner.Active, leaving.Owner.Active, leaving.Owner.Position) = (false, false, Wings);

        // The barber has no picture. It only carries the animator that shows, moves and hides its
        // child, the scissors, which therefore start inactive.
        m_HairCutAnimation = Furniture("Barber", null, PodiumPlace + new Vector2(1.3f, 4.6f));
        new SceneObject("Scissors", m_HairCutAnimation.Owner) { Active = false, Rotation = 90 }.Add(
            new SpriteRenderer { Sprite = Pictures.Scissors, SortingLayer = SortingLayer.Effects }
        );
    }

    public AvatarCustomization Front { get; }

    /// <summary>
    /// The setter switches both podium views at once, so that one shows and the other does not. The
    /// leaving avatar is not touched.
    /// </summary>
    public bool ShowsSide
    {
        get => avatarSide.Owner.Active;
        set => (Front.Owner.Active, avatarSide.Owner.Active) = (!value, value);
    }

    /// <summary>
    /// Hidden views are redrawn too, so that a turn or the final show brings up the current look
    /// without another update.
    /// </summary>
    public void UpdateAvatarStanding()
    {
        foreach (var avatar in (AvatarCustomization[])[Front, avatarSide, leaving])
            avatar.UpdateAvatar();
    }

    public void PlaySparkleAnimation() => Fx.Sparkle.InFront.PlayAt(PodiumPlace + new Vector2(0, 2.2f), scale: 1.3f);

    public void PlayHairChangeAnimation() => m_HairCutAnimation.SetTrigger(HairCut);

    /// <summary>The avatar jumps for joy, rides out on the podium, hops back in and vanishes into the mirror.</summary>
    public async Task PlayFinishingShow(DressingRoomAudio audios)
    {
        // The jump plays on the front view, so ShowsSide must be false before the show begins.
        Front.Animator.SetTrigger(ChildMoves.FrontJump);
        await Wait.Seconds(1.5);

        audios.PlaySlideWhistle();
        m_PodiumOutAnimation.SetTrigger(PodiumOut);
        // Slightly longer than the podium's 1.4 s clip, so the avatars are swapped only after the
        // ride has ended.
        await Wait.Seconds(1.5);

        ActivateLeftAvatar();
        rewardController.PlayRewardsWithAsync(Wings + new Vector2(3, 2));
        leaving.Animator.SetTrigger(ChildMoves.SideJump);
        // Not awaited, so that shrinking from 1.55 to 1.2 and moving to the mirror run together.
        // The wait of 1.8 s below outlasts both.
        _ = leaving.Owner.ScaleTo(1.2f, 1.5);
        _ = leaving.Owner.MoveTo(MirrorPlace + new Vector2(0, 0.45f), 1.5);
        await Wait.Seconds(1.8);

        _ = leaving.Owner.FadeTo(0, 0.4);
        PlayEndSparkle();
        audios.PlaySparkleSound(looping: false);
        Mirror_PAnimation.SetTrigger(MirrorFlex);
        // Leaves time for the 0.4 s fade and the 1 s flex of the mirror before the caller goes on
        // to another screen.
        await Wait.Seconds(2);
    }

    /// <summary>
    /// Hides only the front view of the podium pair, which is why the side view must already be
    /// off.
    /// </summary>
    private void ActivateLeftAvatar() => (Front.Owner.Active, leaving.Owner.Active) = (false, true);

    private static void PlayEndSparkle() => Fx.Firework.InFront.PlayAt(MirrorPlace + new Vector2(0, 2.6f));

    private static Animator Furniture(string name, Sprite? picture, Vector2 place)
    {
        var thing = new SceneObject(name) { Position = place };
        thing.Add(new SpriteRenderer { Sprite = picture });
        return thing.Add(new Animator { States = Moves });
    }

    /// <summary>
    /// Without a parent the avatar stands free in the scene, so the podium's ride does not carry it
    /// along.
    /// </summary>
    private static AvatarCustomization Avatar(ChildView view, SceneObject? parent)
    {
        var avatar = AvatarRig.Create(view, parent, AvatarDataObject.AvatarData2);
        avatar.Owner.Scale = new Vector2(AvatarScale);
        return avatar;
    }
}
