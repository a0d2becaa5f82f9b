/*
 * Sets up rounds in which each food hangs from its own balloon and the right one is sent down to a
 * blanket beside an animal. Build creates the options first, because Tie hangs each balloon under
 * an option's parent, and then gives balloons and blankets to the controller by round. The script
 * moves the food and the balloons when a round is solved, and signals the controller for the
 * blanket's fade and the celebration.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game480;

/// <summary>On the farm, food floats in under balloons, and the child sends the right one down to the animal.</summary>
public sealed class Game480Scene() : ChallengeScene(480, Setting.Farm, new AnimalFood(level: 2))
{
    private const float FoodSize = 2.1f;
    private static readonly Vector2 Feet = new(1.5f, -3.7f);
    /// <summary>
    /// Both the blanket and the right food go here, so the controller can celebrate at the
    /// blanket's position.
    /// </summary>
    private static readonly Vector2 Dish = new(-1.6f, -2.5f);

    /// <summary>Its pivot is where the food hangs as it lands there.</summary>
    private static readonly Sprite Blanket = Drawn.Sprite(
        "small picnic blanket",
        s => s.Blanket(0, 78, 236, 62, Paints.Cherry)
    );

    protected override Line Story => new("Dinner is coming by balloon today!", "¡Hoy la comida llega en globo!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(FoodSize),
                Layout = Layout.Row(y: 0.9f, width: 9),
                Motion = Motions.Bob,
                Children = [],
                FreshEachRound = true,
            }
        );
        // The balloons of a round are made in the order of its options, and the Zip below relies
        // on that. The hue moves on two steps per place, so neighbours differ: round 1 asks for
        // hues 1, 3, 5.
        var game = stage.Controller(
            new Game_480_ChallangeController
            {
                oppBallons = stage.Each(round => new Game_480_ChallangeController.ListOfBallons([
                    .. round.Options.Select(
                        (option, place) => Tie(stage, round, option, Hue.At(round.Number + 2 * place))
                    ),
                ])),
                dashedOutline = stage.Each(round =>
                    stage.Prop(Blanket, Dish, parent: round.Group, order: -12).Unseen()
                ),
            }
        );
        stage.Reunites(round => round.Lesson.Shown[0].ToScale(), level: -2.6f, size: 2.2f, isToScale: true);
        stage.Reunites(round => round.Answer, level: -4.1f, size: 1.2f);
        // The blanket starts unseen and is faded in as the question begins.
        stage.Every(round => round.Question.Before).Signal(game.FadeInDasedOutline);
        foreach (var round in stage.Rounds)
        {
            var guest = round.Lesson.Shown[0];
            // Keeps the animals' sizes in proportion. One whose picture to scale is 0.8 as wide as
            // its plain picture gets a size of 2.0.
            var size = 2.5f * guest.ToScale().Size.X / guest.Size.X;
            var animal = stage.Standing(guest, Feet, size, round.Group);
            round.Solved.Before.Sound(Sounds.SlideUp).Move(round.Right.Object, Dish, 0.8);
            // Each balloon, the right one's too, rises to 6 units above its option's home, while
            // the food stays behind or goes to the dish.
            foreach (var (balloon, option) in game.oppBallons[round.Index].ballons.Zip(round.Options))
                round.Solved.Before.Move(balloon, option.Home + 6 * Vector2.UnitY, 1.6);
            // Waits as long as the food takes to reach the dish.
            round.Correct.Before.Wait(0.8).Signal(game.PlayCelebration);
            round.Solved.After.Sound(Sounds.Munch).Play(animal, Motions.Hop).Wait(0.7);
        }
    }

    /// <summary>The balloon may be tapped for the food that hangs from it.</summary>
    private static SceneObject Tie(Stage stage, StagedRound round, StagedOption option, Hue hue)
    {
        var balloon = Drawn.Sprite(
            $"{hue} balloon on a string",
            s =>
            {
                s.TiedBalloon(0, -192, 0.86f, new Ink(hue.Color));
            }
        );
        var holder = option.Object.Parent!;
        // WiggleOption looks the balloon up by this name under the option's parent, so both the
        // name and the parent matter.
        var tied = stage.Prop(balloon, holder.Position, parent: holder).Named(Game_480_ChallangeController.Balloon);
        round.AlsoTappedOn(option, tied);
        return tied;
    }
}
