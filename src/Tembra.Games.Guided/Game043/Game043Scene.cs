/*
 * Stages a card game in which a courier bird fetches the right answers. The bird is built first
 * because the controller takes its load, and the controller must exist before its methods can be
 * hooked to the intro and to the fetching. The ending sets the answers in a low row with their
 * capitals above.
 */
namespace Tembra.Games.Guided.Game043;

/// <summary>On the farm, the child finds the small letter for a capital, and a bird flies off with it.</summary>
public sealed class Game043Scene() : GuidedScene(43, Setting.Farm, new UpperAndLowerCase(level: 1))
{
    public override Sprite Icon => Pictures.Egg;

    protected override Line Story => new("There are letters on the eggs today!", "¡Hoy los huevos tienen letras!");

    protected override void Build(Stage stage)
    {
        var bird = new Courier(stage, Creatures.FlyingBird, perch: new Vector2(4, 2.7f), size: 1.6f);
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Floor.Upper.Grown(-0.4f),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(new GP_Game_043ChallengeController { birdOption = bird.Load });
        stage.Options(
            new()
            {
                On = Holders.Egg,
                Layout = Layout.Ground(),
                Motion = Motions.Sway,
                Children = OptionStyle.Cards,
            }
        );

        stage.Intro.After.Signal(game.SwitchMouthResolver);
        bird.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.Reunites(round => round.Answer, level: -3.3f, size: 1.65f);

        // Over each egg is its capital letter.
        var capitals = Mounting.All(stage.Each(round => round.Lesson.Shown[0]), _ => Holders.Cloud);
        // Level 0.3 puts the capitals 3.6 units above the answers, which stand at -3.3.
        stage.Reunites(capitals.Select(letter => letter.Whole), level: 0.3f, size: 1.8f);
    }
}
