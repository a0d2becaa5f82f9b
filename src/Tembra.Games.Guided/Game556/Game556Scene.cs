using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game556;

/// <summary>In the city, the child tells who stands where in a line, and a tall house lights up floor by floor.</summary>
public sealed class Game556Scene() : GuidedScene(556, Setting.City, new PlacesInLine(level: 2))
{
    private const int Storeys = 5;
    private const float StoreyHeight = 64;
    private static readonly Vector2 Plot = new(4.1f, -1.1f);

    private static readonly Sprite House = Drawn.Sprite(
        "five-storey house",
        s =>
        {
            s.Bold(Box(-80, -390, 160, 390, 4), Paints.Cobalt, 9);
            s.Bold(Box(-90, -404, 180, 22, 6) + Forms.Arch(0, 0, 44, 52), Paints.Linen, 3);
            for (var storey = 0; storey < Storeys; storey++)
                s.Bold(Windows(storey), Paints.Steel, 0);
        }
    );

    protected override Line Story =>
        new("The animals are lining up to go home!", "¡Los animales hacen fila para volver a casa!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { Area = new(new(-5, 0.6f), new(2.7f, 3.7f)) });
        var frames = stage.FramesDemonstrating(
            0,
            FrameProps.Billboard,
            new() { Size = new(2.6f), Layout = Layout.Ground(-3.8f) }
        );
        var game = stage.Controller(
            new Override_GP_Game_556_ChallengeController
            {
                greenBackground = frames.Green,
                backGroundColor =
                [
                    .. frames.ByRound.Select(frame => new GP_Game_556_BackGroundSprite { backgroudimg = frame }),
                ],
            }
        );
        stage.Direct(game);
        var demonstration = stage.Rounds[0];
        demonstration.Question.Before.Signal(game.IncreaseInactivityTimer);
        demonstration.Question.After.Signal(
            () => game.InfiniteWiggleObject(demonstration.Right.Object),
            "ready the hint"
        );
        stage.Rounds[1].Correct.Before.Signal(game.SetDefaultInactivityTimer);

        stage.Prop(House, Plot, order: -12);
        stage.Earns(
            round =>
                stage.Prop(
                    Drawn.Sprite($"lit storey {round.Number}", s => s.Bold(Windows(round.Index), Paints.Lemon, 0)),
                    Plot,
                    order: -11
                ),
            Sounds.Ding
        );
    }

    private static Form Windows(int storey) => Box(12, -112 - StoreyHeight * storey, 48, 44, 6).Paired;
}
