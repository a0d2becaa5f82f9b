/*
 * Stages sums of apples above a lane where a tractor moves along as rounds are won. The trailer
 * and the earned apples are children of the tractor, so they go wherever it goes, and out with it
 * at the end. The controller fades the right option when signalled after a correct answer.
 */
namespace Tembra.Games.Challenge.Game591;

/// <summary>
/// In the orchard, the child adds up apples, and with each sum a tractor hauls more of them to the market.
/// </summary>
public sealed class Game591Scene() : ChallengeScene(591, Setting.Orchard, new Adding(level: 4, Pictures.Apple))
{
    private const float Lane = -1.65f;
    /// <summary>
    /// The trailer uses just the X of this offset, while the apples use both parts, so a change to
    /// Y moves the heap but not the trailer.
    /// </summary>
    private static readonly Vector2 Trailer = new(1.85f, 0.55f);

    public override Sprite Icon => Pictures.Apple;

    protected override Line Story =>
        new("The tractor is taking our apples to the market!", "¡El tractor lleva nuestras manzanas al mercado!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_Game_591_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Crate,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        stage.Subjects(new() { Area = new(new(-3.5f, 0.6f), new(3.5f, 3.5f)), OnLine = true });
        stage.PointOutOptions(game.WiggleOption);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutSprites);

        var tractor = stage.Standing(Pictures.Tractor, new Vector2(2.6f, Lane), size: 1.8f);
        stage.Prop(Wagons.Trailer, new Vector2(tractor.Position.X + Trailer.X, Lane), parent: tractor);
        // HeapPlace sets the apples in rows of three, each row 0.3 higher and shifted 0.2 to the
        // right. Index 0 lies at (-0.4, 0.62), and index 4 in the second row at (0.2, 0.92).
        stage.Earns(
            round =>
                stage.Prop(
                    Pictures.Apple,
                    tractor.Position + Trailer + HeapPlace(round.Index),
                    size: 0.5f,
                    tractor,
                    order: -1
                ),
            Sounds.Drop
        );
        // The tractor goes left from x 2.6 to -3.8, with the trailer 1.85 behind it.
        stage.Travels(tractor, new Vector2(-3.8f, Lane), Sounds.Chug);
        // Waiting for LeavingTime keeps the ending open until the tractor has driven off.
        stage.Ending.After.Sound(Sounds.Chug).Leaves(tractor).Wait(Comings.LeavingTime);
        stage.Reunites(stage.Found(), level: -3.8f, step: 2, size: 1.8f);
    }

    /// <summary>Three apples lie side by side, and the others on them.</summary>
    private static Vector2 HeapPlace(int apple) =>
        new(apple % 3 * 0.4f + apple / 3 * 0.2f - 0.4f, 0.62f + apple / 3 * 0.3f);
}
