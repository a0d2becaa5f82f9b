namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// What a press on a style or a colour does to the look during one visit. Pressing what is worn takes it off.
/// </summary>
public sealed class DressingChoices
{
    private readonly MasterAvatarCollection catalogue;
    private readonly AvatarDataObject defaultAvatarDataObj = AvatarDataObject.Default();

    /// <summary>Which of a hair style's colours was chosen. It is kept from one style to the next.</summary>
    private int currSubStyleIdx;

    /// <summary>What comes back when a hat is taken off.</summary>
    private MasterAvatarStyle? previousHairStyle;

    public DressingChoices(MasterAvatarCollection catalogue, AvatarDataObject look)
    {
        (this.catalogue, Look) = (catalogue, look);
        InteractableFacePanel(WornHair is not { blocked_master_avatar_item_id.Length: > 0 });
    }

    public AvatarDataObject Look { get; }

    public bool LockedFacePanel { get; private set; }

    /// <summary>The colours that the worn hair comes in; none under a hat.</summary>
    public IReadOnlyList<MasterAvatarSubStyle> HairColours => WornHair?.masterAvatarSubStyle ?? [];

    private MasterAvatarStyle? WornHair => catalogue.Styles(AvatarCategory.Hair).FirstOrDefault(Look.Wears);

    public void Choose(MasterAvatarStyle style)
    {
        if (style.Category != AvatarCategory.Hair)
            Look.SetAvatarObj(DeselectItem(style, Look.Wears(style)));
        else if (style.masterAvatarSubStyle.Count > 0)
            WearHair(DeselectItem(style, Look.Wears(style) && IsWorn(ColourOf(style))));
        else if (Look.Wears(style))
            DeselectHairAccessories(style);
        else
            WearHat(style);
    }

    /// <summary>The worn colour, pressed again, gives way to the first.</summary>
    public void OnAvatarSubStyle_OnClick(int position)
    {
        if (WornHair is not { } hair || position >= HairColours.Count)
            return;
        currSubStyleIdx = IsWorn(HairColours[position]) ? 0 : position;
        Look.SetAvatarObj(hair, ColourOf(hair));
    }

    public bool IsWorn(MasterAvatarSubStyle? colour) => colour?.main_color == Look.AvatarHairMainColor;

    private MasterAvatarStyle DeselectItem(MasterAvatarStyle pressed, bool isWorn) =>
        isWorn ? DefaultOf(pressed) : pressed;

    private void DeselectHairAccessories(MasterAvatarStyle hat) => WearHair(previousHairStyle ?? DefaultOf(hat));

    private void WearHair(MasterAvatarStyle hair)
    {
        previousHairStyle = hair;
        Look.SetAvatarObj(hair, ColourOf(hair));
        InteractableFacePanel(true);
    }

    private void WearHat(MasterAvatarStyle hat)
    {
        Look.SetAvatarObj(hat);
        InteractableFacePanel(hat.blocked_master_avatar_item_id.Length == 0);
    }

    private void InteractableFacePanel(bool interactable)
    {
        LockedFacePanel = !interactable;
        if (LockedFacePanel)
            Look.AvatarGlasses = defaultAvatarDataObj.AvatarGlasses;
    }

    private MasterAvatarSubStyle? ColourOf(MasterAvatarStyle hair) =>
        hair.masterAvatarSubStyle.ElementAtOrDefault(currSubStyleIdx) ?? hair.masterAvatarSubStyle.FirstOrDefault();

    private MasterAvatarStyle DefaultOf(MasterAvatarStyle style) =>
        catalogue.Styles(style.Category).FirstOrDefault(defaultAvatarDataObj.Wears) ?? style;
}
