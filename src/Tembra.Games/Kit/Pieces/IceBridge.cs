/*
 * Lays the scenery once, then gives each round its own number blocks and a penguin that crosses
 * after a right answer. LayIceBridge leaves the gap's place empty, and GapInBridge fills it with a
 * slot and a hidden answer block. Both go through PlaceOf, so the blocks line up. One penguin
 * serves all rounds.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Kit.Pieces;

/// <summary>A row of numbered ice blocks with a gap. Once that is mended, a penguin hops across.</summary>
public static class IceBridge
{
    public const float BlockSide = 2.1f;

    private const float Row = -0.25f;
    private const float Bank = 4.2f;

    /// <summary>Rises from the left. It has no room for a number.</summary>
    private static readonly Sprite SnowBank = Drawn.Sprite(
        "snow bank",
        s =>
        {
            var ice = Curve("M-150 104C-132 40-112-92-52-92H66C78-92 84-86 84-72V104Z");
            s.Bold(ice, 0xC4E6F8, 5);
            using (s.Within(ice))
                s.Flat(Curve("M-170 40L-90-110H100V-46Q78-26 56-44T8-40T-40-24T-92 14T-136 74Z"), Ink.White);
            s.Line("M-40 40L-66 76M40 10L14 50M52 34L40 52", Ink.White, 6);
        }
    );

    /// <summary>Why the penguin needs a bridge.</summary>
    private static readonly Sprite Channel = Drawn.Sprite(
        "channel in the ice",
        s =>
        {
            s.Fade(Box(-260, -28, 520, 58), 0x8CCBF0, 0x5FB2E6);
            s.Line("M-226 20h44M-64-18h36M40 22h52M176-14h40", Ink.White.Alpha(0.6f), 4);
        }
    );

    public static void LayIceBridge(this Stage stage)
    {
        stage.Prop(Channel, new Vector2(0, Row - 0.94f), order: -5);
        // Five shadows reach from -4.2 to 4.2, so the outer two lie under the banks.
        for (var block = -2; block <= 2; block++)
            stage.Prop(Props.Shadow(170), new Vector2(block * BlockSide, Row - BlockSide / 2 + 0.08f), order: -4);
        // The bank is drawn rising from the left, so the right one is mirrored by a scale of -1.
        foreach (var side in (int[])[-1, 1])
            stage.Prop(SnowBank, new Vector2(side * Bank, Row), order: -2).Scale = new Vector2(-side, 1);
        var penguin = stage.Standing(Pictures.Penguin, Top(Bank), size: 1.8f, order: 8);
        foreach (var round in stage.Rounds)
        {
            foreach (var (place, number) in round.Lesson.Shown.Index().Where(block => !IsGap(block.Item)))
                stage.Prop(Holders.IceBlock.With(number), PlaceOf(place), BlockSide, round.Group);
            // Even rounds start on the right bank and odd ones on the left, so each crossing ends
            // where the next begins.
            var side = round.Index % 2 == 0 ? 1 : -1;
            round.Prepare(() => (penguin.Position, penguin.Scale) = (Top(side * Bank), new Vector2(side, 1)));
            // From the right, the hops land at 2.1, 0, -2.1 and -4.2, the last on the far bank.
            // Waiting 0.45 after a hop of 0.4 lets each land before the next.
            for (var block = 1; block >= -2; block--)
                round
                    .Solved.After.Move(penguin, Top(side * block * BlockSide), 0.4, hop: 0.6f)
                    .Sound(Sounds.Hop)
                    .Wait(0.45);
        }
    }

    /// <summary>A round's gap, and the hidden block that mends it. Call it once the options are made.</summary>
    public static (SceneObject Gap, SceneObject Mended) GapInBridge(this Stage stage, StagedRound round)
    {
        // The lesson must show a gap: without one the index is -1, which falls on the left bank.
        var at = PlaceOf(round.Lesson.Shown.ToList().FindIndex(IsGap));
        var gap = stage.Prop(stage.Furniture.Slot(), at, BlockSide * 0.9f, round.Group);
        stage.Prop(Choices.Gap, at, size: 1, gap, order: 1);
        return (gap, stage.Prop(round.Answer, at, BlockSide, round.Group, order: 2).Hidden());
    }

    private static bool IsGap(Sprite number) => number.Name == Choices.Gap.Name;

    /// <summary>
    /// Places 0, 1 and 2 lie at -2.1, 0 and 2.1.
    /// </summary>
    private static Vector2 PlaceOf(int block) => new((block - 1) * BlockSide, Row);

    private static Vector2 Top(float x) => new(x, Row + BlockSide / 2 - 0.15f);
}
