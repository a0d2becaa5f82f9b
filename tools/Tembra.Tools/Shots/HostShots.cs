/*
 * Makes one shot per move, each with its own host in which all characters perform that move
 * together. LineUp builds the meadow, places the characters in two staggered rows and sets the
 * trigger during loading. The host then runs for 0.47 seconds before the screenshot.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Characters;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>The hosts side by side, caught in the middle of each of their moves.</summary>
public sealed class HostShots() : ShotSource("hosts")
{
    private const double Midway = 0.47;

    public override IEnumerable<Shot> Shots()
    {
        string[] moves =
        [
            "Idle",
            "Ges1",
            "Ges2",
            "Ges3",
            "Ges4",
            "Ges5",
            Gestures.Wave,
            Gestures.Sit,
            Gestures.Startled,
            Gestures.Flip,
            .. Gestures.Celebrations.Concat(Gestures.Achievements).Select(clip => clip.Name),
        ];
        return moves.Select(move => new Shot(
            move,
            () =>
            {
                using var host = new TestHost();
                host.Load(() => LineUp(move));
                host.Run(Midway);
                return host.Screenshot();
            }
        ));
    }

    private static void LineUp(string move)
    {
        Setting.Meadow.Build();
        foreach (var (index, character) in Character.All.Index())
        {
            var rig = character.Create();
            // Even places stand in front, odd ones higher up: index 0 is at (-6.3, -4.4), index 1
            // at (-4.2, -1.5).
            rig.Owner.Position = new(2.1f * (index - 3), index % 2 == 0 ? -4.4f : -1.5f);
            // Odd places get order -1, which draws the upper row behind the front one.
            rig.Owner.Require<SortingGroup>().Order = -(index % 2);
            rig.Mouth.Label = Face.Mouths[index % Face.Mouths.Length].Label;
            rig.Animator.SetTrigger(move);
        }
    }
}
