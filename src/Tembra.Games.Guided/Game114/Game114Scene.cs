using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.TwoSides;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game114;

/// <summary>
/// In the barn, two eggs hatch while the child finds the animals that are described, and wins cups for them.
/// </summary>
public sealed class Game114Scene() : GuidedScene(114, Setting.Barn, new AnimalBodies(level: 1))
{
    private const float ShelfTop = 1.9f;

    /// <summary>The middle of the top of a bale, over its foot.</summary>
    private const float Nest = 0.98f;

    private static readonly Sprite Peeking = Composed.Painted(
        "chick peeking out of its shell",
        128,
        128,
        canvas =>
        {
            canvas.DrawFitted(Pictures.Chick, Composed.Around(0, 12, 96, 96));
            new Sketch(canvas).Bold(
                Curve("M-44 14L-27 30L-9 14L9 30L27 14L44 14Q44 62 0 62Q-44 62-44 14Z"),
                Paints.Linen,
                7
            );
        }
    );

    public override Sprite Icon => Pictures.Chick;

    /// <summary>The birds beside the answers have wings and feathers too.</summary>
    protected override bool Suits(Round round, int challenge) =>
        (Thing)round.Right[0].Value != Pictures.Butterfly && (Thing)round.Right[0].Value != Pictures.Parrot;

    protected override Line Story => new("Two eggs are about to hatch!", "¡Dos pollitos están por nacer!");

    protected override void Build(Stage stage)
    {
        stage.Shelf(620, new Vector2(0, ShelfTop), order: -12);
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_114_ChallengeController
            {
                leftObj = Hatching(stage, -4.1f),
                rightObj = Hatching(stage, 4.1f),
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
        stage.Reunites(round => round.Answer, level: -3.8f, step: 1.95f, size: 1.85f);
    }

    private static SceneObject Hatching(Stage stage, float x)
    {
        var side = stage.Side(
            new Vector2(x, -1.25f),
            (Pictures.Hay, 1.8f),
            rise: Nest,
            (Pictures.Egg, 1.1f),
            (Peeking, 1.5f),
            // By the time somebody with a hard shell is looked for, the chick has none left.
            (Pictures.Chick, 1.15f)
        );
        stage.Prop(Props.Shadow(88), side.Position + Vector2.UnitY * (Nest + 0.05f), parent: side, order: -14);
        return side;
    }
}
