/*
 * Builds one of two forms, depending on the state in the arguments and on whether the class id is
 * found in the account. The plain form starts a new class, while the other completes an existing
 * one with its curriculum and picture. Both submit handlers check the form first and then save
 * through the base class, which runs the given continuation only after the backend has returned
 * the class. Where that leads, and where leaving leads, depends on IsOnboarding.
 */
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;

namespace Tembra.App.Teachers.Classes;

/// <summary>Creates a class, or gives a class that came without them its picture and curriculum.</summary>
[ScreenOf(UIState.createClassState)]
public sealed class CreateClassState : ClassFormScreen<CreateClassArguments>
{
    private const int StartingSize = 2;
    private const double SecondsBeforeSchoolList = 0.2;

    public int ClassId => Arguments.ClassId;

    /// <summary>
    /// Holds for each state but CREATE_CLASS, so finishing a class without a picture counts as
    /// onboarding too.
    /// </summary>
    protected override bool IsOnboarding => currentState != ClassCreationState.CREATE_CLASS;

    private ClassCreationState currentState => Arguments.State;

    protected override void AddUIFunctions()
    {
        OfferBack(Leave);
        // Both conditions must hold. If the id matches no class in the account, the screen falls
        // back to the form for a new class.
        if (
            currentState == ClassCreationState.ONBOARD_CREATECLASS_NOICON
            && Account.getClassroom(ClassId) is { } classRoom1
        )
            AttachDataUI_CreateClassNoIcon(classRoom1);
        else
            AttachDataUI_CreateClass();
    }

    private static void OnCLickOnBoardingBackButton() =>
        controller.GoToAddChildState(ChildAdditionState.ONBOARD_ADDCHILD, ADDCHILD.introAddClassPanel, -1, "");

    private static void OnAddClassResponse_NoIcon(ClassRoom saved) => controller.GoToSplashAnimationState();

    /// <summary>
    /// Reads the form only when it runs, so it can be registered with OfferBack before the form
    /// exists.
    /// </summary>
    private void Leave() =>
        Prompts.Leave(form!.HasChanges, IsOnboarding ? OnCLickOnBoardingBackButton : GoToControlPanel);

    private void AttachDataUI_CreateClass()
    {
        form = new ClassForm(
            Account,
            new ClassRoom { class_school_id = Account.SchoolIdOf(Arguments.School), children = StartingSize }
        );
        var teacherAreaBtn = IsOnboarding
            ? new SecondaryButton("Cancel") { Clicked = Leave }
            : TeacherAreaButton(Leave);
        var CreateClassSubmitButton = new PrimaryButton("Create Class") { Clicked = OnCLickOnSubmit_CreateClass };
        Show(
            new TeacherPage(
                new PageHeader("Add a Class", "Children find their class by its picture."),
                form.Card,
                Layout.Buttons(teacherAreaBtn, CreateClassSubmitButton)
            )
        );
        if (!IsOnboarding)
            After(SecondsBeforeSchoolList, OpenSchoolList);
    }

    private void AttachDataUI_CreateClassNoIcon(ClassRoom room)
    {
        form = new ClassForm(Account, room, asksForCurriculum: true);
        form.ChangesForRosterPartner();
        // Starts disabled unless the class already has a curriculum. The first choice enables it,
        // and nothing here disables it again.
        var CreateClassNoIconSubmitButton = new PrimaryButton("Save Class")
        {
            Interactable = form.dropdownCurriculum.Chosen is not null,
            Clicked = OnCLickOnSubmit_CreateClassNoIcon,
        };
        form.dropdownCurriculum.Changed = _ => CreateClassNoIconSubmitButton.Interactable = true;
        Show(
            new TeacherPage(
                new PageHeader(
                    "Finish Your Class",
                    "Choose its curriculum, and the picture by which children will find it."
                ),
                form.Card,
                Layout.Buttons(CreateClassNoIconSubmitButton)
            )
        );
    }

    /// <summary>
    /// Runs after a delay, in which the user may have moved on, so the list opens only if the
    /// school field still has the focus.
    /// </summary>
    private void OpenSchoolList()
    {
        if (form!.dropdownSchool.IsFocused)
            form.dropdownSchool.Open(upwards: false);
    }

    private void OnCLickOnSubmit_CreateClass()
    {
        if (form!.Check("Please enter fields Properly"))
            OnSaveNewClass(form.ToRecord(), GoOnWith);
    }

    private void OnCLickOnSubmit_CreateClassNoIcon()
    {
        if (form!.Check(ClassForm.NoName + "."))
            OnSaveNewClass(form.ToRecord(), OnAddClassResponse_NoIcon);
    }

    private void GoOnWith(ClassRoom saved)
    {
        // Onboarding goes straight to adding a child and passes -1 instead of the saved id.
        // Otherwise the success screen gets the id, by which it looks the class up.
        if (IsOnboarding)
            controller.GoToAddChildState(ChildAdditionState.ONBOARD_ADDCHILD, ADDCHILD.addChildPanel, -1, "");
        else
            controller.GoToCreateClassSuccessState(saved.classroom_id, fromOnboarding: false);
    }
}
