/*
 * Shows a note at the top of the screen when a finished download was slow for its size. Each
 * report sets the visibility afresh, so a fast download takes the note away and another slow one
 * brings it back after it was dismissed.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>The note that downloads are slow. It blocks nothing.</summary>
public sealed class PopupNotification : Row
{
    // Sizes are in kilobytes, and speeds in kilobytes a second.
    private const long MediumFrom = 1000;
    private const long SmallBelow = 1500;
    private const long LargeFrom = 2500;
    private const double SmallShareEachSecond = 0.8;
    private const double MediumShareEachSecond = 0.9;
    private const double LargeSpeed = 2000;

    public PopupNotification()
    {
        (Visible, Anchor, Offset, Gap, Padding) = (
            false,
            Anchor.Top,
            new(0, Space.Large),
            Space.Medium,
            new(Space.Medium, Space.Small)
        );
        Background = Looks.Card with { Fill = Shades.WarningSoft, Radius = Space.Medium };
        Children =
        [
            new Icon(Icons.Clock, Shades.Warning),
            new Label("The connection is slow, so loading may take a little longer.", TypeScale.Body),
            new IconButton("Dismiss", Icons.Close) { Clicked = ClosePopUp },
        ];
    }

    public void SetPopUpSucessAction() => Visible = true;

    public void ClosePopUp() => Visible = false;

    internal void Report(double speed, long size)
    {
        // Between 1000 and 1499 both of the first two tests apply, and the higher limit decides:
        // 1200 kilobytes at 1000 a second pass the first (960) but count as slow by the second
        // (1080).
        var isSlow =
            (size < SmallBelow && speed < SmallShareEachSecond * size)
            || (size is >= MediumFrom and < LargeFrom && speed < MediumShareEachSecond * size)
            || (size >= LargeFrom && speed < LargeSpeed);
        // A speed below 1 hides the note, as does the report of 0 and 0 when a game starts.
        Visible = isSlow && speed >= 1;
        if (Visible)
            AppLogs.Debug("SetPOpUPSuccess DecideOnDownloadSpeedPopupVisibility- Games");
    }
}
