using Tembra.App.Avatars;

namespace Tembra.Games.Kit.Life;

/// <summary>
/// Whoever has a face turns it to what the child carries, or else to what has just come, or set out by itself, such as an
/// answer on its way to its place.
/// </summary>
internal sealed class Onlookers : Component
{
    private List<Rig> faces = [];
    private SceneObject? traveller;
    private Vector2 place;
    private double until;

    /// <summary>Shows them something for so many seconds. If it has gone by then, they go on looking where it was.</summary>
    public static void Watch(SceneObject traveller, double seconds)
    {
        if (World.Find<Onlookers>() is { } all)
            (all.traveller, all.until) = (traveller, Clock.Time + seconds);
    }

    // From the side, the child's figure already looks ahead.
    protected override void OnStart() =>
        faces = World.FindAll<Rig>(includeInactive: true).FindAll(rig => rig.Owner.Name != AvatarRig.SideName);

    protected override void OnLateUpdate()
    {
        if (traveller.IsAlive())
            place = traveller.GetInChildren<SpriteRenderer>()?.Bounds.Center ?? traveller.Position;
        Vector2? seen =
            Pointer.IsCarrying ? Pointer.TakenByKey?.Position ?? Pointer.Position
            : Clock.Time < until ? place
            : null;
        foreach (var face in faces)
            if (face.IsLive && face.Owner != traveller)
                face.LookAt(seen);
    }
}
