using Tembra.Art.Characters;
using Tembra.Art.Children;

namespace Tembra.App.Avatars;

/// <summary>Dresses one avatar rig in a look, and makes it blink.</summary>
public sealed class AvatarCustomization : Component
{
    private const float LeastOpenTime = 1;
    private const float MostOpenTime = 5;
    private const double BlinkTime = 0.2;

    /// <summary>The look shown.</summary>
    public required AvatarDataObject avatarDataObj;

    /// <summary>A look for this rig alone, in place of the playing child's.</summary>
    public AvatarDataObject? custom_AvatarDataObj;

    public bool shouldUpdateAvatarOnEnable = true;

    private Dictionary<string, SpriteResolver>? parts;
    private Outfit? shown;
    private bool isBlinking;

    /// <summary>Raised whenever any rig has put on a look.</summary>
    public static event Action? AvatarUpdatedDelegate;

    public required ChildView View { get; init; }

    public Rig Rig => Owner.Require<Rig>();

    public Animator Animator => Rig.Animator;

    /// <summary>For lip sync. Its first label is the closed mouth.</summary>
    public SpriteResolver Mouth => Part(ChildLayers.Mouth);

    public SpriteResolver avatarEye => Part(ChildLayers.Eyes);

    public SpriteResolver avatarHairStyleMain => Part(ChildLayers.Hair);

    /// <summary>The piece of the rig that shows a layer.</summary>
    public SpriteResolver Part(ChildLayer layer) =>
        (
            parts ??= Owner
                .GetAllInChildren<SpriteResolver>(includeInactive: true)
                .DistinctBy(part => part.Category)
                .ToDictionary(part => part.Category)
        )[layer.Category];

    public void UpdateAvatar() => Show(avatarDataObj.ToOutfit(shown));

    /// <summary>Shows a hat on this rig without changing the look.</summary>
    public void PreviewHat(int hairdo) => Show(avatarDataObj.ToOutfit(shown).WithHat(hairdo));

    public void SetShouldUpdateAvatarOnEnable(bool shouldUpdate) => shouldUpdateAvatarOnEnable = shouldUpdate;

    public void EyesOpen()
    {
        isBlinking = false;
        After(Chance.Range(LeastOpenTime, MostOpenTime), CloseEye);
    }

    public void CloseEye()
    {
        isBlinking = true;
        After(BlinkTime, EyesOpen);
    }

    protected override void OnEnable()
    {
        if (dataController is { explore_game_mode: false })
            avatarDataObj = custom_AvatarDataObj ?? AvatarDataObject.AvatarData2;
        if (shouldUpdateAvatarOnEnable || shown is null)
            UpdateAvatar();
        EyesOpen();
    }

    protected override void OnDisable() => CancelCalls();

    protected override void OnUpdate()
    {
        var eyes =
            ChildMoves.IsJoyful(Animator.CurrentState) ? ChildLayers.EyesHappy
            : isBlinking ? ChildLayers.EyesClosed
            : ChildLayers.EyesOpen;
        if (avatarEye.Label != eyes)
            avatarEye.Label = eyes;
    }

    protected override void OnCloned() => parts = null;

    private void Show(Outfit outfit)
    {
        shown = outfit;
        foreach (var layer in ChildLayers.Of(View))
        {
            var part = Part(layer);
            part.Label = layer.LabelFor?.Invoke(shown) ?? part.Label;
            part.Owner.Require<SpriteRenderer>().Color = layer.Tint(shown);
        }
        AvatarUpdatedDelegate?.Invoke();
    }
}
