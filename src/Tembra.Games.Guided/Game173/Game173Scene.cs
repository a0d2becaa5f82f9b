/*
 * Draws a constellation over the rounds, one star for each right answer. The table Stars gives the
 * place of each star and its links, and the round's index picks the entry, as it does for the
 * sparkle in the controller. Empty stars mark all the places from the start, and Shining draws the
 * lit one with its lines.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game173;

/// <summary>At night, the child compares numbers, and each answer lights one star of a constellation.</summary>
public sealed class Game173Scene() : GuidedScene(173, Setting.NightSky, new GreatestAndLeast(level: 3))
{
    /// <summary>A sailing boat, and to which earlier stars each star is joined.</summary>
    private static readonly (Vector2 At, int[] Joined)[] Stars =
    [
        (new(-2.4f, 2), []),
        (new(-1.4f, 0.8f), [0]),
        (new(1.4f, 0.8f), [1]),
        (new(2.4f, 2), [0, 2]),
        (new(0, 4), [0, 3]),
    ];

    public override Sprite Icon => Pictures.Telescope;
    protected override Line Story =>
        new("Let's light up a picture in the stars!", "¡Ayúdame a encender un dibujo de estrellas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new GP_Game_173Challenge_Controller { sparkle = [.. Stars.Select(star => Fx.Sparkle.At(star.At))] }
        );
        stage.Options(new() { On = Holders.Sign(), Layout = Layout.Ground(y: -3.7f) });
        stage.Reunites(stage.Found(), level: -3.8f, step: 1.95f);
        foreach (var (place, _) in Stars)
            stage.Prop(Controls.EmptyStar, place, size: 0.8f, order: -2);
        // Later stars lie lower, so their lines run beneath the stars they lead to: star 3 has
        // order 2, under star 0 with 5 and star 2 with 3.
        stage.Earns(
            round => stage.Prop(Shining(round.Index), Stars[round.Index].At, order: 5 - round.Index),
            Sounds.Star
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);
    }

    /// <summary>A lit star, with the lines that join it to others.</summary>
    private static Sprite Shining(int star) =>
        Drawn.Sprite(
            $"constellation star {star}",
            s =>
            {
                var (at, joined) = Stars[star];
                foreach (var other in joined)
                {
                    // The line starts at this star and y is turned round, as it points down in a
                    // drawing. From star 1 to star 0 the way is (-1, 1.2), so it goes left and up.
                    var way = (Stars[other].At - at) * Screen.PixelsPerUnit;
                    s.Line($"M0 0L{(int)way.X} {(int)-way.Y}", Paints.Lemon.Light(0.5f), 5);
                }
                s.ShiningStar(48);
            }
        );
}
