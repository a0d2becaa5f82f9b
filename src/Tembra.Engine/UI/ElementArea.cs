namespace Tembra.Engine.UI;

/// <summary>Makes the whole rectangle of an element touchable.</summary>
internal sealed class ElementArea(Element element) : HitArea
{
    public override Bounds LocalBounds => element.LocalBounds;
}
