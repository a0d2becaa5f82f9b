using Tembra.Games.Drawing.Painting.Staging;
using Tembra.Playtesting.Players;
using Tembra.Server;
using Tembra.Server.Catalogue;

namespace Tembra.Journey.Tests;

/// <summary>So little of the real curriculum that a child draws and learns in the first sitting.</summary>
internal static class ShortCurriculum
{
    public static BackendOptions Use(BackendOptions options)
    {
        var kinds = options.Games.ToLookup(game => (game.Kind, Draws: Playtester.Find(game.Scene) is DrawingScene));

        // The drawing comes first, since it is nearest to the children's level.
        var drawing = kinds[(GameKind.Core, true)].MinBy(game => Playtester.Find(game.Scene).Rounds.Count)! with
        {
            Domain = "Drawing",
            Months = 36,
            After = [],
        };
        var lessons = kinds[(GameKind.Core, false)].Take(3).Select(game => game with { Months = 39, After = [] });
        return options with { Games = [.. kinds[(GameKind.Welcome, false)], drawing, .. lessons] };
    }
}
