/*
 * Sets up a two-choice comparison and leaves the play to GP_Game_221_ChallengeController. Build
 * gives the stage its options first, then passes the first right animal's Home to the controller
 * as the demonstration's sparkle point. Steps added to the rounds and the ending do the rest: the
 * right animal hops, and the ending signals the mouth switch.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Safari;

namespace Tembra.Games.Guided.Game221;

/// <summary>
/// On the savanna, two animals meet under a tree, and the child tells which is longer, taller or shorter.
/// </summary>
public sealed class Game221Scene() : GuidedScene(221, Setting.Savanna, new TallAndLongAnimals(level: 1))
{
    private static readonly Sprite BigTree = Drawn.Sprite("big acacia", s => s.Acacia(0, 0, 1.6f));

    public override Sprite Icon => Pictures.Giraffe;

    protected override Line Story =>
        new("The animals meet at the big tree today!", "¡Hoy los animales se reúnen junto al árbol grande!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(4.4f),
                Layout = Layout.At(new(-2.7f, -3.5f), new(2.7f, -3.5f)) with { Anchor = 0.02f },
                Motion = Motions.Breathe,
            }
        );
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Standing(BigTree, new Vector2(0, 0.1f), BigTree.Size.X, order: -20);
        // Home is read after stage.Options has received the layout. SparkleFor uses it only while
        // demonstrating; otherwise the sparkle goes to the answered object's own position.
        var game = stage.Controller(new GP_Game_221_ChallengeController { opp1transform = stage.Rounds[0].Right.Home });
        foreach (var round in stage.Rounds)
            round.Correct.Before.Sound(Sounds.Hop).Play(round.Right.Object, Motions.Hop);
        stage.ReunitesAnimals();
        stage.Ending.Before.Signal(game.ChangeMouthSprite);
    }
}
