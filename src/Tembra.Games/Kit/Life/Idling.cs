namespace Tembra.Games.Kit.Life;

/// <summary>Resting motions whose pace is left to chance, so that neighbours never move in step.</summary>
public static class Idling
{
    private const string IdleSpeed = "IdleSpeed";

    public static Animator Idles(this SceneObject thing, AnimationClip clip) =>
        thing.Add(new Animator { States = new AnimationSet(clip).PacedBy(IdleSpeed, clip) });

    /// <param name="spread">How far the pace may lie to either side of the clip's own.</param>
    public static void VaryIdleSpeed(this Animator animator, float spread = 0.5f) =>
        animator.SetFloat(IdleSpeed, Chance.Range(1 - spread, 1 + spread));
}
