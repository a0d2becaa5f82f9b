/*
 * Sends each user on from the class step, and shows tiles just where there is a choice to make.
 * OnStateEnter runs its tests in order: a roster child first, then the roles, then the number of
 * classes that have a child with a photo. A class chosen by tile or taken automatically goes
 * through SelectClass, which stores its id in dataController.play_classroom_id and then opens the
 * child login. A parent gets there without a class being set.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Speech;

namespace Tembra.App.Screens.Selection;

/// <summary>
/// Offers the classes of the chosen school. With nothing to choose, it passes straight on, and an administrator, who
/// has no classes, goes home.
/// </summary>
[ScreenOf(UIState.classSelectionState)]
public sealed class ClassSelectionState : SelectionState
{
    private static readonly Line Prompt = new("Find your class and touch it.", "Busca tu salón y tócalo.");

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        var classRooms = Account.GetCurrentSelectedClassroomsWithAtLeastOneChildWithPhoto();
        // A roster child gets the first class of the account whether or not it has photos, or 0 if
        // there is none. A single class is taken unasked just when there is also at most one
        // school; otherwise its one tile is shown, so that the way back to the schools stays open.
        if (IsRosterChild)
            SelectClass(Account.classrooms.FirstOrDefault()?.classroom_id ?? 0);
        else if (Account.role == UserRole.Parent)
            controller.GoToChildLogin();
        else if (Account.role == UserRole.Admin)
            controller.GoToAdminState();
        else if (classRooms is [var only] && Account.getAllSchools(showEmptySchools: false).Count <= 1)
            SelectClass(only.classroom_id);
        else
            FillClassOptions(classRooms);
    }

    private void FillClassOptions(List<ClassRoom> classRooms)
    {
        // Drops the class of an earlier visit, so that none counts as chosen while the tiles are
        // up.
        dataController.play_classroom_id = 0;
        foreach (var room in classRooms)
        {
            if (CachedPicture.PathOf(room) is { } localFile)
                Settings.DebugLog("in FillClassOptions localFile=" + localFile);
            Settings.DebugLog($"in FillClass : Item name{room.classroom_id}");
        }
        // With a single school, SelectSchoolState would pass straight back to this screen, so Back
        // would lead nowhere.
        OfferBack(Account.GetAllSchoolIDsWithAtLeastOneClass().Count > 1, () => controller.GoToSchoolSelectState());
        Show("Choose a Class", Prompt, classRooms.Select(ChoiceOf));
    }

    private static TileGrid.Choice ChoiceOf(ClassRoom room) =>
        new(room.classroom_id, room.name, CachedPicture.Of(room), () => SelectClass(room.classroom_id));

    private static void SelectClass(int classId)
    {
        Settings.DebugLog($"Selected class: {classId}");
        dataController.play_classroom_id = classId;
        controller.GoToChildLogin();
    }
}
