namespace Tembra.App.Content;

/// <summary>
/// What content and play sessions ask of the overlay and the router. Neither exists before the control panel.
/// </summary>
public static class ContentScreens
{
    public static ILoadingBar LoadingBar { get; } = new OverlayBar();

    /// <summary>Covers the screen while a game's scene is on its way.</summary>
    public static IDisposable? CoverForLoading() => overlayController?.ShowSyncing(OverlayController.Dimmed);

    public static void ShowLoadError()
    {
        static void BackToTitle() => uiController?.GoToSplashAnimationState();

        overlayController?.HideText();
        overlayController?.ShowPopUP(
            new PopUpOtions("Error", "Oops, Something went wrong.", "Okay")
            {
                showcloseButton = true,
                button1Callback = BackToTitle,
                crossButtonCallback = BackToTitle,
            }
        );
    }

    public static void NoInternetForAdult() => uiController?.GoToNoInternetState(NoInternetState.UserType.Adult);

    private sealed class OverlayBar : ILoadingBar
    {
        public void Begin() =>
            overlayController?.loadingBar.SetAllOptions(new(ILoadingBar.Heading, ILoadingBar.Description));

        public void MoveTo(float fraction) => overlayController?.loadingBar.changeSlideValue(fraction);

        public void End() => overlayController?.loadingBar.FinishedLoading();
    }
}
