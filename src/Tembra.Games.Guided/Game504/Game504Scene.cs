using Tembra.Games.Guided.Sets.HandLed;
using Tembra.Games.Sets.Skies;

namespace Tembra.Games.Guided.Game504;

/// <summary>In the park, a kite climbs higher with every kind of weather that the child finds on the signs.</summary>
public sealed class Game504Scene()
    : GuidedScene(504, Setting.Park.WithoutLookalikes([Pictures.Butterfly]), new KindsOfWeather(level: 2))
{
    private static readonly Vector2 SkyPlace = new(3.3f, 3.1f);

    /// <summary>Where the gusts begin.</summary>
    private static readonly Vector2 WindPlace = new(-4.5f, 2.2f);
    private static readonly Vector2 Bench = new(5.95f, 0.7f);

    public override Sprite Icon => Pictures.Kite;

    protected override Line Story =>
        new("Let's get this kite up into the sky!", "¡Vamos a volar este papalote hasta el cielo!");

    /// <summary>The kite is asked for at once, since from then on it is in the sky.</summary>
    protected override bool Suits(Round round, int challenge) =>
        (challenge == 1) == Equals(round.Right[0].Value, Pictures.Kite);

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Signpost,
            new() { Size = new(2.8f, 3.7f), Layout = Layout.Ground(-3.7f) }
        );
        stage.LeadsByHand(stage.Controller(new Override_GP_Game_504_ChallengeController()), frames, last: Hue.Pink);

        var lying = stage.Prop(Pictures.Kite, Bench, size: 1.5f, order: -11);
        var kite = stage.Prop(Pictures.Kite, new Vector2(-3.8f, 1.5f), size: 2.2f).Animated(Motions.Sway).Hidden();
        stage.Travels(kite, new Vector2(3, 3.6f), Sounds.Wind, hop: 0.5f);
        stage.Reunites(
            round => FrameShapes.Signpost(Hue.Green).With(round.Right.Choice.Picture),
            level: -3.5f,
            size: 2.4f,
            step: 2
        );
        // The wind that lifts the kite blows on until the end.
        stage.Prop(Skies.Gusts, Vector2.Zero, order: -13);
        foreach (var round in stage.Rounds)
        {
            var weather = Skies.Over(round.Right.Choice.Value);
            round.Solved.Story.Hide(lying).Show(kite);
            if (weather is null)
                continue;
            if (weather != Pictures.Wind)
                stage.CloudsOver(round, weather);
            stage.Prop(weather, weather == Pictures.Wind ? WindPlace : SkyPlace, size: 1.7f, round.Group, order: -8);
        }
    }
}
