using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.Playtesting;

/// <summary>
/// A small curriculum of every kind of game, for tests that must not change as real games are added. It has no scenes.
/// </summary>
public static class SampleCurriculum
{
    /// <summary>
    /// Check-ups 20001 and 20002; core games 1 to 6, of which 4 to 6 are literacy and 6 has no Spanish; guided game
    /// 10002; the welcome game 30001.
    /// </summary>
    public static readonly IReadOnlyList<CurriculumGame> Games =
    [
        new(GameKind.Welcome, 1, "Welcome_Game_001", "Welcome", "Welcome", "Welcome"),
        .. Enumerable.Range(1, 2).Select(number => Game(GameKind.CheckUp, "EE_", number)),
        .. Enumerable.Range(1, 6).Select(number => Game(GameKind.Core, "", number) with { HasSpanish = number != 6 }),
        Game(GameKind.Guided, "GP_", 2),
    ];

    /// <summary>For <c>new TestApp(SampleCurriculum.Use)</c>.</summary>
    public static BackendOptions Use(BackendOptions options) => options with { Games = Games };

    private static CurriculumGame Game(GameKind kind, string prefix, int number) =>
        new(
            kind,
            number,
            $"{prefix}Game_{number:D3}",
            $"Game {number}",
            number <= 3 ? "Mathematics" : "Literacy",
            number <= 3 ? "Counting" : "Letters"
        )
        {
            Months = 35 + number,
            IsAboutLanguage = number > 3,
        };
}
