/*
 * Builds a backpack from two layers and fills the gap between them when the game ends. Backpack
 * puts up the front and hangs the inside behind it as a child. KeepsPacked takes that same object
 * and adds one picture for each earned round, with orders between the two layers, so that the
 * front covers their lower parts. ToPack works on the round's data alone and swaps one answer,
 * with its texts, for another.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Packing;

/// <summary>A backpack for a trip round the year, out of which peeks whatever has been packed.</summary>
public static class SeasonBackpack
{
    public const float Height = 3.2f;

    public static readonly Line Story = new(
        "We are packing for a trip through the seasons!",
        "¡Estamos empacando algo de cada estación del año!"
    );

    /// <summary>
    /// Both layers and the packed pictures are placed from this point, so moving it moves them
    /// together.
    /// </summary>
    public static readonly Vector2 Feet = new(0, -3.6f);

    private static readonly Line SunnyQuestion = new(
        "What protects our eyes from the summer sun?",
        "¿Qué nos protege los ojos del sol en verano?"
    );

    /// <summary>
    /// Has the same canvas size as the front, and both are put up with the same Height, which keeps
    /// the two layers in line.
    /// </summary>
    private static readonly Sprite Inside = Composed.Drawn(
        "inside of a backpack",
        224,
        224,
        s =>
        {
            s.Bold(Tube("M-22-82Q-22-102 0-102Q22-102 22-82", 9), Paints.Cherry.Dark(0.25f), 2);
            s.Bold(Box(-72, -90, 144, 160, 42), Paints.Cherry, 5);
            // The dark box is 12 pixels narrower on either side than the red one, which leaves a
            // rim around the opening.
            s.Flat(Box(-60, -78, 120, 140, 32), Paints.Cherry.Dark(0.45f));
        }
    );

    private static readonly Sprite Front = Composed.Drawn(
        "open backpack",
        224,
        224,
        s =>
        {
            s.Bold(Tube("M70-20C108 0 108 70 72 92", 12).Paired, Paints.Cherry.Dark(0.25f), 3);
            // Drawn after the straps to cover their ends. Its upper edge sags from -44 at the
            // sides to -34 in the middle, while the inside reaches up to -90, so the dark opening
            // shows above it.
            s.Bold(Curve("M-76-44Q0-24 76-44L80 74Q80 106 50 106H-50Q-80 106-80 74Z"), Paints.Cherry, 9);
            s.Line("M-72-31Q0-11 72-31", Paints.Lemon, 5);
            s.Bold(Box(-52, 20, 104, 68, 18), Paints.Cherry.Light(0.2f), 6);
            s.Line("M-40 38H40", Paints.Lemon, 5);
            s.Flat(Box(26, 38, 8, 18, 4), Paints.Lemon);
        }
    );

    /// <summary>Ice cream is nothing to pack, and a waterfall cools us down as well.</summary>
    public static Round ToPack(Round round) =>
        !Equals(round.Right[0].Value, Pictures.IceCream)
            ? round
            : round with
            {
                Question = SunnyQuestion,
                Reminder = SunnyQuestion + round.Hint,
                Explanation = new(
                    "Sunglasses protect our eyes in summer.",
                    "Los lentes de sol nos protegen los ojos en verano."
                ),
                Right = [Choices.Of(Pictures.Sunglasses)],
            };

    public static SceneObject Backpack(this Stage stage)
    {
        // The front is the parent, so scaling the returned object takes the inside along.
        var backpack = stage.Standing(Front, Feet, Height);
        stage.Prop(Inside.OnItsFeet(), Feet, Height, backpack, order: -9);
        return backpack;
    }

    /// <summary>All that was right peeks out, and comes nearer for the farewell.</summary>
    public static void KeepsPacked(this Stage stage, SceneObject backpack)
    {
        stage.Ending.Before.Scale(backpack, 1.4f, seconds: 0.6);
        // Ranked by painted height from the smallest, once for all rounds, because each place
        // below depends on the whole set.
        var byHeight = stage.Rounds.OrderBy(round => round.Right.Choice.Picture.PaintedBounds.Height).ToList();
        stage.Earns(
            round =>
            {
                // The tallest two stand behind the others, to either side.
                var place = byHeight.IndexOf(round);
                // Places 0 to 2 get x = -0.6, 0 and 0.6; places 3 and 4 get -0.5 and 0.5, in the
                // gaps between those. This suits five rounds: a sixth would land at 1.5.
                var isBehind = place > 2;
                var x = isBehind ? place - 3.5f : 0.6f * (place - 1);
                return stage.Prop(
                    round.Right.Choice.Picture.OnItsFeet(),
                    Feet + new Vector2(x, 2.1f),
                    size: isBehind ? 1.3f : 0.95f,
                    backpack,
                    order: isBehind ? -2 : -1
                );
            },
            Sounds.Pop
        );
    }
}
