using System.Globalization;
using Tembra.Engine.UI;

namespace Tembra.App.Core.Widgets;

/// <summary>
/// Fills a row of a class or child list. The row's elements are found by name, and any may be missing.
/// </summary>
public sealed class NameImageItem(Element row)
{
    private const string Grey = "#7C7C7C";

    public string Name
    {
        get;
        set => setText("Txt_Name", field = value);
    } = "";

    /// <summary>Begins with a count, which is shown bold and coloured by how high it is.</summary>
    public string FeatureText1
    {
        get;
        set => setText("Txt_FeatureName1", ColourCoded(field = value));
    } = "";

    public Sprite? ChildImage
    {
        get;
        set => setRawImage("RawImage_Photo1", field = value, fit: true);
    }

    public Sprite? FeatureImage1
    {
        get;
        set => setRawImage("RawImage_Photo2", field = value, fit: false);
    }

    /// <summary>
    /// The text as markup: its first word red below 10, orange below 30 and then green; all else grey.
    /// </summary>
    public static string ColourCoded(string text)
    {
        var words = text.Split(' ');
        var colour = (int.TryParse(words[0], CultureInfo.InvariantCulture, out var count) ? count : -1) switch
        {
            < 0 => Grey,
            < 10 => "#E20000",
            < 30 => "#F49000",
            _ => "#00AF51",
        };
        return $"<b><{colour}>{words[0]}</color></b> "
            + string.Concat(words.Skip(1).Select(word => $"<{Grey}>{word}</color> "));
    }

    private void setText(string name, string text)
    {
        foreach (var label in Named<Label>(name))
            label.Text = text;
    }

    /// <summary>Without a picture the element keeps its place, unseen.</summary>
    private void setRawImage(string name, Sprite? picture, bool fit)
    {
        foreach (var image in Named<Image>(name))
        {
            (image.Sprite, image.Tint) = (picture, Color.White.WithAlpha(picture is null ? 0 : 1));
            if (fit)
                image.SizeToParent();
        }
    }

    private IEnumerable<T> Named<T>(string name)
        where T : Element => row.Descendants().OfType<T>().Where(element => element.Name == name);
}

/// <summary>Fills a row of the list in which children are edited: its first text and its first picture.</summary>
public sealed class EditChildItem(Element row)
{
    public string Name
    {
        get => row.Find<Label>()?.Text ?? "";
        set => row.Find<Label>()?.Text = value;
    }

    public Sprite? ChildImage
    {
        get => row.Find<Image>()?.Sprite;
        set => row.Find<Image>()?.Sprite = value;
    }
}

/// <summary>Fills one choice of class picture.</summary>
public sealed class ClassPhotoItem(Element row)
{
    public string Name { get; set; } = "";

    public Sprite? ChildImage
    {
        get => Picture?.Sprite;
        set => Picture?.Sprite = value;
    }

    private Image? Picture => row.Find<Image>();
}
