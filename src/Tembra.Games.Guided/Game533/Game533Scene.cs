/*
 * Sets up an adding game in the kitchen: subjects and options first, then plates behind the
 * cookies, cupcakes for the ending, the list of sums and last the controller. Build runs ahead of
 * play, and what it hands to the rounds' Prepare callbacks and to the ending timeline acts later.
 * The order matters, because the plates and the controller take their objects from the options
 * laid out before them.
 */
using Tembra.Games.Sets.AdditionBoxes;

namespace Tembra.Games.Guided.Game533;

/// <summary>In the kitchen, the child puts two trays of cupcakes together and taps the cookie with the sum.</summary>
public sealed class Game533Scene() : GuidedScene(533, Setting.Kitchen, new Adding(level: 1, Pictures.Cupcake))
{
    public override Sprite Icon => Pictures.Cupcake;

    protected override Line Story => new("We have been baking all morning!", "¡Estuvimos horneando toda la mañana!");
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        // The controller pales the others itself.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.SharedSubjects(new() { Area = new(new(-4, 0.5f), new(4, 3.8f)) });
        stage.Options(
            new()
            {
                On = Holders.Cookie,
                Size = new(2.2f),
                // The plates reach lower than the cookies on them, and the right one grows.
                Layout = Layout.Table(y: -2.63f) with
                {
                    Furniture = setting => setting.Furniture.Table(820, 120).WithPivot(0.5f, 1.05f),
                },
            }
        );
        // Plates are made once, on the parents of the first round's cookies, and the inner loop
        // lets all rounds share them.
        foreach (var cookie in stage.Rounds[0].Options)
        {
            var plate = stage
                .Prop(Kitchen.RoundPlate, cookie.Object.Parent!.Position, size: 2.4f, cookie.Object.Parent)
                .Named(ChallengeController_GP_Game533.Plate);
            // A plate can still be enlarged from the round before, so preparing a round puts its
            // scale back to 1.
            foreach (var round in stage.Rounds)
                round.Prepare(() => plate.Scale = Vector2.One);
        }

        foreach (var round in stage.Rounds)
        {
            var cupcake = stage
                .Standing(Pictures.Cupcake, new Vector2(stage.InRow(round, step: 3.2f), -2.48f), size: 1.9f)
                .Hidden();
            stage.Ending.Before.Enters(cupcake);
        }
        stage.ListsSums(new Vector2(0, 2.1f), row: 0.85f);
        // Index 1 is the second round, so RoundCount has to stay at 2 or more.
        stage.Controller(
            new ChallengeController_GP_Game533
            {
                correctAnswer = stage.Rounds[1].Right.Object,
                rewardController = Fixtures.Rewards(),
            }
        );
    }
}
