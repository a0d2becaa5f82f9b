/*
 * Sets up the underwater counting game: answer cards ride in bobbing bubbles along an arc, fish
 * swim in shoals, and an octopus fetches the right answer. The octopus is made before the
 * controller, which takes its load as birdOption, and is afterwards given the controller's
 * DeactivateCorrectOption.
 */
using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Guided.Game118;

/// <summary>
/// Under water, one more fish joins the school, and an octopus swims in and fetches the right number.
/// </summary>
public sealed class Game118Scene() : GuidedScene(118, Setting.UnderWater, new OneMoreOneLess(level: 1, Pictures.Fish))
{
    protected override Line Story =>
        new("More and more fish are coming to play!", "¡Cada vez vienen más peces a jugar!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var octopus = new Courier(stage, Pictures.Octopus, perch: new Vector2(10, 2.3f), size: 1.6f);
        var game = stage.Controller(new GP_Game_118_ChallengeController { birdOption = octopus.Load });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.4f),
                Layout = Layout.Arc(y: -2, rise: -0.5f, width: 9),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        stage.Reunites(round => round.Answer.Resting(Posture.Floats), level: -3.4f, step: 1.95f, size: 1.7f);
        stage.SwimsInShoals(perRow: 3);
        // The bubbles appear two units from the right card's home, towards the middle: for a card
        // at x = 3 they are at 1, for one at -3 at -1.
        foreach (var round in stage.Rounds)
            round.Correct.Before.Effect(
                Fx.Bubbles,
                round.Right.Home + Vector2.UnitX * (round.Right.Home.X > 0 ? -2 : 2)
            );
        octopus.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.Ending.Before.Move(octopus.Load.Owner.Parent!, new Vector2(4.6f, 1.8f), seconds: 1.2);
    }
}
