using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game005;

/// <summary>
/// Over the hills, the child finds the kite with the capital or the lowercase letter, and its bow joins the others on a
/// cord.
/// </summary>
public sealed class Game005Scene() : ChallengeScene(5, Setting.Hills, new CapitalOrLowercase(level: 1))
{
    private static readonly Vector2 Peg = new(-4.4f, -3.6f);

    private static Sprite Cord =>
        Drawn.Sprite(
            "cord of bows",
            s =>
            {
                s.Shadow(0, 10, 26);
                s.Shadow(704, 10, 26);
                s.Bold(Box(-7, -90, 14, 100, 5) + Box(697, -90, 14, 100, 5), Paints.Bark, 3);
                s.Line("M0-76Q352-56 704-76", Ink.Dusk.Light(0.3f), 4);
            }
        );

    protected override Line Story =>
        new("Look up! The wind is full of letters!", "¡Mira arriba! ¡El viento está lleno de letras!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_005_OverrideScript { hostcontrol = stage.Cast.Host.Owner.Require<HostController>() });
        stage.Options(
            new()
            {
                OnHue = FrameProps.Kite,
                Size = new(3, 4),
                Layout = Layout.Scatter(new(new(-5, -1.4f), new(5, 4)), optionHeight: 4),
                Motion = Motions.Sway,
            }
        );
        stage.Prop(Cord, Peg, order: -6);
        foreach (var round in stage.Rounds)
        foreach (var kite in round.Options)
            stage
                .Prop(StringOf(kite.Home.Y - Peg.Y - 0.9f), kite.Home, parent: round.Group, order: -5)
                .Add(new FadesWith { Leader = kite.Object.Picture() });
        stage.Gathers(
            round => stage.Prop(Bow(HueOf(round.Right)), new Vector2(stage.InRow(round, step: 1.5f), Peg.Y + 0.84f)),
            Sounds.Wind
        );
        foreach (var round in stage.Rounds)
            FliesAgain(stage, round);
    }

    /// <summary>For the farewell, each kite that was found is tied to the cord by its bow.</summary>
    private static void FliesAgain(Stage stage, StagedRound round)
    {
        var sky = new Vector2(stage.InRow(round, step: 1.5f), round.Index % 2 == 0 ? 0.6f : 2.6f);
        var kite = stage.Prop(round.Answer, sky, size: 2.1f).Hidden();
        stage.Prop(StringOf(sky.Y - Peg.Y - 0.9f), sky, parent: kite, order: -5);
        stage.Ending.Before.Enters(kite);
    }

    /// <summary>It ties a kite to the cord, and hangs from the kite's middle.</summary>
    private static Sprite StringOf(float length)
    {
        var end = (int)(length * Screen.PixelsPerUnit);
        return Drawn.Sprite(
            $"kite string of {end}",
            s => s.Line($"M0 0Q{end / 8} {end / 2} 0 {end}", Ink.Dusk.Light(0.5f), 3),
            Posture.Floats
        );
    }

    private static Hue HueOf(StagedOption kite) =>
        Hue.All.First(hue => FrameProps.Kite(hue).Sprite.Name == kite.Look!.Holder!.Name);

    /// <summary>As the kite of that colour wears it.</summary>
    private static Sprite Bow(Hue hue) =>
        Drawn.Sprite(
            $"{hue.English} kite bow",
            s =>
            {
                s.Bold(Polygon(0, 0, 34, -22, 34, 22).Rounded(3).Paired, new Ink(hue.Color), 4);
                s.Bold(Disc(0, 0, 9), new Ink(hue.Color).Light(), 2);
            }
        );
}
