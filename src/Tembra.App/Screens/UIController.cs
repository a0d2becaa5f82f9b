/*
 * Moves the program between screens and scenes, and holds the sound sources that screens share.
 * The GoTo methods for screens pack their values into one argument and call Go, which builds the
 * screen through UIRoot and hands it to stateManager; outside the control panel scene, Go loads
 * that scene first and then runs again. Games and the dressing room set a state without a screen,
 * and worlds go through ZoneRoutes. Sign-in, dashboard and teacher control panel can pass through
 * a message screen on the way. Create has to run before uiController can be used.
 */
using Tembra.App.Screens.SignIn;
using Tembra.App.Teachers.Children;
using Tembra.Art.Speech;
using Tembra.Engine.UI;
using static Tembra.App.Screens.UIState;

namespace Tembra.App.Screens;

/// <summary>The router: the one way from screen to screen. It lives for the whole run.</summary>
public sealed class UIController : Component
{
    /// <summary>Null until the control panel has been loaded, as under the game picker.</summary>
    public static UIController? uiController;

    public bool canAccesDressingRoom;
    public int dressingRoomAttemptCount;

    private readonly UIRoot root;

    private UIController(SceneObject owner)
    {
        root = new UIRoot(owner);
        stateManager = new UIStateManager(root);
        cpAudioSource = owner.Add(new AudioSource());
        cpBGAudioSource = owner.Add(new AudioSource { Loop = true });
    }

    public UIStateManager stateManager { get; }

    public AudioSource cpAudioSource { get; }

    public AudioSource cpBGAudioSource { get; }

    public Canvas mainCanvas => root.MainCanvas;

    public SceneObject clouds => root.Clouds;

    public FooterState footerPanel => root.Footer;

    /// <summary>Hidden and without a handler whenever a screen is entered.</summary>
    public Button backButton => root.BackButton;

    public SceneObject settingsButton => root.SettingsButton;

    public Language currentSelectedLanguage { get; private set; }

    /// <summary>Set by the gear, so that the dashboard reminds a parent of missing information.</summary>
    public bool shouldShowPopupAfterGearSequence { get; set; }

    public UserChildValidation.ChildValidationState userChildValidationDestinationState { get; private set; }

    /// <summary>The mode in which the dressing room was last opened.</summary>
    public DressingRoomMode dressingRoomMode { get; private set; }

    private static bool IsInControlPanel => SceneLoader.Active.Name == Constants.CP_SCENE_NAME;

    public void GoToLandingPage(FromState from) => Go(landingPageState, from);

    /// <summary>
    /// The type reaches the form only when checkForConfigurableScreen is false; the message screen
    /// gets none of it. To ask for the password again, pass false, as LoginState.Return does for
    /// LOGIN_MANAGE_CHILDERN.
    /// </summary>
    public void GoToLoginState(LoginState.LoginScreenState type = default, bool checkForConfigurableScreen = true)
    {
        if (checkForConfigurableScreen)
            GoToConfigurableScreenState(MessagePoint.SignIn, CustomMessageTypesToSend.preLogin);
        else
            Go(loginState, type);
    }

    public void GoToResetPassword() => Go(resetPasswordState);

    public void GoToCreateNewPassword(string currentPassword) => Go(createPasswordState, currentPassword);

    public void GoToEulaAgreementState(EULAState.EULAScreenState type) => Go(eulaState, type);

    /// <summary>
    /// Go takes a single object, so the four values travel together in MessageArguments. LoginState
    /// sets the two agreement flags after a sign-in, while the calls in this class leave them
    /// false.
    /// </summary>
    public void GoToConfigurableScreenState(
        int screenIndex,
        CustomMessageTypesToSend type,
        bool goToEula = false,
        bool goToEulaKids = false
    ) => Go(configurableScreenState, new MessageArguments(screenIndex, type, goToEula, goToEulaKids));

    public void GoToTeacherNxtGamesLoadingState() => Go(teacherNxtGamesLoadingState);

    public void GoToSplashAnimationState(
        bool shouldValidateParentLogin = true,
        bool checkForConfigurableScreen = true
    ) => Go(splashAnimationState, new TitleArguments(shouldValidateParentLogin, checkForConfigurableScreen));

    public void GoToSchoolSelectState() => Go(selectSchoolState);

    public void GoToClassSelection() => Go(classSelectionState);

    public void GoToChildLogin() => Go(childLoginState);

    public void GoToParentChildValidationState(UserChildValidation.ChildValidationState state) =>
        Go(parentsChildValidationState, state);

    public void GoToParentMissingChildInfoState() => Go(parentMissingChildInfo);

    public void GoToNoInternetState(
        NoInternetState.UserType userType,
        NoInternetState.ExceptionType exceptionType = default
    )
    {
        // Set first, so that the language is in place before the screen is made.
        SetCurrentChildLanguage(PlayingChild.Language);
        Go(noInternetState, new NoInternetArguments(userType, exceptionType));
    }

    /// <summary>
    /// Messages come first only when asked for and in the control panel scene. Coming from a world,
    /// the call goes straight to Go, which loads the control panel and then enters the dashboard
    /// without messages.
    /// </summary>
    public void GoToDashboardState(bool checkForConfigurableScreen = true)
    {
        if (checkForConfigurableScreen && IsInControlPanel)
            GoToConfigurableScreenState(MessagePoint.Dashboard, CustomMessageTypesToSend.all);
        else
            Go(dashboardState);
    }

    /// <summary>
    /// Unlike the dashboard, this does not look at the scene: from anywhere, the default leads to
    /// the messages, and false to the panel itself.
    /// </summary>
    public void GoToTeacherControlPanelState(bool checkForConfigurableScreen = true)
    {
        if (checkForConfigurableScreen)
            GoToConfigurableScreenState(MessagePoint.ControlPanel, CustomMessageTypesToSend.all);
        else
            Go(controlPanelState);
    }

    public void GoToAdminState() => Go(adminState);

    public void GoToGetHelpScreenState(FromState from) => Go(getHelpState, from);

    public void GoToEditProfileState() => Go(editProfileState);

    public void GoToCreateClassState(ClassCreationState state, int classId, string school) =>
        Go(createClassState, new CreateClassArguments(state, classId, school));

    public void GoToCreateClassSuccessState(int classId, bool fromOnboarding) =>
        Go(createClassSuccessState, new ClassCreatedArguments(classId, fromOnboarding));

    public void GoToEditClassChooseState(string school) =>
        Go(editChooseClassToEditState, new ClassArguments(School: school));

    public void GoToEditClassState(int classId) => Go(editClasssState, new ClassArguments(classId));

    public void GoToAddChildState(ChildAdditionState state, ADDCHILD panel, int classID, string school) =>
        Go(addChildState, new AddChildArguments(state, panel, classID, school));

    public void GoToChooseChildToState(string school, int classId) =>
        Go(editChooseChildToEditState, new ClassArguments(classId, school));

    public void GoToEditChildState(int childId, ChildDraft? unsaved = null) =>
        Go(editChildState, new ChildArguments(childId, unsaved));

    public void GoToCloseCaptionState(int childId, ChildDraft? unsaved = null) =>
        Go(closeCaptionState, new ChildArguments(childId, unsaved));

    public void GoToCustomLearingTrackState(string errorMessage) => Go(customLearningTrackState, errorMessage);

    public void GoToDeviceInformationState(DeviceInfoCurrentState state) => Go(deviceInformationState, state);

    public void GoToExploreTembraState(ExploreState state) => Go(exploreTembraState, state);

    public void GoToChildLoadingState() => Go(childLoadingState);

    public void GoToTimeToPlayState(int childId) => Go(timeToPlayState, new ChildArguments(childId));

    public void GoToRewardScreenState() => Go(rewardScreenState);

    public void GoToAvatarCreationState() => Go(avatarCreationState);

    /// <summary>
    /// Only changes the state. No screen is made here and no scene is loaded, as Go would do.
    /// </summary>
    public void GoToGameState() => stateManager.SetUIState(gameState);

    public void GoToDressingRoomState(DressingRoomMode mode)
    {
        // Stored ahead of the load, so that the new scene can read it. The load is not awaited, so
        // the state changes while it may still be running.
        dressingRoomMode = mode;
        SceneLoader.Load(Constants.DRESSING_ROOM_SCENE);
        stateManager.SetUIState(dressingRoomState);
    }

    /// <param name="byPassID">The world to pass straight on to; -1 works it out from the child's progress.</param>
    public void GoToZoneSelectionState(bool bypass, bool handAnim, int byPassID = -1)
    {
        // The map is prepared before either screen is made. When PlayingChild.IsEnglish is false,
        // espZoneSelectionState is entered; UIRoot puts both screens in the scene and not on the
        // main canvas.
        ZoneRoutes.PrepareMap(bypass, handAnim, byPassID);
        Go(PlayingChild.IsEnglish ? zoneSelectionState : espZoneSelectionState);
    }

    public void GoToTreeHouseState() => LoadWOTZone(Constants.TREEHOUSE_SCENE);

    public void GoToTreehouseBasecampState(bool isEnglish) =>
        LoadWOTZone(Constants.TREEHOUSE_BASECAMP_SCENE, isEnglish);

    public void GoToSovisBeachState(bool isEnglish) => LoadWOTZone(Constants.SOVI_BEACH_SCENE, isEnglish);

    public void GoToBorroFarmState(bool isEnglish) => LoadWOTZone(Constants.BORRO_FARM_SCENE, isEnglish);

    public void GoToTazloCityState(bool isEnglish) => LoadWOTZone(Constants.TAZLO_CITY_SCENE, isEnglish);

    public void GoToQaroMagicalForestState(bool isEnglish) =>
        LoadWOTZone(Constants.QARO_MAGICAL_FOREST_SCENE, isEnglish);

    public void GoToDrPlimboLunarWorkshopState(bool isEnglish) =>
        LoadWOTZone(Constants.DR_PLIMBO_LUNAR_WORKSHOP_SCENE, isEnglish);

    /// <summary>Loads a world, whose scene then enters its own screen.</summary>
    public void LoadWOTZone(string zonename, bool isEnglish = true) =>
        Run(() => ZoneRoutes.Loadwotzoneasync(this, zonename, isEnglish));

    public void PlayOneShotAudio(AudioClip? clip, float volume = 1)
    {
        // A missing clip is passed over in silence, so callers need not check. PlayAudio and
        // PlayBGAudio do require one.
        if (clip is not null)
            cpAudioSource.PlayOneShot(clip, volume);
    }

    public void PlayAudio(AudioClip clip, float volume = 1) => Play(cpAudioSource, clip, volume);

    public void StopAudio() => Silence(cpAudioSource);

    public void PlayBGAudio(AudioClip clip, float volume = 1) => Play(cpBGAudioSource, clip, volume);

    public void StopBGAudio() => Silence(cpBGAudioSource);

    public void VolumeBGAudio(float volume) => cpBGAudioSource.Volume = volume;

    public void SetCurrentChildLanguage(Language language) => currentSelectedLanguage = language;

    public void SetDestinationStateForUserValidation(UserChildValidation.ChildValidationState state) =>
        userChildValidationDestinationState = state;

    /// <summary>Signs out here and now, whatever the backend answers.</summary>
    public void LogOut(bool shouldGoToLogin = true)
    {
        // Has to come before LogOutCleanup, as it reports the id of the user who is leaving.
        DataController.RaiseAppEvent(AppEventType.app_logout_event, $"user {dataController.user?.id} logout");
        // Runs on its own and its answer is only logged, so a slow backend holds up neither the
        // cleanup nor the way to the form.
        Routine.Start(async () => Settings.DebugLog("in OnLogoutResponseResult" + await new AuthService().Logout()));
        dataController.LogOutCleanup();
        if (shouldGoToLogin)
            GoToLoginState();
    }

    /// <summary>
    /// Leaves whatever is open after the backend has ended the sign-in. An adult's no-internet screen goes on to the
    /// form by itself.
    /// </summary>
    internal void LeaveRevoked(string reason)
    {
        if (stateManager.CurrentScreen is NoInternetState { user: NoInternetState.UserType.Adult })
            return;
        GoToLoginState();
        overlayController!.ShowMessage("Logged Out", reason);
    }

    /// <summary>Sends a new picture of the playing child's avatar, from the data folder.</summary>
    public void SendAvatarPicture(string localFile)
    {
        // The check uses the full path, but only the file name is handed on. With no child logged
        // in, nothing is sent or logged.
        if (!File.Exists(localFile))
            Settings.DebugLog("SendAvatarPicture file does not exist at " + localFile);
        else if (dataController.getLoginChild() is { } child)
            dataController.transactionAvatarImagesController.AddAndSend(child.id, Path.GetFileName(localFile));
    }

    internal static void Create()
    {
        var owner = new SceneObject("UI Root");
        // Go loads scenes, and the router with its main canvas has to outlive the scene that is
        // left.
        owner.KeepAcrossLoads();
        uiController = owner.Add(new UIController(owner));
    }

    protected override void OnStart()
    {
        string[] addresses =
        [
            Constants.BASE_URL,
            Constants.addressable_remote_path_prod,
            Constants.addressable_remote_path_stg,
        ];
        // A single missing address is enough to stop the start: the no-internet screen comes up,
        // and neither the date is fetched nor the landing page opened.
        if (addresses.Any(string.IsNullOrEmpty))
        {
            GoToNoInternetState(NoInternetState.UserType.Adult);
            return;
        }

        // Runs alongside, so the landing page does not wait for the network.
        Run(footerPanel.GetDateFromNetwork);
        GoToLandingPage(FromState.defaultBehaviour);
    }

    protected override void OnDestroy()
    {
        uiController = null;
        // The gear is an object of its own outside the owner, so it does not go with it and is
        // destroyed here.
        settingsButton.Destroy();
    }

    private static void Play(AudioSource source, AudioClip clip, float volume)
    {
        source.Volume = volume;
        source.Play(clip);
    }

    private static void Silence(AudioSource source)
    {
        source.Stop();
        source.Clip = null;
    }

    /// <summary>
    /// Enters a screen. What a child plays ends first: two of them would share the sound and the keys.
    /// </summary>
    private void Go(UIState state, object? arguments = null)
    {
        // In the control panel, the screen receives its arguments as it is made and then becomes
        // the current one. A state without an entry in CPScreensFolio throws. From elsewhere the
        // call returns before the screen exists: GoToChildLogin in a world runs LoadSceneAsync,
        // then OnSceneLoadComplete, then Go again, which now finds the control panel active and
        // makes the screen.
        if (IsInControlPanel)
            stateManager.SetUIState(state, root.InstantiateBlueprint(state, arguments));
        else
            Run(() => LoadSceneAsync(state, arguments));
    }

    private async Task LoadSceneAsync(UIState state, object? arguments)
    {
        // Play counts as stopped for as long as the load takes; OnSceneLoadComplete turns it on
        // again.
        overlayController!.SetGamePlaying(false);
        await SceneLoader.Load(Constants.CP_SCENE_NAME);
        OnSceneLoadComplete(state, arguments);
    }

    private void OnSceneLoadComplete(UIState state, object? arguments)
    {
        overlayController!.HideText();
        overlayController!.SetGamePlaying(true);
        // Must not come before the load is done: with another scene still active, Go would start
        // loading all over.
        Go(state, arguments);
    }
}
