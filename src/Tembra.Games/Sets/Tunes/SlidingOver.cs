using Tembra.Games.Kit.Moves;

namespace Tembra.Games.Sets.Tunes;

/// <summary>
/// The key of an instrument. A finger that slides on from it plays each key that it comes to, and so pulls none elsewhere.
/// </summary>
public sealed class SlidingOver : Component
{
    /// <summary>The key that the finger is on, if it is not between two.</summary>
    private SceneObject? current;

    private bool hasSlid;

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

    protected override void OnRelease()
    {
        if (hasSlid)
            World.Find<HelpingHand>()?.Forgive();
    }

    private static void Play(SceneObject? key)
    {
        if (key?.Get<SlidingOver>() is not null)
            key.Require<InteractionManager>().Tap();
    }
}
