using Tembra.Engine.UI;

namespace Tembra.Art.Theme;

/// <summary>A white sheet that holds a form or a message.</summary>
public class Card : Column
{
    public Card() => (Background, Padding, Gap, BlocksPointer) = (Looks.Card, Space.Wide, Space.Medium, true);
}
