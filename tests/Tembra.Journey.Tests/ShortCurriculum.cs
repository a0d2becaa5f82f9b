using Tembra.Games.Drawing.Staging;
using Tembra.Server;
using Tembra.Server.Catalogue;
using Tembra.Testing.App.Playtesting;

namespace Tembra.Journey.Tests;

/// <summary>The start of the real curriculum, so short that a child meets every kind of game in one sitting.</summary>
internal static class ShortCurriculum
{
    public static BackendOptions Use(BackendOptions options)
    {
        var kinds = options.Games.ToLookup(game => (game.Kind, Draws: Playtester.Find(game.Scene) is DrawingScene));
        return options with
        {
            Games =
            [
                .. kinds[(GameKind.Welcome, false)],
                .. kinds[(GameKind.CheckUp, false)].Take(1),
                .. kinds[(GameKind.Core, true)].OrderBy(game => Playtester.Find(game.Scene).Rounds.Count).Take(1),
                .. kinds[(GameKind.Core, false)].Take(3),
            ],
        };
    }
}
