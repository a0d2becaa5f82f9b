namespace Tembra.Playtesting.Players;

/// <summary>What a child can see on the stage.</summary>
public static class Sight
{
    private const float Seen = 0.5f;
    private const float Glimpsed = 0.15f;

    /// <summary>The pictures that are neither pale nor off the stage.</summary>
    public static List<SpriteRenderer> Pictures() =>
        World
            .FindAll<SpriteRenderer>()
            .FindAll(picture =>
                picture.Sprite is not null
                && picture.Owner.WorldOpacity * picture.Alpha > Seen
                && Screen.Bounds.Contains(picture.Owner.Position)
            );

    /// <summary>How clearly an option is seen, from 0 to 1.</summary>
    public static float BrightnessOf(OptionDataContainer option)
    {
        var thing = option.interactionObject;
        IEnumerable<SpriteRenderer> parts = [.. option.FadingSprites()];
        if (!parts.Any())
            parts = thing.GetAllInChildren<SpriteRenderer>();
        return thing.IsActive
            ? parts
                .Where(picture => picture.Sprite is not null)
                .Select(picture => picture.Owner.WorldOpacity * picture.Alpha)
                .DefaultIfEmpty()
                .Max()
            : 0;
    }

    /// <summary>Whether an option is in view, be it ever so pale.</summary>
    public static bool IsGlimpsed(OptionDataContainer option) => BrightnessOf(option) > Glimpsed;

    /// <summary>The pictures that the child plays with, each kind with its number: "crab 6, shell".</summary>
    public static string Things()
    {
        var play = World.FindByName("Play");
        return string.Join(
            ", ",
            Pictures()
                .Where(picture => play is not null && picture.Owner.IsWithin(play))
                .CountBy(picture => picture.Sprite!.Name)
                .OrderBy(kind => kind.Key, StringComparer.Ordinal)
                .Select(kind => kind.Value == 1 ? kind.Key : $"{kind.Key} ×{kind.Value}")
        );
    }

    /// <summary>Whether it is that picture, alone or mounted on something: a whole is named after its parts.</summary>
    public static bool IsOf(SpriteRenderer picture, Sprite sprite) =>
        $"{picture.Sprite?.Name} ".Contains($"{sprite.Name} ", StringComparison.Ordinal);
}
