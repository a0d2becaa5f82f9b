using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game555;

/// <summary>At night, the child finds the chart with so many stars, and a constellation appears star by star.</summary>
public sealed class Game555Scene() : GuidedScene(555, Setting.NightSky, new FindTheGroup(level: 2, Pictures.Star))
{
    private static readonly Vector2[] Constellation =
    [
        new(-3.6f, 3),
        new(-1.9f, 1.5f),
        new(-0.2f, 2.7f),
        new(1.4f, 1.4f),
        new(3.2f, 3.3f),
    ];

    protected override Line Story =>
        new("Let's draw a picture with the stars!", "¡Hagamos un dibujo con las estrellas!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new Override_GP_Game_555_ChallangeController());
        stage.FramedOptions(game, FrameProps.Easel, new() { Size = new(3.8f), Layout = Layout.Ground(-3.7f) });
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Earns(
            round => stage.Prop(Star(round.Index), Constellation[round.Index], order: -round.Index),
            Sounds.Star
        );
    }

    /// <summary>With the line that joins it to the star before.</summary>
    private static Sprite Star(int number) =>
        Drawn.Sprite(
            $"constellation star {number}",
            s =>
            {
                var back = (Constellation[Math.Max(0, number - 1)] - Constellation[number]) * Screen.PixelsPerUnit;
                s.Line($"M0 0L{(int)back.X} {(int)-back.Y}", Ink.White.Alpha(0.6f), 4);
                s.ShiningStar(27);
            }
        );
}
