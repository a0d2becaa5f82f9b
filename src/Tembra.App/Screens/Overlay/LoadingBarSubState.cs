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

    public LoadingBarSubState()
    {
        (Visible, Background) = (false, new Box(Shades.Scrim));
        var status = new Row { Children = [descriptionText, progressPercentageText] };
        Children =
        [
            new Card
            {
                Width = 600,
                Anchor = Anchor.Center,
                Children = [HeaddingText, progressImage, status],
            },
        ];
    }

    public string Percentage => progressPercentageText.Text;

    public void SetAllOptions(LoadingBarOptions options)
    {
        if (!Visible)
            progressImage.FillAmount = 0;
        Visible = true;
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

    public sealed record LoadingBarOptions(string heddingText, string descriptionText, float progressPercentage = 0);
}
