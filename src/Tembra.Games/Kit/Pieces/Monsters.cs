using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit.Pieces;

/// <summary>Round, friendly creatures. The pivot of each is between its feet.</summary>
public static class Monsters
{
    private static readonly Vector2 FeetToBelly = Drawn.Step(0, -52);
    private static readonly Vector2 BellySize = new(1.1f, 0.72f);
    private const float BootHeight = 34;

    /// <summary>
    /// A monster has eaten the stone around an answer, and while that is explained it shows on the monster's belly.
    /// </summary>
    public static void ShowsOnBelly(this StagedOption answer, Vector2 feet, float scale)
    {
        var (picture, room) = (answer.Look!.Bare, scale * BellySize);
        answer.ExplainedAt = feet + scale * FeetToBelly;
        answer.ExplainedAs = picture.Fitted(room.X, room.Y).WithPivot(0.5f, 0.5f);
    }

    /// <param name="boots">The colour of its boots, in which it stands a little higher.</param>
    public static Sprite Of(Hue hue, bool hasHorns = true, Ink? boots = null) =>
        Drawn.Sprite(
            $"{hue} monster{(hasHorns ? " with horns" : "")}{(boots is null ? "" : " in boots")}",
            s =>
            {
                var fur = new Ink(hue.Color);
                s.Shadow(0, 0, 100);
                if (boots is { } leather)
                    Boots(s, fur, leather);
                using var _ = s.At(0, boots is null ? 0 : -BootHeight);
                if (hasHorns)
                    s.Bold(Curve("M30-196Q58-206 62-240Q88-204 64-174Z").Paired, Paints.Linen, 3);
                s.Bold(Tube("M76-100Q118-110 124-152", 26).Paired, fur, 4);
                if (boots is null)
                    s.Bold(Oval(44, -12, 36, 16).Paired, fur.Dark(0.15f), 3);
                s.Bold(Curve("M0-210C70-210 96-140 96-86C96-30 56-14 0-14Z").Paired, fur, 12);
                s.Flat(Oval(0, -52, 50, 30), fur.Light(0.45f));
                s.Bold(Disc(30, -152, 24).Paired, Ink.White, 0);
                s.Flat((Disc(27, -150, 11) - Disc(24, -155, 3.5f)).Paired, Ink.Dusk);
                s.Flat(Curve("M-42-114H42Q36-78 0-78T-42-114Z"), Ink.Dusk);
                s.Flat(Box(6, -114, 16, 13, 3).Paired, Ink.White);
                s.Flat(Oval(0, -86, 16, 7), Paints.Rose);
            }
        );

    /// <summary>On both legs, which come out of them above.</summary>
    private static void Boots(Sketch s, Ink fur, Ink leather)
    {
        s.Bold(Box(30, -74, 28, 40, 8).Paired, fur.Dark(0.15f), 3);
        s.Bold((Box(24, -46, 40, 48, 7) + Oval(58, -10, 34, 14)).Paired, leather, 4);
        s.Bold(Box(20, -52, 48, 13, 6).Paired, leather.Dark(0.3f), 3);
    }
}
