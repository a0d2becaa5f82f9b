using Tembra.Games.Sets.TwoSides;

namespace Tembra.Games.Guided.Game114;

/// <summary>In the barn, two eggs hatch and grow up while the child finds the animals that are described, and wins cups for them.</summary>
public sealed class Game114Scene() : GuidedScene(114, Setting.Barn, new AnimalBodies(level: 1))
{
    private const float ShelfTop = 1.9f;

    public override Sprite Icon => Pictures.Chick;

    /// <summary>The birds beside the answers have wings and feathers too.</summary>
    protected override bool Suits(Round round, int challenge) =>
        (Thing)round.Right[0].Value != Pictures.Butterfly && (Thing)round.Right[0].Value != Pictures.Parrot;

    protected override Line Story => new("Two eggs are about to hatch!", "¡Dos pollitos están por nacer!");

    protected override void Build(Stage stage)
    {
        stage.ClearsForEnding = false;
        stage.Shelf(620, new Vector2(0, ShelfTop), order: -12);
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_114_ChallengeController
            {
                leftObj = Hatching(stage, -4.1f, Pictures.Hen),
                rightObj = Hatching(stage, 4.1f, Pictures.Rooster),
                birdOption = delivery.Load,
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Frame,
                Size = new(2.5f),
                Layout = Layout.Ground(y: -3.85f, width: 8.4f),
                Children = OptionStyle.Cards,
            }
        );
        foreach (var round in stage.Rounds)
        {
            var place = new Vector2(round.FromMiddle(1.45f), ShelfTop);
            var cup = stage.Standing(Pictures.Trophy, place, size: 1.2f).Hidden();
            delivery
                .Sends(round, game.DeactivateCorrectOption, place + Vector2.UnitY * 0.6f, size: 0.6f)
                .Show(cup)
                .Play(cup, Motions.PopIn)
                .Sound(Sounds.Cluck)
                .Wait(0.4);
        }
    }

    private static SceneObject Hatching(Stage stage, float x, Sprite grown) =>
        stage.Side(
            new Vector2(x, -1.6f),
            (Pictures.Hay, 1.8f),
            rise: 1.2f,
            (Pictures.Egg, 0.9f),
            (Pictures.Chick, 1.1f),
            (grown, 1.7f)
        );
}
