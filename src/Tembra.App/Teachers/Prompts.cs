using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers;

/// <summary>What the grown-ups' screens say and ask in the shared pop-up.</summary>
internal static class Prompts
{
    public const string ErrorHeading = "Error";

    public static void Tell(string heading, string message, string button = "Okay", Action? then = null) =>
        overlayController!.ShowPopUP(
            new(heading, message, button)
            {
                showcloseButton = true,
                button1Callback = then,
                crossButtonCallback = then,
            }
        );

    public static void Ask(
        string heading,
        string question,
        string yes,
        string no,
        Action agreed,
        Action? refused = null,
        bool losesWork = false
    ) =>
        overlayController!.ShowPopUP(
            new(heading, question, yes, no)
            {
                showcloseButton = true,
                losesWork = losesWork,
                button1Callback = agreed,
                button2Callback = overlayController!.popUpWindow.Hide + refused,
                crossButtonCallback = refused,
            }
        );

    /// <summary>Goes on to another page, and asks first when that drops what has been changed on this one.</summary>
    public static void Leave(bool dropsChanges, Action goOn)
    {
        if (dropsChanges)
            Ask(
                "Leave This Page",
                "Are you sure?\nProgress will not be saved.",
                "Exit",
                "Go Back",
                goOn,
                losesWork: true
            );
        else
            goOn();
    }

    /// <summary>
    /// Says what is wrong with a field, marks it, and gives it the keyboard once the pop-up has gone.
    /// </summary>
    public static void Refuse(
        FormField field,
        string problem,
        string heading = "Please Check the Form",
        string button = "Okay"
    )
    {
        field.Error = problem.Trim();
        Tell(heading, problem, button, () => Focus.Select(field.Input));
    }

    /// <summary>
    /// Marks each of these fields that is blank. If any is, says so and gives the first the keyboard afterwards.
    /// </summary>
    /// <param name="problem">What to say in place of what stands under the first.</param>
    public static bool RefuseBlank(
        FormField[] fields,
        string? problem = null,
        string heading = "Please Check the Form",
        string button = "Okay"
    )
    {
        var blank = Array.FindAll(fields, field => string.IsNullOrWhiteSpace(((TextField)field.Input).Text));
        foreach (var field in blank)
            field.Error = $"{field.Label} can not be empty.";
        if (blank is not [var first, ..])
            return false;

        Tell(heading, problem ?? first.Error, button, () => Focus.Select(first.Input));
        return true;
    }

    public static void BehindGate(Action passed) =>
        overlayController!.parentalGateController.SetParentalSucessAction(passed);
}
