using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.ScreenKeyboard;

/// <summary>
/// The on-screen keyboard of the adults' screens. It slides up at a touch on a text field, and away at any other.
/// </summary>
public sealed class KeyboardScript : Stack
{
    /// <summary>In stage pixels: a little less than what a field is lifted clear of.</summary>
    public const float KeyboardHeight = 288;

    private const float KeyboardWidth = 1040;
    private const float startYValue = KeyboardHeight + Space.Wide;
    private const double SlideTime = 0.3;
    private const int CanvasOrder = 1000;
    private static readonly string[] HomeScenes = [Constants.CP_SCENE_NAME, Constants.TP_LOADER_SCENE];

    public static KeyboardScript? instance;

    /// <summary>The user has asked for this keyboard.</summary>
    public bool hasUserSelectedToShowKeyboard;

    private readonly KeyboardLayouts layouts;
    private readonly KeyboardConfirmation keyboardConfirmationPanelGo;
    private bool _iHaveAnExternalKeyboard;

    /// <summary>The capitals came up by themselves, for the first letter of a name.</summary>
    private bool isEngLayoutBgOn;

    private KeyboardScript()
    {
        layouts = new KeyboardLayouts(this);
        keyboardConfirmationPanelGo = new KeyboardConfirmation(this);
        (Name, Width, Height, Anchor) = ("On-screen keyboard", KeyboardWidth, KeyboardHeight, Anchor.Bottom);
        (Background, BlocksPointer, Visible) = (KeyboardLayouts.Tray, true, false);
        Offset = new Vector2(0, startYValue);
        Children = [.. layouts.All, new KeyboardDragHandler(this)];
    }

    /// <summary>The keyboard is up for a field.</summary>
    public static bool keyboardEnabled => instance?.TextField is not null;

    /// <summary>The field that gets the keys.</summary>
    public TextField? TextField { get; private set; }

    private InputFieldScreenKeyboardPanelAdjusterCustomOSK? Rules =>
        TextField?.Get<InputFieldScreenKeyboardPanelAdjusterCustomOSK>();

    /// <summary>
    /// Makes the one keyboard of this run, unless it is there already. Without a hardware keyboard it is offered at
    /// once.
    /// </summary>
    public static KeyboardScript Install()
    {
        if (instance.IsAlive())
            return instance;

        var keyboard = instance = new KeyboardScript();
        keyboard.keyboardConfirmationPanelGo.Visible = !KeyboardDetection.KeyboardDetected();
        var holder = new SceneObject("Keyboard canvas");
        holder.KeepAcrossLoads();
        holder.Add(
            new Canvas
            {
                SortingLayer = SortingLayer.Overlay,
                Order = CanvasOrder,
                Children = [keyboard, keyboard.keyboardConfirmationPanelGo],
            }
        );
        holder.Add(new TouchWatch(keyboard));
        return keyboard;
    }

    public void alphabetFunction(string key)
    {
        if (TextField is null || Rules?.Accepts(key) == false)
            return;
        TextField.Insert(key);
        if (isEngLayoutBgOn)
            ShowLetters(isBig: false);
    }

    public void BackSpace()
    {
        if (TextField is { Text.Length: > 0 })
            TextField.Backspace();
        else if (Rules is { isFirstAndLastNameInputField: true })
            OfferCapital();
    }

    public void ShowLayout(Element layout)
    {
        isEngLayoutBgOn = false;
        layouts.Show(layout);
    }

    public void ShowLetters(bool isBig)
    {
        layouts.IsBig = isBig;
        ShowLayout(layouts.EngLayout);
    }

    public void HideKeyboard()
    {
        TextField = null;
        SlideTo(new Vector2(Offset.X, startYValue)).Then(() => Visible = false);
    }

    public void ToggleKeyboardConfirmationPanel()
    {
        Log.Info(
            $"KEYBOARD:: Within toggle keyboard function , is keyboard on :: {keyboardConfirmationPanelGo.Visible}"
        );
        keyboardConfirmationPanelGo.Visible = !keyboardConfirmationPanelGo.Visible;
    }

    public void EnableKeyboardActivation()
    {
        hasUserSelectedToShowKeyboard = true;
        ToggleKeyboardConfirmationPanel();
    }

    public void IhaveAnExternalKeyboardConfirmation()
    {
        _iHaveAnExternalKeyboard = true;
        ToggleKeyboardConfirmationPanel();
    }

    private void FollowTouches()
    {
        if (TextField is { CanInteract: false })
            HideKeyboard();
        if (!Pointer.WentDown || _iHaveAnExternalKeyboard || !hasUserSelectedToShowKeyboard)
            return;
        if (!HomeScenes.Contains(SceneLoader.Active.Name, StringComparer.OrdinalIgnoreCase))
            return;

        var touched = Pointer.LastTarget;
        if (touched?.GetInParent<TextField>() is { CanInteract: true } field)
            Serve(field);
        else if (keyboardEnabled && touched?.IsWithin(Owner) != true)
            HideKeyboard();
    }

    private void Serve(TextField field)
    {
        if (field == TextField)
            return;
        if (TextField is null)
            SlideTo(Vector2.Zero);
        (TextField, Visible) = (field, true);

        layouts.ToggleEmailKeyboard(field.ContentType == ContentType.EmailAddress);
        if (field.ContentType is ContentType.IntegerNumber or ContentType.DecimalNumber or ContentType.Pin)
            ShowLayout(layouts.NumLayout);
        else if (field is { ContentType: ContentType.Name, Text: "" })
            OfferCapital();
        else
            ShowLetters(isBig: false);
    }

    private void OfferCapital()
    {
        ShowLetters(isBig: true);
        isEngLayoutBgOn = true;
    }

    private Tween SlideTo(Vector2 place)
    {
        var from = Offset;
        return new Tween(Owner, nameof(Offset), SlideTime, t => Offset = Vector2.Lerp(from, place, t)).InRealTime();
    }

    /// <summary>Looks out for the keyboard, which gets no frames of its own while it is hidden.</summary>
    private sealed class TouchWatch(KeyboardScript keyboard) : Component
    {
        protected override void OnUpdate() => keyboard.FollowTouches();
    }
}
