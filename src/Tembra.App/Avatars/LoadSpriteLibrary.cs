using Tembra.Art.Children;

namespace Tembra.App.Avatars;

/// <summary>
/// Holds the avatars' sprite libraries, and uncovers a game's scene once its first avatar stands dressed.
/// </summary>
public sealed class LoadSpriteLibrary : Component
{
    /// <summary>Whether an avatar of this scene has opened the wipe.</summary>
    public static bool isCircleWipeOutAnimCompleted;

    private static readonly Lazy<SpriteLibrary> Front = new(() => ChildLayers.CreateLibrary(ChildView.Front));
    private static readonly Lazy<SpriteLibrary> Side = new(() => ChildLayers.CreateLibrary(ChildView.Side));

    /// <summary>
    /// A library is drawn by code, a sprite at a time as each is first shown, so there is nothing to wait for.
    /// </summary>
    public static SpriteLibrary LibraryOf(ChildView view) => (view == ChildView.Side ? Side : Front).Value;

    protected override void OnCreate() => Run(Uncover);

    protected override void OnDestroy() => isCircleWipeOutAnimCompleted = false;

    private static async Task Uncover()
    {
        await Wait.NextFrame;
        if (isCircleWipeOutAnimCompleted)
            return;
        isCircleWipeOutAnimCompleted = true;
        World.Find<StarProgressionManager>()?.StartCircleWipeOutAnimation();
    }
}
