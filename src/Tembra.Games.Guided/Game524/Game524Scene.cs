/*
 * Assembles a level-4 missing-number game from calls on the stage. Build makes one orange porthole
 * and hands it both to the shared question and to the gap filling, which also needs the subjects
 * that the first call returns. Between the two come the controller and the options on their
 * monitors, and the last calls arrange the reunion and the visitors.
 */
using Tembra.Games.Sets.StationDoors;

namespace Tembra.Games.Guided.Game524;

/// <summary>
/// On the space station, the child completes the code in three portholes, and each code lets a visitor in.
/// </summary>
public sealed class Game524Scene() : GuidedScene(524, Setting.SpaceStation, new MissingNumber(level: 4))
{
    private static readonly Vector2 CodePlace = new(0, 2.2f);

    protected override Line Story =>
        new("Our visitors need the door code!", "¡Nuestras visitas necesitan la clave de la puerta!");

    protected override void Build(Stage stage)
    {
        var porthole = FrameProps.Porthole(Hue.Orange);
        var code = stage.SharedSubjects(
            new() { On = porthole, Area = Bounds.Around(CodePlace, new Vector2(8.4f, 2.1f)) }
        );
        // The board has the same centre as the code, and fades to 0 before the ending.
        stage.Ending.Before.Fade(stage.Board(680, 236, CodePlace, order: -25), 0);
        stage.Controller(new Override_GP_Game_524_ChallangeController());
        stage.Options(
            new()
            {
                OnHue = FrameProps.Monitor,
                Size = new(2.1f),
                Layout = Layout.Ground(-3.8f, width: 9.6f),
            }
        );
        stage.FillsGaps(code, porthole);
        stage.Reunites(stage.Found(), level: -3.6f, size: 1.8f);
        stage.LetsVisitorsIn();
    }
}
