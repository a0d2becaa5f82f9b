/*
 * Runs a two-step page: an information card, then a form that posts a class's track to the
 * backend. AddUIFunctions builds both panels at once, and ShowForm decides which of them is
 * visible. Continue lets the adult through to the form only when a class is chosen, and Save and
 * Send rely on that. Save checks the form and starts Send, which posts the request and, once it is
 * accepted, remembers the school and class for the next visit.
 */
using System.Globalization;
using System.Net;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Tracks;

/// <summary>
/// Explains learning tracks, and sets one for a class: which domains it practises, from when and until when.
/// </summary>
[ScreenOf(UIState.customLearningTrackState)]
public sealed class CustomLearingTrackState : TeacherScreen<string>
{
    private const string Heading = "Custom Learning Track";

    /// <summary>The backend's words for a teacher without classes.</summary>
    private const string NoClassAssigned = "Class room not assign";

    private readonly MessageCard infoPanel = new(
        Icons.Compass,
        Tone.Good,
        Heading,
        "Choose the domains that a class will practice, and for how long.\nAfter the end date, the class goes back to the default Tembra game progression."
    )
    {
        Width = 880,
    };
    /// <summary>
    /// Built with the screen object, so the account, tracks and domains are read at that moment.
    /// Without a game collection the form has no domains, and Save then gets no further than asking
    /// for one.
    /// </summary>
    private readonly TrackForm form = new(
        Account,
        dataController.customLearningTrack,
        dataController.masterGameCollection?.domains ?? []
    );
    /// <summary>
    /// Stays null until AddUIFunctions has run, so ShowForm must not be called before that.
    /// </summary>
    private TeacherPage CustomLearningTrackPanel = null!;

    public string errorMessage => Arguments;

    /// <summary>
    /// Follows the panel that is visible now, so it has to be read after the visibility has been
    /// switched.
    /// </summary>
    public override Control? FirstFocus => infoPanel.Visible ? infoPanel.MainButton : form.FirstControl();

    protected override void AddUIFunctions()
    {
        var superButton = new SecondaryButton("Return to Dashboard")
        {
            Clicked = () => Prompts.Leave(form.HasChanges, () => controller.GoToDashboardState()),
        };
        var infoPanelLearnMore_Btn = new SecondaryButton("Learn More", Icons.External)
        {
            Clicked = () => Prompts.BehindGate(() => NativePlugin.OpenURL(Constants.CLT_LEARN_MORE)),
        };
        var infoPanelContinue_Btn = new PrimaryButton("Continue") { MinWidth = 160, Clicked = Continue };
        var save_btn = new PrimaryButton("Save Track") { Clicked = Save };
        infoPanel.Buttons.Children = [superButton, infoPanelLearnMore_Btn, infoPanelContinue_Btn];
        CustomLearningTrackPanel = new(
            new PageHeader(Heading, "While the track runs, the class plays games from the domains that you choose."),
            form,
            Layout.Buttons(TeacherAreaButton(LeaveForTeacherArea), save_btn)
        );
        Page.Children = [infoPanel, CustomLearningTrackPanel];
        // Comes last because it needs both panels, and it also sets the back button and the
        // keyboard focus.
        ShowForm(false);
    }

    /// <summary>
    /// Goes to the log only; the adult is told through ReportFailure. The first case is reached
    /// when the call succeeded but its Data was not true.
    /// </summary>
    private static string FailureNote(ApiResult answer) =>
        answer switch
        {
            { success: true } => "CLT Adding Failed",
            { statusCode: (int)HttpStatusCode.NotFound } => "Clt Adding failed : status code 404 : error message : "
                + answer.getError(),
            _ => "Clt Adding failed :status code something other than 404 : error message : " + answer.getError(),
        };

    private void ShowForm(bool shown)
    {
        (infoPanel.Visible, CustomLearningTrackPanel.Visible) = (!shown, shown);
        // From the form, back leads to the card without a question, because the form keeps its
        // edits while hidden. From the card it leaves the page, which does ask when there are
        // changes.
        OfferBack(shown ? () => ShowForm(false) : LeaveForTeacherArea);
        Focus.Select(FirstFocus);
    }

    private void LeaveForTeacherArea() => Prompts.Leave(form.HasChanges, GoToControlPanel);

    private void Continue()
    {
        // Either sign of a missing class stops here, which is what allows Save and ToRequest to
        // use the form's class without a null check.
        if (errorMessage == NoClassAssigned || form.Class is null)
            Prompts.Tell(
                "No Class Assigned",
                "A track needs a class with a child who has a photo. Add them in the teacher area first.",
                "Got It",
                GoToControlPanel
            );
        else
            ShowForm(true);
    }

    private void Save()
    {
        // The order matters: a missing end date fails ValidateDates, so the later branches have a
        // date to work with. The second check compares with midnight today, so a track that ends
        // today is still accepted.
        if (!form.ValidateDates())
            form.CorrectEndDate();
        else if (form.EndDate < Clock.Now.Date)
            Prompts.Tell(
                "The End Date Has Passed",
                $"If these settings are saved, {form.Class!.name} will use the default Tembra game progression.",
                "Got It",
                form.CorrectEndDate
            );
        else if (form.ToRequest() is { domains.Count: > 0 } request)
            StartRoutine(() => Send(request));
        else
            Prompts.Tell("No Domain Selected", "Choose at least one domain for the track.", "Got It");
    }

    private async Task Send(CustomLearningTrackPostRequest request)
    {
        // Success alone is not enough, since Data must be true as well. After a failure the form
        // stays as it was, so the adult can try again.
        var answer = await new TeacherService().AddCustomLearningTrack(request).Awaited();
        if (answer is not { success: true, Data: true })
        {
            AppLogs.Debug(FailureNote(answer));
            answer.ReportFailure("Track Not Saved");
            return;
        }

        AppLogs.Debug("CLT Added Successfully");
        // The invariant culture keeps the date the same on every device: 5 March 2031 reads
        // 03-05-31.
        var confirmation = string.Format(
            CultureInfo.InvariantCulture,
            "Your selections for {0} will be active until {1:MM-dd-yy}!",
            form.Class!.name,
            form.EndDate
        );
        // Runs whether the pop-up is closed by its button or its cross. It goes straight to the
        // control panel, because the form still counts the saved values as changes and
        // Prompts.Leave would ask about losing them.
        Prompts.Tell(
            "Track Saved",
            confirmation,
            "Got It",
            () =>
            {
                // Taken from the request, so they name the class that was sent.
                // TrackForm.StartingChoice reads both when the form is next built.
                Preferences.SetInt(PlayerPrefsConstants.RecentlySelectedSchoolIdCLT, request.school_id);
                Preferences.SetInt(PlayerPrefsConstants.RecentlySelectedClassIdCLT, request.class_id);
                Preferences.Save();
                GoToControlPanel();
            }
        );
    }
}
