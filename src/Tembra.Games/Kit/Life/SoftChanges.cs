namespace Tembra.Games.Kit.Life;

/// <summary>
/// Nothing large comes, goes, changes places or turns into something else from one frame to the next: it is seen to
/// fade. For all else than the eye, it has changed at once.
/// </summary>
internal sealed class SoftChanges : Component
{
    private const double FadeTime = 0.25;

    /// <summary>In square units. Nobody notices less.</summary>
    private const float Noticeable = 0.6f;

    /// <summary>What fades by itself never changes by as much in a frame.</summary>
    private const float Sudden = 0.5f;

    /// <summary>Of what is fainter, nothing is seen yet.</summary>
    private const float Faint = 0.1f;

    /// <summary>Whoever breathes is hardly smaller than this.</summary>
    private const float Grown = 0.95f;

    private readonly List<(SpriteRenderer Picture, Afterimage Look)> leaving = [];
    private readonly List<(SpriteRenderer Picture, Sprite? From, double Start)> turning = [];
    private Dictionary<SpriteRenderer, Look> before = [];
    private Dictionary<SpriteRenderer, Look> now = [];

    protected override void OnStart() => LookAt(Owner);

    protected override void OnLateUpdate()
    {
        (before, now) = (now, before);
        now.Clear();
        LookAt(Owner);
        foreach (var (picture, last) in before)
            if (!now.TryGetValue(picture, out var next))
            {
                if (FadesAway(picture, last) && !IsBrought(picture.Owner))
                    leaving.Add((picture, last.Image));
            }
            else if (last.IsNoticed && next.HasJumpedFrom(last))
                leaving.Add((picture, last.Image));
            else if (last.IsNoticed && next.Name != last.Name && !IsCopy(picture, next))
                Turn(picture, last.Image.Sprite);
        foreach (var (picture, look) in now)
        {
            if (!look.IsNoticed || !Screen.Bounds.Contains(look.Box.Center) || PopsIn(picture.Owner))
                continue;
            var wasThere = before.TryGetValue(picture, out var last) && last.Image.Opacity > Faint;
            if (wasThere ? look.HasJumpedFrom(last) : !IsCopy(picture, look))
                Turn(picture, from: null);
        }
        LetGo();
        ShowTurning();
    }

    /// <summary>What lay in front of others of its group fades in front of them.</summary>
    private void LetGo()
    {
        if (leaving.Count == 0)
            return;
        foreach (var (_, look) in leaving.OrderBy(one => one.Picture.Order))
            look.FadeAway(FadeTime);
        leaving.Clear();
    }

    /// <summary>Whether another thing shows it now.</summary>
    private bool IsShown(Look gone)
    {
        foreach (var (picture, look) in now)
            if (look.Shows(gone) || HasTakenIn(picture, look, gone))
                return true;
        return false;
    }

    /// <summary>
    /// Whether something has just arrived there and become a part of it, as an answer does of the card that it
    /// completes. Both are then whole at once, and the rest of the card stays solid.
    /// </summary>
    private bool HasTakenIn(SpriteRenderer picture, Look look, Look gone) =>
        gone is { IsStill: false, Image.Opacity: > Sudden }
        && look.Box.Contains(gone.Box.Center)
        && (before.TryGetValue(picture, out var last) ? last.Name != look.Name : look.Name.Contains(gone.Name));

    /// <summary>
    /// What is small goes as the thing does that bears it, and so does the rim around that: it would else fade in front
    /// of what shows the thing now.
    /// </summary>
    private bool FadesAway(SpriteRenderer picture, Look last) =>
        picture.Owner.Parent?.Get<SpriteRenderer>() is { } bearer
        && (!last.IsNoticed || picture.Order < bearer.Order)
        && !now.ContainsKey(bearer)
        && before.TryGetValue(bearer, out var whole)
            ? whole.IsNoticed && !IsShown(whole)
            : last.IsNoticed && !IsShown(last);

    /// <summary>Whether it comes out of another thing that looks like it.</summary>
    private bool IsCopy(SpriteRenderer picture, Look look)
    {
        foreach (var (other, last) in before)
            if (
                (other != picture && (last.Shows(look) || (last.IsNoticed && look.Shows(last) && look.IsAt(last))))
                || (!now.ContainsKey(other) && HasTakenIn(picture, look, last))
            )
                return true;
        return false;
    }

    /// <summary>What changes again so soon moves by its pictures.</summary>
    private void Turn(SpriteRenderer picture, Sprite? from)
    {
        var isMoving = turning.RemoveAll(other => other.Picture == picture) > 0;
        picture.Turning = null;
        if (!isMoving)
            turning.Add((picture, from, Clock.RealTime));
    }

    private void ShowTurning()
    {
        for (var i = turning.Count - 1; i >= 0; i--)
        {
            var (picture, from, start) = turning[i];
            var part = (float)((Clock.RealTime - start) / FadeTime);
            picture.Turning = part < 1 ? new(from, part, IsRewritten(from, picture.Sprite)) : null;
            if (part >= 1)
                turning.RemoveAt(i);
        }
    }

    /// <summary>Two letters in one place could be read as neither, so the old one goes first.</summary>
    private static bool IsRewritten(Sprite? from, Sprite? to) =>
        from is not null && to is not null && Lettering.Differs(from, to);

    /// <summary>What grows or fades as it comes, or is within something that does, comes softly enough.</summary>
    private bool PopsIn(SceneObject thing) =>
        thing != Owner
        && (
            thing.Pose is not { Opacity: 1, Stretch.X: > Grown }
            || thing.Get<OptionArrival>() is { Brings: true }
            || PopsIn(thing.Parent!)
        );

    /// <summary>What has just been shown is out of sight once more until its turn comes.</summary>
    private static bool IsBrought(SceneObject thing) => thing.GetInParent<OptionArrival>() is { Brings: true };

    private void LookAt(SceneObject thing)
    {
        if (thing.Get<SpriteRenderer>() is { IsLive: true } picture && picture.Bounds is var box)
            if (Screen.Bounds.Overlaps(box))
            {
                var isKnown = before.TryGetValue(picture, out var last);
                var isStill = isKnown && last.Image.IsStill();
                if ((isStill ? last.Image : Afterimage.Of(picture)) is { } image)
                    now.Add(picture, new(image, box, isStill));
            }
        foreach (var child in thing.Children)
            if (child.Active)
                LookAt(child);
    }

    /// <param name="IsStill">Whether it looked the same a frame before.</param>
    private readonly record struct Look(Afterimage Image, Bounds Box, bool IsStill)
    {
        public string Name => Image.Sprite.Name;

        public bool IsNoticed => Image.Opacity > Sudden && Box.Width * Box.Height > Noticeable;

        /// <summary>What already moves only goes on, however fast.</summary>
        public bool HasJumpedFrom(Look last)
        {
            const float Far = 1.2f;
            const float Larger = 1.6f;
            return last is { IsStill: true, IsNoticed: true }
                && (
                    Vector2.Distance(last.Image.Position, Image.Position) > Far
                    || Math.Max(Box.Width / last.Box.Width, last.Box.Width / Box.Width) > Larger
                );
        }

        /// <summary>Whether it shows the same in the same place, be it on a card or with more beside it.</summary>
        public bool Shows(Look part) =>
            IsNoticed && (Name == part.Name ? IsAt(part) : Name.Contains(part.Name) && Box.Contains(part.Box.Center));

        public bool IsAt(Look other)
        {
            const float Near = 0.3f;
            return Vector2.Distance(Box.Center, other.Box.Center) < Near
                && Math.Abs(Box.Width - other.Box.Width) < Near;
        }
    }
}
