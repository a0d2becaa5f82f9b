/*
 * Sets up a clock-reading game in a barn, where a rooster on a shelf crows at a right answer and
 * again before the ending. Unlike a scene whose frames come first, Build has to start with the
 * controller, because the frames ask its rules where the hinted answer belongs. The green frame is
 * then handed back to the controller.
 */
namespace Tembra.Games.Guided.Game544;

/// <summary>In the barn, the child finds the alarm clock for each time, and the rooster crows at it.</summary>
public sealed class Game544Scene() : GuidedScene(544, Setting.Barn.Without("window"), new FindTheClock(level: 1))
{
    private static readonly Vector2 Perch = new(-4.5f, 1.5f);

    public override Sprite Icon => Pictures.Rooster;

    protected override Line Story =>
        new("The rooster needs to know when to crow!", "¡El gallo necesita saber a qué hora cantar!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_544_ChallengeController());
        // HintedOption is 0 in the controller's rules, so the hinted answer goes to the first
        // place; reading Value would throw if the rules named no option.
        var frames = new Frames(
            stage,
            FrameShapes.AlarmClock,
            new()
            {
                Size = new(3, 3.3f),
                Layout = Layout.Table(-2.6f),
                RightAt = Frames.HintAt(game.PlayRules.HintedOption!.Value),
            },
            OptionPart.Picture
        );
        game.greenFrame = frames.Green;
        stage.PointOutOptions(game.Wiggle);
        stage.Reunites(
            round => FrameShapes.AlarmClock(Hue.Green).With(round.Right.Choice.Picture),
            level: -2.6f,
            size: 1.9f
        );

        stage.Shelf(220, Perch, order: -9);
        var rooster = stage.Standing(Pictures.Rooster, Perch, size: 2.1f);
        // The wait of 1.2 leaves time for the crow before the timeline goes on.
        stage.Every(round => round.Correct.Before).Play(rooster, Motions.Hop).Sound(Sounds.Crow).Wait(1.2);
        stage.Ending.Before.Play(rooster, Motions.Hop).Sound(Sounds.Crow).Wait(1.2);
    }
}
