/*
 * Connects the dressing room's buttons to the look being tried on. Stock must come first: it
 * supplies the choices and the tiles, and Open does nothing until then. Open shows a category,
 * FillPage puts its tiles into the slots, and RelinkGrid fits the key navigation to the open
 * panel. A press on a tile or swatch goes through TryOn, which lets DressingChoices change the
 * look and then redraws stage, highlights and links. The id of a won reward is shared through
 * DressingRoomStateNew and cleared when that style is pressed.
 */
using Tembra.Art.Children;
using Tembra.Art.Effects;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// Runs the dressing room's panels: which category is open, which page of it shows, and what its tiles do.
/// </summary>
public sealed class DressingRoomController : Component
{
    public required DressingRoomUI uiElements;
    public required DressingRoomGrid dressingRoomGrid;
    public required DressingRoomStage stage;
    public required DressingRoomAudio audios;

    private Dictionary<AvatarCategory, SpriteListID> tileLists = [];
    /// <summary>
    /// Null until Stock. Tiles and swatches are reached through an opened panel, and Open refuses
    /// while this is null, so the later code uses it without a check.
    /// </summary>
    private DressingChoices? choices;
    private ParticleEmitter rewardSparkle = null!;

    public AvatarCategory? currentActivePanel { get; private set; }

    public int PageNumber { get; private set; }

    /// <summary>Fills the room for one visit.</summary>
    public void Stock(DressingChoices visit, Func<AvatarCategory, SpriteListID> tilesOf)
    {
        (choices, tileLists) = (visit, AvatarRecords.Categories.ToDictionary(category => category, tilesOf));
        ShowLook();
    }

    public void Open(AvatarCategory category)
    {
        PageNumber = 0;
        // A disabled button also keeps its category shut, as Glasses are under a hat that blocks
        // them. currentActivePanel then stays as it was, which HighlightRewardItem checks.
        if (choices is null || category == currentActivePanel || !uiElements.ButtonOf(category).Interactable)
            return;
        currentActivePanel = category;
        uiElements.ShowPanel(category);
        FillPage(category);
        // Comes after currentActivePanel is set, because it reads it to pick the links.
        RelinkGrid();
    }

    public void DeacticateAllPanels()
    {
        (currentActivePanel, PageNumber) = (null, 0);
        uiElements.ShowPanel(null);
        StopRewardSparkle();
        dressingRoomGrid.PanelsClosed();
    }

    /// <summary>
    /// Nothing more can be chosen: the panels close, the reward falls silent and the category bar goes.
    /// </summary>
    public void DeavtivateAllPanelsAndButtons()
    {
        DeacticateAllPanels();
        // Closing the panels stops only the particles; the looping sound belongs to the audio
        // component and is stopped here.
        audios.StopRewardSparkleSound();
        uiElements.DeactivateCategories();
    }

    /// <summary>Opens the category of the reward that was just won, and draws the eye to its tile.</summary>
    public void HighlightRewardItem(MasterAvatarStyle reward)
    {
        Open(reward.Category);
        // Open may have refused, for instance when Glasses are locked. The sparkle then goes to
        // the category's button instead of a tile.
        if (currentActivePanel == reward.Category)
        {
            // Takes the reward to be the first tile of its category, as FillPage does when it
            // looks for it.
            var prize = uiElements.SlotsOf(reward.Category)[0];
            prize.AnimateRewardItem();
            dressingRoomGrid.SetCurrentGridItem(prize);
        }
        else
            StartRewardSparkle(uiElements.ButtonOf(reward.Category));
    }

    protected override void OnCreate()
    {
        rewardSparkle = Fx.Twinkle.Create(Owner);
        uiElements.leftArrow.Clicked = OnClickPanelLeftArrow;
        uiElements.rightArrow.Clicked = OnClickPanelRightArrow;
        AddListnerToColor();
        foreach (var category in AvatarRecords.Categories)
            OpenBy(uiElements.ButtonOf(category), category);
        // The shirts and shoes on the rail are second ways into the same panels.
        OpenBy(uiElements.shirtsOnRail, AvatarCategory.Shirts);
        OpenBy(uiElements.shoesOnRail, AvatarCategory.Shoes);
    }

    private void OpenBy(Button button, AvatarCategory category) =>
        button.Clicked = () =>
        {
            audios.PlayClickSound();
            Open(category);
        };

    private void AddListnerToColor()
    {
        foreach (var (position, swatch) in uiElements.ColorSlots.Index())
            swatch.Clicked = () => OnClickColorStyle(swatch, position);
    }

    private void OnClickPanelLeftArrow() => TurnPage(-1);

    private void OnClickPanelRightArrow() => TurnPage(1);

    private void TurnPage(int step)
    {
        if (currentActivePanel is not { } category)
            return;
        audios.PlayClickSound();
        // Stays within the pages: with a last page of 2, a step right from 2 remains at 2, and a
        // step left from 0 remains at 0.
        PageNumber = Math.Clamp(PageNumber + step, 0, LastPage(category));
        FillPage(category);
    }

    private int LastPage(AvatarCategory category) => tileLists[category].LastPage(uiElements.SlotsOf(category).Count);

    private void FillPage(AvatarCategory category)
    {
        var slots = uiElements.SlotsOf(category);
        var page = tileLists[category].Page(PageNumber, slots.Count);
        foreach (var (index, slot) in slots.Index())
        {
            // A short last page leaves null in the remaining slots. Setting a null tile disables
            // the slot, so its handler is not pressed without a style. The local variable gives
            // each handler its own tile, and the next page replaces both.
            var tile = slot.Tile = page.ElementAtOrDefault(index);
            slot.Clicked = () => OnClickDressingStyle(slot, tile!.Style);
        }

        uiElements.ActivatePanelButton(PageNumber, LastPage(category));
        // Only the first tile of the page is compared, so turning to a page that starts with
        // another style stops the particles.
        if (page is [var first, ..] && first.Style.id == DressingRoomStateNew.rewardId)
            StartRewardSparkle(slots[0]);
        else
            StopRewardSparkle();
        // Runs after the slots are filled, as it compares their new tiles with the look.
        HighlightItem();
    }

    private void StartRewardSparkle(DressingRoomItemNew tile)
    {
        // Laid out first, so that the tile's position is current when the emitter is placed there.
        uiElements.LayOut();
        rewardSparkle.PlayAt(tile.Owner.Position);
        audios.PlaySparkleSound(looping: true);
    }

    private void StopRewardSparkle() => rewardSparkle.Stop();

    private void OnClickDressingStyle(DressingRoomItemNew slot, MasterAvatarStyle style)
    {
        // Once tried, the reward no longer counts as new, so FillPage stops marking it when its
        // page is shown again.
        if (style.id == DressingRoomStateNew.rewardId)
        {
            DressingRoomStateNew.rewardId = DressingRoomStateNew.NoReward;
            StopRewardSparkle();
        }
        TryOn(slot, style.Category == AvatarCategory.Hair, () => choices!.Choose(style));
    }

    private void OnClickColorStyle(DressingRoomItemNew swatch, int position) =>
        TryOn(swatch, isHair: true, () => choices!.OnAvatarSubStyle_OnClick(position));

    private void OnItemClickSequence()
    {
        audios.PlayClickSound();
        audios.PlaySparkleSound(looping: false);
        stage.PlaySparkleAnimation();
    }

    private void TryOn(DressingRoomItemNew slot, bool isHair, Action choose)
    {
        OnItemClickSequence();
        stage.ShowsSide = false;
        slot.PlayItemSelectionAnim();
        if (isHair)
            stage.PlayHairChangeAnimation();
        // Has to precede the next two calls, which read the changed look. Putting on a hat, for
        // example, empties HairColours, and RelinkGrid then drops the swatches from the key path.
        choose();
        ShowLook();
        RelinkGrid();
    }

    private void ShowLook()
    {
        stage.UpdateAvatarStanding();
        uiElements.ButtonOf(AvatarCategory.Glasses).Interactable = !choices!.LockedFacePanel;
        HighlightItem();
    }

    private void HighlightItem()
    {
        foreach (var slot in uiElements.ItemSlots.Concat(uiElements.HairSlots))
            slot.showHighlight = slot.Tile is { } tile && choices!.Look.Wears(tile.Style);

        // Under a hat there is no colour to choose, and the swatches are only dimmed.
        foreach (var (position, swatch) in uiElements.ColorSlots.Index())
        {
            // Swatches beyond the worn hair's colours get null: with three colours, positions 0 to
            // 2 can be pressed and the rest cannot.
            var colour = choices!.HairColours.ElementAtOrDefault(position);
            (swatch.Interactable, swatch.showHighlight) = (colour is not null, choices.IsWorn(colour));
            if (
                Color.TryParse(colour?.main_color, out var main)
                && Color.TryParse(colour?.highlight_color, out var highlight)
            )
                swatch.Picture.Sprite = DressingRoomArt.HairSwatch(main, highlight);
        }
    }

    private void RelinkGrid()
    {
        // The colour row is linked only while it has something to choose, so the arrows do not
        // lead to dimmed swatches.
        if (currentActivePanel == AvatarCategory.Hair)
            dressingRoomGrid.HairPanelActive(hasColours: choices!.HairColours.Count > 0);
        else
            dressingRoomGrid.ItemsPanelActive();
    }
}
