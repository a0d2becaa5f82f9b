namespace Tembra.Games.Mechanics;

/// <summary>How the things of a number sentence wait unseen for their turn, and then draw the child's eye.</summary>
public static class Beckoning
{
    private const string Rest = "Old";

    private static readonly AnimationClip Throb = new AnimationClip("Pulse", 0.6f, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.3f, 1.1f),
        (0.6f, 1)
    );

    public static SceneObject CanPulse(this SceneObject thing) =>
        thing.Add(new Animator { States = new AnimationSet().With(Throb).OnTrigger(Rest, null) }).Owner;

    public static void Pulse(this SceneObject thing, bool isOn) =>
        thing.Require<Animator>().SetTrigger(isOn ? Throb.Name : Rest);
}
