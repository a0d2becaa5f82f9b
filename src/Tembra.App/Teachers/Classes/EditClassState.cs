/*
 * Fills a form from the class named in the arguments, and returns to the control panel at once if
 * the account does not hold it. Saving takes three steps: the form is checked, the user confirms,
 * and only then is the record sent through the base class. Both ways out pass the form's
 * HasChanges to a leave prompt before navigating.
 */
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Classes;

/// <summary>Changes a class's name, size, curriculum and picture. Its school stays.</summary>
[ScreenOf(UIState.editClasssState)]
public sealed class EditClassState : ClassFormScreen<ClassArguments>
{
    public int ClassId => Arguments.ClassId;

    /// <summary>Not in the name, where the back key would delete a letter.</summary>
    public override Control? FirstFocus => null;

    protected override void AddUIFunctions()
    {
        // Has to come before the form and the back handler are set up, since Leave relies on a
        // form being there.
        if (Account.getClassroom(ClassId) is not { } room)
        {
            GoToControlPanel();
            return;
        }

        form = new ClassForm(Account, room);
        form.className.Submitted = OnClickSaveChangesButton;
        if (Account.is_roster)
            form.ChangesForRosterPartner();
        var viewAndEditChildrenBtn = new LinkButton("View and Edit Children", Icons.People)
        {
            Clicked = OnClickViewAndEditChildrenButton,
        };
        var saveBtn = new PrimaryButton("Save Changes") { Clicked = OnClickSaveChangesButton };
        OfferBack(Leave);
        Show(
            new TeacherPage(
                new PageHeader(
                    "Edit Class",
                    Account.is_roster
                        ? "Your organization manages this class. You can change its curriculum and picture."
                        : room.name
                ),
                form.Card,
                Layout.Buttons(viewAndEditChildrenBtn, new Spacer(), TeacherAreaButton(Leave), saveBtn)
            )
        );
    }

    private void Leave() => Prompts.Leave(form!.HasChanges, GoToControlPanel);

    private void OnClickViewAndEditChildrenButton() =>
        Prompts.Leave(
            form!.HasChanges,
            () => controller.GoToChooseChildToState(form.dropdownSchool.Chosen?.school_name ?? "", ClassId)
        );

    /// <summary>
    /// Reached from the save button and from submitting the name field, so both go through the same
    /// check and confirmation.
    /// </summary>
    private void OnClickSaveChangesButton()
    {
        if (form!.Check("Please enter Class name."))
            Prompts.Ask(
                "Save Changes",
                "Children will see this name and picture when they choose their class.",
                "Continue",
                "Go Back",
                OnClickContinueButton
            );
    }

    /// <summary>
    /// The record is taken from the form on confirmation, not when the question is asked. A
    /// successful save discards the returned class here, as the base class has already stored it.
    /// </summary>
    private void OnClickContinueButton() => OnSaveNewClass(form!.ToRecord(), _ => GoToControlPanel());
}
