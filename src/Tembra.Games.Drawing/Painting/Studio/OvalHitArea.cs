namespace Tembra.Games.Drawing.Painting.Studio;

/// <summary>Takes presses only within the ellipse that fills its object's picture.</summary>
public class OvalHitArea : HitArea
{
    public override Bounds LocalBounds => Owner.GetInChildren<SpriteRenderer>()!.LocalBounds;

    protected override bool ContainsLocal(Vector2 point) =>
        ((point - LocalBounds.Center) / (LocalBounds.Size / 2)).LengthSquared() <= 1;
}
