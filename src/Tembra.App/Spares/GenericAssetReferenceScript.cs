/*
 * When its object is created, this starts one load for each entry and puts the resulting asset on
 * the component that the entry's kind selects. Load awaits the content, records its handle, makes
 * the asset and passes it to Assign, which leaves the button states to AssignButtonSprite. The
 * handles gather in one list, which OnDestroy disposes, so content stays loaded as long as the
 * object lives.
 */
using Tembra.App.Content.Delivery;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;
using Kind = Tembra.App.Spares.AssetsComponetToRefer;

namespace Tembra.App.Spares;

/// <summary>
/// Loads its object's assets from downloadable content, and holds them until the object is destroyed.
/// </summary>
public sealed class GenericAssetReferenceScript : Component
{
    public required IReadOnlyList<AssetReferenceClass> assetReferenceClasses;

    private readonly List<LoadedContent> asyncOperationHandleList = [];

    protected override void OnCreate() => ReferenceLoader();

    protected override void OnDestroy() => asyncOperationHandleList.ForEach(content => content.Dispose());

    private static string LabelOf(Kind kind) =>
        kind switch
        {
            Kind.Image => "sprite for image",
            Kind.Texture => "raw image",
            Kind.Spriterenderer => nameof(SpriteRenderer),
            Kind.TextFont_UI => nameof(Font),
            Kind.AudioSource => nameof(AudioClip),
            Kind.AnimatorController => nameof(AnimationSet),
            Kind.TimelineDirector => nameof(Track),
            Kind.ButtonHighlightedSprite => "button highlighted sprite",
            Kind.ButtonPressedSprite => "button pressed sprite",
            Kind.ButtonSelectedSprite => "button selected sprite",
            Kind.ButtonDisabledSprite => "button disabled sprite",
            _ => "Character Library Asset",
        };

    /// <summary>
    /// The loads belong to no object, so that one which ends after the object has gone can still be released.
    /// </summary>
    private void ReferenceLoader()
    {
        // Each entry has its own routine, so one that fails to assign does not stop the others.
        foreach (var entry in assetReferenceClasses)
            Routine.Start(() => Load(entry));
    }

    private async Task Load(AssetReferenceClass entry)
    {
        var content = await ContentSystem.Current.Load(entry.assetReferenceObject.Key);
        // The object may be destroyed during the await. OnDestroy has then already gone through
        // the list, so the content must be released here rather than added.
        if (!this.IsAlive())
        {
            content?.Dispose();
            return;
        }

        var kind = entry.assetsComponentToRefer;
        try
        {
            if (content is not null)
            {
                // The handle is recorded before the asset is made, so it is released with the
                // object even if Make or Assign throws.
                asyncOperationHandleList.Add(content);
                if (entry.assetReferenceObject.Make() is { } asset)
                    Assign(kind, asset);
            }
            // This stands outside the null check so that an image whose content did not load is
            // enabled too.
            if (kind == Kind.Image && entry.shouldActivateAfterAssetIsLoaded)
                Get<Image>()?.Enabled = true;
        }
        catch (Exception error)
        {
            AppLogs.Error($"Error while assigning {LabelOf(kind)}: {error.Message}");
        }
    }

    private void Assign(Kind kind, object asset)
    {
        // Each case casts to the type its kind needs. An asset of the wrong type throws, and Load
        // logs that under the kind's label.
        switch (kind)
        {
            case Kind.Image or Kind.Texture:
                Owner.Require<Image>().Sprite = (Sprite)asset;
                break;
            case Kind.Spriterenderer:
                Owner.Require<SpriteRenderer>().Sprite = (Sprite)asset;
                break;
            case Kind.TextFont_UI:
                var label = Owner.Require<Label>();
                label.Style = label.Style with { Font = (Font)asset };
                break;
            case Kind.AudioSource:
                Owner.Require<AudioSource>().Clip = (AudioClip)asset;
                break;
            case Kind.AnimatorController:
                Owner.Require<Animator>().States = (AnimationSet)asset;
                break;
            case Kind.TimelineDirector:
                var player = Owner.Require<TimelinePlayer>();
                foreach (var track in (IEnumerable<Track>)asset)
                    player.Add(track);
                // The rebuild comes once, after the whole set of tracks has been added.
                player.Rebuild();
                break;
            case Kind.Character_Library:
                Owner.Require<SpriteResolver>().Library = (SpriteLibrary)asset;
                break;
            default:
                // Only the four button kinds get here, as every other kind has its own case above.
                AssignButtonSprite(kind, (Sprite)asset);
                break;
        }
    }

    private void AssignButtonSprite(Kind kind, Sprite sprite)
    {
        // An existing ButtonSprites is reused, so entries for different states fill one component.
        // States that get no sprite keep the normal picture.
        var states = Get<ButtonSprites>() ?? Owner.Require<Button>().Owner.Add(new ButtonSprites());
        _ = kind switch
        {
            Kind.ButtonHighlightedSprite => states.highlighted = sprite,
            Kind.ButtonPressedSprite => states.pressed = sprite,
            Kind.ButtonSelectedSprite => states.selected = sprite,
            _ => states.disabled = sprite,
        };
    }
}
