/*
 * Seats the guests in an even row along the table, each beside a slice of pie, and has the ending
 * swap the given objects for this party. Everything hangs on one hidden parent, so a single Show
 * reveals it, and the guests that are returned stay unseen until then.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Pies;

/// <summary>When the game ends, the last pie is shared out, and everybody has a slice.</summary>
public static class SharedPie
{
    private const float TableWidth = 8.4f;
    private static readonly Ink Crust = 0xE5A865;

    private static readonly Sprite Slice = Drawn.Sprite(
        "slice of pie",
        s =>
        {
            s.Bold(Oval(0, 0, 66, 13), Ink.White, 3);
            s.Bold(Polygon(-52, -24, 50, -38, 50, -4, -52, 2).Rounded(3), Paints.Tangerine, 4);
            s.Bold(Polygon(-52, -24, 32, -68, 50, -38).Rounded(4), Crust.Light(0.3f), 4);
            s.Flat(Disc(-12, -36, 5) + Disc(8, -43, 5) + Disc(28, -50, 5), Paints.Tangerine);
            s.Bold(Tube("M32-66L50-38", 14), Crust, 3);
        }
    );

    /// <param name="level">Of the table top.</param>
    /// <param name="before">What makes room for the guests.</param>
    /// <returns>The guests at the table.</returns>
    public static SceneObject[] SharesPie(this Stage stage, Sprite[] guests, float level, params SceneObject[] before)
    {
        var (party, step) = (new SceneObject("Pie party", stage.Play).Hidden(), TableWidth / guests.Length);
        var seated = new SceneObject[guests.Length];
        foreach (var (seat, guest) in guests.Index())
        {
            // Four guests get 2.1 each, with centres at -3.15, -1.05, 1.05 and 3.15. Guest and
            // slice are moved apart around that centre, by 0.58 in all.
            var place = new Vector2(step * (seat - (guests.Length - 1) / 2f), level);
            seated[seat] = stage.Standing(guest, place + new Vector2(0.22f, 0), size: 1.15f, party);
            stage.Prop(Slice, place - new Vector2(0.36f, 0), size: 0.7f, party, order: 6);
        }
        Array.ForEach(before, thing => stage.Ending.Before.Hide(thing));
        stage.Ending.Before.Show(party).Sound(Sounds.Munch);
        return seated;
    }
}
