/*
 * Builds a meadow with one pot on each side, a bee at the top middle and two answer cards on the
 * ground. The bee and the controller are tied together both ways: the controller gets the bee's
 * load as its birdOption, and the bee is given the controller's DeactivateCorrectOption to call.
 * So the bee has to be made first, then the controller, and the bee's errand is wired last.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game095;

/// <summary>
/// In the meadow, two sprouts grow into flowers while a bee collects what the child knows about plants.
/// </summary>
public sealed class Game095Scene() : GuidedScene(95, Setting.Meadow, new Plants(level: 2))
{
    private static readonly Sprite Pot = Drawn.Sprite(
        "pot full of soil",
        s =>
        {
            s.Bold(Forms.Oval(0, -98, 48, 17), new Ink(Palette.Brown).Dark(0.4f), 3);
            s.FlowerPot(0, 0, 120, 100);
        }
    );

    public override Sprite Icon => Pictures.Sunflower;
    protected override Line Story => new("We have planted two flowers!", "¡Sembramos dos flores!");

    /// <summary>The bee flies above the answers, and flowers grow all around, so neither is one of them.</summary>
    protected override bool Suits(Round round, int challenge) =>
        !round.Offers(Pictures.Bee) && !round.Offers(Pictures.Flower);

    protected override void Build(Stage stage)
    {
        var bee = new Courier(stage, Pictures.Bee, perch: new Vector2(0, 3), size: 1.4f);
        var game = stage.Controller(
            new GP_Game_095_ChallengeController
            {
                leftOption = Planted(stage, -4.2f, Pictures.Sunflower),
                rightOption = Planted(stage, 4.2f, Pictures.Tulip),
                birdOption = bee.Load,
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Sign(),
                Size = new(3.1f),
                Layout = Layout.Ground(y: -3.7f, width: 6.8f),
                Children = OptionStyle.Cards,
            }
        );
        bee.FetchesRightAnswers(game.DeactivateCorrectOption);
        stage.Reunites(round => round.Answer, level: -3.8f);
    }

    /// <summary>
    /// The three pictures are the stages of one plant in order: a sprout at 0.8, the same sprout at
    /// 1.6, then the flower at 2.6. Both sides differ just in x and in that last picture.
    /// </summary>
    private static SceneObject Planted(Stage stage, float x, Sprite flower) =>
        stage.Side(
            new Vector2(x, -1.7f),
            (Pot, 1.3f),
            rise: 1.06f,
            (Pictures.Sprout, 0.8f),
            (Pictures.Sprout, 1.6f),
            (flower, 2.6f)
        );
}
