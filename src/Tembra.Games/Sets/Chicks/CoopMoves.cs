/*
 * Defines the clips for the animators that Coop puts on the hen, the hinge and the rail. The
 * controller and the stage start them by name, so a renamed clip needs the same change there.
 */
namespace Tembra.Games.Sets.Chicks;

/// <summary>How the hen sits and stands, and how the handle is pulled.</summary>
internal static class CoopMoves
{
    public static readonly AnimationSet HenPoses = Poses();

    /// <summary>
    /// The lever is back at 0 after 1, just as long as CheckPattern waits before it judges the row.
    /// </summary>
    public static readonly AnimationSet Pulling = new AnimationSet().With(
        new AnimationClip("HandlePull", 1).Rotate("", (0, 0), (0.4f, 60), (0.6f, 60), (1, 0))
    );

    /// <summary>
    /// Starts in "away" at alpha 0, so the rail is unseen until HandleIn is triggered.
    /// </summary>
    public static readonly AnimationSet Rising = new AnimationSet(
        new AnimationClip("away", 1, ClipEnd.Hold).Fade("", (0, 0))
    ).With(
        new AnimationClip("HandleIn", 0.6f, ClipEnd.Hold)
            .Fade("", (0, 0), (0.25f, 1))
            .Move("", (0, 0, 0.7f), (0.4f, 0, 0)),
        new AnimationClip("HandleOut", 0.6f, ClipEnd.Hold).Fade("", (0, 1), (0.5f, 0))
    );

    private static AnimationSet Poses()
    {
        var sitting = new AnimationClip("Hen_SitIdle", 2.4f, ClipEnd.Loop).Move(
            "",
            (0, 0, -0.4f),
            (1.2f, 0, -0.36f),
            (2.4f, 0, -0.4f)
        );
        var rising = new AnimationClip("Hen_Stand", 0.6f).Move("", (0, 0, -0.4f), (0.35f, 0, 0.3f), (0.6f, 0, 0));
        var standing = new AnimationClip("Hen_StandIdle", 3, ClipEnd.Loop).Rotate("", (0, -3), (1.5f, 3), (3, -3));
        // Rising ends at height 0, where standing goes on, and the chain needs no second trigger.
        return new AnimationSet().With(sitting, rising, standing).Chain(rising, standing);
    }
}
