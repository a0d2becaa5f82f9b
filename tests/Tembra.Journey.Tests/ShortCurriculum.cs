using Tembra.Games.Drawing.Painting.Staging;
using Tembra.Playtesting.Players;
using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.Journey.Tests;

/// <summary>The start of the real curriculum, so short that a child meets every kind of game in one sitting.</summary>
internal static class ShortCurriculum
{
    public static BackendOptions Use(BackendOptions options)
    {
        var kinds = options.Games.ToLookup(game => (game.Kind, Draws: Playtester.Find(game.Scene) is DrawingScene));

        // A check-up opens its subject, and a drawing of another subject follows.
        var checkUp = kinds[(GameKind.CheckUp, false)].First() with
        {
            Domain = "Opening",
            Months = 0,
            After = [],
        };
        var drawing = kinds[(GameKind.Core, true)].MinBy(game => Playtester.Find(game.Scene).Rounds.Count)! with
        {
            Domain = "Drawing",
            Months = 36,
            After = [],
        };
        var lessons = kinds[(GameKind.Core, false)].Take(3).ToList();
        lessons[0] = lessons[0] with { Domain = checkUp.Domain, Strand = checkUp.Strand, Months = 0, After = [] };
        return options with { Games = [.. kinds[(GameKind.Welcome, false)], checkUp, drawing, .. lessons] };
    }
}
