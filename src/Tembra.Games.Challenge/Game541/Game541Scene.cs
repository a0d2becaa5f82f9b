using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game541;

/// <summary>
/// On the farm, two seed packets hold the answers about plants, and each right one makes a sunflower grow.
/// </summary>
public sealed class Game541Scene() : ChallengeScene(541, Setting.Farm, new Plants(level: 3))
{
    private static readonly Vector2[] Places = [new(-3.3f, -1.8f), new(3.3f, -1.8f)];

    private static readonly Vector2 Root = new(0, -2.9f);

    /// <summary>On a stem as tall as its flower is wide.</summary>
    private static readonly Sprite Giant = Composed
        .Painted(
            "giant sunflower",
            250,
            460,
            canvas =>
            {
                Ink stem = 0x7F9A22;
                var s = new Sketch(canvas);
                s.Bold(Forms.Tube("M0-40Q10 100 0 222", 17), stem, 4);
                s.Bold(Forms.Leaf(4, 150, 96, 62), stem, 5);
                s.Bold(Forms.Leaf(4, 110, 96, -62), stem, 5);
                using var head = s.At(0, -112);
                s.Bold(Petals(turned: 12), 0xF09A00, 4);
                s.Bold(Petals(turned: 0), 0xFFB703, 4);
                s.Bold(Forms.Disc(0, 0, 50), 0xD0561A, 0);
                s.Flat(Forms.Disc(0, 0, 37), 0x6D4C41);
            }
        )
        .WithPivot(0.5f, 0.02f);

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
        stage.PointOutOptions(option => game.WiggleOption(option.Parent!));
        stage.Prop(OutdoorArt.Soil, Root, size: 2.6f, order: -8);
        stage.Grows(stage.Prop(Giant, Root, size: 6.4f, order: -9).Animated(Motions.Sway), Sounds.SlideUp);
    }
}
