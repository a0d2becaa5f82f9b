using Tembra.Art.Sketching;
using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Keepsakes;

namespace Tembra.Games.Guided.Game532;

/// <summary>Clouds drift over the hills, and each right one adds a band to a rainbow.</summary>
public sealed class Game532Scene() : GuidedScene(532, Setting.Hills, new KindsOfWeather(level: 4))
{
    private static readonly Hue[] Bands = [Hue.Blue, Hue.Green, Hue.Yellow, Hue.Orange, Hue.Red];

    public override Sprite Icon => Pictures.Rainbow;

    protected override Line Story => new("The clouds are hiding a rainbow!", "¡Las nubes esconden un arcoíris!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Cloud,
            new()
            {
                Size = new(3.4f, 2.8f),
                Layout = Layout.Arc(1.5f, rise: 1),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_532_ChallengeController
            {
                greenFrameSprite = frames.Green,
                oppFrameSprites = frames.ByRound,
            }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        stage.Sprouts(round => stage.Prop(Band(round.Index), new Vector2(0, -3), order: -12), Sounds.Magic);
    }

    /// <summary>Counted from the inside, with its pivot between its feet.</summary>
    private static Sprite Band(int index) =>
        Drawn.Sprite(
            $"rainbow band {index}",
            s =>
            {
                const int Width = 24;
                int radius = 130 + Width * index;
                s.Line($"M{-radius} 0A{radius} {radius} 0 0 1 {radius} 0", new Ink(Bands[index].Color), Width + 1);
            }
        );
}
