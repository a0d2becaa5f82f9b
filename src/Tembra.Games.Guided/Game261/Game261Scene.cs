/*
 * Stages a riddle game whose answers travel from bubbles into a chest. The Delivery carries them:
 * its Load is the controller's birdOption, and Keeps gives each round's answer a place at the
 * chest. Round 1 has a card layout of its own, which is why options and wiggles are set up by
 * round number.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game261;

/// <summary>
/// At the lagoon, the child solves riddles, and each answer hops out of its bubble into a treasure chest.
/// </summary>
public sealed class Game261Scene() : GuidedScene(261, Setting.Lagoon, new Riddles(level: 1))
{
    private const float ChestWidth = 430;
    private const float ChestHeight = 100;
    /// <summary>
    /// Shared anchor for both chest halves, the kept treasures and the star burst.
    /// </summary>
    private static readonly Vector2 Chest = new(0, -3.7f);
    private static readonly Ink Wood = Paints.Bark.Light(0.15f);

    private static readonly Sprite ChestBack = Drawn.Sprite(
        "back of an empty chest",
        s =>
        {
            s.Shadow(0, 0, 234);
            s.ChestBack(0, 0, ChestWidth, ChestHeight, Wood);
        }
    );

    private static readonly Sprite ChestFront = Drawn.Sprite(
        "front of an empty chest",
        s => s.ChestFront(0, 0, ChestWidth, ChestHeight, Wood)
    );

    public override Sprite Icon => Pictures.TreasureChest;

    protected override Line Story =>
        new(
            "Every riddle hides something for our treasure chest!",
            "¡Cada adivinanza esconde un tesoro para el cofre!"
        );

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        stage.Prop(ChestBack, Chest, order: -1);
        // The back lies at order -1 and the front at 3, which leaves the orders between them for
        // what is inside the chest.
        stage.Prop(ChestFront, Chest, order: 3);
        var game = stage.Controller(new GP_Game_261_ChallengeController { birdOption = delivery.Load });
        var style = new OptionStyle
        {
            On = Holders.Bubble,
            Layout = Layout.Row(y: 1.8f),
            Motion = Motions.Bob,
            Children = OptionStyle.Cards,
        };
        stage.Options(style with { In = round => round.Number == 1 });
        // Round 1 keeps the style's own count, as the controller uses options 0 to 2 there; later
        // rounds have two cards.
        stage.Options(style with { Count = 2, In = round => round.Number > 1 });
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        // Round 1 wiggles after its question, the others after their prompt. Outside the
        // demonstration WiggleMiddleOption does nothing, so left and right are then a full second
        // apart.
        Steps
            .Together(stage.Each(round => round.Number == 1 ? round.Question.After : round.Prompt.After))
            .Signal(game.WiggleLeftOption)
            .Wait(0.5)
            .Signal(game.WiggleMiddleOption)
            .Wait(0.5)
            .Signal(game.WiggleRightOption)
            .Wait(0.5);
        // FromMiddle spreads the treasures sideways, 0.88 apart, around the middle of the chest.
        foreach (var round in stage.Rounds)
            delivery.Keeps(
                round,
                game.DeactivateCorrectOption,
                Chest + new Vector2(round.FromMiddle(0.88f), 1.62f),
                size: 1.05f
            );
        stage.Every(round => round.Correct.After).Sound(Sounds.Coin).Effect(Fx.StarBurst, Chest + new Vector2(0, 2.1f));
    }
}
