/*
 * Numbers the hooks and finds by reflection which of them a component class overrides. HookSet.Of
 * scans a class when it is first asked for and keeps the answer for later components of that
 * class, so Has costs one bit test. Each number is a bit position here and, for the frame hooks,
 * an index in SceneGraph as well.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Tembra.Engine.Scenes;

internal enum Hook
{
    Update,
    LateUpdate,
    FixedUpdate,
    Play,
    Animate,
    Create,
    Enable,
    Start,
    Disable,
    Destroy,
    Press,
    Drag,
    Tap,
    Release,
    Cancel,
    OverlapBegin,
    Overlap,
    OverlapEnd,
}

/// <summary>Which hooks a component's class overrides, so that a frame visits only those that do something.</summary>
internal readonly struct HookSet
{
    /// <summary>The hooks that run every frame come first in <see cref="Hook"/>.</summary>
    public const int FrameHooks = (int)Hook.Animate + 1;

    private static readonly ConcurrentDictionary<Type, HookSet> Known = new();

    private readonly int bits;

    private HookSet(Type type)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        // Stops short of Component, whose own virtual methods would count as overrides. An OnTap
        // override gives Tap, number 12, and so sets the bit worth 4096.
        for (var level = type; level != typeof(Component); level = level.BaseType!)
            foreach (var method in level.GetMethods(Own))
                if (
                    method.IsVirtual
                    && method.Name.StartsWith("On", StringComparison.Ordinal)
                    && Enum.TryParse<Hook>(method.Name[2..], out var hook)
                )
                    bits |= 1 << (int)hook;
    }

    public bool HearsOverlaps => Has(Hook.OverlapBegin) || Has(Hook.Overlap) || Has(Hook.OverlapEnd);

    public static HookSet Of(Type type) => Known.GetOrAdd(type, static type => new HookSet(type));

    public bool Has(Hook hook) => (bits & (1 << (int)hook)) != 0;
}
