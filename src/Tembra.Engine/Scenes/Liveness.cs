using System.Diagnostics.CodeAnalysis;

namespace Tembra.Engine.Scenes;

/// <summary>
/// The one way to ask whether something is there: <c>?.</c> and <c>is null</c> miss what was destroyed.
/// </summary>
public static class Liveness
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };
}
