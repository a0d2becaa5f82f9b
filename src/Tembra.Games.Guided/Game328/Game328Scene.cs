/*
 * Sets two clocks as options, with a vehicle for each round between them. The vehicle is hidden at
 * first, enters as its round is prepared, and leaves to the left once the round is solved. The
 * controller gets vehicles, highlights and sparkles in round order and picks from them by
 * challenge. The scene signals the fades of the clocks itself, so that they fit around the drive.
 */
namespace Tembra.Games.Guided.Game328;

/// <summary>
/// In the city, a vehicle waits between two clocks, and drives off once the child has found its time.
/// </summary>
public sealed class Game328Scene() : GuidedScene(328, Setting.Avenue, new FindTheClock(level: 1))
{
    private const double DriveTime = 1.4;

    /// <summary>It leaves the clock all the room that it has.</summary>
    private static readonly Holder ClockSign = new(Holders.Sign(170).Sprite, Composed.Around(0, -34, 122, 106));
    private static readonly Vector2 Stop = new(0, -1.5f);
    /// <summary>
    /// The round's index picks from this list, so a round beyond the last vehicle would throw.
    /// </summary>
    private static readonly Thing[] Vehicles =
    [
        Pictures.Bus,
        Pictures.Taxi,
        Pictures.Truck,
        Pictures.Van,
        Pictures.FireTruck,
    ];

    public override Sprite Icon => Pictures.Bus;
    protected override Line Story => new("Everybody wants to leave on time!", "¡Todos quieren salir a tiempo!");

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 2,
                On = ClockSign,
                Size = new(3.6f, 4.8f),
                Layout = Layout.At(new(-3.25f, -3.7f), new(3.25f, -3.7f)) with { Anchor = 0.02f },
                Children = [OptionPart.Holder],
            }
        );
        // Turned off because each round below signals the fade of its own wrong clock.
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        var game = stage.Controller(
            new GP_Game_328_ChallengeController
            {
                oppNo = stage.Each(round =>
                    stage.Standing(Vehicles[round.Index], Stop, size: 2.8f, order: -6).Hidden()
                ),
                highLight = stage.Each(round => Highlight(stage, round)),
                sparkles = stage.Each(round => Fx.Sparkle.At(round.Right.Home)),
            }
        );
        // Each vehicle waits behind the clock that shows its time.
        stage.Reunites(Vehicles.Select(vehicle => vehicle.Sprite), level: -1.4f, step: 2, size: 1.8f, middle: 0.2f);
        stage.Reunites(round => round.Answer, level: -4, step: 2, size: 2.4f, middle: 0.2f);
        stage.PointsAtOptionsWith(game.OptionWiggle);

        foreach (var (round, vehicle) in stage.Rounds.Zip(game.oppNo))
        {
            round.Prepare(vehicle.Enter);
            // The position is looked up when the signal fires. Of two options just one is wrong; a
            // result of -1, for none, would fail as an index.
            round.Correct.Before.Signal(() => game.FadeOutOptions(round.Options.FindIndex(option => !option.IsRight)));
            // The wait is as long as the 1.4-second drive, so the clocks fade once the vehicle has
            // reached x = -10. The last 0.3 seconds cover the controller's piece fade.
            round
                .Solved.After.Sound(Sounds.Horn)
                .Move(vehicle, Stop with { X = -10 }, DriveTime)
                .Wait(DriveTime)
                .Signal(game.FadeOutAllOptions)
                .Signal(game.FadeOutCorrectAnswer)
                .Wait(0.3);
        }
    }

    /// <summary>
    /// It stays hidden until the controller activates it on a right answer.
    /// </summary>
    private static SceneObject Highlight(Stage stage, StagedRound round) =>
        stage.Prop(Marks.Star(round.Answer.Size), round.Right.Home, parent: round.Group, order: 15).Hidden();
}
