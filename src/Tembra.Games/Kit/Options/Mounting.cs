namespace Tembra.Games.Kit.Options;

/// <summary>A picture as it sits on a holder.</summary>
/// <param name="Bare">The picture alone, at its size there and with the holder's middle as its pivot.</param>
/// <param name="Whole">Holder and picture as one.</param>
public sealed record Mounted(Sprite? Holder, Sprite Bare, Sprite Whole)
{
    /// <summary>What of it would stand on the ground.</summary>
    public Sprite Ground => Holder ?? Whole;

    /// <summary>How large the picture is drawn on its holder, and how high it is at full size, in pixels.</summary>
    public (float Scale, float Height) Drawn { get; init; }

    /// <summary>Draws holder and picture, with the picture at a scale.</summary>
    public Func<float, Sprite>? AtScale { get; init; }

    public Mounted Scaled(float factor) =>
        new(
            Holder is null ? null : Mounting.Resized(Holder, factor),
            Mounting.Resized(Bare, factor),
            Mounting.Resized(Whole, factor)
        )
        {
            Drawn = Drawn,
            AtScale = AtScale is null ? null : scale => Mounting.Resized(AtScale(scale), factor),
        };
}

/// <summary>Sets pictures on holders.</summary>
public static class Mounting
{
    /// <summary>All by one scale, so that a big and a small bear are still big and small.</summary>
    public static Mounted[] All(IReadOnlyList<Sprite> pictures, Func<int, Holder> holderAt)
    {
        var scale = pictures.Select((picture, place) => holderAt(place).ScaleToFit(picture)).Min();
        return [.. pictures.Select((picture, place) => Mount(picture, holderAt(place), scale))];
    }

    /// <summary>The same picture and pivot at another size. It shares its pixels with the first.</summary>
    public static Sprite Resized(Sprite picture, float factor) =>
        picture.Fitted(picture.Size.X * factor, picture.Size.Y * factor);

    /// <summary>A picture drawn on another, its middle that many units from the other's.</summary>
    public static Sprite Compose(Sprite ground, Sprite picture, float scale, Vector2 offset)
    {
        var (size, at) = (picture.PixelSize * scale, offset * Screen.PixelsPerUnit);
        return Composed.Painted(
            FormattableString.Invariant(
                $"{picture.Name} {size.X:0}x{size.Y:0} at {at.X:0},{at.Y:0} on {ground.Name} {ground.PixelSize.X:0}"
            ),
            ground.PixelSize.X,
            ground.PixelSize.Y,
            canvas =>
            {
                ground.Draw(canvas, Composed.Around(0, 0, ground.PixelSize.X, ground.PixelSize.Y));
                picture.Draw(canvas, Composed.Around(at.X, -at.Y, size.X, size.Y));
            },
            ground.Posture
        );
    }

    private static Mounted Mount(Sprite picture, Holder holder, float scale)
    {
        var bare = Resized(picture, scale);
        var pivot = new Vector2(0.5f) - holder.FaceCenter / bare.Size;
        return new Mounted(holder.Sprite, bare.WithPivot(pivot.X, pivot.Y), Draw(scale))
        {
            Drawn = (scale, picture.PixelSize.Y),
            AtScale = Draw,
        };

        Sprite Draw(float size) => Compose(holder.Sprite, picture, size, holder.FaceCenter);
    }
}
