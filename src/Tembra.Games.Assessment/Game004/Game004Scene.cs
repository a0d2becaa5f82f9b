using Tembra.Games.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game004;

/// <summary>At night, the child puts a star on each of the two clouds whose pictures rhyme.</summary>
public sealed class Game004Scene() : CheckUpScene(4, Setting.NightSky, new RhymingPairs(level: 1))
{
    private const float BasketSize = 2.2f;
    private static readonly Vector2 Basket = new(0, -2.9f);

    protected override Line Story => new("Let's hang stars in the sky!", "¡Vamos a colgar estrellas en el cielo!");

    public override Sprite Icon => Pictures.Star;

    protected override void Build(Stage stage)
    {
        stage.Controller(new EE_Game_004_OverrideScript());
        stage.Prop(stage.Furniture.DeepBasket, Basket, BasketSize, order: -5);
        stage.Prop(
            Groups.Line(Pictures.Star, Pictures.Star, Pictures.Star),
            Basket + Vector2.UnitY * 0.12f,
            size: 1.7f,
            order: -4
        );
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, BasketSize, order: -3);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Cloud,
                Size = new(3.8f, 2.55f),
                Layout = Layout.At(new(-2.2f, 2.5f), new(2.2f, 2.5f), new(-2.2f, -0.1f), new(2.2f, -0.1f)),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );
        foreach (var option in stage.OptionObjects())
            Fx.Sparkle.Create(option.Part(OptionPart.Mark)).Owner.LocalPosition = new Vector2(1.5f, 1);
        stage.TakesSeveralPicks();
    }
}
