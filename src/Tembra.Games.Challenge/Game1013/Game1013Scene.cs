/*
 * Builds a cave stage where tapping a right stone sets off its sparkle, which the controller plays
 * and stops. Build first lays out the options, then hangs an emitter on them, then sets one gem
 * per round beside the chest. The gems are held by round index, and the ending uses that same
 * index to pair each gem with its round's shape.
 */
namespace Tembra.Games.Challenge.Game1013;

/// <summary>
/// Shapes are painted on the stones of a cave. Those of the named kind glitter, and yield a gem for the chest.
/// </summary>
public sealed class Game1013Scene() : ChallengeScene(1013, Setting.Cave, new AllOfAShape(level: 3))
{
    private const float ClearTime = 0.5f;
    private const float Ground = -3.8f;
    private const double GrowTime = 0.8;

    protected override Line Story =>
        new("Some of these stones can sparkle!", "¡Algunas de estas piedras pueden brillar!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_013_2A_ChallengeController());
        stage.Options(
            new()
            {
                Count = 6,
                On = Holders.Stone,
                Size = new(2.7f, 2.2f),
                Layout = Layout.Grid(3, new(new(-4.6f, -2.2f), new(4.6f, 3.2f))),
                Children = [],
            }
        );
        // SparkleOf in the controller looks for this emitter among the option's children and uses
        // it without a null check, so it has to be there before play starts.
        foreach (var option in stage.Rounds[0].Options)
            Fx.Twinkle.Create(option.Object).Rate = 10;
        // Six stones in three columns make two rows. The grid is 5.4 high, so the rows, like these
        // shelves, lie 2.7 apart.
        foreach (var level in (float[])[0.95f, -1.75f])
            stage.Shelf(800, new Vector2(0, level), order: -8);
        stage.HowToPlay = new Line("Tap each one to make it sparkle.", "Toca cada piedra para que brille.");

        stage.KeepsWhatFollows();
        var chest = stage.Standing(Pictures.TreasureChest, new Vector2(-3.5f, Ground), size: 1.35f);
        var gems = stage.Each(round =>
            stage.Standing(
                Gems.Round(Hue.At(round.Index)),
                new Vector2(-2.9f + 1.1f * round.Number, Ground),
                size: 0.7f,
                order: 30
            )
        );
        stage.Gathers(round => gems[round.Index], Sounds.Coin);

        // With the stones gone, there is room to look at the treasure.
        stage.Ending.Before.Scale(chest, 1.7f, GrowTime);
        foreach (var (place, gem) in gems.Index())
        {
            // The round's first right answer supplies the outline, so gem and shape stay matched
            // by place.
            var shape = stage.Rounds[place].Lesson.Right[0].Picture.Silhouette(Palette.Text);
            var engraved = new Holder(Gems.Round(Hue.At(place)), Composed.Around(0, 0, 38, 38)).With(shape);
            stage
                .Ending.Before.Move(gem, new Vector2(-1.4f + 1.35f * place, Ground), GrowTime)
                .Scale(gem, 1.7f, GrowTime)
                .Signal(() => gem.Picture().Sprite = engraved.OnItsFeet().Fitted(0.7f, 0.7f), "show its shape");
        }
        // Stops the sparkles as well as fading the stones, so no glitter is left over an empty
        // shelf.
        stage
            .Every(round => round.Correct.After)
            .Signal(() => game.FadeAllOptionsNew(ClearTime), nameof(game.FadeAllOptionsNew));
    }
}
