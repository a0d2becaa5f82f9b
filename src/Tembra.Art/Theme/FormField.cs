using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>
/// An input with its label above and, when it is wrong, the reason below. A change takes the reason away.
/// </summary>
public sealed class FormField : Column
{
    private readonly Notice error = new() { Background = null, Padding = 0 };

    public FormField(string label, Control input)
    {
        (Label, Input) = (label, input);
        input.Name ??= label;
        Gap = 6;
        Children = [new Label(label, TypeScale.Label), input, error];
        if (input is TextField text)
            text.Changed += _ => Error = "";
        if (input is DatePicker date)
        {
            date.Changed += _ => ReportMisread("");
            date.Misread = ReportMisread;
        }
    }

    public string Label { get; }

    public Control Input { get; }

    /// <summary>What is wrong with the input, or nothing.</summary>
    public string Error
    {
        get => error.Text;
        set
        {
            error.Text = value;
            Input.Look = error.Visible ? Looks.FaultyField : Looks.Field;
        }
    }

    /// <summary>
    /// Without a reason to take away, the look stays: a form also marks dates that do not go together.
    /// </summary>
    private void ReportMisread(string typed)
    {
        if (typed != "")
            Error = $"There is no day {typed} (month/day/year).";
        else if (Error != "")
            Error = "";
    }
}
