/*
 * Shows one card for two audiences. For a child it repeats a spoken request for help and turns on
 * the gear. For an adult it tests the web site and the server in a loop; once the server answers,
 * Reconnect waits for reading time, disk space and the server's acceptance, then restarts the
 * application. Entry and exit both stop the routines and the audio, so one visit's work does not
 * run on into the next.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Speech;
using Tembra.Art.Theme;
using Tembra.Engine.Net;
using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>
/// For an adult, tests the connection and starts the application again when it is back.
/// For a child, asks for a grown-up, who comes in through the gear.
/// </summary>
[ScreenOf(UIState.noInternetState)]
public sealed class NoInternetState : BaseState<NoInternetArguments>
{
    private const string ServerProblem = "Orvalis Connection Problem";
    /// <summary>
    /// Also spaces the restarts and the repeated requests for the master settings.
    /// </summary>
    private const double SecondsBetweenTests = 30;
    private const double SecondsToRead = 3;
    private const double SecondsBetweenNotices = 10;
    private const int Notices = 3;

    private static readonly Line Notice = new(
        "Oh no, we have a problem. Please ask a grown-up for help.",
        "Ay, tenemos un problema. Pide ayuda a un adulto, por favor."
    );

    /// <summary>
    /// Static, so it outlives this screen and the restart, and a screen that soon comes back still
    /// knows when the last one was. Null until the first restart.
    /// </summary>
    private static double? restartedAt;

    /// <summary>
    /// Set on entry, before the routines that write to it begin.
    /// </summary>
    private MessageCard card = null!;

    public enum UserType
    {
        Adult,
        Child,
    }

    public enum ExceptionType
    {
        NoInternet = 0,
        NoPicture = 2,
    }

    public override bool IsForChildren => user == UserType.Child;

    public UserType user => Arguments.User;

    public ExceptionType exceptionType => Arguments.Reason;

    private static string kelboWebAddress => Constants.no_internet_kelbo_Web_Address;

    private static string kelboServerURL => Constants.no_internet_kelbo_server_url;

    /// <summary>
    /// By default the web site is the server's own, and then its silence says nothing about the internet.
    /// </summary>
    private static bool HasWebSiteOfItsOwn =>
        WebAddress.TryParse(kelboWebAddress, out var webSite)
        && WebAddress.TryParse(kelboServerURL, out var server)
        && webSite.Authority != server.Authority;

    /// <summary>Takes effect when the screen is entered again.</summary>
    public void SetUserType(UserType type) => Arguments = Arguments with { User = type };

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        // The screen can be entered again, for instance after SetUserType, and the former loop
        // must not run beside the new one.
        Hush();
        card = IsForChildren
            ? new(
                Icons.Offline,
                Tone.Warning,
                "We Have a Problem",
                "To exit Tembra, touch the <b>gear icon</b> in the top-right corner."
            )
            : new(Icons.Offline, Tone.Warning, ServerProblem, "Checking for internet connection");
        // Replaces the heading for both audiences; the description stays as chosen above.
        if (Room.IsDiskFull)
            card.Heading.Text = "The Disk Is Full";
        if (!IsForChildren)
        {
            card.Body.Add(
                new Label(
                    "Tembra tries again every half minute, and goes on by itself.\nIf you were filling in a form, please check afterwards what has been saved.",
                    TypeScale.Small.Centered()
                )
                {
                    AlignSelf = Align.Center,
                    Padding = MessageCard.AboveButtons,
                }
            );
            card.Buttons.Add(new SecondaryButton(PageActions.ExitText, Icons.Power) { Clicked = Shell.Quit });
        }
        // The button appears only when a sign-in is stored.
        if (StoredSignIn.User is not null)
            card.Buttons.Add(IsForChildren ? LogOutForGrownUps() : PageActions.LogOutButton());

        // Assigning the list replaces the card of an earlier entry instead of adding a second one.
        Page.Children = [card];
        controller.settingsButton.Active = IsForChildren;
        // Started last, because the test routine changes the text of the card.
        StartRoutine(IsForChildren ? RepeatAudio : CheckWebAddressRoutine);
    }

    public override void OnStateExit() => Hush();

    public override void OnControlKey() => PageActions.ToggleGear();

    /// <summary>A child touches whatever there is, and cannot log in again.</summary>
    private static Button LogOutForGrownUps()
    {
        var button = PageActions.LogOutButton();
        // The button's own action is kept and handed to the parental gate, which runs it only
        // after a grown-up has passed.
        var logOut = button.Clicked!;
        button.Clicked = () => overlayController.parentalGateController.SetParentalSucessAction(logOut);
        return button;
    }

    /// <summary>
    /// Asks for the headers alone, since only the success or the fault of the reply is used.
    /// </summary>
    private static Task<WebReply> CheckInternetConnection(string address) =>
        Http.Send(WebCall.Head(address) with { TimeoutSeconds = Constants.reqTimeOut_webOps });

    /// <summary>
    /// A server can be reachable and still refuse every start. So a message stays until it has been read,
    /// and restarts are spaced, which leaves time to log out.
    /// </summary>
    private async Task Reconnect()
    {
        await Wait.RealSeconds(SecondsToRead);
        // Waits while a pop-up is open or the last restart is under 30 seconds old. With a restart
        // at 100 and the time now 110, it waits until 130. Before any restart the comparison with
        // null is false and holds nothing up.
        await Wait.While(() =>
            overlayController.popUpWindow.Visible || Clock.RealTime < restartedAt + SecondsBetweenTests
        );
        // Room comes first, and the server's acceptance is asked last, so that answer is fresh
        // when the restart begins.
        await AwaitRoom();
        await AwaitAdmission();
        // Noted before the restart, which destroys this screen's router.
        restartedAt = Clock.RealTime;
        Reconnected();
    }

    /// <summary>A start could save nothing, and would only lead back here.</summary>
    private async Task AwaitRoom()
    {
        while (Room.IsDiskFull)
        {
            (card.Heading.Text, card.Description.Text) = (
                "The Disk Is Full",
                "Please make some room on this computer.\nLeave Tembra open until then, and nothing is lost."
            );
            await Wait.RealSeconds(SecondsToRead);
        }
    }

    /// <summary>
    /// What answers need not be the server, and the server need not take this copy's key. The next start would fail as
    /// well.
    /// </summary>
    private async Task AwaitAdmission()
    {
        // The address may not be set yet if the start failed early, and the settings are fetched
        // from it.
        if (Constants.BASE_URL == "")
            Constants.SetBaseUrl();
        // Null from Refusal ends the loop. Otherwise the reason goes on the card and the request
        // is repeated after 30 seconds.
        while (Refusal(await new MasterDataService().FetchMasterSettings()) is { } refusal)
        {
            (card.Heading.Text, card.Description.Text) = refusal;
            await Wait.RealSeconds(SecondsBetweenTests);
        }
    }

    private static (string Heading, string Description)? Refusal(MasterSettingsResponse answer)
    {
        const int forbidden = 403;
        // The status is looked at first, as a refused key has its own advice. Then come the
        // failures that ConnectionTrouble can explain; one it can't explain gives null and does
        // not hold up the restart.
        return answer.statusCode == forbidden
                ? (
                    "The Server Refuses This Copy",
                    $"<b>{kelboServerURL}</b>\ndoes not accept the \"apiKey\" in settings.json.\nPlease ask whoever looks after that server."
                )
            : ConnectionTrouble.Explain(answer.Undelivered) is { } trouble ? (ServerProblem, trouble)
            : null;
    }

    private static void Reconnected()
    {
        // Queued uploads and logs are sent off while the session's data is at hand. Overlay and
        // router go last, and ControlPanelScene creates each of them only when it finds none.
        dataController.FlushUploadQueues();
        dataController.SendDeviceLogs();
        SceneLoader.Load(TembraApp.StartScene);
        overlayController.Owner.Destroy();
        controller.Owner.Destroy();
    }

    private void Hush()
    {
        // This also ends a Reconnect that is still waiting, because it runs inside the test
        // routine.
        StopAllRoutines();
        controller.StopAudio();
    }

    private async Task RepeatAudio()
    {
        var clip = Voice.Clip(Notice, controller.currentSelectedLanguage);
        for (var i = 0; i < Notices; i++)
        {
            controller.PlayAudio(clip);
            // The pause counts from the start of the clip, so its length is added. A clip of 4
            // seconds starts again after 14, and it plays three times in all.
            await Wait.RealSeconds(clip.Length + SecondsBetweenNotices);
        }
    }

    private async Task CheckWebAddressRoutine()
    {
        while (true)
        {
            var isKelboWebSiteConnected = (await CheckInternetConnection(kelboWebAddress)).Succeeded;
            // Taken before the server is asked, so the time of that request counts towards the
            // half minute: after 8 seconds of waiting for the server, 22 remain.
            var nextTestAt = Clock.RealTime + SecondsBetweenTests;
            // Only the server's answer ends the loop. The web site's result merely shapes the log
            // and the advice on the card.
            if (await WebServerRoutine(isKelboWebSiteConnected))
                break;

            await Wait.RealSeconds(nextTestAt - Clock.RealTime);
        }
        await Reconnect();
    }

    private async Task<bool> WebServerRoutine(bool isKelboWebSiteConnected)
    {
        var answer = await CheckInternetConnection(kelboServerURL);
        ConnectionCheckResult(answer, isKelboWebSiteConnected);
        return answer.Succeeded;
    }

    private void ConnectionCheckResult(WebReply server, bool webSiteAnswers)
    {
        // The note goes to the log alone; the words for the user are chosen separately below.
        var note = (server.Succeeded, webSiteAnswers) switch
        {
            (true, true) => "Internet available, both web address responded",
            (true, false) => "Internet available, got a response from " + kelboServerURL,
            (false, true) => $"{kelboServerURL} did not respond: {server.Error}",
            _ => "No internet available: " + server.Error,
        };
        Settings.DebugLog(note);
        // On success the card keeps its text, and Reconnect changes it only if something else
        // stands in the way.
        if (server.Succeeded)
            return;

        (card.Heading.Text, card.Description.Text) =
            ConnectionTrouble.Explain(server) is { } trouble ? (ServerProblem, $"<b>{kelboServerURL}</b>\n\n{trouble}")
            : webSiteAnswers || !HasWebSiteOfItsOwn
                ? (
                    ServerProblem,
                    $"Unable to reach Kelbo Orvalis Server\n<b>{kelboServerURL}</b>\n\nPlease make sure the site is not blocked or try again."
                )
            : ("No Internet Connection", "Please connect this device to the\ninternet to continue.");
    }
}
