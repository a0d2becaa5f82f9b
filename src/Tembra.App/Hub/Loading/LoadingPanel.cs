/*
 * Draws the loading picture and holds the bar's state. Show is the one way in, and it can be
 * called by overlapping loads in any order, since the bar keeps its highest value so far.
 */
using Tembra.Art.Backdrops;
using Tembra.Art.Journey;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Hub.Loading;

/// <summary>What a child sees while their world is being fetched: the rocket, and a bar that only ever grows.</summary>
internal sealed class LoadingPanel : Stack
{
    private readonly Label loadingDescriptionText = new("", TypeScale.Body) { Grow = 1, MaxLines = 1 };
    private readonly Label loadingPercentageText = new("0 %", TypeScale.Button);
    private readonly ProgressBar loadingBar = new() { Height = 22 };

    public LoadingPanel() =>
        Children = [
            new Image(Setting.NightSky.Still),
            new Image(Rocket.InFlight) { Anchor = Anchor.Center, Offset = new(0, -110) },
            new Card
            {
                Width = 720,
                Anchor = Anchor.Bottom,
                Offset = new(0, -2 * Space.Huge),
                Children =
                [
                    loadingBar,
                    new Row { Gap = Space.Medium, Children = [loadingDescriptionText, loadingPercentageText] },
                ],
            },
        ];

    public void Show(string description, float fill)
    {
        loadingDescriptionText.Text = description;
        // The current fill is the lower limit. At 0.6, a late report of 0.2 leaves the bar at 0.6,
        // while 1.2 is cut to 1.
        loadingBar.FillAmount = Math.Clamp(fill, loadingBar.FillAmount, 1);
        // Read back from the bar and not from the argument, so number and bar agree.
        loadingPercentageText.Text = CommonUtils.ConvertToPercentageText(loadingBar.FillAmount);
    }
}
