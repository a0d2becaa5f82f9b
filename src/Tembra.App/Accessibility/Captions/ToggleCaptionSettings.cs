/*
 * Offers the caption sizes and carries out what the switch asks for. SwitchToggle stores the
 * child's size in currentFontSizeSelected and then raises its event, which reaches
 * HandleToggleEvent to fold the drawer, apply the size and show or hide the band. A click on a
 * button goes straight to ChangeFontSize, which hands the code to the renderer and marks the
 * chosen button.
 */
using Tembra.Art.Theme;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;
using Tembra.Engine.UI;

namespace Tembra.App.Accessibility.Captions;

/// <summary>The three buttons for the size of captions, which unfold below the switch while it is on.</summary>
public sealed class ToggleCaptionSettings : Component
{
    private const float ButtonHeight = 64;
    /// <summary>
    /// Height of the open drawer; the row sits at its bottom edge, so the part beyond the buttons'
    /// height becomes the gap above them.
    /// </summary>
    private const float expandedStatePosition = ButtonHeight + Space.Medium;
    private const double UnfoldTime = 0.4;
    private const double AppearDelay = 0.25;
    private const double AppearTime = 0.15;
    private const double VanishTime = 0.1;

    private static readonly ControlLook Chosen = new(
        new Box(Shades.PrimarySoft, Space.ControlRadius) { Border = Shades.Primary, BorderWidth = 4 }
    );

    private readonly SRTRenderer _captionRenderer;
    private readonly Row sizeButtons;

    /// <summary>
    /// SwitchToggle overwrites this in its OnStart, before the first switch event from there
    /// applies it.
    /// </summary>
    public int currentFontSizeSelected = CaptionSize.Big;

    public ToggleCaptionSettings(SRTRenderer renderer)
    {
        _captionRenderer = renderer;
        bigFontButton = SizeButton("FontSize Large", CaptionSize.Big, letterSize: 42);
        mediumFontButton = SizeButton("FontSize Medium", CaptionSize.Medium, letterSize: 31);
        smallFontButton = SizeButton("FontSize Small", CaptionSize.Small, letterSize: 22);
        sizeButtons = new Row
        {
            Gap = Space.Medium,
            Height = ButtonHeight,
            Anchor = Anchor.BottomEdge,
            Children = [bigFontButton, mediumFontButton, smallFontButton],
        };
        Drawer = new Stack { Height = 0, Children = [sizeButtons] };
    }

    /// <summary>The buttons, for the settings panel, which grows and shrinks with them.</summary>
    public Element Drawer { get; }

    public Button bigFontButton { get; }
    public Button mediumFontButton { get; }
    public Button smallFontButton { get; }

    public void HandleToggleEvent(bool on)
    {
        var pace = Drawer.IsLive ? 1 : 0;
        ChangeWidth(on ? expandedStatePosition : 0, UnfoldTime * pace);
        // Opening, the buttons wait 0.25 s and appear over 0.15 s, so they are complete just as
        // the drawer ends its 0.4 s unfolding. Closing, they vanish in the first 0.1 s.
        ChangeAlphaOfImages(on, (on ? AppearTime : VanishTime) * pace, wait: on ? AppearDelay * pace : 0);

        ChangeFontSize(currentFontSizeSelected);
        _captionRenderer.subtitlePanelGO.Active = on;
    }

    public void ChangeFontSize(int sizeCode)
    {
        currentFontSizeSelected = sizeCode;
        _captionRenderer.SetSizeOfText(sizeCode);
        // An unknown code marks the medium button, which agrees with CaptionSize.FontSizeOf giving
        // it the medium size; the code itself stays stored as it came.
        var (chosen, note) = sizeCode switch
        {
            CaptionSize.Big => (bigFontButton, "Font Size to be set is big."),
            CaptionSize.Medium => (mediumFontButton, "Font Size to be set is medium."),
            CaptionSize.Small => (smallFontButton, "Font Size to be set is small."),
            _ => (mediumFontButton, "Default Font Size to be set is medium."),
        };
        Log.Info(note);
        // The cast requires that the row hold nothing but buttons.
        foreach (var button in sizeButtons.Children.Cast<Button>())
            button.Look = button == chosen ? Chosen : Looks.Secondary;
    }

    private void ChangeWidth(float height, double seconds)
    {
        // Folding starts from the present height, so a reversal midway does not jump.
        var from = Drawer.Height ?? 0;
        new Tween(Owner, Drawer, seconds, t => Drawer.Height = float.Lerp(from, height, t)).InRealTime();
    }

    private void ChangeAlphaOfImages(bool on, double seconds, double wait)
    {
        // The row must be visible before it can fade in, but may be hidden only once it has faded
        // out, hence the second assignment at the end of the tween.
        sizeButtons.Visible |= on;
        sizeButtons.Owner.FadeTo(on ? 1 : 0, seconds).InRealTime().After(wait).Then(() => sizeButtons.Visible = on);
    }

    private Button SizeButton(string name, int sizeCode, float letterSize) =>
        new()
        {
            Name = name,
            Grow = 1,
            Height = ButtonHeight,
            Clicked = () => ChangeFontSize(sizeCode),
            Children =
            [
                new Label("Aa", new TextStyle(Fonts.Learning, letterSize, Shades.Text).Centered())
                {
                    Anchor = Anchor.Center,
                },
            ],
        };
}
