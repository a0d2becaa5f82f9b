/*
 * Turns the class picked in the filters into a board of tiles. AddUIFunctions builds the page, and
 * from then on control runs through picker.Changed: AttachDataToUI reads picker.Class afresh,
 * sorts its children, makes their tiles with InstantiateChildForClassUI and refills the board. A
 * child's tile leads to the edit page for its id. The last tile, made by addChildBtn and left out
 * for roster users, leads to the page for a new child.
 */
using Tembra.App.Core.Widgets;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Children;

/// <summary>The children of a class, to pick one to edit or to add one more.</summary>
[ScreenOf(UIState.editChooseChildToEditState)]
public sealed class ChooseChildToEditState : TeacherScreen<ClassArguments>
{
    private const float PhotoSide = 120;

    private readonly ClassPicker picker = new(Account.getClassroomForSchool);
    private readonly TileBoard board = new(columns: 6);

    public override Control? FirstFocus => board.First ?? controller.backButton;

    protected override void AddUIFunctions()
    {
        var filters = picker.Fields();
        filters.Add(board.ScrollButtons);
        OfferBack(GoToControlPanel);
        // AttachDataToUI is reached only through this handler, so it is set before Offer. A change
        // raised while the lists are being filled would otherwise leave the board empty.
        picker.Changed = AttachDataToUI;
        picker.Offer(
            Account.getAllSchoolsWithClassNochild(showEmptySchools: false),
            Account.SchoolIdOf(Arguments.School, Arguments.ClassId),
            Arguments.ClassId
        );
        Show(
            new TeacherPage(
                new PageHeader(
                    "Choose a Child to Edit",
                    "You can change details, photo and captions.",
                    TeacherAreaButton(GoToControlPanel)
                ),
                Layout.ListCard(filters, board)
            )
            {
                Height = TeacherPage.FullHeight,
            }
        );
    }

    private static BoardTile InstantiateChildForClassUI(Child child)
    {
        var tile = new BoardTile(child.id, child.getName(), StandIns.Child, PhotoSide)
        {
            Clicked = () => controller.GoToEditChildState(child.id),
        };
        new EditChildItem(tile).ChildImage = CachedPicture.Of(child);
        return tile;
    }

    /// <summary>Children who still need a photo come first.</summary>
    private void AttachDataToUI()
    {
        var room = picker.Class;
        Settings.DebugLog("in AttachDataToUI || Teacher || assign done : classroom_id: " + room?.classroom_id);
        // False sorts before true, so children for whom isPicture() is false lead, and among
        // equals those with an empty picture_path. Names only settle what is left. The list is
        // made at once because it is counted and added to below.
        var tiles = (room?.childs ?? [])
            .OrderBy(child => child.isPicture())
            .ThenBy(child => child.picture_path != "")
            .ThenBy(child => child.first_name, NameOrder.Instance)
            .Select(InstantiateChildForClassUI)
            .ToList();
        board.Note =
            room is null ? "There is no class here yet. Add one in the teacher area first."
            : tiles.Count == 0 ? "This class has no children yet."
            : "";
        // The extra tile is added after the note is chosen, so a class without children still
        // counts 0 tiles there and gets its note.
        if (room is not null && !IsRosterUser)
            tiles.Add(addChildBtn(room));
        board.Fill(tiles);
    }

    private BoardTile addChildBtn(ClassRoom room) =>
        new(0, "Add Child", Icons.Plus, PhotoSide)
        {
            Name = "Add Child",
            Picture = { Tint = Shades.Primary, Padding = Space.Wide },
            Clicked = () =>
                controller.GoToAddChildState(
                    ChildAdditionState.ADDCHILD,
                    ADDCHILD.addChildPanel,
                    room.classroom_id,
                    picker.School!.school_name
                ),
        };
}
