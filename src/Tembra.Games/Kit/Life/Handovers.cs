namespace Tembra.Games.Kit.Life;

/// <summary>
/// What a child puts somewhere is often shown by another picture from then on, in its own place and size. It is seen to
/// slip there from where the child has let go.
/// </summary>
internal sealed class Handovers : Component
{
    /// <summary>After letting go, in which the other picture comes.</summary>
    private const double Attention = 0.8;

    /// <summary>Between the two the stage may be bare for a frame or two.</summary>
    private const double Gap = 0.1;
    private const float Seen = 0.6f;

    /// <summary>In units. What comes farther away is another thing of the kind, such as the next one of a pile.</summary>
    private const float Reach = 3.4f;

    /// <summary>In units, and more than anything flies in a frame.</summary>
    private const float Jump = 1.7f;

    private readonly List<Look> gone = [];
    private Dictionary<SpriteRenderer, Look> seen = [];
    private SceneObject? carried;
    private double letGo;

    protected override void OnLateUpdate()
    {
        var held = Pointer.IsCarrying ? Pointer.Target ?? Pointer.TakenByKey : null;
        if (held is not null)
            (carried, letGo) = (held, Clock.Time);
        if (carried is null)
            return;
        var before = seen;
        seen = LookAround();
        HandOver(before, isHeld: held is not null);
        if (Clock.Time <= letGo + Attention)
            return;
        carried = null;
        seen = [];
        gone.Clear();
    }

    private void HandOver(Dictionary<SpriteRenderer, Look> before, bool isHeld)
    {
        gone.RemoveAll(look => Clock.Time > look.Time + Gap);
        foreach (var (picture, look) in before)
            if (picture.Owner.IsWithin(carried!))
                if (!seen.TryGetValue(picture, out var next) || !(isHeld || look.IsNear(next, Jump)))
                    gone.Add(look);
        if (gone.Count == 0)
            return;
        var come = seen
            .Values.Where(look => !before.ContainsKey(look.Picture) && look.Thing.Pose == Pose.Rest)
            .ToList();
        gone.RemoveAll(last =>
        {
            var next = come.Where(look => look.Name == last.Name && look.IsNear(last, Reach)).MinBy(last.DistanceTo);
            next?.Thing.Play(Motions.From(last.Box.Center - next.Box.Center, last.Box.Width / next.Box.Width));
            return next is not null;
        });
    }

    private Dictionary<SpriteRenderer, Look> LookAround() =>
        Owner
            .GetAllInChildren<SpriteRenderer>()
            .Where(picture => picture is { IsLive: true, Sprite: not null })
            .Where(picture => picture.Alpha * picture.Owner.WorldOpacity > Seen)
            .ToDictionary(
                picture => picture,
                picture => new Look(picture, picture.Sprite!.Name, picture.Bounds, Clock.Time)
            );

    private sealed record Look(SpriteRenderer Picture, string Name, Bounds Box, double Time)
    {
        public SceneObject Thing => Picture.Owner;

        public float DistanceTo(Look other) => Vector2.Distance(Box.Center, other.Box.Center);

        public bool IsNear(Look other, float reach) => DistanceTo(other) < reach;
    }
}
