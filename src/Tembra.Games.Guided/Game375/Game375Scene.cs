/*
 * Stages counting mangoes on a stall, with shells as the answers. The build wires the controller
 * into the timelines: mouths switch after the intro and before the ending, options shake when
 * pointed at, and the right shell fades after each correct answer.
 */
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Guided.Game375;

/// <summary>On the beach, the child counts the fruits on a stall and taps the shell that says how many.</summary>
public sealed class Game375Scene() : GuidedScene(375, Setting.Beach, new HowMany(level: 3, Pictures.Mango))
{
    public override Sprite Icon => Pictures.Mango;
    protected override Line Story => new("The fruit stand is open!", "¡Ya abrió el puesto de frutas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.StockedStall(Hue.Orange);
        var game = stage.Controller(new GP_Game_375ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Shell,
                Size = new(2.6f, 2.2f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.75f, size: 1.6f);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        // The controller is handed the option's index, so one method serves whichever shell is
        // pointed at.
        stage.PointsAtOptionsWith(game.WiggleOption);
        stage.Every(round => round.Correct.After).Signal(game.FadeAwayCorrectOption);
    }
}
