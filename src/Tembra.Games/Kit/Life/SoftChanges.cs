namespace Tembra.Games.Kit.Life;

/// <summary>
/// For as long as it watches, nothing large comes, goes or changes places from one frame to the next: it is seen to
/// fade. For all else than the eye, it has changed at once.
/// </summary>
internal sealed class SoftChanges : Component
{
    private const float FadeTime = 0.25f;

    /// <summary>In square units. Nobody notices less.</summary>
    private const float Noticeable = 0.6f;

    /// <summary>What fades by itself never changes by as much in a frame.</summary>
    private const float Sudden = 0.5f;

    /// <summary>In units, and more than anything flies in a frame.</summary>
    private const float Jump = 1.2f;

    /// <summary>Whoever breathes is hardly smaller than this.</summary>
    private const float Grown = 0.95f;

    private readonly HashSet<SpriteRenderer> small = [];
    private Dictionary<SpriteRenderer, Afterimage> seen = [];
    private double end;

    public SoftChanges() => Enabled = false;

    public void Watch(double seconds)
    {
        if (!Enabled)
            (seen, Enabled) = (Look(), true);
        end = Clock.Time + seconds;
    }

    protected override void OnLateUpdate()
    {
        // What grows or shrinks past the least size to be noticed neither comes nor goes.
        SpriteRenderer[] grown = [.. small];
        var (before, now) = (seen, Look());
        foreach (var (picture, look) in before)
            if (look.Opacity > Sudden && !small.Contains(picture))
                if (!now.TryGetValue(picture, out var next) || HasChanged(look, next))
                    look.FadeAway(next is not null && IsRewritten(look, next) ? FadeTime / 2 : FadeTime);
        foreach (var (picture, look) in now)
            if (look.Opacity > Sudden && !grown.Contains(picture))
                if (!before.TryGetValue(picture, out var last) || HasJumped(last, look) || IsRewritten(last, look))
                    if (!PopsIn(picture.Owner))
                        picture.Owner.FadeIn(FadeTime);
        seen = now;
        if (Clock.Time >= end)
            (seen, Enabled) = ([], false);
    }

    private static bool HasJumped(Afterimage last, Afterimage next) =>
        Vector2.Distance(last.Position, next.Position) > Jump;

    /// <summary>Two letters in one place could be read as neither, so the old one goes first.</summary>
    private static bool IsRewritten(Afterimage last, Afterimage next) => Lettering.Differs(last.Sprite, next.Sprite);

    private static bool HasChanged(Afterimage last, Afterimage next) =>
        last.Sprite != next.Sprite || HasJumped(last, next);

    /// <summary>What grows or fades as it comes, or is within something that does, comes softly enough.</summary>
    private bool PopsIn(SceneObject thing) =>
        thing != Owner && (thing.Pose is not { Opacity: 1, Stretch.X: > Grown } || PopsIn(thing.Parent!));

    private Dictionary<SpriteRenderer, Afterimage> Look()
    {
        var looks = new Dictionary<SpriteRenderer, Afterimage>();
        small.Clear();
        foreach (var picture in Owner.GetAllInChildren<SpriteRenderer>())
            if (picture.Bounds is var box && Screen.Bounds.Overlaps(box) && Afterimage.Of(picture) is { } look)
                if (box.Width * box.Height > Noticeable)
                    looks.Add(picture, look);
                else
                    small.Add(picture);
        return looks;
    }
}
