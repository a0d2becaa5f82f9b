/*
 * Lists the classes of the chosen school as tiles that lead to the edit page. AddUIFunctions first
 * lets CheckIfScreenIsNeeded send an adult with a single class straight there, and builds nothing
 * in that case. Otherwise it fills the school list and the board, and AttachDataToUI refills the
 * board whenever another school is chosen.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Classes;

/// <summary>The classes of a school, to pick one to edit. With only one class, it passes straight on.</summary>
[ScreenOf(UIState.editChooseClassToEditState)]
public sealed class ChooseClassToEditState : TeacherScreen<ClassArguments>
{
    private const float PictureSide = 196;

    private readonly ListBox<School> schoolDropDown = new(school => school.school_name) { Placeholder = "No school" };
    private readonly TileBoard board = new(columns: 4);

    public override Control? FirstFocus => board.First ?? controller.backButton;

    protected override void AddUIFunctions()
    {
        // The move to the other page has already been asked for when this is false, so nothing may
        // be built after it.
        if (!CheckIfScreenIsNeeded())
            return;

        var schoolId = Account.SchoolIdOf(Arguments.School);
        schoolDropDown.Offer(
            Account.getAllSchoolsWithClassNochild(showEmptySchools: false) ?? [],
            school => school.school_id == schoolId
        );
        schoolDropDown.Changed = _ => AttachDataToUI();
        // Called directly for the first fill, since the handler is attached only after Offer.
        AttachDataToUI();
        OfferBack(GoToControlPanel);
        Show(
            new TeacherPage(
                new PageHeader(
                    "Choose a Class to Edit",
                    "You can change its picture, curriculum and more.",
                    TeacherAreaButton(GoToControlPanel)
                ),
                Layout.ListCard(Layout.Pair(new FormField("School", schoolDropDown), new Spacer()), board)
            )
            {
                Height = TeacherPage.FullHeight,
            }
        );
    }

    private static bool CheckIfScreenIsNeeded()
    {
        // The pattern fits a list of exactly one. With no class at all the page is still shown,
        // and its note says what to do.
        if (Account.classrooms is not [var only])
            return true;
        controller.GoToEditClassState(only.classroom_id);
        return false;
    }

    private static void Edit(int classId)
    {
        Settings.DebugLog("in AttachDataToUI gameObject Classroom selected: " + classId);
        controller.GoToEditClassState(classId);
    }

    private static BoardTile TileOf(ClassRoom room, string name) =>
        new(room.classroom_id, name, CachedPicture.Of(room), PictureSide) { Clicked = () => Edit(room.classroom_id) };

    private void AttachDataToUI()
    {
        var classRooms = Account.getClassroomForSchool(schoolDropDown.Chosen?.school_id ?? 0);
        board.Note = classRooms.Count == 0 ? "There is no class here yet. Add one in the teacher area first." : "";
        // Zip pairs rooms and names by position, so Numbered has to give one name per room in the
        // same order; with a shorter list the last classes would get no tile.
        board.Fill(classRooms.Zip(classRooms.ConvertAll(room => room.name).Numbered(), TileOf));
    }
}
