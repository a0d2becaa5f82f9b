namespace Tembra.Games.Sets.Marking;

/// <summary>
/// Of things that a tap chooses, a child may as well ring, underline or stroke the one that she means, or slide to it.
/// </summary>
/// <param name="mark">Told what alone has been ringed or underlined.</param>
/// <param name="stroke">Told on what the finger has ended, or what alone it has crossed.</param>
public sealed class DrawnChoice(SceneObject[] things, Action<SceneObject> mark, Action<SceneObject> stroke) : Component
{
    private readonly DrawnLine line = new();

    protected override void OnUpdate()
    {
        line.Follow();
        if (!Pointer.WentUp || Pointer.IsDown || !line.IsDrawn)
            return;
        if (Find(line.IsAround) is not [] and var ringed)
            Tell(mark, ringed);
        else if (Find(IsUnderFinger) is [var reached])
            stroke(reached);
        else if (Find(line.Crosses) is not [] and var crossed)
            Tell(stroke, crossed);
        else
            Tell(mark, Find(line.Underlines));
    }

    private SceneObject[] Find(Predicate<SceneObject> isMeant) => Array.FindAll(things, isMeant);

    private static bool IsUnderFinger(SceneObject thing) => thing.Get<HitArea>()?.Contains(Pointer.Position) == true;

    private static void Tell(Action<SceneObject> choose, SceneObject[] meant)
    {
        if (meant is [var thing])
            choose(thing);
    }
}
