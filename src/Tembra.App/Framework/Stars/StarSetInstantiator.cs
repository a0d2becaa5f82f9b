using Tembra.App.Avatars;

namespace Tembra.App.Framework.Stars;

/// <summary>Makes the star set when its scene starts, and announces it.</summary>
public sealed class StarSetInstantiator : Component
{
    /// <summary>Builds the star set under the given object.</summary>
    public required Action<SceneObject> starSet;

    /// <summary>Carries whether the scene has an avatar, which then opens the wipe itself.</summary>
    public static event Action<bool>? StarSetInstantiatedDelegate;

    protected override void OnStart()
    {
        starSet(Owner);
        bool hasAvatar = World.Find<LoadSpriteLibrary>() is not null;
        Log.Info(hasAvatar ? "LOG:: Avatar is present inside the game." : "LOG:: Avatar is not present in the game.");
        StarSetInstantiatedDelegate?.Invoke(hasAvatar);
    }
}
