using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Kites;

/// <summary>What there is below kites that fly on the coast.</summary>
public static class KiteMeadow
{
    private static readonly Vector2 Picnic = new(0, -2.75f);

    private static readonly Sprite Blanket = Drawn.Sprite(
        "picnic blanket",
        s => s.Blanket(0, 0, 440, 118, Paints.Tangerine)
    );

    /// <summary>Beyond a picnic on the lawn, a whale comes closer with every right answer.</summary>
    public static SceneObject DelightsAWhale(this Stage stage)
    {
        stage.Prop(Blanket, Picnic, order: -12);
        stage.Standing(Pictures.Basket, Picnic + new Vector2(-0.8f, -0.1f), size: 1.5f, order: -10);
        stage.Standing(Pictures.Watermelon, Picnic + new Vector2(1, -0.3f), size: 0.9f, order: -10);

        var whale = stage.Prop(Pictures.Whale, new Vector2(0, 0.3f), size: 2.4f, order: -12).Animated(Motions.Bob);
        stage.Prop(Ships.Foam(2.3f), whale.Position - 1.02f * Vector2.UnitY, parent: whale, order: -11);
        stage.Grows(whale, Sounds.Splash, from: 0.6f);
        return whale;
    }
}
