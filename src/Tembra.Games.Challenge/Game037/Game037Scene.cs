/*
 * Builds a shape game around a scanner screen. The screen's pictures go to Game037_SpriteChange,
 * and a cue before each question makes it show that round's thing; when the challenge ends it goes
 * back to the blank monitor. Each solved round earns a lamp on the shelf, and the ending shows the
 * Earth again.
 */
namespace Tembra.Games.Challenge.Game037;

/// <summary>
/// On the space station, a scanner shows things from Earth, the child tells their shapes, and its lamps light up.
/// </summary>
public sealed class Game037Scene() : ChallengeScene(37, Setting.SpaceStation, new ShapesAroundUs(level: 1))
{
    private const float ScannerSize = 4.4f;

    private static readonly Vector2 Scanner = new(0, 2.2f);

    protected override Line Story =>
        new("My scanner can see things far away on Earth!", "¡Mi escáner ve cosas que están lejos, en la Tierra!");

    protected override void Build(Stage stage)
    {
        // The blank monitor must be entry 0 of the array below: the controller indexes it by
        // challenge number, so challenge 1 finds the first round's picture at 1.
        var (earth, off) = (Showing(Pictures.Globe), FrameProps.Monitor(Hue.Purple).Sprite);
        // Whatever it shows between two questions would be taken for the next one.
        Sprite[] pictures =
        [
            off.Fitted(ScannerSize, ScannerSize),
            .. stage.Each(round => Showing(round.Lesson.Shown[0])),
        ];
        var screen = stage.Prop(earth, Scanner);
        var game = stage.Controller(new Game037_SpriteChange { mainRefImageObject = screen, objectSprites = pictures });
        stage.OwnSubjects();
        stage.Shelf(660, Scanner - Vector2.UnitY * 2, order: -8);
        stage.Options(
            new()
            {
                OnHue = FrameProps.Globe,
                Size = new(2.35f),
                Layout = Layout.Ground(y: -3.6f),
            }
        );
        stage.Reunites(stage.Found(), level: -3.6f);
        // Lamps alternate left and right and move outwards by 0.7 per pair: rounds 0 to 4 stand at
        // x = -2.2, 2.2, -2.9, 2.9 and -3.6.
        stage.Earns(
            round =>
                stage.Standing(
                    Pictures.LightBulb,
                    new Vector2((round.Index % 2 * 2 - 1) * (2.2f + 0.7f * (round.Index / 2)), Scanner.Y - 2),
                    size: 0.8f
                ),
            Sounds.Ding
        );
        // The last challenge left the blank monitor on the screen, so the Earth has to be set
        // again.
        stage.Ending.Before.Signal(() => screen.Picture().Sprite = earth, "look at the Earth again");
        // The pulse starts 0.3 before the picture changes, and another 0.3 passes before the
        // question goes on.
        stage
            .Every(round => round.Question.Before)
            .Sound(Sounds.Robot)
            .Play(screen, Motions.Pulse)
            .Wait(0.3)
            .Signal(game.ChangeSprite)
            .Wait(0.3);
    }

    private static Sprite Showing(Sprite picture) =>
        FrameProps.Monitor(Hue.Purple).With(picture).Fitted(ScannerSize, ScannerSize);
}
