using Tembra.Games.Sets.Machines;
using Tembra.Games.Sets.StationDoors;

namespace Tembra.Games.Challenge.Game524;

/// <summary>
/// On the space station, the child completes the code on the door machine, and each code lets a visitor in.
/// </summary>
public sealed class Game524Scene() : ChallengeScene(524, Setting.SpaceStation, new MissingNumber(level: 4))
{
    protected override Line Story =>
        new("Our visitors need the door code!", "¡Nuestras visitas necesitan la clave de la puerta!");

    protected override void Build(Stage stage)
    {
        var machine = new Machine(stage, Hue.Orange, new Vector2(680, 190));
        machine.Row(pane: new Vector2(2.45f, 1.6f));
        var game = stage.Controller(new Game_524_ChallengeController { rewardPosition = machine.Body });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Porthole,
                Size = new(2.1f),
                Layout = Layout.Ground(-3.85f),
            }
        );
        machine.Runs(game);
        stage.Reunites(stage.Found(), level: -3.6f, size: 1.6f, step: 1.85f);
        stage.LetsVisitorsIn();
    }
}
