using Tembra.Engine.UI;

namespace Tembra.App.Spares;

/// <summary>Lets its object's text box grow with its text up to a width, beyond which the text wraps.</summary>
public sealed class ContentSizeFitterMaxWidth : Component
{
    public required float maxWidth;

    protected override void OnEnable()
    {
        var box = Owner.Require<Element>();
        (box.Width, box.MaxWidth) = (null, maxWidth);
    }
}
