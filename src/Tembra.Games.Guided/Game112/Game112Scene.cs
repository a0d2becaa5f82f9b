/*
 * Sets up a pegboard on which each round's right tool is hung and then stays. The whole board is
 * the drop zone, but every round has its own hidden picture on a peg, recorded as the target of
 * the right option. The controller flies the dragged tool to that picture and makes it visible on
 * landing, so the board fills up from left to right as the rounds go by.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Props.ToolArt;
using static Tembra.Art.Things.Pictures;

namespace Tembra.Games.Guided.Game112;

/// <summary>
/// In the tree house, the child hangs the named tools on a board, and brushes a cobweb off it on the way.
/// </summary>
public sealed class Game112Scene()
    : GuidedScene(
        112,
        Setting.TreeHouse,
        new PictureWords(level: 1, [Hammer, Saw, Wrench, Screwdriver, Shovel, Paintbrush, Flashlight])
    )
{
    private const float ToolSize = 1.6f;
    private static readonly Vector2 Middle = new(0, 1.3f);

    /// <summary>From the corner of the board that it fills.</summary>
    private static readonly Sprite Cobweb = Drawn.Sprite(
        "cobweb in a corner",
        s =>
            s.Line(
                "M0 0L-104 8M0 0L-84 40M0 0L-46 76M0 0L-10 96"
                    + "M-34 3Q-26 8-28 13Q-19 16-16 26Q-8 24-4 32M-64 5Q-50 14-53 25Q-36 30-29 48Q-14 46-7 60M-92 7Q-72 20-75 36Q-52 44-41 68Q-22 66-9 86",
                Paints.Stone,
                3
            )
    );

    public override Sprite Icon => Toolbox;
    protected override Line Story => new("It is time to tidy up our tools!", "¡Es hora de ordenar las herramientas!");

    protected override void Build(Stage stage)
    {
        var board = stage.Prop(Pegboard, Middle, order: -5);
        // The collider gives the board an area that dropped tools can hit.
        board.Add(new BoxCollider { Size = new(9.4f, 3), TakesPointer = false });
        var cobweb = stage.Prop(Cobweb, Middle + new Vector2(4.5f, 1.27f), order: -4);
        stage.Controller(new GP_Game_112ChallengeController());
        stage.HowToPlay = new Line("Drag it to the board.", "Arrastra tu respuesta al tablero.");
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(1.9f),
                Layout = Layout.Ground(y: -3.7f, width: 9),
                DropOn = [board],
                LeavesPicture = false,
            }
        );
        // Index 2 is the third round, after which the cobweb fades away.
        var brushed = stage.Rounds[2];
        brushed.Solved.After.Fade(cobweb, 0);
        foreach (var round in stage.Rounds)
        {
            // The third round hangs its tool in the middle, and the first one two pegs to the left
            // of it.
            var hung = stage
                .Prop(round.Right.Choice.Picture, Middle + new Vector2(PegStep * (round.Index - 2), 0.15f), ToolSize)
                .Hidden();
            (round.Right.Record.targetObjData[0].spriteObject, round.Right.Data.shouldStayVisible) = (hung, false);
            round.Correct.Before.Play(hung, Motions.Wobble).Sound(Sounds.Knock);
            round.Solved.After.PicksOut([hung], round.Lesson.Explanation);
        }
    }
}
