/*
 * Draws the water hole and the hippos in code and defines the clips that move them. Closed and
 * Open are the two faces that Pose puts on the body, while it slides the body between Deep and the
 * waterline and scales the answer. WaterHole is drawn twice, whole behind the hippos and as a
 * front strip before them, and the strip hides a hippo that has gone down.
 * Game205_ChallengeController starts the poses by name.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game205;

/// <summary>The water hole, and the hippos that come out of it. A hippo's pivot is on the waterline.</summary>
internal static class HippoArt
{
    public const string BodyName = "Hippo";
    public const string AnswerName = "Answer";
    public const string AnswerPath = $"{BodyName}/{AnswerName}";

    /// <summary>From the waterline to the middle of an open mouth.</summary>
    public static readonly Vector2 ToMouth = Drawn.Step(0, -100);

    /// <summary>From one hippo to the next, in pixels.</summary>
    public const int Step = 264;

    /// <summary>
    /// Measured from the waterline, in the units in which the body moves, and not in drawing
    /// pixels.
    /// </summary>
    private const float Deep = -3.5f;
    private static readonly Ink Hide = 0xA79BC8;
    private static readonly Ink Water = 0x4DB8E8;

    /// <summary>
    /// Static fields are set from top to bottom, so the faces must stand after the ink they use and
    /// before Moves, which would otherwise take in null sprites.
    /// </summary>
    public static readonly Sprite Closed = Hippo(isOpen: false);
    private static readonly Sprite Open = Hippo(isOpen: true);

    /// <summary>
    /// Each pose starts at the height where the one before it ends: up from Deep to 0, open at 0,
    /// then down from 0. The first one keeps a hippo hidden until it is told to rise.
    /// </summary>
    public static readonly AnimationSet Moves = new AnimationSet(Pose("under water", 1, Deep, Deep, Closed, 0, 0)).With(
        Pose(Game205_ChallengeController.Rise, 0.8f, Deep, 0, Closed, 0, 0),
        Pose(Game205_ChallengeController.Present, 0.35f, 0, 0, Open, 0, 1),
        Pose(Game205_ChallengeController.Sink, 0.6f, 0, Deep, Closed, 0, 0)
    );

    /// <summary>
    /// The ripple is invisible at both 0 and 2 seconds, so its jump from scale 1.25 back to 0.8 is
    /// not seen when the clip loops.
    /// </summary>
    public static readonly AnimationClip Spreading = new AnimationClip("spread", 2, ClipEnd.Loop)
        .Scale("", (0, 0.8f), (2, 1.25f))
        .Fade("", (0, 0), (0.4f, 1), (2, 0));

    public static readonly Sprite Ripple = Drawn.Sprite(
        "ripple under a hippo",
        s => s.Line("M-116 4Q-92 24 0 24T116 4", Ink.White.Alpha(0.8f), 5)
    );

    /// <summary>Where the near water bends round the front of each hippo.</summary>
    private static Form RoundHippos => Oval(0, 0, 112, 16) + Oval(Step, 0, 112, 16).Paired;

    /// <summary>Its pivot is on the waterline. The near water hides whatever has sunk below that.</summary>
    public static Sprite WaterHole(bool nearOnly) =>
        Drawn.Sprite(
            nearOnly ? "near water of the water hole" : "water hole",
            s =>
            {
                var pool = Curve("M0-140C180-150 372-130 404-40C424 30 384 80 400 150S470 250 500 300H0Z").Paired;
                if (!nearOnly)
                    s.Edge(pool, 0xB08A4E, 22);
                // In drawings y grows downwards, so the box from 0 to 300 keeps just the water in
                // front of the waterline.
                s.Flat(nearOnly ? (pool & Box(-500, 0, 1000, 300)) - RoundHippos : pool, Water);
                if (nearOnly)
                    s.Line(
                        "M-320 80q20-12 40 0t40 0M-60 66q20-12 40 0t40 0M220 90q20-12 40 0t40 0",
                        Water.Light(0.45f),
                        5
                    );
            }
        );

    /// <summary>
    /// The face changes at once, at time 0, while height and answer size glide over the whole clip.
    /// The last values are then held until another pose starts.
    /// </summary>
    private static AnimationClip Pose(
        string name,
        float seconds,
        float from,
        float to,
        Sprite face,
        float answerFrom,
        float answerTo
    ) =>
        new AnimationClip(name, seconds, ClipEnd.Hold)
            .Move(BodyName, (0, 0, from), (seconds, 0, to))
            .Frames(BodyName, (0, face))
            .Scale(AnswerPath, (0, answerFrom), (seconds, answerTo));

    private static Sprite Hippo(bool isOpen) =>
        Drawn.Sprite(
            isOpen ? "hippo with an open mouth" : "hippo",
            s =>
            {
                // Opening the mouth lifts the brow by 90 pixels, and the heights below take the
                // brow off again, so the jaw ends at 30 in both faces: -116 + 146 and -206 + 236.
                var brow = isOpen ? -222 : -132;
                s.Bold(Disc(56, brow - 28, 17).Paired, Hide, 2);
                s.Flat(Disc(56, brow - 28, 8).Paired, Paints.Rose);
                s.Bold(Box(-74, brow - 32, 148, 60 - brow, 56), Hide, 6);
                s.Bold(Disc(32, brow - 2, 15).Paired, Ink.White, 0);
                s.Flat(Disc(30, brow - 1, 7).Paired, Ink.Dusk);
                s.Bold(Box(-104, brow + 16, 208, 14 - brow, 58), Hide.Light(0.2f), 6);
                s.Flat(Oval(34, brow + 34, 10, 6).Paired, Hide.Dark(0.5f));
                if (!isOpen)
                {
                    s.Line("M-62-48Q0-18 62-48", Hide.Dark(0.5f), 5);
                    return;
                }
                s.Flat(Box(-86, -174, 172, 156, 50), 0xC2456B);
                s.Flat(Oval(0, -34, 52, 16), Paints.Rose);
                s.Bold((Box(58, -166, 17, 26, 6) + Box(58, -54, 17, 26, 6)).Paired, Ink.White, 0);
            }
        );
}
