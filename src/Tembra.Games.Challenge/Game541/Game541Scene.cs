namespace Tembra.Games.Challenge.Game541;

/// <summary>On the farm, two seed packets hold the answers about plants, and each right one makes a sunflower grow.</summary>
public sealed class Game541Scene() : ChallengeScene(541, Setting.Farm, new Plants(level: 3))
{
    private static readonly Vector2[] Places = [new(-3.3f, -1.8f), new(3.3f, -1.8f)];

    public override Sprite Icon => Pictures.Sunflower;

    protected override Line Story => new("Let's grow a giant sunflower!", "¡Vamos a sembrar un girasol gigante!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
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
        stage.Grows(
            stage.Standing(Pictures.Sunflower, new Vector2(0, -1.1f), size: 4.6f, order: -9).Animated(Motions.Sway),
            Sounds.SlideUp
        );
    }
}
