namespace Tembra.Engine.Drawing;

/// <summary>How far a picture has come into view.</summary>
/// <param name="From">What it was before, if anything.</param>
/// <param name="IsAfter">Whether it only comes once that has gone.</param>
public readonly record struct Turning(Sprite? From, float Part, bool IsAfter = false);

/// <summary>Wings or a tail: what lies to the left of a line that sets out from a joint, and not behind the joint.</summary>
/// <param name="Joint">As shares of the picture's size from its lower left.</param>
/// <param name="Slope">Of the line, in degrees.</param>
/// <param name="Spread">1 as it was drawn, and less the more it is folded down onto the line.</param>
public readonly record struct Limb(Vector2 Joint, float Slope, float Spread = 1);

/// <summary>Shows a sprite with its pivot on the object.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite
    {
        get;
        set => Change(ref field, value);
    }

    public bool FlipX
    {
        get;
        set => Change(ref field, value);
    }

    public bool FlipY
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>While its sprite is still seen to come. For all else than the eye, it is there.</summary>
    public Turning? Turning
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>How it is seen to swing as it goes along, on top of where its object is.</summary>
    public Matrix3x2 Gait
    {
        get;
        set => Change(ref field, value);
    } = Matrix3x2.Identity;

    /// <summary>What beats as it goes along, if anything does.</summary>
    public Limb? Limb
    {
        get;
        set => Change(ref field, value);
    }

    public override Bounds LocalBounds => Sprite?.Bounds.Transformed(Placing) ?? default;

    protected internal override Bounds? Reach =>
        Turning?.From is { } last
            ? Bounds.Union(last.Bounds.Transformed(Placing).Transformed(Owner.WorldMatrix))
            : Bounds;

    protected internal override int BorrowedLook => Sprite?.Look ?? 0;

    internal Matrix3x2 Placing => Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1) * Gait;

    public override void Draw(DrawContext context)
    {
        if (Sprite is null)
            return;
        var (last, part, isAfter) = Turning ?? new(null, 1);
        // Else the new one comes over the last, and only then that goes, so that nothing behind them shines through.
        var delay = isAfter ? 1 : 0;
        if (last is not null)
            context.DrawSprite(last, Color.WithAlpha(Alpha * Math.Clamp(2 * (1 - part) - delay, 0, 1)), Placing, Limb);
        context.DrawSprite(Sprite, Color.WithAlpha(Alpha * Math.Clamp(2 * part - delay, 0, 1)), Placing, Limb);
    }
}
