/*
 * Sets up a measuring game in which pencils are the subjects and numbered blocks the options. A
 * caterpillar's head and first cube are there from the start; each right answer makes the head
 * wobble and adds a cube on the right.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Pencils;

namespace Tembra.Games.Challenge.Game567;

/// <summary>
/// In the classroom, the child measures pencils with cubes, and a caterpillar of cubes grows along the floor.
/// </summary>
public sealed class Game567Scene() : ChallengeScene(567, Setting.Classroom, new MeasureWithCubes(level: 1))
{
    /// <summary>
    /// Larger than Step, so neighbouring cubes overlap by 0.12.
    /// </summary>
    private const float CubeSide = 0.85f;

    /// <summary>From cube to cube, so that they hold on to each other.</summary>
    private const float Step = 0.73f;
    private static readonly Vector2 Head = new(-2.5f, -3.4f);

    protected override Line Story => new("This cube caterpillar wants to grow!", "¡Esta oruga de cubos quiere crecer!");

    private static Sprite Face =>
        Drawn.Sprite("face of a cube caterpillar", s => s.CaterpillarHead(0, 0, 38, Paints.Leaves));

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_567_ChallengeController());
        stage.Subjects(new() { IsBare = true, Area = new(new(-3.7f, 1), new(3.7f, 3.5f)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Block,
                Size = new(2),
                Layout = Layout.Ground(-2.4f),
            }
        );
        // FadeCorrectOptions hides the inherited method and does not override it, so calls made by
        // the base class do not reach it. It has to be signalled here through the controller's own
        // type.
        stage.Every(round => round.Correct.After).Signal(game.FadeCorrectOptions);

        stage.ExhibitsPencils(new Vector2(0, 2.2f));
        stage.Reunites(stage.Found(), level: -2.4f, step: 1.8f, size: 1.6f);

        var head = stage.Prop(Face, Head - Vector2.UnitY * CubeSide / 2, order: 10);
        stage.Prop(Groups.Cubes(1, Hue.Green), Head + Vector2.UnitX * Step, CubeSide, order: 9);
        stage.Every(round => round.Correct.Before).Play(head, Motions.Wobble);
        // The first cube already takes step 1, so round number n goes to step n + 1: number 1
        // lands at x -1.04. The falling order tucks each new cube behind the one before it.
        stage.Gathers(
            round =>
                stage.Prop(
                    Groups.Cubes(1, Hue.At(round.Index)),
                    Head + Vector2.UnitX * Step * (round.Number + 1),
                    CubeSide,
                    order: 8 - round.Number
                ),
            Sounds.Snap
        );
    }
}
