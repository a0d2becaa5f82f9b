/*
 * Builds one row per caption in the constructor and keeps each value label beside the function
 * that reads its text, so that Show only has to rewrite the labels.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Device.Views;

/// <summary>A small table of captions and values. A dash stands for what the device does not have.</summary>
internal sealed class FactCard<TFacts> : Card
{
    private const string Nothing = "–";
    private const float CaptionWidth = 140;

    private readonly List<(Label Label, Func<TFacts, string> Value)> values = [];

    public FactCard(string title, params (string Caption, Func<TFacts, string> Value)[] facts)
    {
        (Padding, Gap) = (new(Space.Large, Space.Medium), Space.Small);
        Add(new Heading(title));
        foreach (var (caption, value) in facts)
        {
            var label = new Label(Nothing, TypeScale.Small.In(Shades.Text)) { Name = $"{title} {caption}", Grow = 1 };
            values.Add((label, value));
            Add(
                new Row { AlignItems = Align.Start, Children = [new Footnote(caption) { Width = CaptionWidth }, label] }
            );
        }
    }

    public void Show(TFacts facts)
    {
        // The pattern fails for null as well as for an empty string, so either brings the dash
        // back rather than leaving the text of an earlier call.
        foreach (var (label, value) in values)
            label.Text = value(facts) is { Length: > 0 } text ? text : Nothing;
    }
}
