/*
 * Stages a game of greatest and least numbers on planets, with a rocket as courier. The rocket is
 * made first, since its load becomes the controller's birdOption. It then fetches each right
 * answer through the controller's callback and leaves at the end.
 */
namespace Tembra.Games.Guided.Game435;

/// <summary>On the moon, the child finds the biggest or smallest number, and a rocket collects it.</summary>
public sealed class Game435Scene() : GuidedScene(435, Setting.Moon, new GreatestAndLeast(level: 1))
{
    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("Our rocket is visiting the number planets!", "¡Nuestro cohete visita los planetas de los números!");

    protected override void Build(Stage stage)
    {
        var rocket = new Courier(stage, Pictures.Rocket, perch: new Vector2(0, -1.7f), facesRight: true, size: 1.8f);
        var game = stage.Controller(new GP_Game_435ChallengeController { birdOption = rocket.Load });
        stage.Options(
            new()
            {
                OnHue = Holders.Planet,
                Layout = Layout.Arc(y: 0.9f, rise: 0.7f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );

        // The host has shown the first.
        var visited = stage.Rounds.Reverse().DistinctBy(Number).OrderBy(Number);
        // Each number is exhibited once, in rising order. Reversing first makes the latest round
        // win: answers of 7, 3 and 7 give the 3 of round 2 and then the 7 of round 3.
        stage.Exhibits(visited.Select(round => round.Answer), new Vector2(0, 1.6f), step: 2.2f);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        rocket.FetchesRightAnswers(game.DeactivateCorrectOption);
        rocket.LeavesAtLast(Sounds.Rocket);

        static int Number(StagedRound round) => (int)round.Right.Choice.Value;
    }
}
