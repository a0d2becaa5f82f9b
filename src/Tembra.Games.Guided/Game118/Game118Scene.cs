namespace Tembra.Games.Guided.Game118;

/// <summary>Under water, one more fish joins the school, and another swims in and takes the right number out of its bubble.</summary>
public sealed class Game118Scene() : GuidedScene(118, Setting.UnderWater, new OneMoreOneLess(level: 1, Pictures.Fish))
{
    protected override Line Story =>
        new("More and more fish are coming to play!", "¡Cada vez vienen más peces a jugar!");

    protected override void Build(Stage stage)
    {
        var schools = stage.Subjects(new() { Area = new(new(-3.3f, 0.5f), new(3.3f, 3.9f)) });
        // It waits out of sight, or it would be counted with the school.
        var visitor = new Courier(stage, Pictures.TropicalFish, perch: new Vector2(10, 2.3f));
        var game = stage.Controller(new GP_Game_118_ChallengeController { birdOption = visitor.Load });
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
        foreach (var round in stage.Rounds)
        {
            stage.FillsGap(
                round,
                schools[round.Index][0],
                Counters.Alone(Pictures.Fish, (int)round.Right.Choice.Value, 6)
            );
            round.Correct.Before.Effect(Fx.Bubbles, round.Right.Home).Sound(Sounds.Bubbles);
        }
        visitor.FetchesRightAnswers(game.DeactivateCorrectOption);
    }
}
