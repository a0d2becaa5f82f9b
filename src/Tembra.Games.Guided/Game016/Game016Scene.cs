/*
 * Builds the orchard round: a basket as the one drop zone, apples on a branch as options, and a
 * hidden poof that the controller shows at the basket. Right answers are earned as small apples
 * lying in the basket, and each round's target picture is placed and shrunk to fit there.
 */
namespace Tembra.Games.Guided.Game016;

/// <summary>In the orchard, the child finds the shape that is asked for and drags its apple into the basket.</summary>
public sealed class Game016Scene() : GuidedScene(16, Setting.Orchard, new FlatShapes(level: 1))
{
    private const float BasketSize = 3.8f;

    protected override Line Story =>
        new("There are shapes growing on the apples!", "¡A las manzanas les salieron figuras!");

    protected override void Build(Stage stage)
    {
        var basket = stage.DropZone(new Vector2(0, -2.1f), stage.Furniture.DeepBasket, BasketSize);
        // Has the same place and size as the basket behind it, so that the two line up; order 6
        // lies above the earned apples, which get 0 or 1.
        stage.Prop(stage.Furniture.DeepBasketFront, basket.Position, BasketSize, order: 6);
        var poof = Fx.Poof.CreateHidden().Owner;
        poof.Position = basket.Position;

        stage.Controller(new GP_Game_016_ChallengeController { poofObj = poof, poofClip = Sounds.Poof });
        stage.Options(
            new()
            {
                On = Holders.Apple,
                Layout = Layout.Branch(),
                Motion = Motions.Sway,
                DropOn = [basket],
            }
        );
        stage.HowToPlay = new Line("Drag it into the basket.", "Arrastra tu respuesta a la canasta.");
        // Apples of size 0.95 stand 0.64 apart and so overlap; the odd and even round numbers give
        // neighbours different orders.
        stage.Earns(
            round =>
                stage.Prop(
                    Holders.Apple.With(round.Right.Choice.Picture),
                    basket.Position + new Vector2(stage.InRow(round, step: 0.64f), 0.45f),
                    size: 0.95f,
                    order: round.Number % 2
                ),
            Sounds.Drop
        );
        foreach (var round in stage.Rounds)
        {
            var packed = round.Right.Record.targetObjData[0].spriteObject!;
            (packed.Position, packed.Scale) = (basket.Position + Vector2.UnitY * 0.6f, new(0.65f));
        }
    }
}
