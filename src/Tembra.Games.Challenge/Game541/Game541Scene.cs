/*
 * Grows a sunflower at one fixed spot while the child chooses between two seed packets. The plants
 * are static drawings, one for each stage of growth, and Build pairs them with the rounds in
 * order. All of the plant props are made hidden at build time, and a solved round's timeline swaps
 * the last plant for the next. The controller gets its two poofs from the same array of places
 * that lays out the packets, so poof and packet stay matched.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game541;

/// <summary>
/// On the farm, two seed packets hold the answers about plants, and a sunflower grows from its seed with each answer.
/// </summary>
public sealed class Game541Scene() : ChallengeScene(541, Setting.Farm, new Plants(level: 3))
{
    /// <summary>
    /// Poof centres, not packet feet. The packets are 3.4 high and are anchored at -3.5, so their
    /// middle is at -3.5 + 3.4 / 2 = -1.8. A change to the packet size or level must be carried
    /// over here.
    /// </summary>
    private static readonly Vector2[] Places = [new(-3.3f, -1.8f), new(3.3f, -1.8f)];

    private static readonly Vector2 Root = new(0, -2.9f);

    /// <summary>
    /// Static fields are set from top to bottom, so this stays above Ages, whose drawings read it.
    /// </summary>
    private static readonly Ink Stem = 0x7F9A22;

    /// <summary>By round.</summary>
    private static readonly (Sprite Plant, float Size)[] Ages =
    [
        (Pictures.Seed.Sprite.OnItsFeet(), 0.7f),
        (Pictures.Sprout.Sprite.OnItsFeet(), 1.4f),
        (
            Sunflower(
                "young",
                s =>
                {
                    // The upright leaf comes last so that it lies over the two leaning ones.
                    foreach (var lean in (float[])[-42, 42, 0])
                        s.Bold(Forms.Leaf(0, 30, 84, lean), Stem, 5);
                }
            ),
            3
        ),
        (
            Sunflower(
                "budding",
                s =>
                {
                    // The yellow goes on first, so the green leaves and disc that follow cover
                    // part of it and the bud looks barely open.
                    s.Bold(Forms.Leaf(0, 24, 110, 0, 0.5f), 0xFFB703, 4);
                    s.Bold(Forms.Leaf(0, 34, 88, 32) + Forms.Leaf(0, 34, 88, -32) + Forms.Disc(0, 18, 30), Stem, 5);
                }
            ),
            4.6f
        ),
        (
            Sunflower(
                "giant",
                s =>
                {
                    // The rear ring is turned by 12 degrees, half of the 24 between two petals, so
                    // its petals show through the gaps of the front ring. The discs come last to
                    // cover the petals' inner ends.
                    s.Bold(Petals(turned: 12), 0xF09A00, 4);
                    s.Bold(Petals(turned: 0), 0xFFB703, 4);
                    s.Bold(Forms.Disc(0, 0, 50), 0xD0561A, 0);
                    s.Flat(Forms.Disc(0, 0, 37), 0x6D4C41);
                }
            ),
            6.4f
        ),
    ];

    /// <summary>All ages have the same stem, and the younger ones are put up smaller.</summary>
    private static Sprite Sunflower(string age, Action<Sketch> top) =>
        Composed
            .Painted(
                $"{age} sunflower",
                250,
                460,
                canvas =>
                {
                    var s = new Sketch(canvas);
                    s.Bold(Forms.Tube("M0-80Q10 100 0 222", 17), Stem, 4);
                    s.Bold(Forms.Leaf(4, 150, 96, 62), Stem, 5);
                    s.Bold(Forms.Leaf(4, 110, 96, -62), Stem, 5);
                    // Moves the origin to the top of the stem, so each age draws its head around
                    // (0, 0). The shift lasts until the end of the lambda, so anything meant for
                    // the stem must be drawn before this.
                    using var head = s.At(0, -112);
                    top(s);
                }
            )
            .WithPivot(0.5f, 0.02f);

    /// <summary>
    /// Fifteen leaves 24 degrees apart close the circle exactly, as 15 * 24 = 360. A new petal
    /// count needs a new angle.
    /// </summary>
    private static Form Petals(int turned) =>
        Enumerable
            .Range(0, 15)
            .Select(petal => Forms.Leaf(0, 0, 100, 24 * petal + turned, 0.16f))
            .Aggregate((all, one) => all + one);

    public override Sprite Icon => Pictures.Sunflower;

    protected override Line Story => new("Let's grow a giant sunflower!", "¡Vamos a sembrar un girasol gigante!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_541_Challange_Controller
            {
                poof1 = new(Places[0], size: 1.6f),
                poof2 = new(Places[1], size: 1.6f),
                poofAudio = Sounds.Poof,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.LoosePacket,
                Size = new(3.4f),
                Layout = Layout.At(Array.ConvertAll(Places, at => at with { Y = -3.5f })) with { Anchor = 0 },
            }
        );
        // The wiggle goes to the option's parent, which must therefore exist.
        stage.PointOutOptions(option => game.WiggleOption(option.Parent!));
        // To the left and right of what has grown.
        var packets = stage.Each(round => round.Answer);
        // The first three answers gather around -3.3 and the remaining ones around 3, so the
        // middle stays free for the plant.
        stage.Reunites(packets[..3], level: -3.4f, step: 1.2f, size: 1.45f, middle: -3.3f);
        stage.Reunites(packets[3..], level: -3.4f, step: 1.2f, size: 1.45f, middle: 3);
        stage.TakesAnswers(stage.Prop(OutdoorArt.Soil, Root, size: 2.6f, order: -8));
        SceneObject? younger = null;
        // Zip stops at the shorter list, so a round without an age of its own would get no plant.
        // The variable younger is followed while building, which ties each round to the plant of
        // the round before it. In the first round there is nothing to hide.
        foreach (var (round, (plant, size)) in stage.Rounds.Zip(Ages))
        {
            var grown = stage.Prop(plant, Root, size, order: -7).Hidden();
            if (younger is not null)
                round.Solved.Before.Hide(younger);
            round.Solved.Before.Sound(Sounds.SlideUp).Show(grown).Play(grown, Motions.PopIn);
            younger = grown;
        }
    }
}
