/*
 * Supplies legs, body, wings and beak for birds, which add their own tail and head and override or
 * extend the rest.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters.Troupe;

/// <summary>A bird, with wings for arms and a pale breast.</summary>
internal abstract class Fowl(Ink plumage, Ink quills, Ink breast) : Figure
{
    protected static readonly Ink Beak = 0xFFB524;

    protected Ink Plumage => plumage;

    protected Ink Quills => quills;

    protected Ink Breast => breast;

    /// <summary>
    /// Just under the beak's lower point at -155.
    /// </summary>
    public override float MouthLevel => -154;

    public override void Leg(Sketch s) => s.Bold(Tube("M21-44V-8M21-8L40-6M21-8L9-6M21-8L27-4", 7), Beak, 2);

    public override void Body(Sketch s)
    {
        s.Bold(Oval(0, -88, 57, 56), plumage);
        s.Solid(Oval(5, -79, 38, 42), breast, 4);
    }

    /// <summary>
    /// Three feathers share the root (38, -122) and fan out at different angles.
    /// </summary>
    public override void Arm(Sketch s) =>
        s.Bold(
            Leaf(38, -122, 74, 150, 0.27f) + Leaf(38, -122, 70, 166, 0.24f) + Leaf(38, -122, 60, 130, 0.27f),
            quills,
            4
        );

    /// <summary>
    /// Nothing to draw by default, though Still calls it; Owl overrides it for tufts.
    /// </summary>
    public override void Ear(Sketch s) { }

    public override void Snout(Sketch s) => s.Bold(Curve("M-12-168Q0-179 12-168Q7-158 0-155Q-7-158-12-168Z"), Beak, 2);
}
