/*
 * Pairs each right answer with a wrong one whose picture is cut to 0.55 of its size, so that the
 * lighter thing also looks the smaller. Build installs the controller first, then sets the two
 * crates at equal distances left and right of the middle, and puts the scales on a shelf above
 * them.
 */
namespace Tembra.Games.Assessment.Game1008;

/// <summary>In the barn, the child tells which of two crates holds the heavier thing.</summary>
public sealed class Game1008Scene() : CheckUpScene(1008, Setting.Barn, new HeavyAndLight(level: 1, isPair: true))
{
    /// <summary>
    /// The board and the scales are both placed from here, so a change moves them together.
    /// </summary>
    private static readonly Vector2 Shelf = new(0, 1.5f);

    protected override Line Story => new("One of these boxes is very heavy!", "¡Una de estas cajas pesa mucho!");

    public override Sprite Icon => Pictures.Scale;

    /// <summary>What is light is also small.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Wrong = [.. round.Wrong.Select(light => light with { Picture = Mounting.Resized(light.Picture, 0.55f) })],
        };

    protected override void Build(Stage stage)
    {
        stage.Controller(new EE_Game08_OverrideScript());
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                Size = new(4),
                Layout = Layout.At(new(-2.4f, -3.3f), new(2.4f, -3.3f)) with { Anchor = 0.02f },
            }
        );
        stage.Reunites(round => round.Answer, level: -3.5f);
        stage.Shelf(280, Shelf, order: -9);
        stage.Standing(Pictures.Scale, Shelf, size: 2.1f);
    }
}
