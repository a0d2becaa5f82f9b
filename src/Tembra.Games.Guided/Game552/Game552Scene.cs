namespace Tembra.Games.Guided.Game552;

/// <summary>
/// Along the avenue, the child finds what travels on land, water or in the air, and a car drives by to cheer.
/// </summary>
public sealed class Game552Scene() : GuidedScene(552, Setting.Avenue, new GettingAround(level: 1))
{
    private const double PassTime = 1.2;
    private const float OffStage = 10;
    private const float Waiting = 3.3f;
    private static readonly Thing[] Traffic =
    [
        Pictures.Taxi,
        Pictures.Bus,
        Pictures.Truck,
        Pictures.Car,
        Pictures.FireTruck,
    ];

    protected override Line Story => new("Everybody is on the move today!", "¡Hoy todos van de viaje!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var game = stage.Controller(
            new Override_GP_Game_552_ChallengeController { opp1CorrectAns = 2, Opp2CorrectAns = 1 }
        );
        stage.Keyboard = new Override_GP_Game_552_KeyboardAccessibility();
        stage.FramedOptions(game, FrameProps.Billboard, new() { Size = new(3.4f), Layout = Layout.Ground(-3.3f) });
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Reunites(round => round.Answer, level: -3.5f, step: 2, size: 1.8f);
        var lane = Setting.Place.Lanes[0].Center.Y;
        foreach (var (round, kind) in stage.Rounds.Zip(Traffic))
        {
            // Where the question is what travels on land, it would be one more answer. The first drives off with the
            // story.
            var isAnswer = GettingAround.Ways[0].Vehicles.Contains(round.Right.Choice.Value);
            var place = new Vector2(isAnswer && round.Number > 1 ? OffStage : Waiting, lane);
            var vehicle = stage.Standing(kind, place, size: 2.8f, round.Group, order: -4);
            if (round.Number == 1)
                stage
                    .Intro.After.Sound(Sounds.Horn)
                    .Move(vehicle, new Vector2(-OffStage, lane), PassTime)
                    .Wait(PassTime)
                    .Signal(() => vehicle.Position = new Vector2(OffStage, lane), "come round again");
            round.Solved.Before.Sound(Sounds.Horn).Move(vehicle, new Vector2(0, lane), PassTime);
            if (round != stage.Rounds[^1])
                round.Solved.After.Move(vehicle, new Vector2(-OffStage, lane), PassTime).Wait(PassTime);
        }
    }
}
