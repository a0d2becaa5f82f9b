namespace Tembra.Games.Guided.Game524;

/// <summary>On the space station, the child completes the code in three portholes, and each code lets a visitor in.</summary>
public sealed class Game524Scene() : GuidedScene(524, Setting.SpaceStation, new MissingNumber(level: 4))
{
    protected override Line Story =>
        new("Our visitors need the door code!", "¡Nuestras visitas necesitan la clave de la puerta!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var porthole = FrameProps.Porthole(Hue.Orange);
        var code = stage.SharedSubjects(
            new() { On = porthole, Area = Bounds.Around(new Vector2(0, 2.8f), new Vector2(8.4f, 2.6f)) }
        );
        stage.Controller(
            new Override_GP_Game_524_ChallangeController
            {
                middleOptions1 = code[0].Renderer,
                middleOptions2 = code[1].Renderer,
                middleOptions3 = code[2].Renderer,
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameProps.Monitor,
                Size = new(2.4f),
                Layout = Layout.Ground(-3.8f, width: 9.6f),
            }
        );
        stage.FillsGaps(code, porthole);
        stage.Sprouts(
            round =>
                stage.Standing(
                    Monsters.Of(Hue.At(round.Index)),
                    new Vector2(stage.InRow(round, step: 1.8f), -1.2f),
                    size: 1.5f,
                    order: -15
                ),
            Sounds.Beep
        );
    }
}
