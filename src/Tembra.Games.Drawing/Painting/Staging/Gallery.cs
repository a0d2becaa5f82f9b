/*
 * Lays out a hidden scene object with one card per round, at most three to a row, and returns it
 * with the slots for the drawings. Build works out one picture size from the easel's proportions
 * and the fullest row, then hangs a rope and its cards row by row, while Card draws the sheet and
 * pegs behind a picture. The slots keep the order of the stage's rounds, and each is a child of
 * its card, which the ending relies on to bring in picture and tag together.
 */
namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>Builds the washing lines on which a game's drawings hang at its end.</summary>
internal static class Gallery
{
    private const int PerRow = 3;
    private const float RowWidth = 10.3f;
    private const float WidestPicture = 4.4f;

    /// <summary>Keeps the upper line clear of the row of stars.</summary>
    private const float TallestPicture = 2.5f;
    private const float Border = 0.14f;
    private const float Gap = 0.5f;
    private const float TagSize = 0.7f;

    /// <summary>Room for the tags, and for the pegs below them.</summary>
    private const float BetweenRows = TagSize + 2 * Border;

    private static readonly Sprite Rope = Drawn.Sprite(
        "gallery rope",
        s => s.Line("M-660-30Q-500 0-400 0H400Q500 0 660-30", new Ink(Palette.Brown), 6)
    );

    public static (ResultView View, DrawingSlot[] Slots) Build(Stage stage, Easel easel)
    {
        var root = new SceneObject("Gallery").Hidden();
        root.Add(new SortingGroup());
        var rows = stage.Rounds.Chunk(PerRow).ToList();
        var tallness = easel.Area.Height / easel.Area.Width;
        // The first row is the fullest, so its count sets the size for all, and there must be at
        // least one round. On a page of 8.5 by 5.5, three pictures get 10.3 / 3 - 0.5 = 2.93,
        // while two are held to 2.5 / 0.647 = 3.86 by the height limit.
        var width = Math.Min(Math.Min(WidestPicture, RowWidth / rows[0].Length - Gap), TallestPicture / tallness);
        var size = new Vector2(width, width * tallness);

        List<DrawingSlot> slots = [];
        foreach (var (index, row) in rows.Index())
        {
            // Rows are centred on 0.5: of two, the first hangs half a step above it and the second
            // half a step below.
            var y = 0.5f + (size.Y + BetweenRows) * ((rows.Count - 1) / 2f - index);
            stage.Prop(Rope, new Vector2(0, y + size.Y / 2 + Border + 0.1f), parent: root, order: -1);
            foreach (var (place, round) in row.Index())
            {
                var at = new Vector2((width + Gap) * (place - (row.Length - 1) / 2f), y);
                var card = stage.Prop(Card(easel.Surface, size, Hue.At(round.Number)), at, parent: root).Hidden();
                slots.Add(new SceneObject("Drawing", card).Add(new DrawingSlot(size) { Order = 1 }));
                stage.Prop(
                    Cards.Picture(round.Lesson.Answered ?? round.Lesson.Shown[0], Hue.At(round.Number)),
                    // Below the drawing, of which it would hide what is small.
                    at - new Vector2(0, (size.Y + TagSize) / 2),
                    TagSize,
                    card,
                    2
                );
                card.Rotation = round.Number % 2 == 0 ? -1.5f : 1.5f;
            }
        }
        return (root.Add(new ResultView()), [.. slots]);
    }

    private static Sprite Card(Surface surface, Vector2 size, Hue peg) =>
        Drawn.Sprite(
            "gallery card",
            s =>
            {
                var (half, border) = (size * Screen.PixelsPerUnit / 2, Border * Screen.PixelsPerUnit);
                s.Bold(
                    Forms.Box(-half.X - border, -half.Y - border, 2 * (half.X + border), 2 * (half.Y + border), 10),
                    Ink.White,
                    0
                );
                s.Flat(Forms.Box(-half.X, -half.Y, 2 * half.X, 2 * half.Y, 4), new Ink(surface.Ground));
                // The pegs begin 22 above the card's edge and reach 12 onto it.
                foreach (var side in (float[])[-0.6f, 0.6f])
                    s.Bold(Forms.Box(side * half.X - 7, -half.Y - border - 22, 14, 34, 4), new Ink(peg.Color), 3);
            }
        );
}
