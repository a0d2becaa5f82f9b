namespace Tembra.Engine.Drawing;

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

    public override Bounds LocalBounds => Sprite?.Bounds.Transformed(Flip) ?? default;

    protected internal override Bounds? Reach => Bounds;

    protected internal override int BorrowedLook => Sprite?.Look ?? 0;

    private Matrix3x2 Flip => Matrix3x2.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1);

    public override void Draw(DrawContext context)
    {
        if (Sprite is not null)
            context.DrawSprite(Sprite, Color, Flip);
    }
}
