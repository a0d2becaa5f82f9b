/*
 * Stages a matching game in which every animal that is found boards a train. Each round adds an
 * empty car and, at the same place, a hidden copy with its animal aboard, which the delivery turns
 * into. The engine and all cars belong to one train object, so the ending can send the whole
 * parade off at once.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game354;

/// <summary>On the savanna, the child finds each animal by its body, and it rides in a parade.</summary>
public sealed class Game354Scene() : GuidedScene(354, Setting.Savanna, new AnimalBodies(level: 2))
{
    /// <summary>
    /// Serves both as the distance between cars and as their size, so that the two change together
    /// and the train stays evenly coupled.
    /// </summary>
    private const float Step = 1.7f;
    private const float Trail = -0.35f;

    private static readonly Sprite Rails = Drawn.Sprite("rails across the savanna", s => s.Track(0, 0, 1320));

    public override Sprite Icon => Pictures.Giraffe;
    protected override Line Story => new("The animals are having a parade!", "¡Los animales van a hacer un desfile!");

    protected override bool Suits(Round round, int challenge) => AnimalBodies.SuitsCollection(round, challenge);

    protected override void Build(Stage stage)
    {
        var boarding = new Delivery(stage, withHolder: true);
        var game = stage.Controller(new GP_Game_354_ChallengeController { birdOption = boarding.Load });
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Brown),
                Size = new(2.6f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        stage.Prop(Rails, new Vector2(0, Trail), order: -9);
        var train = new SceneObject("Train", stage.Play);
        // The engine stands at x = -4.25, exactly one step to the left of the car with index 0 at
        // -2.55.
        stage.Standing(Pictures.Train, new Vector2(-Step * 2.5f, Trail), size: 2, train);
        foreach (var round in stage.Rounds)
        {
            var car = Holders.TrainCar(Hue.At(round.Index));
            // Subtracting 1.5 centres four cars: indexes 0 to 3 give -2.55, -0.85, 0.85 and 2.55.
            // Another number of rounds would need another offset.
            var place = new Vector2(Step * (round.Index - 1.5f), Trail);
            stage.Standing(car.Sprite, place, size: Step, train);
            // Order 1 puts the loaded car over the empty one, which can therefore stay where it is
            // when this one appears.
            var taken = stage
                .Standing(car.With(round.Lesson.Right[0].Picture), place, size: Step, train, order: 1)
                .Hidden();
            boarding.Becomes(taken, round, game.DeactivateCorrectOption, size: Step / 2).Sound(Sounds.Drum);
        }
        // The wait keeps the ending open until the train has had its time to leave.
        stage.Ending.After.Sound(Sounds.TrainWhistle).Leaves(train).Wait(Comings.LeavingTime);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
    }
}
