namespace Tembra.Games.Assessment.Game1007;

/// <summary>In the harbour, the child picks the flag that carries a pattern on.</summary>
public sealed class Game1007Scene() : CheckUpScene(1007, Setting.Harbour, new Patterns(level: 1))
{
    protected override Line Story => new("Look at the flags in the harbor!", "¡Mira las banderas del puerto!");

    public override Sprite Icon => Pictures.Flag;

    protected override void Build(Stage stage)
    {
        stage.Controller(new EE_Game_007_OverrideScript());
        stage.Subjects(new() { Area = new Bounds(new(-5, 0.7f), new(5, 3.5f)), OnLine = true });
        stage.Options(
            new()
            {
                OnHue = Holders.Flag,
                Size = new(3, 3.5f),
                Layout = Layout.Ground(-3.6f),
            }
        );
    }
}
