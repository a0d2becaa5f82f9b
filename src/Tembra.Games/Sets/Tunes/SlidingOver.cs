using Tembra.Games.Kit.Moves;

namespace Tembra.Games.Sets.Tunes;

/// <summary>
/// The key of an instrument. A finger that slides on from it plays each key that it comes to, and so pulls none elsewhere.
/// So does one that has come down beside the keys.
/// </summary>
public sealed class SlidingOver : Component
{
    /// <summary>The key that the finger is on, if it is not between two.</summary>
    private SceneObject? current;

    private bool hasSlid;

    /// <summary>A finger that came down beside the keys has reached this one.</summary>
    private bool isReached;

    /// <summary>The finger may go on from the key that it plays now.</summary>
    public static bool IsUnderWay => Pointer.IsDown && !Pointer.IsTap && !Pointer.WentUp;

    protected override void OnEnable() => Pointer.Moved += Meet;

    protected override void OnDisable() => Pointer.Moved -= Meet;

    protected override void OnStart() => Owner.Require<PulledAnswer>().Enabled = false;

    protected override void OnPress() => (current, hasSlid) = (Owner, false);

    protected override void OnDrag()
    {
        var reached = Pointer.ObjectAt(Pointer.StagePosition);
        if (Pointer.IsTap || current == reached)
            return;
        // The first key sounds as the finger leaves it, for until then it might only be tapped.
        if (current == Owner)
            Play(Owner);
        if (reached != Owner)
            Play(reached);
        (current, hasSlid) = (reached, true);
    }

    protected override void OnUpdate() => isReached &= !Pointer.WentUp;

    protected override void OnRelease()
    {
        if (hasSlid)
            World.Find<HelpingHand>()?.Forgive();
    }

    private void Meet()
    {
        if (!Pointer.IsDown || Pointer.IsTap || Pointer.Target is not null)
            return;
        var wasReached = isReached;
        isReached = Pointer.ObjectAt(Pointer.StagePosition) == Owner;
        if (isReached && !wasReached)
            Play(Owner);
    }

    private static void Play(SceneObject? key)
    {
        if (key?.Get<SlidingOver>() is not null)
            key.Require<InteractionManager>().Tap();
    }
}
