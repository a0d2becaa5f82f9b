using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>A progress bar over the screen, which never moves back.</summary>
public sealed class LoadingBarSubState : Modal
{
    private readonly Label HeaddingText = new Heading("");
    private readonly Label descriptionText = new Paragraph("") { Grow = 1 };
    private readonly Label progressPercentageText = new("", TypeScale.Button);
    private readonly ProgressBar progressImage = new();
    private readonly Card card;

    public LoadingBarSubState()
    {
        Visible = false;
        var status = new Row { Children = [descriptionText, progressPercentageText] };
        Children = [card = new Card { Width = 600, Children = [HeaddingText, progressImage, status] }];
    }

    public string Percentage => progressPercentageText.Text;

    public void SetAllOptions(LoadingBarOptions options)
    {
        if (!Visible)
            progressImage.FillAmount = 0;
        Visible = true;
        MakeRoomForRocket(OverlayController.IsAmongChildren);
        (HeaddingText.Text, descriptionText.Text) = (options.heddingText, options.descriptionText);
        progressPercentageText.Text = $"{MathF.Round(options.progressPercentage)}%";
    }

    /// <param name="value">From 0 to 1.</param>
    public void changeSlideValue(float value)
    {
        if (Visible && value >= progressImage.FillAmount)
            (progressImage.FillAmount, progressPercentageText.Text) = (value, $"{value * 100:F2}%");
    }

    public void FinishedLoading() => Visible = false;

    /// <summary>Children wait with the rocket, which has dimmed the screen already.</summary>
    private void MakeRoomForRocket(bool flies) =>
        (card.Anchor, card.Offset, Background) = flies
            ? (Anchor.Bottom, new Vector2(0, -Space.Wide), null)
            : (Anchor.Center, Vector2.Zero, new Box(Shades.Scrim));

    public sealed record LoadingBarOptions(string heddingText, string descriptionText, float progressPercentage = 0);
}
