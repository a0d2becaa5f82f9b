/*
 * Builds an addition game with the possible sums on cookies, each on a plate. The plates go under
 * the cookies' parents by the name that the controller looks for, which lets it grow and wiggle
 * the two together. One hidden cupcake is made for each round, and they enter in a row before the
 * ending, at the height where the cookies were.
 */
using Tembra.Games.Sets.AdditionBoxes;

namespace Tembra.Games.Challenge.Game533;

/// <summary>
/// In the kitchen, the child adds two trays of cupcakes, and the cookie with the sum is eaten off its plate.
/// </summary>
public sealed class Game533Scene() : ChallengeScene(533, Setting.Kitchen, new Adding(level: 2, Pictures.Cupcake))
{
    public override Sprite Icon => Pictures.Cupcake;

    protected override Line Story => new("We have been baking all morning!", "¡Estuvimos horneando toda la mañana!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_533_ChallengeController { poofObj = new(size: 1.3f) });
        stage.Subjects(new() { Area = new(new(-4, 0.5f), new(4, 3.8f)) });
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Cookie,
                Size = new(1.75f),
                Layout = Layout.Table(y: -2.55f),
            }
        );
        foreach (var cookie in stage.Rounds[0].Options.Select(option => option.Object))
        {
            var plate = stage.Prop(Kitchen.RoundPlate, cookie.Parent!.Position, size: 2.15f, cookie.Parent);
            // The controller finds the plate by this name, so both must use the same constant.
            // Index 0 puts it ahead of the cookie among the parent's children.
            plate.Named(Game_533_ChallengeController.Partner).SiblingIndex = 0;
            // The controller fades options, and a plate is not one, so it has to follow the
            // cookie's picture.
            plate.Add(new FadesWith { Leader = cookie.Picture() });
        }
        foreach (var round in stage.Rounds)
        {
            var cupcake = stage
                .Standing(Pictures.Cupcake, new Vector2(stage.InRow(round, step: 1.9f), -2.55f), size: 1.9f)
                .Hidden();
            stage.Ending.Before.Enters(cupcake);
        }
        stage.ListsSums(new Vector2(0, 2.1f), row: 0.66f);
        // The 0.6 seconds leave room for the cookie's fade, which takes 0.35.
        stage.Every(round => round.Correct.After).Signal(game.FadeCorrectAnswer).Sound(Sounds.Munch).Wait(0.6);
    }
}
