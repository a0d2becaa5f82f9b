using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>
/// The top of a page: its title, a line of explanation, and the page's own buttons on the right. All are equally high.
/// </summary>
public sealed class PageHeader : Row
{
    public PageHeader(string title, string explanation, params Element[] actions)
    {
        Title = new Title(title) { MaxLines = 1 };
        Explanation = new Paragraph(explanation);
        Gap = Space.Medium;
        Children = [new Column { Grow = 1, Children = [Title, Explanation] }, .. actions];
    }

    public Label Title { get; }

    public Label Explanation { get; }
}
