/*
 * Sets a shape question in a bubble between two plants, with a fairy who fetches the right
 * answers. Plant builds all growth stages at once and ties each to a round; the controller turns
 * both plants to the current challenge whenever the options fade in.
 */
namespace Tembra.Games.Guided.Game068;

/// <summary>
/// In the glade, the child tells the shape of an everyday thing, while two plants grow from round to round.
/// </summary>
public sealed class Game068Scene() : GuidedScene(68, Setting.MushroomGlade, new ShapesAroundUs(level: 1))
{
    public override Sprite Icon => Actor.Fairy.Portrait;

    protected override Line Story =>
        new("Every shape helps the fairy's flowers grow!", "¡Cada figura hace crecer las flores del hada!");
    /// <summary>
    /// Matches the three growth stages that Plant prepares.
    /// </summary>
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        // Made before the controller, which needs its load; the fetching is wired up last, because
        // it needs the controller in turn.
        var fairy = new Courier(stage, Actor.Fairy.Portrait, perch: new Vector2(4, 2.8f));
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                // Leaves room for the fairy on a stone.
                Area = new(new(-2, 0.95f), new(2, 4.7f)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new GP_Game_068_ChallengeController
            {
                birdOption = fairy.Load,
                leftObj = Plant(stage, -3.7f, Pictures.Tulip),
                rightObj = Plant(stage, 3.7f, Pictures.Sunflower),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Stone,
                Layout = Layout.Ground(y: -3.75f, width: 6.6f),
                Children = OptionStyle.Cards,
            }
        );

        fairy.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.Reunites(round => round.Answer, level: -3.6f, step: 2.4f, size: 2);
    }

    private static SceneObject Plant(Stage stage, float x, Sprite flower)
    {
        // Only a holder that sways, so the grass and whichever stage is showing sway as one.
        var plant = new SceneObject("Plant", stage.Play) { Position = new Vector2(x, -1.1f) }.Animated(Motions.Sway);
        stage.Standing(Pictures.Grass, plant.Position, size: 0.8f, plant, order: 1);
        // The stages share one foot point and grow from 0.9 to 1.4 to 1.9. Just the first starts
        // visible; the grass belongs to no round and stays.
        stage.Standing(Pictures.Sprout, plant.Position, size: 0.9f, plant).ForRound(1);
        stage.Standing(Pictures.Sprout, plant.Position, size: 1.4f, plant).ForRound(2).Hidden();
        stage.Standing(flower, plant.Position, size: 1.9f, plant).ForRound(3).Hidden();
        return plant;
    }
}
