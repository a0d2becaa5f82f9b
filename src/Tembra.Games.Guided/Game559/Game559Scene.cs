using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game559;

/// <summary>On the ice, the child finds the snow globe that does not belong, and a snowman is built piece by piece.</summary>
public sealed class Game559Scene() : GuidedScene(559, Setting.Ice, new OddOneOut(level: 3))
{
    private static readonly Ink Snow = 0xF2F9FF;

    private static readonly Action<Sketch>[] Snowman =
    [
        s => s.Bold(Disc(0, -62, 70), Snow, 12),
        s =>
        {
            s.Line("M40-156L104-190M84-180L88-204M-40-156L-104-190M-84-180L-88-204", Paints.Bark, 7);
            s.Bold(Disc(0, -150, 52), Snow, 10);
            s.Flat(Disc(0, -152, 6) + Disc(0, -128, 6), Ink.Dusk);
        },
        s =>
        {
            s.Bold(Disc(0, -226, 42), Snow, 8);
            s.Flat(Disc(15, -238, 5).Paired, Ink.Dusk);
            s.Line("M-16-208Q0-196 16-208", Ink.Dusk, 4);
            s.Flat(Polygon(-4, -230, 34, -220, -4, -216), Paints.Tangerine);
        },
        s => s.Bold(Tube("M-38-190Q0-174 38-190M26-184L34-144", 15), Paints.Cherry, 3),
        s => s.Bold(Box(-28, -310, 56, 50, 6) + Box(-46, -266, 92, 12, 6), Paints.Steel, 4),
    ];

    protected override Line Story => new("Let's build a snowman!", "¡Hagamos un muñeco de nieve!");

    protected override void Build(Stage stage)
    {
        var frames = stage.FramesDemonstrating(0, FrameProps.Globe, new() { Count = 4, Layout = Layout.Ground(-3.8f) });
        var game = stage.Controller(
            new Override_GP_Game_559_ChallengeController
            {
                greenBackground = frames.Green,
                backGroundColor =
                [
                    .. frames.ByRound.Select(frame => new GP_Game_559_BackGroundSprite { backgroudimg = frame }),
                ],
            }
        );
        stage.Direct(game);
        var demonstration = stage.Rounds[0];
        demonstration.Question.After.Signal(
            () => game.InfiniteWiggleObject(demonstration.Right.Object),
            "ready the hint"
        );
        stage.Earns(
            round =>
                stage.Prop(
                    Drawn.Sprite($"snowman piece {round.Number}", Snowman[round.Index]),
                    new Vector2(0, -1.1f),
                    order: round.Index
                ),
            Sounds.Thud
        );
    }
}
