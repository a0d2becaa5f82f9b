using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game173;

/// <summary>At night, the child compares numbers, and each answer lights one star of a constellation.</summary>
public sealed class Game173Scene() : GuidedScene(173, Setting.NightSky, new GreatestAndLeast(level: 3))
{
    private static readonly Vector2[] Stars =
    [
        new(-3.8f, 2.9f),
        new(-2.1f, 0.9f),
        new(-0.2f, 2.6f),
        new(1.6f, 1),
        new(3.4f, 3.3f),
    ];

    public override Sprite Icon => Pictures.Telescope;
    protected override Line Story =>
        new("Let's light up a picture in the stars!", "¡Vamos a encender un dibujo de estrellas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new GP_Game_173Challenge_Controller { sparkle = [.. Stars.Select(star => Fx.Sparkle.At(star))] }
        );
        stage.Options(new() { On = Holders.Sign(), Layout = Layout.Ground(y: -3.7f) });
        foreach (var star in Stars)
            stage.Prop(Controls.EmptyStar, star, size: 0.8f, order: -2);
        stage.Earns(round => stage.Prop(Shining(round.Index), Stars[round.Index], order: 5 - round.Index), Sounds.Star);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.KeepsForEnding();
    }

    /// <summary>A lit star, with its line back to the one before.</summary>
    private static Sprite Shining(int star) =>
        Drawn.Sprite(
            $"constellation star {star}",
            s =>
            {
                var back = (Stars[Math.Max(0, star - 1)] - Stars[star]) * Screen.PixelsPerUnit;
                s.Line($"M0 0L{(int)back.X} {(int)-back.Y}", Paints.Lemon.Light(0.5f), 5);
                s.ShiningStar(48);
            }
        );
}
