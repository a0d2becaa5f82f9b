using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>A short message with an icon, which takes no room while it has no text.</summary>
public sealed class Notice : Row
{
    private readonly Label label;

    public Notice(Tone? tone = null)
    {
        tone ??= Tone.Error;
        label = new Label("", TypeScale.Small.In(tone.Strong)) { Grow = 1 };
        (Visible, Gap, AlignItems, Padding) = (false, Space.Small, Align.Start, new(Space.Medium, 12));
        Background = new Box(tone.Soft, Space.ControlRadius);
        Children = [new Icon(tone.Icon, tone.Strong, 20), label];
    }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            Visible = label.Text.Length > 0;
        }
    }
}
