/*
 * Sets up a check-up on capital letters by giving the stage its controller, four bobbing balloon
 * options scattered over a fixed area, and a closing scene built from the rounds' answers.
 */
namespace Tembra.Games.Assessment.Game1001;

/// <summary>In the park, the child finds a capital letter among the balloons.</summary>
public sealed class Game1001Scene() : CheckUpScene(1001, Setting.Park, new LetterNames(level: 1))
{
    protected override Line Story => new("Look at all these balloons!", "¡Mira cuántos globos!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new EE_Game001_ChallengeOverride());
        // The layout is told the option height separately, so its 4 and the 4 in Size have to
        // change together.
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Balloon,
                Size = new(2.6f, 4),
                Layout = Layout.Scatter(new Bounds(new(-5.2f, -2.6f), new(5.2f, 3.9f)), optionHeight: 4),
                Motion = Motions.Bob,
            }
        );
        stage.Reunites(round => round.Answer, level: 0.2f, step: 2, size: 2.8f);
    }
}
