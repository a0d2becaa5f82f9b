namespace Tembra.Games.Challenge.Game126;

/// <summary>In the playroom, the child finds who hides where, and each one found lets a balloon go.</summary>
public sealed class Game126Scene() : ChallengeScene(126, Setting.Playroom, new PositionWords(level: 2))
{
    protected override Line Story => new("We are playing hide and seek!", "¡Estamos jugando a las escondidas!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        stage.Controller(new Game126_OverrideScript());
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(3.6f),
                Layout = Layout.Ground(width: 10.6f),
                Mark = Marks.Star,
            }
        );
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Holders.Balloon(Hue.At(round.Index)).With(Pictures.Star),
                        new Vector2(round.FromMiddle(step: 1.6f), 2.5f),
                        size: 1.6f
                    )
                    .Animated(Motions.Sway),
            Sounds.SlideUp
        );
    }
}
