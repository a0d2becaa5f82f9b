/*
 * Sorts a signed-in account by role and data, and either lets it through or sends it to the screen
 * that has to complete it. Passes asks ForFamily or ForSchool for a detour, a delegate that opens
 * one screen, or null when nothing stands in the way. The tests run in a fixed order and the first
 * match decides, so later ones rely on earlier ones having failed. No screen changes until Passes
 * invokes the detour.
 */
namespace Tembra.App.Screens.Opening;

/// <summary>Decides whether an account is ready for play, or which screen has to complete it first.</summary>
public static class AccountCheck
{
    /// <returns>False when it has entered another screen.</returns>
    public static bool Passes(Teacher user, bool validatePhotos, UIController router)
    {
        var lacksPhotos = validatePhotos && user.IsAnyChildWithoutPhoto();
        var detour = user.role is UserRole.Parent or UserRole.HomeUser or UserRole.Child
            ? ForFamily(user, lacksPhotos, router)
            : ForSchool(user, lacksPhotos, router);
        detour?.Invoke();
        return detour is null;
    }

    private static Action? ForFamily(Teacher user, bool lacksPhotos, UIController router)
    {
        var isParent = user.role == UserRole.Parent;
        if (user.classrooms.Count == 0 || user.GetClassroomWithNoChildPresent() is not null)
            return isParent
                ? () => router.GoToParentChildValidationState(UserChildValidation.ChildValidationState.NO_CHILD_STATE)
                : null;
        if (lacksPhotos)
            return isParent ? router.GoToParentMissingChildInfoState : null;

        // The empty list has already returned above, so index 0 exists here.
        dataController.play_classroom_id = user.classrooms[0].classroom_id;
        return null;
    }

    private static Action? ForSchool(Teacher user, bool lacksPhotos, UIController router)
    {
        if (user.classrooms.Count == 0 && user.role == UserRole.Admin)
            return router.GoToAdminState;
        if (user.classrooms.Count == 0)
            return user.is_roster || user.is_class_restricted
                ? Onboard(ADDCHILD.AutoRosterPanel)
                : Onboard(ADDCHILD.introAddClassPanel, school: user.schools.FirstOrDefault()?.school_name ?? "");

        // When no classroom is found, or its id is not above 0, the pattern fails and the checks
        // go on.
        if (user.getClassroom(user.GetClassroomHasNoImage()) is { classroom_id: > 0 } bare)
            return () =>
                router.GoToCreateClassState(
                    ClassCreationState.ONBOARD_CREATECLASS_NOICON,
                    bare.classroom_id,
                    user.getSchool(bare.class_school_id)?.school_name ?? ""
                );

        // A class-restricted user gets -1 instead of a class id, the same value that Onboard
        // passes when no class is named.
        if (user.CheckAllClassroomsForAnyChild())
            return user.is_roster
                ? Onboard(ADDCHILD.AutoRosterPanel)
                : Onboard(ADDCHILD.introAddChildPanel, user.is_class_restricted ? -1 : user.classrooms[0].classroom_id);

        if (user.role != UserRole.Teacher || !lacksPhotos)
            return null;
        // Roster accounts are stopped only when no child has a photo: 12 missing of 12 opens the
        // panel, 11 of 12 passes.
        if (user.is_roster)
            return user.GetChildCountWithoutPhoto() == user.GetChildCountForUser()
                ? Onboard(ADDCHILD.AutoRosterPanel)
                : null;
        // The pattern needs exactly one classroom with exactly one child. Two classes of one child
        // each pass, even without photos.
        return user.classrooms is [{ childs.Count: 1 }] ? Onboard(ADDCHILD.missingChildInfoPanel) : null;

        Action Onboard(ADDCHILD panel, int classId = -1, string school = "") =>
            () => router.GoToAddChildState(ChildAdditionState.ONBOARD_ADDCHILD, panel, classId, school);
    }
}
