/*
 * Pairs a bar with a fixed-width number, and Show sets both from one fraction, 1 being 100%.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>A progress bar with its percentage beside it.</summary>
internal sealed class PercentBar : Row
{
    private const float NumberWidth = 48;

    private readonly ProgressBar bar = new() { Grow = 1 };
    private readonly Label percent = new("0%", TypeScale.Label) { Width = NumberWidth };

    public PercentBar()
    {
        Gap = Space.Medium;
        Children = [bar, percent];
    }

    public void Show(float fraction)
    {
        // Calls after the bar is gone do nothing. Halves round to even: 0.125 gives 12.5 and reads
        // 12%.
        if (this.IsAlive())
            (bar.FillAmount, percent.Text) = (fraction, $"{MathF.Round(fraction * 100)}%");
    }
}
