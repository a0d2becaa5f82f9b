using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game214;

/// <summary>
/// On the coast, kites sewn from squares and triangles fly in the wind, and the child counts their pieces.
/// </summary>
public sealed class Game214Scene() : GuidedScene(214, Setting.Coast, new CountTheTiles(level: 2))
{
    /// <summary>From the middle of a square to its corners.</summary>
    private const float Reach = 54;
    private const float Spoke = 140;

    private static readonly int[] Tiles = [8, 6, 4];
    private static readonly Vector2 Sky = new(0, 2.3f);

    /// <summary>In the grass beside the child, who needs both arms to cheer.</summary>
    private static readonly Vector2 Reel = new(5.25f, -3.9f);

    /// <summary>
    /// The squares stand on their corners and make a heart. The last kite is made of the first four alone.
    /// </summary>
    private static readonly Vector2[] Cells =
    [
        new(0, -0.5f),
        new(-1, 0.5f),
        new(1, 0.5f),
        new(0, 1.5f),
        new(-2, -0.5f),
        new(2, -0.5f),
        new(-1, -1.5f),
        new(1, -1.5f),
    ];

    public override Sprite Icon => Pictures.Kite;

    protected override Line Story =>
        new("The wind is just right for our kites!", "¡El viento está perfecto para nuestros papalotes!");

    protected override int RoundCount => Tiles.Length;

    protected override bool Suits(Round round, int challenge) =>
        round.Quantities[0].Count == Tiles[challenge - 1]
        && round.Quantities[0].Thing.English.Name == (challenge == 2 ? "triangle" : "square");

    /// <summary>In Spanish, what is made of pieces is named.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new(round.Question.English, round.Question.Spanish.Replace("este dibujo", "este papalote")),
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Layout = Layout.Ground(y: -3.6f),
                Size = new(2.9f, 2.2f),
            }
        );
        var game = stage.Controller(new GP_Game_214ChallengeController { sparkles = stage.SparklesAtOptions() });
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.Ending.Before.Signal(() => game.FadeAllOptions(0.3), "leave only the kites");
        // The last one is still in the air.
        stage.Reunites(stage.Rounds.SkipLast(1).Select(Sewn), level: 1.2f, step: 8.2f, size: 2.2f);
        // Under each kite lies its number.
        stage.Reunites(
            [stage.Rounds[0].Answer, stage.Rounds[^1].Answer, stage.Rounds[1].Answer],
            level: -3.8f,
            step: 3.1f,
            size: 2.4f
        );
        // Each is tied to its stone.
        foreach (
            var (kite, x, y) in ((Vector2, int, int)[])
                [(new(-3.84f, 1.7f), 60, 300), (Sky, 0, 380), (new(4.44f, 1.7f), -106, 300)]
        )
            stage.Ending.Before.Show(stage.Prop(Tether(x, y), kite, order: -3).Hidden());
        stage.Ending.Before.Hide(stage.Prop(OutdoorArt.KiteReel, Reel).OnShadow(order: -1));
        foreach (var round in stage.Rounds)
        {
            var line = stage.Prop(String, Sky, order: -3);
            stage.Ending.Before.Hide(line);
            var kite = Kite(stage, round, line);
            round.Question.Before.Sound(Sounds.Wind);
            round.Correct.Before.Play(kite, Motions.Wobble);
        }
    }

    private static SceneObject Kite(Stage stage, StagedRound round, SceneObject line)
    {
        var kite = new SceneObject("Kite", round.Group) { Position = Sky }.Animated(Motions.Bob, Motions.Spin);
        line.Reparent(kite);
        stage.Prop(Sewn(round), Sky, parent: kite);
        return kite;
    }

    /// <summary>All its pieces, and the tail that hangs from the lowest corner.</summary>
    private static Sprite Sewn(StagedRound round) =>
        Drawn.Sprite(
            $"kite of round {round.Number}",
            s =>
            {
                s.Line("M0 60V120Q-20 200-110 176T-270 196", new Ink(Palette.Red), 7);
                for (var index = 0; index < Tiles[round.Index]; index++)
                {
                    var tile = round.Number == 2 ? Wedge(index) : Square(Cells[index] * Reach);
                    s.Flat(tile, new Ink(Palette.Festive[index]));
                    s.Edge(tile, Ink.White, 6);
                }
            },
            Posture.Floats
        );

    /// <summary>It runs down to the reel.</summary>
    private static Sprite String =>
        Drawn.Sprite(
            "kite string",
            s =>
            {
                var end = Vector2.Round((Reel - Sky) * new Vector2(1, -1) * Screen.PixelsPerUnit);
                s.Line($"M0 0Q{(int)(0.7f * end.X)} {(int)(0.4f * end.Y)} {(int)end.X} {(int)end.Y}", Ink.White, 4);
            },
            Posture.Floats
        );

    /// <summary>From a kite of the farewell to who holds it.</summary>
    private static Sprite Tether(int x, int y) =>
        Drawn.Sprite($"tether {x} {y}", s => s.Line($"M0 0Q0 {y / 2} {x} {y}", Ink.White, 3), Posture.Floats);

    private static Form Square(Vector2 at) =>
        Polygon(at.X, at.Y - Reach, at.X + Reach, at.Y, at.X, at.Y + Reach, at.X - Reach, at.Y);

    private static Form Wedge(int index)
    {
        var (from, to) = (MathF.SinCos(index * MathF.PI / 3), MathF.SinCos((index + 1) * MathF.PI / 3));
        return Polygon(0, 0, Spoke * from.Cos, Spoke * from.Sin, Spoke * to.Cos, Spoke * to.Sin);
    }
}
