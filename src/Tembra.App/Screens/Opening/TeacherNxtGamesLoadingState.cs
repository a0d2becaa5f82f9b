/*
 * Loads everything in a fixed sequence: school pictures, class pictures, child photos, the list of
 * next games, then zones, shared content and the games themselves. Each step owns a Stage, a
 * stretch of the one progress bar, and reports through Show. Load awaits the steps one after
 * another because later ones use what earlier ones stored. The end is normally the title screen,
 * while a failed request for next games leads to the no-internet screen. Leaving the state
 * releases the pause on other downloads and refreshes the child form data.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Opening;

/// <summary>
/// Fetches the pictures and the games that the signed-in user's children will need, under one progress bar.
/// </summary>
[ScreenOf(UIState.teacherNxtGamesLoadingState)]
public sealed class TeacherNxtGamesLoadingState : BaseState
{
    private const string Finding = "Finding Tembra Experiences...";
    private const string Downloading = "Downloading Tembra Experiences...";

    /// <summary>
    /// The stretches must join without gaps: six of 0.1 reach 0.6, and the games take the remaining
    /// 0.4. A new stage means shifting the starts after it.
    /// </summary>
    private static readonly Stage Schools = new("Loading Schools...", 0);
    private static readonly Stage Classes = new("Loading Classes...", 0.1f);
    private static readonly Stage Photos = new("Loading Child Photos...", 0.2f);
    private static readonly Stage NextGames = new(Finding, 0.3f);
    private static readonly Stage Zones = new(Finding, 0.4f);
    private static readonly Stage SharedContent = new(Downloading, 0.5f);
    private static readonly Stage Games = new(Downloading, 0.6f, Share: 0.4f);

    private readonly ProgressBar loadingBar = new();
    private readonly Label loadingDescriptionText = new("", TypeScale.Body) { Grow = 1 };
    private readonly Label loadingPercentageText = new("0 %", TypeScale.Button);
    /// <summary>
    /// Held from the start of the game downloads until OnStateExit. It stays null when there are no
    /// games to fetch.
    /// </summary>
    private IDisposable? pauseOfOtherDownloads;

    private static FetchablesManager Content => FetchablesManager.Instance;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        overlayController.SetGamePlaying(false);
        Page.Add(
            new Column
            {
                Anchor = Anchor.Center,
                Width = 620,
                Gap = Space.Wide,
                Offset = new(0, -FooterState.Thickness),
                Children =
                [
                    new Image(Brand.Logo) { Height = 130 },
                    new Card
                    {
                        Children = [loadingBar, new Row { Children = [loadingDescriptionText, loadingPercentageText] }],
                    },
                ],
            }
        );

        // Without a user whose id is at least 1 there is nothing to ask the server for, so loading
        // is skipped.
        if (dataController.user is { id: >= 1 } teacher)
            StartRoutine(() => Load(teacher));
        else
            GoToNextScreen();
    }

    public override void OnStateExit()
    {
        overlayController.SetGamePlaying(true);
        pauseOfOtherDownloads?.Dispose();
        Routine.Start(async () =>
            dataController.OnFetchMasterChildFormResult(await new MasterDataService().FetchMasterChildForm())
        );
    }

    private static void GoToNextScreen() => controller.GoToSplashAnimationState();

    private async Task Load(Teacher teacher)
    {
        // This must come before the class icons, as it fills the masterClassCollection from which
        // both take their lists.
        await LoadSchoolPictures();
        await DownloadClassIcons();
        await LoadChildPhotos(teacher);
        await OnTeacherNxtGamesResponse(await FindTembraExperiance(teacher));
    }

    /// <summary>When the lists of pictures cannot be fetched, those of the last time serve.</summary>
    private async Task LoadSchoolPictures()
    {
        var answer = await new MasterDataService().FetchMasterClassroom();
        if (!answer.success)
            AppLogs.Debug(" MasterClassroomResponse Failed : in OnFetchMasterClassResult ");
        // A failed answer is handed on as well; the check above only logs it.
        dataController.OnFetchMasterClassResult(answer);
        await dataController.DownloadSchoolImages(
            dataController.masterClassCollection?.schoolImages,
            Counting(Schools)
        );
    }

    private Task DownloadClassIcons() =>
        dataController.DownloadClassroomImages(
            dataController.masterClassCollection?.classroomImages,
            Counting(Classes)
        );

    private Task LoadChildPhotos(Teacher teacher) =>
        new TeacherService().GetAndSaveAllUserImages_TeacherLoading(MissingPhotos.Of(teacher), Counting(Photos));

    private Task<TeacherNextGamesResponse> FindTembraExperiance(Teacher teacher) =>
        new TeacherService().FetchTeacherNextGames(teacher.id, fraction => Show(NextGames, fraction));

    /// <summary>
    /// An answer with data starts the downloads, and an accepted one without data goes straight on.
    /// Anything else counts as failure, and the error text is shown only when there is a status
    /// code other than 0.
    /// </summary>
    private async Task OnTeacherNxtGamesResponse(TeacherNextGamesResponse answer)
    {
        AppLogs.Debug(
            $" TeacherNextGamesResponse {(answer.success ? "Success" : "Failed")} : in OnTeacherNxtGamesResponse "
        );
        if (answer.HasData)
            await CheckForAllTeacherGames(answer.Data);
        else if (answer.IsAccepted)
            GoToNextScreen();
        else
        {
            controller.GoToNoInternetState(NoInternetState.UserType.Adult);
            if (answer.statusCode != 0)
                overlayController.ShowMessage("", answer.error.message);
        }
    }

    private async Task CheckForAllTeacherGames(ChildNextGames next)
    {
        // Without a master game collection the list is empty. Zones and shared content are still
        // fetched, and only the game download is left out.
        var gameScenes =
            dataController.masterGameCollection?.ScenesOf(next).ConvertAll(scene => scene.game_screen_name) ?? [];
        // A false result ends the loading here, before shared content and games, and this method
        // opens no other screen.
        if (!await Content.DownloadZone_Routine(true, InPercent(Zones)))
            return;
        await Content.DownloadGenericAssetsAsync(true, InPercent(SharedContent));

        if (gameScenes.Count > 0)
        {
            pauseOfOtherDownloads = Content.DownloadPauseToken.Pause();
            await Content.DownloadGamesAsync(gameScenes, InPercent(Games));
        }

        Settings.DebugLog("CheckForAllTeacherGamesComplete for total scenes ... " + gameScenes.Count);
        // Fills the bar even when there were no games to report progress.
        Show(Games, 1);
        // The user may have left during the downloads, and then this late finish must not pull
        // them to the title screen.
        if (IsCurrent)
            GoToNextScreen();
    }

    /// <summary>
    /// Showing 0 at once puts up the stage's text before the first report. The cast keeps the
    /// fraction: 3 of 4 gives 0.75, where integer division would give 0.
    /// </summary>
    private Action<int, int> Counting(Stage stage)
    {
        Show(stage, 0);
        return (current, total) => Show(stage, (float)current / total);
    }

    /// <summary>
    /// For downloads that report from 0 to 100. In Games, 25 becomes 0.25 and puts the bar at 0.6 +
    /// 0.4 * 0.25 = 0.7.
    /// </summary>
    private Action<float> InPercent(Stage stage) => percent => Show(stage, percent / 100);

    private void Show(Stage stage, float done)
    {
        loadingBar.FillAmount = stage.Start + stage.Share * done;
        loadingDescriptionText.Text = stage.Text;
        loadingPercentageText.Text = CommonUtils.ConvertToPercentageText(loadingBar.FillAmount);
    }

    /// <summary>A step of the loading, and its stretch of the bar.</summary>
    private sealed record Stage(string Text, float Start, float Share = 0.1f);
}
