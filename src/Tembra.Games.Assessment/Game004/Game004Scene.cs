using Tembra.Games.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game004;

/// <summary>At night, the child puts a star on each of the two clouds whose pictures rhyme.</summary>
public sealed class Game004Scene() : CheckUpScene(4, Setting.NightSky, new RhymingPairs(level: 1))
{
    protected override Line Story => new("Let's hang stars in the sky!", "¡Vamos a colgar estrellas en el cielo!");

    public override Sprite Icon => Pictures.Star;

    protected override void Build(Stage stage)
    {
        stage.Controller(new EE_Game_004_OverrideScript());
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Cloud,
                Size = new(4.9f, 3.3f),
                Layout = Layout.At(new(-2.6f, 2.2f), new(2.6f, 2.2f), new(-2.6f, -1.2f), new(2.6f, -1.2f)),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );
        foreach (var option in stage.OptionObjects())
            Fx.Sparkle.Create(option.Part(OptionPart.Mark)).Owner.LocalPosition = new Vector2(1.9f, 1.3f);
        stage.TakesSeveralPicks();
        stage.ClearsAfterAnswer();
    }
}
