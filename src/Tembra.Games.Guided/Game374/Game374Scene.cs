/*
 * Stages a bus that brings a number to two stops. One bus serves the rounds: it enters from the
 * right before the question, pulls over toward the right stop once solved, and leaves to the left.
 * The number hangs on the bus, and the controller swaps its sprite as each challenge starts.
 */
using Tembra.Games.Sets.BusStops;

namespace Tembra.Games.Guided.Game374;

/// <summary>
/// In the city, a bus pulls up with a number on its roof, and the child taps the stop with that many dots.
/// </summary>
public sealed class Game374Scene() : GuidedScene(374, Setting.Avenue, new MatchTheNumeral(level: 2))
{
    private const double DriveTime = 1.3;
    /// <summary>
    /// Measured from Stop, whose x is 0: the bus enters from x 10.5 and leaves for x -10.5.
    /// </summary>
    private const float Away = 10.5f;
    private static readonly Vector2 Stop = new(0, -1.45f);

    /// <summary>At the curb, beside the right stop.</summary>
    private static readonly Vector2 Curb = new(0.3f, -2.5f);

    public override Sprite Icon => Pictures.Bus;
    protected override Line Story => new("Every bus is looking for its stop!", "¡Cada autobús busca su parada!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var bus = stage.Standing(Pictures.Bus, Stop + Vector2.UnitX * Away, size: 3.8f, order: -6);
        // The controller takes these by challenge number less one, and the ending reuses them for
        // its row of buses.
        var numbers = stage.Each(round => Cards.Blank(Hue.Red).With(round.Lesson.Shown[0]));
        // As a child of the bus, the number rides along with each move.
        var number = stage.Prop(numbers[0], bus.Position + Vector2.UnitY * 3.5f, parent: bus, order: -7);
        var game = stage.Controller(
            new GP_Game_374ChallengeController { midNumSpriteRenderer = number.Picture(), midNumSprites = numbers }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Sign(150),
                Size = new(3, 3.8f),
                Layout = Layout.At(new(-3.6f, -3.7f), new(3.6f, -3.7f)) with { Anchor = 0.02f },
            }
        );
        stage.Reunites(numbers.Select(NumberedBus.With), level: -1.6f, step: 1.85f, size: 1.9f);
        stage.Reunites(round => round.Answer, level: -3.9f, step: 1.85f, size: 1.9f);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        // The bus left on the other side last time, so it is set back on the right before it
        // drives in.
        stage
            .Every(round => round.Question.Before)
            .Signal(() => bus.Position = Stop + Vector2.UnitX * Away, "the next bus")
            .Sound(Sounds.Engine)
            .Move(bus, Stop, DriveTime)
            .Wait(DriveTime);
        // CopySign keeps the 0.3 and takes the side from the right option: a stop at x -3.6 gives
        // a curb at x -0.3.
        foreach (var round in stage.Rounds)
            round.Solved.Before.Move(bus, Curb with { X = MathF.CopySign(Curb.X, round.Right.Home.X) }, DriveTime / 2);
        stage.Every(round => round.Prompt.Before).Signal(game.WiggleTopOption);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
        // The wait is half the drive, so play goes on while the bus is still leaving.
        stage
            .Every(round => round.Solved.After)
            .Sound(Sounds.Horn)
            .Move(bus, Stop - Vector2.UnitX * Away, DriveTime)
            .Wait(DriveTime / 2);
    }
}
