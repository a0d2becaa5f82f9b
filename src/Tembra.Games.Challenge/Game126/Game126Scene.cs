/*
 * Stages three bare pictures on the floor as options under a controller that marks the right one.
 * Each round adds one star balloon to a row above, and the answers come together in a row at the
 * end.
 */
namespace Tembra.Games.Challenge.Game126;

/// <summary>In the playroom, the child finds who is where, and each one found lets a balloon go.</summary>
public sealed class Game126Scene() : ChallengeScene(126, Setting.Playroom, new PositionWords(level: 2))
{
    protected override Line Story => new("Everybody is playing!", "¡Todos están jugando!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game126_OverrideScript());
        // The places are 3.4 apart. The mark's offset grows with the option: a size of 3.9 by 3.9
        // puts the star about 2.4 left and 2.1 down.
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3.9f),
                Layout = Layout.At(new(-3.6f, -3.4f), new(-0.2f, -3.4f), new(3.2f, -3.4f)) with { Anchor = 0 },
                Mark = size => Marks.Star(new(-0.62f * size.X, -0.55f * size.Y)),
            }
        );
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Holders.Balloon(Hue.At(round.Index)).With(Pictures.Star),
                        new Vector2(stage.InRow(round, 1.7f), 2.2f),
                        size: 2
                    )
                    .Animated(Motions.Sway),
            Sounds.SlideUp
        );
        stage.Reunites(round => round.Answer, level: -3.2f, step: 2, size: 2.2f, middle: -0.1f);
    }
}
