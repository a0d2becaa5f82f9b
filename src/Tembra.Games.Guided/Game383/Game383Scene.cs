/*
 * Builds the waterfall game, where a rabbit crosses a stream on stones the child earns. Build
 * first lays out the stream, castle and rabbit, then the subjects, the controller and the options.
 * Each solved round earns a stone from SteppingStone, and the rabbit hops to it. StoneOf alone
 * decides where a round's stone lies, so the stone and the hop that follows agree. The last round
 * adds one more hop, to the castle.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game383;

/// <summary>
/// By the waterfall, every shape whose sides the child counts becomes a stepping stone on a rabbit's way to a castle.
/// </summary>
public sealed class Game383Scene()
    : GuidedScene(383, Setting.Waterfall.Without("crystals"), new SidesAndCorners(level: 3))
{
    /// <summary>
    /// The height shared by the stream, the rabbit's feet and the stones; the castle is set 0.3
    /// above it.
    /// </summary>
    private const float Water = -1.25f;
    private const float Step = 1.22f;

    private static readonly Sprite Stream = Drawn.Sprite("rabbit's stream", s => s.Pool(0, 0, 276, 54, Paints.Water));

    private static readonly Sprite Stone = Drawn.Sprite(
        "stone in the stream",
        s =>
        {
            s.Flat(Oval(0, 11, 52, 41), Ink.White.Alpha(0.4f));
            s.Bold(Oval(0, 8, 47, 38) + Box(-47, 0, 94, 8), 0x98A1B8, 4);
            s.Flat(Oval(0, 0, 45, 37), 0xDCE1EC);
        }
    );

    public override Sprite Icon => Pictures.Castle;
    protected override Line Story =>
        new(
            "The rabbit needs stepping stones to get to the castle!",
            "¡El conejo necesita piedras para llegar al castillo!"
        );

    protected override void Build(Stage stage)
    {
        stage.Prop(Stream, new Vector2(0, Water), order: -9);
        stage.Standing(Pictures.Castle, new Vector2(5, Water + 0.3f), size: 3.5f, order: -7);
        var rabbit = stage.Standing(Pictures.Rabbit, new Vector2(-4.2f, Water), size: 1.5f, order: 3);
        rabbit.Picture().FlipX = true;
        stage.Subjects(new() { On = Holders.Cloud, Area = new(new(-3, 0.5f), new(3, 4.5f)) });
        var game = stage.Controller(new GP_Game_383ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Leaf,
                Size = new(2.8f, 1.9f),
                Layout = Layout.Ground(y: -3.9f),
            }
        );
        stage.Reunites(stage.Found(), level: -3.9f, step: 2.3f, size: 2.1f);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        stage.Earns(round => SteppingStone(stage, round), Sounds.Splash);
        // Hop and wait both last 0.6, so whatever is queued next starts when the rabbit has
        // landed.
        foreach (var round in stage.Rounds)
            round.Solved.After.Sound(Sounds.Hop).Move(rabbit, StoneOf(round), 0.6, hop: 0.8f).Wait(0.6);
        // This is appended to the last round's own hop, so it must stay below the loop, or the
        // rabbit would head for the castle before its last stone.
        stage
            .Rounds[^1]
            .Solved.After.Move(rabbit, new Vector2(4, Water - 0.1f), 0.6, hop: 0.8f)
            .Wait(0.6)
            .Effect(Fx.Hearts, rabbit)
            .Wait(0.6);
    }

    private static SceneObject SteppingStone(Stage stage, StagedRound round)
    {
        var shape = round.Lesson.Shown[0];
        var stone = stage.Prop(Stone, StoneOf(round));
        // The shape is made a child of the stone, one order above it, so that it moves and shows
        // with the stone that is returned.
        stage.Prop(shape, stone.Position, size: 0.54f, stone, order: 1);
        return stone;
    }

    /// <summary>
    /// Index 2 lies in the middle of the stream: index 0 gives x = -2.44, index 2 gives 0 and index
    /// 4 gives 2.44.
    /// </summary>
    private static Vector2 StoneOf(StagedRound round) => new((round.Index - 2) * Step, Water);
}
