/*
 * Selects the drawing games with more than one round, plays each until it is ending, and runs its
 * host for another 6.2 seconds before the picture is taken.
 */
using Tembra.Games.Drawing.Painting.Staging;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Shots;

/// <summary>The gallery with which each game of several drawings ends.</summary>
public sealed class DrawingShots() : ShotSource("drawings", isShared: true)
{
    private const double GalleryHangs = 6.2;

    public override IEnumerable<Shot> Shots() =>
        Playtester
            .Games.OfType<DrawingScene>()
            .Where(game => game.Rounds.Count > 1)
            .Select(game => GameShots.Take(game, "", ToGallery));

    private static void ToGallery(Playtester tester)
    {
        tester.PlayUntil(() => tester.IsEnding);
        tester.Host.Run(GalleryHangs);
    }
}
