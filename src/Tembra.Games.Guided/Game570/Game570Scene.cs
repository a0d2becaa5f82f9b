/*
 * Stages a teen number game in which a dark star is lit by one point a round and wakes at the end.
 * The star is a stack of props that share the position Sky: unlit points at the default order, lit
 * points at 1 and the faces at 2. Build makes the frames before the controller, which takes its
 * green frame and its sprites by round from them, and only then directs the stage with it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.DotCards;

namespace Tembra.Games.Guided.Game570;

/// <summary>
/// On the moon, the child finds the planet with the teen number, and lights a great star point by point.
/// </summary>
public sealed class Game570Scene() : GuidedScene(570, Setting.Moon, new TenAndSomeMore(level: 3))
{
    private static readonly Vector2 Sky = new(0, 3.3f);

    /// <summary>
    /// Each closed eye is a sagging curve 16 wide, from -27 to -11 and from 11 to 27.
    /// </summary>
    private static readonly Sprite Asleep = Face(
        "sleeping",
        s => s.Line("M-27-6q8 9 16 0M11-6q8 9 16 0M-8 10q8 8 16 0", Ink.Dusk, 5)
    );

    private static readonly Sprite Awake = Face(
        "waking",
        s =>
        {
            s.Flat(Forms.Oval(18, -5, 6, 8).Paired, Ink.Dusk);
            s.Line("M-12 10q12 14 24 0", Ink.Dusk, 5);
        }
    );

    protected override Line Story => new("A star has lost its light!", "¡Una estrella perdió su luz!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { Area = new(new(-4.4f, -0.2f), new(4.4f, 2)) });
        // The 1 is the same option index as DemoOption in the controller's rules, so the two have
        // to change together.
        var frames = stage.FramesDemonstrating(
            1,
            FrameProps.Monitor,
            new() { Size = new(2.35f), Layout = Layout.Ground(y: -3.7f) }
        );
        var game = stage.Controller(
            new Override_GP_Game_570_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);
        foreach (var round in stage.Rounds)
            stage.Prop(Lights.StarPoint(round.Index, isLit: false), Sky);
        // Both faces stand in one place, so the waking one stays hidden until the sleeping one
        // goes.
        stage
            .Ending.Before.Hide(stage.Prop(Asleep, Sky, order: 2))
            .Show(stage.Prop(Awake, Sky, order: 2).Hidden())
            .Sound(Sounds.Sparkle);
        // The lit point covers the unlit one of the same index, which stays underneath.
        stage.Earns(round => stage.Prop(Lights.StarPoint(round.Index, isLit: true), Sky, order: 1), Sounds.Star);
        stage.ReunitesNumbersWithDots(round => round.Lesson.Shown, level: -3.8f);
    }

    /// <summary>On a pale disc, which hides where the points of the star meet.</summary>
    private static Sprite Face(string mood, Action<Sketch> look) =>
        Drawn.Sprite(
            $"{mood} face",
            s =>
            {
                // The disc comes first, as it would paint over the eyes and mouth.
                s.Flat(Forms.Disc(0, 3, 41), Paints.Lemon.Light(0.65f));
                look(s);
                s.Flat(Forms.Oval(26, 10, 7, 5).Paired, new Ink(Palette.Pink));
            }
        );
}
