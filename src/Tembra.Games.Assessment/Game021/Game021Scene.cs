namespace Tembra.Games.Assessment.Game021;

/// <summary>At the lagoon, the child listens for a first sound and finds its picture among the shells.</summary>
public sealed class Game021Scene() : CheckUpScene(21, Setting.Lagoon, new FirstSounds(level: 1))
{
    protected override Line Story => new("Look what the waves have brought!", "¡Mira lo que trajeron las olas!");

    public override Sprite Icon => Pictures.SpiralShell;

    protected override void Build(Stage stage)
    {
        // All that was found lies on the beach in the end.
        var finds = stage.Each(round => Holders.Shell.With(round.Lesson.Right[0].Picture));
        stage.Reunites(finds[..2], level: -1.7f, step: 2.9f, size: 2.6f, middle: 0.3f);
        stage.Reunites(finds[2..], level: -3.8f, step: 2.9f, size: 2.6f, middle: 0.3f);
        stage.Controller(new Refresh_EE_Game_021ChallengeController { sparkle = Fx.Sparkle.Create() });
        stage.Options(
            new()
            {
                On = Holders.Shell,
                Size = new(3.2f),
                Layout = Layout.Arc(y: -3.5f, rise: 1) with { Anchor = 0.02f },
                Mark = Marks.Star,
            }
        );
    }
}
