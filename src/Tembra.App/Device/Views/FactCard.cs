using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>A small table of captions and values. A dash stands for what the device does not have.</summary>
internal sealed class FactCard : Card
{
    private const string Nothing = "–";
    private const float CaptionWidth = 140;

    private readonly Label[] values;

    public FactCard(string title, params string[] captions)
    {
        (Padding, Gap) = (new(Space.Large, Space.Medium), Space.Small);
        values = Array.ConvertAll(
            captions,
            caption => new Label(Nothing, TypeScale.Small.In(Shades.Text)) { Name = $"{title} {caption}", Grow = 1 }
        );
        Children =
        [
            new Heading(title),
            .. captions.Zip(
                values,
                (caption, value) =>
                    new Row
                    {
                        AlignItems = Align.Start,
                        Children = [new Footnote(caption) { Width = CaptionWidth }, value],
                    }
            ),
        ];
    }

    /// <summary>The values, in the order of the captions.</summary>
    public void Show(params string[] texts)
    {
        foreach (var (label, text) in values.Zip(texts))
            label.Text = text == "" ? Nothing : text;
    }
}
