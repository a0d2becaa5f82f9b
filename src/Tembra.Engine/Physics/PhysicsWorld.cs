/*
 * Advances the bodies, then compares this step's overlapping pairs with the last step's to send
 * begin, continue and end hooks. Track keeps the collider list that Step scans. A pair is
 * directed: it is recorded for a collider whose owner listens, so two listeners that touch give
 * two pairs.
 */
namespace Tembra.Engine.Physics;

/// <summary>Each fixed step, moves the rigid bodies and tells objects that listen what they overlap.</summary>
internal sealed class PhysicsWorld
{
    private readonly List<Collider> colliders = [];
    private List<(Collider Own, Collider Other)> touching = [];
    private List<(Collider Own, Collider Other)> before = [];
    private Dynamics? dynamics;

    /// <summary>Made for the first rigid body, so that a scene without any pays nothing.</summary>
    public Dynamics Dynamics => dynamics ??= new Dynamics();

    public void Track(Collider collider)
    {
        if (collider.IsLive)
            colliders.Add(collider);
        else
            colliders.Remove(collider);
    }

    public void Step(float seconds)
    {
        dynamics?.Step(seconds, colliders);

        (before, touching) = (touching, before);
        // After the swap this list holds the pairs of two steps ago, so it must be emptied before
        // the scan refills it.
        touching.Clear();
        foreach (var own in colliders)
            if (Listens(own.Owner))
                foreach (var other in colliders)
                    if (other.Owner != own.Owner && (own.IsTouching(other) || dynamics?.InContact(own, other) == true))
                        touching.Add((own, other));

        // Hooks run only after the scan, so one that leads to Track does not change the collider
        // list while it is being enumerated.
        foreach (var pair in before)
            if (!touching.Contains(pair))
                Report(pair, Hook.OverlapEnd);
        foreach (var pair in touching)
            Report(pair, before.Contains(pair) ? Hook.Overlap : Hook.OverlapBegin);
    }

    private static bool Listens(SceneObject thing)
    {
        for (var i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i].Hooks.HearsOverlaps)
                return true;
        return false;
    }

    private static void Report((Collider Own, Collider Other) pair, Hook hook)
    {
        // An earlier hook in the same step may have ended either collider. Only the end of an
        // overlap is still reported then.
        if (hook == Hook.OverlapEnd || (pair.Own.IsLive && pair.Other.IsLive))
            pair.Own.Owner.Send(hook, pair.Other);
    }
}
