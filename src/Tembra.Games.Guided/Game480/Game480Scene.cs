/*
 * Stands one animal in each round and sends the right food to it once the round is solved. The
 * animals are made in round order, so zipping them with the rounds pairs each with its own. The
 * controller must exist before the prompts are wired, since they call its WiggleOption on the
 * animal.
 */
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Guided.Game480;

/// <summary>On the farm, the child finds what each animal eats, and the food flies to it.</summary>
public sealed class Game480Scene() : GuidedScene(480, Setting.Farm, new AnimalFood(level: 1))
{
    private static readonly Vector2 Feet = new(0, -1.4f);

    protected override Line Story =>
        new("It is dinner time for the animals!", "¡Es hora de darles de comer a los animales!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var animals = stage.Each(round =>
        {
            // Size is 3 times the to-scale width over the plain width, so an animal whose to-scale
            // picture is half as wide stands at 1.5.
            var animal = round.Lesson.Shown[0];
            return stage.Standing(animal, Feet, size: 3 * animal.ToScale().Size.X / animal.Size.X, round.Group);
        });
        var game = stage.Controller(new GP_Game_480_Challenge_controller());
        Fixtures.SharedRewards();
        stage.Options(
            new()
            {
                On = Holders.Plate,
                Size = new(2.3f),
                Layout = Layout.Row(y: -2.75f),
                Children = [],
            }
        );

        stage.Reunites(round => round.Lesson.Shown[0].ToScale(), level: -2.6f, step: 2.1f, size: 2.2f, isToScale: true);
        stage.Reunites(round => round.Answer, level: -4.1f, step: 2.1f, size: 1.25f);
        foreach (var (round, animal) in stage.Rounds.Zip(animals))
        {
            var food = round.Right.Object;
            round.Right.Data.shouldStayVisible = false;
            round.Prompt.Before.Signal(() => game.WiggleOption(animal));
            // The food lands at (0, -0.4), one unit above the feet, and is hidden only after the
            // munch.
            round
                .Solved.After.Move(food, Feet + Vector2.UnitY, 0.4, hop: 0.8f)
                .Wait(0.5)
                .Sound(Sounds.Munch)
                .Hide(food)
                .Play(animal, Motions.Hop)
                .Wait(0.8);
        }
    }
}
