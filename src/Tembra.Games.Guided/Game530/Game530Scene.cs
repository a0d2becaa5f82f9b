/*
 * Puts together a level-3 reading game with a banner, a plane and options on shells. The
 * controller's rules leave the hint to a signal, so the hinted round's timeline has to start the
 * rocking after the question and reset it on a skip. Right words each earn a turtle, and the
 * ending sends the plane off to the left.
 */
using Tembra.Games.Sets.Readings;
using static Tembra.Art.Props.ReadingArt;

namespace Tembra.Games.Guided.Game530;

/// <summary>
/// At the lagoon, a plane tows a word across the evening sky, and each word that is read hatches a turtle.
/// </summary>
public sealed class Game530Scene() : GuidedScene(530, Setting.Lagoon, new ReadTheWord(level: 3))
{
    protected override Line Story =>
        new("A baby turtle comes out for every word!", "¡Con cada palabra sale una tortuguita!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.SharedSubjects(new() { On = Banner, Area = new(new(-2, 1.5f), new(4, 3.7f)) });
        // It stands just left of the banner's area, which begins at x -2. The negative x scale
        // mirrors the picture, and the plane later leaves towards x -11.
        var plane = stage.Prop(Pictures.Airplane, new Vector2(-2.7f, 2.7f), size: 2);
        (plane.Scale, plane.Rotation) = (new Vector2(-1, 1), 40);
        // Without its banner it has nothing left to do here.
        stage.Ending.Before.Move(plane, new Vector2(-11, 3.2f), seconds: 1.5);
        var game = stage.Controller(new Override_GP_Game_530_ChallengeController());
        Fixtures.SharedRewards();
        stage.HintedOptions(
            game,
            new()
            {
                On = Holders.Shell,
                Size = new(2.6f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        var hinted = stage.Hinted();
        hinted.Question.After.Signal(game.RotateOptionContinuously);
        hinted.Skip.Before.Signal(game.ResetRotation);
        stage.PointsOutAfterHint(game.Wiggle);
        stage.Reunites(round => round.Answer, level: -3.7f, size: 1.9f);
        stage.ExhibitsWords(Holders.Cloud, new Vector2(0, 1.9f), step: 1.9f);
        // Indexes 0 to 3 give x -3, -1, 1 and 3, a row centred for four rounds. Another round
        // count would need another offset.
        stage.Earns(
            round => stage.Standing(Pictures.Turtle, new Vector2(2 * round.Index - 3, -1.25f), size: 1.1f),
            Sounds.Squeak
        );
    }
}
