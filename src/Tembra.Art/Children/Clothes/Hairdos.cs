/*
 * Defines the hair styles as data for Hairdo, which does the painting. Mass is the whole hair
 * around the head; Hairdo paints it dark at the back, then cuts the face out of it along the
 * hairline for the front. Behind adds parts such as braids, which are painted before the mass.
 * Strands and Shine are drawn clipped to the hair, so one path can hold marks for the front and
 * for what hangs behind. Shapes are functions, built anew when a style is drawn.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>The hair styles, measured from the middle of the head.</summary>
internal static class Hairdos
{
    /// <summary>
    /// Hairlines start at (-51, 4) and end at (51, 4), because Hairdo appends the rest of the face
    /// opening to the text and closes it there. The two short straight strokes jump up by 8 and 7,
    /// which leaves pointed tips in the fringe.
    /// </summary>
    public const string Swept = "M-51 4Q-50-14-42-25Q-34-19-22-19L-24-27Q-4-17 16-22L12-29Q28-22 40-27Q50-14 51 4";

    /// <summary>
    /// A plain arch with its top at y -35, where the middle strand of the styles that use it
    /// begins.
    /// </summary>
    private const string Round = "M-51 4C-50-24-32-35 0-35C32-35 50-24 51 4";
    /// <summary>
    /// Both sides rise to a point at (0, -40). The parting in Strands starts there, so hairline and
    /// strand have to move together.
    /// </summary>
    private const string Parted = "M-51 4C-44-16-16-20 0-40C16-20 44-16 51 4";
    /// <summary>
    /// The point is at (22, -40) instead of the middle, and the strands of these styles start from
    /// it.
    /// </summary>
    private const string SideParted = "M-51 4C-40-20 0-18 22-40C30-22 48-16 51 4";
    /// <summary>
    /// Almost level, with notches up to y -31 at x -19 and 24 that split the fringe into three
    /// locks.
    /// </summary>
    private const string Bangs = "M-51 4L-47-20Q-32-22-22-22L-19-31L-15-22Q4-24 20-22L24-31L27-22L47-20L51 4";
    /// <summary>
    /// Seven arcs in a row, the same on both sides, give the edge the bumps of curls; the middle
    /// one peaks at about y -37.
    /// </summary>
    private const string Coiled =
        "M-51 4Q-54-10-45-16Q-46-29-32-28Q-26-39-13-33Q0-41 13-33Q26-39 32-28Q46-29 45-16Q54-10 51 4";
    /// <summary>
    /// Straight steps at the temples and a top that rises by just 2.5 in the middle give a sharply
    /// cut edge.
    /// </summary>
    private const string Squared = "M-51 4L-48-16L-41-20L-39-33Q0-38 39-33L41-20L48-16L51 4";
    /// <summary>
    /// Ends without closing, so that a style can append strokes of its own; these have to begin
    /// with M, or they would run on from the last point.
    /// </summary>
    private const string Gloss = "M-43-33Q-34-48-16-52M-6-53H0";
    /// <summary>
    /// Has marks on both sides of the parting. Marks that styles add beyond the cap, such as those
    /// on the pigtails at x 72 to 84, show on the hair behind.
    /// </summary>
    private const string PartedGloss = "M-46-24Q-36-44-16-49M22-47Q32-43 38-36";

    /// <summary>
    /// Indexes go from 7 to 9, so look a style up by its index and not by its place. Cap(60, 59)
    /// reaches up to y -59 and is cut level at y 8, just below the ends of the hairline. Styles
    /// that fall lower set CoversEars, which narrows the face opening and keeps the ears from being
    /// cut out. The afro sets 15 curls 24 degrees apart, the first at the top at (0, -80), and its
    /// box trims everything below y 28.
    /// </summary>
    public static readonly Hairdo[] All =
    [
        new(1, "Side sweep", () => Cap(64, 64) + Leaf(8, -58, 24, 38) + Leaf(4, -58, 20, -8), Swept)
        {
            // The strands begin at (-24, -27) and (12, -29), the tops of the two notches in Swept,
            // so each tip of the fringe runs on into a lock.
            Strands = "M-24-27Q-26-38-20-48M12-29Q6-38 6-48",
            Shine = Gloss,
        },
        new(2, "Pigtails", () => Cap(62, 62), Parted)
        {
            Behind = () => Curve("M50-34C74-56 96-28 90 4C87 22 92 30 96 36C70 42 58 18 58-10Z").Paired,
            Strands = "M0-40V-62M74-26Q74 6 84 28M-74-26Q-74 6-84 28",
            Shine = PartedGloss + "M-72-32Q-84-22-83-4M72-32Q84-22 83-4",
        },
        new(3, "Afro", () => Curls(0, -22, 66, 58, 15, 17) & Box(-100, -110, 200, 138), Coiled)
        {
            Strands = "M30-66q8-2 9 7M52-38q8-2 8 7M2-56q7-3 10 4M-64-14q-2 8 6 9M62-10q6 2 3 9",
            Shine = "M-52-48q0-9 9-9M-28-72q3-8 12-5M-26-50q1-8 9-7M4-80q6-5 12 0M-68-30q-1-7 5-9",
        },
        new(
            4,
            "Long and straight",
            () => Curve("M0-63C44-63 66-38 66 0C66 30 72 56 70 74Q56 86 30 80H0Z").Paired,
            Bangs
        )
        {
            CoversEars = true,
            Strands = "M-19-31Q-20-42-15-50M24-31Q24-42 19-50M58 10Q56 44 60 72M-58 10Q-56 44-60 72",
            Shine = Gloss + "M-59-12Q-61-2-60 6",
        },
        new(5, "Short curls", () => Cap(59, 56) + Curls(0, -40, 43, 22, 12, 13), Coiled)
        {
            Strands = "M22-52q7-2 8 6M38-40q6 0 5 7M0-48q6-3 9 3",
            Shine = "M-42-42q0-8 8-8M-24-58q3-7 10-4M-20-44q2-6 8-5M6-64q5-4 10 0",
        },
        new(6, "Puffs", () => Cap(60, 59), Round)
        {
            Behind = () => Curls(54, -52, 21, 21, 9, 11).Paired,
            Strands = "M0-35V-60M60-62q7 0 7 7M-66-44q0 7 7 7",
            Shine = PartedGloss + "M-72-58q0-9 9-10M-54-72q5-4 10 0M48-70q4-6 11-3M68-46q6-2 7-8",
        },
        new(
            7,
            "Spikes",
            () =>
                Cap(60, 56)
                + Polygon(
                        -56,
                        -20,
                        -64,
                        -46,
                        -44,
                        -46,
                        -42,
                        -70,
                        -22,
                        -58,
                        -8,
                        -82,
                        6,
                        -60,
                        26,
                        -78,
                        30,
                        -54,
                        54,
                        -60,
                        48,
                        -38,
                        64,
                        -34,
                        56,
                        -16
                    )
                    .Rounded(2),
            "M-51 4L-46-24L-34-31L-28-24L-16-34L-6-25L6-35L16-26L28-34L46-24L51 4"
        )
        {
            Strands = "M6-58L2-46M30-52L24-44",
            Shine = "M-36-44L-37-57M-14-50L-9-66M16-52L21-63",
        },
        new(9, "Bob", () => Curve("M0-63C46-63 70-34 70 6C70 34 62 50 40 50H0Z").Paired, SideParted)
        {
            CoversEars = true,
            Strands = "M22-40Q22-52 16-62M12-44Q-10-32-34-26M60 0Q62 24 54 42M-60 0Q-62 24-54 42",
            Shine = Gloss + "M40-42Q50-34 54-24",
        },
        new(10, "Braids", () => Cap(62, 61), Parted)
        {
            Behind = () => (Puffs(54, 30, 12, 56, 46, 12, 58, 61, 11, 59, 75, 9) + Leaf(59, 78, 24, 176, 0.5f)).Paired,
            Strands = "M0-40V-62M46 34L64 42M48 50L66 57M50 66L66 71M-46 34L-64 42M-48 50L-66 57M-50 66L-66 71",
            Shine = PartedGloss + "M52 83H66M-52 83H-66M-62 47l5-2M-63 62l5-2M62 47l-5-2M63 62l-5-2",
        },
        new(
            11,
            "Locs",
            () =>
                Cap(60, 60) + Tube("M4-58Q52-70 66-20M20-52Q70-36 70 14M30-44Q62-14 60 36M0-58Q20-76 38-64", 15).Paired,
            "M-51 4Q-52-14-44-22Q-36-14-31-27Q-22-16-15-29Q-6-18 0-31Q6-18 15-29Q22-16 31-27Q36-14 44-22Q52-14 51 4"
        )
        {
            CoversEars = true,
            Strands =
                "M0-31V-62M15-29Q14-46 6-58M31-27Q28-46 14-58M-15-29Q-14-46-6-58M-31-27Q-28-46-14-58M24-58Q62-36 64 16M-24-58Q-62-36-64 16",
            Shine =
                "M-24-36l2-6M-8-38v-7M8-38v-7M24-36l-2-6M-42-32l4-7M42-32l-4-7M-56-42l5-6M-30-68l8-1M-70 2v7M70 2v7M-59 24v7M59 24v7",
        },
        new(12, "Buzz cut", () => Cap(59, 58), Squared) { Shine = "M-36-41Q-26-49-12-50M-2-51H2" },
        new(
            13,
            "Long waves",
            () => Curve("M0-64C40-66 64-44 66-14C78 0 68 14 74 28C84 42 72 52 74 62C72 84 46 84 30 78H0Z").Paired,
            SideParted
        )
        {
            CoversEars = true,
            Strands = "M22-40Q22-52 16-64M58-6Q66 8 60 22T62 50T56 72M-58-6Q-66 8-60 22T-62 50T-56 72",
            Shine = Gloss + "M-68 34q-4 7-1 14M68 34q4 7 1 14",
        },
        new(14, "Top bun", () => Cap(61, 60), Round)
        {
            Behind = () => Oval(0, -72, 26, 22),
            Strands = "M-22-34Q-20-50-10-60M22-34Q20-50 10-60M0-35V-58M6-88Q16-78 12-64",
            Shine = PartedGloss + "M-16-74Q-14-84-4-87",
        },
        new(15, "Ponytail", () => Cap(62, 61), SideParted)
        {
            Behind = () => Curve("M-28-54C-48-92-96-70-90-22C-88 2-86 18-96 34C-66 34-56 4-56-24Z"),
            Strands = "M22-40Q22-52 16-62M-58-56Q-80-36-74 14",
            Shine = Gloss + "M-56-66Q-76-60-81-40",
        },
        new(16, "Cornrows", () => Cap(60, 59), Round)
        {
            Behind = () =>
                Tube("M40 20Q44 46 42 58M50 16Q58 40 56 54", 9).Paired + Puffs(42, 62, 6.5f, 56, 59, 6.5f).Paired,
            Strands =
                "M0-35V-60M17-33Q18-48 12-58M33-27Q36-42 26-54M46-14Q52-30 40-46M-17-33Q-18-48-12-58M-33-27Q-36-42-26-54M-46-14Q-52-30-40-46",
            Shine =
                "M-8-41v-2m1-7v-2M8-41v-2m-1-7v-2M-26-37v-2m3-7v-2M26-37v-2m-3-7v-2M-42-28v-2m4-8v-1M42-28v-2m-4-8v-1M39 62h6M53 59h6M-39 62h-6M-53 59h-6",
        },
    ];

    /// <summary>Hair that lies close over the skull and ends at the ears.</summary>
    public static Form Cap(float halfWidth, float height) =>
        Oval(0, -2, halfWidth, height - 2) & Box(-90, -90, 180, 98);

    /// <summary>An oval with a rim of round curls.</summary>
    private static Form Curls(float x, float y, float radiusX, float radiusY, int count, float size) =>
        Enumerable
            .Range(0, count)
            .Select(curl => MathF.SinCos(curl * MathF.Tau / count))
            .Aggregate(
                Oval(x, y, radiusX, radiusY),
                (hair, at) => hair + Disc(x + radiusX * at.Sin, y - radiusY * at.Cos, size)
            );
}
