using Tembra.App.Screens.Overlay;
using Tembra.Engine.UI;
using Tembra.Server;

namespace Tembra.Playtesting;

/// <summary>What an adult does on the way from the landing page to the children, through real taps and keys.</summary>
public static class ScreenSteps
{
    public static UIState State(this TestApp app) => uiController?.stateManager.currentUIState ?? UIState.none;

    public static void Reach(this TestApp app, UIState state)
    {
        try
        {
            app.RunUntil(() => app.State() == state);
        }
        catch (TimeoutException)
        {
            throw new TimeoutException($"Never reached {state}: {string.Join(", ", app.Store.SCREEN_FLOW_LIST)}.");
        }
        app.Step(2);
    }

    /// <summary>Whether a visible label reads exactly so.</summary>
    public static bool Shows(this TestApp app, string text) =>
        World.FindAll<Label>().Exists(label => label.Text == text);

    /// <summary>Replaces the text of a field.</summary>
    public static void Fill(this TestApp app, string field, string text)
    {
        app.Tap(field);
        app.Press(Key.LeftControl, Key.A);
        app.Press(Key.Backspace);
        app.Type(text);
    }

    public static TestApp OpenSignIn(this TestApp app)
    {
        if (app.Start().State() == UIState.landingPageState)
            app.Tap("Log In");
        app.Reach(UIState.loginState);
        return app;
    }

    public static void TypeSignIn(
        this TestApp app,
        string email = DemoSchool.TeacherEmail,
        string password = TestApp.Password
    )
    {
        app.OpenSignIn().Fill("Email", email);
        app.Fill("Password", password);
        app.Press(Key.Enter);
    }

    public static void AcceptEula(this TestApp app)
    {
        app.Reach(UIState.eulaState);
        app.Tap("Scroll down");
        app.Tap("Scroll down");
        app.Tap("Accept");
    }

    /// <summary>Signs in without the form, and goes through the loading screen to the title.</summary>
    public static TestApp OpenTitle(this TestApp app, string email = DemoSchool.TeacherEmail)
    {
        app.SignIn(email);
        app.Router.GoToTeacherNxtGamesLoadingState();
        app.RunUntil(() => World.FindByName("Touch to Play") is not null);
        app.Step();
        return app;
    }

    public static void PassGrownUpGate(this TestApp app)
    {
        foreach (var number in ParentalGateController.rightOrder)
            app.Tap($"Gate {number}");
    }
}
