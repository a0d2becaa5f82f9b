/*
 * Holds the chicken coop's pictures and the movements that go with them, as static values made
 * once and shared by whoever uses them. The sprites are drawn around their own origin, and the
 * animation sets move, turn or scale the object they are played on. Poses builds the hen's set,
 * whose clips must agree on heights where one follows another.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Chicks;

/// <summary>The nests, the hen's poses and the handle.</summary>
internal static class CoopArt
{
    public static readonly Sprite Roost = Drawn.Sprite(
        "roost with a strip for the pattern",
        s =>
        {
            s.Bold(Box(-626, -56, 1252, 112, 10), Paints.Timber, 5);
            s.Flat(Box(-616, -44, 1232, 92, 6), 0xD9F0FF);
        }
    );

    public static readonly Sprite Nest = Drawn.Sprite(
        "front of a little nest",
        s =>
        {
            // Only the front is drawn, from the rim at 30 down to 56, leaving the space above free
            // for what sits in it.
            s.Bold(Curve("M-47 30H47Q44 56 0 56T-47 30Z"), 0xE0A94E, 3);
            s.Line("M-36 38L-14 48M-10 37L14 48M16 37L36 44", 0xA9742B, 3);
        }
    );

    public static readonly Sprite Marker = Drawn.Sprite(
        "marker of a nest",
        s => s.Flat(Box(-48, -54, 96, 214, 16), Paints.Lemon.Alpha(0.7f))
    );

    public static readonly Sprite Lever = Drawn.Sprite(
        "lever of the coop",
        s =>
        {
            // The shaft ends at the origin, so a turn swings the knob about its foot.
            s.Bold(Box(-9, -128, 18, 128, 8), Paints.Steel, 3);
            s.Bold(Disc(0, -134, 40), Paints.Leaves, 6);
            s.Line("M-18-134L-5-120L19-148", Ink.White, 9);
        }
    );

    public static readonly Sprite LeverBox = Drawn.Sprite(
        "box of the lever",
        s =>
        {
            s.Shadow(0, 30, 66);
            s.Bold(Curve("M-58 30Q-58-30 0-30T58 30Z"), Paints.Cherry, 5);
            s.Flat(Disc(0, 4, 9), Paints.Lemon);
        }
    );

    public static readonly AnimationSet HenPoses = Poses();

    /// <summary>
    /// The handle tilts to 60, stays there from 0.4 to 0.6 seconds, and comes back to 0, ready to
    /// be pulled again.
    /// </summary>
    public static readonly AnimationSet Pulling = new AnimationSet().With(
        new AnimationClip("HandlePull", 1).Rotate("", (0, 0), (0.4f, 60), (0.6f, 60), (1, 0))
    );

    /// <summary>
    /// Hold keeps the last size once a clip ends, so the handle stays full after HandleIn and
    /// vanished after HandleOut. OutBack carries it slightly past full size before it settles.
    /// </summary>
    public static readonly AnimationSet Rising = new AnimationSet(
        new AnimationClip("away", 1, ClipEnd.Hold).Scale("", (0, 0))
    ).With(
        new AnimationClip("HandleIn", 0.6f, ClipEnd.Hold).Eased(Ease.OutBack).Scale("", (0, 0), (0.6f, 1)),
        new AnimationClip("HandleOut", 0.6f, ClipEnd.Hold).Scale("", (0, 1), (0.6f, 0))
    );

    private static AnimationSet Poses()
    {
        // First and last keys match, so the loop has no jump.
        var sitting = new AnimationClip("Hen_SitIdle", 2.4f, ClipEnd.Loop).Move(
            "",
            (0, 0, -0.4f),
            (1.2f, 0, -0.36f),
            (2.4f, 0, -0.4f)
        );
        // Starts at the sitting height of -0.4, hops above the standing height to 0.3 and lands on
        // 0, where the chained standing loop takes over. Change the sitting height in both clips
        // together.
        var rising = new AnimationClip("Hen_Stand", 0.6f).Move("", (0, 0, -0.4f), (0.35f, 0, 0.3f), (0.6f, 0, 0));
        var standing = new AnimationClip("Hen_StandIdle", 3, ClipEnd.Loop).Rotate("", (0, -3), (1.5f, 3), (3, -3));
        return new AnimationSet().With(sitting, rising, standing).Chain(rising, standing);
    }
}
