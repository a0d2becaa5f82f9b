namespace Tembra.Games.Kit.Showing;

/// <summary>
/// Lies behind a picture that may rest faded, such as a wrong answer or the green button, so that it then looks solid
/// and pale over any scenery, and already does as it pales. While the picture comes or goes, it does so alone.
/// Whoever has eyes would look like a ghost that way, and so stays whole, in a light haze, as if having stepped back.
/// </summary>
internal sealed class PalePlate : Renderer
{
    private const float SettlingTime = 0.15f;
    private const float Thickness = 0.85f;
    private static readonly Color Haze = Color.Hex("#B3BED2");
    private static readonly Color Dusk = Color.Hex("#6A66A6");

    private Sprite? shape;
    private Sprite? outlined;
    private bool isAlive;
    private float lastAlpha;

    /// <summary>The opacity at which the picture last came to rest.</summary>
    private float rest = 1;
    private float solidity;

    /// <summary>If given, the plate is there only until this holds.</summary>
    public Func<bool>? IsInTheWay { get; set; }

    /// <summary>If given, the plate is dusky wherever it is dark there, and does not outshine the right answer.</summary>
    public Setting? Setting { get; set; }

    public override Bounds LocalBounds => Picture.LocalBounds;

    protected override Bounds? Reach => Bounds;

    protected override int BorrowedLook => HashCode.Combine(Picture.Alpha, Picture.Sprite, Picture.FlipX);

    private SpriteRenderer Picture => Owner.Picture();

    /// <summary>The ground of the moon is bright.</summary>
    private bool IsInTheDark =>
        Setting?.Name is nameof(Setting.NightSky)
        || (Setting?.Name is nameof(Setting.Moon) && !Setting.Place.Carries(Owner.Position));

    protected override void OnEnable()
    {
        lastAlpha = rest = Picture.Alpha;
        solidity = lastAlpha is > 0 and < 1 ? 1 : 0;
    }

    protected override void OnLateUpdate()
    {
        if (IsInTheWay?.Invoke() == true)
        {
            Enabled = false;
            return;
        }
        var alpha = Picture.Alpha;
        if (alpha is <= 0 or >= 1)
            Change(ref solidity, 0);
        else if (Picture.FadingTo is > 0 and < 1 and var paleness)
        {
            rest = paleness;
            Change(ref solidity, 1);
        }
        else if (alpha == lastAlpha)
        {
            rest = alpha;
            Change(ref solidity, Math.Min(1, solidity + Clock.Delta / SettlingTime));
        }
        lastAlpha = alpha;
    }

    public override void Draw(DrawContext context)
    {
        if (solidity == 0 || Picture.Sprite is not { } picture)
            return;
        if (outlined != picture)
        {
            (outlined, isAlive) = (picture, Alive.IsLiving(picture));
            shape = picture
                .Silhouette(
                    isAlive ? Haze
                    : IsInTheDark ? Dusk
                    : Palette.Paper
                )
                .WithPivot(picture.Pivot.X, picture.Pivot.Y);
        }
        var strength = solidity * Math.Min(1, Picture.Alpha / rest);
        var flip = Matrix3x2.CreateScale(Picture.FlipX ? -1 : 1, Picture.FlipY ? -1 : 1);
        if (isAlive)
            context.DrawSprite(picture, Color.White.WithAlpha(strength), flip);
        context.DrawSprite(shape!, Color.White.WithAlpha(strength * (isAlive ? Thickness : 1)), flip);
    }
}
