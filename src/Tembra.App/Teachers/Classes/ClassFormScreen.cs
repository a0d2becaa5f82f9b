/*
 * Sends a filled-in class record to the backend and, once the answer carries data, stores the
 * returned class in the account, makes it the current class and passes it to the caller's
 * continuation.
 */
using Tembra.App.Teachers.Controls;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Classes;

/// <summary>A screen that saves a class. The stored class changes only when the backend has accepted it.</summary>
public abstract class ClassFormScreen<TArguments> : TeacherScreen<TArguments>
{
    /// <summary>
    /// Null until a subclass builds its form in AddUIFunctions, hence the null check in FirstFocus.
    /// </summary>
    private protected ClassForm? form;

    public override Control? FirstFocus => form?.Card.FirstControl();

    protected void OnSaveNewClass(ClassRoom room, Action<ClassRoom> goOn) =>
        StartRoutine(async () => OnAddClassResponse(await new TeacherService().AddEditClassroom(room).Awaited(), goOn));

    private static void OnAddClassResponse(AddEditClassroomResponse answer, Action<ClassRoom> goOn)
    {
        Settings.DebugLog("in AddClass Response" + answer);
        if (!answer.HasData)
        {
            answer.ReportFailure();
            return;
        }

        Account.Accept(answer.Data);
        dataController.classroom_id = answer.Data.classroom_id;
        goOn(answer.Data);
    }
}
