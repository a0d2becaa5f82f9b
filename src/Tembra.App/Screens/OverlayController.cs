using Tembra.App.Screens.Overlay;
using Tembra.App.Teachers;
using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>Everything that lies over the screens and is shared by them. It lives for the whole run.</summary>
public sealed class OverlayController : Component
{
    /// <summary>How much the blocking text darkens a screen that should stay faintly visible.</summary>
    public const float Dimmed = 0.8f;

    /// <summary>Null until the control panel has been loaded, as under the game picker.</summary>
    public static OverlayController? Instance;

    public readonly DocumentPage eulacanvas = new(Documents.EulaTitle, Documents.Eula, keyStep: 0.15f);
    public readonly DocumentPage privatePolicy = new(Documents.PrivacyTitle, Documents.Privacy, keyStep: 0.25f);
    public readonly ChangeSchoolController schoolChangeWindow = new();
    public readonly ChildLockFunctionality childLockPopup = new();
    public readonly ParentalGateController parentalGateController = new();
    public readonly WaitingScreen blackCanvas = new();
    public readonly LoadingBarSubState loadingBar = new();
    public readonly PopUpWindow popUpWindow = new();
    public readonly PopupNotification popupNotification = new();

    private readonly PreparingScreen prepareToTembraCanvas = new();

    /// <summary>Whether children use what lies beneath. No screen is current on the way into a game.</summary>
    internal static bool IsAmongChildren => uiController?.stateManager.CurrentScreen is null or { IsForChildren: true };

    /// <summary>While it is set, slow downloads go unremarked.</summary>
    public bool isGamePlaying { get; private set; }

    /// <summary>
    /// Blocks the screen with a message until its holder lets go of it, or until another screen is entered.
    /// </summary>
    public IDisposable SetTextOverlay(string overlayText, float alpha) => blackCanvas.Show(overlayText, alpha);

    /// <inheritdoc cref="SetTextOverlay"/>
    public IDisposable ShowWaiting(float alpha = 1) => SetTextOverlay("Please wait...", alpha);

    /// <inheritdoc cref="SetTextOverlay"/>
    public IDisposable ShowSyncing(float alpha = 0.5f) => SetTextOverlay("Please wait... \n Sync in progress.", alpha);

    /// <summary>What was waited for is there, whoever waited.</summary>
    public void HideText() => blackCanvas.Clear();

    public void SetPrepareToTembr(bool shown) => prepareToTembraCanvas.Visible = shown;

    public ChangeSchoolController GetSchoolChangeUI() => schoolChangeWindow;

    public void SetSchoolChange(bool shown) => schoolChangeWindow.Visible = shown;

    public void ShowPopUP(PopUpOtions options, bool startPopup = true)
    {
        if (startPopup)
            popUpWindow.Show(options);
        else
            popUpWindow.Hide();
    }

    /// <summary>A pop-up that only wants to be acknowledged.</summary>
    public void ShowMessage(string heading, string description, Action? acknowledged = null) =>
        ShowPopUP(
            new(heading, description, "Okay")
            {
                showcloseButton = true,
                crossButtonCallback = acknowledged,
                button1Callback = acknowledged,
            }
        );

    public void CloseDocuments()
    {
        privatePolicy.Hide();
        eulacanvas.Hide();
    }

    /// <summary>Puts the keyboard back at the start of the current screen.</summary>
    public void RemoveUpDownArrowManager()
    {
        if (uiController?.stateManager.CurrentScreen?.FirstFocus is { } control)
            Focus.Select(control);
    }

    public void SetGamePlaying(bool playing)
    {
        if (playing)
            DecideOnDownloadSpeedPopupVisibility(0, 0);
        isGamePlaying = playing;
    }

    /// <param name="speed">Of the last download, in kilobytes a second.</param>
    /// <param name="size">Of the last download, in kilobytes.</param>
    public void DecideOnDownloadSpeedPopupVisibility(double speed, long size)
    {
        if (!isGamePlaying)
            popupNotification.Report(speed, size);
    }

    internal static void Create()
    {
        var owner = new SceneObject("Overlay");
        owner.KeepAcrossLoads();
        Instance = owner.Add(new OverlayController());

        var order = 0;
        foreach (var layer in Instance.FromBackToFront())
            new SceneObject(layer.GetType().Name + " Canvas", owner).Add(
                new Canvas
                {
                    SortingLayer = SortingLayer.Overlay,
                    Order = ++order * 100,
                    Children = [layer],
                }
            );
    }

    protected override void OnUpdate()
    {
        var back = Keyboard.BackWentDown;
        if ((!back && !Keyboard.SettingsWentDown) || Focus.IsTyping)
            return;

        Focus.RingShows = true;
        if (back)
            Keyboard.CountOnce();
        var screen = Focus.Trap is null ? uiController?.stateManager.CurrentScreen : null;
        if (!back)
            screen?.OnControlKey();
        else if (Focus.Trap is DocumentPage page)
        {
            page.Hide();
            RemoveUpDownArrowManager();
        }
        else
            screen?.OnBackKey();
    }

    protected override void OnDestroy() => Instance = null;

    private Element[] FromBackToFront() =>
        [
            eulacanvas,
            privatePolicy,
            schoolChangeWindow,
            childLockPopup,
            parentalGateController,
            prepareToTembraCanvas,
            blackCanvas,
            loadingBar,
            popUpWindow,
            popupNotification,
        ];
}
