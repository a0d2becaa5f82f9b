/*
 * Builds a counting round on a glass cube and further rounds on other solids, all picked by a
 * table of face counts. Build lays out the solids and options first, because the controller needs
 * the cube's renderer and the option object of the zero round. After the questions, signals call
 * back into that controller to light the cube's sides or rock the zero. The closing rows are
 * sorted by number of faces, not by round.
 */
using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Guided.Game501;

/// <summary>On the moon, the host counts the faces of a cube, and the child tells how many other solids have.</summary>
public sealed class Game501Scene() : GuidedScene(501, Setting.Moon, new FacesOfSolids(level: 2))
{
    /// <summary>
    /// The cube is counted as the demonstration, and the sphere's zero is the hinted answer after it.
    /// </summary>
    private static readonly int[] FacesByRound = [GlassCube.Faces, 0, 1, 2, 5];

    protected override Line Story =>
        new("Strange shapes have landed on the moon!", "¡Unas figuras extrañas aterrizaron en la luna!");

    /// <summary>
    /// Challenges count from 1 and the table from 0: challenge 2 reads entry 1, so only a round
    /// whose right value is 0 suits it.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value.Equals(FacesByRound[challenge - 1]);

    protected override void Build(Stage stage)
    {
        var solids = stage.Subjects(new() { IsBare = true, Area = new(new(-2, -3.4f), new(2, 0.1f)) });
        var cube = solids[0][0];
        stage.Rounds[0].Prepare(() => cube.Sprite = GlassCube.Lit());
        // All six faces are lit together here, which GlassCube draws half transparent, so the far
        // ones still show.
        stage.Rounds[0].FillsGap(() => cube.Sprite = GlassCube.Lit([.. Enumerable.Range(0, GlassCube.Faces)]));
        foreach (var round in stage.Rounds.Skip(1))
            stage.LightsFaces(round, solids[round.Index][0]);
        stage.Options(
            new()
            {
                OnHue = Holders.Planet,
                Layout = Layout.Arc(1.9f, rise: 0.6f),
                Motion = Motions.Bob,
                Input = () => new GP_Game_501_InteractionManager(),
            }
        );
        // ZeroChallenge is 2, so this is Rounds[1], whose entry in FacesByRound is 0.
        var zeroRound = stage.Rounds[GP_Game_501_ChallengeController.ZeroChallenge - 1];
        var game = stage.Controller(
            new GP_Game_501_ChallengeController
            {
                middleOpSprite = cube,
                cubeHighlightSprites = [.. Enumerable.Range(0, GlassCube.Faces).Select(face => GlassCube.Lit(face))],
                objToWiggle = zeroRound.Right.Object,
            }
        );

        // Face counts 0, 1, 2, 5, 6 put the rounds in the order 2, 3, 4, 5, 1. Both rows below use
        // this list and a step of 2, so that each answer lines up with its solid.
        var byFaces = stage.Rounds.OrderBy(round => FacesByRound[round.Index]).ToList();
        stage.Reunites(
            byFaces.Select(round => round.Number == 1 ? GlassCube.Lit() : round.Lesson.Shown[0]),
            level: -3.2f,
            size: 1.9f,
            step: 2
        );
        stage.Exhibits(byFaces.Select(round => round.Answer), new Vector2(0, 1.2f), step: 2);
        // Each signal lights the next side before its number is spoken. The controller's index
        // only goes up, so there must be no more signals than the six highlight sprites.
        for (var face = 1; face <= GlassCube.Faces; face++)
            stage.Rounds[0].Question.After.Signal(game.HighlightCubeSide).Say(Patter.Count(face));
        zeroRound.Question.After.Signal(game.WiggleZero);
    }
}
