/*
 * Draws a garment for the upper body in two steps: DrawBody fills the trunk and clips the front to
 * it, and DrawSleeve draws one sleeve, on the side of positive x, which the caller mirrors for the
 * other.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children.Clothes;

/// <summary>A shirt, jumper or jacket: its cloth, the length of its sleeves, and what is on its front.</summary>
public sealed record Top(int Index, string Name, Ink Cloth, float SleeveLength, Action<Sketch> Front)
    : Garment(Index, Name)
{
    public const float Sleeveless = 0;
    public const float Short = 21;
    public const float Long = 35;

    private const float Turn = 8;

    internal Ink? SleeveCloth { get; init; }

    internal void DrawBody(Sketch s, ChildView view)
    {
        var turn = view == ChildView.Side ? Turn : 0;
        var body = Curve("M0-123H17Q30-122 31-108L34-66Q18-60 0-60Z").Paired - Oval(turn / 2, -124, 13, 11);
        s.Bold(body, Cloth, 5);
        using (s.Within(body))
            s.Put(Front, turn, -92);
    }

    internal void DrawSleeve(Sketch s)
    {
        if (SleeveLength == Sleeveless)
            return;
        var cloth = SleeveCloth ?? Cloth;
        // The arm's tube is cut at SleeveLength from the shoulder: a short sleeve ends at 21, and
        // its lighter cuff runs from 17 to 21.
        var sleeve = Tube(ChildBody.ArmLine, 20) & Disc(28, -112, SleeveLength);
        s.Bold(sleeve, cloth, 3);
        s.Flat(sleeve - Disc(28, -112, SleeveLength - 4), cloth.Light(0.45f));
    }
}
