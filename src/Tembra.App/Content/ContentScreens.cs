namespace Tembra.App.Content;

/// <summary>What content and play sessions ask of the overlay and the screen router.</summary>
public static class ContentScreens
{
    public const float Dark = 0.8f;
    public const float Dim = 0.5f;

    public static event Action<string>? Requested;

    public static Zone ActiveZone { get; set; } = Zone.TreeHouse;

    public static ILoadingBar LoadingBar => new OverlayBar();

    public static void ShowWait() => Requested?.Invoke(nameof(ShowWait));

    public static void ShowSync(float darkness) => Requested?.Invoke(nameof(ShowSync));

    public static void HideOverlay() => Requested?.Invoke(nameof(HideOverlay));

    public static void SetGamePlaying(bool isPlaying) => Requested?.Invoke(nameof(SetGamePlaying));

    public static void ReportSpeed(double speed, long kilobytes) => Requested?.Invoke(nameof(ReportSpeed));

    public static void ShowLoadError() => Requested?.Invoke(nameof(ShowLoadError));

    public static void NoInternetForAdult() => Requested?.Invoke(nameof(NoInternetForAdult));

    public static void NoInternetForChild() => Requested?.Invoke(nameof(NoInternetForChild));

    public static void GoToGame() => Requested?.Invoke(nameof(GoToGame));

    public static void GoToExplore(bool asAdmin) => Requested?.Invoke(nameof(GoToExplore));

    public static void GoToReward() => Requested?.Invoke(nameof(GoToReward));

    public static void GoToChildLoading() => Requested?.Invoke(nameof(GoToChildLoading));

    public static void GoBackToZone() => Requested?.Invoke(nameof(GoBackToZone));

    public static void ShowScreens() => Requested?.Invoke(nameof(ShowScreens));

    private sealed class OverlayBar : ILoadingBar
    {
        public void Begin() => Requested?.Invoke(nameof(Begin));

        public void MoveTo(float fraction) => Requested?.Invoke(nameof(MoveTo));

        public void End() => Requested?.Invoke(nameof(End));
    }
}
