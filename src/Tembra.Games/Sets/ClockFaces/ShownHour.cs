using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.ClockFaces;

/// <summary>Who is asked for the time may point at the hour on the clock.</summary>
public static class ShownHour
{
    /// <summary>In parts of the clock's width: from the tip of the short hand to the rim.</summary>
    private const float Inner = 0.15f;
    private const float Outer = 0.5f;

    private const int Hours = 12;

    /// <param name="clock">Shows the time while the round is played.</param>
    public static void Allow(Stage stage, StagedRound round, SpriteRenderer clock)
    {
        var hour = ClockFace.TimeOf(round.Lesson).Hour % Hours;
        round.Group.Add(ShownAnswer.Of(stage, round, () => HourAt(Pointer.Position, clock.Bounds) == hour));
    }

    private static int? HourAt(Vector2 point, Bounds clock)
    {
        var way = point - clock.Center;
        if (way.Length() / clock.Width is < Inner or > Outer)
            return null;
        var turn = MathF.Atan2(way.X, way.Y) / MathF.Tau;
        return ((int)MathF.Round(turn * Hours) + Hours) % Hours;
    }
}
