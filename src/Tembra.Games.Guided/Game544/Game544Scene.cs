namespace Tembra.Games.Guided.Game544;

/// <summary>In the barn, the child finds the alarm clock for each time, and the rooster crows at it.</summary>
public sealed class Game544Scene() : GuidedScene(544, Setting.Barn.Without("window"), new FindTheClock(level: 1))
{
    private static readonly Vector2 Perch = new(-4.5f, 1.5f);

    public override Sprite Icon => Pictures.Rooster;

    protected override Line Story =>
        new("The rooster needs to know when to crow!", "¡El gallo necesita saber a qué hora cantar!");

    protected override int RoundCount => Override_GP_Game_544_ChallengeController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.AlarmClock,
            new()
            {
                Size = new(3, 3.3f),
                Layout = Layout.Table(-2.6f),
                RightAt = Frames.HintAt(Override_GP_Game_544_ChallengeController.RockedOption),
            },
            OptionPart.Picture
        );
        var game = stage.Controller(
            new Override_GP_Game_544_ChallengeController
            {
                greenFrame = frames.Green,
                options = [.. stage.Rounds[0].Options.Select(option => option.Object)],
            }
        );
        stage.PointOutOptions(game.Wiggle);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutAllOptions);

        stage.Shelf(220, Perch, order: -9);
        var rooster = stage.Standing(Pictures.Rooster, Perch, size: 2.1f);
        stage.Every(round => round.Correct.Before).Play(rooster, Motions.Hop).Sound(Sounds.Crow).Wait(1.2);
    }
}
