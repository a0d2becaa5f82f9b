/*
 * Shows a summary card for the class whose id came in the arguments, with buttons to edit it, add
 * another, add children or return to the teacher area. It makes no request of its own: the class
 * and school are read from the account, and the curriculum name from the loaded master collection.
 * The class must therefore be in the account before this screen opens, which the saving screen
 * sees to by accepting the backend's answer first.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Classes;

/// <summary>Shows the class that has just been created, and the ways on from there.</summary>
[ScreenOf(UIState.createClassSuccessState)]
public sealed class CreateClassSuccessState : TeacherScreen<ClassCreatedArguments>
{
    public int ClassID => Arguments.ClassId;

    public override Control? FirstFocus => Page.Find<PrimaryButton>();

    /// <summary>
    /// Looked up anew on each read. An unknown id gives an empty class instead of null, so the
    /// members that build on it need no null check.
    /// </summary>
    private ClassRoom classRoom => Account.getClassroom(ClassID) ?? new ClassRoom();

    private string schoolName => Account.getSchool(classRoom.class_school_id)?.school_name ?? "";

    protected override void AddUIFunctions()
    {
        // Null when the collection is not loaded or holds no curriculum with this id. The card
        // then shows the school name alone, without a curriculum line.
        var classContent = dataController
            .masterClassCollection?.classroomCurriculum.Find(curriculum => curriculum.id == classRoom.curriculum_id)
            ?.name;
        var classroomSuccess_EditButton = new SecondaryButton("Edit Class", Icons.Edit)
        {
            AlignSelf = Align.Start,
            Clicked = OnCLickEditClassButton,
        };
        var classroomSuccess_AddOther = new SecondaryButton("Add Another Class", Icons.Plus)
        {
            Clicked = OnCLickAddOtherClassButton,
        };
        var classroomSuccess_AddChildsButton = new PrimaryButton("Add Children", Icons.People)
        {
            Clicked = OnCLickAddChildButton,
        };
        Show(
            new TeacherPage(
                new PageHeader("Class Created", "Now its children can be added."),
                new SummaryCard(
                    CachedPicture.Of(classRoom),
                    classRoom.name,
                    classContent is null ? schoolName : $"{schoolName}\nCurriculum: {classContent}",
                    classroomSuccess_EditButton
                ),
                Layout.Buttons(
                    TeacherAreaButton(GoToControlPanel),
                    new Spacer(),
                    classroomSuccess_AddOther,
                    classroomSuccess_AddChildsButton
                )
            )
        );
    }

    private static void OnCLickAddOtherClassButton() =>
        controller.GoToCreateClassState(ClassCreationState.CREATE_CLASS, -1, "");

    private void OnCLickEditClassButton() => controller.GoToEditClassState(ClassID);

    private void OnCLickAddChildButton() =>
        controller.GoToAddChildState(ChildAdditionState.ADDCHILD, ADDCHILD.addChildPanel, ClassID, schoolName);
}
