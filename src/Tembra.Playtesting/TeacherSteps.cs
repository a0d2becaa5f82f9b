using Tembra.App.Teachers.Controls;
using Tembra.Server;

namespace Tembra.Playtesting;

/// <summary>What an adult does on the dashboard and in the teacher area, through real taps and keys.</summary>
public static class TeacherSteps
{
    public const int BigSchoolId = 2;
    public const int BigClassId = 3;
    public const string BigClass = "Mariposas de la mañana y de la tarde 2B";
    public const int EmptyClassId = 4;
    public const int FirstOfFortyId = 100;

    private const int FramesForAnswers = 10;

    /// <summary>Signs in, and waits until the dashboard has fetched the record.</summary>
    public static TestApp OpenDashboard(this TestApp app, string email = DemoSchool.TeacherEmail)
    {
        app.OpenTitle(email);
        app.Router.GoToDashboardState();
        app.Run(2.5);
        return app;
    }

    public static TestApp OpenTeacherArea(this TestApp app)
    {
        if (app.Start().Store.user is null)
            app.OpenTitle();
        app.Router.GoToTeacherControlPanelState();
        app.Step(2);
        return app;
    }

    /// <summary>Taps each in turn, with time for the backend to answer.</summary>
    public static void TapThrough(this TestApp app, params object[] names)
    {
        foreach (var name in names)
        {
            app.Tap($"{name}");
            app.Step(FramesForAnswers);
        }
    }

    /// <summary>Presses a button of the pop-up, though the page beneath may have one of the same name.</summary>
    public static void Answer(this TestApp app, string button)
    {
        app.Tap(app.Overlay.popUpWindow.Buttons.Children.Single(one => one.Visible && one.Name == button));
        app.Step(FramesForAnswers);
    }

    /// <summary>On the photo screen, with the camera of <see cref="TestPhotoSources"/>.</summary>
    public static void TakePhoto(this TestApp app)
    {
        app.Step(3);
        app.TapThrough("Take Photo", "Save Photo");
    }

    /// <summary>The names of the tiles on the board that is showing.</summary>
    public static List<string> Tiles(this TestApp app) =>
        World.FindAll<TileBoard>()[^1].Tiles.ConvertAll(tile => tile.Name!);

    /// <summary>
    /// Gives the teacher a second school with a class of forty and an empty class, all with long names.
    /// </summary>
    public static TestApp AddBigSchool(this TestApp app)
    {
        string[] first = ["José", "Maximiliana-Josephine", "Zoë", "Nguyễn", "Ava", "Oluwadamilola", "Søren"];
        string[] last = ["Fernández de la Cruz y Villanueva", "Li", "O'Brien", "Wolfeschlegelsteinhausen", "Müller"];
        app.Db.Execute(
            $"INSERT INTO schools VALUES ({BigSchoolId}, 1, 'Colegio San José de la Montaña y del Río Grande del Norte', 2)"
        );
        app.Db.Execute(
            $"INSERT INTO classrooms VALUES ({BigClassId}, {DemoSchool.TeacherId}, {BigSchoolId}, {BigClass}, 3, 1, 40)"
        );
        app.Db.Execute(
            $"INSERT INTO classrooms VALUES ({EmptyClassId}, {DemoSchool.TeacherId}, {BigSchoolId}, 'Owls', 4, 2, 10)"
        );
        for (var i = 0; i < 40; i++)
            app.Db.Execute(
                $"""
                INSERT INTO users (id, role, first_name, last_name, organization_id, school_id, classroom_id, birth_date, grade, user_language, picture_path)
                SELECT {FirstOfFortyId + i}, role, {first[i % first.Length]}, {last[
                    i % last.Length
                ]}, 1, {BigSchoolId}, {BigClassId},
                    birth_date, grade, user_language, IIF({i < 2}, '', picture_path)
                FROM users WHERE id = {DemoSchool.EnglishChildId + i % 12}
                """
            );
        return app;
    }
}
