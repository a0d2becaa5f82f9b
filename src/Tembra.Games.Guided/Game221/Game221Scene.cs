using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game221;

/// <summary>
/// On the savanna, two animals meet under a tree, and the child tells which is longer, taller or shorter.
/// </summary>
public sealed class Game221Scene() : GuidedScene(221, Setting.Savanna, new TallAndLongAnimals(level: 1))
{
    private static readonly Sprite BigTree = Drawn.Sprite("big acacia", s => s.Acacia(0, 0, 1.6f));

    /// <summary>How large the animals are beside a giraffe, for the farewell.</summary>
    private static readonly Dictionary<Sprite, float> Sizes = new()
    {
        [Pictures.Giraffe] = 1,
        [Pictures.Rhino] = 0.7f,
        [Pictures.Zebra] = 0.65f,
        [Pictures.Leopard] = 0.55f,
        [Pictures.Llama] = 0.55f,
        [Pictures.Flamingo] = 0.45f,
        [Pictures.Iguana] = 0.35f,
    };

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
        var game = stage.Controller(new GP_Game_221_ChallengeController { opp1transform = stage.Rounds[0].Right.Home });
        foreach (var round in stage.Rounds)
            round.Correct.Before.Sound(Sounds.Hop).Play(round.Right.Object, Motions.Hop);
        stage.Reunites(
            round => round.Lesson.Told!.Scaled(Sizes[round.Lesson.Told!]),
            level: -2.6f,
            step: 2.05f,
            size: 3.1f,
            isToScale: true
        );
        stage.Ending.Before.Signal(game.ChangeMouthSprite);
    }
}
