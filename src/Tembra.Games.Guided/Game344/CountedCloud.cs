namespace Tembra.Games.Guided.Game344;

/// <summary>
/// The host asks the child to point at each cloud, and she does so at once. So the clouds answer her finger while he still
/// speaks, too.
/// </summary>
public sealed class CountedCloud(IGameCourse course) : Component
{
    protected override void OnUpdate()
    {
        if (Pointer.WentDown && !course.AwaitsAnswer && Owner.Picture().Bounds.Contains(Pointer.Position))
            PointedAt.Answer();
    }
}
