using Tembra.Games.Sets.HandLed;
using static Tembra.Art.Props.OutdoorArt;

namespace Tembra.Games.Guided.Game532;

/// <summary>Clouds drift over the hills, and each right one adds a band to a rainbow.</summary>
public sealed class Game532Scene() : GuidedScene(532, Setting.Hills, new KindsOfWeather(level: 4))
{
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
        stage.LeadsByHand(game, clears: false);
        stage.RocksHint(game.InfiniteWiggle);

        stage.Sprouts(round => stage.Prop(Band(round.Index), new Vector2(0, -3), order: -12), Sounds.Magic);
    }
}
