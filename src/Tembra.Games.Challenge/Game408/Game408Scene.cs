/*
 * Builds a rhyming game on a Ferris wheel, with four option cabins around the picture at the hub.
 * Build only queues the steps; the ride itself runs later, when a round is solved. RideRound then
 * turns the wheel and carries that round's options along, while TakeSeats prepares hidden cabins
 * that enter before the ending.
 */
using Tembra.Games.Sets.Matches;

namespace Tembra.Games.Challenge.Game408;

/// <summary>
/// A big wheel by the sea has a picture at its hub. The child finds the cabin that rhymes with it, and the wheel goes
/// round.
/// </summary>
public sealed class Game408Scene() : ChallengeScene(408, Setting.Coast, new Rhymes(level: 2))
{
    private const float Reach = 2.15f;
    private const double RideTime = 2.4;

    private static readonly Vector2 Hub = new(0, 0.8f);
    /// <summary>
    /// Upper left, upper right, lower left, lower right: all about 3.04 from the hub, so they lie
    /// on one circle.
    /// </summary>
    private static readonly Vector2[] Seats =
    [
        Hub + new Vector2(-Reach, Reach),
        Hub + new Vector2(Reach),
        Hub - new Vector2(Reach),
        Hub + new Vector2(Reach, -Reach),
    ];

    protected override Line Story =>
        new("Rhymes make the Ferris wheel turn!", "¡Las rimas hacen girar la rueda de la fortuna!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Fairground.BigWheelStand, Hub, order: -14);
        var wheel = stage.Prop(Fairground.BigWheel, Hub, order: -15);
        stage.Subjects(new() { On = FrameProps.Dish(Hue.Yellow), Area = Bounds.Around(Hub, new Vector2(2.7f)) });
        stage.Controller(new Game_408ChallengeController { sparkle = Fx.Sparkle.Create() });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Fairground.Cabin,
                Size = new(2.1f, 2.4f),
                Layout = Layout.At(Seats),
                Motion = Motions.Sway,
            }
        );
        // The signal only starts the ride. Waiting for the same RideTime holds the timeline until
        // it is over.
        foreach (var round in stage.Rounds)
            round.Solved.After.Sound(Sounds.Spin).Signal(() => RideRound(wheel, round), "go round").Wait(RideTime);
        TakeSeats(stage);
    }

    /// <summary>For the farewell, what has been found sits in the cabins.</summary>
    private static void TakeSeats(Stage stage)
    {
        stage.Ending.Before.Enters(
            stage.Prop(FrameProps.Dish(Hue.Yellow).With(Pictures.Heart), Hub, size: 2.7f).Hidden()
        );
        foreach (var round in stage.Rounds)
        {
            // Spreads the finds evenly over the circle: four rounds would be 90 degrees apart.
            // Index 0 hangs straight below the hub.
            var turn = Matrix3x2.CreateRotation(MathF.Tau * round.Index / stage.Rounds.Count, Hub);
            var seat = Vector2.Transform(Hub - Vector2.UnitY * Vector2.Distance(Hub, Seats[0]), turn);
            var cabin = stage.Prop(Fairground.Cabin(Hue.At(round.Number)).With(round.Matched()), seat, 2.5f).Hidden();
            stage.Ending.Before.Enters(cabin);
        }
    }

    /// <summary>The cabins stay upright as they travel.</summary>
    private static void RideRound(SceneObject wheel, StagedRound round) =>
        wheel
            .Picture()
            .StartRoutine(() =>
                VisualEffetManager.Blend(
                    wheel,
                    RideTime,
                    part =>
                    {
                        // Eases in and out: part 0 gives 0 degrees, 0.5 gives -180 and 1 gives
                        // -360, so everything stops where it began.
                        wheel.Rotation = -180 * (1 - MathF.Cos(part * MathF.PI));
                        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(wheel.Rotation), Hub);
                        // Worked out from Home each time, so rounding errors don't add up. Only
                        // the position changes, which keeps the cabin upright.
                        foreach (var option in round.Options)
                            option.Object.Parent!.Position = Vector2.Transform(option.Home, turn);
                    }
                )
            );
}
