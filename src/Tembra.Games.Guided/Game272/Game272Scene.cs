using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game272;

/// <summary>In the barn, two animals look out of their stalls, and the one whose call is heard jumps up to the hayloft.</summary>
public sealed class Game272Scene() : GuidedScene(272, Setting.Barn, new AnimalSounds(level: 2))
{
    private static readonly Vector2[] Stalls = [new(-2.5f, -3.6f), new(2.5f, -3.6f)];
    private static readonly Hue[] Paints = [Hue.Red, Hue.Blue, Hue.Green];

    private static readonly Sprite Straw = Drawn.Sprite(
        "stall straw",
        s => s.Solid(Forms.Puffs(-100, -14, 26, -50, -18, 30, 0, -16, 30, 50, -18, 30, 100, -14, 26), 0xF4CF5D, 4)
    );

    protected override Line Story => new("Somebody is calling from the barn!", "¡Alguien nos llama desde el establo!");

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_272_ChallengeController
            {
                birdOption = delivery.Load,
                leftObj = Stall(stage, Stalls[0]),
                rightObj = Stall(stage, Stalls[1]),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(2.5f),
                Layout = Layout.At(Stalls) with { Anchor = -0.1f },
                Motion = Motions.Breathe,
            }
        );
        game.sparkles = stage.SparklesAtOptions();
        stage.Shelf(640, new Vector2(0, 1.7f), order: -8);
        delivery.Onto(new Vector2(0, 2.35f), step: 1.5f);
    }

    private static SceneObject Stall(Stage stage, Vector2 foot)
    {
        var stall = new SceneObject("Stall", stage.Play) { Position = foot };
        stage.Prop(Straw, foot, parent: stall, order: -3);
        foreach (var (index, paint) in Paints.Index())
            stage.Prop(Buildings.Stable(paint), foot, parent: stall, order: -4).ForRound(index + 1).Active = index == 0;
        return stall;
    }
}
