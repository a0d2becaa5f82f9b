using Tembra.App.Screens.Pages;
using Tembra.Art.Sound;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Opening;

/// <summary>The title screen, between the adults' part and the children's. It checks the account, then waits for a tap.</summary>
[ScreenOf(UIState.splashAnimationState)]
public sealed class SplashAnimationState : BaseState<TitleArguments>
{
    private const double HintDelay = 2;
    private const double HintFade = 1;

    private readonly Button clickButton = new() { Name = "Touch to Play" };
    private TitleShow? splashScreen;

    public override Control? FirstFocus => clickButton;

    public override void OnStateEnter()
    {
        base.OnStateEnter();
        if (!CheckTitleScreenStatus())
            return;

        controller.settingsButton.Active = true;
        splashScreen = Owner.Add(new TitleShow());
        controller.PlayBGAudio(Music.Title);
        SetAudioVolumeAccordingToSoundControlValues();

        clickButton.Clicked = SkipAnimation;
        ShowTouchToPlay();

        FetchablesManager.Instance.GetLeastUsedGames();
        if (!dataController.HasStarteddDownloadingAllGames)
            FetchablesManager.Instance.DownloadAllGamesAsync(dataController.sceneNames_InSeq);
        dataController.HasStarteddDownloadingAllGames = true;
    }

    public override void OnControlKey() => PageActions.ToggleGear();

    protected override void OnEnable() =>
        VolumeSliderController.gameVolumechangeDelegate += SetAudioVolumeAccordingToSoundControlValues;

    protected override void OnDisable()
    {
        VolumeSliderController.gameVolumechangeDelegate -= SetAudioVolumeAccordingToSoundControlValues;
        if (splashScreen is not null)
            uiController?.StopBGAudio();
    }

    private static Row Hint() =>
        new()
        {
            Anchor = Anchor.Bottom,
            Offset = new(0, -Space.Wide),
            Gap = Space.Medium,
            Padding = new(Space.Small, Space.Small, Space.Wide, Space.Small),
            Background = Looks.Round.Normal,
            Children =
            [
                new Icon(Icons.Play, Shades.Surface, 68)
                {
                    Padding = new(17, 15, 13, 15),
                    Background = new Box(Shades.Primary, Space.Round),
                },
                new Label("Touch to Play", TypeScale.Title),
            ],
        };

    private static void SkipAnimation()
    {
        if (dataController.user is { role: UserRole.Child } child)
        {
            dataController.BeginPlay(child.id);
            controller.GoToChildLoadingState();
        }
        else
            controller.GoToSchoolSelectState();
    }

    private void ShowTouchToPlay()
    {
        var touchToPlayText = Page.Add(clickButton).Add(Hint());
        touchToPlayText.Owner.Opacity = 0;
        After(HintDelay, () => touchToPlayText.Owner.FadeTo(1, HintFade));
    }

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

    private void SetAudioVolumeAccordingToSoundControlValues()
    {
        splashScreen?.Sound.Volume = GameVolume.Level;
        controller.VolumeBGAudio(GameVolume.Level);
    }
}
