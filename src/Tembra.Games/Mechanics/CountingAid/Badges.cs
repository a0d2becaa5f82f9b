using Tembra.Art.Sketching;

namespace Tembra.Games.Mechanics;

/// <summary>The numbers that a counted thing wears, and the host says. Number n is at index n.</summary>
public static class Badges
{
    /// <summary>Seconds for which the numbers stay once the count is complete.</summary>
    public const double ShowTime = 2;

    private const string PartName = "Badge";

    private static readonly Holder Disc = new(
        "badge",
        64,
        64,
        Composed.Around(0, 0, 46, 50),
        s =>
        {
            s.Flat(Forms.Disc(0, 0, 31), new Ink(Palette.Blue));
            s.Flat(Forms.Disc(0, 0, 26), Ink.White);
        }
    );

    public static Sprite[] UpTo(int most) => [.. Enumerable.Range(0, most + 1).Select(Disc.With)];

    public static AudioClip[] SpokenNumbers(this Stage stage, int most) =>
        [.. Enumerable.Range(0, most + 1).Select(number => stage.Clip(Patter.Count(number)))];

    public static void AddBadge(this Stage stage, SceneObject thing, Vector2 offset)
    {
        var badge = stage.Prop(Disc, thing.Position + offset, parent: thing, order: 8);
        (badge.Name, badge.Picture().Alpha) = (PartName, 0);
    }

    public static SpriteRenderer Badge(this SceneObject thing) => thing.Part(PartName).Picture();
}
