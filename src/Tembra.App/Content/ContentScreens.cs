namespace Tembra.App.Content;

/// <summary>What content and play sessions ask of the overlay and the router. Neither exists before the control panel.</summary>
public static class ContentScreens
{
    public static ILoadingBar LoadingBar { get; } = new OverlayBar();

    public static OverlayController? Overlay => OverlayController.Instance;

    public static UIController? Router => UIController.uiController;

    /// <summary>Covers the screen while a game's scene is on its way.</summary>
    public static void CoverForLoading() =>
        Overlay?.SetTextOverlay(true, "Please wait... \n Sync in progress.", 0, 0, 0, OverlayController.Dimmed);

    public static void ShowLoadError()
    {
        static void BackToTitle() => Router?.GoToSplashAnimationState();

        Overlay?.HideText();
        Overlay?.ShowPopUP(
            new PopUpOtions("Error", "Oops, Something went wrong.", "Okay")
            {
                showcloseButton = true,
                button1Callback = BackToTitle,
                crossButtonCallback = BackToTitle,
            }
        );
    }

    public static void NoInternetForAdult() => Router?.GoToNoInternetState(NoInternetState.UserType.Adult);

    private sealed class OverlayBar : ILoadingBar
    {
        public void Begin() => Overlay?.loadingBar.SetAllOptions(new(ILoadingBar.Heading, ILoadingBar.Description));

        public void MoveTo(float fraction) => Overlay?.loadingBar.changeSlideValue(fraction);

        public void End() => Overlay?.loadingBar.FinishedLoading();
    }
}
