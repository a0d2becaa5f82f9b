/*
 * Runs the title screen: it first makes sure that somebody is signed in with a complete account,
 * then starts the animation, the music and the downloads in the background. When
 * CheckTitleScreenStatus has already entered another screen, OnStateEnter stops and none of this
 * starts. A tap leads through GoOn to the child's loading screen or to the choice of school. The
 * splashScreen field stays null until the check has passed, and the volume and clean-up code
 * depend on that.
 */
using Tembra.App.Screens.Pages;
using Tembra.Art.Sound;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Opening;

/// <summary>
/// The title screen, between the adults' part and the children's. It checks the account, then waits for a tap.
/// </summary>
[ScreenOf(UIState.splashAnimationState)]
public sealed class SplashAnimationState : BaseState<TitleArguments>
{
    private const double HintDelay = 2;
    private const double HintFade = 1;
    private const int MusicMinutes = 3;
    private const double MusicFade = 5;

    private readonly Button touchToPlay = Hint();
    private TitleShow? splashScreen;
    private Tween? musicFade;

    public override Control? FirstFocus => touchToPlay;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        if (!CheckTitleScreenStatus())
            return;

        // From here on dataController.user is not null, because the check returns true only for a
        // signed-in user.
        controller.settingsButton.Active = true;
        splashScreen = Owner.Add(new TitleShow());
        controller.PlayBGAudio(Music.Title);
        SetAudioVolumeAccordingToSoundControlValues();
        TimeOutAfter(MusicMinutes, FadeMusic);

        ShowTouchToPlay();

        // Children find themselves by their picture, so one that has not come yet is tried again before they look for
        // it.
        Routine.Start(() => new TeacherService().GetAndSaveAllUserImages(MissingPhotos.Of(dataController.user!)));
        FetchablesManager.Instance.GetLeastUsedGames();
        // The flag is raised as soon as the download has been started, not when it ends, so coming
        // back to this screen does not start a second one.
        if (!dataController.HasStarteddDownloadingAllGames)
            FetchablesManager.Instance.DownloadAllGamesAsync(dataController.sceneNames_InSeq);
        dataController.HasStarteddDownloadingAllGames = true;
    }

    public override void OnControlKey() => PageActions.ToggleGear();

    protected override void OnEnable() =>
        VolumeSliderController.gameVolumechangeDelegate += SetAudioVolumeAccordingToSoundControlValues;

    protected override void OnDisable()
    {
        // Undoes the subscription of OnEnable. Without this the static delegate would keep calling
        // a screen that has been left.
        VolumeSliderController.gameVolumechangeDelegate -= SetAudioVolumeAccordingToSoundControlValues;
        // Without a show this screen never started its music, so it must not stop what is playing
        // for another screen.
        if (splashScreen is not null)
            uiController?.StopBGAudio();
    }

    /// <summary>
    /// Static, as is GoOn, because a field initializer calls it and cannot use instance members.
    /// </summary>
    private static Button Hint() =>
        new()
        {
            Name = "Touch to Play",
            Anchor = Anchor.Bottom,
            Offset = new(0, -Space.Wide),
            Padding = new(Space.Small, Space.Small, Space.Wide, Space.Small),
            Look = Looks.Round,
            Clicked = GoOn,
            Children =
            [
                new Row
                {
                    Gap = Space.Medium,
                    Children =
                    [
                        new Icon(Icons.Play, Shades.Surface, 68)
                        {
                            Padding = new(17, 15, 13, 15),
                            Background = new Box(Shades.Primary, Space.Round),
                        },
                        new Label("Touch to Play", TypeScale.Title),
                    ],
                },
            ],
        };

    /// <summary>
    /// BeginPlay comes before the change of screen, so the child is already set when the loading
    /// screen opens.
    /// </summary>
    private static void GoOn()
    {
        if (dataController.user is { role: UserRole.Child } child)
        {
            dataController.BeginPlay(child.id);
            controller.GoToChildLoadingState();
        }
        else
            controller.GoToSchoolSelectState();
    }

    /// <summary>A touch anywhere will do. The keyboard has the button that says so.</summary>
    private void ShowTouchToPlay()
    {
        // The outer button takes taps at once, while the hint is still transparent. The hint
        // starts to fade in after 2 seconds and is fully visible after 3.
        Page.Add(new Button { Focusable = false, Clicked = GoOn }).Add(touchToPlay);
        touchToPlay.Owner.Opacity = 0;
        After(HintDelay, () => touchToPlay.Owner.FadeTo(1, HintFade));
    }

    /// <summary>
    /// The configurable screen takes precedence, even when nobody is signed in. Each branch that
    /// returns false has opened another screen, except that the last one leaves both to
    /// AccountCheck.
    /// </summary>
    private bool CheckTitleScreenStatus()
    {
        if (Arguments.checkForConfigurableScreen)
            controller.GoToConfigurableScreenState(MessagePoint.Title, CustomMessageTypesToSend.all);
        else if (dataController.user is not { } user)
            controller.GoToLoginState();
        else
            return AccountCheck.Passes(user, Arguments.shouldvalidateParentLogin, controller);
        return false;
    }

    /// <summary>
    /// Whoever leaves Tembra alone ends up here, so it would play through the night. Whoever sets the volume hears it
    /// again.
    /// </summary>
    private void FadeMusic() =>
        musicFade ??= Owner.Animate(GameVolume.Level, 0, MusicFade, controller.VolumeBGAudio).InRealTime();

    private void SetAudioVolumeAccordingToSoundControlValues()
    {
        // The fade has to stop first, or it would go on overwriting the volume set below. Clearing
        // the field lets FadeMusic start a new one, since its ??= would otherwise keep the stopped
        // tween.
        musicFade?.Stop();
        musicFade = null;
        splashScreen?.Sound.Volume = GameVolume.Level;
        controller.VolumeBGAudio(GameVolume.OfMusic());
    }
}
