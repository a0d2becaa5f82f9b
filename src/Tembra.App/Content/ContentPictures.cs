/*
 * Loads pictures by key and puts them on images or sprite renderers. DoorIcon and ShowScreenshot
 * both go through Get, which keeps one task per key, so callers that overlap or come later share
 * one load. Load fetches the content and decodes it on a worker. A load that yields no picture is
 * forgotten, so the next request tries again.
 */
using Tembra.App.Content.Delivery;
using Tembra.Engine.UI;

namespace Tembra.App.Content;

/// <summary>Door icons and screenshots. Each is downloaded when it is first shown, and then kept for the run.</summary>
internal sealed class ContentPictures
{
    private static readonly Color Placeholder = new(0.5f, 0.5f, 0.5f, 1);

    private readonly Dictionary<string, Task<Sprite?>> loads = [];

    // A screenshot that arrives late must not cover one that was asked for after it.
    private (Image? Space, string? Name) latestScreenshot;

    /// <summary>
    /// The target may be destroyed while a picture loads, hence the check. A null picture clears
    /// the sprite and leaves the grey tint.
    /// </summary>
    public static void Show(Sprite? picture, Image? image)
    {
        if (image.IsAlive())
            (image.Sprite, image.Tint) = (picture, TintOf(picture));
    }

    public static void Show(Sprite? picture, SpriteRenderer? renderer)
    {
        if (renderer.IsAlive())
            (renderer.Sprite, renderer.Color) = (picture, TintOf(picture));
    }

    public async Task ShowScreenshot(string? name, IReadOnlySet<string> listed, Image? space, Label? text)
    {
        latestScreenshot = (space, name);
        Show(null, space);
        text?.Text = "Loading...";

        var picture = await Get(name, listed, "Unable to load the screenshot for label name : ");
        // If one space is asked for A and then B, a late A finds B recorded and leaves picture and
        // text to B's call. A request for a different space does not stop this one.
        if (latestScreenshot.Space == space && latestScreenshot.Name != name)
            return;

        Show(picture, space);
        if (text.IsAlive())
            text.Text = "";
    }

    public Task<Sprite?> DoorIcon(string key, IReadOnlySet<string> listed)
    {
        Settings.DebugLog("FetchableManager || LoadTreeHouseDoorIcon");
        return Get(key, listed, "Unable to load the treehouse door icon for label name : ");
    }

    private static Color TintOf(Sprite? picture) => picture is null ? Placeholder : Color.White;

    private static async Task<Sprite?> Load(string key)
    {
        using var content = await ContentSystem.Current.Load(key);
        var image = await Background.Run(() => content?.ReadAsset() is { } bytes ? ImageCodec.Decode(bytes) : null);
        return image is null ? null : Sprite.FromImage(key, image);
    }

    private async Task<Sprite?> Get(string? key, IReadOnlySet<string> listed, string failure)
    {
        // An unlisted key ends here, with no load and no error logged.
        if (key is null || !listed.Contains(key))
            return null;

        // The task is stored before it is awaited, so a second caller finds it while it is still
        // running.
        if (!loads.TryGetValue(key, out var load))
            load = loads[key] = Detached.Run(() => Load(key));
        if (await load is { } picture)
            return picture;

        loads.Remove(key);
        Settings.DebugLog(failure + key, isError: true);
        return null;
    }
}
