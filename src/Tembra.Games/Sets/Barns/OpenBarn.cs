/*
 * Sets up a game of taking away, in which some zebras of a herd go into a barn and those left
 * outside are counted. Creating an OpenBarn puts the barn and the collider over it on the stage;
 * Stalls then adds the hidden zebras inside. The static members need no barn: they read a round's
 * quantities, the herd first and those going in second, match rounds against Steps, and word what
 * is said.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Zebras;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Barns;

/// <summary>A barn with its front open, so that the zebras in it can be counted, and the grass to its left.</summary>
public sealed class OpenBarn
{
    /// <summary>
    /// The largest herd in Steps, and the number of zebras that Stalls makes: two rows of three,
    /// from the lower left.
    /// </summary>
    public const int Herd = 6;

    public static readonly Line HowManyLeft = new(
        "How many zebras are still outside?",
        "¿Cuántas cebras quedan afuera?"
    );

    private const float StallZebra = 1.35f;

    /// <summary>
    /// Grows counts steps from 1 and compares both numbers: step 3 is met only by 4 zebras with 3
    /// going in, which leaves 1 outside. A step below 1 or above 6 throws.
    /// </summary>
    private static readonly (int Zebras, int GoingIn)[] Steps = [(3, 1), (4, 1), (4, 3), (5, 2), (6, 1), (6, 2)];
    /// <summary>
    /// The barn and its stalls are both placed from here, so they move together: the first stall is
    /// at (2.6 - 1.5, -3.7 + 0.92) = (1.1, -2.78).
    /// </summary>
    private static readonly Vector2 Foot = new(2.6f, -3.7f);
    private static readonly Ink Straw = 0xE3B65B;
    /// <summary>
    /// Heights above the ground line at 0 are negative. Later shapes cover earlier ones, so the
    /// roof has to come after the posts whose tops it hides.
    /// </summary>
    private static readonly Sprite Picture = Drawn.Sprite(
        "open barn",
        s =>
        {
            s.Shadow(0, 0, 230);
            s.Bold(Box(-194, -284, 388, 284), Paints.Timber.Light(0.1f), 0);
            s.Flat(Box(-156, -284, 312, 114), Paints.Timber.Light(0.4f));
            // Seven lines, from -117 to 117, part the back wall, 312 wide, into eight planks of
            // 39.
            for (var plank = -117; plank < 156; plank += 39)
                s.Flat(Box(plank, -284, 3, 114), Paints.Timber.Light(0.2f));
            s.Flat(Polygon(-194, 0, -156, -170, 156, -170, 194, 0), Paints.Lemon.Light(0.5f));
            s.Line(
                "M-150-30l26 8M-130-146l24-6M70-158l26 8M120-96l-24 8M-120-92l24-8M10-84l26 6M90-20l24-8M-40-16l-26 6",
                Paints.Lemon.Dark(0.08f),
                4
            );
            s.Bold(Box(184, -284, 20, 286, 4).Paired, Paints.Bark, 4);
            s.Bold(Polygon(-236, -264, -146, -376, 146, -376, 236, -264).Rounded(10), Straw, 10);
            s.Line(
                "M-128-360L-186-278M-80-362L-116-278M-28-362L-42-278M28-362L42-278M80-362L116-278M128-360L186-278",
                Straw.Dark(0.18f),
                5
            );
            s.Bold(Box(-156, -386, 312, 20, 10), Straw.Dark(0.12f), 3);
        }
    );

    private readonly Stage stage;

    public OpenBarn(Stage stage)
    {
        this.stage = stage;
        stage.OwnSubjects();
        Zone = stage.Prop(Picture, Foot, order: -15);
        Zone.Name = Paddock.BarnName;
        // The collider marks the barn's area but takes no pointer, so that it does not catch
        // presses itself.
        Zone.Add(BoxCollider.Over(new Bounds(new(-2.3f, 0), new(2.5f, 4.6f)))).TakesPointer = false;
    }

    public SceneObject Zone { get; }

    public static int Zebras(StagedRound round) => round.Lesson.Quantities[0].Count;

    public static int GoingIn(StagedRound round) => round.Lesson.Quantities[1].Count;

    /// <summary>
    /// Number and noun come from one call for both languages, so the two sentences ask for the same
    /// count.
    /// </summary>
    public static Line LeadIn(StagedRound round)
    {
        var zebras = Wording.Counted(GoingIn(round), Pictures.Zebra);
        return new($"Drag {zebras.English} into the barn.", $"Arrastra {zebras.Spanish} al establo.");
    }

    /// <summary>A reminder that is true however many have gone in already.</summary>
    public static Line Wanted(StagedRound round)
    {
        var zebras = Wording.Counted(GoingIn(round), Pictures.Zebra);
        return new($"We need {zebras.English} in the barn.", $"Necesitamos {zebras.Spanish} en el establo.");
    }

    /// <summary>Whether a round has the numbers of that step, from 1, in a row of ever larger herds.</summary>
    public static bool Grows(Round round, int step) =>
        (round.Quantities[0].Count, round.Quantities[1].Count) == Steps[step - 1];

    /// <summary>A round of taking away, in which nothing is crossed out.</summary>
    public static Round Retold(Round round) =>
        round with
        {
            Question = HowManyLeft,
            Hint = new("Do not count the ones in the barn.", "No cuentes las que están en el establo."),
            Reminder = new("Count only the zebras outside.", "Cuenta solo las cebras que están afuera."),
        };

    /// <summary>A hidden zebra in each stall, in the order in which the barn fills.</summary>
    public SceneObject[] Stalls() =>
        [
            .. Enumerable
                .Range(0, Herd)
                .Select(stall =>
                    stage
                        .Prop(
                            Pictures.Zebra,
                            Foot + new Vector2(1.5f * (stall % 3 - 1), 0.92f + 1.6f * (stall / 3)),
                            StallZebra,
                            order: 2
                        )
                        .Hidden()
                ),
        ];
}
