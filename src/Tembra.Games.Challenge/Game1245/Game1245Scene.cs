/*
 * Sets apples on a branch as holders for the options and collects one apple in the basket for each
 * round. The controller handles taps and fades, while the scene adds sparkles and a sound after
 * each right answer. Each answer's picture also waits hidden above, and the ending shows them in a
 * row once the last options have faded.
 */
namespace Tembra.Games.Challenge.Game1245;

/// <summary>
/// In the orchard, the child picks the apple whose picture starts with a sound, and it drops into a basket.
/// </summary>
public sealed class Game1245Scene() : ChallengeScene(1245, Setting.Orchard, new FirstSounds(level: 4))
{
    private static readonly Vector2 Basket = new(0, -2.5f);
    /// <summary>
    /// By round index: three apples at the bottom, then two higher ones. The index is used
    /// directly, so there must be a place for each round.
    /// </summary>
    private static readonly Vector2[] Heap =
    [
        new(-0.75f, 0.35f),
        new(0.75f, 0.35f),
        new(0, 0.3f),
        new(-0.4f, 0.9f),
        new(0.4f, 0.9f),
    ];

    protected override Line Story =>
        new("Let's fill the basket with apples!", "¡Vamos a llenar la canasta de manzanas!");

    /// <summary>Apples pile up in the basket, so no apple is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Apple);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_245_2A());
        stage.Options(
            new()
            {
                On = Holders.Apple,
                Size = new(3),
                Layout = Layout.Branch(),
                Motion = Motions.Sway,
            }
        );
        stage.Prop(stage.Furniture.DeepBasket, Basket, size: 3.2f, order: -2);
        stage.Prop(stage.Furniture.DeepBasketFront, Basket, size: 3.2f, order: 2);
        // The apples lie between the back of the basket at order -2 and its front at 2. The upper
        // two get order 0 and so lie behind the lower three at 1.
        stage.Gathers(
            round => stage.Prop(Pictures.Apple, Basket + Heap[round.Index], size: 1, order: round.Index < 3 ? 1 : 0),
            Sounds.Drop
        );
        foreach (var round in stage.Rounds)
        {
            // In the end, all that was found hangs on the branch.
            var found = stage
                .Prop(round.Answer.WithPivot(0.5f, 0.96f), new Vector2(stage.InRow(round, 2.1f), 3.2f), size: 2)
                .Hidden();
            stage.Ending.Before.Enters(found);
            // The wrong options fade with their holders after a right answer, so the holders are
            // made opaque again before a round begins.
            round.Prepare(() => round.Options.ForEach(option => option.Object.Parent!.Opacity = 1));
            foreach (var wrong in round.Options.Where(option => !option.IsRight))
                round.Correct.Before.Fade(wrong.Object.Parent!, 0);
        }
        stage.Rounds[^1].Options.ForEach(option => stage.Ending.Before.Fade(option.Object.Parent!, 0));
        var sparkles = Fx.Sparkle.At(Basket);
        stage
            .Every(round => round.Correct.After)
            .Signal(() => game.PlaySparkles(sparkles), nameof(game.PlaySparkles))
            .Signal(game.PlayCorrectAnswerAudio);
    }
}
