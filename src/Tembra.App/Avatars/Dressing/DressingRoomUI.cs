/*
 * Builds the canvas once, with a fixed set of slots that are reused from page to page. ShowPanel
 * opens one shared panel and switches its content between the plain grid and the hair layout,
 * which has a row of colors above fewer tiles. ActivatePanelButton brings the arrows and dots in
 * line with the current page. The class decides nothing about styles or the visit: other classes
 * attach the clicks, and ask for slots by category.
 */
using Tembra.Art;
using Tembra.Art.Children;
using Tembra.Art.Things;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// The dressing room's controls: the category bar, the panel of tiles under it, and the buttons by the podium.
/// </summary>
public sealed class DressingRoomUI : Canvas
{
    /// <summary>
    /// Sets both the width of the grids and the number of slots made, so the rows stay full.
    /// </summary>
    public const int Columns = 4;

    private const float TileSide = 134;
    private const float ButtonSide = 104;
    /// <summary>
    /// The panel runs from 566 to 1250 across, and so covers both rail buttons, which lie between
    /// 650 and 1110.
    /// </summary>
    private const float PanelLeft = 566;
    private const float PanelWidth = 684;

    /// <summary>
    /// The arrows have no anchor because the panel's bottom row places them, unlike the two podium
    /// buttons below.
    /// </summary>
    public readonly PictureButton leftArrow = new("Previous page", Controls.Back, ButtonSide);
    public readonly PictureButton rightArrow = new("Next page", Controls.Next, ButtonSide);
    public readonly PictureButton rotateButton = new("Rotate", DressingRoomArt.Turn, ButtonSide)
    {
        Anchor = Anchor.TopLeft,
        Offset = new(22, 590),
    };
    public readonly PictureButton doneButton = new("Done", DressingRoomArt.YellowCheck, 120)
    {
        Anchor = Anchor.TopLeft,
        Offset = new(432, 582),
    };

    /// <summary>The clothes on the painted rail open their tiles, too. A panel covers them.</summary>
    public readonly Button shirtsOnRail = OnRail("Shirts on the rail", top: 240, height: 160);
    public readonly Button shoesOnRail = OnRail("Shoes on the rail", top: 470, height: 110);

    private readonly Row categories;
    private readonly Column itemsParentPanel;
    private readonly Grid itemsPanel;
    private readonly Column itemsPlusColorPanel;
    /// <summary>
    /// Grows to fill the room between the arrows. ActivatePanelButton replaces its children.
    /// </summary>
    private readonly Row pageDots = new()
    {
        Gap = 12,
        Grow = 1,
        Justify = Align.Center,
    };

    public DressingRoomUI()
    {
        SortingLayer = SortingLayer.Foreground;
        // Each button is named after its category, and ButtonOf finds it again by that name.
        CategoryButtons =
        [
            .. AvatarRecords.Categories.Select(category => new DressingRoomItemNew(
                $"{category}",
                ButtonSide,
                IconOf(category)
            )
            {
                IsTicked = false,
            }),
        ];
        categories = new Row
        {
            Gap = 12,
            Anchor = Anchor.TopLeft,
            Offset = new(PanelLeft - 116, 16),
            Children = CategoryButtons,
        };
        // The slot lists are filled by their initialisers, which run before this constructor's
        // body, so they can be laid out here.
        itemsPanel = Tiles(ItemSlots);
        itemsPlusColorPanel = new Column
        {
            Gap = 18,
            Children =
            [
                new Row
                {
                    // The row is 134 - 8 = 126 high, and with the column's gap of 18 takes up 144.
                    // That equals a tile of 134 plus the grid's gap of 10, so the hair panel is as
                    // tall as three rows of tiles and the arrows stay in place.
                    Gap = 8,
                    Justify = Align.Center,
                    Height = TileSide - 8,
                    Children = ColorSlots,
                },
                Tiles(HairSlots),
            ],
        };
        itemsParentPanel = new Column
        {
            Visible = false,
            Anchor = Anchor.TopLeft,
            Offset = new(PanelLeft, 134),
            Width = PanelWidth,
            Padding = new(16, 16, 16, 8),
            Gap = 6,
            BlocksPointer = true,
            Background = new Box(Color.Hex("#F6F0FF"), 32)
            {
                Border = Palette.Purple,
                BorderWidth = 5,
                Elevation = 10,
            },
            Children =
            [
                itemsPanel,
                itemsPlusColorPanel,
                new Row { Padding = new(110, 0), Children = [leftArrow, pageDots, rightArrow] },
            ],
        };
        // The rail buttons come before the panel, which has to lie over them and block the pointer
        // when open.
        Children = [shirtsOnRail, shoesOnRail, categories, itemsParentPanel, rotateButton, doneButton];
    }

    /// <summary>In the order of <see cref="AvatarRecords.Categories"/>.</summary>
    public IReadOnlyList<DressingRoomItemNew> CategoryButtons { get; }

    /// <summary>
    /// Three rows of four: a page of 12 tiles, against 8 for hair.
    /// </summary>
    public IReadOnlyList<DressingRoomItemNew> ItemSlots { get; } = Slots(rows: 3);

    public IReadOnlyList<DressingRoomItemNew> HairSlots { get; } = Slots(rows: 2);

    public IReadOnlyList<DressingRoomItemNew> ColorSlots { get; } =
    [
        .. Wardrobe.HairColors.Select(
            (color, place) =>
                new DressingRoomItemNew(
                    $"Color {place}",
                    100,
                    DressingRoomArt.HairSwatch(Color.Hex(color.Main), Color.Hex(color.Highlight))
                )
        ),
    ];

    /// <summary>
    /// Throws if no button bears the name, so a category must be listed in AvatarRecords.Categories
    /// to be looked up here.
    /// </summary>
    public DressingRoomItemNew ButtonOf(AvatarCategory category) =>
        CategoryButtons.First(button => button.Name == $"{category}");

    /// <summary>
    /// The hair colors are not included; they have their own list in ColorSlots.
    /// </summary>
    public IReadOnlyList<DressingRoomItemNew> SlotsOf(AvatarCategory category) =>
        category == AvatarCategory.Hair ? HairSlots : ItemSlots;

    /// <summary>Shows the panel of a category and marks its button; without one, closes every panel.</summary>
    public void ShowPanel(AvatarCategory? category)
    {
        // For null the plain grid below is still set visible, but stays hidden inside its closed
        // parent, and no category equals null, so every highlight goes out.
        itemsParentPanel.Visible = category is not null;
        itemsPlusColorPanel.Visible = category == AvatarCategory.Hair;
        itemsPanel.Visible = category != AvatarCategory.Hair;
        foreach (var other in AvatarRecords.Categories)
            ButtonOf(other).showHighlight = other == category;
        // The two layouts swap places inside the panel, so positions are worked out afresh after
        // the change.
        LayOut();
    }

    /// <summary>
    /// Does not close an open panel; ShowPanel(null) does that.
    /// </summary>
    public void DeactivateCategories() => categories.Visible = shirtsOnRail.Visible = shoesOnRail.Visible = false;

    public void SetButtonsActiveState(bool shown) => doneButton.Visible = rotateButton.Visible = shown;

    /// <summary>An arrow that leads nowhere is only dimmed.</summary>
    public void ActivatePanelButton(int page, int lastPage)
    {
        const float defaultAlpha = 0.3921f;
        // Pages count from 0. With a single page both are 0, so both arrows are dimmed and one dot
        // shows; a last page of 2 gives three dots.
        leftArrow.Picture.Tint = Color.White.WithAlpha(page == 0 ? defaultAlpha : 1);
        rightArrow.Picture.Tint = Color.White.WithAlpha(page == lastPage ? defaultAlpha : 1);
        pageDots.Children = [.. Enumerable.Range(0, lastPage + 1).Select(dot => Dot(isCurrent: dot == page))];
    }

    /// <summary>
    /// Not focusable, so that the keyboard does not stop at them; the category bar leads to the
    /// same tiles.
    /// </summary>
    private static Button OnRail(string name, float top, float height) =>
        new()
        {
            Name = name,
            Anchor = Anchor.TopLeft,
            Offset = new(650, top),
            Width = 460,
            Height = height,
            Focusable = false,
        };

    /// <summary>
    /// A corner radius of 8 on a height of 16 makes a circle of the narrow dot and a pill of the
    /// current one, which is 36 wide.
    /// </summary>
    private static Stack Dot(bool isCurrent) =>
        new()
        {
            Width = isCurrent ? 36 : 16,
            Height = 16,
            Background = new Box(Palette.Purple.WithAlpha(isCurrent ? 1 : 0.3f), 8),
        };

    /// <summary>
    /// The last arm is for shoes, but a category added without its own arm would get the shoe icon
    /// as well.
    /// </summary>
    private static Sprite IconOf(AvatarCategory category) =>
        category switch
        {
            AvatarCategory.Skin => DressingRoomArt.SkinIcon,
            AvatarCategory.Hair => DressingRoomArt.HairIcon,
            AvatarCategory.Glasses => DressingRoomArt.GlassesIcon,
            AvatarCategory.Shirts => ChildPortrait.Shirt(Wardrobe.Starter),
            AvatarCategory.Pants => ChildPortrait.Pants(Wardrobe.Starter),
            _ => ChildPortrait.Shoes(Wardrobe.Starter),
        };

    /// <summary>
    /// Makes a separate control for each place, since one control cannot stand in several cells.
    /// </summary>
    private static DressingRoomItemNew[] Slots(int rows) =>
        [.. Enumerable.Range(0, rows * Columns).Select(_ => new DressingRoomItemNew("Empty slot", TileSide))];

    /// <summary>
    /// Cells are 134 + 22 = 156 wide, which leaves space around each tile besides the gap of 10.
    /// </summary>
    private static Grid Tiles(IReadOnlyList<DressingRoomItemNew> slots) =>
        new()
        {
            Columns = Columns,
            Gap = 10,
            CellWidth = TileSide + 22,
            Justify = Align.Center,
            Children = slots,
        };
}
