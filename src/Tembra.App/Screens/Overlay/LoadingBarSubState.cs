/*
 * Shows loading progress as a card over the current screen. SetAllOptions opens it or changes its
 * texts, changeSlideValue moves the bar, and FinishedLoading hides it. The same controls are
 * reused for each loading, so their state carries over until SetAllOptions resets it.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>A progress bar over the screen, which never moves back.</summary>
public sealed class LoadingBarSubState : Modal
{
    private const float WidthWithText = 600;
    private const float HeightUnderRocket = 128;

    private readonly Label HeaddingText = new Heading("");
    private readonly Label descriptionText = new Paragraph("") { Grow = 1 };
    private readonly Label progressPercentageText = new("", TypeScale.Button);
    private readonly ProgressBar progressImage = new();
    private readonly Row status;
    private readonly Card card;

    public LoadingBarSubState()
    {
        Visible = false;
        status = new Row { Children = [descriptionText, progressPercentageText] };
        Children = [card = new Card { Children = [HeaddingText, progressImage, status] }];
    }

    public string Percentage => progressPercentageText.Text;

    public void SetAllOptions(LoadingBarOptions options)
    {
        // Only a newly opened bar starts from zero. A call during loading changes the texts and
        // leaves the bar where it is.
        if (!Visible)
            progressImage.FillAmount = 0;
        Visible = true;
        MakeRoomForRocket(overlayController is { blackCanvas.ShowsRocket: true });
        (HeaddingText.Text, descriptionText.Text) = (options.heddingText, options.descriptionText);
        // This percentage runs from 0 to 100 and sets only the label, whereas changeSlideValue
        // takes 0 to 1: 42.4 here and 0.424 there give "42%" and "42.40%".
        progressPercentageText.Text = $"{MathF.Round(options.progressPercentage)}%";
    }

    /// <param name="value">From 0 to 1.</param>
    public void changeSlideValue(float value)
    {
        // Reports that arrive while hidden or that fall behind are dropped: at 0.5, a value of 0.3
        // changes nothing.
        if (Visible && value >= progressImage.FillAmount)
            (progressImage.FillAmount, progressPercentageText.Text) = (value, $"{value * 100:F2}%");
    }

    public void FinishedLoading() => Visible = false;

    /// <summary>
    /// Children wait with the rocket, which has dimmed the screen already. Under it, the bar alone says enough.
    /// </summary>
    private void MakeRoomForRocket(bool flies)
    {
        // Both cases set each property, because the card may have been laid out for the other one
        // last time.
        HeaddingText.Visible = status.Visible = !flies;
        (card.Width, card.Background) = flies
            ? (WaitingScreen.RocketCardWidth, WaitingScreen.NightSky)
            : (WidthWithText, Looks.Card);
        (card.Anchor, card.Offset, Background) = flies
            ? (Anchor.Bottom, new Vector2(0, -HeightUnderRocket), null)
            : (Anchor.Center, Vector2.Zero, new Box(Shades.Scrim));
    }

    public sealed record LoadingBarOptions(string heddingText, string descriptionText, float progressPercentage = 0);
}
