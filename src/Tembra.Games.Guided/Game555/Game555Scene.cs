/*
 * Lets the child pick charts on easels while a house of stars takes shape in the sky. The
 * Constellation table drives the picture: a round's index chooses the star to gather and the lines
 * that tie it to earlier ones. The lines are made hidden during Build and shown after the round is
 * solved. The table must have an entry for each round, and may join a star only to lower indices,
 * or a line would end where no star has appeared yet.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game555;

/// <summary>At night, the child finds the chart with so many stars, and a constellation appears star by star.</summary>
public sealed class Game555Scene()
    : GuidedScene(555, Setting.NightSky.Without("cabin"), new FindTheGroup(level: 2, Pictures.Star))
{
    /// <summary>A house, and to which earlier stars each star is joined.</summary>
    private static readonly (Vector2 At, int[] Joined)[] Constellation =
    [
        (new(-1.4f, 0.9f), []),
        (new(-1.4f, 2.6f), [0]),
        (new(0, 3.9f), [1]),
        (new(1.4f, 2.6f), [1, 2]),
        (new(1.4f, 0.9f), [0, 3]),
    ];

    private static readonly Sprite Star = Drawn.Sprite("constellation star", s => s.ShiningStar(15), Posture.Floats);

    protected override Line Story =>
        new("Let's draw a picture with the stars!", "¡Hagamos un dibujo con las estrellas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_555_ChallangeController());
        stage.FramedOptions(game, FrameProps.Easel, new() { Size = new(3.8f), Layout = Layout.Ground(-3.7f) });
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Reunites(stage.Found(), level: -3.7f, step: 2, size: 1.9f);
        stage.Gathers(round => stage.Prop(Star, Constellation[round.Index].At), Sounds.Star);
        // The order of -1 keeps the lines behind the stars they meet. The first star has nothing
        // to join, so its sprite is empty.
        foreach (var round in stage.Rounds)
            round.Solved.After.Show(stage.Prop(Lines(round.Index), Constellation[round.Index].At, order: -1).Hidden());
    }

    /// <summary>They join a star to earlier ones.</summary>
    private static Sprite Lines(int number) =>
        Drawn.Sprite(
            $"lines to constellation star {number}",
            s =>
            {
                var (at, joined) = Constellation[number];
                foreach (var other in joined)
                {
                    // The sprite is placed at its own star, so a line needs only the offset to the
                    // other one. Star 3 at (1.4, 2.6) gives (-2.8, 0) units for star 1 and (-1.4,
                    // 1.3) for star 2.
                    var way = (Constellation[other].At - at) * Screen.PixelsPerUnit;
                    // The y is negated because drawings count downwards and the stage upwards; the
                    // casts drop any part of a pixel.
                    s.Line($"M0 0L{(int)way.X} {(int)-way.Y}", Ink.White.Alpha(0.6f), 4);
                }
            }
        );
}
