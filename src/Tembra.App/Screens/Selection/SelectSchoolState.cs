/*
 * Settles which school the class screen works with. OnStateEnter asks for the schools that are not
 * empty, then shows tiles, takes the first school, or, with none, logs an error. A tile and the
 * automatic choice both end in OnCLickSchoolIcon, which stores the id in
 * dataController.currentSchoolSelected. With no school, that id stays as it was and the class
 * screen opens all the same.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Speech;

namespace Tembra.App.Screens.Selection;

/// <summary>Lets an adult choose among several schools. With nothing to choose, it passes straight on.</summary>
[ScreenOf(UIState.selectSchoolState)]
public sealed class SelectSchoolState : SelectionState
{
    private static readonly Line Prompt = new("Find your school and touch it.", "Busca tu escuela y tócala.");

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        var schools = Account.getAllSchools(showEmptySchools: false);
        if (CheckIfSchoolSelectionNeeded(schools))
            SetSchoolIcons(schools);
        else if (schools is [var first, ..])
            OnCLickSchoolIcon(first.school_id);
        else
        {
            const string problem = "|| SelectSchoolState OnStateEnter || No school has a child with a photo.";
            Settings.DebugLog(problem, isError: true);
            controller.GoToClassSelection();
        }
    }

    private void SetSchoolIcons(List<School> schools) => Show("Choose a School", Prompt, schools.Select(ChoiceOf));

    /// <summary>
    /// Roster children and parents are not asked, however many schools there are: a parent with
    /// three gets the first in the list.
    /// </summary>
    private static bool CheckIfSchoolSelectionNeeded(List<School> schools) =>
        schools.Count > 1 && !IsRosterChild && Account.role != UserRole.Parent;

    private static TileGrid.Choice ChoiceOf(School school) =>
        new(school.school_id, school.school_name, CachedPicture.Of(school), () => OnCLickSchoolIcon(school.school_id));

    private static void OnCLickSchoolIcon(int schoolId)
    {
        // Set before the change of state, so that the class screen starts with the new school in
        // place.
        dataController.currentSchoolSelected = schoolId;
        controller.GoToClassSelection();
    }
}
