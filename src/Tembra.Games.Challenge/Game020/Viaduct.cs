/*
 * Draws a stone wall with eleven arches cut out of it and a steel rail over its top edge.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game020;

/// <summary>A railway on arches, right across the stage. Its pivot is on the rails.</summary>
internal static class Viaduct
{
    public static Sprite Picture =>
        Drawn.Sprite(
            "viaduct",
            s =>
            {
                var wall = Enumerable
                    .Range(-5, 11)
                    .Aggregate(Box(-660, 8, 1320, 92), (bricks, arch) => bricks - Arch(128 * arch, 102, 88, 70));
                // The ten shadows fall midway between arches: pier -5 is at -576, between the arch
                // centres -640 and -512.
                for (var pier = -5; pier < 5; pier++)
                    s.Shadow(128 * pier + 64, 100, 30);
                s.Solid(wall, Paints.Stone, 5);
                s.Bold(Box(-660, 0, 1320, 12), Paints.Steel, 2);
            }
        );
}
