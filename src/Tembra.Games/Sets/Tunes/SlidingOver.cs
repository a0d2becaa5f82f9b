using Tembra.Games.Kit.Moves;

namespace Tembra.Games.Sets.Tunes;

/// <summary>
/// The key of an instrument. A finger that slides on from it plays each key that it comes to, and so pulls none elsewhere.
/// So does one that has come down beside the keys. As long as it comes to no other, it has played the key once.
/// </summary>
public sealed class SlidingOver : Component
{
    /// <summary>The last key that the finger has slid over since it came down.</summary>
    private SceneObject? played;

    /// <summary>The finger may go on from the key that it plays now.</summary>
    public static bool IsUnderWay => Pointer.IsDown && !Pointer.IsTap && !Pointer.WentUp;

    private static SceneObject? KeyUnderFinger =>
        Pointer.ObjectAt(Pointer.StagePosition) is { } thing && thing.Get<SlidingOver>() is not null ? thing : null;

    protected override void OnEnable() => Pointer.Moved += Meet;

    protected override void OnDisable() => Pointer.Moved -= Meet;

    protected override void OnStart()
    {
        Owner.Require<PulledAnswer>().Enabled = false;
        var key = Owner.Require<InteractionManager>();
        var isMeant = key.IsMeant;
        // Other rules take the end of her line for a tap, too.
        key.IsMeant = tapped => played is null && isMeant(tapped);
    }

    protected override void OnPress() => played = null;

    protected override void OnDrag()
    {
        var reached = KeyUnderFinger;
        // The first key sounds as the finger leaves it, for until then it might only be tapped.
        if (Pointer.IsTap || (played is null && reached == Owner))
            return;
        if (played is null)
            Play(Owner);
        if (reached is not null && reached != played)
            Play(reached);
    }

    protected override void OnRelease()
    {
        if (played is not null)
            World.Find<HelpingHand>()?.Forgive();
    }

    protected override void OnLateUpdate()
    {
        if (!Pointer.IsDown)
            played = null;
    }

    private void Meet()
    {
        if (!Pointer.IsDown || Pointer.IsTap || Pointer.Target is not null || KeyUnderFinger is not { } reached)
            return;
        if (reached == Owner && played != Owner)
            Play(Owner);
        played = reached;
    }

    private void Play(SceneObject key)
    {
        played = key;
        key.Require<InteractionManager>().Tap();
    }
}
