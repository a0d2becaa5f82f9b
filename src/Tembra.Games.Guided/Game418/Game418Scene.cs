/*
 * Stages a counting game with crabs on a line and two shells to choose from. The ending brings on
 * another group of crabs, one after another. Its cues run in the order in which Build adds them,
 * so moving those lines changes the timing.
 */
namespace Tembra.Games.Guided.Game418;

/// <summary>On the beach, the child counts the crabs and taps the shell that says how many.</summary>
public sealed class Game418Scene() : GuidedScene(418, Setting.Beach, new HowMany(level: 1, Pictures.Crab))
{
    protected override Line Story =>
        new("One by one, the crabs come out to play!", "¡Uno por uno, los cangrejos salen a jugar!");

    public override Sprite Icon => Pictures.Crab;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var game = stage.Controller(new GP_Game_418_ChallengeController());
        stage.Subjects(new() { Area = new(new(-4, -0.1f), new(4, 3.5f)), OnLine = true });
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Shell,
                Layout = Layout.Ground(),
            }
        );

        stage.Reunites(round => round.Answer, level: -4, size: 1.75f);
        // This holds back the first crab. With 0.4 after each one, the waits before the fifth add
        // up to 1.2 + 4 × 0.4 = 2.8.
        stage.Ending.Before.Wait(1.2);
        var players = new SceneObject("Crabs at play");
        foreach (var place in Layout.Row(-1.9f, width: 9).Places(5, 0))
        {
            // Each crab stays hidden until its own cue lets it enter.
            var crab = stage.Standing(Pictures.Crab, place, size: 1.4f, players).Hidden();
            stage.Ending.Before.Enters(crab).Wait(0.4);
        }

        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
    }
}
