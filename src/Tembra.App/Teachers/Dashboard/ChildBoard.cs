/*
 * Shows one class as a board of tiles, rebuilt whenever the picker reports a change.
 * OnClassChanged sets the two emblems and starts RefreshChildBoard, which sorts the children,
 * reads their pictures in the background and fills the tiles. None of that building starts while
 * removeOverlay is false; until then the spinner shows instead. RefreshDashBoardUI lifts that
 * wait, AwaitFetch brings it back, and ShowStored ends it when no new record came. The board owns
 * the pictures that its tiles draw and disposes them once they are replaced.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Dashboard;

/// <summary>
/// The children of one class, under the lists of schools and classes. Those who need the teacher most come first.
/// </summary>
internal sealed class ChildBoard : Card
{
    private const int maxLenGridHorizontal = 5;

    private readonly ClassPicker picker = ClassPicker.OfWorkingSchool();
    private readonly Image schoolIconImage = Emblem(StandIns.School);
    private readonly Image classIconImage = Emblem(StandIns.Class);
    /// <summary>
    /// Starts hidden to match removeOverlay, which starts false; ShowTiles keeps this and the
    /// spinner opposite from then on.
    /// </summary>
    private readonly TileBoard childScrollArea = new(maxLenGridHorizontal) { Grow = 1, Visible = false };
    private readonly Column pleaseWaitChildCanvasGameobject = new()
    {
        Grow = 1,
        Gap = Space.Medium,
        Justify = Align.Center,
        AlignItems = Align.Center,
        Children = [new Spinner(Shades.Primary), new Paragraph("Please wait...")],
    };
    private readonly Button changeSchool;
    private readonly Action<Child> chosen;
    /// <summary>
    /// The pictures behind the tiles now in the grid, disposed when the next set has taken over or
    /// the board is destroyed.
    /// </summary>
    private List<ChildPictures> dynamicTextureList = [];
    /// <summary>
    /// The build under way or last finished, kept so that a newer choice can stop it.
    /// </summary>
    private Routine? build;
    /// <summary>
    /// The class whose tiles were filled last. It tells a refresh from a change of class: going
    /// from class 7 to 7 keeps the scroll position, from 7 to 9 starts at the top.
    /// </summary>
    private int? shownClassId;

    /// <summary>The board stays behind "Please wait..." until the record has been fetched.</summary>
    private bool removeOverlay;

    public ChildBoard(Element childLock, Action<Child> chosen)
    {
        this.chosen = chosen;
        changeSchool = new Button
        {
            Name = "Change School",
            Focusable = false,
            Clicked = OnClickChangeSchool,
            Children = [schoolIconImage],
        };
        (picker.schoolDropDown.Grow, picker.classDropDown.Grow, picker.Changed) = (1.2f, 1, OnClassChanged);
        childLock.Padding = new(Space.Small, 0, 0, 0);
        (Grow, Padding, Gap) = (1, Space.Medium, 0);
        Children =
        [
            new Row
            {
                Gap = Space.Small + Space.Tiny,
                Padding = new(Space.Medium, Space.Small),
                Children = [changeSchool, picker.schoolDropDown, classIconImage, picker.classDropDown, childLock],
            },
            new Row
            {
                Padding = new(Space.Medium, 0, Space.Small, 0),
                Children =
                [
                    new Footnote(
                        "Choose a child to start playing. Whoever has played least comes first. The minutes count finished games."
                    )
                    {
                        Grow = 1,
                    },
                    childScrollArea.ScrollButtons,
                ],
            },
            pleaseWaitChildCanvasGameobject,
            childScrollArea,
        ];
    }

    /// <summary>Runs whenever the board is built anew.</summary>
    public Action? Rebuilt { get; init; }

    /// <summary>
    /// With nobody signed in, an empty Teacher stands in, so that the queries below need no null
    /// checks.
    /// </summary>
    private static Teacher Account => dataController.user ?? new Teacher();

    private static int WorkingSchool => dataController.currentSchoolSelected;

    /// <summary>Opens on the class that mattered last.</summary>
    public void SetSchoolDashboardUI()
    {
        // Without a recent class, the working school is offered and -1 is passed for the class. On
        // a new board this sets up the lists only, as the tiles still wait for removeOverlay.
        var recentlySelectedClass = Account.RecentClass();
        Offer(recentlySelectedClass?.class_school_id ?? WorkingSchool, recentlySelectedClass?.classroom_id ?? -1);
    }

    /// <summary>Shows the record as it is now, staying with the class that the teacher is looking at.</summary>
    public void RefreshDashBoardUI()
    {
        // Has to come before Offer, because OnClassChanged builds tiles only when this is set.
        removeOverlay = true;
        Offer(WorkingSchool, picker.Class?.classroom_id ?? -1);
        foreach (var room in Account.GetCurrentSelectedSchoolsClassroomsWithAtleastOneChild())
            Settings.DebugLog(" RefreshDashBoardUI || Classrooms : " + room.classroom_id);
    }

    /// <summary>Ends the wait with the record as it was stored. A board that already shows is left alone.</summary>
    public void ShowStored()
    {
        // A failed fetch therefore changes nothing on a board that was already refreshed, and only
        // replaces the spinner on one that was not.
        if (!removeOverlay)
            RefreshDashBoardUI();
    }

    /// <summary>
    /// Clears the flag and shows the spinner in one step. The old tiles stay in the grid, merely
    /// hidden, until the next build replaces them.
    /// </summary>
    public void AwaitFetch() => ShowTiles(removeOverlay = false);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        dynamicTextureList.ForEach(picture => picture.Dispose());
    }

    private static Image Emblem(Sprite picture) =>
        new(picture)
        {
            Width = Space.ControlHeight,
            Height = Space.ControlHeight,
            Fit = ImageFit.Cover,
            Radius = Space.ControlRadius,
        };

    /// <summary>
    /// False sorts before true, so children without a photo lead. Their play time counts as 0,
    /// which leaves them in order of name alone. Ann without a photo and 900 seconds, Ben with one
    /// and 60, Cy with one and 30 come out as Ann, Cy, Ben.
    /// </summary>
    private static IEnumerable<Child> InOrder(List<Child> children) =>
        children
            .OrderBy(child => child.picture_path != "")
            .ThenBy(child => child.picture_path == "" ? 0 : child.play_time)
            .ThenBy(child => child.first_name, NameOrder.Instance);

    /// <summary>
    /// Every change of school or class made by this code goes through here. Callers pass -1 when
    /// there is no class to stay with.
    /// </summary>
    private void Offer(int schoolId, int classId) =>
        picker.Offer(
            Account.GetAllSchoolsWithAtleastOnePopulatedClass().Select(id => Account.getSchool(id)!),
            schoolId,
            classId
        );

    /// <summary>
    /// The emblem obeys the same condition as the list beside it: where that cannot be used, a
    /// click does nothing.
    /// </summary>
    private void OnClickChangeSchool()
    {
        if (picker.schoolDropDown.IsUsable)
            ChangeSchoolController.Offer(Account.GetAllSchoolsWithAtleastOnePopulatedClass(), SelectSchool);
    }

    private void SelectSchool(int schoolID) => Offer(schoolID, classId: -1);

    private void ChangeSchoolIcon() =>
        schoolIconImage.Sprite = picker.School is { } school ? CachedPicture.Of(school) : StandIns.School;

    private void OnClassChanged()
    {
        ChangeSchoolIcon();
        classIconImage.Sprite = picker.Class is { } room ? CachedPicture.Of(room) : StandIns.Class;
        // An earlier build may still be reading pictures; left running, it could finish late and
        // put the former class back on the board.
        build?.Stop();
        if (removeOverlay)
            build = StartRoutine(() => RefreshChildBoard(picker.Class));
    }

    private async Task RefreshChildBoard(ClassRoom? room)
    {
        if (room is null)
            Settings.DebugLog("classRoom is null", Settings.DEBUG_ERROR);
        else
            Settings.DebugLog("in RefreshChildBoard || Teacher || assign done : classroom_id: " + room.classroom_id);
        // No class counts as one without children: the grid is emptied and the note below appears.
        var children = InOrder(room?.childs ?? []).ToList();
        // Read returns the pictures in the order of the children, which the pairing by Zip below
        // relies on.
        var pictures = await ChildPictures.Read(children);

        // The flag is read after the wait, not before: if AwaitFetch ran meanwhile, the tiles are
        // filled but stay hidden.
        ShowTiles(removeOverlay);
        childScrollArea.Note =
            children.Count == 0
                ? "There are no children here yet.\nChoose Manage Children to add a class and its children."
                : "";
        childScrollArea.Fill(
            children.Zip(pictures, InstantiateChildForClassUI),
            keepsPlace: room?.classroom_id == shownClassId
        );
        shownClassId = room?.classroom_id;
        // Only now, since until Fill had replaced them the old tiles were still drawing these
        // images.
        dynamicTextureList.ForEach(picture => picture.Dispose());
        dynamicTextureList = pictures;
        Rebuilt?.Invoke();
    }

    private ChildTile InstantiateChildForClassUI(Child child, ChildPictures pictures) =>
        new(child, pictures) { Clicked = () => chosen(child) };

    private void ShowTiles(bool shown) =>
        (childScrollArea.Visible, pleaseWaitChildCanvasGameobject.Visible) = (shown, !shown);
}
