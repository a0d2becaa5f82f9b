/*
 * Builds a park where balloons carry the answers, and dresses the sky of each round to suit its
 * right answer. The controller adds little, so nearly all of the game is set up in Build: options
 * first, then what the ending gathers, then the weather. The sun and the snow are children of the
 * round's group and belong to that round alone, not to the whole stage.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Skies;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game504;

/// <summary>In the park, the child answers questions about the weather by tapping a balloon.</summary>
public sealed class Game504Scene()
    : ChallengeScene(
        504,
        Setting.Park.Without("balloon").WithoutLookalikes([Pictures.Butterfly]),
        new KindsOfWeather(level: 2)
    )
{
    private static readonly Sprite Caps = Drawn.Sprite(
        "snow on trees, lamp and bench",
        s =>
        {
            // The crown of a tree as one shape. Taking away the same shape moved down by 34 leaves
            // just a rim along its top, which reads as snow lying on it.
            var crown = Puffs(-70, -176, 46, -38, -226, 50, 26, -236, 52, 72, -180, 48, 0, -182, 56);
            // One pass for each tree; the second is drawn at 0.92 of the size.
            foreach (var (x, size) in ((float, float)[])[(-590, 1), (586, 0.92f)])
                using (s.At(x, 12, size))
                    s.Flat(crown - crown.Moved(0, 34), Ink.White);
            s.Flat(Box(-484, -176, 40, 10, 5) + Box(426, -54, 112, 10, 5) + Box(420, -18, 124, 10, 5), Ink.White);
        }
    );

    public override Sprite Icon => Holders.Balloon(Hue.Red).With(Pictures.Rain);

    protected override Line Story => new("The wind has brought us some balloons!", "¡El viento nos trajo unos globos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new ChallengeController_Game_504());
        Fixtures.SharedRewards();
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(3.2f, 4.6f),
                Layout = Layout.Arc(0, rise: 0.9f),
                Motion = Motions.Bob,
            }
        );
        stage.PointOutOptions(game.WiggleOption);
        stage.Reunites(round => round.Answer, level: 0.2f, step: 2.3f, size: 3);
        foreach (var round in stage.Rounds)
        {
            // May be null for an answer that has no picture in the sky. CloudsOver is then given
            // null, and neither of the two props below is added.
            var weather = Skies.Over(round.Right.Choice.Value);
            stage.CloudsOver(round, weather?.Sprite);
            if (weather == Pictures.Sun)
                stage.Prop(weather, new Vector2(3.4f, 4), size: 1.8f, round.Group, order: -12);
            // The caps are drawn in the coordinates of the whole backdrop, hence the zero
            // position: they fit the trees, lamp and bench only while those stay where they are.
            if (weather == Pictures.Snow)
                stage.Prop(Caps, Vector2.Zero, parent: round.Group, order: -12);
        }
    }
}
