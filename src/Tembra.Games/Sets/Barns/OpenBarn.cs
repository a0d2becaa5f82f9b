using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Zebras;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Barns;

/// <summary>A barn with its front open, so that the zebras in it can be counted, and the grass to its left.</summary>
public sealed class OpenBarn
{
    public const int Herd = 6;

    public static readonly Line HowManyLeft = new(
        "How many zebras are still outside?",
        "¿Cuántas cebras quedan afuera?"
    );

    private const float StallZebra = 1.35f;

    private static readonly (int Zebras, int GoingIn)[] Steps = [(3, 1), (4, 1), (4, 3), (5, 2), (6, 1), (6, 2)];
    private static readonly Vector2 Foot = new(2.6f, -3.7f);
    private static readonly Sprite Picture = Drawn.Sprite(
        "open barn",
        s =>
        {
            s.Shadow(0, 0, 230);
            s.Bold(Polygon(-206, 0, -206, -280, -130, -366, 0, -404, 130, -366, 206, -280, 206, 0), Paints.Cherry, 10);
            s.Line("M-218-266L-134-370L0-410L134-370L218-266", Paints.Linen, 14);
            s.Bold(Box(-186, -276, 372, 270, 8), Paints.Timber.Light(0.45f), 0);
            for (var plank = -155; plank < 186; plank += 31)
                s.Flat(Box(plank, -276, 3, 110), Paints.Timber.Light(0.25f));
            s.Flat(Box(-186, -168, 372, 162, 8), Paints.Lemon.Light(0.5f));
            s.Line(
                "M-150-130l26 8M-40-146l24-6M70-128l26 8M130-96l-24 8M-120-62l24-8M10-74l26 6M90-30l24-8M-60-26l-26 6",
                Paints.Lemon.Dark(0.08f),
                4
            );
            s.Bold(Disc(0, -334, 26), Paints.Linen, 0);
        }
    );

    private readonly Stage stage;

    public OpenBarn(Stage stage)
    {
        this.stage = stage;
        stage.OwnSubjects();
        Zone = stage.Prop(Picture, Foot, order: -15);
        Zone.Name = Paddock.BarnName;
        Zone.Add(BoxCollider.Over(new Bounds(new(-2.3f, 0), new(2.5f, 4.6f)))).TakesPointer = false;
    }

    public SceneObject Zone { get; }

    public static int Zebras(StagedRound round) => round.Lesson.Quantities[0].Count;

    public static int GoingIn(StagedRound round) => round.Lesson.Quantities[1].Count;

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
            Reminder = new("Count only the zebras on the grass.", "Cuenta solo las cebras que están en el pasto."),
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
