/*
 * Holds a clock time as an hour and a half-hour flag, and derives from them the spoken time, the
 * hints about the hands and the answer for a clock picture. Deal makes the times for a round, with
 * the right one first, and On then turns a time into a choice.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A time on the hour or the half hour, as lessons speak of it.</summary>
public sealed record TimeOfDay(int Hour, bool IsHalfPast)
{
    public int Minute => IsHalfPast ? 30 : 0;

    /// <summary>"three o'clock"; "las tres en punto", "la una y media".</summary>
    public Line Words =>
        new(
            $"{English(Hour)} {(IsHalfPast ? "thirty" : "o'clock")}",
            $"{(Hour == 1 ? "la una" : $"las {Spanish(Hour)}")} {(IsHalfPast ? "y media" : "en punto")}"
        );

    /// <summary>
    /// Leaves the hour unnamed, unlike Hands, so it can help without giving the answer away.
    /// </summary>
    public Line Clue =>
        IsHalfPast
            ? new(
                "The short hand is halfway to the next number.",
                "La manecilla corta está a la mitad del camino al siguiente número."
            )
            : new("The short hand points right at the hour.", "La manecilla corta apunta justo al número de la hora.");

    public Line Hands =>
        IsHalfPast
            ? Says(
                $"The short hand has gone past {English(Hour)}. The long hand points to six.",
                $"La manecilla corta ya pasó el {Spanish(Hour)}. La larga apunta al seis."
            )
            : Says(
                $"The short hand points to {English(Hour)}. The long hand points to twelve.",
                $"La manecilla corta apunta al {Spanish(Hour)}. La larga apunta al doce."
            );

    /// <summary>A time for a level, and then the times that it might be mistaken for.</summary>
    public static List<TimeOfDay> Deal(Dealer dealer, int level)
    {
        var latest = level == 1 ? 6 : 12;
        // Half hours begin at level 3, on odd round indexes. At the top level they fill two rounds
        // in three: index 0 is on the hour, 1 and 2 are half past.
        var isHalfPast = level == Lesson.TopLevel ? dealer.Index % 3 != 0 : level == 3 && dealer.Index % 2 == 1;
        var time = new TimeOfDay(dealer.Rising(1, latest), isHalfPast);
        List<TimeOfDay> times =
        [
            time,
            .. dealer.NumbersBesides(time.Hour, 1, latest).Select(hour => time with { Hour = hour }),
        ];
        // The other times share the half-hour flag and differ in the hour, so one is replaced by
        // the same hour with the flag turned: 4:30 gets 4:00 beside it. This needs at least one
        // other time in the list.
        if (level == Lesson.TopLevel)
            times[1] = time with { IsHalfPast = !isHalfPast };
        return times;
    }

    /// <summary>
    /// The time itself is the choice's value, and records compare by content, so equal times match.
    /// The caller must pass a clock that shows this time.
    /// </summary>
    public Choice On(Sprite clock) =>
        new(this, clock, Says($"That clock shows {Words.English}.", $"Ese reloj marca {Words.Spanish}."));
}
