using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.ClockFaces;

/// <summary>Who is asked for the time may point at the hour on the clock, and then at what the long hand tells.</summary>
public static class ShownHour
{
    /// <summary>In parts of the clock's width: from the tip of the short hand to the rim.</summary>
    private const float Inner = 0.15f;
    private const float Outer = 0.5f;

    private const int Hours = 12;
    private const int MinutesApart = 5;

    /// <param name="clock">Shows the time while the round is played.</param>
    public static void Allow(Stage stage, StagedRound round, SpriteRenderer clock)
    {
        var time = ClockFace.TimeOf(round.Lesson);
        var isTold = false;
        round.Group.Add(ShownAnswer.Of(stage, round, IsTold));

        bool IsTold()
        {
            var at = HourAt(Pointer.Position, clock.Bounds);
            return isTold = at == time.Hour % Hours || (isTold && at == time.Minute / MinutesApart);
        }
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
